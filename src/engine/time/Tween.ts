import type { Component } from '../node/Component';
import type { Node } from '../node/Node';
import { type Easing, easing } from './easing';

/** One step of a tween: takes the time that is its turn and gives back what it didn't need, or -1 to go on. */
interface Step {
  begin(): void;
  run(dt: number): number;
}

type Numbers<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };

/** Which node a target belongs to; its tweens end with it and wait while it is inactive. */
function ownerOf(target: object): Node | null {
  if ('components' in target) return target as Node;
  if ('node' in target) return (target as Component).node;
  return null;
}

/**
 * Moves numbers of a target over time, one step after the other:
 * `tween(node).to(0.3, { x: 0, opacity: 255 }, 'cubicOut').call(done).start()`
 */
export class Tween<T extends object = object> {
  /** Speed of this tween: 2 runs twice as fast. */
  timeScale = 1;
  paused = false;
  owner: Node | null;

  private readonly steps: Step[] = [];
  private at = 0;
  private rounds = 1;
  private roundsLeft = 1;
  private finish: (() => void) | undefined;
  private ended = false;

  constructor(readonly target: T) {
    this.owner = ownerOf(target);
  }

  /** Ties the tween of a plain object to a node. */
  bind(node: Node): this {
    this.owner = node;
    return this;
  }

  to(seconds: number, values: Numbers<T>, curve?: Easing, onUpdate?: (progress: number) => void): this {
    return this.move(seconds, values, curve, onUpdate, false);
  }

  by(seconds: number, values: Numbers<T>, curve?: Easing, onUpdate?: (progress: number) => void): this {
    return this.move(seconds, values, curve, onUpdate, true);
  }

  set(values: Partial<T>): this {
    return this.call(() => Object.assign(this.target, values));
  }

  delay(seconds: number): this {
    let left = 0;
    this.steps.push({
      begin: () => {
        left = seconds;
      },
      run: (dt) => {
        left -= dt;
        return left > 0 ? -1 : -left;
      },
    });
    return this;
  }

  call(handler: () => void): this {
    this.steps.push({
      begin: () => {},
      run: (dt) => {
        handler();
        return dt;
      },
    });
    return this;
  }

  /** Runs the given tweens side by side and goes on when the last has ended. */
  parallel(...others: Tween[]): this {
    let open: { tween: Tween; rest: number }[] = [];
    this.steps.push({
      begin: () => {
        open = others.map((tween) => ({ tween: tween.rewind(), rest: -1 }));
      },
      run: (dt) => {
        for (const one of open) if (one.rest < 0) one.rest = one.tween.advance(dt);
        return open.some((one) => one.rest < 0) ? -1 : Math.min(dt, ...open.map((one) => one.rest));
      },
    });
    return this;
  }

  repeat(times: number): this {
    this.rounds = times;
    return this;
  }

  forever(): this {
    return this.repeat(Number.POSITIVE_INFINITY);
  }

  start(): this {
    this.rewind();
    tweens.add(this);
    return this;
  }

  stop(): void {
    tweens.remove(this);
    this.end();
  }

  /** Settles when the tween has ended or was stopped. */
  wait(): Promise<void> {
    if (this.ended) return Promise.resolve();
    return new Promise((resolve) => {
      const before = this.finish;
      this.finish = () => {
        before?.();
        resolve();
      };
    });
  }

  /** Gives back the time left over when the tween has ended, else -1. */
  advance(dt: number): number {
    let left = dt;
    while (!this.ended) {
      if (this.at === this.steps.length) {
        if (--this.roundsLeft <= 0) {
          this.end();
          return left;
        }
        this.at = 0;
        this.steps[0]?.begin();
        // An endless tween without any length must not hold the frame.
        if (left <= 0) return -1;
        left -= 1e-6;
        continue;
      }
      const rest = this.steps[this.at].run(left);
      if (rest < 0) return -1;
      left = rest;
      if (++this.at < this.steps.length) this.steps[this.at].begin();
    }
    return left;
  }

  private rewind(): this {
    this.ended = false;
    this.roundsLeft = this.rounds;
    this.at = 0;
    this.steps[0]?.begin();
    return this;
  }

  end(): void {
    if (this.ended) return;
    this.ended = true;
    this.finish?.();
    this.finish = undefined;
  }

  private move(
    seconds: number,
    values: Numbers<T>,
    curve: Easing | undefined,
    onUpdate: ((progress: number) => void) | undefined,
    relative: boolean,
  ): this {
    const target = this.target as Record<string, number>;
    const goals = Object.entries(values as Record<string, number>);
    const shape = easing(curve);
    let from: number[] = [];
    let time = 0;
    this.steps.push({
      begin: () => {
        time = 0;
        from = goals.map(([key]) => target[key]);
      },
      run: (dt) => {
        time += dt;
        const progress = seconds > 0 ? Math.min(1, time / seconds) : 1;
        const part = progress === 1 ? 1 : shape(progress);
        goals.forEach(([key, value], i) => {
          const distance = relative ? value : value - from[i];
          target[key] = from[i] + distance * part;
        });
        onUpdate?.(progress);
        return progress < 1 ? -1 : time - seconds;
      },
    });
    return this;
  }
}

export function tween<T extends object>(target: T): Tween<T> {
  return new Tween(target);
}

/** The running tweens. */
class Tweens {
  private list: Tween[] = [];

  add(one: Tween<never> | Tween): void {
    if (!this.list.includes(one as Tween)) this.list.push(one as Tween);
  }

  remove(one: Tween<never> | Tween): void {
    this.list = this.list.filter((other) => other !== one);
  }

  get count(): number {
    return this.list.length;
  }

  /** Every running tween that moves the target, or that is tied to it when it is a node. */
  of(target: object): Tween[] {
    return this.list.filter((one) => one.target === target || one.owner === target);
  }

  stop(target: object): void {
    for (const one of this.of(target)) one.stop();
  }

  pause(target: object): void {
    for (const one of this.of(target)) one.paused = true;
  }

  resume(target: object): void {
    for (const one of this.of(target)) one.paused = false;
  }

  setSpeed(target: object, timeScale: number): void {
    for (const one of this.of(target)) one.timeScale = timeScale;
  }

  tick(dt: number): void {
    for (const one of this.list) {
      if (one.paused || (one.owner && !one.owner.activeInHierarchy)) continue;
      if (one.advance(dt * one.timeScale) >= 0) this.remove(one);
    }
  }
}

export const tweens = new Tweens();
