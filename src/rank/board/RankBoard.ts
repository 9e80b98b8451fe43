/*
 * Asks the server for the ranking of one list type and spreads the answer over podium, list, own
 * row and count of likes. Choosing a type or a login event leads to fetch, fetch hands a matching
 * answer to take, and take leaves the division of places to the subclass's split. The result stays
 * in the board, so that like events can redraw parts of it without a new request. rankBoard builds
 * the nodes that the class looks up by name.
 */
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, type Piece, picture, placed, row, type ScreenClass, screen, text } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { askServer } from '../../net/askServer';
import type { RankListType } from '../RankListType';
import { hasLikesLeft, ownRow, type RankEntry, type RankListResult } from '../records';
import { listRanks } from '../rows/listRanks';
import { ownRank } from '../rows/ownRank';
import type { LikeEvents } from '../rows/RankPlace';
import { rankRow } from '../rows/RankRow';
import { podium } from './Podium';
import { RankPlate } from './RankPlate';

/** A leaderboard: the best three on their podium, the others beside them, and always the player's own place. */
export abstract class RankBoard extends Thor {
  /** How its places tell of likes. */
  protected abstract readonly events: LikeEvents;
  /**
   * Node names for places 1 to 3, in that order; take looks them up in $ui, so they must equal the
   * names given to rankBoard.
   */
  protected abstract readonly plates: readonly [string, string, string];

  protected type: RankListType | 0 = 0;
  /**
   * The last answer taken, null until the first; countLike raises its count in place.
   */
  protected result: RankListResult | null = null;

  setData(type: RankListType): void {
    this.type = type;
    // Before start the type just waits, since start fetches it; asking here as well would send the
    // request twice.
    if (this.started) this.fetch();
  }

  override start(): void {
    Event.on(EventKeyEnum[this.events.counted], this.countLike, this);
    Event.on(EventKeyEnum[this.events.own], this.showOwn, this);
    // What was liked as the line broke counts, too.
    Event.on(EventKeyEnum.login_succ, this.fetch, this);
    this.fetch();
  }

  private fetch(): void {
    const { type } = this;
    if (!type) return;
    askServer('game.rankHandler.getRankList', { type }, ({ result }) => {
      // The type may have changed while the request was under way; an answer for the earlier one
      // is dropped.
      if (type === this.type) this.take(result);
    });
  }

  @isComponentValid
  protected take(result: RankListResult): void {
    // Stored first, because showOwn and showLikes read it from the field. If top holds two
    // entries, index 2 gives undefined and the third plate shows its open side.
    this.result = result;
    const [top, others] = this.split(result.rankList);
    for (const [index, plate] of this.plates.entries())
      this.$ui[plate].getComponent(RankPlate)!.put(top[index], result, this.kind);
    this.$ui._podium.$Podium.show(top);
    listRanks(this.$ui._list.$ScrollViewE, others, this.kind, result);
    this.showOwn();
    this.showLikes();
  }

  /** The three places of the podium, some perhaps open, and who comes after them. */
  protected abstract split(rankList: RankEntry[]): [top: (RankEntry | undefined)[], others: RankEntry[]];

  protected get kind(): RankListType {
    return this.type as RankListType;
  }

  @isComponentValid
  private showOwn(): void {
    if (this.result) this.$ui._own.$ownRank.setData(ownRow(this.result), this.kind);
  }

  private countLike(type: RankListType): void {
    const { result } = this;
    if (!result || type !== this.type) return;
    // Counted here without asking the server: a missing count becomes 1, and 4 with a limit of 5
    // is shown as 5/5.
    result.todayClickNum = (result.todayClickNum ?? 0) + 1;
    this.showLikes();
    if (!hasLikesLeft(result)) Event.emit(EventKeyEnum.UPDATERANKZAN, type);
  }

  protected showLikes(): void {
    const { todayClickNum = 0, clickNumLimit = 0 } = this.result!;
    this.$ui._nuumLimit.$Label.string = `${todayClickNum}/${clickNumLimit}`;
  }
}

interface BoardLook {
  /** The component of a name plate, and the names of the three. */
  plate: ScreenClass;
  plates: readonly [string, string, string];
  /** A row of the list. */
  cell: Piece;
}

/**
 * The middle ends 372 + 16 = 388 from the right, just where the side column begins.
 */
const sideWidth = 372;

/** The best three, and at the right side everybody else. */
export const rankBoard = (type: ScreenClass, { plate, plates, cell }: BoardLook): Piece =>
  screen(type, [
    box('middle', { left: 0, right: sideWidth + 16, top: 0, bottom: 0 }, [podium('_podium', plate, plates)]),
    box('side', { right: 16, width: sideWidth, top: 0, bottom: 0, safe: true }, [
      text('heading', { key: 'rank_others', size: 18, bold: true, left: 2, top: 17, width: 150 }),
      row('_likes', { right: 4, top: 17, width: 210, height: 23, gap: 6, justify: 'end' }, [
        text('caption', { key: '4_MA27', size: 17, color: color.dim }),
        text('_nuumLimit', { size: 17, color: color.dim }),
      ]),
      list('_list', { left: 0, right: 0, top: 48, bottom: 92, cell, empty: 'rank_nobody', emptyIcon: 'ui/icon/rank' }),
      picture('shade', 'ui/ranks/shade', { left: -8, right: -16, bottom: 0, height: 92 }),
      placed('_own', rankRow(ownRank, { own: true }), { bottom: 16 }),
    ]),
  ]);
