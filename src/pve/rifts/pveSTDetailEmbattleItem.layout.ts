/*
 * Lays out a goal's words over two backgrounds of equal size, of which the class shows one at a
 * time.
 */
import { color } from '../../foundation/layout/look';
import { fill, framed, text, whole, widget } from '../../foundation/layout/pieces';
import { pveSTDetailEmbattleItem } from './pveSTDetailEmbattleItem';

export default widget(pveSTDetailEmbattleItem, 300, 33, [
  framed('_unmet', 'ui/panel', whole),
  fill('_met', color.synced, whole),
  text('_labGoal', { left: 12, right: 12, size: 17, weight: 600, align: 'center' }),
]);
