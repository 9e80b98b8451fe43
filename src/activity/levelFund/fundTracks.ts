export interface LevelFund {
  /** Tiers that were bought. */
  payTypeList: number[];
  /** Rows whose free reward was claimed, and those whose bought one was. */
  exchangeArr: number[];
  exchangeArr2: number[];
}

/** What a claim names: the free reward of a row, or the one that comes with the bought fund. */
export const fundTrack = { free: 1, extra: 2 } as const;
