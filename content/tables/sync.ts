import { COMBAT_DATA, DIAMOND, FINE_ALLOY, GOLD, LINK_CRYSTAL } from '../itemIds';
import { type AttrMap, type ItemEntry, items, range, settings, tidy } from '../rows';
import { heroLv } from './growth';

/** The link of all units: what each of its levels gives every one of them. */
export interface SyncBonusRow {
  id: number;
  add_stats: AttrMap;
  /** How much the link's own amounts have grown; they hold it already. */
  add_hpper: AttrMap;
  /** What the next level adds. */
  add_stats_single: AttrMap;
  add_hpper_single: AttrMap;
  cost_item: ItemEntry[];
}

/** In ten-thousandths; it grows at every tenth level. */
const linkGrowth = (level: number) => Math.floor(level / 10) * 500;
const grown = (amount: number, level: number) => Math.floor((amount * (10_000 + linkGrowth(level))) / 10_000);
const linkStats = (level: number): AttrMap => ({
  hp_max: grown(level * 45, level),
  atk: grown(level * 5, level),
  def: level * 2,
  speed: Math.floor(level / 10),
});
const linkShare = (level: number): AttrMap => ({ hp_max_per: linkGrowth(level), atk_per: linkGrowth(level) });
const difference = (next: AttrMap, now: AttrMap): AttrMap =>
  Object.fromEntries(Object.entries(next).map(([name, value]) => [name, value - now[name]]));

const LINK_LEVELS = 60;
export const syncBonus: SyncBonusRow[] = range(0, LINK_LEVELS).map((id) => ({
  id,
  add_stats: linkStats(id),
  add_hpper: linkShare(id),
  add_stats_single: id === LINK_LEVELS ? {} : difference(linkStats(id + 1), linkStats(id)),
  add_hpper_single: id === LINK_LEVELS ? {} : difference(linkShare(id + 1), linkShare(id)),
  cost_item: id === LINK_LEVELS ? [] : items([LINK_CRYSTAL, 3 + id]),
}));

/** The slots that wait for a price; those before them are open from the start. */
export const syncSlot: { id: number; cost_item_1: ItemEntry[]; cost_item_2: ItemEntry[] }[] = range(4, 24).map(
  (id) => ({
    id,
    cost_item_1: items([LINK_CRYSTAL, (id - 3) * 10]),
    cost_item_2: items([DIAMOND, (id - 3) * 50]),
  }),
);

/** What units reach by themselves, and what the breached limit leads on to. */
const TOP_LEVEL = heroLv.length;
const SYNC_LEVELS = 160;
/** The price of the next sync level, in combat data: a day's work at first, and three days' in the end. */
const syncPrice = (level: number) => level ** 4 / 130;
export const syncUpgrade: { id: number; cost_item: ItemEntry[] }[] = range(TOP_LEVEL, SYNC_LEVELS).map((id) => {
  const data = syncPrice(id);
  const price = items([COMBAT_DATA, tidy(data)], [GOLD, tidy(0.8 * data)], [FINE_ALLOY, tidy(data / 15_000)]);
  return { id, cost_item: id === SYNC_LEVELS ? [] : price };
});

export const syncConfig = settings('id', 'name', {
  /** How many of the strongest units set the level. */
  sync_heroes: [5],
  /** The level that all of them need for the limit breach. */
  breach_level: [TOP_LEVEL],
  /** The sync level that opens the link. */
  link_open: [10],
  /** How long a slot rests after its unit left, in seconds. */
  slot_rest: [12 * 3600],
  slot_removecost: items([DIAMOND, 50]),
  /** The stars at which a unit type brings link materials, and what each of them brings. */
  star_arr: [5, 6, 8, 10, 13],
  star_arr_reward: items(
    [LINK_CRYSTAL, 10],
    [LINK_CRYSTAL, 15],
    [LINK_CRYSTAL, 25],
    [LINK_CRYSTAL, 40],
    [LINK_CRYSTAL, 80],
  ),
});
