/*
 * Fills the popup that shows a unit without letting the player change it. show writes portrait,
 * level, skills, equipment and attributes from the data it is given, then has showChip settle each
 * chip place. The chip methods read this.data again later, so that a touch on a chip place uses
 * the same rules for locked, filled and empty as the drawing did.
 */
import { range } from 'es-toolkit';
import { chipPlaceNeeds, isChipPlaceOpen } from '../../equipment/chipPlaces';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { inThousands } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/fillRows';
import skill from '../../units/skill/skillPrefab.layout';
import type { UnitCard } from './unitCard';

const preload = '$bundleRes/public/preload/';
/** Chip details without anything to do. */
const foreign = 5;

/** A unit that can only be looked at: of the run, or of somebody else. */
export class DimensionWarCardInfo extends DataThor<UnitCard & { selectIndex?: number }> {
  static override readonly className: string = 'DimensionWarCardInfo';

  /**
   * attr and wearEquipMap may be missing; the empty defaults then leave all six equipment places
   * hidden and still list the attributes.
   */
  protected override show({ id, star, level, syncLevel, combat, attr = {}, wearEquipMap = {} }: UnitCard): void {
    const { Card, Config, Loader, PropertyMgr } = AppMain.Invoke;
    const { $ui } = this;
    const quality = Card.GetHeroColoreByStar(star);
    Loader.loadSpriteFrame(`${preload}common_frame/item_${quality}`, $ui._frame.$Sprite);
    Loader.loadSpriteFrame(
      `$bundleRes/public/heroHead/${Config.getRowAttr('hero', 'id', id, 'head')}`,
      $ui._head.$Sprite,
    );
    Loader.loadSpriteFrame(`${preload}cardProperty/race${Card.GetRaceById(id)}`, $ui._camp.$Sprite);
    Loader.loadSpriteFrame(`${preload}job/${Card.GetJobById(id)}`, $ui._job.$Sprite);
    $ui._labName.$i18nLabel.init(Card.GetNameById(id));
    // A syncLevel above 0 replaces the unit's own level and is coloured to tell the two apart; 0
    // falls back to level.
    $ui._labLevel.$Label.string = `Lv.${syncLevel || level}`;
    $ui._labLevel.$Label.color = syncLevel ? color.synced : '#ffffff';
    $ui._stars.$starsPrefab.setStar(star);
    $ui._labPower.$Label.string = inThousands(Math.floor(combat));
    // A row gets the unit and the position of the skill in its list, not the skill's id. Both
    // levels go along unmerged.
    const skills = Card.GetHeroSkillArryById(id).map((_, index) => ({
      ...{ index, heroID: id, hero_level: level, sync_level: syncLevel },
    }));
    fillRows($ui._skills, skill, skills);
    const equipment = Object.values(wearEquipMap);
    for (const slot of range(1, 7)) {
      // Equipment is matched by its pos, not by its key in the map. Number() lets pos be "3" as
      // well as 3.
      const worn = equipment.find(({ pos }) => Number(pos) === slot);
      // Set both ways, so that showing another unit hides an icon left over from the one before.
      $ui[`_item${slot}`].active = Boolean(worn);
      if (worn) $ui[`_item${slot}`].$itemIconPrefab.setData({ id: worn.id, idAlias: worn.idAlias });
    }
    for (const place of [0, 1]) this.showChip(place);
    const keys = Object.keys(PropertyMgr.propertyShowData);
    // Each row carries the whole attr together with its own key, and the rows follow the key order
    // of propertyShowData.
    $ui._attributes.$ScrollViewE.initScrollview(
      keys.map((key) => ({ key, attr })),
      'DimensionWarInfoItem',
    );
  }

  // ---- chips

  private isOpen(place: number): boolean {
    // The higher of the two levels counts: with level 80 and syncLevel 120 the place is judged at
    // 120.
    const { level, syncLevel, star } = this.data!;
    return isChipPlaceOpen(AppMain.Invoke.Config, place, { level: Math.max(level, syncLevel), star });
  }

  private chipAt(place: number) {
    return Object.values(this.data!.wearChipMap ?? {}).find(({ pos }) => Number(pos) === place);
  }

  /**
   * The lock is tested first, so a chip in a place that isn't open stays hidden behind it.
   */
  private showChip(place: number): void {
    const icon = this.$ui[`_chipIcon${place}`].$chipIconPrefab;
    const chip = this.chipAt(place);
    if (!this.isOpen(place)) icon.setLockChip();
    else if (chip) icon.setData(chip as never);
    else icon.setAddIcon();
  }

  private openChip(place: number): void {
    // A locked place only explains what it needs. Text keys count from 1, so place 0 shows
    // "chipunlockdesc1".
    if (!this.isOpen(place)) {
      return TooltipText.i18nShow(`chipunlockdesc${place + 1}`, chipPlaceNeeds(AppMain.Invoke.Config, place));
    }
    // Has to be set before the popup opens, because this same object is handed over as heroInfo.
    // An open place without a chip does nothing more.
    this.data!.selectIndex = place;
    const chipData = this.chipAt(place);
    if (chipData)
      openPopup('public/prefabs/cardChipDetailsPrefab', { chipData, heroInfo: this.data, userType: foreign });
  }

  _onChip0TouchEnd(): void {
    this.openChip(0);
  }

  _onChip1TouchEnd(): void {
    this.openChip(1);
  }
}
