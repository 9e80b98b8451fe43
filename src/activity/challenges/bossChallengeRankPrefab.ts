import { AppMain } from '../../foundation/AppMain';
import { textLink } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { type Piece, placed, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import type { ActivityInfo } from '../../net/protocol';
import { isOwn, type RankEntry } from '../../rank/records';
import damageRow, { rowHeight } from '../../rank/rows/damagePlace';
import type { rankSinglePrefab } from '../../rank/single/rankSinglePrefab';
import { ActivityHelper } from '../ActivityHelper';

const ranksPath = 'mainScene/prefabs/rankSinglePrefab/rankSinglePrefab';
const slots = 4;

interface Ranked {
  activity: ActivityInfo;
  /** Language key of what is ranked. */
  scoreName: string;
}

/** The best of a challenge, always with the player. */
export class bossChallengeRankPrefab extends DataThor<Ranked> {
  private rankList: RankEntry[] = [];
  private myRank: { rank?: number; integral?: number } = {};

  protected override show({ activity: { type } }: Ranked): void {
    ActivityHelper.getActivityRank(type, ({ code, result }) => {
      if (code === 200) this.take(result!.rankList, result!.myRank);
    });
  }

  @isComponentValid
  private take(rankList: RankEntry[], myRank: typeof this.myRank = {}): void {
    Object.assign(this, { rankList, myRank });
    const own = rankList.find(isOwn);
    const rows = own && own.rank > slots ? [...rankList.slice(0, slots - 1), own] : rankList.slice(0, slots);
    for (let slot = 0; slot < slots; slot++) {
      const entry = rows[slot];
      this.$ui[`_row${slot}`].$damagePlace.setData({
        entry,
        share: (entry?.integral ?? 0) / (rankList[0]?.integral || 1),
      });
    }
    const { _labOwn } = this.$ui;
    if (myRank.rank) _labOwn.$i18nLabel.showPlain(myRank.rank);
    else _labOwn.$i18nLabel.init('4_FORTRESS10');
  }

  _onBtnDetailsTouchEnd(): void {
    const { activity, scoreName } = this.content;
    const bands = (activity.dataList.rankReward ?? []).map(({ above, below, reward }) => ({
      min_rank: above,
      max_rank: below,
      reward,
    }));
    AppMain.Invoke.Loader.loadPrefab(ranksPath, 'TopFullScreen', (node) =>
      node
        .getComponent<rankSinglePrefab>('rankSinglePrefab')
        ?.setData(this.rankList, bands, this.myRank, { scoreName }),
    );
  }
}

/** `title` is the language key above the best. */
export const challengeRanks = (title: string, width: number): Piece =>
  widget(bossChallengeRankPrefab, width, 262, [
    text('title', { key: title, left: 0, width: width - 110, top: 0, size: 17, weight: 600, color: color.dim }),
    textLink('_btnDetails', '4_guild123', { right: 0, top: -12, width: 104 }),
    ...[0, 1, 2, 3].map((slot) => placed(`_row${slot}`, damageRow, { left: 0, top: 30 + slot * rowHeight, width })),
    text('own', { key: '4_activity30', left: 0, width: 160, bottom: 0, size: 17, color: color.dim }),
    text('_labOwn', { right: 0, width: 150, bottom: 0, size: 18, weight: 600, align: 'right' }),
  ]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    bossChallengeRankPrefab: bossChallengeRankPrefab;
  }
}
