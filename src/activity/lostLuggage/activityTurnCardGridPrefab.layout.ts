/*
 * Lays out one locker: door picture, number plate, and the find with its amount over it. The two
 * pictures are left blank, to be chosen by what the locker holds.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { fill, has, picture, text, widget } from '../../foundation/layout/pieces';
import { activityTurnCardGridPrefab } from './activityTurnCardGridPrefab';

/**
 * Four of these with gaps of 6 make 766, three rows make 552.
 */
const door = { width: 187, height: 180 };

export default widget(
  activityTurnCardGridPrefab,
  door.width,
  door.height,
  [
    picture('_door', '', door),
    fill('_plate', '#d8c9a4', { left: 14, top: 14, width: 52, height: 28 }, [
      text('_labNumber', { width: 48, size: 19, bold: true, align: 'center', color: '#2a2418' }),
    ]),
    picture('_find', '', { centerY: 8, width: 112, height: 112 }),
    text('_labNum', {
      ...{ right: 14, bottom: 10, width: 100, size: 21, bold: true },
      outline: { color: color.ink, width: 3 },
    }),
  ],
  { with: has(Button) },
);
