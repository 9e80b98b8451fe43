/*
 * Lays out one row of that popup: the picture on the left, the name above the effect.
 */
import { color } from '../../foundation/layout/look';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { pveFASkillListItem } from './pveFASkillListItem';

/**
 * The picture ends at 94, so the texts at 110 keep 16 clear.
 */
export default widget(pveFASkillListItem, 552, 82, [
  framed('ground', 'ui/row', whole),
  picture('_picture', '', { left: 8, width: 86, height: 67 }),
  text('_labName', { left: 110, right: 16, top: 12, size: 21, bold: true }),
  text('_labEffect', { left: 110, right: 16, bottom: 12, size: 18, weight: 600, color: color.synced }),
]);
