/*
 * Lays out the card of one everyday floor, 264 by 520, and ties it to pveBattleItemPrefab. Nodes
 * with a leading underscore are reached from that class through `$ui`, so a rename must be made in
 * both places. `_open` and `_locked` take turns by the floor's lock; the price lies inside `_open`
 * and so disappears with it.
 */
import { button, panel, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewardRow';
import { pveBattleItemPrefab } from './pveBattleItemPrefab';

const outline = { color: color.ink, width: 4 };

/**
 * `foot` runs from 282 to 332, just where the picture ends (2 + 330), so it darkens the strip
 * behind the name. Five drops take 5 * 46 + 4 * 2 = 238, which leaves 13 on both sides.
 */
export default widget(pveBattleItemPrefab, 264, 520, [
  panel(whole),
  picture('_picture', '', { top: 2, width: 260, height: 330 }),
  fill('foot', color.ink, { left: 2, right: 2, top: 282, height: 50, opacity: 190 }),
  text('_labLev', { left: 18, top: 14, width: 90, size: 26, bold: true, outline }),
  text('_labName', { left: 16, right: 16, top: 292, size: 24, bold: true }),
  text('drops', { key: '4_battle1', left: 16, top: 342, width: 130, size: 16, color: color.dim }),
  text('_labLeft', { right: 16, top: 342, width: 110, size: 16, color: color.cyan }),
  rewards('_drops', { left: 13, top: 368, size: 46, gap: 2, most: 5 }),
  box('_open', whole, [
    framed('_cost', 'ui/panel', { right: 12, top: 10, width: 112, height: 46 }, [
      picture('_ticket', '', { left: 2, width: 60, height: 44 }),
      text('_labCost', { right: 12, width: 40, size: 22, weight: 600 }),
    ]),
    button('_btnGo', '3_pveVirtualDrill1', { left: 16, right: 16, bottom: 18, height: 62, size: 24 }, [
      redDot({ right: -4, top: -5 }),
    ]),
  ]),
  framed('_mask', 'ui/panelBig', { ...whole, color: '#1a2430', opacity: 170, active: false }),
  box('_locked', { left: 0, right: 0, bottom: 0, height: 104, active: false }, [
    picture('lock', 'ui/lock', { top: 4, width: 26, height: 30, color: color.dim }),
    text('_labLock', { left: 16, right: 16, top: 44, height: 48, size: 18, flow: 'fit', align: 'center' }),
  ]),
]);
