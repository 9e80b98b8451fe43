/** Roles begin with one of two looks, which share a unit. */
const firstUnit = 23401;
const firstLooks = [1, 2];

/** The unit that stands on the home screen for a player's bust. */
export function shownUnitOf(bust: number | string | undefined): number {
  const look = Number(bust ?? 1);
  return firstLooks.includes(look) ? firstUnit : look;
}
