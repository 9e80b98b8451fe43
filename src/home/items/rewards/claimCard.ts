/*
 * Builds a compact face for claimRow, which finds its nodes by name through `$ui`, so the names
 * here have to match what that class reads. `_sign` is an empty box, which is enough only for
 * claims without a sign. The room for words shrinks as `most` grows: with 2 rewards they take 132,
 * and the words stay 250 clear of the right edge.
 */
import { button, progressBar, redDot } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, framed, type Piece, picture, text, whole, widget } from '../../../foundation/layout/pieces';
import { claimRow } from './claimRow';
import { rewards } from './rewardRow';

/**
 * Shared by both buttons, the state text and the taken mark, because claimRow shows at most one of
 * them at a time.
 */
const end = { right: 12, width: 92, height: 50 };

/** A goal where a list has little room: what it says stands above its progress, and of its rewards `most` show. */
export const claimCard = (width: number, most: number, height = 80): Piece =>
  widget(claimRow, width, height, [
    framed('_ground', 'ui/row', whole),
    box('_sign'),
    box('_words', { left: 18, right: 118 + most * 66, top: 2, bottom: 20 }, [
      text('_labTitle', { size: 19, bold: true, left: 0, right: 0 }),
      text('_labNote', { size: 16, left: 0, right: 0, centerY: -10, color: color.dim }),
    ]),
    rewards('_rewards', { right: 112, width: most * 66, size: 58, most, justify: 'end' }),
    box('_progress', { left: 18, bottom: 8, width: 212, height: 18 }, [
      progressBar('_bar', { left: 0, width: 130, height: 5 }),
      text('_labProgress', { left: 140, width: 80, size: 16, weight: 600 }),
    ]),
    button('_btnClaim', '3_rankReward4', { ...end, size: 18 }, [redDot({ active: true })]),
    button('_btnGo', '4_guild109', { ...end, size: 18 }),
    text('_labState', { size: 16, ...end, align: 'center', color: color.dim }),
    box('_taken', end, [
      picture('tick', 'ui/check', { top: 4, width: 26, height: 24 }),
      text('_labTaken', { size: 16, bottom: 0, left: 0, right: 0, align: 'center' }),
    ]),
    picture('_locked', 'ui/lock', { right: 44, width: 24, height: 28, color: color.dim }),
  ]);
