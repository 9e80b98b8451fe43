import { AppMain } from '../../foundation/AppMain';
import { openPopup } from '../../foundation/loader/openPopup';
import { effectiveSteps, type HeroRecord } from '../power/HeroCalculator';

/** What holds a unit at its level: nothing, its stars, or the account's sync level. */
type CapReason = 'star' | 'sync' | undefined;

export const tipTypes = { star: 1, sync: 2 } as const;

/** The lower of the two caps counts. */
export function capReasonOf(hero: HeroRecord): CapReason {
  const [, byStar, bySync] = AppMain.Invoke.Card.GetHeroLevMaxByStepAdStar(effectiveSteps(hero), hero.star);
  if (hero.level >= bySync && bySync < byStar) return 'sync';
  return hero.level >= byStar ? 'star' : undefined;
}

/** Tells the player what the unit waits for, and offers the way there. */
export function explainCap(reason: NonNullable<CapReason>, hero: HeroRecord): void {
  const [, syncLevel] = AppMain.Invoke.heroData.getHeroSyncLevel();
  openPopup('mainScene/prefabs/CardDetails/cardProperty/card_tips', {
    num: reason === 'star' ? hero.star + 1 : syncLevel,
    type: tipTypes[reason],
    info: { heroInfo: hero },
  });
}
