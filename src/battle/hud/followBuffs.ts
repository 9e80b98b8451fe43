import type { Component } from '../../engine/node/Component';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';

/** Buffs change in swarms: one redraw covers those of some seconds. */
export function followBuffs(widget: Component & { updateUI(): void }, seconds: number): void {
  let waits = false;
  const redrawSoon = () => {
    if (waits) return;
    waits = true;
    widget.scheduleOnce(() => {
      waits = false;
      widget.updateUI();
    }, seconds);
  };
  Event.on(EventKeyEnum.battle_buff_change, redrawSoon, widget);
}
