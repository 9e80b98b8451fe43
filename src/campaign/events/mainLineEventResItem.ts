import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import type { PreviewLine } from './eventPreview';

/** Two camps and space-time. */
export const mostValues = 3;

/** What an event brings, in at most two lines. */
export class mainLineEventResItem extends DataThor<PreviewLine[]> {
  static override readonly className: string = 'mainLineEventResItem';

  protected override show(lines: PreviewLine[]): void {
    for (const line of [0, 1]) {
      this.$ui[`_line${line}`].active = line < lines.length;
      this.$ui[`_txt_label${line}`].$i18nLabel.init(lines[line]?.label ?? '');
      for (let place = 0; place < mostValues; place++) {
        const value = lines[line]?.values[place];
        const [picture, text] = ['_img_value', '_txt_value'].map((name) => this.$ui[`${name}${line}${place}`]);
        picture.active = text.active = Boolean(value);
        if (!value) continue;
        AppMain.Invoke.Loader.loadSpriteFrame(value.picture, picture.$Sprite);
        text.$Label.string = value.text;
        text.$Label.color = value.color;
      }
    }
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    mainLineEventResItem: mainLineEventResItem;
  }
}
