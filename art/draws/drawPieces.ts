import { range } from '../../content/rows';
import { line, path, svg } from '../draw/svg';
import { beams, blaze, drifting, ground, haze, lowDark, sky, wordsSide } from './arrival';
import { crate, crateClamp, crateLamp, crateLid, crateLight, flyingPlate, flyingPlates } from './crate';
import { crew, watcher, watcherArm } from './crew';
import { dock } from './dock';
import { shards, sparks } from './light';

const numbered = (name: string, last: number, draw: (number: number) => string) =>
  Object.fromEntries(range(1, last).map((number) => [`${name}${number}`, () => draw(number)]));
/** In the light of the second, third and fourth tier. */
const inLight = (name: string, draw: (tier: number) => string) =>
  Object.fromEntries([2, 3, 4].map((tier) => [`${name}${tier}`, () => draw(tier)]));

/** The pieces of the draw and its reveal. */
export const drawPieces: Record<string, () => string> = {
  dock,
  crate,
  crateLight,
  crateLamp,
  crateClamp,
  crateLid,
  ...numbered('plate', flyingPlates, flyingPlate),
  ...numbered('crew', 3, crew),
  watcher,
  watcherArm,
  ...numbered('beams', 2, beams),
  ...numbered('embers', 2, drifting),
  shards: () =>
    svg({ width: 1480, height: 1240, view: [-740, -620, 1480, 1240] }, path(shards(90, 21, 290, 740), '#1a0c0a')),
  sparks: () =>
    svg({ width: 1480, height: 1240, view: [-740, -620, 1480, 1240] }, line(sparks(150, 4, 170, 740), '#fff', 2.4)),
  ...inLight('sky', sky),
  ...inLight('haze', haze),
  ...inLight('blaze', blaze),
  ...inLight('ground', ground),
  side: wordsSide,
  low: lowDark,
};
