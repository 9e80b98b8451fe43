/*
 * Gives rows for past fights their common behaviour and their common look. A subclass names the
 * record's uuid and, in its show, calls the helpers for outcome, fighters and figures; foughtRow
 * builds the matching widget around that class. The two halves meet only through part names made
 * of a figure's position and the side's number, 1 on the left and 2 on the right. Watching and
 * statistics both start from the uuid of the row's stored data.
 */
import { BattleRecordMgr } from '../../battle/BattleRecordMgr';
import { openStatistics } from '../../battle/statistics/openStatistics';
import { AppMain } from '../../foundation/AppMain';
import { iconButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  type Box,
  box,
  fill,
  framed,
  type Piece,
  placed,
  type ScreenClass,
  text,
  whole,
  widget,
} from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import head, { type HeadOptions } from '../../home/items/heads/headPrefab';
import { menuButton } from '../../home/menuButton';

/**
 * What a row needs of a side beyond the options for its head; showFighter takes these two out and
 * hands the rest to the head.
 */
interface Fighter extends HeadOptions {
  gameId?: number | string;
  nickname?: string;
}

/** A past fight that can be watched again. */
export abstract class FoughtRow<Fight> extends DataThor<Fight> {
  /** The battle's record; without one there is nothing to see. */
  protected abstract uuid(fight: Fight): string | undefined;

  /** Undecided without `isWon`. */
  protected showOutcome(isWon: boolean | undefined): void {
    const { _won, _lost, _again } = this.$ui;
    // Compared with true and false, so that an undefined outcome hides both stripes.
    _won.active = isWon === true;
    _lost.active = isWon === false;
    // Reads the stored data and not an argument, so the row's data must be set before this runs.
    // An undecided fight or one without a uuid offers no buttons.
    _again.active = isWon !== undefined && Boolean(this.data && this.uuid(this.data));
  }

  protected showFighter(number: 1 | 2, { gameId, nickname, ...head }: Fighter, hasCard = true): void {
    // `hasCard` comes last and so overrides any isClickShowInfo among the fighter's own options.
    this.$ui[`_head${number}`].$headPrefab.setData({ ...head, isClickShowInfo: hasCard });
    // Server 12 and the name Nova give "[s12] Nova"; a missing server leaves "[s]" in front of the
    // name.
    this.$ui[`_labName${number}`].$i18nLabel.showPlain(`[s${gameId ?? ''}] ${nickname ?? ''}`);
  }

  /** Who had no place yet has none in the report. */
  protected rankText(rank?: number): string {
    // A rank of 0 counts as none, just like a missing one.
    return rank ? String(rank) : '–';
  }

  protected showFigures(number: 1 | 2, ...figures: string[]): void {
    figures.forEach((figure, index) => {
      // Position first, then side: the third figure of side 2 goes to `_labFigure32`. Pass no more
      // figures than the layout was built with, or there is no label to write to.
      this.$ui[`_labFigure${index + 1}${number}`].$Label.string = figure;
    });
  }

  _onBtnWatchTouchEnd(): void {
    const uuid = this.data && this.uuid(this.data);
    if (uuid) BattleRecordMgr.playBattleVideo(uuid, false, true, Number(AppMain.Invoke.userData.getUserInfo().userId));
  }

  _onBtnStatisticsTouchEnd(): void {
    const uuid = this.data && this.uuid(this.data);
    // Opening waits for the record: the callback does it, and the call's own result is
    // deliberately dropped.
    if (uuid) void BattleRecordMgr.getBattleRecordByUuid(uuid, (_, battle) => openStatistics(battle));
  }
}

const isOwn = (userId: number | string | undefined) =>
  Number(userId) === Number(AppMain.Invoke.userData.getUserInfo().userId);

/** Whether the player has won it, on whichever side. */
export const isVictory = (attacker: Fighter, defender: Fighter, winTeamId: number): boolean =>
  (isOwn(attacker.userId) && winTeamId === 1) || (isOwn(defender.userId) && winTeamId === 2);

/** How much of a row the two buttons in its middle take. */
const middle = 156;
/**
 * In the order in which showFigures gets its values; a row with fewer figures takes the first
 * ones.
 */
const captions = ['3_pvpPointsRaceRecordVs1', '3_pvpPointsRaceRecordVs2', '3_pvpPointsRaceRecordVs3'];

/**
 * Builds one half of the row, measured from its outer edge, so that side 2 mirrors side 1.
 */
const side = (number: 1 | 2, width: number, count: number): Piece => {
  const near = number === 1 ? 'left' : 'right';
  const place: Box = { [near]: 0, width: (width - middle) / 2, top: 0, bottom: 0 };
  // At a width of 952 a side has (952 - 156) / 2 = 398, and three figures get (398 - 110) / 3 = 96
  // each. A single figure is held to 100, and the lower bound of 1 avoids dividing by zero when
  // there are none.
  const step = Math.min(100, ((width - middle) / 2 - 110) / Math.max(1, count));
  const figures = captions.slice(0, count).map((key, index) => {
    // Side 2 counts its places backwards from the right edge, so both sides read in the same order
    // from left to right. With a step of 96, its first figure lies at 102 + 2 * 96 = 294 from the
    // right.
    const at = 102 + (number === 1 ? index : count - 1 - index) * step;
    return box(`figure${index}`, { [near]: at, bottom: 10, width: step - 6, height: 46 }, [
      text('caption', { key, top: 0, left: 0, right: 0, size: 16, color: color.dim, align: near }),
      text(`_labFigure${index + 1}${number}`, { bottom: 0, left: 0, right: 0, size: 19, bold: true, align: near }),
    ]);
  });
  return box(`side${number}`, place, [
    placed(`_head${number}`, head, { [near]: 14, width: 76, height: 76 }),
    text(`_labName${number}`, {
      [near]: 102,
      top: 14,
      width: (width - middle) / 2 - 112,
      size: 19,
      bold: true,
      align: near,
    }),
    ...figures,
  ]);
};

/**
 * With a key the button carries words and is 76 wide, so two fill 152 of the 156 in the middle.
 * Without one it is an icon of 56, set 18 in from its end.
 */
const way = (name: string, icon: string, end: 'left' | 'right', key?: string): Piece =>
  key
    ? menuButton(name, { icon, key, [end]: 0, width: 76, height: 60, tint: color.cyan })
    : iconButton(name, `ui/icon/${icon}`, { [end]: 18, width: 56, height: 52, ink: color.cyan });

interface Look {
  /**
   * Has to stay well above 376, where (376 - 156) / 2 - 110 leaves nothing for the figures.
   */
  width?: number;
  height?: number;
  /** How many of power, place and points each side shows. */
  figures?: number;
  /** Keys for the two buttons, to watch it and for its statistics; other rows show them without words. */
  words?: readonly [watch: string, statistics: string];
}

/** A past fight: who met whom, and the way to see it again. */
export const foughtRow = (
  type: ScreenClass,
  { width = 952, height = 112, figures = 3, words }: Look = {},
  more: Piece[] = [],
): Piece =>
  widget(type, width, height, [
    framed('ground', 'ui/row', whole),
    fill('_won', '#2f6a4a', { left: 1, top: 14, bottom: 1, width: 5 }),
    fill('_lost', '#7d3f40', { left: 1, top: 14, bottom: 1, width: 5 }),
    side(1, width, figures),
    side(2, width, figures),
    box('_again', { width: middle, height: 60 }, [
      way('_btnWatch', 'replay', 'left', words?.[0]),
      way('_btnStatistics', 'report', 'right', words?.[1]),
    ]),
    ...more,
  ]);
