/*
 * Lays out the 900 by 76 row that claimRow fills: points, words, rewards and progress from left to
 * right, then the claim's state. The parts whose names begin with an underscore are the ones
 * claimRow reaches through $ui, so renaming one means changing both files.
 */
import { button, progressBar, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { claimRow } from './claimRow';
import { rewards } from './rewardRow';

/**
 * Both buttons, the state label and the taken mark share this place and would overlap; claimRow
 * makes at most one of them active.
 */
const end = { right: 12, width: 138, height: 54 };

/**
 * The words end 520 from the right and the rewards begin at 510, which leaves 10 between them.
 */
export default widget(claimRow, 900, 76, [
  framed('_ground', 'ui/row', whole),
  box('_points', { left: 2, top: 2, bottom: 2, width: 80 }, [
    fill('shade', color.ink, { ...whole, opacity: 150 }),
    text('_labPoints', { size: 24, bold: true, left: 4, right: 4, align: 'center' }),
  ]),
  box('_words', { left: 18, right: 520, top: 0, bottom: 0 }, [
    text('_labTitle', { size: 20, bold: true, left: 0, right: 0 }),
    text('_labNote', { size: 17, left: 0, right: 0, centerY: -14, color: color.dim }),
  ]),
  rewards('_rewards', { right: 360, width: 150, size: 60, most: 2, justify: 'end' }),
  box('_progress', { right: 168, width: 176, height: 40 }, [
    text('_labProgress', { size: 17, weight: 600, right: 0, top: 0, width: 170 }),
    progressBar('_bar', { left: 0, right: 0, bottom: 6, height: 6 }),
  ]),
  button('_btnClaim', '3_rankReward4', end, [redDot({ active: true })]),
  button('_btnGo', '4_guild109', end),
  text('_labState', { key: '3_rankReward3', size: 18, ...end, align: 'center', color: color.dim }),
  box('_taken', end, [
    text('label', { key: '3_rankReward5', size: 18, left: 0, width: 96, align: 'right' }),
    picture('tick', 'ui/check', { right: 4, width: 22, height: 22 }),
  ]),
  picture('_locked', 'ui/lock', { right: 66, width: 24, height: 28, color: color.dim }),
]);
