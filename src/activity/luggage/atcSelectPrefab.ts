/*
 * Lets the player choose the grand prize of the current level, next to a list of what the levels
 * offer. Both lists are built from the same levels array: the left one takes each level whole, the
 * right one the rewards of the current level. A press in a right row comes back through its choose
 * callback, goes out through the one in the data, and after the answer the select flags are
 * changed in that array and both lists are drawn anew.
 */
import { AppMain } from '../../foundation/AppMain';
import { list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { BigRewardLevel, BigRewardOption } from './activityTurnCardHelper';
import atcLeftItemPrefab, { type PrizeLevel } from './atcLeftItemPrefab';
import atcRightItemPrefab, { type PrizeOption } from './atcRightItemPrefab';

interface Choice {
  levels: BigRewardLevel[];
  /** The level on which the player is. */
  level: number;
  /**
   * Must call done when the choice has been accepted; until then the popup goes on showing the
   * former one.
   */
  choose(bigId: number, done: () => void): void;
}

/** Which grand prize shall lie in this level's lockers, and what later ones will offer. */
export class atcSelectPrefab extends DataThor<Choice> {
  override start(): void {
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    super.start();
  }

  protected override show({ levels, level }: Choice): void {
    const { _levels, _options, _labLevel } = this.$ui;
    const rows = levels.map((one): PrizeLevel => ({ ...one, isCurrent: one.id === level }));
    _levels.$ScrollViewE.initScrollview(rows, 'atcLeftItemPrefab');
    // Rows count from 0 and levels from 1, so level 4 scrolls to index 3. Level 1 is the first row
    // and needs no scrolling.
    if (level > 1) _levels.$ScrollViewE.scrollToIndex(level - 1, 0.01);
    _labLevel.$i18nLabel.init('4_activity15', [level]);
    // The level is found here by its place but above by its id, so levels must be in order with
    // ids from 1 on. A level of 0 or one past the end would fail on rewards.
    const options = levels[level - 1].rewards.map(
      (option): PrizeOption => ({
        ...option,
        choose: () => this.choose(option),
      }),
    );
    _options.$ScrollViewE.initScrollview(options, 'atcRightItemPrefab');
  }

  /** Shown once the server has noted it. */
  private choose({ bigRewardId }: BigRewardOption): void {
    // Taken before the request, so the answer marks the level for which the choice was made.
    const { levels, level, choose } = this.content;
    choose(bigRewardId, () => {
      // The popup may have been closed while the answer was on its way; then there is nothing left
      // to redraw.
      if (!this.isValid) return;
      // Sets the flag on the original options, not on the copies given to the rows, and clears it
      // on the others, so one prize at most stays selected per level. The rows need updateUI to
      // show it.
      for (const option of levels[level - 1].rewards) option.select = option.bigRewardId === bigRewardId;
      this.updateUI();
    });
  }
}

const leftWidth = 484;

export default screen(atcSelectPrefab, [
  popup('4_activity14', { width: 1120, height: 620 }, [
    list('_levels', { left: 0, top: 0, bottom: 0, width: leftWidth, cell: atcLeftItemPrefab }),
    box('current', { left: leftWidth + 20, right: 0, top: 0, height: 34 }, [
      text('title', { key: '4_activity17', left: 0, width: 300, size: 20, bold: true }),
      text('_labLevel', { right: 0, width: 200, size: 18, color: color.dim }),
    ]),
    list('_options', { left: leftWidth + 20, right: 0, top: 42, bottom: 0, cell: atcRightItemPrefab, stretch: true }),
  ]),
]);
