/*
 * Shows one equipment in the picker's list and carries out what the player does with it. An offer
 * brings the piece and the unit together; show fills the row from it, wear sends the request and
 * spreads the news after the answer, and a touch on the icon opens the details. The layout at the
 * end places the row's own pieces inside the frame that gearRow provides.
 */
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { touchArea } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { type Piece, picture, placed, text } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import itemIcon from '../../home/items/itemIconPrefab';
import { cardHelper } from '../../units/cardHelper';
import type { EquipRecord } from '../equipData';
import { attributeText } from '../pieces/attributeText';
import type { Offer } from './GearPicker';
import { GearRow } from './GearRow';
import { attributesLeft, gearRow } from './gearRowLayout';

/** An equipment that fits the place. */
export class torvikEquipItem extends GearRow<EquipRecord> {
  protected override show(offer: Offer<EquipRecord>): void {
    const { id, idAlias, attr = [], randomAttr, skill, lock } = offer.gear;
    const { $ui } = this;
    $ui._itemIconPrefab.$itemIconPrefab.setItemId(id, idAlias);
    $ui._lock.active = Boolean(lock);
    // A piece may have fewer than two attributes: a missing entry becomes an empty text, which
    // also clears what the row showed before.
    $ui._txt_atr.$i18nLabel.showPlain(attributeText(attr[0]));
    $ui._txt_atr2.$i18nLabel.showPlain(attributeText(attr[1]));
    $ui._txt_satr.$i18nLabel.showPlain(attributeText(randomAttr[0]));
    $ui._txt_satr2.$i18nLabel.showPlain(attributeText(randomAttr[1]));
    // Set both ways, since a row that showed a piece with a skill may now show one without. Only
    // the first skill gets an icon.
    $ui._img_skill.active = skill.length > 0;
    if (skill.length) {
      const icon = AppMain.Invoke.Config.getRowAttr('equip_skill_desc', 'id', skill[0], 'icon');
      AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/equipSkillIcon/${icon}`, $ui._img_skill.$Sprite);
    }
    this.showChange(offer, '6_torvik_10027');
  }

  protected override wear(operation: 0 | 1): void {
    if (!this.data) return;
    // By the time of the answer the row may show another piece.
    const { onWorn } = this;
    // Taken before the request, while the row still shows this piece at this spot; onWorn gets it
    // after the answer.
    const from = this.$ui._itemIconPrefab.toWorld();
    const { gear, hero } = this.data;
    // idAlias names the single piece and the single unit, where id is only the kind that the
    // tables know. That is why the request takes idAlias and onWorn takes id.
    cardHelper.wearEquip(hero.idAlias, operation, [gear.idAlias], () => {
      // Only operation 0 reports a worn piece; both operations tell the other views to refresh.
      if (operation === 0) onWorn(gear.id, from);
      Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateDataSelectHeroScollView', hero.idAlias);
      Event.emit(EventKeyEnum.TORVIKUPDATEUPDATEEQUIP, 'updateResetEquipShowUI', hero.idAlias);
    });
  }

  _onBtn_iconTouchEnd(): void {
    if (!this.data) return;
    const { gear, hero } = this.data;
    openPopup('mainScene/prefabs/CardDetails/cardEquip/equip_details', { info: hero, equipdata: gear, type: 3 });
  }
}

const left = attributesLeft;
/**
 * Reaches from 116 to 604 - 212 = 392, so a long text ends 18 before the skill picture, which
 * starts at 604 - 148 - 46 = 410.
 */
const secondary = (name: string, top: number): Piece =>
  text(name, { size: 16, color: color.dim, left, right: 212, top });

/**
 * The first attribute ends at 116 + 116 = 232 and the second starts at 116 + 122 = 238. The skill
 * picture ends at 456, 14 before the button at 470.
 */
export default gearRow(torvikEquipItem, [
  placed('_itemIconPrefab', itemIcon, { left: 12, width: 88, height: 88 }),
  picture('_lock', 'ui/lock', { left: 16, top: 16, width: 18, height: 18 }),
  touchArea('_btn_icon', { left: 6, width: 100, height: 100 }),
  text('_txt_atr', { size: 20, bold: true, left, width: 116, top: 16 }),
  text('_txt_atr2', { size: 20, bold: true, left: left + 122, width: 170, top: 16 }),
  secondary('_txt_satr', 48),
  secondary('_txt_satr2', 74),
  picture('_img_skill', '', { right: 148, top: 50, width: 46, height: 46 }),
]);
