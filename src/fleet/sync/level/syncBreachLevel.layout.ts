import { Reminder } from '../../../data/Reminder';
import { amberButton, redDot } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, has, type Piece, picture, placed, text, widget } from '../../../foundation/layout/pieces';
import { syncBreachLevel } from './syncBreachLevel';
import syncHero from './syncHero.layout';

/** The capsules stand in a half circle around the crystal, the outer ones nearer: place and size of each. */
const places = [
  [0, 196, 0.86],
  [-168, 172, 0.94],
  [168, 172, 0.94],
  [-322, 84, 1.1],
  [322, 84, 1.1],
] as const;

const spark = (index: number): Piece =>
  picture(`_spark${index}`, 'ui/sync/spark', {
    centerX: places[index][0],
    centerY: places[index][1],
    width: 26,
    height: 26,
    opacity: 0,
  });

/** Counts from the socket in the middle of the hall. */
export default widget(syncBreachLevel, 0, 0, [
  box(
    'sparks',
    {},
    places.map((_, index) => spark(index)),
  ),
  ...places.map(([centerX, y, scale], index) =>
    placed(`_hero${index}`, syncHero, { centerX, centerY: y + 118 * scale - 24, scale }),
  ),
  text('_txtNeed', {
    size: 18,
    weight: 600,
    color: color.text,
    width: 420,
    centerY: -78,
    outline: { color: color.ink, width: 4 },
  }),
  amberButton(
    '_btnBreach',
    '3_syncDataPrefab4',
    { width: 270, height: 58, centerY: -130, size: 24, with: has(Reminder) },
    [redDot({ right: -4, top: -5 })],
  ),
]);
