/*
 * Runs attempts at the open corridor: a preview begins one, supplies are offered and chosen
 * between waves, each challenge fights the next wave, and the end pays. The attempt lives in
 * player.own.assault, while progress, offers and paid waves live in user.pveFortData. A victory
 * moves the progress on at once, but the wave stays in playing until the next one starts or the
 * attempt ends; giving up puts the progress back. The stored unfinishFbId decides which wave an
 * offer or a challenge is about.
 */
import { keyBy, mapValues } from 'es-toolkit';
import { type FortressWaveRow, fb_fort_floor, fb_fort_supply } from '../../content/tables/sorties';
import { BATTLE_MODE, BATTLE_SCENE } from '../../src/battle/BattleGNS';
import { mapIdsOf } from '../../src/battle/BattleSceneMapIdMgr';
import { settingsOf } from '../../src/foundation/config/Tables';
import type { EmbattleQueueData } from '../../src/net/protocol';
import {
  type CorridorProgress,
  currentFloor,
  isCleared,
  type PveFortData,
  type SupplyOffer,
} from '../../src/pve/fortressAssault/corridors';
import { type Lineup, withUnits } from '../battle/Lineup';
import { ownLineup } from '../battle/ownLineup';
import { simulate } from '../battle/simulate';
import { npcLineup } from '../battle/teams';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { corridors as rankings } from '../rank/leaderboards';
import { type Outcome, resendBattle, settleBattle, startBattle, teamsOf } from '../rules/battles';
import { atNewDay } from '../rules/gameDay';
import { give } from '../rules/inventory';
import { configTables } from '../rules/tables';
import { openCorridor, openingOf } from './corridors';
import { repairOf, supplied } from './fortressSupplies';

/** An attempt at a floor: the same units fight wave after wave, and keep their wounds. */
export interface Assault {
  type: number;
  floor: number;
  /**
   * Chosen when the attempt begins, and handed to startBattle again for each wave.
   */
  queues: (EmbattleQueueData | null)[];
  /** What is left of the hit points of those who have fought, by their keys. */
  left: Record<string, number>;
  /** The waves that it has won. */
  won: number[];
  /** A wave that it is going to win: it counts once it has been played to its end. */
  playing?: { wave: number; before: CorridorProgress };
}

const scene = BATTLE_SCENE.PVE_FORT;
const types = [1, 2, 3, 4];
const settings = settingsOf(configTables, 'fb_fort_config');
const offered = 3;
/**
 * Sent in place of a supply's id, it takes the first one on offer.
 */
const timeIsUp = -1;

/** Four corridors, one of them open, with floors that send wave after wave. */
export const fortressAssault = feature({
  'game.pveFortHandler.enter': (player) => {
    refresh(player);
    return {};
  },

  /** The attempt begins with a look at both sides. */
  'game.pveFortHandler.beforeChallenge': (player, { pveType: type }) => {
    refresh(player);
    if (type !== openCorridor(player.calendar, player.now) || isCleared(dataOf(player), type)) {
      throw refuse(Code.notActive);
    }
    // An attempt that is still open is given up first. That can put the progress back by one wave,
    // so nextWave has to be read after it.
    if (player.own.assault) end(player, true);
    const wave = nextWave(player, type);
    const queues = teamsOf(player, scene, BATTLE_MODE.ATTACK).slice(0, 1);
    const own = ownLineup(player, queues);
    if (!own.teams.some(({ units }) => units.some(Boolean))) throw refuse(Code.notUsable);
    player.own.assault = { type, floor: wave.floor, queues, left: {}, won: [] };
    // The supplies of an earlier attempt are dropped, just as its wounds are, even when this one
    // begins in the middle of a floor.
    change(player, { isEndBattle: false, skillMap: {} });
    const options = { seed: 0, name: 'preview', mapId: mapIdOf(wave), beginTimestamp: player.now };
    // This simulation is only shown: its outcome isn't stored, and the waves are decided in
    // challenge.
    return { battleData: simulate(own, npcLineup(wave.unit_id), options) };
  },

  /** Three supplies before a wave. They stay the same until one is taken. */
  'game.pveFortHandler.getSkills': (player, { pveType }) => {
    offerFor(player, pveType);
    return {};
  },

  'game.pveFortHandler.selectSkill': (player, { pveType, skillId }) => {
    const { randSkill = [] } = offerFor(player, pveType);
    const chosen = skillId === timeIsUp ? randSkill[0] : skillId;
    if (!randSkill.includes(chosen)) throw refuse(Code.noSuchThing);
    changeOffer(player, nextWave(player, pveType), { randSkill, skillId: chosen });
    return {};
  },

  'game.pveFortHandler.challenge': async (player, { pveType }) => {
    const assault = assaultOn(player, pveType);
    // After a victory the progress has already moved on, so this is the wave behind the one that
    // was won last.
    const wave = nextWave(player, pveType);
    const { running } = player.own.battles;
    const waits = wave.show_skill && !dataOf(player).skillMap?.[wave.fb_id]?.skillId;
    const isLost = running[scene] && running[scene].winTeamId !== 1;
    // The progress has left the floor of the attempt, so its waves are all won: after the last
    // wave of floor 1 it points at floor 2.
    const isLast = wave.floor !== assault.floor;
    if (waits || isLost || isLast) {
      // Whoever asks again while a wave plays didn't get it.
      if (await resendBattle(player, scene)) return {};
      throw refuse(Code.notActive);
    }
    const supplies = suppliesOf(player);
    await startBattle(player, scene, {
      mapId: mapIdOf(wave),
      enemy: npcLineup(wave.unit_id),
      race_limit: wave.race_limit,
      queues: assault.queues,
      own: (lineup) => supplied(wounded(lineup, assault.left), supplies),
    });
    // That a new wave starts shows that the one before was played to its end. This has to come
    // before win, which puts the new wave into playing and would overwrite one that isn't counted
    // yet.
    countPlayed(player);
    const outcome = player.own.battles.running[scene];
    if (outcome?.winTeamId === 1) win(player, wave, outcome);
    return {};
  },

  'game.pveFortHandler.endChallenge': (player, { giveUp }) => end(player, giveUp),

  /** Brings once more what the last wave has dropped. */
  'game.pveFortHandler.sweep': (player, { pveType: type }) => {
    const { sweepNum = 0, progressMap = {} } = refresh(player);
    const wave = fb_fort_floor.find(({ fb_id }) => fb_id === progressMap[type]?.lastFinishFbId);
    if (!wave || type !== openCorridor(player.calendar, player.now)) throw refuse(Code.notActive);
    if (currentFloor(configTables, dataOf(player), type) <= settings.sd_open_lev[0]) throw refuse(Code.levelTooLow);
    if (sweepNum >= settings.single_count[0]) throw refuse(Code.atItsLimit);
    change(player, { sweepNum: sweepNum + 1 });
    return { rewards: give(player, wave.hook_items) };
  },
});

// ---- the record

const dataOf = ({ user }: Player): PveFortData => user.pveFortData ?? {};

function change(player: Player, data: PveFortData): PveFortData {
  // The merge is shallow. Whoever changes one entry of progressMap, skillMap or rewardMap has to
  // spread the old map as well, or its other entries are gone.
  player.user.pveFortData = { ...dataOf(player), ...data };
  return dataOf(player);
}

function changeProgress(player: Player, type: number, progress: CorridorProgress): void {
  change(player, { progressMap: { ...dataOf(player).progressMap, [type]: progress } });
}

/** The corridors with the times at which they open; whoever is new stands before their first waves. */
function refresh(player: Player): PveFortData {
  const { isEndBattle = true, progressMap = {} } = dataOf(player);
  // Stored progress replaces the first wave given here, but flushTime comes after it and is worked
  // out anew on each call.
  const corridor = (type: number): CorridorProgress => ({
    unfinishFbId: wavesOf(type)[0].fb_id,
    maxFbId: wavesOf(type)[0].fb_id,
    ...progressMap[type],
    flushTime: openingOf(player.calendar, player.now, type),
  });
  return change(player, { isEndBattle, progressMap: mapValues(keyBy(types, String), corridor) });
}

atNewDay((player) => {
  refresh(player);
  change(player, { sweepNum: 0 });
});

export function corridorEntry(player: Player) {
  const openType = openCorridor(player.calendar, player.now);
  return { openType, layer: currentFloor(configTables, refresh(player), openType) };
}

// ---- waves

const wavesOf = (corridor: number) => fb_fort_floor.filter(({ type }) => type === corridor);
const mapIdOf = ({ type, fb_id }: FortressWaveRow) => mapIdsOf(scene)(type, fb_id);

function nextWave(player: Player, type: number): FortressWaveRow {
  const next = dataOf(player).progressMap?.[type]?.unfinishFbId;
  const wave = fb_fort_floor.find(({ fb_id }) => fb_id === next);
  if (!wave) throw refuse(Code.noSuchThing);
  return wave;
}

function assaultOn({ own }: Player, type: number): Assault {
  // This also refuses when no attempt is open, since the type is undefined then.
  if (own.assault?.type !== type) throw refuse(Code.notActive);
  return own.assault;
}

/**
 * A unit without an entry gets the full rate of 1. The ?? matters: it keeps a 0, so the fallen
 * stay fallen, where || would bring them back unhurt.
 */
const wounded = (lineup: Lineup, left: Assault['left']): Lineup =>
  withUnits(lineup, (unit) => ({ ...unit, hpRate: left[unit.key ?? ''] ?? 1 }));

/** The way to the next wave is free at once: the client looks there while this one still plays. */
function win(player: Player, { type, fb_id }: FortressWaveRow, outcome: Outcome): void {
  const assault = player.own.assault!;
  const before = dataOf(player).progressMap?.[type] ?? {};
  const repair = repairOf(suppliesOf(player));
  // Only survivors are repaired. With a repair of 0.1, a share of 0.5 becomes 0.6 and 0.95 stops
  // at 1, while 0 stays 0.
  const left = mapValues(outcome.left, (share) => (share ? Math.min(1, share + repair) : 0));
  // Units that this outcome doesn't name keep the share they had. The old progress is kept in
  // before, for end to restore when the player gives up.
  player.own.assault = { ...assault, left: { ...assault.left, ...left }, playing: { wave: fb_id, before } };
  const waves = wavesOf(type);
  // Behind the last wave of a corridor there is no next one, so the progress stays on that wave.
  const next = (waves[waves.findIndex((one) => one.fb_id === fb_id) + 1] ?? waves.at(-1)).fb_id;
  const progress = { finishFbId: fb_id, lastFinishFbId: fb_id, unfinishFbId: next, maxFbId: next };
  changeProgress(player, type, { ...before, ...progress });
}

function countPlayed(player: Player): void {
  // Taking playing out of the attempt makes sure that a wave is counted once: a second call finds
  // no row and changes nothing.
  const { playing, ...assault } = player.own.assault!;
  const row = fb_fort_floor.find(({ fb_id }) => fb_id === playing?.wave);
  if (!row) return;
  player.own.assault = { ...assault, won: [...assault.won, row.fb_id] };
  rankings[row.type].reach(player, row.floor, { integral2: row.wave });
}

/** Ends the attempt, and pays for the waves that were won for the first time. */
function end(player: Player, giveUp: boolean) {
  const { running, settled } = player.own.battles;
  // Both ways out below use this. Without giveUp the wave in playing counts as won; with it, that
  // wave is dropped and the progress from before it returns. A lost wave never came into playing,
  // so it counts in neither case.
  const close = (isWon: boolean) => {
    const { type, playing } = player.own.assault!;
    if (!giveUp) countPlayed(player);
    else if (playing) changeProgress(player, type, playing.before);
    const { rewardMap = {} } = dataOf(player);
    // Waves marked in rewardMap don't pay again: with 7 and 8 in won and 7 already marked, only 8
    // is due.
    const due = player.own.assault!.won.filter((wave) => !rewardMap[wave]);
    delete player.own.assault;
    const paid = Object.fromEntries(due.map((wave) => [wave, 1 as const]));
    change(player, { isEndBattle: true, skillMap: {}, rewardMap: { ...rewardMap, ...paid } });
    const rewards = fb_fort_floor.filter(({ fb_id }) => due.includes(fb_id)).flatMap(({ pass_item }) => pass_item);
    return { isBattleWin: isWon && !giveUp, rewards: give(player, rewards) };
  };
  // A settled battle still gives its map id, so a repeated request gets as far as settleBattle
  // instead of being refused.
  const mapId = (running[scene] ?? settled[scene])?.mapId;
  // An attempt that ends before its first challenge has no battle to settle. It is closed
  // directly, as not won.
  if (player.own.assault && !running[scene]) return close(false);
  if (!mapId) throw refuse(Code.notActive);
  return settleBattle(player, scene, mapId, ({ winTeamId }) => close(winTeamId === 1));
}

// ---- supplies

const suppliesOf = (player: Player) =>
  Object.values(dataOf(player).skillMap ?? {}).flatMap(({ skillId }) => skillId || []);

function offerFor(player: Player, type: number): SupplyOffer {
  const assault = assaultOn(player, type);
  const wave = nextWave(player, type);
  // Once the floor is won, the next wave belongs to another floor, and nothing more is offered in
  // this attempt.
  if (!wave.show_skill || wave.floor !== assault.floor) throw refuse(Code.notActive);
  // Offers are stored under the wave they are for, so asking again brings the same three and no
  // new draw.
  const known = dataOf(player).skillMap?.[wave.fb_id];
  return known ?? changeOffer(player, wave, { randSkill: threeFor(player, assault) });
}

function changeOffer(player: Player, { fb_id }: FortressWaveRow, offer: SupplyOffer): SupplyOffer {
  change(player, { skillMap: { ...dataOf(player).skillMap, [fb_id]: offer } });
  return offer;
}

/** None that is on board, nor one that would be of no use. */
function threeFor(player: Player, { type, floor, queues }: Assault): number[] {
  const hasShip = queues.some((queue) => queue?.techId);
  // Whether supplies against bosses are of use is judged by the last wave of the floor, not by the
  // one that comes next.
  const hasBoss = npcLineup(wavesOf(type).findLast((wave) => wave.floor === floor)!.unit_id).teams.some(({ units }) =>
    units.some((unit) => unit?.isBoss),
  );
  const taken = suppliesOf(player);
  const useful = fb_fort_supply.filter(
    ({ id, energy, forBoss }) => !taken.includes(id) && (hasShip || !energy) && (hasBoss || !forBoss),
  );
  return player.random.some(useful, offered).map(({ id }) => id);
}
