import { once } from 'es-toolkit';
import { cast } from '../../content/cast';
import { equipmentId } from '../../content/itemIds';
import { range } from '../../content/rows';
import { heroDataLevel } from '../../content/tables/growth';
import { pilot as pilots } from '../../content/tables/pilots';
import { syncBonus } from '../../content/tables/sync';
import { emptyBag } from '../../src/data/bag/emptyBag';
import { pilotKey } from '../../src/fleet/pilots/pilotAttributes';
import { teamSize } from '../../src/formation/lineups';
import type { HeroData, UserInfo } from '../../src/net/protocol';
import type { BagRecord } from '../players/PlayerRecord';
import { newEquipment } from '../rules/things';
import { calculatorFor } from '../units/calculator';
import { topLevel } from './Captain';
import { mostSynced, settled } from './units';

const equipmentPlaces = 6;
const jobs = new Map(cast.map(({ id, job }) => [id, job]));

/** Level 20 brings equipment, level 30 pilots, who take longer to rise. */
const equipped = 20;
const flown = 30;
const starAt = (level: number) => Math.min(5, Math.floor(level / 17));
/** The strengthening of a captain's equipment: oil and spare pieces go into it when there is nothing better to find. */
const strongAt = (level: number) => Math.min(20, Math.max(0, Math.floor((level - 60) / 4)));
const pilotStarAt = (level: number) => Math.ceil(level / 50);

/** What strengthens all units of a captain, as players have it in full by then: the codex and the link of the sync centre. */
export function studiesAt(level: number): Pick<UserInfo, 'atlasData' | 'heroSyncData'> {
  const share = Math.max(0, level - settled) / (mostSynced - settled);
  return {
    atlasData: { level: Math.round(share * (heroDataLevel.length - 1)) },
    heroSyncData: { linkLevel: Math.round(share * (syncBonus.length - 1)) },
  };
}

/** Units of a captain of that level in a bag, with what the first team wears and who flies it. */
export function fitOut(units: readonly HeroData[], level: number): BagRecord {
  const bag: BagRecord = emptyBag(units.length);
  for (const [place, unit] of units.entries()) {
    const own = { ...unit, wearEquipMap: {} };
    bag.heroMap[unit.idAlias] = own;
    if (place < teamSize && level >= equipped) equip(bag, own, level);
    if (place < teamSize && level >= flown) board(bag, own, pilots[place].id, pilotStarAt(level));
  }
  return bag;
}

function equip({ equipMap }: BagRecord, unit: HeroData, level: number): void {
  for (const pos of range(1, equipmentPlaces)) {
    const idAlias = `${unit.idAlias}_${pos}`;
    const id = equipmentId(jobs.get(unit.id)!, pos, starAt(level));
    const strong = strongAt(level);
    equipMap[idAlias] = { ...newEquipment(id, idAlias), strong, isWear: 1, toHeroIdAlias: unit.idAlias };
    unit.wearEquipMap[idAlias] = { idAlias, pos, id };
  }
}

function board({ pilotMap }: BagRecord, unit: HeroData, id: number, star: number): void {
  const idAlias = pilotKey(id);
  pilotMap[idAlias] = { id, idAlias, star, level: star * 10, heroIdAlias: unit.idAlias };
  unit.pilotIdAlias = idAlias;
}

/** Captains of one level are fitted out alike, so that most of their units are worked out already. */
const powers = new Map<string, number>();

/** What these units are worth together once they are fitted out, as a player's own client would add it up. */
export function powerOf(units: readonly HeroData[], level: number): number {
  const user = { userId: 0, uid: '', gameId: 0, level: Math.min(topLevel, level), ...studiesAt(level) };
  const fitted = once(() => {
    const bag = fitOut(units, level);
    return { heroMap: bag.heroMap, calculator: calculatorFor({ user, bag, now: 0 }) };
  });
  let sum = 0;
  for (const [place, unit] of units.entries()) {
    const key = `${unit.idAlias} ${unit.syncLevel || unit.level} ${unit.star} ${outfitOf(place, level)}`;
    let power = powers.get(key);
    if (power === undefined) {
      const { heroMap, calculator } = fitted();
      power = calculator.update({ ...heroMap[unit.idAlias] }).combat ?? 0;
      powers.set(key, power);
    }
    sum += power;
  }
  return sum;
}

/** What beside its own level makes a unit's power: all pilots strengthen all units, the one aboard its own. */
function outfitOf(place: number, level: number): string {
  const isReserve = place >= teamSize;
  if (level > settled) return `${level} ${isReserve ? '' : place}`;
  if (level >= flown) return `${starAt(level)} ${strongAt(level)} ${pilotStarAt(level)} ${isReserve ? '' : place}`;
  return level >= equipped && !isReserve ? 'equipped' : '';
}
