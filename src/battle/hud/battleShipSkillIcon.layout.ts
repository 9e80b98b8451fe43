/*
 * Lays out a small skill icon: two cells of the same size, of which one shows at a time, the icon
 * over them and a thin energy bar below.
 */
import { progressBar } from '../../foundation/layout/controls';
import { picture, widget } from '../../foundation/layout/pieces';
import { battleShipSkillIcon } from './battleShipSkillIcon';

export default widget(battleShipSkillIcon, 42, 42, [
  picture('_cell', 'ui/hudSkill', { width: 42, height: 42 }),
  picture('_ready', 'ui/hudSkillReady', { width: 42, height: 42, active: false }),
  picture('_icon', '', { width: 26, height: 26, centerY: 1 }),
  progressBar('_gathered', { width: 34, height: 3, bottom: 4 }),
]);
