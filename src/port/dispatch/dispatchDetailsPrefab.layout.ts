/*
 * Lays out the popup of one mission as a tree of pieces bound to dispatchDetailsPrefab. The class
 * reaches the nodes by name through $ui, and builds numbered names such as _place0 or _reward2
 * from an index, so names and counts here must agree with its loops. Conditions and rewards begin
 * hidden, and the class turns on as many as the mission has.
 */
import { amberButton, button, list, popup } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, framed, type Piece, picture, placed, row, screen, text, whole } from '../../foundation/layout/pieces';
import rewardIcon from '../../home/items/rewardIcon.layout';
import { campTabs } from '../../units/roster/unitTypes';
import dispatchCardItem from './dispatchCardItem.layout';
import { dispatchDetailsPrefab } from './dispatchDetailsPrefab';

/**
 * The class fills places 0 to 3 in a fixed loop, so with a lower number here it would reach for a
 * node that was never built.
 */
const mostHeroes = 4;

/** What a mission asks for, with a tick once the crew has it. */
const condition = (index: number): Piece =>
  framed(`_condition${index}`, 'ui/well', { width: 74, height: 74, active: false }, [
    picture('icon', '', { width: 44, height: 44, centerY: 4 }),
    text('label', { bottom: 2, left: 2, right: 2, size: 18, bold: true, align: 'center' }),
    picture('met', 'ui/check', { right: 3, top: 4, width: 18, height: 18, color: color.green, active: false }),
  ]);

/**
 * The four condition frames take one for the stars and up to three for camps, and three frames
 * wait for rewards; a mission's row has to stay within these counts.
 */
export default screen(dispatchDetailsPrefab, [
  popup('2_10306', { width: 920, height: 600 }, [
    text('_labDesc', { left: 0, right: 240, top: -2, size: 18, color: color.dim }),
    text('_labTime', { right: 0, top: -2, width: 230, size: 18, color: color.cyan }),
    heading('2_10304', { left: 0, top: 34, width: 300 }),
    row('conditions', { left: 0, top: 58, width: 400, height: 74 }, [0, 1, 2, 3].map(condition)),
    heading('port_rewards', { right: 0, top: 34, width: 260, align: 'right' }),
    row(
      'rewards',
      { right: 0, top: 58, width: 260, height: 74, justify: 'end' },
      [0, 1, 2].map((index) => placed(`_reward${index}`, rewardIcon, { width: 74, height: 74, active: false })),
    ),
    heading('2_10305', { left: 0, top: 146, width: 300 }),
    row(
      'crew',
      { left: 0, top: 170, width: 420, height: 92 },
      Array.from({ length: mostHeroes }, (_, index) => placed(`_place${index}`, dispatchCardItem)),
    ),
    button('_btnQuick', '2_10321', { right: 0, top: 190, width: 200, icon: 'ui/icon/auto' }),
    placed('_camps', campTabs, { left: 0, right: 0, top: 278 }),
    box('units', { left: 0, right: 0, top: 330, height: 96 }, [
      list('_units', { ...whole, cell: dispatchCardItem, horizontal: true, gap: 6, empty: 'ui_noUnits' }),
    ]),
    button('_btnCancel', '3_common1', { left: 180, bottom: 0, width: 220, height: 54 }),
    amberButton('_btnStart', '2_10306', { right: 180, bottom: 0, width: 260, height: 54, size: 22 }, [
      picture('_energySign', 'ui/icon/energy', { right: 48, width: 26, height: 26, color: color.onAmber }),
      text('_labCost', { right: 14, width: 32, size: 22, bold: true, color: color.onAmber }),
    ]),
  ]),
]);
