/*
 * Lays out the hall: a panel of facts at the left, the best three beside it, and a row of four
 * tools below the panel. The facts that fit on one line go through line, while the condition has a
 * taller box of its own. The tools end at 16 + 72 = 88 and the panel starts at 104, which leaves
 * 16 between them.
 */
import { iconButton, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, type Piece, row, screen, text, whole } from '../../foundation/layout/pieces';
import { menuButton } from '../../home/menuButton';
import { pvpEliteHall } from './pvpEliteHall';
import { topThree } from './topThree';

/**
 * Index 4 starts at 18 + 4 * 56 = 242 and ends at 294, just above the caption at 300, so a sixth
 * line would run into it.
 */
const line = (key: string, name: string, index: number): Piece =>
  box(`line${index}`, { left: 20, right: 20, top: 18 + index * 56, height: 52 }, [
    text('caption', { key, left: 0, right: 0, top: 0, size: 16, color: color.dim }),
    text(name, { left: 0, right: 0, top: 22, size: 20, weight: 600 }),
  ]);
/**
 * Four tools of 84 and three gaps of 13 take 375 of the row's 376.
 */
const tool = { width: 84, height: 72 };

export default screen(pvpEliteHall, [
  box('facts', { left: 16, bottom: 104, width: 376, height: 500, safe: true }, [
    panel(whole),
    line('5_pvpElite1', '_labZone', 0),
    line('5_pvpElite2', '_labStage', 1),
    line('5_pvpElite3', '_labTime', 2),
    line('5_pvpElite15', '_labRank', 3),
    line('5_pvpElite17', '_labRaceRank', 4),
    text('caption', { key: '5_pvpElite4', left: 20, right: 20, top: 300, size: 16, color: color.dim }),
    text('_labCondition', {
      ...{ left: 20, right: 20, top: 324, height: 72, size: 18, flow: 'fit', valign: 'top', align: 'left' },
    }),
    text('_labIn', { left: 20, right: 20, bottom: 24, size: 19, weight: 600, color: color.cyan }),
    iconButton('_btnHelp', 'ui/icon/help', { right: 14, top: 14, ink: color.cyan }),
  ]),
  topThree({ centerX: 196, bottom: 104 }),
  row('tools', { left: 16, bottom: 16, width: 376, height: 72, gap: 13, safe: true }, [
    menuButton('_btnShop', { ...tool, icon: 'shop', key: '5_pvpElite8' }),
    menuButton('_btnRecord', { ...tool, icon: 'report', key: '5_pvpElite9' }),
    menuButton('_btnFormation', { ...tool, icon: 'shield', key: '5_pvpElite10' }),
    menuButton('_btnRank', { ...tool, icon: 'rank', key: '5_pvpElite11' }),
  ]),
]);
