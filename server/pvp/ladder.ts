import { mapValues, orderBy } from 'es-toolkit';
import * as v from 'valibot';
import { pvp_qualifying_group } from '../../content/tables/arena';
import { moment } from '../Agenda';
import { isCaptain } from '../captains/Captain';
import type { Hand, Surroundings } from '../Hand';
import type { Placed, Where } from '../rank/Board';
import { type OpenRecords, sharedKind } from '../store/SharedRecords';

/** Who stands where, by group: 1 bronze, 2 silver, 3 gold. The first of a list is the first of the group. */
export type Ladder = Record<number, number[]>;

export interface Place {
  group: number;
  /** From 1. */
  rank: number;
}

/** From the best group down: the last one takes everybody who is left. */
const groups = [...pvp_qualifying_group].reverse();
const shape = v.looseObject(Object.fromEntries(groups.map(({ type }) => [type, v.array(v.number())])));
const ladders = sharedKind<Ladder>('ladder', shape);

export function placeOnLadder(ladder: Readonly<Ladder>, userId: number): Place | undefined {
  for (const { type: group } of groups) {
    const index = ladder[group].indexOf(userId);
    if (index >= 0) return { group, rank: index + 1 };
  }
  return undefined;
}

/** The server's own captains, by their power, on all places that no player has taken. */
function filled(game: Surroundings, gameId: number, last?: Readonly<Ladder>): Ladder {
  const crew = new Set(game.captains.crewOf(gameId).map(({ userId }) => userId));
  const known = [...crew].map((userId) => game.briefs.get(userId)!);
  const waiting = orderBy(known, ['combat'], ['desc']).map(({ userId }) => userId);
  const ladder = Object.fromEntries(
    groups.map(({ type, places }) => {
      const taken = last?.[type] ?? [];
      const size = places || Math.max(taken.length, waiting.length);
      const all = Array.from({ length: size }, (_, index) => {
        const holder = taken[index];
        return holder && !crew.has(holder) ? holder : waiting.shift();
      });
      return [type, all.filter((userId) => userId !== undefined)];
    }),
  );
  ladder[groups.at(-1)!.type].push(...waiting);
  return ladder;
}

/** Whoever is missing makes room: files may be deleted, or damaged. */
const withoutGone = ({ briefs }: Surroundings, ladder: Readonly<Ladder>): Ladder =>
  mapValues(ladder, (places) => places.filter((userId) => isCaptain(userId) || briefs.has(userId)));

/** As last saved, only to be read. */
export const lookAtLadder = (
  { game, shared }: { game: Surroundings; shared?: Pick<OpenRecords, 'look'> },
  gameId: number,
): Readonly<Ladder> => withoutGone(game, (shared ?? game.shared).look(ladders, gameId) ?? filled(game, gameId));

/** Until a player climbs it, a ladder is the captains' alone. */
export const isClimbed = ({ shared }: Surroundings, gameId: number): boolean => shared.all(ladders).has(String(gameId));

/** To be changed freely. */
export async function openLadder({ game, shared }: Hand, gameId: number): Promise<Ladder> {
  const ladder = await shared.open(ladders, gameId, () => filled(game, gameId));
  return Object.assign(ladder, withoutGone(game, ladder));
}

/** As the leaderboard of a group has it; beside the place it tells the power. */
export function placesOf({ game }: Where, gameId: number, group: number): Placed[] {
  const places = lookAtLadder({ game }, gameId)[group];
  return places.map((userId, index) => ({
    userId,
    integral: places.length - index,
    integral2: game.briefs.get(userId)?.combat ?? 0,
  }));
}

/** With each week those captains move up who have grown. Players keep their places. */
moment(
  'ladders',
  (after, calendar) => calendar.endOf('week', after),
  async (hand) => {
    for (const gameId of hand.shared.lookAll(ladders).keys()) {
      const ladder = await openLadder(hand, Number(gameId));
      Object.assign(ladder, filled(hand.game, Number(gameId), ladder));
    }
    return hand.now;
  },
);
