/**
 * How the station is built: art draws its parts and the hub puts them where they float. Places count to the right and
 * towards the viewer, from the station's middle; boxes of pictures from the middle of a deck's floor, y down.
 */

/** The station is built larger than it shows. */
export const stationScale = 0.86;

export type Spot = readonly [x: number, z: number];
type View = readonly [left: number, top: number, width: number, height: number];

export const spots = {
  core: [0, -96],
  research: [-496, -30],
  dispatch: [496, -30],
  trade: [-212, 236],
  workshop: [212, 236],
} as const satisfies Record<string, Spot>;
export type Deck = keyof typeof spots;

export const views = {
  ways: [-560, -130, 1120, 330],
  core: [-150, -110, 300, 260],
  tower: [-70, -280, 140, 270],
  research: [-160, -130, 320, 260],
  dispatch: [-160, -130, 320, 260],
  trade: [-160, -150, 320, 290],
  trolley: [-40, -110, 80, 100],
  workshop: [-160, -190, 320, 330],
} as const satisfies Record<string, View>;

/** The station is seen from above, by 30 degrees. */
export const lookDown = 30;

/** Where a spot shows, from the middle of the picture, y up. */
export const shownAt = ([x, z]: Spot) => ({
  centerX: x * stationScale,
  centerY: -z * Math.sin((lookDown * Math.PI) / 180) * stationScale,
});

/** Where the picture of a part lies, from the middle of its deck's floor, y up. */
export const shownIn = ([left, top, width, height]: View) => ({
  centerX: (left + width / 2) * stationScale,
  centerY: -(top + height / 2) * stationScale,
  width: width * stationScale,
  height: height * stationScale,
});
