import { AppMain } from '../../foundation/AppMain';
import { textLink } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { type Piece, placed, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { isOwn } from '../../rank/records';
import damageRow, { rowHeight } from '../../rank/rows/damagePlace';
import type { rankSinglePrefab } from '../../rank/single/rankSinglePrefab';
import { ActivityHelper } from '../ActivityHelper';
import { bossChallengeData, type ChallengeRanking } from './bossChallengeData';

const ranksPath = 'mainScene/prefabs/rankSinglePrefab/rankSinglePrefab';

/** The best of a challenge, always with the player. It is given the activity once the ranking has come. */
export abstract class ChallengeRanks extends DataThor<number> {
  /** How many places it has. */
  protected abstract readonly slots: number;
  /** Language key of what is ranked. */
  protected abstract readonly scoreName: string;
  /** The other challenge's ranking may come while this one is on show. */
  private ranking!: ChallengeRanking;

  protected abstract showOwn(activityId: number, own: NonNullable<ChallengeRanking['myRank']>): void;

  protected override show(activityId: number): void {
    const { slots } = this;
    this.ranking = bossChallengeData.getBossChallengeRankData();
    const { rankList, myRank = {} } = this.ranking;
    const own = rankList.find(isOwn);
    const rows = own && own.rank > slots ? [...rankList.slice(0, slots - 1), own] : rankList.slice(0, slots);
    for (let slot = 0; slot < slots; slot++) {
      const entry = rows[slot];
      const share = (entry?.integral ?? 0) / (rankList[0]?.integral || 1);
      this.$ui[`_row${slot}`].$damagePlace.setData({ entry, share });
    }
    this.showOwn(activityId, myRank);
  }

  _onBtnDetailsTouchEnd(): void {
    const { scoreName } = this;
    const { rankList, myRank } = this.ranking;
    const { rankReward = [] } = ActivityHelper.getActivityInfoById(this.content)?.dataList ?? {};
    const bands = rankReward.map(({ above, below, reward }) => ({ min_rank: above, max_rank: below, reward }));
    AppMain.Invoke.Loader.loadPrefab(ranksPath, 'TopFullScreen', (node) =>
      node.getComponent<rankSinglePrefab>('rankSinglePrefab')?.setData(rankList, bands, myRank, { scoreName }),
    );
  }
}

/** The title with the way to all places, and the best below it; `top` is where they begin. */
export const bestPlaces = (title: string, { width, top, slots }: { width: number; top: number; slots: number }) => [
  text('title', { key: title, left: 0, width: width - 110, top: 0, size: 17, weight: 600, color: color.dim }),
  textLink('_btnDetails', '4_guild123', { right: 0, top: -12, width: 104 }),
  ...Array.from(
    { length: slots },
    (_, slot): Piece => placed(`_row${slot}`, damageRow, { left: 0, top: top + slot * rowHeight, width }),
  ),
];
