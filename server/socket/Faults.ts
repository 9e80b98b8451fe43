import type { PushName, RouteName } from '../../src/net/protocol';

/** Troubles that tests and tools let happen; the object may be changed while the server runs. */
export interface Faults {
  /** What happens to the replies of a route: they come late (ms), as this text, or the connection is cut instead. */
  replies?: Partial<Record<RouteName, { delay?: number; text?: string; cut?: boolean }>>;
  /** Pushes that never arrive. */
  lostPushes?: PushName[];
}
