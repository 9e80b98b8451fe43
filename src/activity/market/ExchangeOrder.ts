import type { ActivityData } from '../../net/protocol';

export type ExchangeOrder = NonNullable<ActivityData['exchange']>[number];

/** What the server keeps of a player in an exchange: how often each order was taken. */
export interface ExchangeState {
  exchangeMap?: Record<string, number>;
}
