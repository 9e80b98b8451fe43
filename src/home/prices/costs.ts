import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import type { ItemEntry } from '../../net/protocol';
import { tellSource } from '../items/info/tellSource';
import costCell from './reinforceItemIconPrefab';

/** One item of a price, marked by what the bag holds. */
export interface CostEntry extends ItemEntry {
  /** There isn't enough. */
  red: boolean;
  /** Owned and needed. */
  num1?: number;
  num2?: number;
}

export function markCosts(cost: ItemEntry[], times = 1): CostEntry[] {
  return cost.map(({ id, num }) => {
    const [owned, needed] = [AppMain.Invoke.Bag.getPropertyCount(id), num * times];
    return { id, num: needed, red: owned < needed, num1: owned, num2: needed };
  });
}

/** A row with the price of something. */
export function showCosts(row: Node, cost: CostEntry[]): void {
  fillRows(row, costCell, cost);
}

/** Tells what is short and where more comes from; answers whether all is there. */
export function checkCosts(cost: ItemEntry[]): boolean {
  const short = markCosts(cost).find(({ red }) => red);
  if (!short) return true;
  const name = `<LAN>${AppMain.Invoke.Bag.GetNameById(short.id)}</LAN>`;
  tellSource(short.id, i18nMgr._getLabel('3_buySysShop3', [name, CoinTool.overLength(short.num)]));
  return false;
}
