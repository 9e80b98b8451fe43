/*
 * Shows one chip in the picker's list and puts it on or takes it off. The list hands an offer to
 * show, which fills the icon, two attributes and two skills, and leaves the gain, arrows and
 * buttons to GearRow. GearRow's buttons come back through wear, which sends the request and, once
 * it is answered, tells the picker and the rest of the game. Touches on a skill or on the icon
 * open popups from the row's current data. The layout at the end supplies the numbered nodes that
 * the class looks up by name.
 */
import { toSnakeCase } from '../../data/attributes/attrKeys';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { touchArea } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, type Piece, picture, placed, text } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import type { AttrEntry } from '../../net/protocol';
import { cardChipHelper } from '../chips/cardChipHelper';
import type { ChipRecord } from '../chips/chipData';
import chipIcon from '../chips/chipIconPrefab';
import { attributeText } from '../pieces/attributeText';
import type { Offer } from './GearPicker';
import { GearRow } from './GearRow';
import { attributesLeft, gearRow } from './gearRowLayout';

/** A chip for the place. */
export class cardWearChipListItem extends GearRow<ChipRecord> {
  protected override show(offer: Offer<ChipRecord>): void {
    const { gear, hero, pos, isWorn } = offer;
    const { $ui } = this;
    $ui._icon.$chipIconPrefab.setData(gear);
    // Node names count from 1 and the arrays from 0; a chip with one skill passes undefined for
    // the second, which hides that box.
    for (const number of [1, 2]) {
      this.showAttribute(number, gear.attr[number - 1]);
      this.showSkill(number, gear.skill[number - 1]);
    }
    this.showChange(offer, '1_cardChipCompound_10005');
    // showChange would give a gain of 0 the colour of a loss, so the text is hidden then, as it is
    // for the worn chip measured against itself.
    $ui._txt_power.active = offer.gain !== 0;
    $ui._worn.active = isWorn;
    // The worn chip shows only the button for taking it off, so the two buttons below need no
    // reminder.
    if (isWorn) return;
    for (const button of [$ui._btn_wear, $ui._btn_best]) {
      const asked = { heroIdAlias: hero.idAlias, pos };
      button.$Reminder.refreshReminder(ReminderProfessionType.MainHeroChipByHeroIdAliasAndPos, asked);
    }
  }

  private showAttribute(number: number, entry: AttrEntry | undefined): void {
    const { Loader, PropertyMgr } = AppMain.Invoke;
    const attribute = this.$ui[`_attr${number}`];
    // Rows are used again for other chips, so this has to switch the node on as well as off.
    attribute.active = Boolean(entry);
    if (!entry) return;
    Loader.loadSpriteFrame(PropertyMgr.getPropertyIcon(toSnakeCase(entry.id)), this.$ui[`_attrIcon${number}`].$Sprite);
    this.$ui[`_txt_atr${number}`].$i18nLabel.showPlain(attributeText(entry));
  }

  private showSkill(number: number, skill: number | undefined): void {
    const { Chip, Config, Loader } = AppMain.Invoke;
    const { $ui } = this;
    $ui[`_btn_skill${number}`].active = Boolean(skill);
    // Without a skill the box is already hidden, and there is no icon or badge to look up.
    if (!skill) return;
    const icon = Config.getRowAttr('tactics_chip_skill', 'skill', skill, 'icon');
    const badge = `chipLv_Lv${Chip.GetItemSkillQuality(skill)}`;
    Loader.loadSpriteFrame(`$bundleRes/public/chipSkillIcon/${icon}`, $ui[`_skill${number}`].$Sprite);
    Loader.loadSpriteFrame(`$bundleRes/public/img/chipSkillIcon/${badge}`, $ui[`_badge${number}`].$Sprite);
    $ui[`_rare${number}`].active = Chip.GetRareByChipId(skill);
  }

  protected override wear(operation: 0 | 1): void {
    if (!this.data) return;
    // By the time of the answer the row may show another piece.
    const { onWorn } = this;
    const from = this.$ui._icon.toWorld();
    const { gear, hero, pos } = this.data;
    // gear, hero and pos were read before the request, so the answer still concerns the chip that
    // was tapped.
    cardChipHelper.wearChip(hero.idAlias, operation, [{ chipId: gear.idAlias, pos }], () => {
      // 0 puts the chip on and 1 takes it off; only a chip put on flies to its place, while the
      // events below go out for both.
      if (operation === 0) onWorn(gear.id, from);
      Event.emit(EventKeyEnum.drop_chip);
      Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateDataSelectHeroScollView', hero.idAlias);
    });
  }

  _onBtn_skill1TouchEnd(): void {
    this.explain(0);
  }

  _onBtn_skill2TouchEnd(): void {
    this.explain(1);
  }

  private explain(index: number): void {
    const skill = this.data?.gear.skill[index];
    // An absent skill is looked up as 0, and the popup opens only if a row is found.
    const row = AppMain.Invoke.Config.get('tactics_chip_skill')?.getRowFromColName('skill', skill ?? 0);
    if (row) openPopup('public/prefabs/cardChipTipPrefab', row);
  }

  _onBtn_iconTouchEnd(): void {
    if (!this.data) return;
    const { gear, hero, pos } = this.data;
    // The place is added to a copy, so that selectIndex doesn't end up on the unit's own record.
    const heroInfo = { ...hero, selectIndex: pos };
    openPopup('public/prefabs/cardChipDetailsPrefab', { chipData: { idAlias: gear.idAlias }, heroInfo });
  }
}

/**
 * The first attribute stands at 14 and the second at 60 from the top.
 */
const attribute = (index: number): Piece =>
  box(`_attr${index}`, { left: attributesLeft, top: 14 + (index - 1) * 46, width: 222, height: 30 }, [
    picture(`_attrIcon${index}`, '', { left: 0, width: 26, height: 26 }),
    text(`_txt_atr${index}`, { size: 20, bold: true, left: 34, right: 0 }),
  ]);

/**
 * The boxes stand at 344 and 404, 6 units apart. Their names also tie them to the touch methods,
 * so _btn_skill1 belongs to _onBtn_skill1TouchEnd.
 */
const skill = (index: number): Piece =>
  box(`_btn_skill${index}`, { left: 344 + (index - 1) * 60, top: 48, width: 54, height: 54, blocks: true }, [
    picture(`_skill${index}`, '', { width: 50, height: 50 }),
    picture(`_badge${index}`, '', { right: 0, bottom: 0, width: 22, height: 22 }),
    picture(`_rare${index}`, 'ui/icon/star', { left: 0, top: 0, width: 18, height: 18, color: '#ffb52e' }),
  ]);

/**
 * The touch area reaches from 6 to 106 and the icon from 12 to 100, so a tap just beside the icon
 * still counts.
 */
export default gearRow(cardWearChipListItem, [
  placed('_icon', chipIcon, { left: 12, width: 88, height: 88 }),
  touchArea('_btn_icon', { left: 6, width: 100, height: 100 }),
  attribute(1),
  attribute(2),
  skill(1),
  skill(2),
  text('_worn', { key: '1_cardChipCompound_10003', size: 18, weight: 600, color: color.cyan, right: 14, top: 14 }),
]);
