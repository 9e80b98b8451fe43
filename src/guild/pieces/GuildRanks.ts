/*
 * Runs a screen of leaderboards, one to a tab. A subclass names the boards, a checked tab chooses
 * one, and that board loads its entries. What it answers passes through take, which spreads it
 * over the plates, the podium and the list. setData has to come before start, because start is
 * where the first tab is handed over.
 */
import { sortBy } from 'es-toolkit';
import { button, list } from '../../foundation/layout/controls';
import { box, type Piece, picture, placed, type ScreenClass } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fullScreen } from '../../home/fullScreen';
import { podium } from '../../rank/board/Podium';
import { RankPlate } from '../../rank/board/RankPlate';
import tabs from '../../rank/hub/rankToggleContainerMain';
import type { RankEntry } from '../../rank/records';
import { listRanks } from '../../rank/rows/listRanks';
import { pveFortItemRank } from '../../rank/rows/pveFortItemRank';
import { rankRow } from '../../rank/rows/RankRow';
import type { RankKind } from '../../rank/worth';

export interface GuildBoard {
  id: string;
  /** Its name on the tab. */
  key: string;
  kind: RankKind;
  /**
   * May answer late; entries are dropped if another board has been chosen by then.
   */
  load(show: (entries: RankEntry[]) => void): void;
  /**
   * The rewards button is active only for a board that has this.
   */
  openRewards?(): void;
}

/** Leaderboards of a thing that guilds do: the best three on their containers, everybody else beside them. */
export abstract class GuildRanks extends Thor {
  /**
   * Has to give at least one board, since the first is opened when setData has named none.
   */
  protected abstract boards(): GuildBoard[];

  private chosen: GuildBoard | undefined;
  private first = '';

  /** The board to begin with. */
  setData(id: string): void {
    this.first = id;
  }

  override start(): void {
    const boards = this.boards();
    const tabs = boards.map((board) => ({
      id: board.id,
      i18nString: board.key,
      // Also called with false, which must not load anything.
      cbChecked: (isChecked: boolean) => void (isChecked && this.choose(board)),
    }));
    this.$ui._tabs.$rankToggleContainerMain.setData(tabs, this.first || boards[0].id);
  }

  private choose(board: GuildBoard): void {
    // Set before loading, because take compares with it and a board may answer at once.
    this.chosen = board;
    this.$ui._btnRewards.active = Boolean(board.openRewards);
    board.load((entries) => this.take(board, entries));
  }

  @isComponentValid
  private take(board: GuildBoard, entries: RankEntry[]): void {
    // Somebody can change tabs faster than boards answer: if the first answers after the second
    // was chosen, its entries would otherwise appear under the wrong tab. The comparison is by
    // object, which works because the tabs keep the boards of a single call.
    if (board !== this.chosen) return;
    const { $ui } = this;
    // Makes a new array, so the order of the board's own entries is left alone.
    const sorted = sortBy(entries, ['rank']);
    // Always three places. With two entries the third is undefined, and is still handed on in
    // place of whoever the last board had there.
    const top = [0, 1, 2].map((index) => sorted[index]);
    for (const [index, entry] of top.entries()) {
      $ui[`_plate${index + 1}`].getComponent(RankPlate)!.put(entry, null, board.kind);
    }
    $ui._podium.$Podium.show(top);
    listRanks($ui._list.$ScrollViewE, sorted.slice(3), board.kind);
    // The boards share one list, which may still be scrolled down from the last one.
    $ui._list.$ScrollView.scrollToTop();
  }

  _onBtnRewardsTouchEnd(): void {
    this.chosen?.openRewards?.();
  }
}

/**
 * The list's column is its 372 and the margin of 16.
 */
const [tabsWidth, listWidth] = [240, 388];

export const guildRanks = (type: ScreenClass, title: string): Piece =>
  fullScreen(type, { title, home: true, background: 'ui/bg/ranks' }, [
    picture('dark', 'ui/ranks/side', { left: 0, width: tabsWidth, top: 64, bottom: 0 }),
    box('middle', { left: tabsWidth, right: listWidth, top: 64, bottom: 0 }, [
      podium('_podium', RankPlate, ['_plate1', '_plate2', '_plate3']),
    ]),
    placed('_tabs', tabs, { left: 16, top: 76, bottom: 4, safe: true }),
    list('_list', {
      right: 16,
      width: 372,
      top: 80,
      bottom: 16,
      safe: true,
      cell: rankRow(pveFortItemRank),
      empty: 'rank_nobody',
      emptyIcon: 'ui/icon/rank',
    }),
    button('_btnRewards', '3_rankPrefab4', {
      icon: 'ui/icon/gift',
      right: 80,
      top: 10,
      width: 150,
      height: 44,
      size: 19,
      safe: true,
    }),
  ]);
