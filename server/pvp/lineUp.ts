import { sortBy } from 'es-toolkit';
import { firstPoints } from '../../src/pvp/race/points';
import type { Random } from '../battle/Random';
import type { Brief } from '../players/brief';
import type { Player } from '../players/Player';
import { hasBlocked } from '../rules/friends';
import { pointsRace } from '../rules/leaderboards';
import { isCross } from '../rules/serverAge';
import { ownPoints, raceOf } from './raceRecord';

const size = 4;
/** So much stronger or weaker somebody may be. */
const equals = 0.15;
/** Among how many neighbours each one is drawn. */
const neighbours = 6;

export const pointsOf = (hand: Pick<Player, 'calendar' | 'now'>, brief: Brief): number =>
  brief.score(pointsRace.type, pointsRace.season(hand))?.integral ?? firstPoints;

interface Candidate {
  brief: Brief;
  points: number;
}

/** Four to choose from: one who has fewer points, two about the same, one who has more. */
export function drawRivals(player: Player): number[] {
  const { user, random } = player;
  const own = ownPoints(player);
  const others = candidates(player);
  const power = user.combat ?? 0;
  const apart = ({ brief }: Candidate) => Math.abs(brief.combat - power);
  const alike = others.filter((one) => apart(one) <= power * equals);
  // Where nobody is as strong, the nearest have to do.
  const field = alike.length >= size ? alike : sortBy(others, [apart]).slice(0, neighbours * 2);
  const { grudge } = raceOf(player);
  const avenged = field.concat(others).find(({ brief }) => brief.userId === grudge);
  const chosen = avenged ? [avenged] : [];
  const add = (count: number, fits: (one: Candidate) => boolean) =>
    chosen.push(
      ...near(
        random,
        own,
        field.filter((one) => !chosen.includes(one) && fits(one)),
        count,
      ),
    );
  add(1, ({ points }) => points < own);
  add(1, ({ points }) => points > own);
  add(size - chosen.length, () => true);
  return sortBy(chosen, ['points']).map(({ brief }) => brief.userId);
}

const near = (random: Random, own: number, list: Candidate[], count: number) =>
  random.some(sortBy(list, [({ points }) => Math.abs(points - own)]).slice(0, neighbours), count);

function candidates(player: Player): Candidate[] {
  const { game, user } = player;
  const meets = isCross(player, user.gameId)
    ? ({ gameId }: Brief) => gameId === user.gameId || isCross(player, gameId)
    : ({ gameId }: Brief) => gameId === user.gameId;
  return [...game.briefs.values()]
    .filter((brief) => brief.userId !== user.userId && brief.hasRole && meets(brief) && brief.combat > 0)
    .filter(({ userId }) => !hasBlocked(player, userId))
    .map((brief) => ({ brief, points: pointsOf(player, brief) }));
}
