/** A bond becomes active when all its types have been owned, and once more each time the last of them reaches a star. */
export const bondStars = [1, 6, 8, 10, 12];

/** How many times a bond is active, by the best star that each type ever had. Nobody waits for stars that a type can't have. */
export const bondSteps = (
  heroes: number[],
  lastStars: ReadonlyMap<number, number>,
  bestStars: Record<string, number> = {},
): number =>
  bondStars.filter((star) => heroes.every((id) => (bestStars[id] ?? 0) >= Math.min(star, lastStars.get(id) ?? star)))
    .length;
