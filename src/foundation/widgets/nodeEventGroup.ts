import { Component } from '../../engine/node/Component';
import type { Node } from '../../engine/node/Node';
import { Touch, type TouchEvent } from '../../engine/touch/TouchEvent';

const taps = [Touch.start, Touch.end, Touch.cancel, Touch.long];

/** Makes several nodes one button: what is touched on any of them is heard on this node. */
export class nodeEventGroup extends Component {
  members: Node[] = [];

  override onEnable(): void {
    for (const member of this.members) for (const type of taps) member.on(type, this.tell, this);
  }

  override onDisable(): void {
    for (const member of this.members) for (const type of taps) member.off(type, this.tell, this);
  }

  private tell(event: TouchEvent): void {
    // What stands inside this node is heard here anyway.
    if (!event.currentTarget.isInside(this.node)) this.node.emit(event.type, event);
  }
}
