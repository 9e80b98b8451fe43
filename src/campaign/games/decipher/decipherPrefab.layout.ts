/*
 * Lays out the code lock for decipherPrefab: a clock in the bar, a panel with the key and the
 * rows, and the rule below. The boxes for key and rows are empty here, because lay() fills them
 * once the lock is known.
 */
import { panel } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, has, placed, text, whole } from '../../../foundation/layout/pieces';
import { GrownBoard } from '../GrownBoard';
import clock from '../gameClock.layout';
import { gameFrame } from '../gameFrame';
import { pictures } from '../pictures';
import { decipherPrefab } from './decipherPrefab';

/**
 * The panel's 550 by 380 is what lockShape gives for three symbols and three rows; lay() sets the
 * real size.
 */
export default gameFrame(
  decipherPrefab,
  `${pictures}place_lock`,
  [placed('_clock', clock, { right: 88, safe: true })],
  [
    box('board', { ...whole, top: 64, bottom: 40 }, [
      panel(
        { width: 550, height: 380, with: has(GrownBoard) },
        [
          text('_lab_key', { key: '4_thread2', size: 18, weight: 600, anchorX: 1, color: color.dim }),
          box('_key'),
          box('_lines'),
        ],
        '_panel',
      ),
    ]),
    text('rule', { key: 'game_decipher_rule', bottom: 10, width: 1100, size: 18, color: color.dim, align: 'center' }),
  ],
);
