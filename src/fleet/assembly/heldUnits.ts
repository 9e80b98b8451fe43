import { keyBy } from 'es-toolkit';
import type { LockedUnit } from '../../formation/lineups';
import { netBattleHelper } from '../../formation/netBattleHelper';
import { AppMain } from '../../foundation/AppMain';
import { cardHelper } from '../../units/cardHelper';
import type { HeroRecord } from '../../units/power/HeroCalculator';

/** An owned unit, and what speaks against using it up. */
export interface OwnedUnit extends HeroRecord {
  race: number;
  /** The protected lineup that it stands in. */
  team: LockedUnit | null;
  /** The limit breach of the sync centre lives on its level. */
  carriesSync: boolean;
}

export function ownedUnits(): OwnedUnit[] {
  const { Card, heroData } = AppMain.Invoke;
  const rules = cardHelper.rules();
  // Of several teams the first one is named: other modes go along with the campaign's.
  const teams = keyBy(netBattleHelper.getLockBattleHeros().reverse(), ({ idAlias }) => idAlias);
  return heroData.getDatas(true).map((hero) => ({
    ...hero,
    race: Card.GetRaceById(hero.id),
    team: teams[hero.idAlias] ?? null,
    carriesSync: !rules.breachStandsWithout(hero),
  }));
}

/** Why a unit can't be used up. */
export const Held = { locked: 1, placed: 2, synced: 3, carriesSync: 4 } as const;
export type Held = (typeof Held)[keyof typeof Held];

/** That no unit is left for something, whose name goes into the text. */
export const heldText: Record<Held, string> = {
  [Held.locked]: '4_wish130',
  [Held.placed]: '4_wish131',
  [Held.synced]: '4_wish132',
  [Held.carriesSync]: 'code_626',
};

export function heldBy({ lock, team, syncLevel, carriesSync }: OwnedUnit): Held | 0 {
  if (carriesSync) return Held.carriesSync;
  if (lock) return Held.locked;
  if (team) return Held.placed;
  return syncLevel ? Held.synced : 0;
}
