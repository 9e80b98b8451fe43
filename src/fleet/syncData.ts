import { once } from 'es-toolkit';

/** The sync centre's state as the server sends it. */
export interface SyncState {
  /** The account's sync level: units can't rise above what it opens. */
  syncLevel?: number;
  linkLevel?: number;
  /** Set once the limit is breached. */
  breach?: number;
  [field: string]: unknown;
}

/** The sync centre: an account-wide level, and a link that strengthens every unit. */
export class syncData {
  static readonly getInstance = once(() => new syncData());

  private state: SyncState = {};

  initData(state: SyncState): void {
    this.state = state;
  }

  getSyncMinLevel(): number {
    return this.state.syncLevel ?? 0;
  }

  /** Stars above the twelfth wait for the breach of the limit. */
  isBreachLevel(): boolean {
    return Boolean(this.state.breach);
  }

  getSyncLinkLevel(): number {
    return this.state.linkLevel ?? 0;
  }
}
