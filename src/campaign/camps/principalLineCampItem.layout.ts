/*
 * Lays out a camp's entry, 256 by 62: its picture on the left, name and renown above, bar and tier
 * below, all left empty for the component to fill.
 */
import { progressBar } from '../../foundation/layout/controls';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { principalLineCampItem } from './principalLineCampItem';

export default widget(principalLineCampItem, 256, 62, [
  framed('ground', 'ui/panel', whole),
  picture('_img_camp', '', { left: 10, width: 42, height: 42 }),
  text('_txt_name', { left: 64, top: 8, width: 110, size: 18, weight: 600 }),
  text('_txt_value', { right: 14, top: 8, width: 74, size: 18, bold: true }),
  progressBar('_bar', { left: 64, bottom: 13, width: 92, height: 8 }),
  text('_txt_tier', { right: 14, bottom: 6, width: 78, size: 16, weight: 600 }),
]);
