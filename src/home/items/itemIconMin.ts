/*
 * Turns an item id into a small picture with an optional count. The image name comes from the item
 * table and the sprite is loaded into the picture node; a tap hands the id on to itemInfoPrefab.
 */
import { AppMain } from '../../foundation/AppMain';
import { picture, text } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { itemInfoPrefab } from './info/itemInfoPrefab';
import { square } from './square';

interface ItemCount {
  id: number | string;
  num?: number;
}

/** A small icon without a frame, with a count when one is given; a tap opens the item's information. */
export class itemIconMin extends DataThor<ItemCount> {
  protected override show({ id, num }: ItemCount): void {
    const { Config, Loader } = AppMain.Invoke;
    const { _picture, _labNum } = this.$ui;
    const img = Config.getRowAttr('item', 'id', id, 'img');
    // An item without an image hides the picture, so an icon that gets new data doesn't go on
    // showing the former item.
    _picture.active = Boolean(img);
    if (img) Loader.loadSpriteFrame(`$bundleRes/public/itemIconMin/${img}`, _picture.$Sprite);
    // Only undefined blanks the count; a count of 0 is still formatted and shown.
    _labNum.$Label.string = num === undefined ? '' : CoinTool.overLength(num);
  }

  _onTouchEnd(): void {
    // A tap that comes before the icon has data does nothing.
    if (this.data) itemInfoPrefab.show({ id: this.data.id });
  }
}

export default square(itemIconMin, [
  picture('_picture', '', { width: 88, height: 88 }),
  text('_labNum', { right: 2, bottom: 0, width: 92, size: 30, weight: 600, outline: 5 }),
]);

/**
 * Adds the class to the ComponentNames interface by declaration merging, which is for the type
 * checker and does nothing at run time.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    itemIconMin: itemIconMin;
  }
}
