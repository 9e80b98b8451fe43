/*
 * Lays out the band for a robot's new star: the robot's picture on the left, and on the right two
 * columns for the old and the new star with an arrow between them. Both columns come from `state`,
 * which takes the node names as arguments, because `reinforceToastPrefab` fills each column
 * separately through those names.
 */
import { figure, heading } from '../../../foundation/layout/figures';
import { color } from '../../../foundation/layout/look';
import { box, clipped, type Piece, picture, placed, richText, text, whole } from '../../../foundation/layout/pieces';
import { resultBand } from '../../../foundation/layout/resultBand';
import { starRow } from '../../../units/pieces/starRow';
import { reinforceToastPrefab } from './reinforceToastPrefab';

/**
 * Also sets where the second column starts: 330 + 90 = 420. It ends at 750, inside the 760 of the
 * `states` box.
 */
const width = 330;

/** The robot at one of its stars. */
const state = (left: number, stars: string, attack: Piece, timing: string, effect: string): Piece =>
  box('state', { left, top: 34, width, height: 290 }, [
    placed(stars, starRow(34), { left: -4, top: 0 }),
    heading('4_reinforce4', { left: 0, top: 50 }),
    attack,
    heading('4_reinforce6', { left: 0, top: 122 }),
    text(timing, { size: 18, left: 0, top: 144, width }),
    heading('4_reinforce7', { left: 0, top: 176 }),
    richText(effect, { size: 18, left: 0, top: 198, width }),
  ]);

/**
 * The old attack is a plain text and the new one a `figure`, as the class sets the first through
 * `$Label` and the second through `$UpdateLabelValue`.
 */
export default resultBand(reinforceToastPrefab, '4_reinforce19', 372, [
  clipped('room', whole, [
    picture('_rays', 'ui/unit/rays', { centerX: -410, width: 1100, height: 1100, opacity: 120 }),
    picture('_robot', '', { centerX: -410, centerY: -16, width: 330, height: 389 }),
  ]),
  box('states', { centerX: 170, top: 0, width: 760, height: 340 }, [
    state(
      0,
      '_starsPrefab',
      text('_nowAtr', { size: 32, weight: 600, color: color.dim, left: 0, top: 72, width: 200 }),
      '_descrip1',
      '_descrip2',
    ),
    picture('arrow', 'ui/next', { centerX: -10, centerY: 20, width: 20, height: 32 }),
    state(
      width + 90,
      '_starsPrefab1',
      figure('_nextAtr', { size: 44, left: 0, top: 68, width: 200, color: '#7df08a' }),
      '_descrip3',
      '_descrip4',
    ),
  ]),
]);
