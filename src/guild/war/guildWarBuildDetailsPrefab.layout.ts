/*
 * Describes two widgets for one stronghold of the guild war: a row for a single defender, and the
 * panel that shows the stronghold itself. The row goes into the panel's scrolling list as its
 * cell, while texts such as `_labPoints` and `_labCount` are declared without content for code to
 * fill.
 */
import { amberButton, list, panel, progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { fill, framed, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import head from '../../home/items/headPrefab.layout';
import { guildWarBuildDetailsPrefab, warDefender } from './guildWarBuildDetailsPrefab';

/**
 * The portrait and the machine picture share one slot, both centred 28 from the left, so just one
 * of them should be visible at a time.
 */
const defender = widget(warDefender, 288, 54, [
  framed('ground', 'ui/row', whole),
  placed('_head', head, { left: 6, width: 44, height: 44 }),
  picture('_machine', 'ui/icon/robot', { left: 12, width: 32, height: 32, color: color.dim }),
  text('_labName', { left: 60, width: 130, top: 6, size: 18, weight: 600 }),
  progressBar('_health', { left: 60, width: 130, bottom: 12, height: 7, tint: color.green }),
  text('_labPower', { right: 12, width: 84, size: 20, bold: true, align: 'right' }),
]);

/**
 * The row's width of 288 is the panel's 312 less 12 on either side. The list is 530 - 184 - 104 =
 * 242 high: four rows with their gaps take 228, and further ones scroll.
 */
export default widget(guildWarBuildDetailsPrefab, 312, 530, [
  panel(whole),
  text('_labName', { left: 20, right: 20, top: 14, size: 27, bold: true }),
  text('_labOwner', { left: 20, right: 20, top: 50, size: 18, bold: true }),
  fill('ground', color.ink, { left: 1, right: 1, top: 82, height: 62, opacity: 150 }, [
    text('_labPoints', { left: 18, width: 60, size: 40, bold: true, color: color.amber }),
    text('hour', { key: 'guild_warHour', left: 84, right: 10, top: 9, size: 18, weight: 600 }),
    text('_labIncome', { left: 84, right: 10, bottom: 8, size: 17, color: '#b9df1b' }),
  ]),
  text('caption', {
    key: 'guild_warDefenders',
    left: 20,
    top: 156,
    width: 150,
    size: 17,
    weight: 600,
    color: color.dim,
  }),
  text('_labCount', { right: 20, top: 156, width: 120, size: 17, bold: true, align: 'right' }),
  list('_defenders', { left: 12, right: 12, top: 184, bottom: 104, cell: defender, gap: 4, empty: 'guild_warNobody' }),
  amberButton('_btnGo', 'guild_warAttack', {
    ...{ left: 16, width: 280, bottom: 16, height: 76, size: 26 },
    second: '_labCost',
  }),
]);
