import { ENUM_PVE_TYPE } from './modeTypes';

/**
 * How the sky of the sorties is laid out: art draws each place and the hub puts it where it floats. Spots count from the
 * middle of a screen of 1280 by 720, y up, to the middle of a place's ground; boxes of pictures from there, y down.
 */

interface Place {
  type: number;
  spot: readonly [x: number, y: number];
  scale: number;
  view: readonly [left: number, top: number, width: number, height: number];
  /** The middle of its plate's upper edge. */
  plate: readonly [x: number, y: number];
}

const { VIR, PLANE, FORT, ANNI, FORTRESS, BATTLE, RIFT } = ENUM_PVE_TYPE;

/** The farthest first. */
export const places = {
  fortress: { type: FORTRESS, spot: [14, -206], scale: 0.68, view: [-360, -620, 740, 640], plate: [12, -124] },
  mirror: { type: RIFT, spot: [-268, 164], scale: 0.44, view: [-120, -256, 240, 390], plate: [-268, 134] },
  rift: { type: PLANE, spot: [236, 180], scale: 0.46, view: [-190, -220, 380, 400], plate: [236, 148] },
  drill: { type: VIR, spot: [-464, 42], scale: 0.7, view: [-134, -350, 268, 500], plate: [-464, -8] },
  fort: { type: FORT, spot: [470, 98], scale: 0.66, view: [-180, -210, 360, 390], plate: [486, 24] },
  hunt: { type: ANNI, spot: [-252, -118], scale: 0.78, view: [-146, -180, 292, 340], plate: [-252, -180] },
  yard: { type: BATTLE, spot: [294, -118], scale: 0.8, view: [-136, -190, 272, 330], plate: [294, -180] },
} as const satisfies Record<string, Place>;
export type PlaceName = keyof typeof places;

/** The drill's tower: its lit floors tell how far the player has come. */
export const towerFloors = 11;
