/*
 * Shows one of the best three with a score worded by the feature. setData() keeps the texts and
 * hands the entry on, and worth() reads them back during drawing.
 */
import { RankPlate } from '../board/RankPlate';
import type { RankEntry } from '../records';
import type { Worth } from '../worth';
import { type SingleTexts, scoreWorth } from './score';

/** One of the best three of a feature's own ranking. */
export class rankSingle123 extends RankPlate {
  private i18nMap: SingleTexts | undefined;

  setData(entry: RankEntry | undefined, i18nMap?: SingleTexts): void {
    // Has to be stored before put(), whose drawing asks worth() for the caption.
    this.i18nMap = i18nMap;
    this.put(entry);
  }

  protected override worth(entry: RankEntry): Worth {
    return scoreWorth(entry, this.i18nMap);
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    rankSingle123: rankSingle123;
  }
}
