import { AppMain } from '../../foundation/AppMain';
import { cardHelper } from '../cardHelper';
import type { HeroRecord } from '../power/HeroCalculator';

/** Levels shown in advance while the button is held: one request buys them all when it is released. */
export class HeldLevels {
  private readonly balances = new Map<number, number>();
  gained = 0;

  /** `hero` is a copy that may be changed. */
  constructor(private readonly hero: HeroRecord) {}

  /** Takes the next level's price off the balances; nothing when the unit stands at its cap or the price is too high. */
  next(cap: number): 'risen' | 'capped' | 'short' {
    const { hero } = this;
    const need = cardHelper.GetUpHeroLvNeed(hero.level);
    if (!need.length || need.some(({ id, num }) => this.balanceOf(id) < num)) return 'short';
    if (hero.level >= cap) return 'capped';
    for (const { id, num } of need) this.balances.set(id, this.balanceOf(id) - num);
    hero.level++;
    this.gained++;
    const { heroData } = AppMain.Invoke;
    hero.attr = heroData.getHeroAllAttrAdded(hero);
    hero.combat = heroData.getHeroAttrCombat(hero);
    return 'risen';
  }

  balanceOf(itemId: number): number {
    return this.balances.get(itemId) ?? AppMain.Invoke.Bag.getPropertyCount(itemId);
  }
}
