/*
 * Lays out a cell of the reform list: icon, name and level on a panel, with a second frame for the
 * selected cell, a shade with a lock for a reform not yet reached, and a check for the one the
 * unit carries.
 */
import { color } from '../../foundation/layout/look';
import { fill, framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { torvikReformSkillItem } from './torvikReformSkillItem';

export default widget(torvikReformSkillItem, 128, 136, [
  framed('ground', 'ui/panel', whole),
  framed('_img_greenLock', 'ui/panelOn', whole),
  picture('_icon', '', { top: 10, width: 72, height: 72 }),
  fill('_img_skillMask', color.shade, { top: 10, width: 72, height: 72, opacity: 160 }, [
    picture('lock', 'ui/lock', { width: 26, height: 26 }),
  ]),
  picture('_img_dressing', 'ui/check', { right: 8, top: 8, width: 22, height: 22 }),
  text('_name', { size: 17, left: 6, right: 6, bottom: 28, align: 'center' }),
  text('_level', { size: 16, bottom: 6, width: 100, color: color.cyan }),
]);
