const step = 5;

/** The boss is as strong as the best unit of whoever fights it: one of its groups, each for five levels. */
export const groupFor = (groups: readonly number[], bestLevel: number): number =>
  groups[Math.min(groups.length, Math.max(1, Math.ceil(bestLevel / step))) - 1];

/** How much each that stands by adds to the next fight. */
export const supportShare = 0.05;
export const mostSupporters = 5;
export const fightsADay = 2;
export const supportsADay = 3;
/** A sweep does so much of the week's best fight. */
export const sweepShare = 0.8;
