/*
 * Lays out one task row of 812 by 96 for the class reserchTaskItemPrefab, which fills the
 * underscored pieces through $ui, so their names must match on both sides. The two buttons start
 * inactive and share their place at the right edge with the claimed text.
 */
import { amberButton, button, progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, row, text, whole, widget } from '../../foundation/layout/pieces';
import { reserchTaskItemPrefab } from './reserchTaskItemPrefab';

export default widget(reserchTaskItemPrefab, 812, 96, [
  framed('_ground', 'ui/row', whole, [
    text('_name', { size: 20, weight: 600, left: 20, width: 390, top: 14 }),
    progressBar('_bar', { left: 20, width: 280, bottom: 24, height: 8 }),
    text('_count', { size: 17, weight: 600, left: 312, width: 100, bottom: 16, color: color.dim }),
    row('_rewards', { right: 168, width: 210, height: 80, gap: 8, justify: 'end' }),
    amberButton('_btnClaim', '3_taskPrefab11', { right: 14, width: 140, active: false }),
    button('_btnGo', '3_taskPrefab6', { right: 14, width: 140, active: false }),
    text('_claimed', { key: '4_SPACE6', size: 18, right: 14, width: 140, align: 'center', color: color.dim }),
  ]),
]);
