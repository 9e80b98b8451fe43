/*
 * Keeps the gear slots of one unit in step with the game's data and opens the popup that fits a
 * tapped place. setData picks the unit by its alias; events and changes of the bag lead to a fresh
 * read, a redraw or new dots. Each redraw passes through updateUI, which waits for start.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum, type UnitChange } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { button, redDot } from '../../foundation/layout/controls';
import { has, screen } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import type { HeroRecord } from '../../units/power/HeroCalculator';
import { followBag } from '../pieces/followBag';
import { WornGear } from './WornGear';
import { wornGearSlots } from './wornGearSlots';

/** The places around the unit on its growth page. */
export class torvikHeroEquipPrefab extends WornGear {
  override start(): void {
    Event.on(EventKeyEnum.TORVIKUPDATE, this.onUpdate, this);
    Event.on(EventKeyEnum.TORVIKUPDATEUPDATEEQUIP, this.onGearChange, this);
    followBag(this.readAgain, this);
    this.updateUI();
  }

  /**
   * May come before start: the unit is kept then, and start draws it.
   */
  setData(idAlias: string): void {
    this.selectHeroInfo = AppMain.Invoke.heroData.getDataByIdAlias(idAlias);
    this.updateUI();
  }

  /**
   * A change of the base info also selects the unit it names, whichever was shown before.
   */
  private onUpdate(change: UnitChange, idAlias?: string): void {
    if (change === 'updateBaseInfo' && idAlias) this.setData(idAlias);
    if (change === 'refreshReminderHandler') this.showDots();
  }

  private onGearChange(change: string): void {
    if (change === 'updateEquipInfomation') this.updateUI();
  }

  /**
   * Fetches the record by its alias again instead of drawing the one already held.
   */
  private readAgain(): void {
    if (this.selectHeroInfo) this.setData(this.selectHeroInfo.idAlias);
  }

  @isComponentValid
  updateUI(): void {
    if (this.started) this.showGear();
  }

  /**
   * A worn piece opens its details, an empty place the choice of pieces.
   */
  protected openEquip(hero: HeroRecord, pos: number): void {
    if (AppMain.Invoke.heroData.getHeroWearEquipInfo(hero, pos)) {
      openPopup('mainScene/prefabs/CardDetails/cardEquip/equip_details', { info: hero, pos, type: 0 });
    } else openPopup('mainScene/prefabs/torvikPrefab/torvikEquipPrefab', { heroInfo: hero, equipPos: pos });
  }

  protected openChip(hero: HeroRecord, pos: number): void {
    // A copy, so that selectIndex doesn't end up on the unit's own record.
    const heroInfo = { ...hero, selectIndex: pos };
    const chip = AppMain.Invoke.heroData.getHeroWearChipInfo(hero, pos);
    if (chip) openPopup('public/prefabs/cardChipDetailsPrefab', { chipData: chip, heroInfo, userType: 2 });
    else openPopup('mainScene/prefabs/CardDetails/cardChip/cardWearChipPrefab', heroInfo);
  }
}

const gear = { bottom: 0, width: 130, height: 50, size: 17 };

/**
 * With these sizes the three rows start at 0, 84 and 168, and the chips at 3 * 84 + 14 = 266.
 */
export default screen(torvikHeroEquipPrefab, [
  ...wornGearSlots({ size: 74, pitch: 84, chipGap: 14 }),
  button('_btn_oneUnWear', '6_torvik_10003', { left: 0, ...gear }),
  button('_btn_oneWear', '6_torvik_10004', { right: 0, ...gear, with: has(Reminder) }, [redDot()]),
]);
