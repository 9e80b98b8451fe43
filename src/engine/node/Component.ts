import { timers } from '../time/timers';
import { attempt } from './attempt';
import type { Node } from './Node';

/**
 * A part of a node. The order of its life: onLoad (once, when its node first becomes active in the running tree),
 * onEnable, start (once, before the first frame), update each frame, onDisable, onDestroy.
 */
export abstract class Component {
  /** Names the component in `$ui` members and events. The build leaves the names of classes as they are. */
  static get className(): string {
    return this.name;
  }

  node!: Node;

  /** How far its life has gone; kept by the node. */
  loaded = false;
  started = false;
  running = false;
  ended = false;

  private switchedOn = true;

  onLoad?(): void;
  onEnable?(): void;
  start?(): void;
  update?(dt: number): void;
  /** Each frame after all updates and tweens, just before drawing: for what follows something that moves. */
  lateUpdate?(dt: number): void;
  onDisable?(): void;
  onDestroy?(): void;

  // The same moments for base classes, so that derived ones need not call them: before onLoad, after start, after onDestroy.
  bind?(): void;
  opened?(): void;
  closed?(): void;

  /** This component is the copy of another and has taken its fields; here it puts right what it keeps elsewhere. */
  copied?(original: Component): void;

  get className(): string {
    return (this.constructor as typeof Component).className;
  }

  get enabled(): boolean {
    return this.switchedOn;
  }

  set enabled(on: boolean) {
    if (this.switchedOn === on) return;
    this.switchedOn = on;
    this.node?.componentSwitched(this);
  }

  get isValid(): boolean {
    return !this.ended && (this.node?.isValid ?? false);
  }

  /** Calls `handler` every `interval` seconds while the component is running, `times` times (for ever by default). */
  schedule(handler: (dt: number) => void, interval = 0, times = Number.POSITIVE_INFINITY, delay = interval): void {
    timers.add(this, handler, interval, times, delay);
  }

  scheduleOnce(handler: (dt: number) => void, delay = 0): void {
    timers.add(this, handler, 0, 1, delay);
  }

  unschedule(handler: (dt: number) => void): void {
    timers.remove(this, handler);
  }

  getComponent<C extends Component>(type: ComponentClass<C> | string): C | null {
    return this.node.getComponent(type);
  }

  addComponent<C extends Component>(type: new () => C): C {
    return this.node.addComponent(type);
  }
}

type Moment =
  'bind' | 'onLoad' | 'onEnable' | 'start' | 'opened' | 'update' | 'lateUpdate' | 'onDisable' | 'onDestroy' | 'closed';

/** Calls a moment of a component's life. */
export function tell(component: Component, moment: Moment, dt = 0): void {
  if (component[moment]) attempt(() => component[moment]!(dt));
}

// biome-ignore lint/suspicious/noExplicitAny: an abstract class is a key here, never called
export type ComponentClass<C extends Component> = abstract new (...args: any[]) => C;

/**
 * Components by class name, for the `$` members of bound nodes: `node.$Label`. A component's file adds its own line:
 * `declare module '../node/Component' { interface ComponentNames { Label: Label } }`
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface ComponentNames {}
