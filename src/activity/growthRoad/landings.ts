/**
 * The landings of the growth road, from the hangar up to the sun: the place of each one's floor from the middle of the
 * road, y up, and how large it shows.
 */
export const landings = [
  { x: -306, y: -218, size: 0.78 },
  { x: -112, y: -170, size: 0.74 },
  { x: 108, y: -132, size: 0.72 },
  { x: 306, y: -36, size: 0.64 },
  { x: 96, y: 52, size: 0.56 },
  { x: -104, y: 132, size: 0.5 },
  { x: 124, y: 222, size: 0.48 },
] as const;

/** What a landing's picture shows around its floor, before it is made smaller. */
export const landingView = [-120, -210, 240, 300] as const;

/** The stairs from a landing to the next one lie in the middle of a box of that size. */
export const stairsView = { width: 220, height: 150 } as const;
export const stairsAt = (index: number) => ({
  x: (landings[index].x + landings[index + 1].x) / 2,
  y: (landings[index].y + landings[index + 1].y) / 2,
});
