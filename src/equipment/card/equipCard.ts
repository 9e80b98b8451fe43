/*
 * Shows one piece of equipment and lets its owner lock it. `show` fills the head and hands the
 * rest to `showAttributes` and `showSkill`, which also read the game's tables to learn what this
 * kind of piece can have. After a change of the lock, `readAgain` fetches the record by its
 * `idAlias` and sends it through `setData`. The layout at the end names the nodes that these
 * methods look up in `$ui`.
 */
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { figure } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { column, type Piece, picture, placed, row, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import itemIcon from '../../home/items/itemIconPrefab';
import { cardHelper } from '../../units/cardHelper';
import type { EquipRecord } from '../equipData';
import { followBag } from '../pieces/followBag';
import traitCard from '../pieces/traitCard';
import { turnToFront } from '../pieces/turnToFront';
import equipPropertyItem from './equipPropertyItemPrefab';
import { lockButton } from './lockButton';

interface CardData {
  equip: EquipRecord;
  /** Whose needs its power is weighed for; none in particular without. */
  hero?: { id: number } | null;
  /** What stands for attributes and a trait that aren't open yet; the level alone unless told otherwise. */
  closed?: { attribute: string; trait: string; level: string };
}

/** All that a piece of equipment has, and the lock that keeps it from being used up. */
export class equipCard extends DataThor<CardData> {
  /** Somebody else's can't be locked. */
  isForeign = false;
  /**
   * The `idAlias` shown last, by which `show` tells an update of the same piece from a change to
   * another.
   */
  private shown = '';

  override start(): void {
    super.start();
    followBag(this.readAgain, this);
  }

  /** What the store has now; a piece that is gone stands as it was. */
  private readAgain(): void {
    const equip = AppMain.Invoke.equipData.getDataByIdAlias(this.data?.equip.idAlias ?? '');
    // Only the record is replaced; `hero` and `closed` stay as the caller gave them.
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
    // For the same piece the new score is set as a value; for another one the figure jumps, as the
    // two scores have nothing to do with each other.
    if (this.shown === idAlias) power.value = score;
    else {
      power.jumpTo(score);
      turnToFront($ui._itemIconPrefab1);
    }
    this.shown = idAlias;
    // One of the two buttons is active, by the state of the lock, and neither on a foreign piece.
    // `isForeign` is read here, so it has to be set before the data.
    $ui._btn_lock.active = !this.isForeign && Boolean(lock);
    $ui._btn_unlock.active = !this.isForeign && !lock;
    this.showAttributes(equip);
    this.showSkill(equip);
  }

  private showAttributes({ id, attr = [], randomAttr }: EquipRecord): void {
    const { Bag, Config } = AppMain.Invoke;
    const { $ui } = this;
    const { closed } = this.content;
    // How many attributes of each sort this kind of piece has, open or not.
    const { first_num, second_num } = Bag.GetEquipAllNumById(id);
    const settings = Config.get('equip_config')?.getRowFromColName('id', 1);
    // Without settings these are undefined, and the row falls back to its own default of 0.
    const limits = [settings?.first_attr_limit, settings?.second_attr_limit];
    const row = (number: number) => $ui[`_property_node${number}`].$equipPropertyItemPrefab;
    // Index 0 fills rows 1 and 3, index 1 rows 2 and 4. With a `second_num` of 1, row 3 shows and
    // row 4 hides; if `randomAttr` has no entry for row 3 yet, it shows the text for a closed one
    // with its limit.
    for (const index of [0, 1]) {
      row(index + 1).setData(attr[index], first_num > index);
      row(index + 3).setData(randomAttr[index], second_num > index, limits[index], closed?.attribute, closed?.level);
    }
    $ui._title_node2.active = second_num > 0;
  }

  /**
   * Only the first skill of the list is shown. Whether the trait appears depends on the kind of
   * piece, not on that skill: a missing one leaves the node visible with the text in `instead`.
   */
  private showSkill({ id, skill: [skill] }: EquipRecord): void {
    const { Bag, Config } = AppMain.Invoke;
    const { _skill_node, _skillCaption } = this.$ui;
    _skill_node.active = _skillCaption.active = Bag.GetEquipAllNumById(id).skill_group > 0;
    const limit = Config.getRowAttr('equip_config', 'id', 1, 'skill_limit') ?? 0;
    const { trait: instead = '2_10122', level: insteadBelow } = this.content.closed ?? {};
    _skill_node.$traitCard.setData({ skill, kind: 'equip', instead, insteadBelow, params: [limit] });
  }

  _onBtn_lockTouchEnd(): void {
    this.toggleLock();
  }

  _onBtn_unlockTouchEnd(): void {
    this.toggleLock();
  }

  /**
   * Both buttons end here, as `lockEquip` is told only which piece is meant and not which state is
   * wanted.
   */
  private toggleLock(): void {
    if (this.data) cardHelper.lockEquip(this.data.equip.idAlias, () => this.tellOfLock());
  }

  @isComponentValid
  private tellOfLock(): void {
    // The card takes over the new record before others hear of the change.
    this.readAgain();
    Event.emit(EventKeyEnum.TORVIKUPDATEUPDATEEQUIP, 'updateEquipInfomation');
  }
}

const headHeight = 132;

/** Fills its place; its rows are `width` wide. */
export const equipCardOf = (width: number): Piece => {
  // `showAttributes` puts the same number into the name when it looks for the row.
  const property = (number: number): Piece => placed(`_property_node${number}`, equipPropertyItem, { width });
  const caption = (name: string, key: string): Piece =>
    text(name, { key, width, size: 16, weight: 600, height: 24, align: 'left', color: color.dim });
  return screen(equipCard, [
    picture('_bg', '', { left: 1, right: 1, top: 1, height: headHeight }),
    placed('_itemIconPrefab1', itemIcon, { left: 20, top: 16 }),
    text('_equip_name', {
      left: 134,
      right: 62,
      top: 14,
      height: 56,
      size: 24,
      bold: true,
      flow: 'fit',
      align: 'left',
    }),
    row('power', { left: 134, width: 220, top: 78, height: 40, gap: 10 }, [
      text('word', { key: '2_10111', size: 17, weight: 600 }),
      figure('_equip_combat', { size: 30 }),
    ]),
    ...lockButton({ right: 12, top: 14 }),
    column('_equipProperty', { top: headHeight + 12, width, height: 400, gap: 6, justify: 'start' }, [
      property(1),
      property(2),
      caption('_title_node2', '2_10059'),
      property(3),
      property(4),
      caption('_skillCaption', '2_10123'),
      placed('_skill_node', traitCard, { width }),
    ]),
  ]);
};

/**
 * For the type checker only: it makes the component's name known to the engine's types.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    equipCard: equipCard;
  }
}
