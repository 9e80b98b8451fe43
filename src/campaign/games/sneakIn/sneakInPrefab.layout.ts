/*
 * Builds the node tree that sneakInPrefab reaches by name through `$ui`. The board's 600 by 400 is
 * a beginning: `lay` sizes it by the passage, fills `_cells` and `_lamps`, and moves entry and
 * exit beside it.
 */
import { color } from '../../../foundation/layout/look';
import { box, has, picture, placed, row, text, whole } from '../../../foundation/layout/pieces';
import { GrownBoard } from '../GrownBoard';
import clock from '../gameClock.layout';
import { gameFrame } from '../gameFrame';
import { pictures } from '../pictures';
import { sneakInPrefab } from './sneakInPrefab';

/**
 * showAlarms puts this name together from the index, so there must be as many eyes as
 * `mostAlarms`.
 */
const eye = (index: number) =>
  picture(`_img_eye${index}`, 'ui/icon/eye', { width: 30, height: 30, color: color.amber });

export default gameFrame(
  sneakInPrefab,
  `${pictures}place_tunnel`,
  [placed('_clock', clock, { right: 88, safe: true })],
  [
    box('ground', { ...whole, top: 64, bottom: 44 }, [
      box('_board', { width: 600, height: 400, with: has(GrownBoard) }, [
        box('_cells'),
        picture('_img_exit', `${pictures}exit`, { width: 84, height: 96 }),
        picture('_img_entry', `${pictures}spy`, { width: 60, height: 72 }),
        box('_lamps'),
      ]),
    ]),
    row('warning', { bottom: 8, width: 1180, height: 34, gap: 8, justify: 'center' }, [
      ...[0, 1, 2].map(eye),
      text('rule', { key: 'game_sneakIn_rule', size: 18, color: color.dim }),
    ]),
  ],
);
