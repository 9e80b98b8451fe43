import { baseStarOf, DEFENCE, SUPPORT, type Unit } from '../../content/cast';
import type { HeroData } from '../../src/net/protocol';
import { bare } from '../battle/combatants';
import { type Captain, topLevel } from './Captain';

/** From this level on captains have the best units. */
export const seasoned = 20;

export const teamSize = 6;
const teamCount = 3;
/** So many levels each team is behind the one before. */
const behind = 5;

/** The units of a captain of that level, team by team, before they are fitted out. Only to be read: others have the same. */
export function unitsOf(captain: Captain, level: number): readonly HeroData[] {
  const stars = level < seasoned ? [3, 4] : [4, 5];
  const isBest = ({ id }: Unit) => stars.includes(baseStarOf(id));
  const liked = captain.favourites();
  const crew = [...liked.filter(isBest), ...liked.filter((unit) => !isBest(unit))];
  const units: HeroData[] = [];
  for (let team = 0; team < teamCount; team++) {
    const members = crew.slice(team * teamSize, (team + 1) * teamSize).sort((a, b) => standing(a) - standing(b));
    for (const { id } of members) units.push(recruit(id, Math.max(1, level - team * behind)));
  }
  return units;
}

/** Who takes the blows stands in front, who helps behind. */
const standing = ({ job }: Unit) => (job === DEFENCE ? 0 : job === SUPPORT ? 2 : 1);

/** Captains have the same units again and again. */
const known = new Map<string, HeroData>();

function recruit(id: number, level: number): HeroData {
  const key = `${id} ${level}`;
  const syncLevel = level > topLevel ? level : 0;
  const unit = known.get(key) ?? { ...bare(id, Math.min(topLevel, level)), idAlias: `unit_${id}`, syncLevel };
  known.set(key, unit);
  return unit;
}
