import { randomBytes } from 'node:crypto';
import { chunk, compact, sumBy } from 'es-toolkit';
import { BATTLE_MODE, BATTLE_SCENE } from '../../src/battle/BattleGNS';
import { BattleSceneMapIdMgr, type MapIdInfo } from '../../src/battle/BattleSceneMapIdMgr';
import { modeRules } from '../../src/battle/modeRules';
import { unitsOf } from '../../src/formation/lineups';
import { hour } from '../../src/foundation/tools/Calendar';
import type { BattleInfo, BattlingData, EmbattleQueueData } from '../../src/net/protocol';
import { moment } from '../Agenda';
import type { Lineup, Team } from '../battle/Lineup';
import { ownLineup } from '../battle/ownLineup';
import { simulate } from '../battle/simulate';
import { Code, refuse } from '../codes';
import type { Player } from '../players/Player';
import type { PlayerRecord } from '../players/PlayerRecord';
import { comfort } from '../shop/offers';
import { isUnlocked } from './unlocks';

/** What a mode may ask of a battle that is over. */
export interface Outcome {
  winTeamId: 1 | 2;
  /** What the player's side has dealt. */
  damage: number;
  /** Rounds of the longest fight. */
  rounds: number;
  /** How many of the player's units didn't last. */
  fallen: number;
  /** The share of its HP that the player's side has left in all, and that each of its units has. */
  health: number;
  left: Record<string, number>;
  /** The types of those units, of which some may be used up before the battle is settled. Older servers didn't note them. */
  types?: number[];
}

/** A battle that was decided and isn't settled yet. */
export interface RunningBattle extends BattlingData, Outcome {
  /** Damage that has counted when the battle began. It is none of `damage`, which older servers count at the end. */
  counted?: number;
}

/** A mode's answer to the end of a battle, kept in case that it got lost on its way. */
interface Settlement {
  mapId: string;
  answer: object;
  /** Of its record. */
  uuid?: string;
}

export interface PlayerBattles {
  /** By scene: each has one at most. */
  running: Record<string, RunningBattle>;
  settled: Record<string, Settlement>;
}

export interface BattlePlan {
  mapId: string;
  enemy: Lineup;
  maxRound?: number;
  isPvp?: boolean;
  /** What the mode does to the player's side: units that are lent, hurt or stronger than usual. */
  own?(lineup: Lineup): Lineup;
  /** What it takes to begin. Whoever comes back to a battle that runs has paid. */
  pay?(): void;
  /** Instead of the teams saved for the scene. */
  queues?: (EmbattleQueueData | null)[];
  /** Pairs of a camp or role and how many units of it each team needs at least. */
  race_limit?: number[];
  job_limit?: number[];
}

/** Where a battle of a mode's scene takes place; the client names the map. */
export function placeIn(scene: BATTLE_SCENE, mapId: string): MapIdInfo {
  const place = BattleSceneMapIdMgr.parseMapId(mapId);
  if (place.battleScene !== scene) throw refuse(Code.noSuchThing);
  return place;
}

/**
 * Lets the player's saved teams fight, one for each team of the enemy, and sends the battle. Whoever joins again before
 * the battle is settled gets the same one again: nothing is won by trying until it ends well. A mode begins and ends the
 * battles of its own scene alone. Answers the battle if it is a new one.
 */
export async function startBattle(
  player: Player,
  scene: BATTLE_SCENE,
  plan: BattlePlan,
): Promise<RunningBattle | undefined> {
  const { mapId, enemy, maxRound, isPvp } = plan;
  const { running, settled } = player.own.battles;
  placeIn(scene, mapId);
  if (running[scene]?.mapId === mapId && (await resendBattle(player, scene))) return undefined;
  if (!isUnlocked(player.user, modeRules[scene].unlock)) throw refuse(Code.levelTooLow);
  const queues = plan.queues ?? teamsOf(player, scene, BATTLE_MODE.ATTACK);
  const ownTeams = ownLineup(player, queues.slice(0, enemy.teams.length));
  const lineup = plan.own?.(ownTeams) ?? ownTeams;
  if (!lineup.teams.length || lineup.teams.some(({ units }) => !compact(units).length)) throw refuse(Code.notUsable);
  if (!lineup.teams.every((team) => fits(team, plan))) throw refuse(Code.notUsable);
  plan.pay?.();
  const battle = simulate(lineup, enemy, {
    seed: Math.floor(player.random.next() * 2 ** 32),
    name: randomBytes(12).toString('hex'),
    mapId,
    beginTimestamp: player.now,
    maxRound,
    isPvp,
  });
  await player.game.replays.save(battle);
  await dropRecord(player, scene);
  running[scene] = { ...inShort(player.user.userId, battle), ...outcomeOf(battle, lineup) };
  delete settled[scene];
  player.tell('on_battle', battle);
  return running[scene];
}

function fits({ units }: Team, { race_limit = [], job_limit = [] }: BattlePlan): boolean {
  const has = (kind: 'race' | 'job', limit: number[]) =>
    chunk(limit, 2).every(([key, least]) => units.filter((unit) => unit?.[kind] === key).length >= least);
  return has('race', race_limit) && has('job', job_limit);
}

/**
 * Ends a battle, once: `settle` gives what it brings, and its answer goes to the client. When that got lost on its way,
 * the client asks again and gets the same answer, with nothing given twice.
 */
export function settleBattle<Answer extends object>(
  player: Player,
  scene: BATTLE_SCENE,
  mapId: string,
  settle: (battle: RunningBattle) => Answer,
): Answer {
  const { running, settled } = player.own.battles;
  placeIn(scene, mapId);
  const battle = running[scene];
  if (battle?.mapId === mapId) {
    delete running[scene];
    settled[scene] = { mapId, answer: settle(battle), uuid: uuidOf(battle) };
    if (battle.winTeamId !== 1) comfort(player);
  }
  if (settled[scene]?.mapId !== mapId) throw refuse(Code.notActive);
  return settled[scene].answer as Answer;
}

/** The mode is over before its battle was settled. */
export function forgetBattle(player: Player, scene: number): void {
  delete player.own.battles.running[scene];
}

/** The player gives it up: nobody will ask for its record. */
export async function giveUp(player: Player, scene: number): Promise<void> {
  await dropRecord(player, scene);
  forgetBattle(player, scene);
}

/** Of the battle that makes room in a scene. Only duels are still told of once they are settled. */
async function dropRecord({ game, own }: Player, scene: number): Promise<void> {
  const { running, settled } = own.battles;
  const isDuel = modeRules[scene as BATTLE_SCENE]?.kind === 'pvp';
  const uuid = uuidOf(running[scene]) ?? (isDuel ? undefined : settled[scene]?.uuid);
  if (uuid) await game.replays.forget(uuid);
}

const uuidOf = (battle?: RunningBattle) => battle?.data.at(-1)?.uuid;

/** Records would fill the disk: whatever no running battle needs goes in time. */
moment(
  'old battles',
  (after) => after - (after % hour) + hour,
  ({ game, now }) => game.replays.tidy(now, new Set([...game.briefs.values()].flatMap(({ battles }) => battles))),
  { isFleeting: true },
);

/** The record of the battle that runs in a scene. */
export async function runningRecord(player: Player, scene: number): Promise<BattleInfo | undefined> {
  const uuid = uuidOf(player.own.battles.running[scene]);
  return uuid ? player.game.replays.read(uuid) : undefined;
}

/** False when there is none to send. */
export async function resendBattle(player: Player, scene: number): Promise<boolean> {
  const battle = await runningRecord(player, scene);
  if (battle) player.tell('on_battle', battle);
  return battle !== undefined;
}

export function teamsOf(
  { user }: Pick<PlayerRecord, 'user'>,
  scene: number,
  mode: number,
): (EmbattleQueueData | null)[] {
  const lineups = user.commonCountData?.atkAndDefMap;
  return lineups?.[`${scene}-${mode}`] ?? [];
}

/** Who has set up no defence for a scene is defended by that of the points race, or else by the main team. */
export function defenceOf(record: Pick<PlayerRecord, 'user'>, scene: number): (EmbattleQueueData | null)[] {
  const saved = [scene, BATTLE_SCENE.PVP_ING].map((one) => teamsOf(record, one, BATTLE_MODE.DEFENSE));
  return (
    saved.find((queues) => queues.some((queue) => unitsOf(queue).length)) ??
    teamsOf(record, BATTLE_SCENE.MAIN, BATTLE_MODE.ATTACK).slice(0, 1)
  );
}

function inShort(userId: number, { mapId, beginTimestamp, result }: BattleInfo): BattlingData {
  return {
    userId,
    mapId,
    beginTimestamp,
    data: result.map(({ uuid, maxRound, skillCount, winTeamId }) => ({ uuid, round: maxRound, skillCount, winTeamId })),
  };
}

function outcomeOf({ winTeamId, result }: BattleInfo, lineup: Lineup): Outcome {
  const units = result.flatMap(({ heroDataArr1 }, index) => {
    const fought = compact(lineup.teams[index].units).filter(({ hpRate }) => hpRate !== 0);
    return compact(heroDataArr1).map((entry, place) => ({ ...entry, key: fought[place].key }));
  });
  const left = units.flatMap(({ key, hpLeft = 0, hpMax }) => (key ? [[key, hpLeft / hpMax] as const] : []));
  return {
    winTeamId,
    damage: sumBy(
      result.flatMap(({ heroDataArr2 }) => compact(heroDataArr2)),
      ({ defHurt }) => defHurt,
    ),
    rounds: Math.max(...result.map(({ round }) => round)),
    health: sumBy(units, ({ hpLeft = 0 }) => hpLeft) / sumBy(units, ({ hpMax }) => hpMax),
    fallen: units.filter(({ hpLeft }) => !hpLeft).length,
    left: Object.fromEntries(left),
    types: units.map(({ heroId }) => heroId),
  };
}
