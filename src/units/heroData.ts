import { isEqual, once } from 'es-toolkit';
import { reportBadData } from '../data/badData';
import { OwnedMap } from '../data/OwnedMap';
import { copyData } from '../data/plainData';
import { Feature } from '../data/unlocks/Feature';
import { UnlockManager } from '../data/unlocks/UnlockManager';
import { getPilotFetterInfos, getSinglePilotAttr, getSinglePilotCombat } from '../fleet/pilots/pilotAttributes';
import { pilotHelper } from '../fleet/pilots/pilotHelper';
import { AppMain } from '../foundation/AppMain';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import type { PilotData } from '../net/protocol';
import { nextSyncGate } from './growth/levelCaps';
import type { Account } from './power/AccountBonuses';
import type { AttrMap } from './power/attributes';
import { HeroCalculator, type HeroRecord } from './power/HeroCalculator';

const unitsAtOnce = 50;
const frameMs = 16;

/** The owned units. Each record carries its attributes and combat power, worked out anew whenever something changes. */
export class heroData extends OwnedMap<HeroRecord> {
  static readonly getInstance = once(() => new heroData());

  private restOfAll: ReturnType<typeof setTimeout> | undefined;
  /** What pilots add to every unit, as it was when all were last worked out. */
  private fromPilots: AttrMap = {};

  protected get live(): Record<string, HeroRecord> {
    return AppMain.Invoke.bagData.getBagData().heroMap;
  }

  protected set live(map: Record<string, HeroRecord>) {
    AppMain.Invoke.bagData.getBagData().heroMap = map;
  }

  /** The live record of the first owned unit of a type. */
  getDataById(heroId: number | string): HeroRecord | undefined {
    return this.getDatas(true).find(({ id }) => id === Number(heroId));
  }

  /** Copies of the units that match every key: a field of the record, or the job, race or camp of the unit's type. */
  selectHeros(filter: Record<string, unknown>): HeroRecord[] {
    const { Card } = AppMain.Invoke;
    const read = (hero: HeroRecord, key: string): unknown => {
      if (key === 'job') return Card.GetJobById(hero.id);
      if (key === 'race' || key === 'camp') return Card.GetRaceById(hero.id);
      return hero[key as keyof HeroRecord];
    };
    const isMeant = (hero: HeroRecord) =>
      Object.entries(filter).every(([key, value]) => String(read(hero, key)) === String(value));
    return copyData(this.getDatas(true).filter(isMeant));
  }

  getHeroWearEquipInfo(hero: HeroRecord | null | undefined, pos: number) {
    return Object.values(hero?.wearEquipMap ?? {}).find((worn) => worn.pos === pos) ?? null;
  }

  getHeroWearChipInfo(hero: HeroRecord | null | undefined, pos: number) {
    return Object.values(hero?.wearChipMap ?? {}).find((worn) => worn.pos === pos) ?? null;
  }

  isHeroWearEquip(hero: HeroRecord | null | undefined, equipIdAlias: string): boolean {
    return Boolean(hero?.wearEquipMap?.[equipIdAlias]);
  }

  /** The first level that the account's sync level keeps shut, and the sync level that opens it. */
  getHeroSyncLevel(): [level: number, syncLevel: number] {
    return nextSyncGate(AppMain.Invoke.Config, AppMain.Invoke.syncData.getSyncMinLevel());
  }

  // ---- attributes and combat power

  /** 0 for a unit that isn't owned. */
  combatOf(idAlias: string): number {
    return this.live[idAlias]?.combat ?? 0;
  }

  getHeroAllAttrAdded(hero: HeroRecord): AttrMap {
    return this.calculator().getHeroAllAttrAdded(hero);
  }

  getHeroAttrCombat(hero: HeroRecord): number {
    return this.calculator().getHeroAttrCombat(hero);
  }

  /** One pilot's own attributes, in table units; none before pilots are open. */
  getSinglePilotAttr(pilot: PilotData): AttrMap {
    if (!UnlockManager.getInstance().isUnlockByCfgId(Feature.pilots)) return {};
    return getSinglePilotAttr(AppMain.Invoke.Config, pilot, AppMain.Invoke.pilotData.getMap(true));
  }

  getPilotFetterInfos(pilotId: number) {
    return getPilotFetterInfos(AppMain.Invoke.Config, pilotId, AppMain.Invoke.pilotData.getMap(true));
  }

  getSinglePilotCombat(attributes: AttrMap): number {
    return getSinglePilotCombat(AppMain.Invoke.Config, attributes);
  }

  /** A reform's attributes are worth the same. */
  getReformCombat(attributes: AttrMap): number {
    return this.getSinglePilotCombat(attributes);
  }

  /** What the player's titles add to every unit, or with `carrierOnly` to the fleet. */
  getHonorAdded(carrierOnly = false): AttrMap {
    return this.calculator().bonuses.getHonorAdded(carrierOnly);
  }

  getHonorCarrierAdded(): AttrMap {
    return this.getHonorAdded(true);
  }

  /** The combat power that the unit would have if its pieces were like these, by their ids. */
  combatWithGear(hero: HeroRecord, gear: Partial<Pick<Account, 'equipMap' | 'chipMap'>>): number {
    const present = account();
    const equipMap = { ...present.equipMap, ...gear.equipMap };
    const chipMap = { ...present.chipMap, ...gear.chipMap };
    const calculator = new HeroCalculator(AppMain.Invoke.Config, { ...present, equipMap, chipMap });
    return calculator.update({ ...hero }).combat ?? 0;
  }

  /**
   * Works a unit out anew and stores it: the stored one, telling about the change, or with `fromStore` false the given
   * one. A unit that is no longer owned gives null.
   */
  updateSingleHeroAttr(hero: HeroRecord, fromStore = true): HeroRecord | null {
    const record = fromStore ? this.live[hero.idAlias] : hero;
    return record ? this.update(this.calculator(), record, fromStore) : null;
  }

  /** The same for several units, with one look at the account. */
  updateHeroAttrs(heros: HeroRecord[]): void {
    if (!heros.length) return;
    const calculator = this.calculator();
    for (const hero of heros) this.update(calculator, hero, true);
  }

  /**
   * After a change of what strengthens every unit. New units and the strongest, who stand on the screens and count for
   * the player's power, are done at once; of a large hangar each frame then takes a part.
   */
  upateAllHeroAttr(): void {
    clearTimeout(this.restOfAll);
    const calculator = this.calculator();
    this.fromPilots = calculator.bonuses.getAllPilotAdded();
    const units = this.getDatas(true);
    const powerOf = ({ combat = Number.MAX_VALUE }: HeroRecord) => combat;
    units.sort((a, b) => powerOf(b) - powerOf(a));
    const workOut = (from: number, count: number) => {
      for (const { idAlias } of units.slice(from, from + count)) {
        const hero = this.live[idAlias];
        if (hero) this.update(calculator, hero, false);
      }
      if (from + count >= units.length) Event.emit(EventKeyEnum.UPDATEALLHEROATTR);
      else this.restOfAll = setTimeout(workOut, frameMs, from + count, unitsAtOnce);
    };
    workOut(0, Math.max(unitsAtOnce, units.filter(({ combat }) => combat === undefined).length));
  }

  /** Some pilots strengthen all units for what the player does: days, fights, missions and much else. */
  followFeats(): void {
    if (!isEqual(this.calculator().bonuses.getAllPilotAdded(), this.fromPilots)) this.upateAllHeroAttr();
  }

  /** A stored record is replaced, never changed: others may still hold the old one. */
  private update(calculator: HeroCalculator, { ...hero }: HeroRecord, tell: boolean): HeroRecord {
    if (!AppMain.Invoke.Card.isKnown(hero.id)) reportBadData(`unit ${hero.idAlias} is of the unknown type ${hero.id}`);
    this.addOrModifyData(calculator.update(hero));
    if (tell) Event.emit(EventKeyEnum.UPDATESINGLEHEROATTR);
    return hero;
  }

  private calculator(): HeroCalculator {
    return new HeroCalculator(AppMain.Invoke.Config, account());
  }
}

/** The account's side of every unit, as it stands now. */
function account(): Account {
  const { userData, guildData, syncData, fetterData, bagData } = AppMain.Invoke;
  const { pilotMap, equipMap, chipMap } = bagData.getBagData();
  const { titleMap, reformData, atlasData, commandKnowledgeData } = userData.getUserInfo();
  return {
    serverTime: userData.getServerTime(),
    guildLevel: guildData.getGuildLevel(),
    syncLinkLevel: syncData.getSyncLinkLevel(),
    isPilotOpen: UnlockManager.getInstance().isUnlockByCfgId(Feature.pilots),
    pilotMap,
    pilotBonus: pilotHelper.getPilotSpecAdd,
    equipMap,
    chipMap,
    bonds: fetterData.getFetterInfo().starActiveCountMap ?? {},
    titleMap,
    reformData,
    atlasData,
    commandKnowledgeData,
  };
}
