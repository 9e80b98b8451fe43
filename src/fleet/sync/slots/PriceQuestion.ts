/*
 * The common part of popups that sell something for a slot. A subclass calls ask to show the
 * question and the price, checks isCovered before it sends its request, and passes done as what
 * follows a granted one. The price is kept between these steps and stays undefined until ask has
 * run.
 */
import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { color } from '../../../foundation/layout/look';
import { CoinTool } from '../../../foundation/tools/CoinTool';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';
import { itemInfoPrefab } from '../../../home/items/info/itemInfoPrefab';
import type { ItemEntry } from '../../../net/protocol';

/** What the questions about a slot have in common: its price, and the way back. */
export abstract class PriceQuestion extends Thor {
  /** What is asked for now; nothing when there is nothing to buy. */
  protected price: ItemEntry | undefined;

  /**
   * Each item in `named` gives two arguments for the text, its picture and its count, so the
   * placeholders of `key` have to come in pairs. An item with num 30 adds an image tag and " 30".
   */
  protected ask(price: ItemEntry, key: string, named: ItemEntry[]): void {
    const { _price, _icon, _txtAsk, _txtCount } = this.$ui;
    const { Bag, Loader } = AppMain.Invoke;
    // Has to be set before the colour is chosen below, since isCovered reads this field.
    this.price = price;
    const owned = Bag.getPropertyCount(price.id);
    _price.active = true;
    Loader.loadSpriteFrame(pictureOf(price), _icon.$Sprite);
    _txtCount.$Label.string = `${CoinTool.overLength(owned)}/${price.num}`;
    _txtCount.$Label.color = this.isCovered ? color.text : color.red;
    _txtAsk.$i18nLabel.init(
      key,
      named.flatMap((item) => [
        `<img src="${pictureOf(item)}" width=28 height=28 click="onItem" param="${item.id}"/>`,
        ` ${item.num}`,
      ]),
    );
  }

  /**
   * Without a price this is false, so nothing can be bought before ask has run.
   */
  protected get isCovered(): boolean {
    const { price } = this;
    return price !== undefined && AppMain.Invoke.Bag.covers(price);
  }

  /**
   * The event makes listening screens redraw from the changed stores, then the popup closes.
   */
  @isComponentValid
  protected done(): void {
    Event.emit(EventKeyEnum.syncTarget_updateUI);
    this.close();
  }

  /**
   * Called by name from the `click` in the image tags that ask builds, with the item's id as
   * `param`; renaming it breaks those links.
   */
  onItem(_: unknown, id: string): void {
    itemInfoPrefab.show({ id });
  }

  _onPriceTouchEnd(): void {
    if (this.price) itemInfoPrefab.show({ id: this.price.id });
  }
}

function pictureOf({ id }: ItemEntry): string {
  return AppMain.Invoke.Bag.smallPicture(id);
}
