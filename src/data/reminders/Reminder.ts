import { Component } from '../../engine/node/Component';
import { type Node, NodeEvent } from '../../engine/node/Node';
import { Touch } from '../../engine/touch/TouchEvent';
import type { Unlock } from '../unlocks/Unlock';
import { type ReminderKinds, type ReminderParam, ReminderProxy } from './ReminderProxy';
import { Seen } from './Seen';

/** The red dot of a button, tab or row: shows while one of its kinds counts. */
export class Reminder extends Component {
  /** The dot; without one the child "ReminderBadge". */
  reminderNode: Node | null = null;

  private count: () => number = () => 0;
  private seen: Seen | undefined;

  /** For what may wait: a tap puts the dot out until there is more than there was, or already on the next day. */
  restOnceSeen(until: 'tomorrow' | 'more'): void {
    this.seen = new Seen(this.node.name, until);
    this.node.on(Touch.end, () => {
      this.seen?.look(this.count());
      this.show();
    });
  }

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

  /** It may have been looked at from elsewhere. */
  override onEnable(): void {
    if (this.seen) this.show();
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
    const count = this.count();
    const isSeen = this.seen ? this.seen.covers(count) : count === 0;
    const isOn = !isSeen && !this.getComponent<Unlock>('Unlock')?.isLocked;
    if (this.reminderNode) this.reminderNode.active = isOn;
  }
}

const countOf = (kinds: ReminderKinds, param: ReminderParam) => ReminderProxy.getReminderCount(kinds, param);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    Reminder: Reminder;
  }
}
