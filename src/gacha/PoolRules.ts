import { chunk, sortBy, sumBy } from 'es-toolkit';
import { dropsOfGroup, type Prize, prizesOfDrop } from '../data/bag/dropGoods';
import { rowsOf, type TableRow, type Tables } from '../foundation/config/Tables';
import type { BuildData } from '../net/protocol';

/** After that many draws without any of these prizes one of them is sure. */
export interface Sure {
  need: number;
  prizes: Prize[];
}

/** What the next draw of a pool may bring: as it is drawn, and as it is shown. */
export interface Odds {
  prizes: Prize[];
  /** The promises one after the other; the last one stays. */
  first: Sure[];
  second: Sure[];
}

/** Prizes that come more often than their like. */
interface Favourites {
  ids: number[];
  /** Their share among units of their star. */
  share: number;
  /** They are favoured only among what is sure to come. */
  onlySure?: boolean;
}

/** The unit that a player has chosen in the wish build, sure after so many draws. */
export interface Target {
  need: number;
  heroId: number;
}

/** The pool that is there from the start. */
export const ADVANCED = 1;
/** The ordinary invitations, and those for aces. */
export const pilotPools = [9, 10];
/** Units that a player wishes for in the advanced build. */
export const wishes = 3;
export const WISHED_SHARE = 0.3;
const TARGET_SHARE = 0.5;
const FEATURED_PILOT_SHARE = 0.5;
const WISH_BUILD = 7;
const bestStar = 5;
const nobody: Favourites = { ids: [], share: 0 };

/** The draw pools, for the client and the server alike: what is shown and what is drawn come from here. */
export class PoolRules {
  constructor(private readonly tables: Tables) {}

  pool(id: number): TableRow<'summon'> | null {
    return this.tables.get('summon')?.getRowFromColName('id', id) ?? null;
  }

  odds(pool: TableRow<'summon'>, favourites = nobody, target?: Target): Odds {
    const liked: Favourites = target ? { ids: [target.heroId], share: TARGET_SHARE } : favourites;
    const promises = (flat: number[]): Sure[] =>
      chunk(flat, 2).map(([need, group]) => ({ need, prizes: this.prizes(group, liked) }));
    const ofTarget = target && [{ need: target.need, prizes: [{ id: target.heroId, num: 1, chance: 1 }] }];
    const isWish = pool.summon_type === WISH_BUILD;
    return {
      prizes: this.prizes(pool.summon_drop, liked.onlySure ? nobody : liked),
      first: ofTarget ?? (isWish ? [] : promises(pool.summon_affdrop)),
      second: promises(pool.summon_assdrop),
    };
  }

  /** What a wish build lets choose from; nothing in other pools. */
  targets(pool: TableRow<'summon'>): Target[] {
    if (pool.summon_type !== WISH_BUILD) return [];
    return chunk(pool.summon_affdrop, 3).map(([need, , heroId]) => ({ need, heroId }));
  }

  /** Everything that a drop group gives. */
  private prizes(groupId: number, { ids, share }: Favourites): Prize[] {
    const [[, dropId]] = dropsOfGroup(this.tables, groupId);
    const prizes = prizesOfDrop(this.tables, dropId);
    const liked = ids.filter((id) => prizes.some((prize) => prize.id === id));
    if (!liked.length) return prizes;
    const alike = prizes.filter(({ id }) => this.starOf(id) === this.starOf(liked[0]));
    const others = alike.filter(({ id }) => !liked.includes(id));
    if (!others.length) return prizes;
    const room = sumBy(alike, ({ chance }) => chance);
    const left = (room * (1 - share)) / sumBy(others, ({ chance }) => chance);
    return prizes.map((prize) => {
      if (!alike.includes(prize)) return prize;
      return { ...prize, chance: liked.includes(prize.id) ? (room * share) / liked.length : prize.chance * left };
    });
  }

  /** In the advanced build wished units are likelier, each until one of its camp has come that day. */
  wishedFavourites({ wishList = [], hitWishList = [] }: BuildData): Favourites {
    const campOf = (id: number) => this.tables.get('hero')?.getRowFromColName('id', id)?.race;
    const come = hitWishList.map(campOf);
    return { ids: wishList.filter((id) => !come.includes(campOf(id))), share: WISHED_SHARE };
  }

  /** 0 for what is no unit. */
  starOf(id: number): number {
    return this.tables.get('hero')?.getRowFromColName('id', id)?.star ?? 0;
  }

  /** The chance of each star, the best first, as a pool's help tells it. */
  chancesByStar({ prizes }: Odds): [star: number, chance: number][] {
    return [bestStar, 4, 3, 2]
      .map((star): [number, number] => [
        star,
        sumBy(
          prizes.filter(({ id }) => this.starOf(id) === star),
          ({ chance }) => chance,
        ),
      ])
      .filter(([, chance]) => chance > 0);
  }

  /** Pilots are in front by turns; a day of the server (1 on the first) has one, and it is that day of the pilot's span. */
  featuredPilot(openDay: number): { id: number; pilot: number; day: number } {
    const spans = sortBy(rowsOf(this.tables, 'summonPilotUp'), ['id']);
    let left = openDay % sumBy(spans, ({ day }) => day);
    if (left === 0) return { ...spans[spans.length - 1], day: 7 };
    for (const span of spans) {
      if (left <= span.day) return { ...span, day: left };
      left -= span.day;
    }
    return spans[0];
  }

  pilotFavourites(openDay: number): Favourites {
    return { ids: [this.featuredPilot(openDay).pilot], share: FEATURED_PILOT_SHARE, onlySure: true };
  }
}
