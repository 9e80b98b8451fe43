import { countBy, orderBy } from 'es-toolkit';
import { type EmbattleHeroInfo, type EmbattleParam, type Pairs, pairsOf } from './EmbattleParam';
import { teamSize } from './lineups';

type Wishes = Pick<
  EmbattleParam,
  'race_limit' | 'job_limit' | 'race_priority' | 'job_priority' | 'race_max_priority' | 'job_max_priority'
>;

const DEFENCE = 4;

/**
 * The best units for a team: first whatever the mode asks for, then the strongest. Defenders come first, because the
 * first places of a layout are those that the enemy meets first. `isTaken` tells who stands somewhere already.
 */
export function quickFill(
  offered: EmbattleHeroInfo[],
  wishes: Wishes,
  isTaken: (unit: EmbattleHeroInfo) => boolean,
): EmbattleHeroInfo[] {
  const candidates = orderBy(offered, ['combat'], ['desc']);
  const chosen: EmbattleHeroInfo[] = [];
  const isFree = (unit: EmbattleHeroInfo) =>
    chosen.length < teamSize &&
    !isTaken(unit) &&
    !chosen.some(({ id, idAlias }) => id === unit.id || idAlias === unit.idAlias);

  const wanted = [
    ['race', wishes.race_limit],
    ['job', wishes.job_limit],
    ['race', wishes.race_priority],
    ['job', wishes.job_priority],
  ] as const;
  for (const [kind, pairs] of wanted) {
    for (const [key, count] of pairsOf(pairs ?? [])) {
      for (let taken = 0; taken < count; taken++) {
        const next = candidates.find((unit) => unit[kind] === key && isFree(unit));
        if (!next) break;
        chosen.push(next);
      }
    }
  }

  for (const unit of candidates) {
    const { race_max_priority, job_max_priority } = wishes;
    const fits = hasRoom(chosen, 'race', race_max_priority, unit) && hasRoom(chosen, 'job', job_max_priority, unit);
    if (fits && isFree(unit)) chosen.push(unit);
  }
  return orderBy(chosen, [({ job }) => job !== DEFENCE], ['asc']);
}

/** Whether a team may have one more of the unit's camp or role. */
function hasRoom(
  team: EmbattleHeroInfo[],
  kind: 'race' | 'job',
  most: Pairs | undefined,
  unit: EmbattleHeroInfo,
): boolean {
  const bounds = pairsOf(most ?? []).flatMap(([key, count]) => (key === unit[kind] ? count : []));
  return (countBy(team, (one) => one[kind])[unit[kind]] ?? 0) < Math.min(teamSize, ...bounds);
}
