import { AppMain } from '../../foundation/AppMain';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { itemInfoPrefab } from './itemInfoPrefab';

interface ItemCount {
  id: number | string;
  num?: number;
}

/** A small icon without a frame, with a count when one is given; a tap opens the item's information. */
export class itemIconMin extends DataThor<ItemCount> {
  static override readonly className: string = 'itemIconMin';

  protected override show({ id, num }: ItemCount): void {
    const { Config, Loader } = AppMain.Invoke;
    const { _picture, _labNum } = this.$ui;
    const img = Config.getRowAttr('item', 'id', id, 'img');
    _picture.active = Boolean(img);
    if (img) Loader.loadSpriteFrame(`$bundleRes/public/itemIconMin/${img}`, _picture.$Sprite);
    _labNum.$Label.string = num === undefined ? '' : CoinTool.overLength(num);
  }

  _onTouchEnd(): void {
    if (this.data) itemInfoPrefab.show({ id: this.data.id, idAlias: '' });
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    itemIconMin: itemIconMin;
  }
}
