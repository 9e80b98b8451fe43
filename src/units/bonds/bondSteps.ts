/** A bond becomes active when all its types have been owned, and once more each time the last of them reaches a star. */
export const bondStars = [1, 6, 8, 10, 12];

/** How many times a bond is active, by the best star that each type ever had. */
export function bondSteps(heroes: number[], bestStars: Record<string, number>): number {
  const lowest = Math.min(...heroes.map((id) => bestStars[id] ?? 0));
  return bondStars.filter((star) => lowest >= star).length;
}
