/*
 * Lays out a skill tab of 230 by 64, with _on as the highlight over the plain ground.
 */
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { torvikReformSkillUpPreItem } from './torvikReformSkillUpPreItem';

export default widget(torvikReformSkillUpPreItem, 230, 64, [
  framed('ground', 'ui/panel', whole),
  framed('_on', 'ui/panelOn', whole),
  picture('_icon', '', { left: 8, width: 48, height: 48 }),
  text('_name', { size: 18, weight: 600, left: 68, right: 10 }),
]);
