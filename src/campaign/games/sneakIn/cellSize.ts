/** Wide enough for a finger on a phone. */
export const cellSize = 100;
