/*
 * Shows one activity box in its state and handles the tap on it. The content comes as an
 * ActiveBox; a tap on a ready box asks guildHelper for it and shows the items received.
 */
import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { DataThor } from '../../foundation/ui/DataThor';
import { getItems } from '../../home/items/rewards/getItems';
import { guildHelper } from '../guildHelper';
import type { ActiveBox } from './donations';

/** A box that opens when all members together have done enough today. */
export class guildBuildItemPrefab extends DataThor<ActiveBox> {
  protected override show({ goal, state }: ActiveBox): void {
    const { _chest, _done, _dot, _labGoal } = this.$ui;
    _labGoal.$Label.string = goal;
    _chest.opacity = state === 'taken' ? 90 : 255;
    _done.active = state === 'taken';
    _dot.active = state === 'ready';
    tweens.stop(_chest);
    // An interrupted hop may leave the chest raised, so it is stopped and put back before a new
    // one starts from there.
    _chest.$Widget.align();
    if (state === 'ready') this.hop(_chest);
  }

  private hop(chest: Node): void {
    // Up 5 and down 5 cancel out, so the endless hop, once every 2 seconds, does not wander.
    tween(chest).delay(1.8).by(0.1, { y: 5 }, 'sineOut').by(0.1, { y: -5 }, 'sineIn').forever().start();
  }

  _onTouchEnd(): void {
    const { id, goal, state } = this.content;
    // An open box tells the goal, a ready one is received, and a taken one ignores the tap.
    if (state === 'open') TooltipText.i18nShow('3_taskPrefab10', [goal]);
    if (state === 'ready') guildHelper.receiveBox(id, (getItemList) => getItems.show({ getItemList }));
  }
}
