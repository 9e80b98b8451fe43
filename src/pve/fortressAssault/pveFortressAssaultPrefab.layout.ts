/*
 * Lays out the fortress screen in two layers. The background holds _view, a stage of 1280 by 720
 * with the corridor, its gate numbers and its figures; the content holds the shaft of floors, the
 * help button and the side panel. Because the stage is a box of its own, the screen class can
 * scale and fade it while the panels stay still. Pictures without a source and texts without a key
 * are filled in by that class, which finds them by their names.
 */
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import {
  amberButton,
  button,
  dots,
  iconButton,
  panel,
  progressBar,
  redDot,
  scrollArea,
} from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, fill, picture, row, text, whole } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import { gateNumbers, guards } from './gates';
import { pveFortressAssaultPrefab } from './pveFortressAssaultPrefab';

/**
 * For the two texts that lie straight on the corridor's picture, with no panel behind them to set
 * them off.
 */
const outline = { color: '#0a0b10', width: 5 };
/**
 * The side margins within the panel. It is 300 wide, so parts that use them and also need a width
 * are given 300 - 20 - 20 = 260.
 */
const inside = { left: 20, right: 20 } as const;

/**
 * Gates and guards are named by their index in the arrays of gates.ts, and the screen class loops
 * over the same arrays, so a new entry there needs no change here. A guard's x is its middle: with
 * x 648 and size 270 it is 226.8 wide and begins at 534.6. The back button shares the bottom of
 * the panel with the sweep and challenge buttons, so it starts hidden, and showWays swaps them.
 */
export default fullScreen(
  pveFortressAssaultPrefab,
  {
    title: '4_wish117',
    home: true,
    background: box('ground', whole, [
      fill('dark', '#07080c', whole),
      box('_view', { centerX: 0, centerY: 0, width: 1280, height: 720 }, [
        picture('_corridor', '', { width: 1740, height: 980 }),
        picture('_fire', 'ui/glow', { left: 424, top: 128, width: 360, height: 360, opacity: 60 }),
        ...gateNumbers.map(({ top, size }, index) =>
          text(`_gate${index}`, { left: 564, width: 80, top, height: size * 1.25, size, bold: true, align: 'center' }),
        ),
        ...guards.map(({ x, bottom, size }, index) =>
          picture(`_guard${index}`, '', { left: x - size * 0.42, bottom, width: size * 0.84, height: size }),
        ),
        text('_labName', { left: 364, width: 480, bottom: 58, size: 30, bold: true, align: 'center', outline }),
        text('_labText', { left: 324, width: 560, bottom: 28, size: 18, align: 'center', color: '#ffe0b8', outline }),
      ]),
    ]),
  },
  [
    scrollArea(
      '_shaft',
      { left: 16, top: 72, bottom: 12, width: 222, safe: true },
      column('_floors', { width: 222, gap: 8, align: 'start', fit: true }),
    ),
    iconButton('_btnHelp', 'ui/icon/help', { right: 88, top: 10, ink: color.cyan, safe: true }),
    box('_side', { right: 16, top: 84, width: 300, height: 540, safe: true, blocks: true }, [
      panel(whole),
      text('_labFloor', { left: 20, width: 120, top: 14, height: 44, size: 34, bold: true }),
      text('_labWaves', { right: 20, width: 146, top: 26, size: 18, color: color.dim }),
      progressBar('_bar', { ...inside, width: 260, top: 66 }),
      text('rewards', { ...inside, key: '5_pveFA_5', top: 90, size: 17, weight: 600, color: color.dim }),
      row('_rewards', { ...inside, top: 120, height: 106, gap: 10 }),
      fill('_next', color.ink, { left: 1, right: 1, top: 244, height: 76, opacity: 200 }, [
        picture('_nextCamp', '', { left: 18, width: 46, height: 46 }),
        text('_labNext', { left: 76, right: 12, top: 12, size: 18, weight: 600 }),
        text('_labOpens', { left: 76, right: 12, bottom: 12, size: 17, color: color.cyan }),
      ]),
      button('_btnRank', '3_pvpPointsRace6', {
        left: 20,
        top: 338,
        width: 126,
        height: 52,
        size: 18,
      }),
      button('_btnRewards', '3_pvpPointsRace7', { right: 20, top: 338, width: 126, height: 52, size: 18 }),
      button(
        '_btnSweep',
        '4_wish100',
        {
          left: 20,
          bottom: 20,
          width: 96,
          height: 100,
          size: 19,
          second: '_labSweeps',
          with: dots(ReminderProfessionType.FortSweepNum),
        },
        [redDot()],
      ),
      amberButton('_btnChallenge', '3_pveVirtualDrill1', { right: 20, bottom: 20, width: 156, height: 100, size: 28 }),
      button('_btnBack', '5_pveFA_6', { ...inside, width: 260, bottom: 20, height: 100, size: 22, active: false }),
    ]),
  ],
);
