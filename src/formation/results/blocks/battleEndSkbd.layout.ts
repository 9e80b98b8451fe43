/*
 * Lays out the panel that battleEndSkbd fills: renown first, then a thin line, then the space-time
 * gauge. Both parts and the line start inactive, because the component decides from the event
 * which of them to show.
 */
import { panel } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, fill, type Piece, picture, richText, row, text, whole, widget } from '../../../foundation/layout/pieces';
import { blockWidth } from '../endScreen.layout';
import { battleEndSkbd, bothCamps } from './battleEndSkbd';

/**
 * Two of these and the gap of 10 make up the 250 of a row with both camps.
 */
const campWidth = 120;

/** A sign, then the value before and what the event made of it. */
const change = (number: string, width: number): Piece =>
  box(`_change${number}`, { width, height: 36 }, [
    picture(`_img${number}`, '', { left: 0, width: 32, height: 32 }),
    richText(`_lab${number}`, { left: 38, size: 20, weight: 600, height: 25 }),
  ]);

/**
 * The row is scaled but the box around it is not, so part() multiplies the box's width by this:
 * 250 becomes 312.5 and 160 becomes 200.
 */
const valueScale = 1.25;

const part = (name: string, key: string, values: string, width: number, changes: Piece[]): Piece =>
  box(name, { width: width * valueScale, height: 98, active: false }, [
    text('caption', { key, size: 16, weight: 600, spacing: 1, left: 0, width: 240, top: 14, color: color.dim }),
    box('under', { left: 0, top: 62 }, [
      row(values, { anchorX: 0, width, height: 36, gap: 10, scale: valueScale }, changes),
    ]),
  ]);

export default widget(battleEndSkbd, blockWidth, 98, [
  panel(whole),
  row('parts', { left: 24, right: 24, top: 0, height: 98, gap: 32 }, [
    part('_renownPart', '1_reversi_10032', '_renown', bothCamps, [change('1', campWidth), change('2', campWidth)]),
    fill('_line', color.line, { width: 1, height: 66, active: false }),
    part('_wavePart', '1_reversi_10015', '_wave', 160, [change('3', 160)]),
  ]),
]);
