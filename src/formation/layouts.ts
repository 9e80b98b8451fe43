/**
 * The places that each layout uses, in the order of a lineup's units. 1 to 3 are the front column, 4 to 7 the middle
 * one, 8 to 10 the back one, each counted from the viewer into the depth.
 */
export const layouts: Readonly<Record<number, readonly number[]>> = {
  1: [1, 3, 4, 6, 8, 10],
  2: [1, 2, 3, 5, 6, 9],
  3: [2, 5, 6, 8, 9, 10],
  4: [1, 3, 4, 5, 6, 7],
  5: [1, 2, 3, 8, 9, 10],
  6: [2, 4, 5, 6, 7, 9],
};
