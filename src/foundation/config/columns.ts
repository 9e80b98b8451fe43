/**
 * The cells of a table's column, as files carry them. Rows that follow each other are alike, so whole numbers are told by
 * their step from the one before, and texts by how many letters they share with it (one sign) and what follows.
 */
export type PackedColumn = unknown[] | { steps: number[] } | { ends: string[] };

const mostShared = 35;

export function packColumn(cells: unknown[]): PackedColumn {
  if (cells.every((cell): cell is number => Number.isSafeInteger(cell))) {
    return { steps: cells.map((cell, i) => cell - (cells[i - 1] ?? 0)) };
  }
  if (cells.every((cell): cell is string => typeof cell === 'string')) {
    return {
      ends: cells.map((cell, i) => {
        const count = shared(cell, cells[i - 1] ?? '');
        return count.toString(36) + cell.slice(count);
      }),
    };
  }
  return cells;
}

export function unpackColumn(column: PackedColumn): unknown[] {
  if ('steps' in column) {
    let last = 0;
    return column.steps.map((step) => (last += step));
  }
  if ('ends' in column) {
    let last = '';
    return column.ends.map((end) => (last = last.slice(0, Number.parseInt(end[0], 36)) + end.slice(1)));
  }
  return column;
}

function shared(text: string, last: string): number {
  let count = 0;
  while (count < mostShared && count < text.length && text[count] === last[count]) count++;
  return count;
}
