/** A code lock: each row shows one of its symbols, and turning a row turns its neighbours too. */
export interface Lock {
  /** How many symbols each row has. */
  symbols: number;
  /** The symbol that opens each row, and the one that it shows. */
  code: number[];
  shown: number[];
}

/** The rows that move when one is turned. */
export const turnedAlong = ({ code }: Lock, row: number) =>
  [row - 1, row, row + 1].filter((each) => each >= 0 && each < code.length);

/** What the rows show after some turns of each. */
export function afterTurns(lock: Lock, turns: readonly number[]): number[] {
  const shown = [...lock.shown];
  turns.forEach((times, row) => {
    for (const each of turnedAlong(lock, row)) shown[each] = (shown[each] + times) % lock.symbols;
  });
  return shown;
}

export const isOpen = ({ code }: Lock, shown: readonly number[]) => code.every((symbol, row) => symbol === shown[row]);
