/*
 * Builds the recruitment screen: a road along the foot with a mark for each stage, and a panel
 * with the current stage's goal, progress, rewards and buttons. activityBuildPrefab finds the
 * marks by number, from _mark1 and _done1 upwards.
 */
import { range } from 'es-toolkit';
import { amberButton, button, panel, progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, type Piece, picture, screen, text } from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewardRow';
import { activityHead } from '../activityHead';
import { activityBuildPrefab } from './activityBuildPrefab';

/** How many each stage asks for: they stand on the road as far apart as they are. */
const marks = [3, 10, 20, 35, 50];
/**
 * The bar and the marks share this width, which keeps them in line.
 */
const roadWidth = 560;

/**
 * The position is measured from the road's centre: a mark of 10 stands at (10 / 50 - 0.5) * 560 =
 * -168, and the mark of 50 at 280, the right end.
 */
const mark = (index: number): Piece =>
  box(`mark${index}`, { centerX: (marks[index] / 50 - 0.5) * roadWidth, width: 44, height: 60 }, [
    picture('ticket', '$bundleRes/public/itemThing/ticket_4', { top: 0, width: 34, height: 34 }),
    picture(`_done${index + 1}`, 'ui/check', { top: 4, width: 26, height: 24 }),
    text(`_mark${index + 1}`, { bottom: -4, width: 44, size: 17, bold: true, align: 'center' }),
  ]);

/**
 * The foot ends 434 from the right: the panel's 402 and its margin of 16 leave a gap of 16 between
 * them.
 */
export default screen(activityBuildPrefab, [
  framed('foot', 'ui/panel', { left: 28, right: 434, bottom: 16, height: 96 }, [
    progressBar('_road', { centerY: 4, width: roadWidth, height: 8 }),
    ...range(marks.length).map(mark),
  ]),
  panel({ right: 16, top: 72, bottom: 16, width: 402 }, [
    text('_labStage', { left: 24, right: 24, top: 18, size: 28, bold: true }),
    text('_labGoal', { left: 24, right: 24, top: 62, height: 52, size: 20, flow: 'wrap', valign: 'top' }),
    text('then', { key: '4_activity3', left: 24, right: 24, top: 118, size: 17, color: color.dim }),
    progressBar('_bar', { left: 24, right: 24, top: 172, height: 8 }),
    text('_labCount', { right: 24, top: 144, width: 200, size: 18, weight: 600 }),
    rewards('_rewards', { left: 24, right: 24, top: 214, size: 112, most: 3, justify: 'center' }),
    button('_btnBuild', '4_activity4', { left: 24, right: 24, bottom: 86, height: 52 }),
    amberButton('_btnClaim', '7_activity30', { left: 24, right: 24, bottom: 22, height: 56, size: 22 }),
  ]),
  ...activityHead,
]);
