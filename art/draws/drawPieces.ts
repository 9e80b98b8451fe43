/*
 * Gathers the drawings into one table from a piece's name to a function that returns its picture
 * as text. Nothing is drawn when the table is built; a caller picks a name and calls it without
 * arguments. Families of similar pieces are spread in through two helpers, which put the number
 * into both the name and the call, and small plates and gradients are drawn right here.
 */
import { range } from '../../content/rows';
import { colors } from '../draw/palette';
import { downGradient, line, path, rightGradient, svg } from '../draw/svg';
import { beams, blaze, drifting, ground, haze, lowDark, sky, wordsSide } from './arrival';
import { crate, crateClamp, crateLamp, crateLid, crateLight, flyingPlate, flyingPlates } from './crate';
import { crew, watcher, watcherArm } from './crew';
import { dock } from './dock';
import { shards, sparks } from './light';
import { readyRoom } from './readyRoom';
import { findRock, surveyBeam, surveyField, surveyShip, targetRock } from './survey';

/**
 * Wraps every number in its own closure: `crew` with last 3 becomes entries such as crew1, whose
 * call runs draw(1). Entries share one flat object, so a later one with the same name would
 * silently replace an earlier one.
 */
const numbered = (name: string, last: number, draw: (number: number) => string) =>
  Object.fromEntries(range(1, last).map((number) => [`${name}${number}`, () => draw(number)]));
/** In the light of the second, third and fourth tier. */
const inLight = (name: string, draw: (tier: number) => string) =>
  Object.fromEntries([2, 3, 4].map((tier) => [`${name}${tier}`, () => draw(tier)]));

/** The pieces of the draw and its reveal. */
export const drawPieces: Record<string, () => string> = {
  dock,
  readyRoom,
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
  // The view is centred on 0, 0, where the splinters start. At the farthest, 740, their middles
  // just reach the side edges, and 740 * 0.82 = 607 stays within the half height of 620.
  shards: () =>
    svg({ width: 1480, height: 1240, view: [-740, -620, 1480, 1240] }, path(shards(90, 21, 290, 740), '#1a0c0a')),
  sparks: () =>
    svg({ width: 1480, height: 1240, view: [-740, -620, 1480, 1240] }, line(sparks(150, 4, 170, 740), '#fff', 2.4)),
  ...inLight('sky', sky),
  ...inLight('haze', haze),
  ...inLight('blaze', blaze),
  ...inLight('ground', ground),
  /** The floor of the build screen sinks into its bar. */
  stageFoot: () =>
    svg(
      { width: 8, height: 140 },
      downGradient('f', [0, colors.ink, 0], [0.32, colors.ink, 0.92], [1, colors.ink]) +
        path('M0 0H8V140H0Z', 'url(#f)'),
    ),
  /** Under a name on a bright place. */
  namePlate: () =>
    svg(
      { width: 470, height: 92 },
      rightGradient('n', [0.4, colors.ink, 0.94], [1, colors.ink, 0]) + path('M14 0H470V92H0V14Z', 'url(#n)'),
    ),
  /** Under a price on amber. */
  pricePlate: () => svg({ width: 104, height: 26 }, path('M8 0H104L96 26H0Z', '#2a1a00', 'opacity=".82"')),
  // Bound here because the functions of the table take no arguments.
  surveyOpen: () => surveyField('open'),
  surveySecret: () => surveyField('secret'),
  surveyBeam,
  surveyShip,
  targetRock,
  ...numbered('rock', 7, findRock),
  side: wordsSide,
  low: lowDark,
};
