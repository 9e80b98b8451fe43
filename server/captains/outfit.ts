import { once, sumBy } from 'es-toolkit';
import { cast } from '../../content/cast';
import { equipmentId } from '../../content/itemIds';
import { range } from '../../content/rows';
import { pilot as pilots } from '../../content/tables/pilots';
import { pilotKey } from '../../src/fleet/pilots/pilotAttributes';
import type { HeroData } from '../../src/net/protocol';
import type { PlayerRecord } from '../players/PlayerRecord';
import { calculatorFor } from '../rules/calculator';
import { newEquipment } from '../rules/things';

export type Belongings = Pick<PlayerRecord, 'user' | 'bag'>;

export const teamSize = 6;
const equipmentPlaces = 6;
const jobs = new Map(cast.map(({ id, job }) => [id, job]));

/** Level 20 brings equipment, level 30 pilots; each further 20 levels a star for both. */
const equipped = 20;
const flown = 30;
const starAt = (level: number) => Math.min(5, Math.floor(level / equipped));

/** What the first team wears, and who flies it. */
export function fitOut(bag: PlayerRecord['bag'], level: number): void {
  const team = Object.values(bag.heroMap).slice(0, teamSize);
  if (level >= equipped) for (const unit of team) equip(bag, unit, starAt(level));
  if (level >= flown) for (const [place, unit] of team.entries()) board(bag, unit, pilots[place].id, starAt(level));
}

function equip({ equipMap }: PlayerRecord['bag'], unit: HeroData, star: number): void {
  for (const pos of range(1, equipmentPlaces)) {
    const idAlias = `${unit.idAlias}_${pos}`;
    const id = equipmentId(jobs.get(unit.id)!, pos, star);
    equipMap[idAlias] = { ...newEquipment(id, idAlias), isWear: 1, toHeroIdAlias: unit.idAlias };
    unit.wearEquipMap[idAlias] = { idAlias, pos, id };
  }
}

function board({ pilotMap }: PlayerRecord['bag'], unit: HeroData, id: number, star: number): void {
  const idAlias = pilotKey(id);
  pilotMap[idAlias] = { id, idAlias, star, level: star * 10 - 10, heroIdAlias: unit.idAlias };
  unit.pilotIdAlias = idAlias;
}

/** Captains of one level are fitted out alike, so that most of their units are worked out already. */
const powers = new Map<string, number>();

/** As a player's own client would add it up; the units are still without their outfit. */
export function powerOf({ user, bag }: Belongings, level: number): number {
  const calculator = once(() => {
    fitOut(bag, level);
    return calculatorFor({ user, bag, now: 0 });
  });
  const pilotStar = level < flown ? 0 : starAt(level);
  return sumBy(Object.values(bag.heroMap), (unit, index) => {
    const place = index < teamSize && level >= equipped ? (pilotStar ? index : 0) : 'reserve';
    const key = `${unit.id} ${unit.syncLevel || unit.level} ${pilotStar} ${place} ${place === 'reserve' ? 0 : starAt(level)}`;
    const power = powers.get(key) ?? calculator().update({ ...unit }).combat ?? 0;
    powers.set(key, power);
    return power;
  });
}
