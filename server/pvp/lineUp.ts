import { clamp, memoize, sortBy } from 'es-toolkit';
import { firstPoints } from '../../src/pvp/race/points';
import type { Brief } from '../players/brief';
import type { Player } from '../players/Player';
import { pointsRace } from '../rank/leaderboards';
import { isCross } from '../rules/serverAge';
import { hasBlocked } from '../social/friendships';
import { bestPowerOf } from '../units/power';
import { ownPoints, type RaceRecord, raceOf } from './raceRecord';

const size = 4;
/** So much weaker and stronger somebody may be, for whoever wins as many fights as they should. */
const [weaker, stronger] = [0.14, 0.06];
const fairShare = 2 / 3;
/** The first fights of a season say little: they count beside so many with just that share. */
const benefitOfDoubt = 10;
/** Among how many neighbours each one is drawn. */
const neighbours = 12;
/** Whose power is looked at: working it out for whole servers would take too long. */
const considered = 160;

export const pointsOf = (hand: Pick<Player, 'calendar' | 'now'>, brief: Brief): number =>
  brief.score(pointsRace.type, pointsRace.season(hand))?.integral ?? firstPoints;

interface Candidate {
  brief: Brief;
  points: number;
}

/** Four to choose from: one who has fewer points, two about the same, one who has more. */
export function drawRivals(player: Player): number[] {
  const { random } = player;
  const own = ownPoints(player);
  const power = bestPowerOf(player);
  const apart = ({ brief }: Candidate) => Math.abs(brief.bestPower - power);
  const all = sortBy(candidates(player), [({ points }) => Math.abs(points - own)]);
  const around = all.slice(0, considered).filter(({ brief }) => brief.bestPower > 0);
  const harder = edge(raceOf(player));
  const isAlike = ({ brief }: Candidate) =>
    brief.bestPower >= power * (1 + harder - weaker) && brief.bestPower <= power * (1 + harder + stronger);
  const alike = around.filter(isAlike);
  // Where nobody is as strong, the nearest have to do.
  const field = alike.length >= size ? alike : sortBy(around, [apart]).slice(0, neighbours * 2);
  const { grudge } = raceOf(player);
  const chosen = all.filter(({ brief }) => brief.userId === grudge);
  const add = (count: number, fits: (one: Candidate) => boolean) => {
    const others = field.filter((one) => !chosen.includes(one) && fits(one));
    chosen.push(...random.some(sortBy(others, [({ points }) => Math.abs(points - own)]).slice(0, neighbours), count));
  };
  add(1, ({ points }) => points < own);
  add(1, ({ points }) => points > own);
  add(size - chosen.length, () => true);
  return sortBy(chosen, ['points']).map(({ brief }) => brief.userId);
}

/** Power doesn't tell all of a team: whoever wins more of the season's fights than others meets stronger ones. */
function edge({ season: { wins, fights } }: Pick<RaceRecord, 'season'>): number {
  const share = (wins + fairShare * benefitOfDoubt) / (fights + benefitOfDoubt);
  return clamp(share - fairShare, -0.05, 0.09);
}

function candidates(player: Player): Candidate[] {
  const { game, user } = player;
  const isGrownUp = memoize((gameId: number) => isCross(player, gameId));
  const meets = ({ gameId }: Brief) => gameId === user.gameId || (isGrownUp(user.gameId) && isGrownUp(gameId));
  return [...game.briefs.values()]
    .filter((brief) => brief.userId !== user.userId && brief.hasRole && meets(brief))
    .filter(({ userId }) => !hasBlocked(player, userId))
    .map((brief) => ({ brief, points: pointsOf(player, brief) }));
}
