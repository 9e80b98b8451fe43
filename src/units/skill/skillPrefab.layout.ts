/*
 * Lays out the 60 by 60 skill icon and binds it to skillPrefab, whose show method finds the pieces
 * by their names, so a name changed here must change there too. Both marks lie in one spot, as
 * just one is active.
 */
import { color } from '../../foundation/layout/look';
import { fill, picture, text, widget } from '../../foundation/layout/pieces';
import { skillPrefab } from './skillPrefab';

/** A full mark stands for an active skill, a hollow one for a passive one. */
const mark = { right: 6, top: 6, width: 9, height: 9, angle: 45 };

export default widget(skillPrefab, 60, 60, [
  picture('_icon', '', { width: 60, height: 60 }),
  fill('_skill_active', color.text, mark),
  fill('_skill_passive', color.text, mark, [fill('hole', color.ink, { width: 5, height: 5 })]),
  fill('_skill', color.line, { right: 0, bottom: 0, width: 21, height: 20 }, [
    fill('ground', color.ink, { width: 19, height: 18 }),
    text('_level', { size: 15, bold: true, width: 20, align: 'center' }),
  ]),
  text('_name', { size: 14, width: 66, height: 34, centerY: -50, flow: 'fit', valign: 'top', align: 'center' }),
]);
