/*
 * Builds the tree of pieces for the screen on which two players face each other before the stands.
 * One function makes the words and the team of a side, another its supporters, button and stake.
 * Both run once for the left and once for the right, so the halves mirror each other from a single
 * description. The side, used as a key, gives the anchor, and the capitalised name ends the piece
 * names, as in _teamLeft and _teamRight, so code can find the pieces of either side by one
 * pattern.
 */
import { ReminderProfessionType as Kind } from '../../data/ReminderProfessionType';
import { ProgressBar } from '../../engine/ui/ProgressBar';
import { amberButton, button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  fill,
  framed,
  type Piece,
  picture,
  placed,
  row,
  screen,
  text,
  whole,
} from '../../foundation/layout/pieces';
import { menuButton } from '../../home/menuButton';
import { duelistAt, duelistWords, type Side, tints } from '../versus/duelist.layout';
import chat from './pvpEliteChat.layout';
import { pvpEliteInteract } from './pvpEliteInteract';

/**
 * The computed key becomes left: 24 or right: 24, and the row is packed towards that same edge, so
 * a short team stays at the outer side. Six pieces of 54 with gaps of 4 take 344 of the 350.
 */
const side = (side: Side, name: string): Piece =>
  box(`side${name}`, { [side]: 24, bottom: 134, width: 360, height: 130, safe: true }, [
    ...duelistWords(side),
    row(`_team${name}`, {
      ...{ [side]: 0, bottom: 0, width: 350, height: 57, gap: 4, justify: side === 'left' ? 'start' : 'end' },
    }),
  ]);

/** Who stands behind one of the two, what that brings, and the button to join them. */
const support = (side: Side, name: string): Piece =>
  box(`support${name}`, { [side]: 24, bottom: 16, width: 376, height: 82, safe: true }, [
    text(`_labFans${name}`, { [side]: 0, top: 0, width: 250, size: 17, weight: 600, align: side, color: tints[side] }),
    button(`_btnSupport${name}`, '5_pvpEliteInteract4', { [side]: 0, bottom: 0, width: 238, height: 56, size: 20 }),
    framed(`_mine${name}`, 'ui/panelOn', { [side]: 0, bottom: 0, width: 238, height: 56, active: false }, [
      picture('tick', 'ui/check', { left: 14, width: 22, height: 22 }),
      text('words', { key: '5_pvpEliteInteract9', left: 44, width: 110, size: 19, bold: true, color: color.cyan }),
      text(`_labBet${name}`, { right: 14, width: 70, size: 20, bold: true, align: 'right' }),
    ]),
    text(`_labOdds${name}`, { [side]: 252, bottom: 16, width: 124, size: 17, align: side, color: color.dim }),
  ]);

/**
 * Its lower edge at 322 leaves ten above the watch button, which reaches from 258 to 312.
 */
const gates: Piece = box('clock', { centerX: 0, bottom: 322, width: 284, height: 150 }, [
  framed('ground', 'ui/panelBig', { ...whole, opacity: 235 }),
  text('_labStage', { top: 14, left: 12, right: 12, size: 23, bold: true, align: 'center', color: color.amber }),
  text('_labClock', { top: 42, width: 260, size: 56, bold: true, align: 'center' }),
  text('_labPhase', { bottom: 14, left: 12, right: 12, size: 17, align: 'center', color: color.dim }),
]);

/**
 * Counted from the bottom, the supports take 16 to 98, the share bar 104 to 116, and the side
 * boxes begin at 134, so a taller one runs into the next. _btnWatch and _labNobody begin at the
 * same height of 258; the button starts inactive.
 */
export default screen(pvpEliteInteract, [
  fill('ground', color.ink, { ...whole, blocks: true }),
  picture('sides', 'ui/arena/versusLit', { bottom: -130, width: 1740, height: 1120 }),
  box('_duel', { centerX: 0, bottom: 0, width: 1280, height: 720 }, [
    duelistAt('_unitLeft', 'left'),
    duelistAt('_unitRight', 'right'),
  ]),
  picture('shade', 'ui/arena/shade', { left: 0, right: 0, bottom: 0, height: 300 }),
  placed('_chat', chat, whole),
  gates,
  amberButton('_btnWatch', '5_pvpEliteRecord4', { centerX: 0, bottom: 258, width: 200, height: 54, active: false }),
  text('_labNobody', {
    ...{ key: 'arena_nobodyFights', centerX: 0, bottom: 258, width: 620, size: 20, align: 'center' },
    outline: { color: color.ink, width: 3 },
  }),
  side('left', 'Left'),
  side('right', 'Right'),
  box('_sums', whole, [
    fill(
      '_share',
      tints.right,
      {
        ...{ left: 24, right: 24, bottom: 104, height: 12, safe: true },
        // The ground has the right side's colour and the bar the left's, so what the bar leaves
        // free reads as the right's part. The bar is looked up by its child name, which has to
        // stay 'bar'.
        with: (node) => {
          node.addComponent(ProgressBar).bar = node.getChildByName('bar');
        },
      },
      [fill('bar', tints.left, { height: 12 })],
    ),
    support('left', 'Left'),
    support('right', 'Right'),
  ]),
  menuButton('_btnTask', {
    ...{ right: 16, top: 14, width: 128, height: 68, safe: true },
    ...{ icon: 'task', key: '5_pvpEliteInteract10', kinds: [Kind.pvpEliteTask] },
  }),
]);
