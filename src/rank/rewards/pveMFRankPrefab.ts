/*
 * Lists the reward bands of a boss's ranking. setData only stores the kind and the boss's id, and
 * start reads them once, so setData has to come first.
 */
import { Thor } from '../../foundation/ui/Thor';
import { bandPopup } from './bandPopup';
import { bossBandsOf } from './bandsOf';

/** What the places of a boss's ranking bring. */
export class pveMFRankPrefab extends Thor {
  private kind = '';
  private guildBossId: number | undefined;

  setData(kind: string, guildBossId?: number): void {
    Object.assign(this, { kind, guildBossId });
  }

  override start(): void {
    this.$ui._bands.$ScrollViewE.initScrollview(bossBandsOf(this.kind, this.guildBossId), 'pvpPointsRaceRewardItem');
  }
}

export default bandPopup(pveMFRankPrefab);
