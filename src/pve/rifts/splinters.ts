/**
 * How the days of an area lie side by side: art draws each as a splinter of one view, the screen lays them out. Heights
 * count from the upper edge of a screen that is 720 high; on a higher one the sky goes on.
 */
export const splinter = {
  /** As wide as the others, and the chosen one. */
  width: 174,
  chosen: 268,
  /** Cracks lean so far beyond the edges. */
  margin: 56,
  top: -240,
  foot: 590,
} as const;

export const postcard = { width: 362, height: 326 } as const;
