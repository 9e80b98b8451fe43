import { orderBy } from 'es-toolkit';
import { numberIn, settingsOf, type TableRow, type Tables } from '../../foundation/config/Tables';
import type { HeroData, ItemEntry } from '../../net/protocol';

/** A slot that is open: the key of the unit in it, and the server time from which it may take one again. */
export interface SyncSlot {
  idAlias: string;
  syncNextSetTime: number;
}

/** The sync centre's state as the server sends it. */
export interface SyncState {
  /** What the units in the slots are lifted to; high unit levels wait for it, too. */
  syncLevel?: number;
  /** Set once the limit is breached: the level no longer follows the strongest units, it is bought. */
  breach?: number;
  /** The open slots, from place 1 on. */
  slots?: SyncSlot[];
  linkLevel?: number;
  /** Unit type to the highest star for which link materials were claimed. */
  linkStars?: Record<string, number>;
}

/** One of the units that set the sync level; without a key the place is empty. */
export interface BreachEntry {
  idAlias: string;
  level: number;
  pos: number;
}

const LINKED_STAR = 5;

/** What the tables say of the sync centre, for the client and the server alike. */
export class SyncRules {
  constructor(private readonly tables: Tables) {}

  // ---- the level

  /** The strongest units; those in a slot count with their own level, behind their equals. */
  breachEntries(units: HeroData[]): BreachEntry[] {
    const ranked = orderBy(units, ['level', (unit) => Boolean(unit.syncLevel), 'star'], ['desc', 'asc', 'desc']);
    return Array.from({ length: this.breachCount }, (_, index) => {
      const { idAlias = '', level = 0 } = ranked[index] ?? {};
      return { idAlias, level, pos: index + 1 };
    });
  }

  /** Until the limit is breached, the weakest of the strongest units sets the level. */
  levelFrom(units: HeroData[]): number {
    const levels = units.map(({ level }) => level).sort((a, b) => b - a);
    return levels[this.breachCount - 1] ?? 0;
  }

  get breachCount(): number {
    return this.settings.sync_heroes[0];
  }

  /** What all of them need for the limit breach. */
  get breachLevel(): number {
    return this.settings.breach_level[0];
  }

  /** The price of the next sync level; none at the top. */
  upgradeCost(syncLevel: number): ItemEntry[] {
    return this.tables.get('syncUpgrade')?.getRowFromColName('id', syncLevel)?.cost_item ?? [];
  }

  /** As far as the sync level rises. */
  get topLevel(): number {
    const rows = this.tables.get('syncUpgrade');
    return rows ? numberIn(rows.getRow(rows.size() - 1), 'id') : 0;
  }

  /** The breakthrough step that belongs to a level. */
  stepsAt(level: number): number {
    const rows = this.tables.get('heroPromotion');
    const last = (rows?.size() ?? 1) - 1;
    for (let index = 0; index < last; index++) {
      const row = rows!.getRow(index);
      if (numberIn(row, 'max_lev') >= level) return numberIn(row, 'break_lev');
    }
    return numberIn(rows?.getRow(last), 'break_lev');
  }

  // ---- slots

  /** Those that nobody has to pay for. */
  firstSlots(): SyncSlot[] {
    const first = numberIn(this.tables.get('syncSlot')?.getRow(0), 'id');
    return Array.from({ length: Math.max(0, first - 1) }, emptySlot);
  }

  /** How many there are, the locked ones counted. */
  get slotCount(): number {
    const rows = this.tables.get('syncSlot');
    return rows ? numberIn(rows.getRow(rows.size() - 1), 'id') : 0;
  }

  slotRow(pos: number): TableRow<'syncSlot'> | null {
    return this.tables.get('syncSlot')?.getRowFromColName('id', pos) ?? null;
  }

  /** The first price when there is enough for it, else the second. */
  slotPrice(pos: number, countOf: (itemId: number) => number): ItemEntry | undefined {
    const row = this.slotRow(pos);
    const [first] = row?.cost_item_1 ?? [];
    const [second] = row?.cost_item_2 ?? [];
    return first && countOf(first.id) >= Number(first.num) ? first : (second ?? first);
  }

  /** How long a slot rests when its unit has left, in ms. */
  get restMs(): number {
    return this.settings.slot_rest[0] * 1000;
  }

  /** Ends a slot's rest. */
  get restPrice(): ItemEntry | undefined {
    return this.settings.slot_removecost[0];
  }

  // ---- the link

  isLinkOpen({ syncLevel = 0, linkLevel = 0 }: SyncState): boolean {
    return linkLevel > 0 || syncLevel >= this.linkOpensAt;
  }

  get linkOpensAt(): number {
    return this.settings.link_open[0];
  }

  link(level: number): TableRow<'syncBonus'> | null {
    return this.tables.get('syncBonus')?.getRowFromColName('id', level) ?? null;
  }

  get topLink(): number {
    return (this.tables.get('syncBonus')?.size() ?? 1) - 1;
  }

  /** The stars at which a type brings link materials. */
  get linkStars(): number[] {
    return this.settings.star_arr;
  }

  /** What a type brings next, once `star` has brought its own; nothing behind the last one. */
  nextLinkReward(star: number): ItemEntry | undefined {
    const next = this.linkStars.findIndex((threshold) => threshold > star);
    return this.settings.star_arr_reward[next];
  }

  /** What the best stars of the player's types have earned beyond what was claimed, and the claims that then stand. */
  linkRewards(best: Record<string, unknown>, claimed: Record<string, number>) {
    const linkStars = { ...claimed };
    const rewards: ItemEntry[] = [];
    const prizes = this.settings.star_arr_reward;
    for (const [heroId, star] of Object.entries(best)) {
      if (!this.isLinked(Number(heroId))) continue;
      this.linkStars.forEach((threshold, index) => {
        if (threshold > Number(star) || threshold <= (linkStars[heroId] ?? 0)) return;
        linkStars[heroId] = threshold;
        if (prizes[index]) rewards.push(prizes[index]);
      });
    }
    return { linkStars, rewards };
  }

  /** Only the best types are part of the link. */
  isLinked(heroId: number): boolean {
    return numberIn(this.tables.get('hero')?.getRowFromColName('id', heroId), 'star') === LINKED_STAR;
  }

  private get settings() {
    return settingsOf(this.tables, 'syncConfig');
  }
}

export const emptySlot = (): SyncSlot => ({ idAlias: '', syncNextSetTime: 0 });
