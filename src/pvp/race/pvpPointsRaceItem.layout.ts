/*
 * Builds the piece for one rival, a widget of 292 by 552 run by pvpPointsRaceItem. Parts whose
 * names begin with an underscore are the ones the component fills or answers taps on, so their
 * names must match on both sides; lamp and unit start without a picture and `_revenge` starts
 * hidden. Later parts lie in front of earlier ones: the unit's picture begins at 144 - 12 = 132
 * and the plate reaches up to 154, so the plate covers its lowest 22.
 */
import { Reminder } from '../../data/Reminder';
import { ReminderProfessionType as Kind } from '../../data/ReminderProfessionType';
import { Button } from '../../engine/ui/Button';
import { button, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, has, type Piece, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { pvpPointsRaceItem } from './pvpPointsRaceItem';

/**
 * Exported so that a screen can reckon with the size the widget is built with. The lamp repeats
 * the 292 in its own box, and the unit's picture is 16 wider than this, so a new width concerns
 * both.
 */
export const rivalSize = { width: 292, height: 552 };
/** The pictures of units, their feet a little above the lower edge. */
const unit = { width: 308, height: 366, sole: 12 };
/** The floor, seen from the widget's lower edge. */
const floor = 144;

/** Somebody to challenge, under a lamp of their own. */
export const rival: Piece = widget(pvpPointsRaceItem, rivalSize.width, rivalSize.height, [
  picture('_lamp', '', { top: 0, width: 292, height: 430 }),
  picture('_unit', '', { ...unit, bottom: floor - unit.sole, anchorY: 0, with: has(Button) }),
  framed('_revenge', 'ui/tag', { top: 40, width: 196, height: 28, active: false }, [
    text('words', {
      key: 'arena_revenge',
      size: 17,
      bold: true,
      left: 6,
      right: 6,
      align: 'center',
      color: color.onAmber,
    }),
  ]),
  framed('_plate', 'ui/panel', { bottom: 0, width: 232, height: 154 }, [
    text('_labName', { left: 14, right: 72, top: 9, size: 22, bold: true }),
    text('_labLevel', { right: 14, width: 56, top: 11, size: 18, bold: true, align: 'right', color: color.dim }),
    text('_labServer', { left: 14, width: 52, top: 38, size: 16, color: color.dim }),
    picture('power', 'ui/icon/power', { left: 66, top: 38, width: 20, height: 20, color: color.amber }),
    text('_labPower', { left: 90, right: 12, top: 37, size: 18, weight: 600 }),
    picture('points', 'ui/icon/trophy', { left: 14, top: 64, width: 22, height: 22, color: color.dim }),
    text('_labPoints', { left: 42, width: 90, top: 63, size: 20, bold: true }),
    text('_labGain', { right: 14, width: 70, top: 63, size: 20, bold: true, align: 'right', color: '#7be89a' }),
    box('go', { left: 10, right: 10, bottom: 10, height: 48 }, [
      button(
        '_btnGo',
        '3_pvpPointsRace9',
        {
          ...{ ...whole, size: 21 },
          // The Reminder sits on the button's own node and learns its kind at once, while the dot
          // is a child of that button.
          with: (node) => node.addComponent(Reminder).refreshReminder(Kind.PvpIngFreeCount),
        },
        [redDot()],
      ),
    ]),
  ]),
]);
