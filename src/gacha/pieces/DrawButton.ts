import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { Thor } from '../../foundation/ui/Thor';
import type { ItemEntry } from '../../net/protocol';

/** Draws, and tells what that costs. */
export class DrawButton extends Thor {
  static override readonly className: string = 'DrawButton';

  /** `word` is a language key; without a price it stands alone. */
  show(word: string, price: ItemEntry | null): void {
    const { _word, _price, _icon, _money } = this.$ui;
    const { Bag, Loader } = AppMain.Invoke;
    const plate = this.node.getChildByName('plate');
    _word.$i18nLabel.init(word);
    _word.$Widget.place = { left: 8, right: 8, centerY: price ? this.node.height * 0.22 : 0 };
    _price.active = price !== null;
    if (plate) plate.active = price !== null;
    if (!price) return;
    Loader.loadSpriteFrame(Bag.smallPicture(price.id), _icon.$Sprite);
    _money.$Label.string = `x${price.num}`;
    if (!plate) _money.$Label.color = Bag.covers(price) ? color.text : color.red;
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    DrawButton: DrawButton;
  }
}
