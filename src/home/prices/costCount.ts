import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { itemInfoPrefab } from '../items/info/itemInfoPrefab';

interface Cost {
  id: number;
  num: number;
  /** What there is of it, when that isn't what the bag holds. */
  balance?: number;
  /** Says also what there is, in white: "12 / 30". */
  showsOwned?: boolean;
  /** While there is enough, and while there isn't. */
  colors?: readonly [enough: string, short: string];
}

/**
 * What a step costs, in yellow, or in red when there isn't enough. A tap tells where more comes from. Prices have three looks,
 * this one, `ownedOf` and the cells of `showCosts`: each screen has its own red and its own slash, and keeps them.
 */
export class costCount extends DataThor<Cost> {
  private picture = '';

  override start(): void {
    Event.on(EventKeyEnum.change_bag_propertyList, this.updateUI, this);
    super.start();
  }

  protected override show({ id, num, balance, showsOwned, colors }: Cost): void {
    const { Bag, Loader } = AppMain.Invoke;
    const { _icon, _amount } = this.$ui;
    const picture = Bag.smallPicture(id);
    if (picture !== this.picture) Loader.loadSpriteFrame(picture, _icon.$Sprite);
    this.picture = picture;
    const owned = balance ?? Bag.getPropertyCount(id);
    const needed = CoinTool.overLength(num);
    _amount.$Label.string = showsOwned ? `${CoinTool.overLength(owned)} / ${needed}` : needed;
    const [enough, short] = colors ?? [showsOwned ? '#FFFFFF' : '#FFFF00', '#FF0000'];
    _amount.$Label.color = num > owned ? short : enough;
  }

  _onTouchEnd(): void {
    if (this.data) itemInfoPrefab.show({ id: this.data.id });
  }
}

export default widget(costCount, 173, 36, [
  framed('ground', 'ui/well', whole),
  picture('_icon', '', { left: 10, width: 28, height: 28 }),
  text('_amount', { size: 20, bold: true, left: 44, right: 14, align: 'right' }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    costCount: costCount;
  }
}
