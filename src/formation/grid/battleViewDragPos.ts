/*
 * Turns the touches on its node into drag events that carry the place's number and the finger's
 * point. The number comes in through setData, and the flag hasMoved, reset by each start, decides
 * between a drag and a tap when the finger lifts.
 */
import { Component } from '../../engine/node/Component';
import { Touch, type TouchEvent } from '../../engine/touch/TouchEvent';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';

/** A finger that trembles less than this has tapped. */
const tapDistance = 12;

/** Tells of a finger that takes up the unit on its place; a tap sends the unit off. */
export class battleViewDragPos extends Component {
  private pos = 0;
  private hasMoved = false;

  setData(pos: number): void {
    this.pos = pos;
  }

  override onLoad(): void {
    this.node.on(Touch.start, this.onStart, this);
    this.node.on(Touch.move, this.onMove, this);
    this.node.on(Touch.end, this.onEnd, this);
    this.node.on(Touch.cancel, this.onCancel, this);
  }

  private onStart(event: TouchEvent): void {
    this.hasMoved = false;
    event.off_sound_click = true;
    Event.emit(EventKeyEnum.battle_drag_mecha_pos_start, this.about(event));
  }

  private onMove(event: TouchEvent): void {
    // Once set, the flag holds until the next start: a distance of 20 followed by one of 5 still
    // counts as a drag, so the unit is not sent off.
    this.hasMoved ||= event.distance > tapDistance;
    if (this.hasMoved) Event.emit(EventKeyEnum.battle_drag_mecha_pos_move, this.about(event));
  }

  private onEnd(event: TouchEvent): void {
    // The start was sent for a tap too, so its end must follow, and it goes out before the
    // removal.
    Event.emit(EventKeyEnum.battle_drag_mecha_pos_end, this.about(event));
    if (!this.hasMoved) Event.emit(EventKeyEnum.battle_del_mecha_by_pos, this.pos);
  }

  /**
   * A cancelled touch closes the drag but removes nobody, even if the finger has not moved.
   */
  private onCancel(event: TouchEvent): void {
    Event.emit(EventKeyEnum.battle_drag_mecha_pos_end, this.about(event));
  }

  private about({ point }: TouchEvent) {
    return { pos: this.pos, posWorld: point };
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    battleViewDragPos: battleViewDragPos;
  }
}
