import { attempt } from '../node/attempt';
import type { Component } from '../node/Component';

interface Timer {
  owner: Component;
  handler: (dt: number) => void;
  interval: number;
  left: number;
  times: number;
  since: number;
}

/** The timers of components: they run while their component runs, wait while it is switched off, and end with it. */
class Timers {
  private list: Timer[] = [];

  /** Scheduling the same handler again restarts it. What has ended schedules nothing more. */
  add(owner: Component, handler: (dt: number) => void, interval: number, times: number, delay: number): void {
    if (owner.ended) return;
    this.remove(owner, handler);
    this.list.push({ owner, handler, interval, left: delay, times, since: 0 });
  }

  remove(owner: Component, handler: (dt: number) => void): void {
    this.drop((timer) => timer.owner === owner && timer.handler === handler);
  }

  removeAll(owner: Component): void {
    this.drop((timer) => timer.owner === owner);
  }

  get count(): number {
    return this.list.length;
  }

  tick(dt: number): void {
    for (const timer of [...this.list]) {
      if (timer.times <= 0 || !timer.owner.running) continue;
      timer.left -= dt;
      timer.since += dt;
      if (timer.left > 0) continue;
      const since = timer.since;
      timer.since = 0;
      timer.times--;
      // A slow frame doesn't make up for the beats that it missed.
      timer.left = Math.max(timer.left + timer.interval, 0);
      if (timer.times <= 0) this.drop((one) => one === timer);
      attempt(() => timer.handler.call(timer.owner, since));
    }
  }

  private drop(test: (timer: Timer) => boolean): void {
    const kept = this.list.filter((timer) => !test(timer));
    if (kept.length === this.list.length) return;
    for (const timer of this.list) if (test(timer)) timer.times = 0;
    this.list = kept;
  }
}

export const timers = new Timers();
