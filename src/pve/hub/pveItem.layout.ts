/*
 * Builds the tile for one place of the hub: a widget around the class pveItem with the picture of
 * the place, the plate and the components Button, Reminder and Unlock. The numbers come from
 * places, where they count from the middle of the screen, and are turned into positions inside a
 * box that spans both rock and plate.
 */
import { Reminder } from '../../data/Reminder';
import { Unlock } from '../../data/Unlock';
import { Button } from '../../engine/ui/Button';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, framed, type Piece, picture, text, widget } from '../../foundation/layout/pieces';
import { type PlaceName, places } from './places';
import { pveItem } from './pveItem';

const plateWidth = 244;
/** With two lines of state. */
const plateHeight = 82;

/** A place of the sky and the plate before it are one touch area. */
export function pveItemAt(name: PlaceName): Piece {
  const {
    spot: [x, y],
    scale,
    view: [left, top, width, height],
    plate: [plateX, plateY],
  } = places[name];
  // The box reaches from the top of the picture to the foot of a plate with two lines. For fort
  // that is 98 + 210 * 0.66 = 236.6 down to 24 - 82 = -58, so the middle is 89.3 and the height
  // 294.6.
  const [high, low] = [y - top * scale, plateY - plateHeight];
  const middle = (high + low) / 2;
  const rock = {
    centerX: x - plateX + (left + width / 2) * scale,
    centerY: y - middle - (top + height / 2) * scale,
    width: width * scale,
    height: height * scale,
  };
  const dress = {
    centerX: plateX,
    centerY: middle,
    // _rock is looked up by name here, so the children must exist by the time this runs.
    with: (node: Parameters<NonNullable<Parameters<typeof box>[3]>>[0]) => {
      node.addComponent(Button);
      node.addComponent(Reminder);
      // An outline before the sun has no colour to lose.
      const lock = node.addComponent(Unlock);
      if (name !== 'fortress') lock.grayTarget = node.find('_rock');
    },
  };
  return widget(
    pveItem,
    plateWidth,
    high - low,
    [
      picture('_rock', name === 'drill' ? '' : `ui/sorties/${name}`, rock),
      framed('_plate', 'ui/panel', { top: high - plateY, width: plateWidth, height: plateHeight }, [
        fill('sign', '#244b62', { left: 1, top: 12, bottom: 1, width: 47, opacity: 136 }),
        picture('_icon', '', { left: 10, width: 30, height: 30, color: color.cyan }),
        text('_labName', { left: 57, right: 62, top: 8, size: 20, bold: true }),
        text('_labState1', { left: 57, right: 62, top: 34, size: 16, weight: 600 }),
        text('_labState2', { left: 57, right: 62, top: 54, size: 16, weight: 600 }),
        picture('_reward', '', { right: 6, width: 54, height: 54 }),
        box('_ani', { left: 1, bottom: 0, right: 14, height: 3, active: false }, [
          fill('run', color.cyan, { left: 0, width: 60, height: 3 }),
        ]),
        redDot({ right: -4, top: -6 }),
      ]),
    ],
    dress,
  );
}
