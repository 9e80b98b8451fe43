/*
 * Builds the popup that confirms a sweep, for the screen class passed in: four centred texts, a
 * row of rewards and two buttons at the bottom. It holds no behaviour, so that class has to fill
 * the pieces and answer the buttons by the names given here.
 */
import { amberButton, button, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { type Piece, type ScreenClass, screen, text } from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewards/rewardRow';

/**
 * Shared by the four texts; each adds its own top or bottom, which have to leave room for the
 * rewards at 134.
 */
const line = { left: 10, right: 10, align: 'center' } as const;

/** Asks whether to repeat a victory: where (`_labPlace`, `_labWaves`), why there (`_labWhy`), what it drops and how often it goes on. */
export const sweepPopup = (type: ScreenClass): Piece =>
  screen(type, [
    popup('4_wish100', { width: 620, height: 440 }, [
      text('_labPlace', { ...line, top: 0, size: 26, bold: true }),
      text('_labWaves', { ...line, top: 38, size: 18, weight: 600 }),
      text('_labWhy', { ...line, top: 66, height: 54, size: 18, flow: 'fit', color: color.dim }),
      rewards('_drops', { left: 0, right: 0, top: 134, size: 76, gap: 10, justify: 'center' }),
      text('_labLeft', { ...line, bottom: 74, size: 18, weight: 600, color: color.cyan }),
      button('_btnCancel', '3_common1', { left: 60, bottom: 0, width: 200, height: 54 }),
      amberButton('_btnSweep', '4_wish100', { right: 60, bottom: 0, width: 200, height: 54 }),
    ]),
  ]);
