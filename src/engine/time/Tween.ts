import { attempt } from '../node/attempt';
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
  /** Time to make up for: what started it was due so long before the end of its frame. */
  late = 0;

  private readonly steps: Step[] = [];
  private at = 0;
  private rounds = 1;
  private roundsLeft = 1;
  private starts = 0;
  private ended = false;
  private waiting: (() => void)[] = [];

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

  /** What begins with it is so at once: nobody sees for a frame how it was before. */
  set(values: Partial<T>): this {
    this.steps.push({
      begin: () => Object.assign(this.target, values),
      run: (dt) => dt,
    });
    return this;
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
        tweens.whileLate(dt, handler);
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

  /** From the beginning, also when it runs already. For a node that is gone there is nothing to do. */
  start(): this {
    this.rewind();
    this.late = tweens.late;
    if (this.owner?.isValid === false) this.end();
    else tweens.add(this);
    return this;
  }

  stop(): void {
    tweens.remove(this);
    this.end();
  }

  get isRunning(): boolean {
    return tweens.has(this);
  }

  /** Settles when the tween has ended or was stopped. */
  wait(): Promise<void> {
    if (this.ended) return Promise.resolve();
    return new Promise((resolve) => this.waiting.push(resolve));
  }

  /** Gives back the time left over when the tween has ended, else -1. */
  advance(dt: number): number {
    const { starts } = this;
    let left = dt;
    let atRoundStart = dt;
    while (!this.ended) {
      if (this.at < this.steps.length) {
        const rest = this.steps[this.at].run(left);
        // A step may have started the tween anew.
        if (rest < 0 || this.starts !== starts) return -1;
        left = rest;
        this.at++;
      } else {
        if (--this.roundsLeft <= 0) break;
        this.at = 0;
        // An endless tween without any length has its turn once a frame.
        if (left === atRoundStart && this.roundsLeft === Number.POSITIVE_INFINITY) {
          this.steps[0]?.begin();
          return -1;
        }
        atRoundStart = left;
      }
      // The last one may have stopped it.
      if (!this.ended) this.steps[this.at]?.begin();
    }
    this.end();
    return left;
  }

  private rewind(): this {
    this.starts++;
    this.ended = false;
    this.roundsLeft = this.rounds;
    this.at = 0;
    this.steps[0]?.begin();
    return this;
  }

  private end(): void {
    this.ended = true;
    for (const resolve of this.waiting.splice(0)) resolve();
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
        if (onUpdate) attempt(() => onUpdate(progress));
        return progress < 1 ? -1 : time - seconds;
      },
    });
    return this;
  }
}

export function tween<T extends object>(target: T): Tween<T> {
  return new Tween(target);
}

/** The running tweens. One that another starts begins with the next frame, and chains of them lose no time. */
class Tweens {
  late = 0;

  private readonly running = new Set<Tween>();
  private speed = 1;

  add(one: Tween): void {
    this.running.add(one);
  }

  remove(one: Tween): void {
    this.running.delete(one);
  }

  has(one: Tween): boolean {
    return this.running.has(one);
  }

  get count(): number {
    return this.running.size;
  }

  /** Every running tween that moves the target, or that is tied to it when it is a node. */
  of(target: object): Tween[] {
    return [...this.running].filter((one) => one.target === target || one.owner === target);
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
    for (const one of [...this.running]) {
      if (one.paused || one.timeScale <= 0 || (one.owner && !one.owner.activeInHierarchy)) continue;
      this.speed = one.timeScale;
      const time = (dt + one.late) * one.timeScale;
      one.late = 0;
      // One that fails has ended.
      let rest = 0;
      attempt(() => {
        rest = one.advance(time);
      });
      if (rest >= 0) one.stop();
    }
  }

  /** Runs a handler whose turn was so much of its tween's time ago. */
  whileLate(time: number, handler: () => void): void {
    this.late = time / this.speed;
    attempt(handler);
    this.late = 0;
  }
}

export const tweens = new Tweens();
