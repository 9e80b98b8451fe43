/** A bond becomes active when all its types have been owned, and once more each time the last of them reaches a star. */
export const bondStars = [1, 6, 8, 10, 12];

/** How many times a bond is active, by the best star that each type ever had. A type at its last star holds nobody up. */
export function bondSteps(
  heroes: number[],
  bestStars: Record<string, number>,
  lastStarOf: (id: number) => number,
): number {
  const stars = heroes.map((id) => bestStars[id] ?? 0);
  const lowest = Math.min(...stars.map((star, index) => (star && star >= lastStarOf(heroes[index]) ? Infinity : star)));
  return bondStars.filter((star) => lowest >= star).length;
}
