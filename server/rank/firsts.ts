import { groupBy, minBy } from 'es-toolkit';
import * as v from 'valibot';
import { type RankRewardRow, rankReward } from '../../content/tables/arena';
import { Virtual_drill_floor } from '../../content/tables/sorties';
import { RankListType } from '../../src/rank/RankListType';
import type { Surroundings } from '../Hand';
import type { Player } from '../players/Player';
import { scoreOf } from '../players/scores';
import { sharedKind } from '../store/SharedRecords';
import { boards } from './Board';

/** Who was the first on a server to reach a mark, and when. */
interface First {
  userId: number;
  nickname: string;
  flag: string | number;
  gender: string | number;
  createTime: number;
}

const shape = v.record(v.string(), v.looseObject({ userId: v.number(), createTime: v.number() }));
/** By server, then by the id of the mark. Once somebody stands here, the mark is reached for everybody and for good. */
const firsts = sharedKind<Record<number, First>>('firsts', shape, () => ({}));

/** When each server was last looked through: that takes long, and is the same for all. */
const looks = new WeakMap<Surroundings, Map<number, number>>();
const pause = 5000;

/** The marks that somebody has reached, with whoever was the first. What the player has reached counts at once. */
export async function firstsOf(player: Player): Promise<Readonly<Record<number, First>>> {
  const { game, now, user } = player;
  const known = player.shared.look(firsts, user.gameId)!;
  const open = Object.entries(
    groupBy(
      rankReward.filter(({ id }) => !(id in known)),
      ({ rank_id }) => rank_id,
    ),
  );
  const looked = looks.get(game) ?? new Map<number, number>();
  looks.set(game, looked);
  const last = looked.get(user.gameId) ?? Number.NEGATIVE_INFINITY;
  const isFresh = now >= last && now < last + pause;
  if (isFresh && !open.some(([board, marks]) => hasReached(player, Number(board), marks))) return known;
  const fresh = open.flatMap(([board, marks]) => reachedOf(Number(board), marks, player));
  looked.set(user.gameId, now);
  if (!fresh.length) return known;
  const record = await player.shared.open(firsts, user.gameId);
  for (const [id, first] of fresh) record[id] ??= first;
  return record;
}

function hasReached(player: Player, type: number, marks: RankRewardRow[]): boolean {
  const board = boards.get(type);
  const score = board && scoreOf(player, type, board.season(player));
  return Boolean(score) && marks.some((mark) => score!.integral >= neededFor(mark));
}

function reachedOf(type: number, marks: RankRewardRow[], player: Player): [id: number, First][] {
  const board = boards.get(type);
  if (!board) return [];
  const season = board.season(player);
  // What was reached on the last day of a season counts as well.
  const seasons = season ? [season, board.season({ calendar: player.calendar, now: season - 1 })] : [season];
  const all = seasons.flatMap((one) => board.standings(player, player.user.gameId, one));
  return marks.flatMap((mark): [number, First][] => {
    const needed = neededFor(mark);
    const first = minBy(
      all.filter(({ integral }) => integral >= needed),
      ({ at }) => at,
    );
    if (!first) return [];
    // Captains come last of all who have reached the same.
    const { userId, nickname, flag, gender } = first.brief;
    return [[mark.id, { userId, nickname, flag, gender, createTime: Math.min(first.at || player.now, player.now) }]];
  });
}

const neededFor = ({ rank_id, param }: RankRewardRow) => (rank_id === RankListType.drill ? floorOf(param) : param);

/** A mark of the drill names a stage. */
const floorOf = (stage: number) => Virtual_drill_floor.find(({ fb_id }) => fb_id === stage)?.floor ?? Infinity;
