import { sumBy } from 'es-toolkit';
import { numberIn, numberOf, rowsOf, type Tables } from '../../foundation/config/Tables';
import type { EquipData, ItemEntry } from '../../net/protocol';

type Strong = Pick<EquipData, 'id' | 'strong' | 'strongExp'>;

/** How equipment is strengthened: the client shows it in advance, the server does it. */

export function starOfEquip(tables: Tables, id: number): number {
  return numberOf(tables, 'itemEquip', 'id', id, 'star');
}

/** The last strengthening level of a type of equipment. */
export function levelCapOf(tables: Tables, id: number): number {
  const rows = rowsOf(tables, 'equip_upgrade', 'star', starOfEquip(tables, id));
  return numberIn(rows.at(-1), 'lev');
}

/** Experience from one level to the next. */
export function expAt(tables: Tables, id: number, level: number): number {
  return numberIn(rowAt(tables, id, level), 'need_exp');
}

/** Experience that a piece of equipment gives when it is fed: its own, and a share of what had been put into it. */
export function expOfEquip(tables: Tables, { id, strong, strongExp }: Strong): number {
  const share = Math.round(numberOf(tables, 'equip_config', 'id', 1, 'inherit_per') / 1000) / 10;
  const spent = sumBy([...Array(strong).keys()], (level) => expAt(tables, id, level));
  return numberOf(tables, 'itemEquip', 'id', id, 'upgrade_exp') + Math.floor(spent * share) + strongExp;
}

/** The items that strengthen, each with the experience that one gives. */
export function strengtheningItems(tables: Tables): { id: number; exp: number }[] {
  const cost = tables.get('equip_config')?.getRowFromColName('id', 1)?.cost ?? [];
  return cost.flatMap((id, index) => (index % 2 ? [] : [{ id, exp: cost[index + 1] }]));
}

/** What is still missing to the last level. */
export function expToCap(tables: Tables, { id, strong, strongExp }: Strong): number {
  const cap = levelCapOf(tables, id);
  let missing = -strongExp;
  for (let level = strong; level < cap; level++) missing += expAt(tables, id, level);
  return Math.max(0, missing);
}

/** Level and experience after some more of it; what goes beyond the last level is lost. */
export function strengthened(tables: Tables, equip: Strong, exp: number): { strong: number; strongExp: number } {
  const cap = levelCapOf(tables, equip.id);
  let { strong } = equip;
  let strongExp = equip.strongExp + exp;
  while (strong < cap && strongExp >= expAt(tables, equip.id, strong)) strongExp -= expAt(tables, equip.id, strong++);
  return { strong, strongExp: strong < cap ? strongExp : 0 };
}

/** The currency that so much experience costs at the present level. */
export function strengtheningPrice(tables: Tables, { id, strong }: Strong, exp: number): ItemEntry {
  const [price] = rowAt(tables, id, strong)?.expend ?? [];
  const step = numberOf(tables, 'equip_config', 'id', 1, 'parameter') || 1;
  return { id: price?.id ?? 0, num: Math.floor((exp * (price?.num ?? 0)) / step) };
}

function rowAt(tables: Tables, id: number, level: number) {
  return tables.get('equip_upgrade')?.getRowFrom2ColName('star', starOfEquip(tables, id), 'lev', level);
}
