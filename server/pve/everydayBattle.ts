/*
 * Lets players fight a ladder of bosses or, on a cleared floor, sweep it for the same drops
 * without a battle. Both ways pay through payFight, which counts the fight for the floor and for
 * the day and asks for a ticket once the free ones are gone. Counts are kept in tallies, the
 * highest cleared floor in own.everydayBattle. A battle pays as it starts and gives its drops when
 * it is settled as won.
 */
import { fb_battle_lev } from '../../content/tables/sorties';
import { DAILY_BATTLES } from '../../content/taskTypes';
import { BATTLE_SCENE } from '../../src/battle/BattleGNS';
import { settingsOf } from '../../src/foundation/config/Tables';
import type { ItemEntry } from '../../src/net/protocol';
import { did } from '../activity/taskProgress';
import { npcLineup } from '../battle/teams';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { placeIn, settleBattle, startBattle } from '../rules/battles';
import { give, take } from '../rules/inventory';
import { configTables } from '../rules/tables';
import { count, countOf } from '../rules/tallies';
import { bestLevel } from '../units/ownedUnits';

const fights = 'everydayBattle';
/**
 * A tally for each floor, beside the one for the whole day.
 */
const fightsOn = (lev: number) => `${fights} ${lev}`;
const {
  boss_free_num: [free],
  boss_limit_num: [most],
  sweep_open_lev: [sweepLevel],
  boss_item: ticket,
} = settingsOf(configTables, 'fb_battle_config');
/** The first drops of a floor always come, each of the others so often. */
const sure = 2;
const often = 0.6;

/** A ladder of bosses that come back every day. */
export const everydayBattle = feature({
  'game.everydayBattleHandler.getList': (player) => {
    const counts = fb_battle_lev.map(({ lev }) => [lev, countOf(player, fightsOn(lev))]);
    return {
      level: bestLevel(player),
      battleCount: countOf(player, fights),
      battleInfo: Object.fromEntries(counts.filter(([, num]) => num)),
      battleTime: player.own.everydayBattle.foughtAt,
      clearList: fb_battle_lev.filter(({ lev }) => isCleared(player, lev)).map(({ lev }) => lev),
    };
  },

  'game.everydayBattleHandler.battleStart': async (player, { mapId }) => {
    const floor = floorAt(mapId);
    // The first floor is open at any level, so a new player has somewhere to begin.
    if (bestLevel(player) < floor.hero_lev && floor !== fb_battle_lev[0]) throw refuse(Code.levelTooLow);
    await startBattle(player, BATTLE_SCENE.PVE_BATTLE, {
      mapId,
      enemy: npcLineup(floor.unit_id),
      pay: () => payFight(player, floor.lev),
    });
    return {};
  },

  'game.everydayBattleHandler.battleEnd': (player, { mapId }) => {
    const { lev } = floorAt(mapId);
    return settleBattle(player, BATTLE_SCENE.PVE_BATTLE, mapId, ({ winTeamId }) => {
      // A lost battle counts for the task as well.
      did(player, DAILY_BATTLES);
      if (winTeamId !== 1) return { winTeamId, rewards: [] };
      clear(player, lev);
      return { winTeamId, rewards: give(player, drops(player, lev)) };
    });
  },

  'game.everydayBattleHandler.battleSweep': (player, { lev }) => {
    // This is the level of the player, while the floors ask for that of the best unit.
    if ((player.user.level ?? 1) < sweepLevel) throw refuse(Code.levelTooLow);
    if (!isCleared(player, lev)) throw refuse(Code.notActive);
    payFight(player, lev);
    did(player, DAILY_BATTLES);
    return { rewards: give(player, drops(player, lev)) };
  },
});

/** What the hub shows of it. */
export const everydayEntry = (player: Player) => ({
  battleNum: countOf(player, fights),
  battleTime: player.own.everydayBattle.foughtAt,
});

const floorAt = (mapId: string) => floorOf(placeIn(BATTLE_SCENE.PVE_BATTLE, mapId).pveInfo!.pveFloor);

function floorOf(lev: number) {
  const floor = fb_battle_lev.find((row) => row.lev === lev);
  if (!floor) throw refuse(Code.noSuchThing);
  return floor;
}

/**
 * One number stands for the whole ladder: a floor counts as cleared if it is not above the highest
 * one won.
 */
const isCleared = ({ own }: Player, lev: number) => lev <= own.everydayBattle.cleared;

/** Floors open by level and may be won out of order: the lower ones count as cleared, too. */
function clear(player: Player, lev: number): void {
  const { everydayBattle } = player.own;
  // Winning floor 5 after floor 3 also opens floor 4 to sweeps, and a later victory on floor 2
  // leaves 5 as it is.
  everydayBattle.cleared = Math.max(everydayBattle.cleared, lev);
}

/** The first fights of a day are free. */
function payFight(player: Player, lev: number): void {
  const { own, now } = player;
  // A floor whose time is 0 has no limit of its own, so the zero is turned into undefined and not
  // passed on as a limit of none.
  count(player, fightsOn(lev), { most: floorOf(lev).time || undefined });
  // The count includes this fight: with 2 free, the first and second give 1 and 2 and cost
  // nothing, and the third gives 3 and takes a ticket. If the ticket is lacking the request is
  // refused and, as the test shows, the fight is not counted.
  if (count(player, fights, { most }) > free) take(player, ticket);
  own.everydayBattle.foughtAt = now;
}

/**
 * Each item after the first two is rolled for by itself: of five listed, two come for certain and
 * from none to three of the rest.
 */
const drops = ({ random }: Player, lev: number): ItemEntry[] =>
  floorOf(lev).show_drop_items.filter((_, index) => index < sure || random.happens(often));
