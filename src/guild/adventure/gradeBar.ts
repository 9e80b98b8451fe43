/** The days of the expedition, from the left edge. */
export const bar = { left: 330, width: 560 };
