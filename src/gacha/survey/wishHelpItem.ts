/*
 * Fills one row of the chances with a title and its rate, and lays out the pieces it writes to.
 */
import { color } from '../../foundation/layout/look';
import { fill, text, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';

/** One kind of find. */
export class wishHelpItem extends Thor {
  setData([title, rate]: [string, string], index: number): void {
    // Rows 0, 2, 4 wear the dark ground, so the list is striped.
    this.$ui._bg.active = index % 2 === 0;
    // The title is a language key, while the rate is shown as it stands.
    this.$ui._title.$i18nLabel.init(title);
    this.$ui._rate.$Label.string = rate;
  }
}

export default widget(wishHelpItem, 592, 36, [
  fill('_bg', color.ink, { ...whole, opacity: 120 }),
  text('_title', { size: 18, left: 14, width: 380 }),
  text('_rate', { size: 18, bold: true, right: 14, width: 140, color: color.amber }),
]);
