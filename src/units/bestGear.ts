import { groupBy, sortBy } from 'es-toolkit';
import type { ChipRecord } from '../equipment/chips/chipData';
import { isChipPlaceOpen as isPlaceOpen } from '../equipment/chips/chipPlaces';
import type { EquipRecord } from '../equipment/equipData';
import { AppMain } from '../foundation/AppMain';
import { numberOf } from '../foundation/config/Tables';
import { effectiveLevel, type HeroRecord } from './power/HeroCalculator';

const equipmentPlaces = [1, 2, 3, 4, 5, 6];
const chipPlaces = [0, 1];

/** Pieces that nobody wears, for units of a job; by place. */
function idleEquips(job: number): Partial<Record<number, EquipRecord[]>> {
  const { Bag, equipData } = AppMain.Invoke;
  const idle = Object.values(equipData.getMap(true)).filter(
    ({ id, toHeroIdAlias }) => !toHeroIdAlias && Bag.GetEquipJobById(id) === job,
  );
  return groupBy(idle, ({ id }) => Bag.GetEquipPosById(id));
}

/** The best piece for a place: an idle one that beats the worn one by star and by power, else the worn one. */
export function bestEquip(
  hero: HeroRecord,
  pos: number,
  idle = idleEquips(AppMain.Invoke.Card.GetJobById(hero.id)),
): EquipRecord | null {
  const { Config, equipData, heroData } = AppMain.Invoke;
  const starOf = (equip: EquipRecord) => numberOf(Config, 'itemEquip', 'id', equip.id, 'star');
  const powerFor = (equip: EquipRecord, wearer: HeroRecord | null) =>
    equipData.getDataByEquipData(equip, equip.attr, wearer);

  const pieces = equipData.getMap(true);
  const worn = pieces[heroData.getHeroWearEquipInfo(hero, pos)?.idAlias ?? ''];
  const wornStar = worn ? starOf(worn) : 0;
  const wornPower = worn ? (worn.combat ?? powerFor(worn, null)) : 0;

  const candidates = worn ? [{ equip: worn, star: wornStar, power: wornPower }] : [];
  for (const equip of idle[pos] ?? []) {
    const star = starOf(equip);
    if (star <= wornStar) continue;
    const power = powerFor(equip, hero);
    if (power > wornPower) candidates.push({ equip, star, power });
  }
  const [best] = sortBy(candidates, [
    ({ star }) => -star,
    ({ power }) => -power,
    ({ equip }) => -equip.strong,
    ({ equip }) => -equip.id,
  ]);
  return best ? { ...best.equip, combat: best.power } : null;
}

/** The best piece of each place that isn't on the unit already. */
export function betterEquips(hero: HeroRecord): EquipRecord[] {
  const idle = idleEquips(AppMain.Invoke.Card.GetJobById(hero.id));
  return equipmentPlaces.flatMap((pos) => {
    const best = bestEquip(hero, pos, idle);
    return best && !AppMain.Invoke.heroData.isHeroWearEquip(hero, best.idAlias) ? [best] : [];
  });
}

export interface ChipPick {
  chipId: string;
  pos: number;
}

/** The idle chips to put in, each with its place: empty places first, then those whose chip is the weaker one. */
export function bestChips(hero: HeroRecord): ChipPick[] {
  const { chipData, heroData } = AppMain.Invoke;
  const chips = chipData.getMap(true);
  const scored = (list: ChipRecord[]) =>
    chipData.getChipComBat(
      list.map((chip) => ({ ...chip })),
      hero,
    );
  const idle = scored(Object.values(chips).filter(({ isWear }) => Number(isWear) === 0));
  const best = sortBy(idle, [({ combat = 0 }) => -combat]).slice(0, 2);

  const picks: ChipPick[] = [];
  const take = (pos: number) => picks.push({ chipId: best.shift()!.idAlias, pos });
  const worn: { pos: number; power: number }[] = [];
  for (const pos of chipPlaces) {
    const chip = chips[heroData.getHeroWearChipInfo(hero, pos)?.idAlias ?? ''];
    if (chip) worn.push({ pos, power: scored([chip])[0].combat ?? 0 });
    else if (best.length && isChipPlaceOpen(hero, pos)) take(pos);
  }
  for (const { pos, power } of worn) if ((best[0]?.combat ?? 0) > power) take(pos);
  return picks;
}

/** Whether an idle chip beats what the place holds, by power and by quality; a closed place takes none. */
export function hasBetterChip(hero: HeroRecord, pos: number): boolean {
  const { Chip, chipData, heroData } = AppMain.Invoke;
  if (!isChipPlaceOpen(hero, pos)) return false;
  const chips = chipData.getMap(true);
  const worn = chips[heroData.getHeroWearChipInfo(hero, pos)?.idAlias ?? ''];
  const power = (chip: ChipRecord) => chip.combat ?? chipData.getChipComBat([{ ...chip }], null)[0].combat ?? 0;
  return Object.values(chips).some((chip) => {
    if (Number(chip.isWear) !== 0) return false;
    if (!worn) return true;
    return power(chip) > power(worn) && Chip.GetQualityByChipId(chip.id) > Chip.GetQualityByChipId(worn.id);
  });
}

/** As the unit fights: a synced one by the level that it has in the sync centre. */
function isChipPlaceOpen(hero: HeroRecord, pos: number): boolean {
  return isPlaceOpen(AppMain.Invoke.Config, pos, { level: effectiveLevel(hero), star: hero.star });
}
