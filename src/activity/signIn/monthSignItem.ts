import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { itemInfoPrefab } from '../../home/items/itemInfoPrefab';
import type { ItemEntry } from '../../net/protocol';

export interface SignDay {
  day: number;
  reward: ItemEntry;
  state: 'signed' | 'today' | 'ahead';
  sign(): void;
}

const print = '#33424f';

/** A day on the time card. */
export class monthSignItem extends DataThor<SignDay> {
  static override readonly className: string = 'monthSignItem';

  protected override show({ day, reward, state }: SignDay): void {
    const { _today, _week, _hole, _icon, _labDay, _labNum } = this.$ui;
    const [isSigned, isToday] = [state === 'signed', state === 'today'];
    _today.active = isToday;
    _week.active = day % 7 === 0 && state === 'ahead';
    _hole.active = isSigned;
    // No two holes are punched alike.
    _hole.angle = ((day * 47) % 9) - 4;
    _icon.active = _labNum.active = !isSigned;
    const img = AppMain.Invoke.Config.getRowAttr('item', 'id', reward.id, 'img');
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/itemThing/${img}`, _icon.$Sprite);
    _labDay.$Label.string = String(day);
    _labNum.$Label.string = CoinTool.overLength(reward.num);
    _labDay.$Label.color = isSigned ? '#9a8f74' : isToday ? color.onAmber : print;
    _labNum.$Label.color = isToday ? color.onAmber : print;
  }

  _onTouchEnd(): void {
    if (this.data?.state === 'today') this.data.sign();
  }

  _onTouchLong(): void {
    itemInfoPrefab.show({ id: this.data!.reward.id, idAlias: '' });
  }
}
