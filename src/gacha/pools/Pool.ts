import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { checkCosts } from '../../home/prices/costs';
import type { BuildData, ItemEntry } from '../../net/protocol';
import { type Odds, PoolRules, type Sure } from '../PoolRules';
import type { PoolRow } from './poolRows';

export type DrawNum = 1 | 10;

/** What a draw ends in: who is rare and then cards, cards alone, rewards out of a crate, or rewards at once. */
type Shows = 'reveal' | 'cards' | 'crate' | 'rewards';

/** What a draw brought, and what there was before. */
export interface Draw {
  pool: Pool;
  num: DrawNum;
  rewards: ItemEntry[];
  /** Unit types that the player had owned before. */
  known: ReadonlySet<number>;
}

/** What is sure to come within so many draws. */
export interface Promised {
  left: number;
  need: number;
  /** Language keys: before the number of draws, with it, and what they bring. */
  words: [before: string, times: string, ...what: string[]];
}

/** A pool as its buttons see it: what a draw costs, what is promised, and how to draw. */
export abstract class Pool {
  readonly shows: Shows = 'reveal';
  /** What the button of a free draw says. */
  readonly freeWord: string = '4_wish49';

  constructor(readonly row: PoolRow) {}

  get id(): number {
    return this.row.id;
  }

  /** How far the player is in it. */
  abstract get state(): BuildData;
  /** The next single draw costs nothing. */
  abstract get isFree(): boolean;
  protected abstract send(num: DrawNum, done: (rewards: ItemEntry[]) => void): void;

  /** What is in it now, as it is drawn. */
  get odds(): Odds {
    return rules().odds(this.row);
  }

  get promises(): Promised[] {
    const { count = 0, countIndex = 0, count2 = 0, countIndex2 = 0 } = this.state;
    const { first, second } = this.odds;
    return [this.promised(first, countIndex, count), this.promised(second, countIndex2, count2)].flat();
  }

  /** The last promise stays; one that each draw keeps needn't be told. */
  private promised(steps: Sure[], index: number, count: number): Promised[] {
    const step = steps[Math.min(index, steps.length - 1)];
    if (!step || step.need === 1) return [];
    const { need, prizes } = step;
    const words = this.wordsFor(prizes.length === 1 ? prizes[0].id : undefined);
    return [{ left: Math.max(1, need - count), need, words }];
  }

  /** What is said of a promise, which may be one unit. */
  protected wordsFor(heroId?: number): Promised['words'] {
    if (!heroId) return ['4_wish40', '4_wish42', '4_wish41'];
    return ['4_wish40', '4_wish42', '8_build_9', AppMain.Invoke.Card.GetNameById(heroId)];
  }

  /** Draws for diamonds that are left today. */
  get diamondDrawsLeft(): number {
    const most = this.row.costdiamond_limit;
    return most ? Math.max(0, most - (this.state.diamondCount ?? 0)) : Number.POSITIVE_INFINITY;
  }

  /** Tickets when they cover all of it, else diamonds, if any are taken. */
  price(num: DrawNum): ItemEntry {
    const size = num === 1 ? 'one' : 'ten';
    const [ticket] = this.row[`${size}_costitem`];
    const [diamonds] = this.row[`${size}_costdiamond`];
    if (!diamonds) return ticket;
    return !ticket || (!AppMain.Invoke.Bag.covers(ticket) && this.diamondDrawsLeft >= num) ? diamonds : ticket;
  }

  /** Draws, unless something is missing, which the player is told then. */
  draw(num: DrawNum, done: (draw: Draw) => void): void {
    if (!this.hasRoom(num) || !this.isReady() || !this.isPaid(num)) return;
    const known = new Set(Object.keys(AppMain.Invoke.userData.getUserInfo().heroStarMap ?? {}).map(Number));
    this.send(num, (rewards) => {
      if (rewards.length) done({ pool: this, num, rewards, known });
      else TooltipText.i18nShow('4_wish108');
    });
  }

  /** Whatever the pool asks for besides room and money. */
  protected isReady(): boolean {
    return true;
  }

  protected hasRoom(num: DrawNum): boolean {
    const free = roomForUnits();
    if (free >= num) return true;
    TooltipText.i18nShow(free > 0 ? '4_wish135' : '4_wish118');
    return false;
  }

  protected isPaid(num: DrawNum): boolean {
    if (num === 1 && this.isFree) return true;
    return checkCosts([this.price(num)]);
  }
}

export const rules = () => new PoolRules(AppMain.Invoke.Config);

export function roomForUnits(): number {
  const { bagData, userData } = AppMain.Invoke;
  return userData.getHeroBagNum() - Object.keys(bagData.getBagData().heroMap).length;
}
