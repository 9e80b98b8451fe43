/** What the player record tells of this week's qualifying. */
export interface QualifyingData {
  /** When the week began. */
  season: number;
  /** Challenges of the week, and the counts whose rewards were claimed. */
  battleCount: number;
  battleCountRewardMap: Record<string, number>;
  /** When somebody has last fought for the player's place. */
  attackedAt?: number;
}
