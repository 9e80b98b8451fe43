/*
 * Lays out a narrow skill cell for `openedSkillCell`: the icon with the level at its lower right
 * corner, a hollow square turned by 45 degrees as the passive mark, and the name below.
 */
import { color } from '../../foundation/layout/look';
import { fill, picture, text, widget } from '../../foundation/layout/pieces';
import { openedSkillCell } from './openedSkillCell';

/**
 * The name reaches 6 past both sides, so it has 104 to write in.
 */
export default widget(openedSkillCell, 92, 92, [
  picture('_icon', '', { top: 0, width: 64, height: 64 }),
  fill('_skill_passive', color.text, { left: 66, top: 7, width: 9, height: 9, angle: 45 }, [
    fill('hole', color.ink, { width: 5, height: 5 }),
  ]),
  fill('level', color.line, { left: 57, top: 43, width: 21, height: 21 }, [
    fill('ground', color.ink, { width: 19, height: 19 }),
    text('_skill_level', { size: 16, bold: true, width: 20, align: 'center' }),
  ]),
  text('_name', { size: 16, left: -6, right: -6, bottom: 0, align: 'center' }),
]);
