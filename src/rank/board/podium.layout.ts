import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import {
  type Box,
  box,
  has,
  type Piece,
  picture,
  placed,
  type ScreenClass,
  text,
  widget,
} from '../../foundation/layout/pieces';
import { face, worth } from '../rows/rankRow.layout';
import { Podium } from './Podium';

/** From the left edge of the stage, in the order in which they are drawn: the best stands before the others. */
const stands = [
  { place: 2, x: -200, high: 116, digit: 80, size: 0.37 },
  { place: 3, x: 200, high: 78, digit: 54, size: 0.37 },
  { place: 1, x: 0, high: 170, digit: 108, size: 0.43 },
] as const;

const metals = ['', color.amber, '#c3d0dc', '#d08a5a'];
/** Where the containers stand, and how far their pictures reach below that. */
const ground = 134;
const belowGround = 17;
/** Seen from a little above, the top of a container lies lower than it is high. */
const flat = 0.98;
const unit = { width: 640, height: 760, belowFeet: 24 };

/** The name plate of one of the best three. */
const namePlate = (type: ScreenClass, place: number): Piece =>
  widget(type, 192, 96, [
    picture('ground', `ui/ranks/plate${place}`, { width: 192, height: 96 }),
    box('_full', { width: 192, height: 96 }, [
      ...face(8, 9, 48),
      text('_labName', { left: 62, right: 8, top: 9, size: 19, bold: true }),
      text('_labServer', { left: 62, top: 33, size: 16, color: color.dim, anchorX: 0 }),
      worth({ left: 10, right: 66, bottom: 8 }, 16, metals[place]),
      box('_btnZan', { right: 0, bottom: 0, width: 72, height: 44, with: has(Button) }, [
        picture('_heart', 'ui/icon/heart', { left: 4, top: 12, width: 22, height: 22 }),
        text('_labLikes', { left: 28, right: 8, top: 12, size: 17, bold: true, align: 'right' }),
      ]),
    ]),
    text('_empty', { key: '4_activity8', size: 18, left: 10, right: 10, align: 'center', color: color.dim }),
  ]);

const stand = ({ place, x, high, digit, size }: (typeof stands)[number]): Piece => {
  const top = ground + high * flat;
  const [width, height] = [unit.width * size, unit.height * size];
  return box(`stand${place}`, { centerX: x, bottom: 0, width: 208, height: 600 }, [
    picture(`portrait${place}`, '', { bottom: top - 40, width: 160, height: 231, active: false }),
    picture(`container${place}`, `ui/ranks/container${place}`, {
      ...{ bottom: ground - belowGround, width: 208, height: high + 34 },
    }),
    text('digit', {
      ...{ text: String(place), size: digit, bold: true, color: color.ink, opacity: 208 },
      ...{ bottom: ground - belowGround + high / 2 + 2 - digit * 0.625, width: 160, align: 'center' },
    }),
    picture(`figure${place}`, '', { bottom: top - unit.belowFeet * size, width, height, active: false }),
  ]);
};

/**
 * The best three of a leaderboard. Each has a plate with a component of the screen's own, under the names given for the
 * places 1 to 3; `$ui._podium.$Podium.show(top)` brings the figures.
 */
export const podium = (
  name: string,
  type: ScreenClass,
  plates: readonly [string, string, string],
  place: Box = {},
): Piece =>
  box(name, { width: 640, height: 656, ...place, with: has(Podium) }, [
    picture('light', 'ui/ranks/light', { bottom: 250, width: 460, height: 460 }),
    ...stands.map(stand),
    picture('dust', 'ui/ranks/dust', { bottom: 160, width: 310, height: 400 }),
    ...stands.map(({ place, x }) =>
      box(`plate${place}`, { centerX: x, bottom: 16, width: 192, height: 96 }, [
        placed(plates[place - 1], namePlate(type, place)),
      ]),
    ),
  ]);
