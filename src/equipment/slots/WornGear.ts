/*
 * Draws the equipment and chips of the selected unit and answers the touches on them. Subclasses
 * set selectHeroInfo, call showGear and decide what opens for a place; without a unit, drawing and
 * touches do nothing. Putting on or taking off everything goes through wear, which sends the
 * request and announces the change once it is answered.
 */
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { Thor } from '../../foundation/ui/Thor';
import { cardHelper } from '../../units/cardHelper';
import type { HeroRecord } from '../../units/power/HeroCalculator';
import { chipPlaceNeeds, isChipPlaceOpen } from '../chips/chipPlaces';

/**
 * Equipment places count from 1, as their nodes do.
 */
const places = [1, 2, 3, 4, 5, 6];
/**
 * Chip places count from 0, but their nodes from 1: place 0 is drawn in _chip1.
 */
const chipPlaces = [0, 1];

/** What a unit wears stands around it: six pieces of equipment and two chips, with the buttons for all at once. */
export abstract class WornGear extends Thor {
  protected selectHeroInfo: HeroRecord | null = null;

  protected abstract openEquip(hero: HeroRecord, pos: number): void;
  /** The place is open. */
  protected abstract openChip(hero: HeroRecord, pos: number): void;

  protected showGear(): void {
    const hero = this.selectHeroInfo;
    if (!hero) return;
    for (const pos of places) this.showEquip(hero, pos);
    for (const pos of chipPlaces) this.showChip(hero, pos);
    this.showDots();
  }

  /**
   * The higher of the two levels counts: level 40 with a syncLevel of 120 is judged as 120.
   */
  protected isChipOpen({ level, syncLevel, star }: HeroRecord, pos: number): boolean {
    return isChipPlaceOpen(AppMain.Invoke.Config, pos, { level: Math.max(level, syncLevel), star });
  }

  private showEquip(hero: HeroRecord, pos: number): void {
    const { equipData, heroData } = AppMain.Invoke;
    // The unit's record only tells which piece it is; the piece itself, with its lock, comes from
    // the map. One that the map doesn't hold is drawn as an empty place.
    const worn = equipData.getMap(true)[heroData.getHeroWearEquipInfo(hero, pos)?.idAlias ?? ''];
    this.$ui[`_empty${pos}`].active = !worn;
    this.$ui[`_lock${pos}`].active = Boolean(worn?.lock);
    const icon = this.$ui[`_icon${pos}`];
    icon.active = Boolean(worn);
    if (worn) icon.$itemIconPrefab.setItemId(worn.id, worn.idAlias);
  }

  private showChip(hero: HeroRecord, pos: number): void {
    const { chipData, heroData } = AppMain.Invoke;
    const worn = chipData.getMap(true)[heroData.getHeroWearChipInfo(hero, pos)?.idAlias ?? ''];
    const icon = this.$ui[`_chip${pos + 1}`].$chipIconPrefab;
    // Asked first, so a closed place shows its lock whatever else is known about it.
    if (!this.isChipOpen(hero, pos)) icon.setLockChip();
    else if (worn) icon.setData(worn);
    else icon.setAddIcon();
  }

  /**
   * Apart from showGear, so that the dots can be renewed without drawing the gear again.
   */
  protected showDots(): void {
    const heroIdAlias = this.selectHeroInfo?.idAlias;
    if (!heroIdAlias) return;
    const asked = (pos: number) => ({ heroIdAlias, pos, isAllHero: true });
    for (const pos of places) {
      this.$ui[`_btn_equip${pos}`].$Reminder.refreshReminder([Kind.MainHeroEquipByHeroIdAliasAndPos], asked(pos));
    }
    for (const pos of chipPlaces) {
      this.$ui[`_btn_chip${pos + 1}`].$Reminder.refreshReminder(Kind.MainHeroChipByHeroIdAliasAndPos, asked(pos));
    }
    this.$ui._btn_oneWear.$Reminder.refreshReminder([Kind.MainHeroEquipByHeroIdAlias], heroIdAlias);
  }

  // ---- touches

  _onBtn_equip1TouchEnd(): void {
    this.tapEquip(1);
  }

  _onBtn_equip2TouchEnd(): void {
    this.tapEquip(2);
  }

  _onBtn_equip3TouchEnd(): void {
    this.tapEquip(3);
  }

  _onBtn_equip4TouchEnd(): void {
    this.tapEquip(4);
  }

  _onBtn_equip5TouchEnd(): void {
    this.tapEquip(5);
  }

  _onBtn_equip6TouchEnd(): void {
    this.tapEquip(6);
  }

  /**
   * The chip buttons pass one less than their number, as chip places count from 0.
   */
  _onBtn_chip1TouchEnd(): void {
    this.tapChip(0);
  }

  _onBtn_chip2TouchEnd(): void {
    this.tapChip(1);
  }

  private tapEquip(pos: number): void {
    if (this.selectHeroInfo) this.openEquip(this.selectHeroInfo, pos);
  }

  /**
   * A closed place opens nothing and tells what it needs instead; the text keys count from 1
   * again.
   */
  private tapChip(pos: number): void {
    const hero = this.selectHeroInfo;
    if (!hero) return;
    if (this.isChipOpen(hero, pos)) this.openChip(hero, pos);
    else TooltipText.i18nShow(`chipunlockdesc${pos + 1}`, chipPlaceNeeds(AppMain.Invoke.Config, pos));
  }

  /** The best idle piece for each place, all at once. */
  _onBtn_oneWearTouchEnd(): void {
    const hero = this.selectHeroInfo;
    if (!hero) return;
    // A place without any fitting piece adds nothing to the list.
    const best = places.flatMap((pos) => cardHelper.getHeroBestEquip(hero, pos) ?? []);
    // Drops pieces that somebody wears, this unit included. If the best for three places are worn
    // and two places have none, only the sixth place's piece is sent.
    const idle = best.filter(({ toHeroIdAlias }) => !toHeroIdAlias);
    if (idle.length)
      this.wear(
        0,
        idle.map(({ idAlias }) => idAlias),
      );
    else TooltipText.i18nShow('ui_bestGearWorn');
  }

  /**
   * With nothing worn the list is empty, and wear sends no request.
   */
  _onBtn_oneUnWearTouchEnd(): void {
    this.wear(1, Object.keys(this.selectHeroInfo?.wearEquipMap ?? {}));
  }

  /**
   * Operation 0 puts the pieces on, 1 takes them off.
   */
  private wear(operation: 0 | 1, equips: string[]): void {
    const { idAlias } = this.selectHeroInfo ?? {};
    if (!idAlias || !equips.length) return;
    // The alias was read before the request, so the event names the right unit even if another is
    // selected by the time of the answer.
    cardHelper.wearEquip(idAlias, operation, equips, () =>
      Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateDataSelectHeroScollView', idAlias),
    );
  }
}
