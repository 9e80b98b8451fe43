import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { cardHelper } from '../../units/cardHelper';
import type { EquipRecord } from '../equipData';
import { followBag } from '../pieces/followBag';
import { turnIn } from '../pieces/turnIn';

export interface CardData {
  equip: EquipRecord;
  /** Whose needs its power is weighed for; none in particular without. */
  hero?: { id: number } | null;
}

/** All that a piece of equipment has, and the lock that keeps it from being used up. */
export class equipCard extends DataThor<CardData> {
  static override readonly className: string = 'equipCard';

  /** Somebody else's can't be locked. */
  isForeign = false;
  private shown = '';

  override start(): void {
    super.start();
    followBag(this.readAgain, this);
  }

  /** What the store has now; a piece that is gone stands as it was. */
  private readAgain(): void {
    const equip = AppMain.Invoke.equipData.getDataByIdAlias(this.data?.equip.idAlias ?? '');
    if (equip && !this.isForeign) this.setData({ ...this.data, equip });
  }

  protected override show({ equip, hero = null }: CardData): void {
    const { Bag, Loader, equipData } = AppMain.Invoke;
    const { $ui } = this;
    const { id, idAlias, lock, attr = [] } = equip;
    Loader.loadSpriteFrame(`$bundleRes/public/itemInfoColorBg/${Bag.GetColorById(id)}`, $ui._bg.$Sprite);
    $ui._equip_name.$i18nLabel.init(Bag.GetNameById(id));
    $ui._equip_name.$Label.color = Bag.GetColorValueById(id, true);
    $ui._itemIconPrefab1.$itemIconPrefab.setItemId(id, idAlias);
    const power = $ui._equip_combat.$UpdateLabelValue;
    const score = equipData.getDataByEquipData(equip, attr, hero);
    if (this.shown === idAlias) power.value = score;
    else {
      power.jumpTo(score);
      turnIn($ui._itemIconPrefab1);
    }
    this.shown = idAlias;
    $ui._btn_lock.active = !this.isForeign && Boolean(lock);
    $ui._btn_unlock.active = !this.isForeign && !lock;
    this.showAttributes(equip);
    this.showSkill(equip);
  }

  private showAttributes({ id, attr = [], randomAttr }: EquipRecord): void {
    const { Bag, Config } = AppMain.Invoke;
    const { $ui } = this;
    const { first_num, second_num } = Bag.GetEquipAllNumById(id);
    const settings = Config.get('equip_config')?.getRowFromColName('id', 1);
    const limits = [settings?.getValFromColName('first_attr_limit'), settings?.getValFromColName('second_attr_limit')];
    const row = (number: number) => $ui[`_property_node${number}`].$equipPropertyItemPrefab;
    for (const index of [0, 1]) {
      row(index + 1).setData(attr[index], first_num > index);
      row(index + 3).setData(randomAttr[index], second_num > index, limits[index]);
    }
    $ui._title_node2.active = second_num > 0;
  }

  private showSkill({ id, skill: [skill] }: EquipRecord): void {
    const { Bag, Config } = AppMain.Invoke;
    const { _skill_node, _skillCaption } = this.$ui;
    _skill_node.active = _skillCaption.active = Bag.GetEquipAllNumById(id).skill_group > 0;
    const limit = Config.getRowAttr('equip_config', 'id', 1, 'skill_limit') ?? 0;
    _skill_node.$traitCard.setData({ skill, kind: 'equip', instead: '2_10122', params: [limit] });
  }

  _onBtn_lockTouchEnd(): void {
    this.toggleLock();
  }

  _onBtn_unlockTouchEnd(): void {
    this.toggleLock();
  }

  private toggleLock(): void {
    if (this.data) cardHelper.lockEquip(this.data.equip.idAlias, () => this.tellOfLock());
  }

  @isComponentValid
  private tellOfLock(): void {
    this.readAgain();
    Event.emit(EventKeyEnum.TORVIKUPDATEUPDATEEQUIP, 'updateEquipInfomation');
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    equipCard: equipCard;
  }
}
