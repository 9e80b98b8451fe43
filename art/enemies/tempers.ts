import type { Temper } from '../units/motion/temper';

const plain: Temper = {
  chest: 0,
  head: 0,
  stand: () => ({}),
  breath: { seconds: 2, sink: 4, chest: -3, head: 8, arms: 0, sway: 2 },
  pace: 1,
  give: 1,
  falls: 'knees',
  triumph: { chest: 16, head: 20, sink: 0, weapon: 60 },
};

/** On two legs: sways, and falls over backwards. */
export const walker: Temper = { ...plain, falls: 'back' };

/** On many legs: low, quick and nervous. */
export const crawler: Temper = {
  ...plain,
  breath: { seconds: 1.3, sink: 7, chest: 4, head: -12, arms: 0, sway: 4 },
  pace: 0.92,
  give: 0.8,
};

/** In the air: never still, and far thrown by a blow. */
export const flyer: Temper = {
  ...plain,
  breath: { seconds: 1.5, sink: 14, chest: 7, head: -6, arms: 0, sway: 7 },
  pace: 0.9,
  give: 1.5,
};

/** On wheels: an engine shakes it, and it stops with a jerk. */
export const roller: Temper = {
  ...plain,
  breath: { seconds: 0.8, sink: 3, chest: 2, head: 3, arms: 0, sway: 0 },
  give: 0.6,
};

/** Twice as large as the others, and in no hurry. */
export const giant: Temper = {
  ...plain,
  breath: { seconds: 3.2, sink: 5, chest: -4, head: 7, arms: 0, sway: 2 },
  pace: 1.14,
  give: 0.35,
};
