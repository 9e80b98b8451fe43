/*
 * Lays out the lab screen: the floor with six workstations as background, a plan button at the
 * left, and at the right the panel with grades, cost and start buttons. The workstations get names
 * by their index, through which reserchPrefab finds them again.
 */
import { Currency } from '../../data/itemKinds';
import { ReminderProfessionType as Kind } from '../../data/ReminderProfessionType';
import { amberButton, button } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, column, framed, type Piece, picture, placed, row, text } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import { menuButton } from '../../home/menuButton';
import reserchItemPrefab from './reserchItemPrefab.layout';
import { reserchPrefab } from './reserchPrefab';

const RESEARCH_NOTE = 1004;

/** Where the workstations stand, from the middle of the floor, and how large they look; the far ones are drawn first. */
const spots = [
  [-262, 152, 0.84],
  [0, 190, 0.8],
  [262, 152, 0.84],
  [-282, -90, 1],
  [0, -126, 1.04],
  [282, -90, 1],
];
/**
 * The name carries the index in spots, which is also the index in the list of works. Reordering
 * spots therefore moves each workstation's content as well as its drawing order.
 */
const workstation = ([centerX, centerY, scale]: number[], index: number): Piece =>
  placed(`_work${index}`, reserchItemPrefab, {
    centerX,
    centerY,
    with: (node) => {
      // Only the machine is scaled, not the whole workstation, so the text on the plate of a far
      // one stays as large as on a near one.
      node.find('_machine')!.scale = scale;
    },
  });

const lab = box('_lab', {}, [
  picture('ground', 'ui/bg/lab', { width: 2500, height: 1180, centerY: 170 }),
  ...spots.map(workstation),
]);

/**
 * The panel's 402 less 16 on either side leaves 370, the width of a grade row; the two buttons
 * fill it too, 150 + 10 + 210. Its 402 and the margin of 16 are part of panelWidth in
 * reserchPrefab, which has to follow when they change.
 */
export default fullScreen(
  reserchPrefab,
  { title: '7_reserch1', help: '_btnHelp', currencies: [RESEARCH_NOTE, Currency.gold], home: true, background: lab },
  [
    menuButton('_btnPlan', {
      ...{ icon: 'task', key: '7_reserch4', kinds: Kind.ReserchTask },
      ...{ left: 16, top: 80, width: 148, height: 80, safe: true },
    }),
    framed('panel', 'ui/panelBig', { right: 16, top: 84, bottom: 24, width: 402, safe: true }, [
      text('title', { key: '6_torviks_10001', size: 26, bold: true, left: 20, width: 230, top: 16 }),
      button('_btnView', '7_reserch5', { right: 16, top: 10, width: 110, height: 44, size: 18 }),
      column('_grades', { left: 16, right: 16, top: 66, height: 268, gap: 8, justify: 'start' }),
      text('tip', { key: '7_reserch22', size: 17, left: 20, right: 20, top: 344, color: color.dim, align: 'center' }),
      heading('ui_researchCost', { left: 20, bottom: 192, width: 300 }),
      row('_cost', { left: 16, right: 16, bottom: 88, height: 100, gap: 12, justify: 'center' }),
      row('buttons', { left: 16, right: 16, bottom: 20, height: 56, gap: 10, justify: 'center' }, [
        button('_btnAll', '7_reserch3', { width: 150, height: 56 }),
        amberButton('_btnStart', '7_reserch2', { width: 210, height: 56, size: 24 }),
      ]),
    ]),
  ],
);
