/*
 * Shows the prizes of each level and lets the player choose one for the current level. A touch
 * goes from the row to `choose`, on to the caller's function and, once that calls back, into the
 * `select` flags and a fresh `show`.
 */
import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import type { BigRewardLevel, BigRewardOption } from './activityTurnCardHelper';
import type { PrizeLevel } from './atcLeftItemPrefab';
import type { PrizeOption } from './atcRightItemPrefab';

interface Choice {
  /**
   * Ordered by level from 1, so that level 3 stands at index 2.
   */
  levels: BigRewardLevel[];
  /** The level on which the player is. */
  level: number;
  choose(bigId: number, done: () => void): void;
}

/** Which grand prize shall lie in this level's lockers, and what later ones will offer. */
export class atcSelectPrefab extends DataThor<Choice> {
  static override readonly className: string = 'atcSelectPrefab';

  override start(): void {
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    super.start();
  }

  protected override show({ levels, level }: Choice): void {
    const { _levels, _options, _labLevel } = this.$ui;
    const rows = levels.map((one): PrizeLevel => ({ ...one, isCurrent: one.id === level }));
    _levels.$ScrollViewE.initScrollview(rows, 'atcLeftItemPrefab');
    if (level > 1) _levels.$ScrollViewE.scrollToIndex(level - 1, 0.01);
    _labLevel.$i18nLabel.init('4_activity15', [level]);
    // `level` must lie within `levels`, for the entry is read without a check.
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
    const { levels, level, choose } = this.data!;
    choose(bigRewardId, () => {
      // The popup may be closed before the answer comes.
      if (!this.isValid) return;
      // The flags are set in `levels` itself, since `show` hands copies of the options to the
      // rows.
      for (const option of levels[level - 1].rewards) option.select = option.bigRewardId === bigRewardId;
      this.updateUI();
    });
  }
}
