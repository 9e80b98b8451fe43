/*
 * Lays out the full screen of the seven days: on the left the board with build site, day tabs and
 * foot bar, on the right the chosen day's goals and its box. The columns for tabs and goals start
 * empty; activity_seven fills them and sets labels, progress bar and buttons as the data changes.
 */
import { amberButton, button, panel, progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, framed, picture, placed, row, text } from '../../foundation/layout/pieces';
import { countdown } from '../../foundation/widgets/Countdown';
import { fullScreen } from '../../home/fullScreen';
import { rewards } from '../../home/items/rewardRow';
import { activity_seven } from './activity_seven';
import buildSite from './buildSite.layout';

/**
 * The width of the day's side. With its margin of 16 it also ends the board's side, 500 from the
 * right edge, so the halves don't overlap.
 */
const sideWidth = 484;
/** Between the masts, over the machine's head. */
const sign = { align: 'center', color: '#c9dde8' } as const;

/**
 * The heights are worked out to fit. Seven tabs of 62 with six gaps of 6 make 470, exactly the
 * height of _days, and justify 'end' packs them downwards. On the right the goals end at 76 + 310
 * = 386 and the box's panel begins at 624 - 226 = 398, which leaves 12 between them.
 */
export default fullScreen(
  activity_seven,
  {
    title: 'activity_seven_days',
    currencies: [2, 3],
    background: picture('desk', '$bundleRes/public/bg/img_sevenDays_bg', { width: 1700, height: 960 }),
  },
  [
    box('place', { left: 0, right: sideWidth + 16, top: 64, bottom: 0, safe: 'left' }, [
      box('board', { width: 764, height: 656 }, [
        placed('_site', buildSite, { left: 38, bottom: 52 }),
        text('label', { key: 'activity_seven_days_text', left: 108, top: 14, width: 420, size: 18, ...sign }),
        column('_days', { right: 16, bottom: 92, width: 112, height: 470, gap: 6, justify: 'end' }),
        framed('foot', 'ui/panel', { left: 28, right: 16, bottom: 16, height: 62 }, [
          row('words', { left: 20, width: 370, height: 40, gap: 14 }, [
            text('_labUnit', { size: 24, bold: true }),
            text('_labBuilt', { size: 18, color: '#b9d3e0' }),
          ]),
          button('_btnView', 'seven_day_view', { right: 196, width: 130, height: 48 }),
          amberButton('_btnFinalBox', 'seven_day_final', { right: 8, width: 180, height: 48 }),
        ]),
      ]),
    ]),
    box('day', { right: 16, centerY: -32, width: sideWidth, height: 624, safe: true }, [
      text('_labDay', { left: 0, top: 0, width: 200, size: 30, bold: true }),
      text('_labDayText', { left: 0, right: 0, top: 40, size: 18, color: '#c9dde8' }),
      row('time', { right: 0, top: 8, width: 260, height: 24, justify: 'end' }, [
        picture('clock', 'ui/icon/clock', { width: 22, height: 22, color: color.cyan }),
        countdown('_timeLeft', { size: 18, weight: 600, color: color.cyan }),
      ]),
      column('_goals', { left: 0, right: 0, top: 76, height: 310, gap: 8 }),
      panel({ left: 0, right: 0, bottom: 0, height: 226 }, [
        text('_labBox', { left: 18, top: 16, width: 270, size: 22, bold: true }),
        text('_labClaimed', { right: 18, top: 18, width: 170, size: 17, color: color.dim }),
        progressBar('_barDay', { left: 18, right: 18, top: 54 }),
        rewards('_boxRewards', { left: 18, bottom: 20, width: 250, size: 112, most: 2 }),
        amberButton('_btnDayBox', '3_pveVirtualDrill10', { right: 18, bottom: 20, width: 170, height: 56, size: 20 }),
      ]),
    ]),
  ],
);
