// biome-ignore lint/suspicious/noExplicitAny: listeners take whatever their event carries
export type Listener = (...args: any[]) => void;

interface Registration {
  handler: Listener;
  target: unknown;
  once: boolean;
}

/** Events by name. Listeners added or removed while an event runs count from the next one on. */
export class Emitter {
  private listeners: Map<string, Registration[]> | undefined;

  on(type: string, handler: Listener, target?: unknown): void {
    this.add(type, { handler, target, once: false });
  }

  once(type: string, handler: Listener, target?: unknown): void {
    this.add(type, { handler, target, once: true });
  }

  off(type: string, handler?: Listener, target?: unknown): void {
    const list = this.listeners?.get(type);
    if (!list) return;
    const kept = handler ? list.filter((one) => one.handler !== handler || one.target !== target) : [];
    if (kept.length) this.listeners!.set(type, kept);
    else this.listeners!.delete(type);
  }

  emit(type: string, ...args: unknown[]): void {
    const list = this.listeners?.get(type);
    if (!list) return;
    for (const one of list) {
      if (one.once) this.off(type, one.handler, one.target);
      one.handler.apply(one.target, args);
    }
  }

  has(type: string): boolean {
    return this.listeners?.has(type) ?? false;
  }

  /** How many listeners there are; the leak test reads it. */
  get listenerCount(): number {
    let count = 0;
    for (const list of this.listeners?.values() ?? []) count += list.length;
    return count;
  }

  protected clearListeners(): void {
    this.listeners = undefined;
  }

  private add(type: string, registration: Registration): void {
    this.listeners ??= new Map();
    this.listeners.set(type, [...(this.listeners.get(type) ?? []), registration]);
  }
}
