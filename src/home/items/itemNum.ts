import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { itemInfoPrefab } from './itemInfoPrefab';

export interface ItemNumOptions {
  id: number | string;
  /** Shown instead of the owned count when it isn't 0. */
  num?: number;
  /** For a buy button, which counters don't show. */
  cbClick?: () => void;
}

/** How many of an item the player owns, as the bars above screens show it. */
export class itemNum extends Thor {
  static override readonly className: string = 'itemNum';

  private data: ItemNumOptions | null = null;
  private is_start = false;

  setData(data: ItemNumOptions): void {
    this.data = data;
    this.updateUI();
  }

  override start(): void {
    this.is_start = true;
    Event.on(EventKeyEnum.change_bag_propertyList, this.onChange, this);
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    if (!this.is_start || !this.data) return;
    const { id, num } = this.data;
    const { Bag, Config, Loader } = AppMain.Invoke;
    const img = Config.getRowAttr<string | null>('item', 'id', id, 'img');
    if (img) Loader.loadSpriteFrame(`$bundleRes/public/itemIconMin/${img}`, this.$ui._icon.$Sprite);
    this.$ui._labNum.$Label.string = wholeText(num || Bag.getPropertyCount(id));
  }

  _onIconTouchEnd(): void {
    if (this.data) itemInfoPrefab.show({ id: this.data.id, idAlias: '' });
  }

  private onChange(ids: string[]): void {
    if (!this.data || !ids.includes(String(this.data.id))) return;
    const { _labNum } = this.$ui;
    const before = _labNum.$Label.string;
    this.updateUI();
    if (_labNum.$Label.string === before) return;
    tweens.stop(_labNum);
    tween<Node>(_labNum).set({ scale: 1.15 }).to(0.25, { scale: 1 }, 'cubicOut').start();
  }
}

/** Without what stands between the whole number and its unit. */
function wholeText(count: number): string {
  const text = CoinTool.carry(count);
  return (/[\d,]+/.exec(text)?.[0] ?? '') + (/[^\d,]+$/.exec(text)?.[0] ?? '');
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    itemNum: itemNum;
  }
}
