/*
 * Shows a list row of a single ranking, with the score worded by the feature. As put() gets no
 * result, the row offers no likes.
 */
import type { RankEntry } from '../records';
import { RankRow } from '../rows/RankRow';
import type { Worth } from '../worth';
import { type SingleTexts, scoreWorth } from './score';

/** A row of a feature's own ranking. */
export class rankSinglePrefabItem extends RankRow {
  private i18nMap: SingleTexts | undefined;

  setData(entry: RankEntry, _index: number, _list: RankEntry[], i18nMap?: SingleTexts): void {
    // Goes before put(), which may redraw at once and then reads the texts through worth().
    this.i18nMap = i18nMap;
    this.put(entry);
  }

  protected override worth(entry: RankEntry): Worth {
    return scoreWorth(entry, this.i18nMap);
  }
}
