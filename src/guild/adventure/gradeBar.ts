/** The days of the adventure, from the left edge. */
export const bar = { left: 330, width: 560 };
