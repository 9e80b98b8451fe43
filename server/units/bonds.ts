import { heroFettersattr } from '../../content/tables/growth';
import { hero } from '../../content/tables/units';
import { isAlike } from '../../src/data/plainData';
import { bondSteps } from '../../src/units/bonds/bondSteps';
import type { Player } from '../players/Player';

const lastStars = new Map(hero.map((row) => [row.id, row.max_star]));

/** Bonds live on the best star that each type ever had; a table that changes reaches everybody. */
export function followBonds({ user }: Pick<Player, 'user'>): void {
  const steps = heroFettersattr.map(({ id, heroes }) => [id, bondSteps(heroes, lastStars, user.heroStarMap)] as const);
  const starActiveCountMap = Object.fromEntries(steps.filter(([, count]) => count > 0));
  if (!isAlike(starActiveCountMap, user.heroFettersData?.starActiveCountMap ?? {}))
    user.heroFettersData = { starActiveCountMap };
}
