/*
 * Lays out the panel with the details of one robot: who it is at the top, its power, skill and
 * arrival below, and what can be done for it at the bottom. The bottom has two versions in the
 * same place, one for building the robot and one for raising it. Both start hidden, and the
 * panel's class decides which one appears. Heights are counted from the top for the upper part and
 * from the bottom for the actions, so a taller panel opens a gap between them.
 */
import { amberButton, button, iconButton, redDot } from '../../../foundation/layout/controls';
import { figure, heading } from '../../../foundation/layout/figures';
import { color } from '../../../foundation/layout/look';
import {
  box,
  column,
  framed,
  type Piece,
  picture,
  placed,
  richText,
  row,
  text,
  whole,
  widget,
} from '../../../foundation/layout/pieces';
import costCount from '../../../home/prices/costCount';
import { starRow } from '../../../units/pieces/starRow';
import { robotPanel } from './robotPanel';

/**
 * The margin on both sides, shared by the blocks so that they line up.
 */
const edge = 24;
/**
 * Two of these fit side by side: 402 less two margins of 24 leaves 354, and two times 173 leaves 8
 * between them.
 */
const half = { width: 173, bottom: 20 };

/**
 * The dot inside is always active; switching the named box is enough to show or hide it. The name
 * is a parameter because the panel has several.
 */
const dot = (name: string): Piece =>
  box(name, { right: 0, top: -2, width: 16, height: 16, active: false }, [redDot({ active: true, top: 0 })]);

/**
 * Level and lock share the right corner, so only one of them should be visible at a time.
 */
const head: Piece[] = [
  picture('_plate', '', { left: 1, right: 1, top: 1, height: 100 }),
  text('_heroName', { size: 30, bold: true, left: edge, top: 12, width: 250 }),
  placed('_starsPrefab', starRow(25), { left: edge - 3, top: 58 }),
  text('_role', { size: 17, weight: 600, right: edge, top: 60, width: 130 }),
  box('_strongLevBg', { right: edge, top: 14, width: 100, height: 36 }, [
    text('_strongLevLb', { size: 30, bold: true, right: 0, width: 100, color: color.cyan }),
  ]),
  picture('_lockSp', 'ui/lock', { right: edge, top: 16, width: 26, height: 31 }),
];

/** What the next step brings and takes. */
const nextStep = (name: string, side: 'left' | 'right'): Piece =>
  box(name, { [side]: edge, width: half.width, bottom: 88, height: 124 }, [
    text('title', { size: 18, weight: 600, left: 0, right: 0, top: 0 }),
    text('gain', { size: 18, weight: 600, left: 0, right: 0, top: 22, color: '#7df08a' }),
    placed('cost0', costCount, { top: 48 }),
    placed('cost1', costCount, { top: 88 }),
  ]);

/**
 * The text about the missing industry level lies where the button is, which covers 20 to 78 from
 * the bottom. It is meant to stand in for the button, not beside it.
 */
const price: Piece = box('_bottomRight', { left: edge, right: edge, bottom: 0, height: 214, active: false }, [
  heading('4_reinforce13', { left: 0, top: 4 }),
  row('_scrollview', { left: 0, top: 30, width: 260, height: 100, gap: 8 }),
  box('gain', { right: 0, top: 34, width: 96, height: 74 }, [
    text('_addExp', { size: 26, bold: true, right: 0, top: 6, width: 96, color: '#7df08a' }),
    text('word', { key: 'ui_robotExp', size: 16, color: color.dim, right: 0, top: 42, width: 96 }),
  ]),
  amberButton('_btnManufacture', '4_reinforce14', { left: 0, right: 0, bottom: 20, height: 58, size: 26 }, [
    dot('_redNode'),
  ]),
  text('_noIndustryLevel', {
    size: 20,
    weight: 600,
    color: color.amber,
    align: 'center',
    left: 0,
    right: 0,
    bottom: 32,
  }),
]);

/**
 * The next steps begin at 88, which is 10 above the buttons, as those end at 20 + 58 = 78. On the
 * right, the label for a level that can't be bought and the button for one that can take the same
 * place.
 */
const raise: Piece = box('_bottomRight1', { ...whole, active: false }, [
  nextStep('_nextStar', 'left'),
  nextStep('_nextLevel', 'right'),
  button('_btnUpstar', '4_reinforce18', { left: edge, ...half, height: 58, size: 22 }, [dot('_redNode2')]),
  framed('_strongLb', 'ui/buttonOff', { right: edge, ...half, height: 58 }, [
    text('label', { key: '4_reinforce48', size: 22, bold: true, color: color.dim }),
  ]),
  // Nothing is left to do for it but to say hello.
  text('_words', { size: 18, color: color.dim, flow: 'wrap', left: edge, right: edge, bottom: 110, height: 50 }),
  amberButton('_btnStrong', '4_reinforce15', { right: edge, ...half, height: 58, size: 22 }, [dot('_redNode1')]),
]);

/**
 * At the height of 606 the build part begins 392 from the top, but the milestones reach from 384
 * to 624, so they would overlap. Both fit from a height of 838, which is 624 + 214; that is why
 * the milestones start hidden.
 */
export default widget(robotPanel, 402, 606, [
  framed('ground', 'ui/panelBig', { ...whole, blocks: true }, [
    ...head,
    heading('4_reinforce2', { left: edge, top: 112 }),
    figure('_powerLb', { size: 40, left: edge, width: 170, top: 128, height: 48 }),
    heading('4_reinforce4', { left: edge + 190, top: 112 }),
    figure('_atrLb', { size: 30, left: edge + 190, width: 150, top: 132, height: 40 }),
    box('_skill', { left: edge, right: edge, top: 188, height: 60 }, [
      picture('_skillIcon', '', { left: 0, width: 58, height: 58 }),
      text('_skillName', { size: 20, bold: true, left: 72, right: 60, top: 4 }),
      row('coolDown', { left: 72, right: 0, top: 32, height: 22, gap: 8 }, [
        text('word', { key: '4_reinforce5', size: 17, color: color.dim }),
        text('_cdLb', { size: 17, weight: 600 }),
      ]),
    ]),
    iconButton('_btnWatch', 'ui/icon/play', { right: edge, top: 194, width: 48, size: 20, ink: color.cyan }),
    row('arrival', { left: edge, right: edge, top: 255, height: 24, gap: 12 }, [
      heading('4_reinforce6', {}),
      text('_approach', { size: 18 }),
    ]),
    heading('4_reinforce7', { left: edge, top: 282 }),
    richText('_approachEffect', { size: 18, left: edge, top: 306, width: 354 }),
    // Only where the window is tall enough.
    box('_milestones', { left: edge, right: edge, top: 384, height: 240, active: false }, [
      heading('4_reinforce31', { left: 0, top: 0 }),
      column('_milestoneRows', { left: 0, right: 0, top: 26, height: 210, gap: 3 }),
    ]),
    price,
    raise,
  ]),
]);
