/*
 * Lays out two lines with a number, a description and a progress bar, and a note at the bottom.
 * SureDraws is attached to the box around them. Both lines start inactive.
 */
import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, has, type Piece, row, text } from '../../foundation/layout/pieces';
import { SureDraws } from './SureDraws';

const width = 470;

/**
 * The index ends the child names: line(0) gives _sure0, _drawcardNum0, _what0 and _bar0.
 */
const line = (index: number): Piece =>
  box(`_sure${index}`, { width, height: 40, active: false }, [
    row('words', { top: 0, left: 0, width, height: 30, gap: 8 }, [
      text('within', { key: '4_wish40', size: 18, color: color.dim }),
      text(`_drawcardNum${index}`, { size: 26, bold: true, color: color.amber }),
      text(`_what${index}`, { size: 18, color: color.dim }),
    ]),
    progressBar(`_bar${index}`, { left: 0, bottom: 0, width: 356, height: 6, tint: color.amber }),
  ]);

export const sureDraws = (name: string, place: object): Piece =>
  box(name, { ...place, width, height: 88, with: has(SureDraws) }, [
    line(0),
    line(1),
    text('_note', { left: 0, bottom: 8, width, size: 17, color: color.dim }),
  ]);
