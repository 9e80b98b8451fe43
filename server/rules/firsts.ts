import { minBy } from 'es-toolkit';
import { type RankRewardRow, rankReward } from '../../content/tables/arena';
import { Virtual_drill_floor } from '../../content/tables/sorties';
import { RankListType } from '../../src/rank/RankListType';
import type { Player } from '../players/Player';
import { sharedKind } from '../store/SharedRecords';
import { boards } from './boards';

/** Who was the first on a server to reach a mark, and when. */
interface First {
  userId: number;
  nickname: string;
  flag: string | number;
  gender: string | number;
  createTime: number;
}

/** By server, then by the id of the mark. Once somebody stands here, the mark is reached for everybody and for good. */
const firsts = sharedKind<Record<number, First>>('firsts', () => ({}));

/** The marks that somebody has reached, with whoever was the first. */
export async function firstsOf(player: Player): Promise<Readonly<Record<number, First>>> {
  const { gameId } = player.user;
  const known = player.shared.look(firsts, gameId)!;
  const fresh = rankReward.flatMap((mark) => {
    const first = mark.id in known ? undefined : firstTo(mark, player);
    return first ? ([[mark.id, first]] as const) : [];
  });
  if (!fresh.length) return known;
  const record = await player.shared.open(firsts, gameId);
  for (const [id, first] of fresh) record[id] ??= first;
  return record;
}

function firstTo({ rank_id, param }: RankRewardRow, player: Player): First | undefined {
  const board = boards.get(rank_id);
  if (!board) return undefined;
  const needed = rank_id === RankListType.drill ? floorOf(param) : param;
  const season = board.season(player);
  // What was reached on the last day of a season counts as well.
  const seasons = season ? [season, board.season({ calendar: player.calendar, now: season - 1 })] : [season];
  const all = seasons.flatMap((one) => board.standings(player, player.user.gameId, one));
  const first = minBy(
    all.filter(({ integral }) => integral >= needed),
    ({ at }) => at,
  );
  if (!first) return undefined;
  const { userId, nickname, flag, gender } = first.brief;
  return { userId, nickname, flag, gender, createTime: Math.min(first.at || player.now, player.now) };
}

/** A mark of the drill names a stage. */
const floorOf = (stage: number) => Virtual_drill_floor.find(({ fb_id }) => fb_id === stage)?.floor ?? Infinity;
