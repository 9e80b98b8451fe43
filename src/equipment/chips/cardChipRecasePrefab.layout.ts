/*
 * Lays out the full screen for recasting a unit's chips. On the left a column offers two chips,
 * next to it a card shows one chip large with its power and luck, and the page on the right sets
 * its attributes and skills before and after side by side, above the costs and the buttons. The
 * helpers `chip` and `side` build the repeated parts and derive the node names from an index or a
 * prefix. `side('_after', ...)`, for instance, yields `_afterAttr0` to `_afterSkill1`, so a
 * changed prefix renames all of them.
 */
import { Currency } from '../../data/bag/itemKinds';
import { Button } from '../../engine/ui/Button';
import { button, iconButton, progressBar } from '../../foundation/layout/controls';
import { figure, heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import {
  box,
  column,
  framed,
  has,
  type Piece,
  picture,
  placed,
  row,
  text,
  whole,
} from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import ownedOf from '../../home/prices/ownedOf';
import equipPropertyItem from '../card/equipPropertyItemPrefab';
import { recastChange } from '../pieces/recastChange';
import traitCard from '../pieces/traitCard';
import { wall } from '../pieces/wall';
import { cardChipRecasePrefab } from './cardChipRecasePrefab';
import chipIcon from './chipIconPrefab';

/**
 * The inner margin of the page, shared by the two sides, the costs and the buttons so that they
 * line up.
 */
const edge = 20;
/**
 * The page's left edge is worked out from this: 124 + 330 + 12 = 466. A wider card therefore
 * pushes the page along, but the glow inside the card has its own 330 and would have to be changed
 * with it.
 */
const cardWidth = 330;

/**
 * The whole box takes the tap, through its `Button`. The selection frame sticks out by 4 on each
 * side, and with the column's gap of 12 the frames of two neighbours would still be 4 apart.
 */
const chip = (index: number): Piece =>
  box(`_chip${index}`, { width: 92, height: 92, with: has(Button) }, [
    framed(`_select${index}`, 'ui/cellOn', { left: -4, right: -4, top: -4, bottom: -4 }),
    placed(`_icon${index}`, chipIcon, { width: 92, height: 92 }),
  ]);

/** Attributes and skills, as they are or as they could be. */
const side = (name: string, key: string, more: Piece[] = []): Piece =>
  framed(name, 'ui/row', { height: 400 }, [
    text('title', { key, size: 21, bold: true, left: 14, top: 12, width: 160 }),
    heading('1_cardChipCompound_10040', { left: 14, top: 50 }),
    placed(`${name}Attr0`, equipPropertyItem, { left: 10, right: 10, top: 78 }),
    placed(`${name}Attr1`, equipPropertyItem, { left: 10, right: 10, top: 118 }),
    heading('1_cardChipCompound_10041', { left: 14, top: 166 }),
    placed(`${name}Skill0`, traitCard, { left: 14, right: 10, top: 200 }),
    placed(`${name}Skill1`, traitCard, { left: 14, right: 10, top: 284 }),
    ...more,
  ]);

/**
 * Positions on the page count from its edges. `_btnRecase` starts 20 from the right and is 196
 * wide, so it ends at 216, and `_btnSave` begins at 226, which leaves 10 between them; a wider
 * recast button needs a larger offset than 206. `_tip` comes last and spans the whole screen, but
 * starts inactive. Its `_tipRows` column is empty here, so its rows have to be added before the
 * tip has anything to show below its title.
 */
export default fullScreen(
  cardChipRecasePrefab,
  { title: '1_cardChipCompound_10032', currencies: [Currency.gold], background: wall },
  [
    heading('1_cardChipCompound_10033', { left: 16, top: 81, width: 92, align: 'center', safe: true }),
    column('_chips', { left: 16, top: 110, width: 92, height: 220, gap: 12, justify: 'start', safe: true }, [
      chip(0),
      chip(1),
    ]),
    framed('card', 'ui/panelBig', { left: 124, top: 84, bottom: 30, width: cardWidth, safe: true }, [
      picture('glow', 'ui/glow', { top: 10, width: 330, height: 260, color: color.cyan, opacity: 70 }),
      placed('_bigIcon', chipIcon, { top: 63, width: 150, height: 150 }),
      text('_labName', { size: 24, bold: true, left: 16, right: 16, top: 18, align: 'center' }),
      row('power', { left: 0, right: 0, top: 234, height: 40, gap: 10, justify: 'center' }, [
        text('word', { key: '1_carrier_10042', size: 17, weight: 600, color: color.dim }),
        figure('_labPower', { size: 32 }),
      ]),
      box('_luck', { left: 20, right: 20, top: 300, height: 110 }, [
        progressBar('_luckBar', { left: 0, right: 0, top: 0, height: 10, tint: color.amber }),
        text('_labLuck', {
          size: 17,
          left: 0,
          right: 0,
          top: 20,
          height: 84,
          flow: 'fit',
          valign: 'top',
          align: 'center',
        }),
      ]),
      button('_btnAttributes', '1_cardChipCompound_10042', { left: 20, right: 20, bottom: 74, height: 46, size: 18 }),
      button('_btnPreview', '1_cardChipCompound_10006', { left: 20, right: 20, bottom: 20, height: 46, size: 18 }),
    ]),
    framed('page', 'ui/panelBig', { left: 124 + cardWidth + 12, right: 16, top: 84, bottom: 30, safe: true }, [
      row('sides', { left: edge, right: edge, top: 16, height: 400, gap: 28, share: true }, [
        side('_before', '1_cardChipCompound_10034'),
        side('_after', '1_cardChipCompound_10035', [recastChange({ right: 12, top: 10 })]),
      ]),
      picture('arrow', 'ui/next', { top: 190, width: 12, height: 20, color: color.cyan }),
      heading('1_cardChipCompound_10037', { left: edge, bottom: 72 }),
      row('costs', { left: edge, bottom: 24, width: 330, height: 40, gap: 8 }, [
        placed('_cost0', ownedOf),
        placed('_cost1', ownedOf),
      ]),
      iconButton('_btnHelp', 'ui/icon/help', { right: edge, bottom: 90, width: 48 }),
      button('_btnSave', '1_cardChipCompound_10049', {
        right: edge + 206,
        bottom: 20,
        width: 190,
        height: 58,
        size: 22,
      }),
      button('_btnRecase', '1_cardChipCompound_10036', { right: edge, bottom: 20, width: 196, height: 58, size: 22 }),
    ]),
    box('_tip', { ...whole, active: false, blocks: true }, [
      framed('frame', 'ui/popup', { left: 140, bottom: 170, width: 340, height: 330, safe: true }, [
        text('title', { key: '1_cardChipCompound_10055', size: 20, bold: true, left: 16, top: 12, right: 16 }),
        column('_tipRows', { left: 14, right: 14, top: 48, bottom: 12, gap: 4, justify: 'start' }),
      ]),
    ]),
  ],
);
