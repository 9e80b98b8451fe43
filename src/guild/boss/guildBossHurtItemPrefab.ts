/*
 * Draws one mark on the own damage road: the bar leading to it, the damage it asks for, its
 * reward, and a button over the reward when it can be taken. The boss screen fills a row of these
 * from its damage marks, so one data object sets every part in show. A tap only passes the wish on
 * to the helper and changes nothing here.
 */
import { Button } from '../../engine/ui/Button';
import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, has, picture, text, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { rewards } from '../../home/items/rewards/rewardRow';
import type { DamageMark } from './bossState';
import { guildBossHelper } from './guildBossHelper';

/** A mark on the road of the own damage: the way to it, and what it brings. */
export class guildBossHurtItemPrefab extends DataThor<DamageMark> {
  /**
   * Rows can be filled again with other data, so each property is written for both outcomes.
   * 'taken' dims the icon to 100 of 255 and shows the check, 'ready' shows the glow and the
   * button, and any other state leaves the plain icon.
   */
  protected override show({ goal, progress, reward, state }: DamageMark): void {
    const { $ui } = this;
    $ui._way.$ProgressBar.progress = progress;
    $ui._labGoal.$Label.string = CoinTool.overLength(goal);
    $ui._icon.$rewardRow.setData(reward);
    $ui._icon.opacity = state === 'taken' ? 100 : 255;
    $ui._done.active = state === 'taken';
    $ui._lit.active = state === 'ready';
    $ui._btnTake.active = state === 'ready';
  }

  /**
   * The call names no mark, so it does not tell the helper which one was tapped.
   */
  _onBtnTakeTouchEnd(): void {
    guildBossHelper.receiveDamageRewards();
  }
}

/**
 * Used for both the width of the reward row and the icon in it, so the one icon fills its row.
 */
const size = 58;

export default widget(guildBossHurtItemPrefab, 158, 86, [
  progressBar('_way', { left: 0, width: 158, height: 6 }),
  text('_labGoal', { left: 0, width: 84, top: 14, size: 17, weight: 600, align: 'right' }),
  text('caption', { key: '4_WARORDER28', left: 0, width: 84, bottom: 14, size: 16, align: 'right', color: color.dim }),
  picture('_lit', 'ui/glow', { right: -20, width: 104, height: 104, color: color.amber, shines: true }),
  rewards('_icon', { right: 2, width: size, size, most: 1, justify: 'center' }),
  picture('_done', 'ui/check', { right: 17, width: 30, height: 30, color: color.green }),
  box('_btnTake', { right: 0, width: 62, height: 70, with: has(Button) }, [
    picture('dot', 'ui/dot', { right: -4, top: -2, width: 16, height: 16 }),
  ]),
]);
