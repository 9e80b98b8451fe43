/*
 * Lays out one row of an event list, 360 by 36, with the name ending at 66 + 140 = 206, 8 before
 * the value starts.
 */
import { color } from '../../foundation/layout/look';
import { framed, text, whole, widget } from '../../foundation/layout/pieces';
import { cfgSkillCameraEventItem } from './cfgSkillCameraEventItem';

export default widget(cfgSkillCameraEventItem, 360, 36, [
  framed('ground', 'ui/row', whole),
  text('_labFrame', { left: 12, width: 48, size: 17, weight: 600, color: color.cyan }),
  text('_labName', { left: 66, width: 140, size: 17 }),
  text('_labValue', { left: 214, right: 12, size: 15, color: color.dim }),
]);
