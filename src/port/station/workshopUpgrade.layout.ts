/*
 * Lays out the station's upgrade popup: the present level on the left, the next on the right, and
 * the price with the buttons below. Both sides are built by the same helper under different node
 * names, so the class can fill them separately.
 */
import { amberButton, button, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { type Box, column, framed, type Piece, picture, row, screen, text } from '../../foundation/layout/pieces';
import { workshopUpgrade } from './workshopUpgrade';

/**
 * The three names are taken by position: level, most, rates. place comes after the defaults in the
 * spread, so a caller picks the side, and could override the size too.
 */
const state = (title: string, [level, most, rates]: string[], place: Box, more: Piece[] = []): Piece =>
  framed('state', 'ui/panel', { width: 340, top: 38, height: 248, ...place }, [
    text('title', { key: title, size: 18, weight: 600, color: color.dim, left: 20, top: 15, width: 110 }),
    text(most, { size: 17, color: color.dim, left: 132, top: 16, width: 122 }),
    text(level, { size: 24, bold: true, color: color.cyan, right: 20, top: 12, width: 76, align: 'right' }),
    column(rates, { left: 20, right: 20, top: 54, height: 180, gap: 2 }),
    ...more,
  ]);

/**
 * Two frames of 340 take 680 of the 800 width, which leaves at most 120 for the arrow between
 * them. The _max text is passed into the right frame, where it takes the place of the rates at the
 * top level.
 */
export default screen(
  workshopUpgrade,
  [
    popup('3_workShopUpgrade3', { width: 800, height: 590, noCross: true }, [
      text('about', {
        key: '3_workShopUpgrade7',
        size: 18,
        color: color.dim,
        left: 0,
        right: 0,
        top: 0,
        align: 'center',
      }),
      state('3_workShopUpgrade4', ['_level', '_most', '_rates'], { left: 0 }),
      picture('arrow', 'ui/next', { top: 146, width: 18, height: 30, color: color.cyan }),
      state('3_workShopUpgrade5', ['_next', '_nextMost', '_nextRates'], { right: 0 }, [
        text('_max', { key: '3_workshopFacilities9', size: 22, weight: 600, color: color.amber }),
      ]),
      text('_costName', {
        key: '3_workShopUpgrade6',
        size: 18,
        weight: 600,
        color: color.dim,
        left: 0,
        top: 300,
        width: 160,
      }),
      row('_cost', { left: 0, right: 0, top: 300, height: 104, gap: 14, justify: 'center' }),
      text('_needed', { size: 18, color: color.amber, right: 0, top: 344, width: 230, align: 'right', flow: 'fit' }),
      button('_btnClose', '3_common1', { left: 130, bottom: 0, width: 220, height: 54 }),
      amberButton('_btnUpgrade', '3_workShopUpgrade1', { right: 130, bottom: 0, width: 220, height: 54, size: 24 }),
    ]),
  ],
  { blocks: true },
);
