/*
 * Makes the record of a new account. Default user data is completed to a whole record and wrapped
 * in a Player, so that units and luggage come in through `give` and not by hand. The first six
 * units in the bag then form the team of each campaign lineup. The carrier is set last.
 */
import * as id from '../content/itemIds';
import { items } from '../content/rows';
import { emptyBag } from '../src/data/bag/emptyBag';
import type { ShipData } from '../src/fleet/carrier/FleetRules';
import { day } from '../src/foundation/tools/Calendar';
import type { UserInfo } from '../src/net/protocol';
import { campaignFollowers, campaignTeam } from './formation/lineups';
import type { Surroundings } from './Hand';
import { completeRecord } from './players/completeRecord';
import { Player } from './players/Player';
import type { PlayerRecord } from './players/PlayerRecord';
import { give } from './rules/inventory';

/**
 * How long the gift for creating a role stays open: an account made on 1 March at noon has until 8
 * March at noon.
 */
const openingDays = 7;
const unitBag = 100;
const firstThread = 10_001;
const teamSize = 6;

/**
 * One unit of each. Eight are more than a team holds, so two stay in reserve.
 */
const crew = [23401, 22301, 21201, 22201, 25201, 23201, 24201, 26201];

/**
 * Pairs of an id and a number. newPlayer gives them once, so a change here doesn't reach accounts
 * that exist already.
 */
const luggage = items(
  [id.GOLD, 50_000],
  [id.DIAMOND, 880],
  [id.COMBAT_DATA, 8000],
  [id.INTEL, 120],
  [id.REQUISITION, 60],
  [id.FRIEND_TOKEN, 10],
  // to grow with
  [id.ALLOY, 60],
  [id.FINE_ALLOY, 5],
  [id.OIL, 30],
  [id.RATION, 20],
  [id.SOLDER, 4],
  // enough for a first robot
  [id.ROBOT_PART, 45],
  [id.ROBOT_CORE, 1],
  [id.HULL_PLATE, 20],
  [id.STAR_CHART, 3],
  // to train with
  [id.UNIT_DATA[0], 5],
  [id.UNIT_DATA[1], 3],
  [id.UNIT_DATA[2], 1],
  // to try one's luck with
  [id.BUILD_TICKET, 10],
  [id.PILOT_TICKET, 3],
  [id.WISH_TICKET, 1],
  [id.BOSS_WARRANT, 3],
  [id.RENAME_CARD, 1],
  // to open
  [id.STARTER_CRATE, 1],
  [id.DAILY_CRATE, 3],
  [id.GOLD_POUCH, 4],
  [id.DATA_PACK, 2],
  [id.LUCKY_BAG, 1],
  [id.EQUIP_CRATE, 3],
  [id.CHIP_BOX, 1],
  [id.FRAGMENT_CRATE, 2],
  [id.PILOT_LETTER, 1],
  // to choose from
  [id.FRAGMENT_CHOOSER, 10],
  [id.MATERIAL_CHOOSER, 2],
  // one unit is complete, one nearly so
  [id.FIRST_UNIT_PIECE, 36],
  [id.fragmentOf(24301), 16],
  [id.fragmentOf(23501), 12],
  [id.sealedFrameOf(5), 10],
  // to wear
  [id.equipmentId(3, 1, 3), 1],
  [id.equipmentId(3, 2, 2), 1],
  [id.equipmentId(3, 4, 2), 1],
  [id.equipmentId(4, 2, 2), 1],
  [id.equipmentId(5, 6, 1), 2],
  [id.chipId(1, 2), 1],
  [id.chipId(2, 1), 2],
  [id.chipId(4, 3), 1],
);

/** The main battery with its broadside, and one way to fight. */
const carrier: ShipData = {
  level: 1,
  techMap: { 1: { useSkillMap: { 11: { id: 11, pos: 1 } } } },
  tacticsList: [{ id: 1, level: 1 }],
};

/**
 * The order counts: `give` needs a Player around a complete record, and the team can be picked
 * only when the units are in the bag.
 */
export function newPlayer(userId: number, uid: string, gameId: number, game: Surroundings): PlayerRecord {
  // Read once, so that creation, last login and the end of the gift rest on the same moment.
  const now = game.now();
  const user = { ...unknownCommander(now), userId, uid, gameId };
  // `hasOwed` says that nothing from an older server is left to settle, which is true of a new
  // account.
  const record = completeRecord({ user, bag: emptyBag(unitBag), notes: {}, own: { lastLogin: now, hasOwed: true } });
  const player = new Player(record, game);
  give(player, [...crew.map((unit) => ({ id: unit, num: 1 })), ...luggage]);
  // Full, or the formation would ask before each battle whether it shall be so.
  const heroIdAliasList = Object.keys(player.bag.heroMap).slice(0, teamSize);
  const firstTeam = { heroIdAliasList, formationId: 1, techId: 1, tacticsType: 1 };
  // Each key gets a list with this one team, so no campaign lineup starts empty.
  const lineups = [campaignTeam, ...campaignFollowers].map((key) => [key, [firstTeam]]);
  player.user.commonCountData = { atkAndDefMap: Object.fromEntries(lineups) };
  player.user.shipData = carrier;
  return player.record;
}

/** Without a name: the first one that the player gives creates the role. */
const unknownCommander = (now: number): UserInfo => ({
  nickname: '',
  gender: '1',
  flag: '1',
  bust: '1',
  headFrame: 1,
  headframeMap: {},
  title: 0,
  titleMap: {},
  level: 1,
  levelExp: 0,
  vip: 0,
  vipExp: 0,
  combat: 0,
  createTime: now,
  bCreateRole: 0,
  guildId: 0,
  userStep: 1,
  loginDayCount: 0,
  threadData: { threadId: firstThread },
  activityData: {},
  commonCountData: {},
  payData: {},
  payTotalAmount: 0,
  payEveryDayAmount: 0,
  cardData: [],
  createRoleGiftData: { endTime: now + openingDays * day, rewardMap: {} },
  giftMap: {},
});
