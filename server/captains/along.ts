/** Points of a line that rises from each one straight to the next. */
export type Line = readonly (readonly [x: number, y: number])[];

/** How high the line is there; beyond its ends it goes on level. */
export function along(line: Line, x: number): number {
  const next = line.findIndex(([end]) => end > x);
  if (next === 0) return line[0][1];
  if (next < 0) return line[line.length - 1][1];
  const [[x0, y0], [x1, y1]] = [line[next - 1], line[next]];
  return y0 + ((y1 - y0) * (x - x0)) / (x1 - x0);
}
