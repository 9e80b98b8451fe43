import { attempt } from './attempt';

// biome-ignore lint/suspicious/noExplicitAny: listeners take whatever their event carries
type Listener = (...args: any[]) => void;

interface Registration {
  handler: Listener;
  target: unknown;
  once: boolean;
  /** Taken off; an event that runs now passes it by. */
  off: boolean;
}

const none: Registration[] = [];

/** Events by name. A listener added while an event runs hears the next one; one taken off hears nothing more. */
export class Emitter {
  private listeners: Map<string, Registration[]> | undefined;

  on(type: string, handler: Listener, target?: unknown): void {
    this.set(type, [...this.of(type), { handler, target, once: false, off: false }]);
  }

  /** Before every listener that is there already: for what others then read. */
  onFirst(type: string, handler: Listener, target?: unknown): void {
    this.set(type, [{ handler, target, once: false, off: false }, ...this.of(type)]);
  }

  once(type: string, handler: Listener, target?: unknown): void {
    this.set(type, [...this.of(type), { handler, target, once: true, off: false }]);
  }

  /** Without a handler: every listener of that event. */
  off(type: string, handler?: Listener, target?: unknown): void {
    this.drop(type, (one) => !handler || (one.handler === handler && one.target === target));
  }

  emit(type: string, ...args: unknown[]): void {
    for (const one of this.of(type)) {
      if (one.off) continue;
      if (one.once) this.drop(type, (other) => other === one);
      attempt(() => one.handler.apply(one.target, args));
    }
  }

  has(type: string): boolean {
    return this.listeners?.has(type) ?? false;
  }

  /** Whether anything listens to an event whose name begins so. */
  hasAny(prefix: string): boolean {
    if (this.listeners) for (const type of this.listeners.keys()) if (type.startsWith(prefix)) return true;
    return false;
  }

  /** How many listeners there are; the leak test reads it. */
  get listenerCount(): number {
    let count = 0;
    for (const list of this.listeners?.values() ?? []) count += list.length;
    return count;
  }

  protected clearListeners(): void {
    for (const list of this.listeners?.values() ?? []) for (const one of list) one.off = true;
    this.listeners = undefined;
  }

  private of(type: string): Registration[] {
    return this.listeners?.get(type) ?? none;
  }

  /** Lists are never changed but replaced: an event that runs keeps to its own. */
  private set(type: string, list: Registration[]): void {
    this.listeners ??= new Map();
    if (list.length) this.listeners.set(type, list);
    else this.listeners.delete(type);
  }

  private drop(type: string, test: (one: Registration) => boolean): void {
    const dropped = this.of(type).filter(test);
    if (dropped.length === 0) return;
    for (const one of dropped) one.off = true;
    this.set(
      type,
      this.of(type).filter((one) => !one.off),
    );
  }
}
