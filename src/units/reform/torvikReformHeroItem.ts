import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import { cardHelper } from '../cardHelper';
import type { SlotCost } from '../reformSlots';

export interface ReformMaterial {
  cost: SlotCost;
  /** The slot's type. */
  type: number;
  /** The unit whose slot it is. */
  idAlias: string;
}

/** The units that open a reform slot: which ones it takes, and how many are chosen. */
export class torvikReformHeroItem extends DataThor<ReformMaterial> {
  static override readonly className: string = 'torvikReformHeroItem';

  override start(): void {
    Event.on(EventKeyEnum.TORVIKREFORMUPDATE, this.updateUI, this);
    super.start();
  }

  protected override show({ cost, type }: ReformMaterial): void {
    const { _icon, _race, _stars, _txtCount, _img_mask, _img_add } = this.$ui;
    const { heroData, Loader } = AppMain.Invoke;
    const owned = heroData.getMap(true);
    const picks = cardHelper.getTorvikReformRecord(type);
    const first = owned[picks[0]];
    const isCopy = cost.kind === 1;
    _icon.active = isCopy || first !== undefined;
    if (isCopy) _icon.$itemIconPrefab.setData({ id: cost.key, fixedStar: cost.star });
    else if (first) _icon.$itemIconPrefab.setItemId(first.id, first.idAlias);
    _race.active = !isCopy && !first && cost.key > 0;
    if (_race.active) Loader.loadSpriteFrame(`$bundleRes/public/preload/race/${cost.key}`, _race.$Sprite);
    _stars.active = !isCopy && !first;
    _stars.$starsPrefab.setStar(cost.star);
    _txtCount.$i18nLabel.init('6_reform_10030', [picks.length, cost.count]);
    _img_mask.active = _img_add.active = !picks.length;
  }

  _onTouchEnd(): void {
    if (!this.data) return;
    const { cost, type, idAlias } = this.data;
    if (!cardHelper.GetHeroReformNeedHeros(cost, idAlias).length) return TooltipText.i18nShow('6_reform_10047');
    openPopup('mainScene/prefabs/torvikPrefab/torvikReformSelHeroPrefab', { cost, type, idAlias });
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    torvikReformHeroItem: torvikReformHeroItem;
  }
}
