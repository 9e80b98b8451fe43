/*
 * Lays out a place for a robot: a plus sign while it is free, and a hidden box with picture, name,
 * stars and level that `supportPlace` switches to.
 */
import { color } from '../../foundation/layout/look';
import { box, clipped, framed, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { starRow } from '../../units/pieces/starRow';
import { supportPlace } from './supportPlace';

/**
 * The picture is 245 high, the window 212 - 4 - 4 = 204, so its lower end is cut off.
 */
export default widget(supportPlace, 216, 212, [
  framed('ground', 'ui/panelBig', whole),
  picture('_free', 'ui/icon/plus', { width: 44, height: 44, color: color.line }),
  box('_robot', { ...whole, active: false }, [
    clipped('window', { left: 4, right: 4, top: 4, bottom: 4 }, [
      picture('_imgRobot', '', { top: 4, width: 208, height: 245 }),
    ]),
    picture('_imgName', '', { left: 3, right: 3, bottom: 3, height: 70 }),
    placed('_stars', starRow(18, 'center'), { bottom: 52 }),
    text('_labName', { size: 19, bold: true, left: 10, right: 10, bottom: 28, align: 'center' }),
    text('_labLv', { size: 16, left: 10, right: 10, bottom: 7, align: 'center' }),
  ]),
]);
