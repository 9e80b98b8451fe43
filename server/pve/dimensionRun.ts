import { DEFENCE, type Unit } from '../../content/cast';
import { range } from '../../content/rows';
import { dimensionWar_config, dimensionWar_data, dimensionWar_star } from '../../content/tables/dimensionWar';
import { BATTLE_SCENE } from '../../src/battle/BattleGNS';
import { teamSize } from '../../src/formation/lineups';
import type { ItemEntry } from '../../src/net/protocol';
import {
  beforeGate,
  canMove,
  type DimensionWarState,
  floorSizes,
  type Invader,
  invaderShare,
  lastFloor,
  nameOf,
  paidAt,
  Stop,
  standsAt,
} from '../../src/pve/dimensionWar/runRules';
import { levelFor, powerOf } from '../battle/matched';
import type { Player } from '../players/Player';
import { type Outcome, placeIn, settleBattle } from '../rules/battles';
import { configTables } from '../rules/tables';
import { sendLeftovers } from '../social/letters';
import { bestPowerOf } from '../units/power';

/** A run through the dimension war: its map, who waits there, and its end. */

const scene = BATTLE_SCENE.PVE_RIFT;
const [days] = dimensionWar_config.find(({ name }) => name === 'planes_update_day')!.value as number[];
export const gate = dimensionWar_data[dimensionWar_data.length - 1];
const stopOf = (type: number) => dimensionWar_data.find((row) => row.type === type)!.id;

/** The run of the time that runs now. One from before is closed, with whatever it still owes. */
export function runOf(player: Player): DimensionWarState {
  const season = player.calendar.startOf(days, player.now);
  const run = player.user.planeData;
  if (run?.season === season) return run;
  if (run?.season) payRest(player, run);
  player.user.planeData = { season, starNum: 0, buffArr: [], starRewards: [], bigRewards: [], ...newMap(player, 1) };
  return player.user.planeData;
}

export function changeRun(player: Player, run: Partial<DimensionWarState>): void {
  player.user.planeData = { ...runOf(player), ...run };
}

/** What waits at a stop. */
export const typeAt = ({ mapData }: DimensionWarState, floor: number, index: number) =>
  dimensionWar_data.find(({ id }) => id === mapData?.[floor]?.[index])?.type;

/** Another map, with everybody whole again; who is lent to the player stays. */
export function newMap(player: Player, difficulty: number): Partial<DimensionWarState> {
  const lent = Object.entries(player.user.planeData?.heroMap ?? {}).filter(([, { id }]) => id);
  const mapData = drawMap(player);
  return {
    difficulty,
    floorId: 1,
    selectIndex: 0,
    recode: [],
    randomBuff: [],
    isPoweredUp: false,
    mapData,
    invaders: drawInvaders(player, mapData, difficulty),
    heroMap: difficulty > 1 ? Object.fromEntries(lent.map(([key, unit]) => [key, { ...unit, hpRate: 1 }])) : {},
  };
}

/** What a victory brings there, and how many stars. */
export const spoilsOf = (floorId: number, difficulty?: number): ItemEntry[] =>
  paidAt(configTables, dimensionWar_data.find(({ id }) => id === floorId)!.reward_list, difficulty);
export const starsFor = ({ fallen }: Outcome): number => (fallen ? 1 : 2);

function payRest(player: Player, run: DimensionWarState): void {
  const last = afterLastFight(player, run);
  const { floorId = 1, starNum = 0, starRewards = [], bigRewards = [], difficulty = 1 } = last;
  const boxes = dimensionWar_star.filter(({ star }) => star <= starNum && !starRewards.includes(star));
  const isAtGate = standsAt(last).floor === beforeGate && !bigRewards.includes(difficulty);
  const reward = [
    ...(last === run ? [] : spoilsOf(floorId, difficulty)),
    ...boxes.flatMap((box) => box.reward),
    ...(isAtGate ? paidAt(configTables, gate.reward_list, difficulty) : []),
  ];
  sendLeftovers(player, reward);
}

/** One that was begun in time is settled with the run: a victory still leads on there. */
function afterLastFight(player: Player, run: DimensionWarState): DimensionWarState {
  const battle = player.own.battles.running[scene];
  if (!battle) return run;
  const { mapId, winTeamId } = battle;
  settleBattle(player, scene, mapId, () => ({ winTeamId, rewards: [] }));
  const { floorId, index } = placeIn(scene, mapId).riftInfo!;
  if (winTeamId !== 1 || !canMove(run, floorId, index)) return run;
  return { ...run, floorId, selectIndex: index, starNum: (run.starNum ?? 0) + starsFor(battle) };
}

/** Each floor has fights; something else waits on one stop of most. Nobody needs reviving at the beginning. */
function drawMap({ random }: Player): Record<string, number[]> {
  const others = [
    ...random.some([Stop.support, Stop.repair, Stop.shop], 3),
    ...random.some([Stop.repair, Stop.revive, Stop.support, Stop.shop], 4),
  ];
  const floors = range(2, beforeGate).map((floor) => {
    const size = floorSizes[floor - 1];
    const other = size > 1 ? Math.floor(random.next() * size) : -1;
    return [floor, range(0, size - 1).map((index) => (index === other ? stopOf(others[floor - 2]) : floor))];
  });
  return { 1: [dimensionWar_data[0].id], ...Object.fromEntries(floors), [lastFloor]: [gate.id] };
}

// ---- invaders

/** The captains of the server come over as they are there: their favourites, grown as far as the floor asks. */
function drawInvaders(player: Player, mapData: Record<string, number[]>, difficulty: number): Record<string, Invader> {
  const { game, random, user } = player;
  const best = bestPowerOf(player);
  const fights = Object.entries(mapData).flatMap(([floor, ids]) =>
    ids.flatMap((id, index) =>
      dimensionWar_data[id - 1].type === Stop.fight ? [{ floor: Number(floor), index }] : [],
    ),
  );
  const captains = random.some([...game.captains.crewOf(user.gameId)], fights.length);
  const invaders = fights.map(({ floor, index }, at) => {
    const captain = captains[at];
    const { gender, flag, headFrame } = game.briefs.get(captain.userId)!;
    const power = best * invaderShare(configTables, floor, difficulty);
    const units = captain
      .favourites()
      .slice(0, teamSize)
      .sort((a: Unit, b: Unit) => Number(b.job === DEFENCE) - Number(a.job === DEFENCE))
      .map(({ id }) => id);
    const level = levelFor(units, power);
    const { userId, nickname } = captain;
    return [
      nameOf(floor, index),
      { userId, nickname, gender, flag, headFrame, level, units, combat: Math.round(powerOf(units, level)) },
    ];
  });
  return Object.fromEntries(invaders);
}
