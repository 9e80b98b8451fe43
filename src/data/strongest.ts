/** As many as go into one team. */
const teamSize = 6;

/** The units whose combat power is the player's. What only waits to be used up doesn't count. */
export function strongest<Unit extends { combat?: number }>(units: Unit[]): Unit[] {
  return [...units].sort((a, b) => (b.combat ?? 0) - (a.combat ?? 0)).slice(0, teamSize);
}
