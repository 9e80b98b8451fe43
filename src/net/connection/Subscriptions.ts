import type { PushName } from '../protocol';
import type { SocketEvent } from './socketClient';

/** A push, or an event of the socket itself. */
export type Arrival = PushName | SocketEvent;

export interface Subscription {
  name: Arrival;
  cb: (msg: never) => void;
  target: unknown;
  once: boolean;
}

/** Who listens to what the server says by itself. A screen does for as long as it lives. */
export class Subscriptions {
  private all: Subscription[] = [];

  private get living(): Subscription[] {
    return this.all.filter(({ target }) => (target as { isValid?: boolean }).isValid !== false);
  }

  add(one: Subscription): void {
    this.all = [...this.living, one];
  }

  /** Removes those that match every argument given; all of them without any. */
  remove(name?: Arrival, cb?: Subscription['cb'], target?: unknown): void {
    this.all = this.all.filter(
      (one) => (name && one.name !== name) || (cb && one.cb !== cb) || (target && one.target !== target),
    );
  }

  /** Whoever listens to that; who wanted to hear it once is done. */
  take(name: string): Subscription[] {
    const { living } = this;
    this.all = living.filter((one) => !one.once || one.name !== name);
    return living.filter((one) => one.name === name);
  }
}
