/*
 * Lays out one effect of a skill: its name on one line and below it, equally wide, a description
 * that may wrap.
 */
import { color } from '../../foundation/layout/look';
import { column, text, widget } from '../../foundation/layout/pieces';
import { skill_affix } from './skill_affix';

const width = 492;

export default widget(skill_affix, width, 52, [
  column('lines', { width, gap: 2, align: 'start' }, [
    text('_name', { width, size: 17, weight: 600, align: 'left', color: color.cyan }),
    text('_text', { width, size: 17, flow: 'wrap', align: 'left', color: color.dim }),
  ]),
]);
