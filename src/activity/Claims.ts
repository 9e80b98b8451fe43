/** What a player has claimed in an activity, by the ids of its rewards. */
export interface Claims {
  exchangeArr?: number[];
}
