/*
 * Describes a drawn card whose pictures and name stay blank until drawnCard fills them; the rank
 * and the mark of a new unit start hidden, as not all cards have them.
 */
import { tag } from '../../foundation/layout/controls';
import { picture, placed, text, widget } from '../../foundation/layout/pieces';
import { starRow } from '../../units/pieces/starRow';
import { drawnCard } from './drawnCard';

/**
 * Shared by two signs in one column; tops of 10 and 44 leave a gap of 4.
 */
const sign = { width: 30, height: 30, right: 10 };

export default widget(drawnCard, 184, 264, [
  picture('_face', '', { natural: true }),
  picture('_rank', '', { left: 12, top: 10, width: 52, height: 24, active: false }),
  picture('_race', '', { ...sign, top: 10 }),
  picture('_role', '', { ...sign, top: 44 }),
  text('_name', { size: 21, bold: true, left: 8, right: 8, bottom: 35, align: 'center' }),
  placed('_stars', starRow(22, 'center'), { bottom: 12 }),
  tag('_new', 'ui_newUnit', { right: 6, bottom: 92, width: 64, height: 26, active: false }),
]);
