import { settingsOf, type TableRow, type Tables } from '../../foundation/config/Tables';
import type { RowOf } from '../../foundation/config/tableTypes';

interface Held {
  num: number;
  /** What all of them have cost. */
  cost: number;
}

/** The trade part of the player record. Money counts in thousands. */
export interface TradeData {
  /** Start of the week that it belongs to: each week is a season of its own. */
  season: number;
  day: number;
  /** Actions of this day so far. */
  action: number;
  /** Actions left today, by the real calendar. */
  dice: number;
  /** Legs that were rolled and not sailed yet. */
  roll: number;
  city: string;
  money: number;
  /** How much the fortune has grown at best. */
  integral: number;
  hold: Record<string, Held>;
  /** City to the price of each good. */
  market: Record<string, Record<string, number>>;
  eventMap: Record<string, { eventId: number }>;
  /** The city where a gift waits; empty when it was fetched. */
  gift: string;
  /** The last season that the player traded in. */
  last?: { season: number; integral: number; isPaid: boolean };
}

type TradeSetting = RowOf<'trade_config'>['name'];

export const heldCount = ({ hold }: Pick<TradeData, 'hold'>): number =>
  Object.values(hold).reduce((sum, { num }) => sum + num, 0);

/** The map of trade, for the client and the server alike. */
export class TradeRules {
  constructor(private readonly tables: Tables) {}

  setting(name: TradeSetting): number {
    return settingsOf(this.tables, 'trade_config')[name][0];
  }

  city(id: string): TableRow<'tradeCity'> | null {
    return this.tables.get('tradeCity')?.getRowFromColName('id', id) ?? null;
  }

  /** The shortest way, without the city where it begins. */
  way(from: string, to: string): string[] {
    const before = new Map<string, string>([[from, '']]);
    for (const id of before.keys()) {
      for (const next of this.city(id)?.ways ?? []) if (!before.has(next)) before.set(next, id);
    }
    const way: string[] = [];
    for (let id = before.has(to) ? to : from; id !== from; id = before.get(id)!) way.unshift(id);
    return way;
  }

  canSail({ city, roll }: Pick<TradeData, 'city' | 'roll'>, to: string): boolean {
    const legs = this.way(city, to).length;
    return legs > 0 && legs <= roll;
  }
}
