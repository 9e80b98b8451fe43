import { ReminderProfessionType as Kind } from '../../data/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { isChipPlaceOpen } from '../../units/bestGear';
import { cardHelper } from '../../units/cardHelper';
import type { HeroRecord } from '../../units/HeroCalculator';
import { openPopup } from '../../units/openPopup';

const places = [1, 2, 3, 4, 5, 6];
const chipPlaces = [0, 1];

/** What the unit on show wears: six pieces of equipment and two chips around it. */
export class torvikHeroEquipPrefab extends Thor {
  static override readonly className: string = 'torvikHeroEquipPrefab';

  private selectHeroInfo: HeroRecord | null = null;

  override start(): void {
    Event.on(EventKeyEnum.TORVIKUPDATE, this.onUpdate, this);
    Event.on(EventKeyEnum.TORVIKUPDATEUPDATEEQUIP, this.onGearChange, this);
    Event.on(EventKeyEnum.change_bag_equipList, this.updateUI, this);
    this.updateUI();
  }

  setData(idAlias: string): void {
    this.selectHeroInfo = AppMain.Invoke.heroData.getDataByIdAlias(idAlias);
    this.updateUI();
  }

  private onUpdate(change: string, idAlias?: string): void {
    if (change === 'updateBaseInfo' && idAlias) this.setData(idAlias);
    if (change === 'refreshReminderHandler') this.showDots();
  }

  private onGearChange(change: string): void {
    if (change === 'updateEquipInfomation') this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const hero = this.selectHeroInfo;
    if (!hero || !this.started) return;
    for (const pos of places) this.showEquip(hero, pos);
    for (const pos of chipPlaces) this.showChip(hero, pos);
    this.showDots();
  }

  private showEquip(hero: HeroRecord, pos: number): void {
    const { equipData, heroData } = AppMain.Invoke;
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
    const isOpen = isChipPlaceOpen(hero, pos);
    this.$ui[`_chipAdd${pos + 1}`].active = isOpen && !worn;
    this.$ui[`_chipLock${pos + 1}`].active = !isOpen;
    const icon = this.$ui[`_chip${pos + 1}`];
    icon.active = Boolean(worn) && isOpen;
    if (worn) icon.$itemIconPrefab.setItemId(worn.id, worn.idAlias);
  }

  private showDots(): void {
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
    this.openEquip(1);
  }

  _onBtn_equip2TouchEnd(): void {
    this.openEquip(2);
  }

  _onBtn_equip3TouchEnd(): void {
    this.openEquip(3);
  }

  _onBtn_equip4TouchEnd(): void {
    this.openEquip(4);
  }

  _onBtn_equip5TouchEnd(): void {
    this.openEquip(5);
  }

  _onBtn_equip6TouchEnd(): void {
    this.openEquip(6);
  }

  _onBtn_chip1TouchEnd(): void {
    this.openChip(0);
  }

  _onBtn_chip2TouchEnd(): void {
    this.openChip(1);
  }

  private openEquip(pos: number): void {
    const hero = this.selectHeroInfo;
    if (!hero) return;
    const isWorn = AppMain.Invoke.heroData.getHeroWearEquipInfo(hero, pos) !== null;
    if (isWorn) {
      openPopup('mainScene/prefabs/CardDetails/cardEquip/equip_details', { info: hero, pos, type: 0 });
    } else openPopup('mainScene/prefabs/torvikPrefab/torvikEquipPrefab', { heroInfo: hero, equipPos: pos });
  }

  private openChip(pos: number): void {
    const hero = this.selectHeroInfo;
    if (!hero) return;
    if (!isChipPlaceOpen(hero, pos)) return TooltipText.i18nShow(`chipunlockdesc${pos + 1}`);
    const heroInfo = { ...hero, selectIndex: pos };
    const chip = AppMain.Invoke.heroData.getHeroWearChipInfo(hero, pos);
    if (chip) openPopup('public/prefabs/cardChipDetailsPrefab', { chipData: chip, heroInfo, userType: 2 });
    else openPopup('mainScene/prefabs/CardDetails/cardChip/cardWearChipPrefab', heroInfo);
  }

  /** The best idle piece for each place, all at once. */
  _onBtn_oneWearTouchEnd(): void {
    const hero = this.selectHeroInfo;
    if (!hero) return;
    const best = places.flatMap((pos) => cardHelper.getHeroBestEquip(hero, pos) ?? []);
    this.wear(
      0,
      best.filter(({ toHeroIdAlias }) => !toHeroIdAlias).map(({ idAlias }) => idAlias),
    );
  }

  _onBtn_oneUnWearTouchEnd(): void {
    this.wear(1, Object.keys(this.selectHeroInfo?.wearEquipMap ?? {}));
  }

  private wear(operation: 0 | 1, equips: string[]): void {
    const { idAlias } = this.selectHeroInfo ?? {};
    if (!idAlias || !equips.length) return;
    cardHelper.wearEquip(idAlias, operation, equips, () =>
      Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateDataSelectHeroScollView', idAlias),
    );
  }
}
