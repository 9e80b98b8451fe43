/*
 * Lays out the merge screen as two framed panels under a title and the gold display. The left one
 * leads from the possible result down through its chance to the five places for chips, with the
 * cost and the buttons at the bottom. The right one shows the research reward, the progress
 * towards it and what a failure would earn. Names that begin with an underscore are read by
 * cardChipCompoundPrefab through $ui or by its touch handlers, so renaming one here means renaming
 * it there as well.
 */
import { Currency } from '../../data/bag/itemKinds';
import { Button } from '../../engine/ui/Button';
import { amberButton, button, iconButton, progressBar } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, framed, has, type Piece, picture, placed, row, text } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import chipIcon from '../chips/chipIconPrefab';
import { wall } from '../pieces/wall';
import { cardChipCompoundPrefab } from './cardChipCompoundPrefab';

/**
 * Both panels use this width: the right one takes it as its own, and the left one ends 28 further
 * in. That gives 380 + 28 = 408, which is the outer margin of 16, the side panel and a gap of 12.
 */
const sideWidth = 380;

/**
 * The index ends up in both names, so place 2 gives _material2 and _icon2. The class finds the
 * icon by that number and has one tap and one hold handler for each, so another place needs
 * handlers too.
 */
const material = (index: number): Piece =>
  box(`_material${index}`, { width: 104, height: 104, with: has(Button) }, [placed(`_icon${index}`, chipIcon)]);

/**
 * Five places of 104 with four gaps of 12 take up 568 in the materials row.
 */
export default fullScreen(
  cardChipCompoundPrefab,
  { title: '1_cardChipCompound_10011', currencies: [Currency.gold], background: wall },
  [
    framed('work', 'ui/panelBig', { left: 16, right: sideWidth + 28, top: 84, bottom: 30, safe: true }, [
      picture('glow', 'ui/glow', { top: -20, width: 560, height: 380, color: color.cyan, opacity: 80 }),
      box('_result', { top: 92, width: 150, height: 150, with: has(Button) }, [
        placed('_resultIcon', chipIcon, { width: 150, height: 150 }),
      ]),
      text('_labName', { size: 24, bold: true, top: 30, left: 20, right: 20, align: 'center' }),
      text('_labChance', { size: 32, bold: true, top: 256, left: 20, right: 20, align: 'center', color: color.amber }),
      picture('arrow', 'ui/icon/up', { top: 302, width: 30, height: 30, color: color.cyan }),
      row(
        'materials',
        { left: 0, right: 0, top: 340, height: 104, gap: 12, justify: 'center' },
        [0, 1, 2, 3, 4].map(material),
      ),
      text('_labExplain', {
        size: 17,
        left: 40,
        right: 40,
        top: 452,
        height: 46,
        flow: 'fit',
        align: 'center',
        color: color.dim,
      }),
      row('_cost', { left: 24, bottom: 24, width: 230, height: 40, gap: 8 }, [
        picture('_costIcon', '', { width: 30, height: 30 }),
        text('_labCost', { size: 21, weight: 600 }),
      ]),
      button('_btnFill', '1_cardChipCompound_10013', { right: 232, bottom: 20, width: 170, height: 58, size: 20 }),
      amberButton('_btnMerge', '1_cardChipCompound_10014', { right: 20, bottom: 20, width: 200, height: 58, size: 24 }),
    ]),
    framed('research', 'ui/panelBig', { right: 16, top: 84, bottom: 30, width: sideWidth, safe: true }, [
      text('title', { key: '1_cardChipCompound_10026', size: 24, bold: true, left: 22, top: 18, width: 240 }),
      iconButton('_btnHelp', 'ui/icon/help', { right: 16, top: 14, width: 48 }),
      box('_btnResearch', { top: 84, width: 130, height: 130, with: has(Button) }, [
        placed('_reward', chipIcon, { width: 130, height: 130 }),
      ]),
      text('_labReward', { size: 20, weight: 600, top: 224, left: 20, right: 20, align: 'center' }),
      progressBar('_bar', { left: 24, right: 24, top: 266, height: 12, tint: color.amber }),
      text('_labPoints', { size: 20, bold: true, top: 284, left: 20, right: 20, align: 'center' }),
      heading('ui_failureEarns', { top: 324, left: 24, right: 24, height: 50, flow: 'fit', align: 'center' }),
      text('_labConsolation', {
        size: 20,
        weight: 600,
        top: 380,
        left: 20,
        right: 20,
        align: 'center',
        color: color.green,
      }),
      button('_btnPreview', '1_cardChipCompound_10006', { left: 24, right: 24, bottom: 20, height: 50 }),
    ]),
  ],
);
