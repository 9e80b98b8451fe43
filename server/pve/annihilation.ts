/*
 * Runs a ladder of bosses split by type, where each floor opens once the one below it is beaten. A
 * battle is paid for as it starts and settled at its end, which records the victory and lays cards
 * for the player to turn. A sweep does the same in one request for a floor already beaten well
 * enough. Progress sits in user.annihilationData and is written through one merging helper, while
 * the day's fights are counted in a tally. Sales of further fights, first-clear rewards and the
 * list of top clears hang on the same data.
 */
import { recommendedPower } from '../../content/enemies';
import { fb_madestroy_lev, type HuntRow } from '../../content/tables/sorties';
import { HUNTS } from '../../content/taskTypes';
import { BATTLE_SCENE } from '../../src/battle/BattleGNS';
import { addedUp } from '../../src/data/bag/addedUp';
import { settingsOf } from '../../src/foundation/config/Tables';
import { gradeOf, type HuntData, huntMarks, huntsADay, isAtLeast, sweepGrade } from '../../src/pve/annihilation/hunts';
import { firstClearReward } from '../../src/pve/firstClearReward';
import { did } from '../activity/taskProgress';
import { strengthened } from '../battle/combatants';
import { type Lineup, withUnits } from '../battle/Lineup';
import { npcLineup } from '../battle/teams';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { placeIn, type RunningBattle, settleBattle, startBattle } from '../rules/battles';
import { atNewDay, weekdayOf } from '../rules/gameDay';
import { give, take } from '../rules/inventory';
import { configTables } from '../rules/tables';
import { count, countOf } from '../rules/tallies';
import { layCards, turnCards } from './huntCards';
import { clearsOf, noteClear } from './topClears';

const fights = 'annihilation';
/**
 * A list of prices in order of purchase: the number of fights already bought today is the index of
 * the next price.
 */
const prices = settingsOf(configTables, 'fb_madestroy_config').more_fights;
/** Whose camp has the advantage over the quarry deals a fifth more anyway; with this it is three tenths. */
const againstWeakness = { dam: 800 };

/** Big quarry, each on its days; what it has dropped lies under cards. */
export const annihilation = feature({
  'game.annihilationHandler.battleStart': async (player, { mapId }) => {
    const quarry = quarryAt(mapId);
    // Floors open one by one within a type: with floor 3 cleared, floor 4 may be fought and floor
    // 5 is refused.
    if (quarry.floor > clearedOf(player, quarry.type) + 1) throw refuse(Code.levelTooLow);
    await startBattle(player, BATTLE_SCENE.PVE_ANNI, {
      mapId,
      enemy: npcLineup(quarry.unit_id),
      own: (lineup) => encouraged(lineup, quarry.camp_weak),
      pay: () => payFight(player, quarry),
    });
    return {};
  },

  'game.annihilationHandler.battleEnd': async (player, { mapId }) => {
    const quarry = quarryAt(mapId);
    // Carried out of the callback because noting the clear is asynchronous and the callback is
    // not. It stays undefined after a defeat, so nothing is noted then.
    let won: RunningBattle | undefined;
    const answer = settleBattle(player, BATTLE_SCENE.PVE_ANNI, mapId, (battle) => {
      const { winTeamId, rounds } = battle;
      did(player, HUNTS);
      // The marks are given before the winner is looked at, so a lost hunt brings them too. Cards
      // need a victory.
      const rewards = give(player, huntMarks);
      if (winTeamId !== 1) return { winTeamId, rewards, rounds, cards: 0, flips: 0 };
      won = battle;
      const grade = gradeOf(configTables, rounds)!;
      noteVictory(player, quarry, grade);
      // The cards are those of the day on which it was hunted.
      const weekday = weekdayOf({ calendar: player.calendar, now: battle.beginTimestamp });
      return { winTeamId, rewards, rounds, grade, ...layCards(player, quarry, grade, weekday) };
    });
    if (won) await noteClear(player, placeOf(quarry), won);
    return answer;
  },

  'game.annihilationHandler.turnCard': (player, { place }) => turnCards(player, place),

  'game.annihilationHandler.sweep': (player, { type }) => {
    const { gradeMap = {} } = dataOf(player);
    // Takes the last row in table order whose stored grade is good enough, so the player picks a
    // type and not a floor. A floor beaten with a lower grade is passed over in favour of an
    // earlier one.
    const quarry = fb_madestroy_lev.findLast((row) => row.type === type && isAtLeast(gradeMap[keyOf(row)], sweepGrade));
    if (!quarry) throw refuse(Code.notActive);
    // Payment comes first because it may refuse, for the weekday or the day's limit, before any
    // card is laid or mark given.
    payFight(player, quarry);
    did(player, HUNTS);
    layCards(player, quarry, sweepGrade, weekdayOf(player));
    // The cards just laid are turned within the same request, so a sweep leaves no choice of place
    // to the player.
    const { turned } = turnCards(player);
    return { rewards: addedUp([...give(player, huntMarks), ...turned.map(({ id, num }) => ({ id, num }))]) };
  },

  'game.annihilationHandler.buyFight': (player) => {
    const { battleNumExt = 0 } = dataOf(player);
    // Past the end of the list there is no price, and that is the limit: with three prices, a
    // player who has bought 0, 1 or 2 can buy again, and one who has bought 3 is refused.
    const price = prices[battleNumExt];
    if (!price) throw refuse(Code.atItsLimit);
    take(player, [price]);
    change(player, { battleNumExt: battleNumExt + 1 });
    return {};
  },

  'game.annihilationHandler.receiveFirstClear': (player, { type, floor }) => {
    const { firstMap = {} } = dataOf(player);
    const key = keyOf({ type, floor });
    // The lower bound is needed because nothing cleared counts as 0, and floor 0 would not be
    // above that.
    if (floor < 1 || floor > clearedOf(player, type)) throw refuse(Code.notActive);
    if (firstMap[key]) throw refuse(Code.alreadyTaken);
    change(player, { firstMap: { ...firstMap, [key]: 1 } });
    return { rewards: give(player, firstClearReward(floor)) };
  },

  'game.annihilationHandler.getTopClears': async (player, { type, floor }) => {
    const quarry = quarryOf(type, floor);
    // The recommended power is looked up at ten times the floor, so floor 3 asks for 30.
    return {
      list: await clearsOf(player, placeOf(quarry), { enemy: npcLineup(quarry.unit_id) }, recommendedPower(floor * 10)),
    };
  },
});

/** What the hub shows of it. */
export const huntEntry = (player: Player) => ({ battleNum: countOf(player, fights) });

const dataOf = ({ user }: Player) => user.annihilationData ?? {};

/**
 * Merges one level deep only. A caller who changes floorMap, gradeMap or firstMap has to spread
 * the old map into the new one, or its other entries are lost.
 */
function change(player: Player, data: HuntData): void {
  player.user.annihilationData = { ...dataOf(player), ...data };
}

// Bought fights last for the day, and the prices start again from the first one.
atNewDay((player) => {
  if (dataOf(player).battleNumExt) change(player, { battleNumExt: 0 });
});

// ---- the quarry

const keyOf = ({ type, floor }: Pick<HuntRow, 'type' | 'floor'>) => `${type}_${floor}`;
const placeOf = (quarry: HuntRow) => `${BATTLE_SCENE.PVE_ANNI}_${keyOf(quarry)}`;

function quarryAt(mapId: string): HuntRow {
  const { pveSubType = 0, pveFloor } = placeIn(BATTLE_SCENE.PVE_ANNI, mapId).pveInfo!;
  return quarryOf(pveSubType, pveFloor);
}

function quarryOf(type: number, floor: number): HuntRow {
  const quarry = fb_madestroy_lev.find((row) => row.type === type && row.floor === floor);
  if (!quarry) throw refuse(Code.noSuchThing);
  return quarry;
}

const clearedOf = (player: Player, type: number) => dataOf(player).floorMap?.[type] ?? 0;

/**
 * The weekday is checked before the fight is counted, so a closed day uses up nothing. It is the
 * weekday of the payment, while the cards of a battle go by its beginning.
 */
function payFight(player: Player, { open_day }: HuntRow): void {
  if (!open_day.includes(weekdayOf(player))) throw refuse(Code.notActive);
  count(player, fights, { most: huntsADay(configTables, player.user, player.now) });
}

const encouraged = (lineup: Lineup, camp: number): Lineup =>
  withUnits(lineup, (unit) =>
    unit.race === camp ? { ...unit, attr: strengthened(unit.attr, againstWeakness) } : unit,
  );

/**
 * Neither record ever falls: winning floor 2 after floor 5 leaves 5 in floorMap, and a poorer
 * grade on a floor leaves the better one that sweeping depends on.
 */
function noteVictory(player: Player, quarry: HuntRow, grade: string): void {
  const { floorMap = {}, gradeMap = {} } = dataOf(player);
  const key = keyOf(quarry);
  change(player, {
    floorMap: { ...floorMap, [quarry.type]: Math.max(quarry.floor, floorMap[quarry.type] ?? 0) },
    gradeMap: { ...gradeMap, [key]: isAtLeast(gradeMap[key], grade) ? gradeMap[key] : grade },
  });
}
