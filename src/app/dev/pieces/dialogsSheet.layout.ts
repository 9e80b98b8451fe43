/*
 * Lays out a sheet of buttons that open dialogs, a rich text, and samples of lettering in six
 * sizes. The dialogsSheet component on the outer box answers the buttons, whose names match its
 * handlers.
 */
import type { Node } from '../../../engine/node/Node';
import { Label } from '../../../engine/text/Label';
import { button } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import {
  box,
  column,
  grid,
  has,
  type Piece,
  richText,
  type TextLook,
  text,
  whole,
} from '../../../foundation/layout/pieces';
import { dialogsSheet } from './dialogsSheet';

/**
 * Three buttons of 124 with two gaps of 10 fill the grid's 392. Eight buttons need three rows, and
 * 3 * 52 + 2 * 10 gives its height of 176.
 */
const place = { width: 124, height: 52, size: 18 };

/**
 * look is spread last, so a sample can replace the defaults before it.
 */
const voice = (size: number, look: TextLook): Piece =>
  text(`size ${size}`, { key: 'ui_gameName', width: 392, size, align: 'left', ...look });

/**
 * Needs the Label to be on the node by the time it runs.
 */
const shaded = (node: Node) => {
  node.getComponent(Label)!.shadow = { color: '#2c6f86', x: 2, y: -2 };
};

/**
 * Starts hidden, as the sheets share one place and a tab brings this one up.
 */
export const dialogs: Piece = box('_dialogs', { ...whole, active: false, with: has(dialogsSheet) }, [
  grid('buttons', { left: 0, top: 0, width: 392, height: 176, gap: 10 }, [
    button('_btnToast', 'dev_toast', place),
    button('_btnConfirm', 'dev_confirm', place),
    button('_btnCost', 'dev_cost', place),
    button('_btnHelp', 'dev_help', place),
    button('_btnPages', 'dev_pages', place),
    button('_btnWait', 'dev_wait', place),
    button('_btnHand', 'dev_hand', place),
    button('_btnRewards', 'dev_rewards', place),
  ]),
  richText('rich', { key: 'dev_rich', params: ['crystal_4'], left: 0, top: 204, size: 19, maxWidth: 392 }),
  column('letters', { left: 0, bottom: 0, width: 392, height: 216, gap: 8, align: 'start', justify: 'end' }, [
    voice(34, { bold: true }),
    voice(26, { weight: 600, color: color.cyan }),
    voice(24, { bold: true, color: color.amber, outline: { color: color.ink, width: 3 } }),
    voice(20, { bold: true, with: shaded }),
    voice(16, {}),
    voice(14, { color: color.dim }),
  ]),
]);
