import { range } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { box, type Piece, picture, row, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { PreviewLine } from './eventPreview';

/** Two camps. */
const mostValues = 2;

/** What an event brings, in at most two lines. */
export class mainLineEventResItem extends DataThor<PreviewLine[]> {
  protected override show(lines: PreviewLine[]): void {
    for (const line of [0, 1]) {
      this.$ui[`_line${line}`].active = line < lines.length;
      this.$ui[`_txt_label${line}`].$i18nLabel.init(lines[line]?.label ?? '');
      for (let place = 0; place < mostValues; place++) {
        const value = lines[line]?.values[place];
        const [picture, text] = ['_img_value', '_txt_value'].map((name) => this.$ui[`${name}${line}${place}`]);
        // A place without a value hides its picture and its text together.
        picture.active = text.active = Boolean(value);
        if (!value) continue;
        AppMain.Invoke.Loader.loadSpriteFrame(value.picture, picture.$Sprite);
        text.$Label.string = value.text;
        text.$Label.color = value.color;
      }
    }
  }
}

const value = (line: number, place: number): Piece[] => [
  picture(`_img_value${line}${place}`, '', { width: 22, height: 22 }),
  text(`_txt_value${line}${place}`, { size: 17, bold: true }),
];

/**
 * The values begin at 104, which leaves 6 after the label's end at 98.
 */
const line = (number: number): Piece =>
  box(`_line${number}`, { left: 0, right: 0, top: number * 24, height: 24 }, [
    text(`_txt_label${number}`, { left: 0, width: 98, size: 16, weight: 600, color: color.dim }),
    row(
      `values${number}`,
      { left: 104, right: 0, height: 24, gap: 4 },
      range(mostValues).flatMap((place) => value(number, place)),
    ),
  ]);

export default widget(mainLineEventResItem, 260, 48, [line(0), line(1)]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    mainLineEventResItem: mainLineEventResItem;
  }
}
