import { type PayRow, pay } from '../../content/tables/recharge';
import type { ItemEntry } from '../../src/net/protocol';
import { Code, refuse } from '../codes';
import type { Player } from '../players/Player';
import { rollDropGroup } from '../rules/drops';

type Sale = (player: Player, row: PayRow) => ItemEntry[];

const sales = new Map<number, Sale>();
const payRows = new Map(pay.map((row) => [row.id, row]));

/**
 * Declares what buying these rows of the table `pay` does: it returns the items that come with it, or refuses. A row
 * that nobody declares just gives its drop group.
 */
export function sells(payIds: number[], sale: Sale): void {
  for (const id of payIds) {
    if (sales.has(id)) throw new Error(`two features sell ${id}`);
    sales.set(id, sale);
  }
}

export function payRow(payId: number): PayRow {
  const row = payRows.get(payId);
  if (!row) throw refuse(Code.noSuchThing);
  return row;
}

/** What the row itself names. */
export const dropOf: Sale = (player, row) => rollDropGroup(player, row.drop);

/** Makes the purchase take effect and returns the items that come with it. */
export function goodsOf(player: Player, row: PayRow): ItemEntry[] {
  const sale = sales.get(row.id);
  if (sale) return sale(player, row);
  // What is free has a limit that its feature keeps: without one it would never end.
  if (!row.price) throw refuse(Code.notActive);
  const goods = dropOf(player, row);
  // Money is only taken for what its feature can hand out.
  if (!goods.length) throw refuse(Code.notActive);
  return goods;
}

const followers: ((player: Player, row: PayRow) => void)[] = [];

/** What every purchase for money moves on besides: savings, totals, first top-ups. */
export const whenPaid = (follow: (player: Player, row: PayRow) => void): void => void followers.push(follow);

export function notePayment(player: Player, row: PayRow): void {
  const { user } = player;
  user.payTotalAmount = (user.payTotalAmount ?? 0) + row.price;
  user.payEveryDayAmount = (user.payEveryDayAmount ?? 0) + row.price;
  if (row.price) for (const follow of followers) follow(player, row);
}
