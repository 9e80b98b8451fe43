/*
 * Arranges the month's sign-in screen: on the left a clock with three hands, the countdown and the
 * sign button, on the right the time card with its grid of days, and under the card the panel for
 * the monthly totals. monthSignPrefab finds the underscored pieces by name through $ui and fills
 * them.
 */
import { amberButton, progressBar } from '../../foundation/layout/controls';
import { figure } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { type Box, box, framed, grid, picture, screen, text } from '../../foundation/layout/pieces';
import { countdown } from '../../foundation/widgets/Countdown';
import { activityHead } from '../activityHead';
import { monthSignPrefab } from './monthSignPrefab';

/**
 * Card and clock side share this number: with its margin of 16 the card takes 792 from the right,
 * which is where the clock side ends.
 */
const cardWidth = 776;
/** The clock has what the card leaves. */
const clockSide: Box = { left: 0, right: cardWidth + 16, top: 0, bottom: 0 };
/**
 * The hands are 168 by 168 like the face, so that they turn about the clock's centre.
 */
const face = { centerY: 26, width: 168, height: 168 };

/**
 * _bar and _sums need the same left and right insets: the rewards are placed by their share of the
 * width of _sums and have to meet the bar at that same share.
 */
export default screen(monthSignPrefab, [
  box('clockSide', clockSide, [
    picture('clock', 'ui/event/timeClock', { centerY: -20, width: 300, height: 360 }),
    box('face', face, [
      picture('_hours', 'ui/event/handHours', { width: 168, height: 168 }),
      picture('_minutes', 'ui/event/handMinutes', { width: 168, height: 168 }),
      picture('_seconds', 'ui/event/handSeconds', { width: 168, height: 168 }),
    ]),
    countdown('_timeNext', { left: 29, top: 100, width: 280, size: 17, weight: 600, color: color.cyan }),
    amberButton('_btnSign', 'sign_now', { left: 28, right: 18, bottom: 30, height: 64, size: 26 }),
  ]),
  picture('_card', 'ui/event/timeCard', { right: 16, top: 20, width: cardWidth, height: 490 }, [
    text('_labMonth', { left: 34, top: 6, width: 200, size: 22, bold: true, color: '#33424f' }),
    grid('_days', { left: 10, top: 40, width: 757, height: 446, gap: 0 }),
    text('note', {
      key: 'sign_note',
      right: 24,
      bottom: 26,
      width: 380,
      height: 56,
      size: 18,
      weight: 600,
      flow: 'wrap',
      color: '#8a7f64',
    }),
  ]),
  framed('sum', 'ui/panel', { right: 16, bottom: 16, width: cardWidth + 2, height: 112 }, [
    text('label', { key: '8_sevenActivity_5', left: 20, top: 14, width: 150, size: 17, color: color.dim }),
    figure('_labCount', { left: 19, top: 42, width: 110, height: 46, size: 38 }),
    progressBar('_bar', { left: 180, right: 44, top: 42, height: 8 }),
    box('_sums', { left: 180, right: 44, top: 8, height: 96 }),
  ]),
  ...activityHead,
]);
