/*
 * Turns a Spot into a placed unit whose feet land on the given point at whatever scale it is
 * drawn.
 */
import { color } from '../../foundation/layout/look';
import { box, type Piece, picture, placed, text, widget } from '../../foundation/layout/pieces';
import stars from '../../home/items/starsPrefab.layout';
import { teamUnit } from './teamUnit';

/** Where a machine stands in a picture: its feet, and how large it is drawn. */
export type Spot = readonly [x: number, feet: number, scale: number];

const picturesSize = { width: 640, height: 760 };
/** Feet stand so far above a picture's lower edge. */
const sole = 24;
const outline = { color: color.ink, width: 4 };

/**
 * Builds a widget per call, because its size depends on the scale: 0.32 gives a picture of 204.8
 * by 243.2, in a unit only 0.6 as wide. The shadow's centre, 13 above its lower edge, falls on the
 * line of the feet.
 */
export function unitAt(name: string, [x, feet, scale]: Spot, isBehind: boolean, hasPlate = true): Piece {
  const [width, height] = [picturesSize.width * scale, picturesSize.height * scale];
  const unit = widget(teamUnit, width * 0.6, height, [
    box('_body', { width, height }, [
      picture('shadow', 'ui/people/shadow', { bottom: sole * scale - 13, width: 440 * scale, height: 26 }),
      picture('_unit', '', { width, height, color: isBehind ? '#b4bfca' : '#ffffff' }),
      box('plate', { bottom: 0, width: 120, height: 20, active: hasPlate }, [
        text('_labLevel', { bottom: sole * scale - 34, size: 17, bold: true, outline }),
        placed('_stars', stars, { bottom: sole * scale - 52 }),
      ]),
    ]),
  ]);
  // Taking off 0.3 of the picture's width, half the unit, centres it on x. For feet at 350 and
  // scale 0.32, top is 350 - 243.2 + 7.68 = 114.48.
  return placed(name, unit, { left: x - width * 0.3, top: feet - height + sole * scale });
}
