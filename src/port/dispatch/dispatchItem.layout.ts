/*
 * Lays out a mission's row for dispatchItem: a touchable frame with its texts, races and rewards,
 * and at the right three boxes in the same spot, _offered, _running and _done. The class switches
 * these boxes by the mission's state, so they may overlap. They end 154 from the right edge and
 * the rewards begin at 166, which leaves 12 between them; the texts stop at 420, which is 10 short
 * of the rewards' far end at 410.
 */
import { Button } from '../../engine/ui/Button';
import { button, progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  dressed,
  fill,
  framed,
  has,
  type Piece,
  picture,
  placed,
  row,
  text,
  whole,
  widget,
} from '../../foundation/layout/pieces';
import rewardIcon from '../../home/items/rewardIcon.layout';
import { dispatchItem } from './dispatchItem';

/**
 * Three of these with two gaps of 6 take 3 × 76 + 12 = 240 of the row's 244. Each stays hidden
 * until the mission has a reward at its index.
 */
const reward = (index: number): Piece =>
  placed(`_reward${index}`, rewardIcon, { width: 76, height: 76, active: false });
/**
 * The picture has no image yet, since the race is known only once a mission is set. The class asks
 * for _camp0 to _camp2, so all three must be built.
 */
const camp = (index: number): Piece => picture(`_camp${index}`, '', { width: 24, height: 24, active: false });

/** A mission: what it is, what it takes, what it brings, and how it stands. */
export default widget(dispatchItem, 880, 104, [
  framed('_row', 'ui/row', dressed({ ...whole }, has(Button)), [
    fill('_tier', color.dim, { left: 1, top: 13, bottom: 1, width: 5 }),
    framed('sign', 'ui/well', { left: 16, width: 76, height: 76 }, [picture('_sign', '', { width: 46, height: 46 })]),
    text('_labName', { left: 108, right: 420, top: 11, size: 22, bold: true }),
    text('_labDesc', { left: 108, right: 420, top: 40, size: 16, color: color.dim }),
    row('facts', { left: 108, right: 420, bottom: 10, height: 26, gap: 6 }, [
      picture('clock', 'ui/icon/clock', { width: 20, height: 20, color: color.cyan }),
      text('_labTime', { size: 17 }),
      box('space', { width: 6, height: 1 }),
      picture('energy', 'ui/icon/energy', { width: 20, height: 20, color: color.cyan }),
      text('_labEnergyCost', { size: 17 }),
      box('space', { width: 6, height: 1 }),
      camp(0),
      camp(1),
      camp(2),
    ]),
    row('rewards', { right: 166, width: 244, height: 76, gap: 6, justify: 'end' }, [reward(0), reward(1), reward(2)]),
  ]),
  box('_offered', { right: 14, width: 140, height: 80 }, [
    text('go', { key: '2_10306', left: 0, right: 26, size: 20, bold: true, align: 'right', color: color.cyan }),
    picture('arrow', 'ui/next', { right: 4, width: 10, height: 17, color: color.cyan }),
  ]),
  box('_running', { right: 14, width: 140, height: 80 }, [
    text('state', { key: '2_10316', left: 0, right: 0, top: 8, size: 17, color: color.dim, align: 'center' }),
    text('_labLeft', { left: 0, right: 0, top: 30, size: 24, bold: true, align: 'center', color: color.cyan }),
    progressBar('_barRunning', { left: 4, right: 4, bottom: 10, height: 6 }),
  ]),
  box('_done', { right: 14, width: 140, height: 84 }, [
    text('state', {
      key: '2_10317',
      left: 0,
      right: 0,
      top: 4,
      size: 18,
      bold: true,
      align: 'center',
      color: color.amber,
    }),
    button('_btnClaim', '2_10019', { bottom: 2, width: 136, height: 48 }),
  ]),
]);
