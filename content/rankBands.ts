/** Places of the sorties' rankings that bring the same. */
export const rankBands: [min: number, max: number][] = [
  [1, 1],
  [2, 3],
  [4, 10],
  [11, 50],
  [51, 200],
  [201, 99_999],
];
