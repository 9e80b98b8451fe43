import { AppMain } from '../../foundation/AppMain';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { itemInfoPrefab } from './itemInfoPrefab';

/** A small icon without a frame, with a count when one is given; a tap opens the item's information. */
export class itemIconMin extends Thor {
  static override readonly className: string = 'itemIconMin';

  private data: { id: number | string; num?: number } | null = null;
  private is_start = false;

  setData(data: { id: number | string; num?: number }): void {
    this.data = data;
    this.updateUI();
  }

  override start(): void {
    this.is_start = true;
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    if (!this.is_start || !this.data) return;
    const { id, num } = this.data;
    const { Config, Loader } = AppMain.Invoke;
    const { _picture, _labNum } = this.$ui;
    const img = Config.getRowAttr<string | null>('item', 'id', id, 'img');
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
