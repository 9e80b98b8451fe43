import { tactics_chip, tactics_chip_attr, tactics_chip_skill } from '../../content/tables/chips';
import { equip_skill_group, equip_sub_attr, itemEquip } from '../../content/tables/equipment';
import type { AttrEntry, ChipData } from '../../src/net/protocol';
import type { Random } from '../battle/Random';

/** What chance puts into equipment and chips. */

const equipRows = new Map(itemEquip.map((row) => [row.id, row]));
const chipRows = new Map(tactics_chip.map((row) => [row.id, row]));
const chipAttributes = new Map(tactics_chip_attr.map((row) => [row.id, row]));

/** Other skills are found so many times as often as a rare one. */
const COMMON = 3;

export const equipRow = (id: number) => equipRows.get(id)!;
export const chipRow = (id: number) => chipRows.get(id)!;

/** Secondary attributes for an equipment, none twice and none that it has already. */
export function rollSubAttributes(random: Random, id: number, count: number, present: AttrEntry[] = []): AttrEntry[] {
  const { second_group, star } = equipRow(id);
  const pool = equip_sub_attr.filter(
    (row) => second_group.includes(row.id) && row.star === star && !present.some((one) => one.id === row.attr),
  );
  return random
    .some(pool, count)
    .map(({ attr, min, max }) => ({ id: attr, value: min + Math.floor(random.next() * (max - min + 1)) }));
}

export function rollEquipSkill(random: Random, id: number): number[] {
  const { skill_group } = equipRow(id);
  const pool = equip_skill_group.filter((row) => row.id === skill_group);
  return random.some(pool, 1).map(({ skill_id }) => skill_id);
}

/** The attributes and skills of a chip; a skill that is settled already comes first. */
export function rollChip(random: Random, id: number, settled: number[] = []): Pick<ChipData, 'attr' | 'skill'> {
  const { attr_com, quality } = chipRow(id);
  const pools = chipAttributes.get(id)!;
  const attr = attr_com.flatMap((pool) =>
    random
      .some(Object.entries(pool === 'fixed' ? pools.attr_fixed : pools.attr_per), 1)
      .map(([name, value]) => ({ id: name, value })),
  );
  const skill = [...settled];
  while (skill.length < skillCount(quality)) skill.push(rollChipSkill(random, quality, skill));
  return { attr, skill };
}

/** Chips of the third level and above carry a skill, the best ones two. */
const skillCount = (quality: number) => Math.min(Math.max(0, quality - 2), 2);

function rollChipSkill(random: Random, quality: number, present: number[]): number {
  const pool = tactics_chip_skill.filter((row) => row.quality <= quality - 2 && !present.includes(row.skill));
  const weighed = pool.flatMap(({ skill, rare }) => Array<number>(rare ? 1 : COMMON).fill(skill));
  return random.some(weighed, 1)[0];
}
