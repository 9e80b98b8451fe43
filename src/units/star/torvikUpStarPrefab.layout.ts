/*
 * Builds the star-up screen: a touch area over the model on the left, and a panel with the
 * forecast, the camp tabs, the unit list and a foot where costs are filled and the star is asked
 * for. torvikUpStarPrefab finds the pieces by name and answers their taps in methods such as
 * _onBtn_oneAddTouchEnd. Some pieces share a place and take turns there: the guide with the foot,
 * and the item cost with the level limit.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { Button } from '../../engine/ui/Button';
import { ToggleGroup } from '../../engine/ui/Toggle';
import { addToggle, button, list, redDot, touchArea } from '../../foundation/layout/controls';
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
import costCount from '../../home/prices/costCount';
import torvikItem from '../roster/torvikItem';
import starForecast from './starForecast';
import torvikUpStarCostPrefab from './torvikUpStarCostPrefab';
import torvikUpStarItem from './torvikUpStarItem';
import { tabCamps, torvikUpStarPrefab } from './torvikUpStarPrefab';

const edge = 12;
/**
 * Used for the foot and for the guide that takes its place, so the list keeps its lower edge when
 * a main unit is set or let go. The choice area ends 184 + 12 + 8 = 204 above the bottom, which is
 * 8 above the top of the foot.
 */
const footHeight = 184;
/**
 * The column to the right of the two costs: _cost2 starts at 260 and is 92 wide, so it ends at
 * 352, and the column begins 20 further on.
 */
const besideCosts = { left: 372, right: 14 } as const;

/**
 * The name carries the tab's place in the row and not its camp, because the page looks for
 * _node_race0 to _node_race6 and takes the camp from tabCamps. The second tab, for example, is
 * _node_race1 but shows the picture of camp 2.
 */
const tab = (camp: number, index: number): Piece =>
  box(`_node_race${index}`, dressed({ width: 62, height: 46 }, addToggle), [
    framed('off', 'ui/panel', whole),
    framed('on', 'ui/panelOn', whole),
    picture('sign', `$bundleRes/public/preload/race/${camp}`, { width: 34, height: 34 }),
  ]);

/**
 * As laid out here, _choice starts at 16 and would lie under the forecast; showCosts() moves it
 * down while the forecast shows and back to 16 when it hides, so that number has to stay the same
 * in both places.
 */
export default screen(torvikUpStarPrefab, [
  // The machine on its stand, beside the panel.
  touchArea('_node_model', { left: -480, width: 440, top: 40, bottom: 40 }),
  framed('panel', 'ui/panelBig', { ...whole, blocks: true }, [
    placed('_forecast', starForecast, { left: edge, right: edge, top: edge }),
    box('_choice', { left: 20, right: 20, top: 16, bottom: footHeight + edge + 8 }, [
      row(
        'camps',
        { left: 0, right: 0, top: 0, height: 46, gap: 4, justify: 'start', with: has(ToggleGroup) },
        tabCamps.map(tab),
      ),
      button(
        '_btn_oneKeyUp',
        '4_wish71',
        { right: -4, top: 0, width: 124, height: 46, size: 17, with: has(Reminder) },
        [redDot({ right: -3, top: -5 })],
      ),
      list('_list', {
        left: 0,
        right: 0,
        top: 54,
        bottom: 0,
        cell: torvikUpStarItem,
        columns: 'fit',
        empty: 'ui_noUnits',
        emptyIcon: 'ui/icon/mech',
      }),
    ]),
    box('_img_bigGuide', { left: 20, right: 20, bottom: 0, height: footHeight }, [
      text('words', { key: '6_torvik_10028', size: 21, weight: 600, color: color.cyan, width: 560 }),
    ]),
    framed('_img_upStar', 'ui/panel', { left: edge, right: edge, bottom: edge, height: footHeight }, [
      placed('_main', torvikItem, { left: 10, scale: 0.92 }),
      text('_txt_mainLv', { size: 17, bold: true, left: 18, width: 108, bottom: 17, align: 'center' }),
      placed('_cost1', torvikUpStarCostPrefab, { left: 158, top: 30 }),
      placed('_cost2', torvikUpStarCostPrefab, { left: 260, top: 30 }),
      text('_costName', { key: '6_torvik_10031', size: 16, weight: 600, color: color.dim, ...besideCosts, top: 5 }),
      placed('_img_costNeed', costCount, { ...besideCosts, top: 26 }),
      text('_txt_upStarLvLimit', {
        ...besideCosts,
        top: 30,
        height: 90,
        active: false,
        size: 18,
        flow: 'fit',
        align: 'left',
        valign: 'top',
      }),
      text('_txt_starMax', {
        key: '6_torvik_10030',
        size: 30,
        bold: true,
        left: 158,
        width: 300,
        color: color.amber,
        active: false,
      }),
      button('_btn_oneUnAdd', '6_torvik_10014', { ...besideCosts, top: 66, height: 44, size: 18 }),
      framed(
        '_btn_oneAdd',
        'ui/buttonMain',
        dressed({ ...besideCosts, bottom: 12, height: 58, with: has(Reminder) }, has(Button)),
        [
          text('_txt_upStar_lb', { size: 24, bold: true, left: 8, right: 8, align: 'center', color: color.onAmber }),
          redDot(),
        ],
      ),
    ]),
  ]),
]);
