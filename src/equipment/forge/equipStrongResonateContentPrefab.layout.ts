/*
 * Lays out the forge screen for equipStrongResonateContentPrefab: a column of six slots, a card
 * beside it, and a page area with two tabs in the remaining width. The card and the pages get
 * empty holders only; the class loads their prefabs into _nodePreperty and _childLayer.
 */
import { Currency } from '../../data/itemKinds';
import { ToggleGroup } from '../../engine/ui/Toggle';
import { iconButton, tab, touchArea } from '../../foundation/layout/controls';
import { box, column, has, picture, placed, row, text } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import { wall } from '../pieces/wall';
import equipBtnItem from './equipBtnItemPrefab.layout';
import { equipStrongResonateContentPrefab } from './equipStrongResonateContentPrefab';

const slotWidth = 92;
const cardWidth = 402;
/**
 * Adds up what lies to the left: 16 + 92 + 16 + 402 + 12 = 538. A wider slot or card moves the
 * page along.
 */
const pageLeft = 16 + slotWidth + 16 + cardWidth + 12;

/**
 * _Toggle3 has to cover _Toggle2 exactly: the first tab is 190 wide and the gap is 8, hence its
 * left of 198.
 */
export default fullScreen(
  equipStrongResonateContentPrefab,
  { title: '', currencies: [Currency.gold], background: wall },
  [
    text('_txtTitle', { size: 28, bold: true, left: 92, top: 14, width: 420, safe: true }),
    column(
      '_equipNode',
      { left: 16, top: 84, bottom: 30, width: slotWidth, gap: 10, justify: 'start', safe: true },
      [1, 2, 3, 4, 5, 6].map((pos) => placed(`place${pos}`, equipBtnItem)),
    ),
    box('_nodePreperty', { left: 16 + slotWidth + 16, top: 84, bottom: 30, width: cardWidth, safe: true }),
    box('page', { left: pageLeft, right: 16, top: 84, bottom: 30, safe: true }, [
      row('tabs', { left: 0, right: 60, top: 0, height: 50, gap: 8, with: has(ToggleGroup) }, [
        tab('_Toggle1', { key: '2_10060', align: 'center', width: 190, height: 50 }),
        tab('_Toggle2', { key: '2_10110', align: 'center', width: 190, height: 50 }),
      ]),
      touchArea('_Toggle3', { left: 198, top: 0, width: 190, height: 50 }),
      picture('_tabLock', 'ui/icon/lock', { left: 210, top: 13, width: 24, height: 24, color: '#5b7790' }),
      iconButton('_btn_help', 'ui/icon/help', { right: 0, top: 3 }),
      box('_childLayer', { left: 0, right: 0, top: 60, bottom: 0 }),
    ]),
  ],
);
