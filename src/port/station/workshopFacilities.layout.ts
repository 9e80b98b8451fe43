/*
 * Lays out the facilities screen: tabs on the left, the facility's picture above its crew in the
 * middle, and its rate, bonus, stars and task on the right. There is one set of pieces for all the
 * facilities, which workshopFacilities fills again when another tab is chosen. It finds them in
 * `$ui` by name, so a name changed here has to change there too.
 */
import { Reminder } from '../../data/Reminder';
import { Button } from '../../engine/ui/Button';
import { ToggleGroup } from '../../engine/ui/Toggle';
import { button, redDot, tab } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, column, framed, has, type Piece, picture, placed, row, text } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { upMark } from './upMark';
import { workshopFacilities } from './workshopFacilities';
import facilityTask from './workshopFacilitiesTask.layout';

const sides = { left: 24, right: 24 };
/**
 * The order decides the facility: the first key labels `_tab1`, the fifth `_tab5`.
 */
const names = ['hangup_sys1', 'hangup_sys2', 'hangup_sys3', 'hangup_sys4', 'hangup_sys5'];

/**
 * Puts a dim label first and the parts after it in the same row, so that the values follow the
 * label however long its translation is.
 */
const line = (top: number, key: string, parts: Piece[]): Piece =>
  row('line', { ...sides, top, height: 32, gap: 6, justify: 'start' }, [
    text('name', { key, size: 18, color: color.dim }),
    ...parts,
  ]);

/**
 * The middle box keeps 16 clear of both neighbours: the tabs end at 16 + 190 = 206 and it starts
 * at 222; the panel reaches 16 + 402 = 418 from the right and it stops at 434. A change to either
 * width has to be made in the box too.
 */
export default fullScreen(
  workshopFacilities,
  {
    title: '3_workShop3',
    home: true,
    background: picture('background', 'ui/port/orbit', { width: 1700, height: 960 }),
  },
  [
    column(
      'tabs',
      { left: 16, top: 96, width: 190, height: 320, gap: 10, safe: true, with: has(ToggleGroup) },
      names.map((key, index) => tab(`_tab${index + 1}`, { key, width: 190 })),
    ),
    box('middle', { left: 222, right: 434, top: 64, bottom: 0 }, [
      picture('_picture', '', { centerY: 92, width: 400, height: 400 }),
      framed('crew', 'ui/panel', { bottom: 24, width: 600, height: 178 }, [
        text('title', { key: 'workshop_crew', size: 18, weight: 600, color: color.dim, left: 20, top: 14, width: 200 }),
        row('_crew', { left: 20, bottom: 18, width: 440, height: 100, gap: 12, justify: 'start' }),
        button(
          '_btnFill',
          '3_workshopFacilities7',
          { right: 20, top: 12, width: 150, height: 38, size: 18, with: has(Reminder) },
          [redDot({ right: -4, top: -6 })],
        ),
        placed('_wanted', itemIcon, { right: 20, bottom: 16, scale: 0.94, with: has(Button) }),
        box('up', { right: 20, bottom: 18, width: 100, height: 100 }, [upMark]),
      ]),
    ]),
    framed('panel', 'ui/panelBig', { right: 16, top: 84, bottom: 24, width: 402, safe: true }, [
      text('_name', { size: 27, bold: true, left: 24, width: 240, top: 18 }),
      text('_level', { size: 25, weight: 600, color: color.cyan, right: 24, width: 100, align: 'right', top: 20 }),
      heading('3_workshopFacilities5', { ...sides, top: 66 }),
      picture('_icon', '', { left: 24, top: 92, width: 40, height: 40 }),
      text('_rate', { size: 32, bold: true, left: 76, top: 90, width: 240, height: 44 }),
      line(146, '3_workshopFacilities2', [
        text('_bonus', { size: 20, weight: 600, color: '#7df08a' }),
        text('most', { key: '3_workshopFacilities3', size: 17, color: color.dim }),
        text('_most', { size: 17, color: color.dim }),
      ]),
      line(182, '3_workshopFacilities4', [
        text('_stars', { size: 20, weight: 600 }),
        picture('star', 'ui/icon/star', { width: 20, height: 20, color: color.amber }),
      ]),
      placed('_task', facilityTask, { left: 24, right: 24, bottom: 22 }),
    ]),
  ],
);
