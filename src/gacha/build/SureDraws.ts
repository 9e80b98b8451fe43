/*
 * Shows up to two promises of a pool, each as a line of words with a bar, and a note under them.
 * `sureDraws` builds both lines inactive, and `show` fills and reveals as many as there are
 * promises. The children are found by the index in their names, so `most` has to match the number
 * of `line` calls.
 */
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, has, type Piece, row, text } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import type { Promised } from '../pools/Pool';

const most = 2;
const rowHeight = 44;

/** What is sure, and in how many draws. */
export class SureDraws extends Thor {
  show(promises: Promised[], note: string): void {
    this.$ui._note.$Label.string = note;
    for (let index = 0; index < most; index++) {
      const row = this.$ui[`_sure${index}`];
      const promise = promises[index];
      row.active = Boolean(promise);
      if (!promise) continue;
      const { left, need, words } = promise;
      // The first word is the key before the number and may be empty, the second is the key that
      // takes `left`, and the rest are joined into what is promised.
      const [before, times, ...what] = words;
      // Two promises, or one with a note, use the rows at 22 and -22 around the middle; a lone
      // promise without a note sits at 0.
      row.y = promises.length > 1 || note ? (0.5 - index) * rowHeight : 0;
      this.$ui[`_before${index}`].active = Boolean(before);
      this.$ui[`_before${index}`].$i18nLabel.init(before);
      this.$ui[`_drawcardNum${index}`].$i18nLabel.init(times, [left]);
      this.$ui[`_what${index}`].$i18nLabel.showPlain(what.map((key) => i18nMgr._getLabel(key)).join(' '));
      // The bar grows as draws are made: with 30 left of 40 it stands at 0.25, and with 0 left it
      // is full.
      this.$ui[`_bar${index}`].$ProgressBar.progress = 1 - left / need;
    }
  }
}

const width = 470;

const line = (index: number): Piece =>
  box(`_sure${index}`, { width, height: 40, active: false }, [
    row('words', { top: 0, left: 0, width, height: 30, gap: 8 }, [
      text(`_before${index}`, { size: 18, color: color.dim }),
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

declare module '../../engine/node/Component' {
  interface ComponentNames {
    SureDraws: SureDraws;
  }
}
