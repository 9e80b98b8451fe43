/*
 * Lays out the rows used in the war's lists, joining each component class from warRows to a tree
 * of named pieces at a fixed size. The classes hold the behaviour and this module imports them, so
 * they can be loaded without the layouts. Names with a leading underscore are meant for code to
 * reach, so a rename has to be made on both sides; the others are fixed decoration.
 */
import { Button } from '../../engine/ui/Button';
import { button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { fill, framed, has, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { countdown } from '../../foundation/widgets/Countdown';
import head from '../../home/items/headPrefab.layout';
import { rewards } from '../../home/items/rewardRow';
import {
  guildWarClearItemPrefab,
  guildWarTipTeamPrefab,
  warCandidate,
  warPeriodRow,
  warReportRow,
  warStageRow,
} from './warRows';

/**
 * Room for two rewards of 64 in 150, ending 22 before the button, which takes the rightmost 154.
 */
export const band = widget(guildWarClearItemPrefab, 712, 92, [
  framed('ground', 'ui/row', whole),
  picture('sign', 'ui/icon/target', { left: 16, width: 40, height: 40, color: '#ff9a7a' }),
  text('_labAt', { left: 72, width: 220, top: 20, size: 19, bold: true }),
  text('_labLevel', { left: 72, width: 220, bottom: 18, size: 17, color: color.dim }),
  rewards('_rewards', { right: 176, width: 150, size: 64, most: 2, justify: 'end' }),
  button('_btnSweep', '7_guild86', { right: 14, width: 140, height: 52 }),
]);

/**
 * The columns are packed tightly: the state ends at 426, accept runs from 434 to 538 and dismiss
 * from 544 to 604. A longer button text needs the others moved.
 */
export const candidate = widget(warCandidate, 612, 64, [
  framed('ground', 'ui/row', whole),
  placed('_head', head, { left: 10, width: 48, height: 48 }),
  text('_labName', { left: 72, width: 170, size: 20, bold: true }),
  text('_labPower', { left: 246, width: 80, size: 18, weight: 600 }),
  text('_labState', { left: 326, width: 100, size: 17 }),
  button('_btnAccept', 'guild_warAccept', { right: 74, width: 104, height: 46, size: 17 }),
  button('_btnDismiss', 'guild_warDismiss', { right: 8, width: 60, height: 46, size: 17 }),
]);

/**
 * Texts keep to the left 220, the two buttons start at 230 and 340. The whereabouts line is a
 * countdown, so it can show remaining time as well as words.
 */
export const tipTeam = widget(guildWarTipTeamPrefab, 452, 72, [
  framed('ground', 'ui/row', whole),
  text('_labName', { left: 14, width: 130, top: 12, size: 19, bold: true }),
  text('_labPower', { left: 146, width: 72, top: 12, size: 18, weight: 600 }),
  countdown('_labWhere', { left: 14, width: 206, bottom: 12, size: 17, weight: 600 }),
  framed('_btnEntrust', 'ui/button', { right: 118, width: 104, height: 48, with: has(Button) }, [
    text('label', { key: '7_guild128', left: 4, right: 4, size: 17, bold: true, align: 'center' }),
  ]),
  button('_btnSend', '7_guild106', { right: 8, width: 104, height: 48, size: 17 }),
]);

/**
 * Four rows of 74 with gaps of 8 take 320, which fits the schedule's column of 330.
 */
export const periodRow = widget(warPeriodRow, 672, 74, [
  framed('_ground', 'ui/row', whole),
  text('_labTime', { left: 18, right: 18, top: 12, size: 19, bold: true }),
  text('_labText', { left: 18, right: 18, bottom: 11, size: 17, color: color.dim }),
]);

/**
 * Five rows of 64 with gaps of 8 take 352 of the 360 in the list of tiers; a sixth tier would not
 * fit. The badge has no picture until code sets one, and the Button on the root makes the entire
 * row respond to a tap.
 */
export const stageRow = widget(
  warStageRow,
  512,
  64,
  [
    framed('_ground', 'ui/row', whole),
    picture('_badge', '', { left: 10, width: 52, height: 52 }),
    text('_labName', { left: 78, width: 180, size: 21, bold: true }),
    text('caption', { key: '7_guild73', right: 70, width: 160, size: 17, color: color.dim, align: 'right' }),
    text('_labCount', { right: 18, width: 44, size: 21, bold: true, align: 'right' }),
  ],
  { with: has(Button) },
);

/**
 * The ground is laid at 120 of 255, so the backdrop shows through. The strip of 5 on the left edge
 * has a name of its own, so code can recolour it apart from the text.
 */
export const report = widget(warReportRow, 712, 44, [
  fill('ground', color.ink, { ...whole, opacity: 120 }),
  fill('_edge', color.text, { left: 0, top: 0, bottom: 0, width: 5 }),
  text('_labTime', { left: 18, width: 120, size: 17, color: color.dim }),
  text('_labText', { left: 146, right: 12, size: 18 }),
]);
