/*
 * Lays out the popup that lists the steps of a reform type, and the row used for each step. The
 * two classes from guildReformLabSkillAddPrefab fill them by the names given here.
 */
import { list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, picture, screen, text, whole, widget } from '../../foundation/layout/pieces';
import { guildReformLabSkillAddItem, guildReformLabSkillAddPrefab } from './guildReformLabSkillAddPrefab';

/**
 * The words end 52 from the right, which leaves the 22-wide check mark its own space.
 */
const step = widget(guildReformLabSkillAddItem, 740, 54, [
  framed('ground', 'ui/row', whole),
  text('_labName', { left: 18, width: 200, size: 19, weight: 600 }),
  text('_labLevel', { left: 226, width: 70, size: 19, bold: true }),
  text('_labWords', { left: 306, right: 52, size: 18, color: color.text }),
  picture('_done', 'ui/check', { right: 16, width: 22, height: 22, color: color.green }),
]);

export default screen(guildReformLabSkillAddPrefab, [
  popup('guild_labSteps', { width: 790, height: 560 }, [
    list('_list', { left: 0, right: 0, top: 0, bottom: -8, cell: step, gap: 6 }),
  ]),
]);
