/*
 * Fills the shared board from entries sorted by rank, the first three of them going to the podium.
 * On the way it passes the mobile fortress result on to keepRanking, and it hides the likes where
 * a list has none.
 */
import { sortBy } from 'es-toolkit';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { keepRanking } from '../../pve/mobileFortress/damageRanking';
import { RankListType } from '../RankListType';
import type { RankEntry, RankListResult } from '../records';
import { pveFortItemRank } from '../rows/pveFortItemRank';
import { fortEvents } from '../rows/RankPlace';
import { rankRow } from '../rows/RankRow';
import { worthOf } from '../worth';
import { RankBoard, rankBoard } from './RankBoard';
import { RankPlate } from './RankPlate';

/** The leaderboard of everything but the arena. */
export class pveFortRank extends RankBoard {
  protected readonly events = fortEvents;
  protected readonly plates = ['_first', '_second', '_three'] as const;

  @isComponentValid
  protected override take(result: RankListResult): void {
    // The world boss tells after each fight how far it has brought the player.
    if (this.type === RankListType.mobileFortress) keepRanking(result);
    super.take(result);
  }

  /**
   * Position counts here, not the rank itself: ranks 5, 1, 9 and 2 put 1, 2 and 5 on the podium
   * and leave 9 for the list. With fewer than three entries top is shorter and the list stays
   * empty.
   */
  protected override split(rankList: RankEntry[]): [RankEntry[], RankEntry[]] {
    const sorted = sortBy(rankList, ['rank']);
    return [sorted.slice(0, 3), sorted.slice(3)];
  }

  protected override showLikes(): void {
    // The whole row goes, caption and number, not just the label that super fills.
    this.$ui._likes.active = Boolean(worthOf(this.kind, { rank: 0 }).hasLikes);
    super.showLikes();
  }
}

export default rankBoard(pveFortRank, {
  plate: RankPlate,
  plates: ['_first', '_second', '_three'],
  cell: rankRow(pveFortItemRank),
});

declare module '../../engine/node/Component' {
  interface ComponentNames {
    pveFortRank: pveFortRank;
  }
}
