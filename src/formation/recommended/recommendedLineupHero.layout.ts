/*
 * Lays out one unit of a ready-made team: the bust over its colour, the camp in the upper left
 * corner, the name below. The core tag stays hidden until recommendedLineupHero shows it.
 */
import { tag } from '../../foundation/layout/controls';
import { picture, text, widget } from '../../foundation/layout/pieces';
import { recommendedLineupHero } from './recommendedLineupHero';

export default widget(recommendedLineupHero, 98, 142, [
  picture('_imgColor', '', { top: 0, width: 92, height: 116 }),
  picture('_imgBust', '', { top: 2, width: 88, height: 110 }),
  picture('_imgRace', '', { left: 6, top: 6, width: 24, height: 24 }),
  tag('_core', '5_recommendedLineup4', { right: 1, top: 4, width: 46, height: 24, active: false }),
  text('_labName', { size: 16, left: 0, right: 0, bottom: 2, align: 'center' }),
]);
