/*
 * Lays out one tray for halfMonthItem: the tray's picture, three places for things, two labels, a
 * check mark and a dot, with a Button added to the widget.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { has, picture, text, widget } from '../../foundation/layout/pieces';
import { halfMonthItem } from './halfMonthItem';

/**
 * The lunch box's grid is sized for fifteen of these, so a larger tray would no longer fit.
 */
const tray = { width: 130, height: 150 };
/**
 * All three things start from the same spot and size; the class arranges them through showThings.
 */
const thing = (name: string) => picture(name, '', { centerY: -2, width: 78, height: 78 });
const outline = { color: color.ink, width: 3 };

export default widget(
  halfMonthItem,
  tray.width,
  tray.height,
  [
    picture('_tray', '', tray),
    thing('_thing1'),
    thing('_thing2'),
    thing('_thing3'),
    text('_labDay', { top: 10, width: 110, size: 17, bold: true, align: 'center', outline }),
    text('_labNum', { bottom: 11, width: 112, size: 18, bold: true, align: 'center', outline }),
    picture('_taken', 'ui/check', { width: 40, height: 38, opacity: 200 }),
    picture('_dot', 'ui/dot', { right: 2, top: 0, width: 18, height: 18 }),
  ],
  { with: has(Button) },
);
