/*
 * Lays out the full screen of the everyday battles around a horizontal list whose cell is the
 * floor card. pveBattlePrefab fills the list, the ticket count and the line of free fights by
 * these names. The cards are 520 high and the list 536, which leaves 16 to spare.
 */
import { checkBox, iconButton, list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, picture, placed, text } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import itemNum from '../../home/items/itemNum.layout';
import floor from './pveBattleItemPrefab.layout';
import { pveBattlePrefab } from './pveBattlePrefab';

/**
 * `_toggle` starts inactive and updateUI shows it once a cleared floor is high enough. Its label
 * ends 40 from the right to leave room for the box.
 */
export default fullScreen(
  pveBattlePrefab,
  {
    title: '4_battle3',
    home: true,
    background: picture('background', 'ui/sorties/scrapyard', { width: 1740, height: 980 }),
  },
  [
    placed('_itemNumGold', itemNum, { right: 80, top: 14, safe: true }),
    iconButton('_btnHelp', 'ui/icon/help', { right: 250, top: 10, ink: color.cyan, safe: true }),
    list('_floors', { left: 16, right: 16, height: 536, centerY: -4, cell: floor, gap: 12, horizontal: true }),
    fill('_foot', color.ink, { left: 0, right: 0, bottom: 0, height: 56, opacity: 210 }, [
      text('_labFree', { left: 24, width: 400, size: 22, weight: 600, color: color.cyan, safe: true }),
      box('_toggle', { right: 24, width: 460, height: 52, active: false, safe: true }, [
        checkBox('_check', { right: 0 }),
        text('label', { key: '7_pvebattle1', right: 40, width: 410, size: 18 }),
      ]),
    ]),
  ],
);
