import { baseStarOf, DEFENCE, SUPPORT, type Unit } from '../../content/cast';
import { growthAt } from '../../content/enemies';
import { teamSize } from '../../src/formation/lineups';
import type { HeroData } from '../../src/net/protocol';
import { bare } from '../battle/combatants';
import { along, type Line } from './along';
import { type Captain, topLevel } from './Captain';

/** From this level on captains have the best units. */
const wellManned = 8;
/** From this one on they know their way about. */
export const seasoned = 20;
/** Nobody is above this one in the first two months. Players go on then, and so do captains: by better units and more stars. */
export const settled = 113;

const teamCount = 3;
/** So many levels each team is behind the one before. */
const behind = 5;
export const mostSynced = 160;

/** The units of a captain of that level, team by team, before they are fitted out. Only to be read: others have the same. */
export function unitsOf(captain: Captain, level: number): readonly HeroData[] {
  const stars = level < wellManned ? [3, 4] : level < settled ? [4, 5] : [5];
  const isBest = ({ id }: Unit) => stars.includes(baseStarOf(id));
  const liked = captain.favourites();
  const crew = [...liked.filter(isBest), ...liked.filter((unit) => !isBest(unit))];
  const best = Math.min(mostSynced, Math.round(along(unitLevels, level) * thrift(captain)));
  const units: HeroData[] = [];
  for (let team = 0; team < teamCount; team++) {
    const members = crew.slice(team * teamSize, (team + 1) * teamSize).sort((a, b) => standing(a) - standing(b));
    for (const { id } of members)
      units.push(recruit(id, Math.max(1, best - team * behind), starsAhead(captain, level)));
  }
  return units;
}

/** By the captain's own level: units run ahead, as those of players do, until breakthroughs hold them up. */
const unitLevels: Line = [
  [1, 1],
  [4, 8],
  [9, 17],
  [16, 27],
  [22, 33],
  [33, 45],
  [47, 66],
  [59, 73],
  [70, 84],
  [80, 91],
  [89, 93],
  [100, 96],
  [112, 112],
  [122, 126],
  [160, 160],
];

/** Whoever is keen raises more of what there is, in levels and stars. */
const thrift = ({ share }: Captain) => 0.75 + 0.3 * share;
const starsAhead = ({ share }: Captain, level: number) =>
  Math.min(3, Math.round(7 * share) - 2) + Math.max(0, Math.floor((level - settled) / 15));

/** Who takes the blows stands in front, who helps behind. */
const standing = ({ job }: Unit) => (job === DEFENCE ? 0 : job === SUPPORT ? 2 : 1);

/** Captains have the same units again and again. */
const known = new Map<string, HeroData>();

function recruit(id: number, level: number, ahead: number): HeroData {
  const key = `${id} ${level} ${ahead}`;
  const syncLevel = level > topLevel ? level : 0;
  const own = Math.min(topLevel, level);
  const unit = known.get(key) ?? { ...bare(id, own, growthAt(own).star + ahead), idAlias: `unit_${id}`, syncLevel };
  known.set(key, unit);
  return unit;
}
