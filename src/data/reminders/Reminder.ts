import { Component } from '../../engine/node/Component';
import { type Node, NodeEvent } from '../../engine/node/Node';
import type { Unlock } from '../unlocks/Unlock';
import { type ReminderKinds, type ReminderParam, ReminderProxy } from './ReminderProxy';

/** The red dot of a button, tab or row: shows while one of its kinds counts. */
export class Reminder extends Component {
  /** The dot; without one the child "ReminderBadge". */
  reminderNode: Node | null = null;

  private count: () => number = () => 0;

  /**
   * Binds the badge to one kind or a list of them. The parameter holds for every kind; with `parallel` it is a list
   * beside the kinds, one parameter for each.
   */
  refreshReminder(kinds: ReminderKinds, params?: ReminderParam, parallel = false): void {
    ReminderProxy.removeReminder(this);
    const param = Array.isArray(params) && !params.length ? undefined : params || undefined;
    this.count =
      parallel && Array.isArray(kinds)
        ? () => kinds.reduce<number>((sum, kind, i) => sum + countOf(kind, (param as ReminderParam[])?.[i]), 0)
        : () => countOf(kinds, param);
    ReminderProxy.registerReminder(this, kinds, () => this.show());
    // A badge that was never shown hears of no other end.
    this.node.off(NodeEvent.destroyed, this.onDestroy, this);
    this.node.once(NodeEvent.destroyed, this.onDestroy, this);
    this.show();
  }

  removeReminder(): void {
    ReminderProxy.removeReminder(this);
    this.count = () => 0;
    this.show();
  }

  override onDestroy(): void {
    ReminderProxy.removeReminder(this);
  }

  /** What is still locked has nothing to do. */
  show(): void {
    this.reminderNode ??= this.node.getChildByName('ReminderBadge');
    const isOn = this.count() > 0 && !this.getComponent<Unlock>('Unlock')?.isLocked;
    if (this.reminderNode) this.reminderNode.active = isOn;
  }
}

const countOf = (kinds: ReminderKinds, param: ReminderParam) => ReminderProxy.getReminderCount(kinds, param);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    Reminder: Reminder;
  }
}
