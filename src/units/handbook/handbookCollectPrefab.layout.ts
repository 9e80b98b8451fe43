/*
 * Lays out the training screen for handbookCollectPrefab: item tiles, gains, amount picker and use
 * button from top to bottom, and the account's data level in a block of its own at the foot. The
 * class builds some node names from an index, such as _item0 to _item3 or _nextSign0 and
 * _nextGain0, so the counts here must keep up with its entries and its extra attributes.
 */
import { amberButton, button, progressBar } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { framed, grid, picture, placed, row, screen, text, whole } from '../../foundation/layout/pieces';
import amountPicker from '../../home/bag/amountPicker.layout';
import handbookCollectItem from './handbookCollectItem.layout';
import { handbookCollectPrefab } from './handbookCollectPrefab';

/**
 * Shared side margin, which keeps title, tiles, gains and button in line; the block at the foot
 * reaches further out with 12.
 */
const edge = 24;

export default screen(handbookCollectPrefab, [
  framed('panel', 'ui/panelBig', { ...whole, blocks: true }, [
    text('title', { key: '6_fetter_10011', size: 24, bold: true, left: edge, top: 18 }),
    row(
      'items',
      { left: edge, right: edge, top: 62, height: 122, gap: 10, justify: 'center' },
      [0, 1, 2, 3].map((index) => placed(`_item${index}`, handbookCollectItem)),
    ),
    grid('_gains', { left: edge, right: edge, top: 190, height: 108, gap: 5 }),
    placed('_amount', amountPicker, { top: 304 }),
    amberButton('_btn_use', '1_carrier_10020', { left: edge, right: edge, top: 390, height: 52, size: 24 }),
    framed('global', 'ui/panel', { left: 12, right: 12, bottom: 12, height: 140 }, [
      heading('6_fetter_10010', { left: 14, top: 12 }),
      text('_txt_level', { size: 28, bold: true, left: 14, top: 38, width: 90 }),
      progressBar('_bar', { left: 112, right: 16, top: 58, height: 8 }),
      text('_txt_bar', { size: 16, right: 16, top: 32, width: 120, color: color.dim }),
      row('_next', { left: 14, bottom: 20, width: 258, height: 28, gap: 6, justify: 'start' }, [
        text('_txt_next', { size: 17, color: color.cyan }),
        ...[0, 1].flatMap((index) => [
          picture(`_nextSign${index}`, '', { width: 22, height: 22 }),
          text(`_nextGain${index}`, { size: 17, weight: 600 }),
        ]),
      ]),
      button('_btn_global', '6_torvik_10012', { right: 14, bottom: 12, width: 150, height: 44, size: 17 }),
    ]),
  ]),
]);
