/** Where the parts of a lock stand, counted from the middle of its panel. */
export interface LockShape {
  width: number;
  height: number;
  /** The place of the panel itself, on the screen. */
  y: number;
  symbolX: (symbol: number) => number;
  buttonX: number;
  wheelX: number;
  /** The half between two rows is where their wheel turns. */
  rowY: (row: number) => number;
  keyX: (row: number) => number;
  keyY: number;
}

const spread = (index: number, count: number, distance: number) => (index - (count - 1) / 2) * distance;

export function lockShape(symbols: number, rows: number): LockShape {
  const isOdd = rows % 2 === 1;
  const width = 550 + 150 * (symbols - 3);
  const height = 380 + (rows > 3 ? (rows / 3) * 95 : 0);
  const symbolX = (symbol: number) => spread(symbol, symbols, symbols % 2 ? 100 : 110);
  return {
    width,
    height,
    symbolX,
    y: rows === 4 ? -30 : 0,
    buttonX: symbolX(symbols - 1) + 100,
    wheelX: -0.43 * width,
    rowY: (row) => -spread(row, rows, isOdd ? 80 : 90),
    keyX: (row) => spread(row, rows, isOdd ? 60 - 5 * rows : 40),
    keyY: 0.43 * height,
  };
}
