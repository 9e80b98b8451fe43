/*
 * Lays out the full pilot screen: a shelf of cards on the left, the pilot's figure with its tools
 * in the middle, and a detail panel on the right. Small functions build the parts that repeat,
 * numbering their names by index, and the panel and the frame place them. Several pieces share one
 * spot for different states, such as an owned pilot and one still to be acquired, so the component
 * has to switch them. The middle is positioned by fixed offsets that follow from the widths of
 * shelf and panel.
 */
import { Currency } from '../../data/bag/itemKinds';
import { Reminder } from '../../data/reminders/Reminder';
import type { Node } from '../../engine/node/Node';
import { Button } from '../../engine/ui/Button';
import { ToggleGroup } from '../../engine/ui/Toggle';
import {
  addToggle,
  amberButton,
  button,
  iconButton,
  list,
  progressBar,
  redDot,
  scrollArea,
} from '../../foundation/layout/controls';
import { figure, heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import {
  type Box,
  box,
  dressed,
  fill,
  framed,
  has,
  type Piece,
  picture,
  placed,
  richText,
  row,
  text,
  whole,
} from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import itemIcon from '../../home/items/itemIconPrefab';
import { lock, lockCover } from '../../home/menuButton';
import { starRow } from '../../units/pieces/starRow';
import pilotItem from './pilotItem';
import { pilotPrefab } from './pilotPrefab';
import pilotStage from './pilotStage';

/** Levels pilots. */
const ration = 1061;

/**
 * The panel's inner margin. With a width of 402 it leaves 402 - 2 * 24 = 354 for the content.
 */
const edge = 24;
const sides = { left: edge, right: edge };

/**
 * Two of these stand side by side: 2 * 173 = 346 of the inner 354, which leaves 8 between them.
 * The index goes into each name so that the pair can be told apart.
 */
const attribute = (index: number, place: Box): Piece =>
  framed(`_attr${index}`, 'ui/well', { width: 173, height: 46, top: 199, ...place }, [
    picture(`_sign${index}`, '', { left: 9, width: 28, height: 28 }),
    text(`_attrName${index}`, { size: 16, color: color.dim, left: 46, right: 6, top: 3 }),
    text(`_attrValue${index}`, { size: 19, bold: true, left: 46, right: 6, bottom: 3 }),
  ]);

/** A page of the panel, underlined while it is open. */
const page = (name: string, key: string, place: Box): Piece =>
  box(name, dressed({ width: 177, height: 40, top: 344, ...place }, addToggle), [
    box('off', whole, [
      text('word', { key, size: 18, weight: 600, left: 4, right: 4, align: 'center', color: color.dim }),
      fill('line', color.line, { left: 0, right: 0, bottom: 0, height: 1 }),
    ]),
    box('on', whole, [
      text('word', { key, size: 18, weight: 600, left: 4, right: 4, align: 'center', color: color.cyan }),
      fill('line', color.cyan, { left: 0, right: 0, bottom: 0, height: 3 }),
    ]),
  ]);

/**
 * The parts fill the row exactly: a head of 46, a gap of 8 and words of 116 make 170. Widening one
 * of them means changing the total as well.
 */
const partner = (index: number): Piece =>
  row(`_partner${index}`, { width: 170, height: 46, gap: 8, justify: 'start' }, [
    picture(`_head${index}`, '', { width: 46, height: 46 }),
    box('words', { width: 116, height: 46 }, [
      text(`_partnerName${index}`, { size: 17, weight: 600, left: 0, right: 0, top: 0 }),
      row('stars', { left: 0, right: 0, bottom: 0, height: 22, gap: 5, justify: 'start' }, [
        picture(`_partnerStar${index}`, 'ui/icon/star', { width: 18, height: 18, color: color.amber }),
        text(`_partnerStars${index}`, { size: 16, color: color.dim }),
      ]),
    ]),
  ]);

/**
 * A faint star for a place not yet earned. Five of them, each 26 wide without a gap, fill the 130
 * of the slots row, and the real stars start at the same left and top with the same size to cover
 * them.
 */
const emptyStar = (_: number, index: number): Piece =>
  picture(`star${index}`, 'ui/icon/star', { width: 26, height: 26, color: color.text, opacity: 70 });

/**
 * Pieces are set by fixed distances from the top, so a taller one pushes nothing down. The pages
 * box starts at the panel's top, hence the tabs count from there: 344 + 40 = 384, which is 8 above
 * the text at 392. The story ends at 540 + 190 = 730 and the bottom row takes 58 + 24 = 82, so the
 * two stay apart from a panel height of 812 on. That row exists twice in one place, as _owned and
 * _stranger, and just one should be active.
 */
const panel: Piece = framed('_panel', 'ui/panelBig', { right: 16, top: 84, bottom: 24, width: 402, safe: true }, [
  picture('_ground', '', { left: 1, right: 1, top: 1, height: 100 }),
  picture('_quality', '', { left: 22, top: 20, width: 64, height: 30 }),
  text('_txtName', { size: 32, bold: true, left: 98, right: 90, top: 14 }),
  row(
    '_slots',
    { left: 22, top: 62, width: 130, height: 26, gap: 0, justify: 'start' },
    [0, 1, 2, 3, 4].map(emptyStar),
  ),
  placed('_stars', starRow(26), { left: 22, top: 62 }),
  text('_txtWho', { size: 16, left: 22, right: 20, top: 62, color: color.text }),
  picture('_head', '', { right: 20, top: 18, width: 64, height: 64 }),
  heading('4_reinforce2', { left: edge, top: 112 }),
  figure('_txtPower', { size: 42, left: edge, width: 200, top: 130, height: 50 }),
  row('level', { right: edge, top: 136, width: 160, height: 42, gap: 0, justify: 'end' }, [
    text('word', { text: 'Lv.', size: 20, weight: 600, color: color.dim }),
    text('_txtLevel', { size: 34, bold: true }),
    text('_txtCap', { size: 20, weight: 600, color: color.dim }),
  ]),
  progressBar('_level', { ...sides, top: 184, height: 8 }),
  attribute(0, { left: edge }),
  attribute(1, { right: edge }),
  heading('7_pilot1', { left: edge, top: 249 }),
  framed('skill', 'ui/well', { ...sides, top: 270, height: 72 }, [
    picture('_skill', '', { left: 10, width: 60, height: 60 }),
    text('_txtSkillName', { size: 19, weight: 600, left: 84, right: 10, top: 4 }),
    text('_txtSkill', {
      size: 16,
      color: color.dim,
      left: 84,
      right: 10,
      top: 28,
      height: 40,
      flow: 'fit',
      valign: 'top',
    }),
  ]),
  box('_pages', { ...sides, top: 0, height: 400, with: has(ToggleGroup) }, [
    page('_tab1', '7_pilot2', { left: 0 }),
    page('_tab2', '7_pilot3', { right: 0 }),
  ]),
  scrollArea('_about', { ...sides, top: 392, height: 62 }, richText('_txtAbout', { size: 17, maxWidth: 350 })),
  progressBar('_special', { ...sides, top: 460, height: 6, tint: '#b9df1b' }),
  row('_partners', { ...sides, top: 474, height: 46, gap: 8, justify: 'start' }, [0, 1, 2].map(partner)),
  // Where a tall window leaves room.
  text('_txtStory', { ...sides, size: 17, top: 540, height: 190, flow: 'fit', valign: 'top', color: color.dim }),
  box('_owned', { ...sides, bottom: 24, height: 58 }, [
    button(
      '_btnStar',
      '6_pilot_10018',
      { left: 0, width: 150, height: 58, icon: 'ui/icon/star', with: has(Reminder) },
      [redDot()],
    ),
    framed('_btnLevel', 'ui/buttonMain', dressed({ left: 0, right: 0, height: 58, with: has(Reminder) }, has(Button)), [
      text('_txtLevelUp', { size: 26, bold: true, left: 10, right: 10, align: 'center', color: color.onAmber }),
      redDot(),
    ]),
  ]),
  box('_stranger', { ...sides, bottom: 24, height: 58 }, [
    placed('_cost', itemIcon, { left: 0, width: 58, height: 58 }),
    heading('7_pilot4', { left: 70, top: 4, width: 100 }),
    text('_txtCost', { size: 21, bold: true, left: 70, bottom: 2, width: 100 }),
    amberButton(
      '_btnManufacture',
      '6_pilot_10001',
      { right: 0, width: 178, height: 58, size: 26, with: has(Reminder) },
      [redDot()],
    ),
  ]),
]);

/**
 * One object serves both the lock on the button and the cover over it, so the two can't point to
 * different screens.
 */
const build = { screen: () => 'mainScene/prefabs/buildPrefab/buildPrefab' };
/**
 * The lock needs the finished node, so it is passed as a function that receives the node and not
 * as a ready value.
 */
const recruit = { left: 0, bottom: 0, width: 168, icon: 'ui/icon/addUser', with: (node: Node) => lock(node, build) };

/**
 * The stage is moved by -86 to stand midway between shelf and panel: the shelf takes 246 on the
 * left, the panel 402 + 16 = 418 on the right, and (246 - 418) / 2 = -86. The tools keep 16 from
 * both, at 246 + 16 = 262 and 418 + 16 = 434. The list's 226 holds two cards of 112. The spoken
 * line and the story share the same bottom edge and both start hidden. Changing the width of shelf
 * or panel means recalculating these numbers.
 */
export default fullScreen(
  pilotPrefab,
  {
    title: 'ui_pilots',
    currencies: [ration, Currency.gold],
    home: true,
    background: box('_room', whole, [placed('_stage', pilotStage, { centerX: -86, bottom: 0 })]),
  },
  [
    fill('_shelf', color.ink, { left: 0, top: 64, bottom: 0, width: 246, opacity: 216, safe: true }, [
      list('_list', { left: 10, width: 226, top: 8, bottom: 0, cell: pilotItem, columns: 2, gap: 0 }),
    ]),
    box('_tools', { left: 262, right: 434, top: 84, bottom: 24, safe: true }, [
      box('_figure', { width: 320, top: 20, bottom: 130, with: has(Button) }),
      iconButton('_btnVoice', 'ui/icon/sound', { left: 0, top: 0, height: 52, size: 28, ink: color.cyan }),
      iconButton('_btnStory', 'ui/icon/book', { left: 0, top: 60, height: 52, size: 28, ink: color.cyan }),
      framed('_line', 'ui/toast', { bottom: 66, height: 56, left: 0, right: 0, active: false }, [
        text('_txtLine', { size: 20, weight: 600, left: 24, right: 24, height: 50, flow: 'fit', align: 'center' }),
      ]),
      framed('_story', 'ui/panel', { bottom: 66, height: 158, left: 0, right: 0, active: false }, [
        text('_txtTold', {
          size: 19,
          flow: 'fit',
          align: 'left',
          valign: 'center',
          left: 24,
          right: 24,
          top: 12,
          bottom: 12,
        }),
      ]),
      button('_btnRecruit', '6_pilot_10002', recruit, [lockCover(build)]),
    ]),
    panel,
    box('bar', { left: 214, top: 0, width: 300, height: 64, safe: true }, [
      row('words', { ...whole, gap: 14, justify: 'start' }, [
        text('_txtCollected', { size: 18, weight: 600, color: color.dim }),
        iconButton('_btnHelp', 'ui/icon/help', { width: 44, size: 22, ink: color.cyan }),
      ]),
    ]),
  ],
);
