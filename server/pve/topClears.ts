import { randomBytes } from 'node:crypto';
import { setImmediate as nextLoop } from 'node:timers/promises';
import { pick, sortBy, uniqBy } from 'es-toolkit';
import * as v from 'valibot';
import { BATTLE_MODE, BATTLE_SCENE } from '../../src/battle/BattleGNS';
import type { BattleInfo, TopClear } from '../../src/net/protocol';
import type { Lineup } from '../battle/Lineup';
import { ownLineup } from '../battle/ownLineup';
import { simulate } from '../battle/simulate';
import type { Player } from '../players/Player';
import { type RunningBattle, teamsOf } from '../rules/battles';
import { sharedKind } from '../store/SharedRecords';

/** How a captain fights there. */
interface BossFight {
  enemy: Lineup;
  maxRound?: number;
  isWon?(battle: BattleInfo): boolean;
}

const shape = v.record(v.string(), v.array(v.looseObject({ userId: v.number(), rounds: v.number() })));
/** The best fights of a server by where they took place: the scene, the boss and the floor. */
const clears = sharedKind<Record<string, TopClear[]>>('clears', shape, () => ({}));
const most = 3;
/** So many captains try when nobody else has been there. */
const tries = 5;

const shown = ['userId', 'gameId', 'nickname', 'gender', 'flag', 'headFrame', 'level', 'combat'] as const;

/** Fewest rounds first, then least power. Each player stands there once. */
const ranked = (list: TopClear[]): TopClear[] =>
  uniqBy(sortBy(list, ['rounds', 'combat']), ({ userId }) => userId).slice(0, most);

/** A victory that may be among the best. */
export async function noteClear(player: Player, place: string, { rounds, data }: RunningBattle): Promise<void> {
  const brief = player.game.briefs.get(player.user.userId);
  if (!brief) return;
  // Nobody undresses the team to have won with less.
  const clear = { ...pick(brief, shown), combat: brief.bestPower, rounds, uuid: data.at(-1)!.uuid };
  const known = player.shared.look(clears, player.user.gameId)?.[place] ?? [];
  if (!ranked([...known, clear]).includes(clear)) return;
  await player.game.replays.keep(clear.uuid);
  const record = await player.shared.open(clears, player.user.gameId);
  // Another one may have won meanwhile.
  record[place] = ranked([...(record[place] ?? []), clear]);
}

/** The best clears of a place. Captains who are strong enough fill the empty ones, with fights that are really fought. */
export async function clearsOf(player: Player, place: string, fight: BossFight, power: number): Promise<TopClear[]> {
  const { gameId } = player.user;
  const known = player.shared.look(clears, gameId)?.[place] ?? [];
  if (known.length >= most) return known;
  const fresh = await fightsOfCaptains(player, fight, power, known);
  if (!fresh.length) return known;
  const record = await player.shared.open(clears, gameId);
  record[place] = ranked([...(record[place] ?? []), ...fresh]);
  return record[place];
}

async function fightsOfCaptains(
  player: Player,
  { enemy, maxRound, isWon = ({ winTeamId }) => winTeamId === 1 }: BossFight,
  power: number,
  known: TopClear[],
): Promise<TopClear[]> {
  const { game, now, user } = player;
  const strong = [...game.briefs.values()].filter(
    (brief) =>
      brief.gameId === user.gameId &&
      brief.userId !== user.userId &&
      brief.combat >= power &&
      known.every(({ userId }) => userId !== brief.userId),
  );
  const won: TopClear[] = [];
  for (const brief of sortBy(strong, ['combat']).slice(0, tries)) {
    if (known.length + won.length >= most) break;
    // Others are heard between two fights.
    await nextLoop();
    const record = await game.recordOf(brief.userId);
    const [team] = record ? teamsOf(record, BATTLE_SCENE.PVP_ING, BATTLE_MODE.DEFENSE) : [];
    if (!record || !team) continue;
    const name = randomBytes(12).toString('hex');
    const seed = Math.floor(player.random.next() * 2 ** 32);
    const battle = simulate(ownLineup({ ...record, now }, [team]), enemy, {
      seed,
      name,
      mapId: '',
      beginTimestamp: now,
      maxRound,
    });
    if (!isWon(battle)) continue;
    await game.replays.save(battle);
    const { uuid, round } = battle.result[0];
    await game.replays.keep(uuid);
    won.push({ ...pick(brief, shown), rounds: round, uuid });
  }
  return won;
}
