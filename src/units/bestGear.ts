import { sortBy } from 'es-toolkit';
import type { ChipRecord } from '../equipment/chips/chipData';
import { isChipPlaceOpen as isPlaceOpen } from '../equipment/chips/chipPlaces';
import type { EquipRecord } from '../equipment/equipData';
import { AppMain } from '../foundation/AppMain';
import { numberOf } from '../foundation/config/Tables';
import { effectiveLevel, type HeroRecord } from './power/HeroCalculator';

const equipmentPlaces = [1, 2, 3, 4, 5, 6];
const chipPlaces = [0, 1];

/** Whether nobody wears a piece, and units of that job can. */
const isIdleFor = (job: number) => {
  const { Bag } = AppMain.Invoke;
  return ({ id, toHeroIdAlias }: EquipRecord) => !toHeroIdAlias && Bag.GetEquipJobById(id) === job;
};

const starOf = (equip: EquipRecord) => numberOf(AppMain.Invoke.Config, 'itemEquip', 'id', equip.id, 'star');

const powerFor = (equip: EquipRecord, wearer: HeroRecord | null) =>
  AppMain.Invoke.equipData.getDataByEquipData(equip, equip.attr, wearer);

/** What a place holds; an idle piece has to beat its star and its power. */
function wornAt(hero: HeroRecord, pos: number): { equip?: EquipRecord; star: number; power: number } {
  const { equipData, heroData } = AppMain.Invoke;
  const equip = equipData.getMap(true)[heroData.getHeroWearEquipInfo(hero, pos)?.idAlias ?? ''];
  return equip ? { equip, star: starOf(equip), power: equip.combat ?? powerFor(equip, null) } : { star: 0, power: 0 };
}

/** Whether there is a better piece for any place. */
export function hasBetterEquip(hero: HeroRecord): boolean {
  const { Bag, Card, equipData } = AppMain.Invoke;
  const isIdle = isIdleFor(Card.GetJobById(hero.id));
  const worn = new Map(equipmentPlaces.map((pos) => [pos, wornAt(hero, pos)]));
  return Object.values(equipData.getMap(true)).some((equip) => {
    const held = isIdle(equip) && worn.get(Bag.GetEquipPosById(equip.id));
    return held && starOf(equip) > held.star && powerFor(equip, hero) > held.power;
  });
}

/** The best piece for a place: an idle one that beats the worn one by star and by power, else the worn one. */
export function bestEquip(hero: HeroRecord, pos: number): EquipRecord | null {
  const { Bag, Card, equipData } = AppMain.Invoke;
  const isIdle = isIdleFor(Card.GetJobById(hero.id));
  const { equip: worn, ...held } = wornAt(hero, pos);
  const candidates = worn ? [{ equip: worn, ...held }] : [];
  for (const equip of Object.values(equipData.getMap(true))) {
    if (!isIdle(equip) || Bag.GetEquipPosById(equip.id) !== pos) continue;
    const star = starOf(equip);
    if (star <= held.star) continue;
    const power = powerFor(equip, hero);
    if (power > held.power) candidates.push({ equip, star, power });
  }
  const [best] = sortBy(candidates, [
    ({ star }) => -star,
    ({ power }) => -power,
    ({ equip }) => -equip.strong,
    ({ equip }) => -equip.id,
  ]);
  return best ? { ...best.equip, combat: best.power } : null;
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
