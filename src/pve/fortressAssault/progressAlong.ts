/** The bar's ends of its three parts: each leads to one reward. */
const marks = [0, 0.35, 0.68, 1];

/** How far a bar is along stops that lie at equal distances on it, though not in number. */
export function progressAlong(stops: number[], reached: number): number {
  const all = [0, ...stops];
  const last = all.findLastIndex((stop) => reached >= stop);
  if (last === all.length - 1) return marks[last];
  const way = (reached - all[last]) / (all[last + 1] - all[last]);
  return marks[last] + (marks[last + 1] - marks[last]) * way;
}
