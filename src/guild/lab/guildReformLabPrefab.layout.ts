/*
 * Lays out the lab's full screen: tabs on the left, totals at the bottom left, and the groups of
 * the open tab on the right. guildReformLabPrefab finds the pieces by name, with _tab1 to _tab3
 * standing for group types 1 to 3. The text keys of the second and third tab are not in number
 * order, so they must not be sorted. In the side panel two buttons of 172 and margins of 24 leave
 * 10 between them, and the list ends 14 above them.
 */
import { ToggleGroup } from '../../engine/ui/Toggle';
import { button, list, panel, tab } from '../../foundation/layout/controls';
import { figure, inThousands } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, column, has, type Piece, picture, row, text, whole } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import { attributes } from './effects';
import guildReformLabAttrItem from './guildReformLabAttrItem.layout';
import { guildReformLabPrefab } from './guildReformLabPrefab';

/**
 * An item number; together with diamond it tells fullScreen which currencies to show.
 */
const serum = 1085;
const diamond = 3;

/**
 * Makes one total with its picture from a pair in attributes. The pair hp_max and hp gives the
 * picture 'hp' and a figure named _lab_hp_max, the name under which updateUI looks it up. Two of
 * these, 150 wide each, fit a row of 320.
 */
const attribute = ([column, icon]: (typeof attributes)[number]): Piece =>
  row(column, { width: 150, height: 30, gap: 8 }, [
    picture('icon', `$bundleRes/public/preload/property/${icon}`, { width: 26, height: 26 }),
    figure(`_lab_${column}`, { size: 21 }, (value) => `+${inThousands(value)}`),
  ]);

/** Where the guild rebuilds everybody's machines at once. */
export default fullScreen(
  guildReformLabPrefab,
  {
    title: '6_reform_10027',
    home: true,
    currencies: [serum, diamond],
    background: picture('background', 'ui/guild/laboratory', { width: 1740, height: 980 }),
  },
  [
    column(
      '_tabs',
      { left: 16, top: 84, width: 190, height: 180, align: 'start', safe: true, with: has(ToggleGroup) },
      [
        tab('_tab1', { key: '6_reform_10005', width: 190 }),
        tab('_tab2', { key: '6_reform_10007', width: 190 }),
        tab('_tab3', { key: '6_reform_10006', width: 190 }),
      ],
    ),
    box('_sum', { left: 16, bottom: 20, width: 350, height: 170, safe: true }, [
      panel(whole),
      text('caption', { key: '6_reform_10029', left: 20, top: 16, size: 17, color: color.dim }),
      figure('_labLevels', { left: 20, top: 38, width: 130, size: 38, align: 'left' }),
      text('power', { key: '6_reform_10028', left: 170, top: 16, size: 17, color: color.dim }),
      figure('_labPower', { left: 170, top: 42, width: 170, size: 28, align: 'left' }, inThousands),
      row('first', { left: 20, bottom: 50, width: 320, height: 30 }, attributes.slice(0, 2).map(attribute)),
      row('second', { left: 20, bottom: 14, width: 320, height: 30 }, attributes.slice(2).map(attribute)),
    ]),
    box('_side', { right: 16, top: 80, bottom: 16, width: 402, safe: true }, [
      panel(whole),
      text('_labTitle', { left: 24, top: 18, width: 350, size: 26, bold: true }),
      text('_labLine', { left: 24, top: 52, width: 354, size: 17, color: color.dim }),
      list('_groups', { left: 24, right: 24, top: 88, bottom: 92, cell: guildReformLabAttrItem, gap: 10 }),
      button('_btnReset', '6_reform_10044', { left: 24, bottom: 24, width: 172, height: 54 }),
      button('_btnAll', 'guild_labSteps', { right: 24, bottom: 24, width: 172, height: 54 }),
    ]),
  ],
);
