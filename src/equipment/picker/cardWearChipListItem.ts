import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { touchArea } from '../../foundation/layout/controls';
import { box, type Piece, picture, placed } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { cardChipHelper } from '../chips/cardChipHelper';
import type { ChipRecord } from '../chips/chipData';
import chipIcon from '../chips/chipIconPrefab';
import { attributeText } from '../pieces/attributeText';
import type { Offer } from './GearPicker';
import { GearRow } from './GearRow';
import { belowFirst, gearRow } from './gearRowLayout';

/** A chip for the place. */
export class cardWearChipListItem extends GearRow<ChipRecord> {
  protected override show(offer: Offer<ChipRecord>): void {
    const { gear, hero, pos, isWorn } = offer;
    const { $ui } = this;
    $ui._icon.$chipIconPrefab.setData(gear);
    $ui._txt_atr.$i18nLabel.showPlain(attributeText(gear.attr[0]));
    $ui._txt_atr2.$i18nLabel.showPlain(attributeText(gear.attr[1]));
    for (const number of [1, 2]) this.showSkill(number, gear.skill[number - 1]);
    this.showChange(offer, '1_cardChipCompound_10005');
    if (isWorn) return;
    for (const button of [$ui._btn_wear, $ui._btn_best]) {
      const asked = { heroIdAlias: hero.idAlias, pos };
      button.$Reminder.refreshReminder(ReminderProfessionType.MainHeroChipByHeroIdAliasAndPos, asked);
    }
  }

  private showSkill(number: number, skill: number | undefined): void {
    const { Chip, Config, Loader } = AppMain.Invoke;
    const { $ui } = this;
    $ui[`_btn_skill${number}`].active = Boolean(skill);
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
    cardChipHelper.wearChip(hero.idAlias, operation, [{ chipId: gear.idAlias, pos }], () => {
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
    const row = AppMain.Invoke.Config.get('tactics_chip_skill')?.getRowFromColName('skill', skill ?? 0);
    if (row) openPopup('public/prefabs/cardChipTipPrefab', row);
  }

  _onBtn_iconTouchEnd(): void {
    if (!this.data) return;
    const { gear, hero, pos } = this.data;
    const heroInfo = { ...hero, selectIndex: pos };
    openPopup('public/prefabs/cardChipDetailsPrefab', { chipData: { idAlias: gear.idAlias }, heroInfo });
  }
}

const skill = (index: number): Piece =>
  box(`_btn_skill${index}`, { left: 344 + (index - 1) * 60, top: 48, width: 54, height: 54, blocks: true }, [
    picture(`_skill${index}`, '', { width: 50, height: 50 }),
    picture(`_badge${index}`, '', { right: 0, bottom: 0, width: 22, height: 22 }),
    picture(`_rare${index}`, 'ui/icon/star', { left: 0, top: 0, width: 18, height: 18, color: '#ffb52e' }),
  ]);

export default gearRow(
  cardWearChipListItem,
  placed('_icon', chipIcon, { left: 6, scale: 0.88 }),
  [skill(1), skill(2)],
  [touchArea('_btn_icon', { left: 6, width: 100, height: 100 })],
  belowFirst,
);
