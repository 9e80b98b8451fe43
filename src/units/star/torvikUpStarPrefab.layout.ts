import { Reminder } from '../../data/Reminder';
import { Button } from '../../engine/ui/Button';
import { ToggleGroup } from '../../engine/ui/Toggle';
import { addToggle, button, list, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  dressed,
  framed,
  has,
  type Piece,
  picture,
  placed,
  row,
  screen,
  text,
  whole,
} from '../../foundation/layout/pieces';
import costCount from '../../home/prices/costCount.layout';
import torvikItem from '../roster/torvikItem.layout';
import torvikUpStarCostPrefab from './torvikUpStarCostPrefab.layout';
import torvikUpStarItem from './torvikUpStarItem.layout';
import { torvikUpStarPrefab } from './torvikUpStarPrefab';

const tabCamps = [0, 2, 3, 1, 6, 4, 5];
const footHeight = 196;

const tab = (camp: number, index: number): Piece =>
  box(`_node_race${index}`, dressed({ width: 62, height: 46 }, addToggle), [
    framed('off', 'ui/panel', whole),
    framed('on', 'ui/panelOn', whole),
    picture('sign', `$bundleRes/public/preload/race/${camp}`, { width: 34, height: 34 }),
  ]);

export default screen(torvikUpStarPrefab, [
  framed('panel', 'ui/panelBig', { ...whole, blocks: true }, [
    row(
      'camps',
      { left: 20, right: 20, top: 16, height: 46, gap: 4, justify: 'start', with: has(ToggleGroup) },
      tabCamps.map(tab),
    ),
    button('_btn_oneKeyUp', '4_wish71', { right: 16, top: 16, width: 124, height: 46, size: 17, with: has(Reminder) }, [
      redDot({ right: -3, top: -5 }),
    ]),
    list('_list', {
      left: 20,
      right: 20,
      top: 74,
      bottom: footHeight + 8,
      cell: torvikUpStarItem,
      gap: 8,
      empty: 'ui_noUnits',
      emptyIcon: 'ui/icon/mech',
    }),
    box('_img_bigGuide', { left: 20, right: 20, bottom: 0, height: footHeight }, [
      text('words', { key: '6_torvik_10028', size: 21, weight: 600, color: color.cyan, width: 560 }),
    ]),
    framed('_img_upStar', 'ui/panel', { left: 12, right: 12, bottom: 12, height: footHeight - 8 }, [
      placed('_main', torvikItem, { left: 14, scale: 0.94 }),
      placed('_cost1', torvikUpStarCostPrefab, { left: 158, top: 14 }),
      placed('_cost2', torvikUpStarCostPrefab, { left: 260, top: 14 }),
      text('_costName', { key: '6_torvik_10031', size: 16, weight: 600, color: color.dim, left: 372, top: 12 }),
      placed('_img_costNeed', costCount, { left: 370, right: 14, top: 36 }),
      text('_txt_upStarLvLimit', {
        size: 17,
        left: 370,
        right: 14,
        top: 36,
        height: 50,
        flow: 'fit',
        align: 'left',
        active: false,
      }),
      text('_txt_starMax', {
        key: '6_torvik_10030',
        size: 26,
        bold: true,
        left: 158,
        width: 300,
        color: color.amber,
        active: false,
      }),
      button('_btn_oneUnAdd', '6_torvik_10014', { left: 370, right: 14, bottom: 72, height: 44, size: 18 }),
      framed(
        '_btn_oneAdd',
        'ui/buttonMain',
        dressed({ left: 370, right: 14, bottom: 12, height: 54, with: has(Reminder) }, has(Button)),
        [
          text('_txt_upStar_lb', { size: 23, bold: true, left: 8, right: 8, align: 'center', color: color.onAmber }),
          redDot(),
        ],
      ),
    ]),
  ]),
]);
