/*
 * Gives torvikReformSkillUpDesPreItem its look: a cyan title line over a description.
 */
import { color } from '../../foundation/layout/look';
import { framed, text, whole, widget } from '../../foundation/layout/pieces';
import { torvikReformSkillUpDesPreItem } from './torvikReformSkillUpDesPreItem';

/**
 * The description ends at 38 + 46 = 84, which leaves 8 of the height of 92 below it.
 */
export default widget(torvikReformSkillUpDesPreItem, 440, 92, [
  framed('ground', 'ui/row', whole),
  text('_title', { size: 18, weight: 600, left: 16, right: 16, top: 10, color: color.cyan }),
  text('_desc', { size: 18, left: 16, right: 16, top: 38, height: 46, flow: 'fit', valign: 'top', align: 'left' }),
]);
