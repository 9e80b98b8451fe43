/*
 * Lays out the link screen as two panels: attributes, price and upgrade button on the left, the
 * scrolling list of unit types on the right. The left panel holds two full-size boxes, `_open` and
 * `_closed`, which both start inactive until syncLink turns one of them on. syncLink finds the
 * pieces by name through `$ui`, so a name with an underscore has to change in both places at once.
 */
import { Reminder } from '../../../data/Reminder';
import { Button } from '../../../engine/ui/Button';
import { amberButton, list, redDot } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import {
  type Box,
  box,
  dressed,
  framed,
  has,
  type Piece,
  picture,
  row,
  screen,
  text,
  whole,
} from '../../../foundation/layout/pieces';
import { linkAttributes } from './linkAttributes';
import { syncLink } from './syncLink';
import syncLinkItem from './syncLinkItem.layout';

/**
 * Spread into most boxes of the panels, so that their contents keep the same margin at both edges.
 */
const sides = { left: 22, right: 22 };
const beside = { top: 20, bottom: 24, width: 402, safe: true, blocks: true };
const lineHeight = 46;

/**
 * Builds one attribute line. The index goes into the names `_sign`, `_value` and `_gain`, by which
 * syncLink fills the line from the same index of linkAttributes, so the order of that array ties
 * both together. Lines are 46 high with 6 between them: index 0 starts at 70, index 1 at 122, and
 * index 5 at 330.
 */
const attribute = (index: number): Piece => {
  const { name } = linkAttributes[index];
  return framed(`_attr${index}`, 'ui/well', { ...sides, top: 70 + index * (lineHeight + 6), height: lineHeight }, [
    picture(`_sign${index}`, '', { left: 10, width: 26, height: 26 }),
    text('name', { key: name, size: 18, color: color.dim, left: 46, width: 116 }),
    text(`_value${index}`, { size: 21, bold: true, right: 112, width: 96, align: 'right' }),
    text(`_gain${index}`, { size: 18, weight: 600, color: '#7df08a', right: 12, width: 94, align: 'right' }),
  ]);
};

/**
 * Shared by the amber and the grey button, so that one takes exactly the place of the other when
 * syncLink swaps them.
 */
const wayOn: Box = { ...sides, bottom: 20, height: 58 };

export default screen(syncLink, [
  framed('_left', 'ui/panelBig', { left: 16, ...beside }, [
    text('title', { key: '3_syncDataPrefab2', size: 26, bold: true, ...sides, top: 18, right: 120 }),
    text('_txtLevel', { size: 26, bold: true, color: color.cyan, right: 22, top: 18, width: 100, align: 'right' }),
    box('_open', { ...whole, active: false }, [
      ...linkAttributes.map((_, index) => attribute(index)),
      text('_txtCost', { key: '3_syncLink8', size: 17, weight: 600, color: color.dim, ...sides, bottom: 134 }),
      row('_cost', { ...sides, bottom: 92, height: 34, gap: 10, justify: 'start' }),
      amberButton('_btnUp', '5_syncLink_3', { ...wayOn, size: 24, with: has(Reminder) }, [
        redDot({ right: -4, top: -5 }),
      ]),
      framed('_btnUpOff', 'ui/buttonOff', dressed(wayOn, has(Button)), [
        text('label', {
          key: '5_syncLink_3',
          size: 24,
          bold: true,
          color: color.dim,
          left: 10,
          right: 10,
          align: 'center',
        }),
      ]),
      text('_top', {
        key: '5_syncLink_4',
        size: 24,
        bold: true,
        color: color.amber,
        ...sides,
        bottom: 34,
        align: 'center',
      }),
    ]),
    box('_closed', { ...whole, active: false }, [
      picture('lock', 'ui/icon/lock', { width: 60, height: 60, centerY: 40, color: color.line }),
      text('_txtClosed', { size: 20, ...sides, centerY: -24, align: 'center', color: color.dim }),
    ]),
  ]),
  framed('_right', 'ui/panelBig', { right: 16, ...beside }, [
    text('about', { key: '5_syncLink_1', size: 20, weight: 600, ...sides, top: 20 }),
    list('_list', { left: 16, right: 22, top: 60, bottom: 16, cell: syncLinkItem, columns: 3, gap: 8 }),
  ]),
]);
