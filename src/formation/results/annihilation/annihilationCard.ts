/** One of the cards under which the rewards of an annihilation lie. */
export class annihilationCard {
  private static openCount = 0;

  /** How many cards of the current result are turned. */
  static getOpenCount(): number {
    return annihilationCard.openCount;
  }
}
