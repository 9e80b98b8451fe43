/** Places that bring the same: the best one and the last one, as the tables have them. */
export interface Places {
  min_rank: number;
  max_rank: number;
}

/** The first band that a place belongs to; who isn't ranked has none. */
export const bandAt = <Band extends Places>(bands: readonly Band[], place: number): Band | undefined =>
  bands.find(({ min_rank, max_rank }) => place > 0 && min_rank <= place && place <= max_rank);
