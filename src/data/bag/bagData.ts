import { keyBy, once } from 'es-toolkit';
import type { ChipRecord } from '../../equipment/chips/chipData';
import type { EquipRecord } from '../../equipment/equipData';
import type { PilotRecord } from '../../fleet/pilots/pilotData';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import type { BagDelta, PropData, RobotData } from '../../net/protocol';
import type { HeroRecord } from '../../units/power/HeroCalculator';
import { reportBadData } from '../badData';
import { mergeData } from '../mergeData';
import { emptyBag } from './emptyBag';

/** One owned stackable item; its key is the id as text. */
export type PropRecord = PropData & { idAlias: string };

/** Everything owned, each thing under its `idAlias`; pilots under "js_" + pilot id, props under their item id. */
interface BagRecord {
  heroMap: Record<string, HeroRecord>;
  equipMap: Record<string, EquipRecord>;
  chipMap: Record<string, ChipRecord>;
  pilotMap: Record<string, PilotRecord>;
  reinforceMap: Record<string, RobotData>;
  propMap: Record<string, PropRecord>;
  /** Unit type to how many of it were owned. */
  heroCountMap: Record<string, number>;
  /** How many units the bag holds. */
  heroBagNum: number;
}

/** The bag. The unit, equipment, chip and pilot stores read and replace their maps inside its one live record. */
export class bagData {
  static readonly getInstance = once(() => new bagData());

  private readonly bagData: BagRecord = emptyBag();
  /** The next login data begins a new bag. */
  private isNewLogin = false;

  getBagData(): BagRecord {
    return this.bagData;
  }

  /** A login begins: what it brings replaces the bag of an earlier one, also of one that broke off. */
  expectLogin(): void {
    this.isNewLogin = true;
  }

  /** `isChange` is set for a change push and absent for login data. */
  mergeBagData(delta: BagDelta | null | undefined, isChange = false): void {
    if (!delta) return;
    if (!isChange && this.isNewLogin) this.clear();
    this.parseProtobufList(delta);
    mergeData(this.bagData, delta);
    if (delta.reinforceMap) Event.emit(EventKeyEnum.progress_reinforce);
    this.clientAdjustData(delta, isChange);
  }

  /** Turns the delta's lists into maps, in place. */
  parseProtobufList(delta: BagDelta): BagDelta {
    const { reinforceList, heroList, equipList, chipList, propList, pilotList } = delta;
    if (reinforceList) delta.reinforceMap = byAlias(reinforceList);
    if (heroList) delta.heroMap = byAlias(heroList.map(heroFromList));
    if (equipList) delta.equipMap = byAlias(equipList);
    if (chipList) delta.chipMap = byAlias(chipList);
    if (propList) delta.propMap = keyBy(propList, (prop) => prop.id);
    for (const prop of Object.values(delta.propMap ?? {})) {
      if (typeof prop === 'object' && prop.id) prop.idAlias = String(prop.id);
    }
    if (pilotList) {
      const pilots = byAlias(pilotList.map((pilot) => ({ ...pilot, star: pilot.star || 1, level: pilot.level ?? 0 })));
      delta.pilotMap = pilots;
      AppMain.Invoke.pilotData.setLastMap(pilots);
    }
    for (const list of lists) delete delta[list];
    return delta;
  }

  /** Computes anew what the client itself keeps in the changed records. */
  clientAdjustData(delta: BagDelta, isChange = false): void {
    const { heroMap, equipMap, chipMap, propMap } = this.bagData;
    const { heroData, equipData, chipData } = AppMain.Invoke;
    // The units that wear a piece count on its attributes.
    const equips = changed('equipMap', equipMap, delta.equipMap);
    for (const equip of equips) equip.attr = equipData.getEquipMainProperty(equip);
    heroData.updateHeroAttrs(changed('heroMap', heroMap, delta.heroMap));
    const wearers = new Set<HeroRecord>();
    for (const equip of isChange ? equips : []) {
      equip.combat = equipData.getDataByEquipData(equip, equip.attr, null);
      const wearer = heroMap[equip.toHeroIdAlias];
      if (wearer) wearers.add(wearer);
    }
    heroData.updateHeroAttrs([...wearers]);
    const chips = changed('chipMap', chipMap, delta.chipMap);
    if (isChange) chipData.getChipComBat(chips, null);
    for (const key of Object.keys(delta.propMap ?? {})) if (propMap[key]) adjustProp(key, propMap[key]);
  }

  /** Empties the record in place: others hold on to it. */
  private clear(): void {
    Object.assign(this.bagData, emptyBag());
    this.isNewLogin = false;
  }
}

const lists = ['reinforceList', 'heroList', 'equipList', 'chipList', 'propList', 'pilotList'] as const;

function byAlias<T extends { idAlias: string }>(list: T[]): Record<string, T> {
  return keyBy(list, (one) => one.idAlias);
}

function heroFromList(entry: NonNullable<BagDelta['heroList']>[number]) {
  const { wearEquipList = [], wearChipList = [], reformList = [], ...hero } = entry;
  const reforms = reformList.map(({ reformType, groupId }) => ({ reformType, groupId }));
  return {
    ...hero,
    wearEquipMap: byAlias(wearEquipList),
    wearChipMap: byAlias(wearChipList),
    reformMap: keyBy(reforms, (reform) => reform.reformType),
  };
}

/** The records that a delta named and that are still there. One that no login ever sent whole is dropped. */
function changed<T extends { id: number }>(name: string, records: Record<string, T>, delta: object | undefined): T[] {
  const found: T[] = [];
  for (const key of Object.keys(delta ?? {})) {
    const record = records[key];
    if (!record) continue;
    if (record.id) found.push(record);
    else {
      reportBadData(`a change of ${name} "${key}", which isn't owned`);
      delete records[key];
    }
  }
  return found;
}

/** A count that is none shows as 0 until the server sends a sound one. */
function adjustProp(key: string, prop: PropRecord): void {
  prop.id ??= Number(key);
  prop.idAlias ??= String(prop.id);
  if (typeof prop.num === 'number' && prop.num >= 0) return;
  reportBadData(`item ${key} is owned ${prop.num} times`);
  prop.num = 0;
}
