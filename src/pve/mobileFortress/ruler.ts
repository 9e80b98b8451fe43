/**
 * How high the damage of the day stands on the boss: the marks lie one above the other at equal distances, counted from
 * the foot of the first one.
 */
export const markStep = 66;

export function heightOf(damage: number, marks: number[]): number {
  const above = marks.findIndex((mark) => mark > damage);
  if (above < 0) return marks.length * markStep;
  const below = above ? marks[above - 1] : 0;
  return (above + (damage - below) / (marks[above] - below)) * markStep;
}
