/*
 * Stacks one place of 84 by 84: the well is there from the start, while both frames and the icon
 * wait for `BattlePrefab`.
 */
import { framed, placed, whole, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { BattlePrefab } from './BattlePrefab';

export default widget(BattlePrefab, 84, 84, [
  framed('empty', 'ui/well', whole),
  framed('_own', 'ui/panelOn', { ...whole, active: false }),
  framed('_enemy', 'ui/panelAmber', { ...whole, active: false }),
  placed('_icon', itemIcon, { scale: 0.8, active: false }),
]);
