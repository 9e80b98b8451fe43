import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { DataThor } from '../../foundation/ui/DataThor';
import type { HeroRecord } from '../../units/HeroCalculator';
import type { EquipRecord } from '../equipData';
import { EQUIPSTRONGVIEW, type ForgeTab } from './EQUIPSTRONGVIEW';
import { levelCapOf } from './strengthening';

interface SlotData {
  herodata: HeroRecord;
  pos: number;
  selectPos: number;
  type: ForgeTab;
}

/** A place of the unit in the forge; on the recast tab it tells what can't be recast yet. */
export class equipBtnItemPrefab extends DataThor<SlotData> {
  static override readonly className: string = 'equipBtnItemPrefab';

  private equip: EquipRecord | undefined;

  protected override show({ herodata, pos, selectPos, type }: SlotData): void {
    const { equipData, heroData } = AppMain.Invoke;
    const { $ui } = this;
    this.equip = equipData.getMap(true)[heroData.getHeroWearEquipInfo(herodata, pos)?.idAlias ?? ''];
    const { equip } = this;
    $ui._itemIconPrefab.active = Boolean(equip);
    $ui._equip_lock.active = Boolean(equip?.lock);
    $ui._select1.active = Boolean(equip) && pos === selectPos;
    const reason = equip && type === EQUIPSTRONGVIEW.recast ? whyNotRecast(equip) : null;
    $ui._img2.active = reason !== null;
    if (reason) $ui._label.$i18nLabel.init(...reason);
    if (equip) $ui._itemIconPrefab.$itemIconPrefab.setItemId(equip.id, equip.idAlias);
  }

  _onTouchEnd(): void {
    if (!this.equip || this.$ui._img2.active) return;
    Event.emit(EventKeyEnum.TORVIK_EQUIP_STRONG_EQUIP_SELECT, 'equiplistclick', this.equip.idAlias);
  }
}

/** A language key with its parameters; null for a piece that can be recast. */
function whyNotRecast({ id, strong }: EquipRecord): [key: string, params: number[]] | null {
  const { Config } = AppMain.Invoke;
  const openLevel = Config.getRowAttr('equip_config', 'id', 1, 'recast_openlev') ?? 0;
  if (levelCapOf(Config, id) < openLevel) return ['2_10119', []];
  return strong < openLevel ? ['2_10118', [openLevel]] : null;
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    equipBtnItemPrefab: equipBtnItemPrefab;
  }
}
