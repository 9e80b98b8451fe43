/*
 * Plays back the experience that a battle brought. show() fills in the player, asks userData for
 * the steps between the old level and the new one, and draws the bar as it stood before. fill()
 * then animates one step after another, celebrating each level that is completed, and ends with
 * showLevelUpReward(). The running tween is kept in a field so that new data can stop it.
 */
import type { LevelStep } from '../../../data/userData';
import { Skeleton } from '../../../engine/skeleton/Skeleton';
import { inThousands } from '../../../engine/text/inThousands';
import { type Tween, tween } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { panel, progressBar } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, fill, has, picture, placed, row, text, whole, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { UpdateLabelValue } from '../../../foundation/widgets/UpdateLabelValue';
import head from '../../../home/items/heads/headPrefab';
import type { ItemEntry } from '../../../net/protocol';

interface LevelGain {
  exp: number;
  /** As they were before the battle. */
  level: number;
  /**
   * Experience within that level, not the total over all levels.
   */
  levelExp: number;
  /**
   * May be empty; otherwise the first entry is the one shown.
   */
  levelUpRewards: ItemEntry[];
}

/** The player's experience: the bar fills level by level, then shows what the new level brought. */
export class levelBlock extends DataThor<LevelGain> {
  private filling: Tween<{ progress: number }> | null = null;

  /**
   * Requests the animation that celebrate() plays when a level is completed.
   */
  override start(): void {
    AppMain.Invoke.Loader.loadSpineSkeleton('spine/uiSpine/levelUp', this.$ui._levelUp.$Skeleton);
    super.start();
  }

  protected override show({ exp, level, levelExp, levelUpRewards }: LevelGain): void {
    const { userData } = AppMain.Invoke;
    const { _head, _labName, _labExp, _levelUpReward } = this.$ui;
    const { nickname = '', flag, gender, headFrame } = userData.getUserInfo();
    _head.$headPrefab.setData({ flag, gender, headFrame });
    _labName.$Label.string = nickname;
    _labExp.$Label.string = `+${inThousands(exp)}`;
    // Hidden again for each new result, since showLevelUpReward() does nothing when there are no
    // rewards.
    _levelUpReward.active = false;
    const { lastLevel, lastLevelExp, lastLevelExpTotal, upgradeList } = userData.getUpgradeInfoByLastLevel(
      level,
      levelExp,
    );
    // A total of 0 marks the top level, whose bar is drawn full instead of dividing by zero.
    // Otherwise 30 of 120 starts the bar at 0.25.
    const start = lastLevelExpTotal ? lastLevelExp / lastLevelExpTotal : 1;
    this.showLevel({ level: lastLevel, levelExp: lastLevelExp, levelExpTotal: lastLevelExpTotal });
    this.showProgress(start);
    this.showBefore(start);
    // Without this, an earlier run would go on moving the same bar and later start its own
    // remaining steps.
    this.filling?.stop();
    this.fill(upgradeList, levelUpRewards);
  }

  /**
   * Works through the steps by calling itself with the rest when a tween ends; an empty list is
   * the end of the chain and brings up the reward.
   */
  private fill([step, ...further]: LevelStep[], levelUpRewards: ItemEntry[]): void {
    if (!step) return this.showLevelUpReward(levelUpRewards);
    const { progressStart, progressEnd } = step;
    this.showLevel(step);
    // The part from before the battle reaches up to where this step starts, so a step that starts
    // at 0 has none.
    this.showBefore(progressStart);
    // The tween changes this plain object, and the update callback copies its value to the bar and
    // the tip.
    const bar = { progress: progressStart };
    // The time grows with the distance: half a level takes 0.8 * 0.5 + 0.1 = 0.5 seconds, a whole
    // one 0.9. The constant 0.1 keeps a tiny gain from being over at once.
    this.filling = tween(bar)
      .bind(this.node)
      .to(0.8 * (progressEnd - progressStart) + 0.1, { progress: progressEnd }, 'linear', () =>
        this.showProgress(bar.progress),
      )
      .call(() => {
        // A step that ends at 1 has completed its level. The next fill() then writes the new level
        // while the label is still enlarged.
        if (progressEnd >= 1) this.celebrate();
        this.fill(further, levelUpRewards);
      })
      .start();
  }

  private showLevel({ level, levelExp, levelExpTotal }: Pick<LevelStep, 'level' | 'levelExp' | 'levelExpTotal'>): void {
    this.$ui._labLevel.$Label.string = `Lv.${level}`;
    // The top level needs no more.
    const have = levelExpTotal ? `${inThousands(levelExp)}/${inThousands(levelExpTotal)}` : '';
    this.$ui._labHave.$Label.string = have;
  }

  private showProgress(progress: number): void {
    const { _bar, _tip } = this.$ui;
    _bar.$ProgressBar.progress = progress;
    // The bar's x is its middle, hence the 0.5: at a progress of 0.25 and a width of 392 the tip
    // stands 98 to the left of it.
    _tip.setPosition(_bar.x + (progress - 0.5) * _bar.width, _bar.y);
  }

  /**
   * Starts at the bar's left end and grows from there, which relies on anchorX 0 in the layout. A
   * progress of 0.25 gives a width of 98.
   */
  private showBefore(progress: number): void {
    const { _bar, _before } = this.$ui;
    _before.setPosition(_bar.x - _bar.width / 2, _bar.y);
    _before.width = _bar.width * progress;
  }

  private celebrate(): void {
    const { _labLevel, _levelUp } = this.$ui;
    AppMain.Invoke.AudioMgr.playSound('heroUpgrade');
    // Set large at once and then shrunk back, so the number pops when the level changes.
    _labLevel.scale = 1.6;
    tween(_labLevel).to(0.3, { scale: 1 }, 'backOut').start();
    _levelUp.$Skeleton.setAnimation(0, 'skill0');
  }

  private showLevelUpReward([first]: ItemEntry[]): void {
    if (!first) return;
    const { Bag, Loader } = AppMain.Invoke;
    const { _levelUpReward, _imgReward, _labReward } = this.$ui;
    _levelUpReward.active = true;
    Loader.loadSpriteFrame(Bag.smallPicture(first.id), _imgReward.$Sprite);
    _imgReward.scale = 0;
    tween(_imgReward).to(0.2, { scale: 1.1 }, 'fade').to(0.1, { scale: 1 }, 'fade').start();
    // Puts the label back to 0 before the target is set, so that the count starts there and not at
    // an earlier reward.
    _labReward.$UpdateLabelValue.jumpTo(0);
    _labReward.$UpdateLabelValue.value = first.num;
  }
}

/**
 * The reward row is filled exactly: 116 + 8 + 32 + 8 + 52 = 216, so a wider piece needs a wider
 * row. _before and _tip come after the bar to lie over it, and levelBlock places them along it.
 */
export default widget(levelBlock, 684, 92, [
  panel(whole),
  placed('_head', head, { left: 14, width: 64, height: 64 }),
  text('_labName', { left: 94, top: 17, width: 200, size: 22, bold: true }),
  row('_levelUpReward', { left: 300, top: 12, width: 216, height: 36, gap: 8, active: false }, [
    text('title', { key: '1_user_100001', size: 16, color: color.dim, width: 116, align: 'right' }),
    picture('_imgReward', '', { width: 32, height: 32 }),
    text('_labReward', {
      width: 52,
      align: 'left',
      size: 20,
      bold: true,
      color: color.amber,
      with: has(UpdateLabelValue, { seconds: 0.5, write: (value) => `+${value}` }),
    }),
  ]),
  text('_labExp', { right: 24, top: 18, width: 180, size: 20, bold: true, color: color.cyan }),
  text('_labLevel', { left: 94, bottom: 14, size: 18, bold: true, color: color.cyan, anchorX: 0 }),
  progressBar('_bar', { left: 146, width: 392, bottom: 21, height: 10 }),
  // What was there before the battle lies over the new part.
  fill('_before', '#2f8ba3', { anchorX: 0, height: 10 }),
  fill('_tip', '#ffffff', { width: 4, height: 16 }),
  box('_levelUp', { left: 110, bottom: 26, scale: 0.6, with: has(Skeleton) }),
  text('_labHave', { right: 24, bottom: 14, width: 118, size: 16, weight: 600, color: color.dim }),
]);

/**
 * Type information only: it adds levelBlock to the known component names.
 */
declare module '../../../engine/node/Component' {
  interface ComponentNames {
    levelBlock: levelBlock;
  }
}
