/** Where the signs of the corridor's gates hang, and who stands before them, from near to far. */
export const gateNumbers = [
  { top: 64, size: 38 },
  { top: 124, size: 26 },
  { top: 158, size: 19 },
];
/** The next wave, the one in front last; behind them the corridor's last guard. */
export const guards = [
  { x: 648, bottom: 276, size: 270 },
  { x: 372, bottom: 186, size: 330 },
  { x: 822, bottom: 154, size: 370 },
  { x: 530, bottom: 100, size: 450 },
];
