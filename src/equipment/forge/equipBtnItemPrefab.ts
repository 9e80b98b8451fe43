/*
 * Shows the equipment that a unit wears at one position and announces it when it is tapped. Each
 * show looks up the worn piece and keeps it, so that a later touch acts on the piece on display.
 * On the recast tab a piece that doesn't qualify gets a cover with the reason, and the same cover
 * blocks the touch.
 */
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { fill, framed, has, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIcon from '../../home/items/itemIconPrefab';
import type { HeroRecord } from '../../units/power/HeroCalculator';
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
  /**
   * Undefined for an empty place, which then ignores touches.
   */
  private equip: EquipRecord | undefined;

  protected override show({ herodata, pos, selectPos, type }: SlotData): void {
    const { equipData, heroData } = AppMain.Invoke;
    const { $ui } = this;
    // The worn info gives just the key; the record with its lock and level comes from the map of
    // equipData.
    this.equip = equipData.getMap(true)[heroData.getHeroWearEquipInfo(herodata, pos)?.idAlias ?? ''];
    const { equip } = this;
    $ui._itemIconPrefab.active = Boolean(equip);
    $ui._equip_lock.active = Boolean(equip?.lock);
    // An empty place gets no frame, even when its position is the selected one.
    $ui._select1.active = Boolean(equip) && pos === selectPos;
    const reason = equip && type === EQUIPSTRONGVIEW.recast ? whyNotRecast(equip) : null;
    $ui._img2.active = reason !== null;
    if (reason) $ui._label.$i18nLabel.init(...reason);
    if (equip) $ui._itemIconPrefab.$itemIconPrefab.setItemId(equip.id, equip.idAlias);
  }

  _onTouchEnd(): void {
    // The cover is active just when show found a reason, so its state serves as the flag for a
    // blocked place.
    if (!this.equip || this.$ui._img2.active) return;
    Event.emit(EventKeyEnum.TORVIK_EQUIP_STRONG_EQUIP_SELECT, 'equiplistclick', this.equip.idAlias);
  }
}

/** A language key with its parameters; null for a piece that can be recast. */
function whyNotRecast({ id, strong }: EquipRecord): [key: string, params: number[]] | null {
  const { Config } = AppMain.Invoke;
  const openLevel = Config.getRowAttr('equip_config', 'id', 1, 'recast_openlev') ?? 0;
  // The cap is checked first, because strengthening can't help a piece that ends below the opening
  // level. With an opening level of 30, a cap of 20 answers 2_10119; a cap of 40 at level 25
  // answers 2_10118 with 30.
  if (levelCapOf(Config, id) < openLevel) return ['2_10119', []];
  return strong < openLevel ? ['2_10118', [openLevel]] : null;
}

const size = 92;

export default widget(
  equipBtnItemPrefab,
  size,
  size,
  [
    framed('ground', 'ui/panel', whole),
    framed('_select1', 'ui/cellOn', { left: -4, right: -4, top: -4, bottom: -4 }),
    placed('_itemIconPrefab', itemIcon, { width: size, height: size }),
    picture('_equip_lock', 'ui/lock', { left: 5, top: 5, width: 20, height: 20 }),
    fill('_img2', color.ink, { ...whole, opacity: 210 }, [
      text('_label', { size: 16, left: 4, right: 4, height: 84, flow: 'fit', align: 'center', color: color.dim }),
    ]),
  ],
  { with: has(Button) },
);

/**
 * Declaration merging: it makes the component's name known to the type checker and adds nothing at
 * run time.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    equipBtnItemPrefab: equipBtnItemPrefab;
  }
}
