/** Where a cell's corridors lead: a bit for each side, clockwise. */
export const side = { top: 1, right: 2, bottom: 4, left: 8 } as const;

/** Cells of corridors, row by row from above. The way leads from the left edge to the right one. */
export interface Passage {
  columns: number;
  cells: number[];
  /** The rows in which the passage begins and ends. */
  entry: number;
  exit: number;
}

/** Turned clockwise by so many quarters. */
export const turned = (cell: number, times: number) => {
  const quarters = ((times % 4) + 4) % 4;
  return ((cell << quarters) | (cell >> (4 - quarters))) & 15;
};

/** The neighbour on a side, and the side on which it must be open too. */
export function neighbour(
  { columns, cells }: Passage,
  at: number,
  towards: number,
): { at: number; back: number } | null {
  const column = at % columns;
  const next = {
    [side.top]: at - columns,
    [side.right]: column < columns - 1 ? at + 1 : -1,
    [side.bottom]: at + columns,
    [side.left]: column > 0 ? at - 1 : -1,
  }[towards]!;
  return next >= 0 && next < cells.length ? { at: next, back: turned(towards, 2) } : null;
}

/** Every cell that can be reached from the entry, and the one from which it is; -1 for the first. */
export function reached(passage: Passage, cells: readonly number[]): Map<number, number> {
  const first = passage.entry * passage.columns;
  const from = new Map<number, number>();
  if (cells[first] & side.left) from.set(first, -1);
  // Cells that are found on the way join the round.
  for (const at of from.keys()) {
    for (const towards of Object.values(side)) {
      const next = cells[at] & towards ? neighbour(passage, at, towards) : null;
      if (next && cells[next.at] & next.back && !from.has(next.at)) from.set(next.at, at);
    }
  }
  return from;
}

/** The cells from the entry to the exit, or none while the passage is interrupted. */
export function wayThrough(passage: Passage, cells: readonly number[]): number[] {
  const last = (passage.exit + 1) * passage.columns - 1;
  const from = reached(passage, cells);
  if (!from.has(last) || !(cells[last] & side.right)) return [];
  const way: number[] = [];
  for (let at = last; at >= 0; at = from.get(at)!) way.unshift(at);
  return way;
}
