/*
 * Gives rows of past fights their common behaviour: outcome marks, the two fighters, their
 * figures, and the buttons for replay and statistics. A subclass says where a fight keeps its
 * record id, and both the buttons and their visibility depend on that answer. Nodes are found by
 * names built from side and index, so a row's layout has to use the same names.
 */
import { BattleRecordMgr } from '../../battle/BattleRecordMgr';
import { openStatistics } from '../../battle/statistics/openStatistics';
import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import type { HeadOptions } from '../../home/items/headPrefab';

export interface Fighter extends HeadOptions {
  gameId?: number | string;
  nickname?: string;
}

/** A past fight that can be watched again. */
export abstract class FoughtRow<Fight> extends DataThor<Fight> {
  static override readonly className: string = 'FoughtRow';

  /** The battle's record; without one there is nothing to see. */
  protected abstract uuid(fight: Fight): string | undefined;

  /** Undecided without `isWon`. */
  protected showOutcome(isWon: boolean | undefined): void {
    // Three states: true shows the won mark, false the lost mark, undefined neither. The buttons
    // need a decided fight and a record id, which is read from this.data.
    const { _won, _lost, _again } = this.$ui;
    _won.active = isWon === true;
    _lost.active = isWon === false;
    _again.active = isWon !== undefined && Boolean(this.data && this.uuid(this.data));
  }

  protected showFighter(number: 1 | 2, { gameId, nickname, ...head }: Fighter, hasCard = true): void {
    this.$ui[`_head${number}`].$headPrefab.setData({ ...head, isClickShowInfo: hasCard });
    // Server 12 and Ann give "[s12] Ann"; a missing part stays blank.
    this.$ui[`_labName${number}`].$i18nLabel.showPlain(`[s${gameId ?? ''}] ${nickname ?? ''}`);
  }

  protected showFigures(number: 1 | 2, ...figures: string[]): void {
    figures.forEach((figure, index) => {
      // Index comes first, then side: the second figure of side 1 goes to _labFigure21. Pass no
      // more figures than the row was laid out with.
      this.$ui[`_labFigure${index + 1}${number}`].$Label.string = figure;
    });
  }

  _onBtnWatchTouchEnd(): void {
    const uuid = this.data && this.uuid(this.data);
    if (uuid) BattleRecordMgr.playBattleVideo(uuid, false, true, Number(AppMain.Invoke.userData.getUserInfo().userId));
  }

  _onBtnStatisticsTouchEnd(): void {
    const uuid = this.data && this.uuid(this.data);
    if (uuid) void BattleRecordMgr.getBattleRecordByUuid(uuid, (_, battle) => openStatistics(battle));
  }
}

/**
 * Ids come as numbers or strings, so both are compared as numbers; a missing id becomes NaN and
 * matches nobody.
 */
const isOwn = (userId: number | string | undefined) =>
  Number(userId) === Number(AppMain.Invoke.userData.getUserInfo().userId);

/** Whether the player has won it, on whichever side. */
export const isVictory = (attacker: Fighter, defender: Fighter, winTeamId: number): boolean =>
  (isOwn(attacker.userId) && winTeamId === 1) || (isOwn(defender.userId) && winTeamId === 2);
