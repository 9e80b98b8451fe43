/*
 * Lays out the cells in which a player picks a look: tall pictures, square pictures and wide rows
 * for titles. The two picture cells share their marks, and every cell carries a Button on its
 * root.
 */
import { Button } from '../../engine/ui/Button';
import { tag } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  clipped,
  framed,
  has,
  localPicture,
  type Piece,
  picture,
  row,
  text,
  whole,
  widget,
} from '../../foundation/layout/pieces';
import { personalHalfItem, personalHeadItem, personalHonorItem } from './lookItems';

const pressable = { with: has(Button) };
/**
 * Time, lock and tick stand here for LookItem to turn on or off, so both picture cells need all
 * three.
 */
const marks: Piece[] = [
  text('_time', {
    key: '1_personalSet_100012',
    params: [7],
    left: 6,
    bottom: 4,
    width: 60,
    size: 16,
    color: color.amber,
  }),
  picture('_lock', 'ui/lock', { width: 24, height: 28 }),
  picture('_tick', 'ui/check', { right: 6, top: 6, width: 24, height: 24 }),
];

/**
 * The room inside is 140 by 188. The picture fills its width, starts 8 down and is 202 tall, so
 * its last 22 are clipped.
 */
export const halfItem = widget(
  personalHalfItem,
  148,
  196,
  [
    framed('_ground', 'ui/cell', whole),
    clipped('room', { left: 4, right: 4, top: 4, bottom: 4 }, [
      picture('_picture', '', { top: 8, width: 140, height: 202 }),
    ]),
    ...marks,
  ],
  pressable,
);

export const headItem = widget(
  personalHeadItem,
  116,
  116,
  [framed('_ground', 'ui/cell', whole), picture('_picture', '', { width: 92, height: 92 }), ...marks],
  pressable,
);

/**
 * The lock is centred on the honor picture: 77 + 12 = 89, and so is 14 + 75.
 */
export const honorItem = widget(
  personalHonorItem,
  640,
  112,
  [
    framed('_ground', 'ui/row', whole),
    localPicture('_honor', '', { left: 14, width: 150, height: 40 }),
    text('_labName', { left: 182, right: 190, top: 12, size: 21, bold: true }),
    text('_labTime', { right: 16, top: 14, width: 170, size: 17, color: color.amber }),
    row('bonus', { left: 182, right: 16, top: 42, height: 24, gap: 6 }, [
      text('_labFor', { size: 17, color: color.dim }),
      text('_labBonuses', { size: 17, weight: 600, color: color.green }),
    ]),
    row('way', { left: 182, right: 16, bottom: 12, height: 24, gap: 6 }, [
      text('caption', { key: '6_personal_10010', size: 17, color: color.dim }),
      text('_labWay', { size: 17 }),
    ]),
    picture('_lock', 'ui/lock', { left: 77, width: 24, height: 28 }),
    tag('_new', 'social_new', { left: 6, top: 6, width: 54, height: 24 }),
  ],
  pressable,
);
