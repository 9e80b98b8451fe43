import { framed, text, whole, widget } from '../../foundation/layout/pieces';
import { pveSTDetailEmbattleItem } from './pveSTDetailEmbattleItem';

export default widget(pveSTDetailEmbattleItem, 300, 33, [
  framed('_unmet', 'ui/panel', whole),
  framed('_met', 'ui/panel', { ...whole, color: '#b9df1b' }),
  text('_labGoal', { left: 12, right: 12, size: 17, weight: 600, align: 'center' }),
]);
