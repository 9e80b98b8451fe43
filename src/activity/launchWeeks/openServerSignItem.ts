import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { itemInfoPrefab } from '../../home/items/itemInfoPrefab';
import type { ItemEntry } from '../../net/protocol';

export interface SignTag {
  day: number;
  gift: ItemEntry;
  isUnit: boolean;
  state: 'ahead' | 'ready' | 'taken';
  /** For the one that opens next. */
  opensAt: number;
  claim(): void;
}

/** A luggage tag with a day's gift on it. */
export class openServerSignItem extends DataThor<SignTag> {
  static override readonly className: string = 'openServerSignItem';

  protected override show({ day, gift, isUnit, state, opensAt }: SignTag): void {
    const { Config, Loader } = AppMain.Invoke;
    const { _tag, _glow, _dot, _gift, _labNum, _labDay, _labState, _stamp } = this.$ui;
    Loader.loadSpriteFrame(`ui/event/luggageTag${isUnit ? 'Gold' : ''}`, _tag.$Sprite);
    const img = Config.getRowAttr('item', 'id', gift.id, 'img');
    const folder = isUnit ? 'heroBust' : 'itemThing';
    Loader.loadSpriteFrame(`$bundleRes/public/${folder}/${isUnit ? gift.id : img}`, _gift.$Sprite);
    _gift.setSize(isUnit ? 96 : 88, isUnit ? 131 : 88);
    _gift.opacity = state === 'taken' ? 90 : 255;
    _labNum.$Label.string = isUnit ? '' : `×${CoinTool.overLength(gift.num)}`;
    _labDay.$Label.string = String(day);
    _glow.active = _dot.active = state === 'ready';
    _stamp.active = state === 'taken';
    _labState.$Countdown.until(state === 'ahead' ? opensAt : 0, { around: '7_activity18' });
    if (state === 'ready') _labState.$i18nLabel.init('8_sevenActivity_2');
    _labState.$Label.color = state === 'ready' ? '#a8501c' : color.ink;
  }

  _onTouchEnd(): void {
    if (this.data?.state === 'ready') this.data.claim();
  }

  _onTouchLong(): void {
    itemInfoPrefab.show({ id: this.data!.gift.id, idAlias: '' });
  }
}
