/** The phases of a round of the elite tournament, in order: the `status` of its matches. */
export const RoundPhase = { drawing: 1, preparation: 2, battle: 3, settlement: 4 } as const;
