import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { itemInfoPrefab } from './info/itemInfoPrefab';

interface ItemNumOptions {
  id: number | string;
  /** Shown instead of the owned count when it isn't 0. */
  num?: number;
  /** For a buy button, which counters don't show. */
  cbClick?: () => void;
}

/** How many of an item the player owns, as the bars above screens show it. */
export class itemNum extends DataThor<ItemNumOptions> {
  private isHeld = false;

  override start(): void {
    Event.on(EventKeyEnum.change_bag_propertyList, this.onChange, this);
    Event.on(EventKeyEnum.login_succ, this.updateUI, this);
    super.start();
  }

  protected override show({ id, num }: ItemNumOptions): void {
    const { Bag, Config, Loader } = AppMain.Invoke;
    const img = Config.getRowAttr('item', 'id', id, 'img');
    if (img) Loader.loadSpriteFrame(`$bundleRes/public/itemIconMin/${img}`, this.$ui._icon.$Sprite);
    this.$ui._labNum.$Label.string = wholeText(num || Bag.getPropertyCount(id));
  }

  _onIconTouchEnd(): void {
    if (this.data) itemInfoPrefab.show({ id: this.data.id });
  }

  /** The count mustn't give away an outcome that the screen is still telling. */
  hold(isHeld: boolean): void {
    this.isHeld = isHeld;
    if (!isHeld) this.countAnew();
  }

  private onChange(ids: string[]): void {
    if (this.data && !this.isHeld && ids.includes(String(this.data.id))) this.countAnew();
  }

  private countAnew(): void {
    const { _labNum } = this.$ui;
    const before = _labNum.$Label.string;
    this.updateUI();
    if (_labNum.$Label.string === before) return;
    tweens.stop(_labNum);
    tween(_labNum).set({ scale: 1.15 }).to(0.25, { scale: 1 }, 'cubicOut').start();
  }
}

/** Without what stands between the whole number and its unit. */
function wholeText(count: number): string {
  const text = CoinTool.carry(count);
  return (/[\d,]+/.exec(text)?.[0] ?? '') + (/[^\d,]+$/.exec(text)?.[0] ?? '');
}

export default widget(itemNum, 148, 36, [
  framed('ground', 'ui/panel', whole),
  picture('_icon', '', { left: 6, width: 30, height: 30 }),
  // Right-aligned in a width of its own: the bar stands still while the count changes.
  text('_labNum', { left: 40, right: 14, size: 20, weight: 600, align: 'right' }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    itemNum: itemNum;
  }
}
