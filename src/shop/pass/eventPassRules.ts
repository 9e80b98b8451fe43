import type { PassRecord } from './ladder';

export interface EventPassState extends PassRecord {
  /** Begin of the game day on which the pack of experience was taken last. */
  expDay?: number;
}

/** `mode` of the messages to the pass of an event. */
export const PassDeed = { claim: 1, dailyExp: 2, levels: 3 } as const;
