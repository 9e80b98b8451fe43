/*
 * Shows a unit's card for looking only: head, level, stars, power, skills, equipment, chips and
 * attributes. `show` fills it all from one `UnitCard`, and what is worn is found by its `pos`, not
 * by its order. The chip places are the one part that answers a tap: a closed place explains what
 * it needs, a filled one opens the chip's details. Drawing and tapping both go through `isOpen`
 * and `chipAt`, so they agree on the state of a place.
 */
import { range } from 'es-toolkit';
import { Button } from '../../../engine/ui/Button';
import chip from '../../../equipment/chips/chipIconPrefab';
import { chipPlaceNeeds, isChipPlaceOpen } from '../../../equipment/chips/chipPlaces';
import { AppMain } from '../../../foundation/AppMain';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { list, popup } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, framed, has, picture, placed, row, screen, text, whole, widget } from '../../../foundation/layout/pieces';
import { openPopup } from '../../../foundation/loader/openPopup';
import { DataThor } from '../../../foundation/ui/DataThor';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import itemIcon from '../../../home/items/itemIconPrefab';
import { starRow } from '../../../units/pieces/starRow';
import skill from '../../../units/skill/skillPrefab';
import { DimensionWarInfoItem } from './DimensionWarInfoItem';
import type { UnitCard } from './unitCard';

const preload = '$bundleRes/public/preload/';
/** Chip details without anything to do. */
const foreign = 5;

/** A unit that can only be looked at: of the run, or of somebody else. */
export class DimensionWarCardInfo extends DataThor<UnitCard & { selectIndex?: number }> {
  /**
   * Missing attributes or equipment become empty maps, so a unit without them shows zeros and
   * empty wells.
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
    // A synced level replaces the unit's own and has its own colour; 0 means not synced. Level 40
    // synced to 120 reads Lv.120.
    $ui._labLevel.$Label.string = `Lv.${syncLevel || level}`;
    $ui._labLevel.$Label.color = syncLevel ? color.synced : '#ffffff';
    $ui._stars.$starsPrefab.setStar(star);
    $ui._labPower.$Label.string = Math.floor(combat);
    // Only the number of skills counts here: each cell gets the hero and a position and no skill
    // id.
    const skills = Card.GetHeroSkillArryById(id).map((_, index) => ({
      index,
      heroID: id,
      hero_level: level,
      sync_level: syncLevel,
    }));
    fillRows($ui._skills, skill, skills);
    // Works for a list and for a record alike, since the keys are not used.
    const equipment = Object.values(wearEquipMap);
    // The end is left out, so this runs over slots 1 to 6, the same as the wells in the layout.
    // `Number` also matches a `pos` that arrives as text.
    for (const slot of range(1, 7)) {
      const worn = equipment.find(({ pos }) => Number(pos) === slot);
      // Switching the icon off matters when another unit was shown before, whose item would
      // otherwise remain.
      $ui[`_item${slot}`].active = Boolean(worn);
      if (worn) $ui[`_item${slot}`].$itemIconPrefab.setData({ id: worn.id, fixedStrong: worn.strong ?? 0 });
    }
    // Chip places count from 0, unlike the equipment slots.
    for (const place of [0, 1]) this.showChip(place);
    // The rows come from the table of shown properties and not from the unit, so the list has the
    // same rows for everybody.
    const keys = Object.keys(PropertyMgr.propertyShowData);
    $ui._attributes.$ScrollViewE.initScrollview(
      keys.map((key) => ({ key, attr })),
      'DimensionWarInfoItem',
    );
  }

  // ---- chips

  private isOpen(place: number): boolean {
    // The higher of both levels counts: a unit of level 40 synced to 120 is measured as 120.
    const { level, syncLevel, star } = this.content;
    return isChipPlaceOpen(AppMain.Invoke.Config, place, { level: Math.max(level, syncLevel), star });
  }

  /**
   * Gives undefined for an empty place or a unit without chips.
   */
  private chipAt(place: number) {
    return Object.values(this.content.wearChipMap ?? {}).find(({ pos }) => Number(pos) === place);
  }

  /**
   * The lock is tested first, so a closed place looks locked even if a chip is recorded for it.
   */
  private showChip(place: number): void {
    const icon = this.$ui[`_chipIcon${place}`].$chipIconPrefab;
    const chip = this.chipAt(place);
    if (!this.isOpen(place)) icon.setLockChip();
    else if (chip) icon.setData(chip);
    else icon.setAddIcon();
  }

  /**
   * An open place without a chip does nothing visible, as there is nothing to look at and nothing
   * can be put in.
   */
  private openChip(place: number): void {
    if (!this.isOpen(place)) {
      // The language keys count from 1: place 0 uses `chipunlockdesc1`.
      return TooltipText.i18nShow(`chipunlockdesc${place + 1}`, chipPlaceNeeds(AppMain.Invoke.Config, place));
    }
    // Set before the details open, and for an empty place as well.
    this.content.selectIndex = place;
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

const caption = (name: string, key: string, top: number) =>
  text(name, { key, left: 0, top, width: 200, size: 17, weight: 600, color: color.dim });

/**
 * A row of the attribute list. Its two label names are the ones that `DimensionWarInfoItem` fills.
 */
const attribute = widget(DimensionWarInfoItem, 396, 36, [
  framed('ground', 'ui/row', whole),
  text('_labName', { left: 14, width: 240, size: 17, color: color.dim }),
  text('_labValue', { right: 14, width: 120, size: 18, bold: true }),
]);

/**
 * `show` and `showChip` put names together from a number, such as `_item1` to `_item6` or
 * `_chipIcon0`. The ranges here and there must change together, or a lookup finds no node.
 */
export default screen(DimensionWarCardInfo, [
  popup('2_10222', { width: 960, height: 580 }, [
    box('unit', { left: 0, top: 0, width: 490, height: 100 }, [
      picture('_frame', '', { left: 0, width: 98, height: 98 }),
      picture('_head', '', { left: 4, width: 90, height: 90 }),
      text('_labName', { left: 114, width: 250, top: 0, size: 25, bold: true }),
      text('_labLevel', { right: 0, width: 110, top: 2, size: 20, weight: 600 }),
      placed('_stars', starRow(24), { left: 114, top: 36 }),
      picture('_camp', '', { left: 246, top: 34, width: 28, height: 28 }),
      picture('_job', '', { left: 280, top: 34, width: 28, height: 28 }),
      row('power', { left: 114, bottom: 2, width: 370, height: 28, gap: 10 }, [
        text('caption', { key: '4_reinforce2', size: 18, color: color.dim }),
        text('_labPower', { size: 22, bold: true }),
      ]),
    ]),
    caption('skills', '2_10223', 116),
    row('_skills', { left: 0, top: 142, width: 490, height: 64, gap: 12 }),
    caption('equips', '2_10224', 222),
    row(
      'equipment',
      { left: 0, top: 248, width: 490, height: 74, gap: 8 },
      range(1, 7).map((slot) =>
        framed(`_equip${slot}`, 'ui/well', { width: 74, height: 74 }, [
          placed(`_item${slot}`, itemIcon, { width: 74, height: 74 }),
        ]),
      ),
    ),
    caption('chips', '2_10225', 338),
    row(
      'places',
      { left: 0, top: 364, width: 490, height: 80, gap: 12 },
      [0, 1].map((slot) =>
        box(`_chip${slot}`, { width: 80, height: 80, with: has(Button) }, [
          placed(`_chipIcon${slot}`, chip, { width: 80, height: 80 }),
        ]),
      ),
    ),
    list('_attributes', { right: 0, top: 0, bottom: 0, width: 396, cell: attribute, gap: 5 }),
  ]),
]);
