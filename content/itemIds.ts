import { Currency } from '../src/data/bag/itemKinds';

/** The items that other tables name in costs and rewards. */

// currencies, counted at the top of screens and not kept in the bag
export const PLAYER_EXP = Currency.playerExp;
export const GOLD = Currency.gold;
export const DIAMOND = Currency.diamond;
export const COMBAT_DATA = Currency.combatData;
export const INTEL = Currency.intel;
export const GUILD_MERIT = Currency.guildMerit;
export const ARENA_MEDAL = Currency.arenaMedal;
export const FRIEND_TOKEN = Currency.friendToken;
export const SCRAP = Currency.scrap;
export const TRADE_NOTE = Currency.tradeNote;
export const DAILY_POINT = Currency.dailyPoint;
export const WEEKLY_POINT = Currency.weeklyPoint;
export const REQUISITION = Currency.requisition;
export const VIP_EXP = Currency.vipExp;
export const PASS_EXP = Currency.passExp;
export const RIFT_SHARD = Currency.riftShard;
export const CLUE = Currency.clue;
/** What events are paid with: tinned fish. */
export const EVENT_TOKEN = Currency.eventToken;
/** What guilds fight for. */
export const WAR_BADGE = Currency.warBadge;
export const HUNT_MARK = Currency.huntMark;
/** Left behind by the dimension war. */
export const PHASE_CRYSTAL = Currency.phaseCrystal;
export const LINK_CRYSTAL = Currency.linkCrystal;
export const CHRONO_COIN = Currency.chronoCoin;
export const CAMPAIGN_RIBBON = 2019;

// growing units
export const ALLOY = 1001;
export const FINE_ALLOY = 1002;
export const STAR_CORE = 1003;
export const RESEARCH_NOTE = 1004;

// tickets and permits
export const BUILD_TICKET = 1011;
export const CAMP_TICKET = 1012;
export const LIMITED_TICKET = 1013;
export const WISH_TICKET = 1014;
export const PILOT_TICKET = 1015;
export const ACE_TICKET = 1016;
/** What everyday battles always bring; sold, it is a serum. */
export const REFORM_CUBE = 1021;
export const BOSS_WARRANT = 1022;
export const RENAME_CARD = 1023;
export const CHRONO_PATCH = 1024;
export const ANCHOR_STONE = 1025;
export const DISPATCH_ORDER = 10_014;

// growing equipment, chips, pilots and the fleet
export const OIL = 1031;
export const FINE_OIL = 1032;
export const RECAST_DIE = 1033;
export const TRAIT_CLAMP = 1034;
export const SOLDER = 1041;
export const RATION = 1061;
export const INSIGNIA = 1062;
export const ROBOT_PART = 1071;
export const ROBOT_CORE = 1072;
export const HULL_PLATE = 1081;
export const STAR_CHART = 1082;
export const TACTICS_MANUAL = 1083;
export const COMMAND_MANUAL = 1084;
export const REFORM_SERUM = 1085;

/** Unit data of three grades: blue, orange and red. */
export const UNIT_DATA = [1091, 1092, 1093] as const;
export const EVOLVED_SAMPLE = 1094;

// boxes and choosers
export const STARTER_CRATE = 3001;
export const DAILY_CRATE = 3002;
export const GOLD_POUCH = 3003;
export const DATA_PACK = 3004;
export const MYSTERY_CRATE = 3005;
export const GUILD_GIFT = 3006;
export const LUCKY_BAG = 3007;
export const EQUIP_CRATE = 3011;
export const FINE_EQUIP_CRATE = 3012;
export const ACE_EQUIP_CRATE = 3013;
export const CHIP_BOX = 3021;
export const FINE_CHIP_BOX = 3022;
export const PILOT_LETTER = 3031;
export const FRAGMENT_CRATE = 3041;
export const ACE_FRAGMENT_CRATE = 3042;
export const FRAGMENT_CHOOSER = 3051;
export const ACE_FRAGMENT_CHOOSER = 3052;
export const MATERIAL_CHOOSER = 3053;
/** What the dimension war's event shows: its boxes hold them. */
export const STAR_CORE_BOX = 10_020;
export const UNIT_DATA_CHEST = 29_905;

// ids that follow a rule

/** Fragments stand beside their unit: 23401 is built from 33401. */
export const fragmentOf = (unitId: number) => unitId + 10_000;
/** Cinder Fox: enough of these lie in every new player's bag, and the tutorial leads there. */
export const FIRST_UNIT_PIECE = fragmentOf(22401);
/** A unit handed out at a fixed star: its id followed by the star count. */
export const starredUnit = (unitId: number, star: number) => Number(`${unitId}${star}`);
/** A sealed frame becomes some five-star unit of its camp. */
export const sealedFrameOf = (camp: number) => 3100 + camp;
/** A stand-in counts as one five-star unit of its camp when a unit gains a star. */
export const standInOf = (camp: number) => 1100 + camp;
/** A pilot is recruited with copies of their own dossier. */
export const dossierOf = (pilotId: number) => pilotId + 100;
/** Equipment for a role (1 to 5), place on the unit (1 to 6) and star (1 to 5). */
export const equipmentId = (job: number, pos: number, star: number) => 4000 + job * 100 + pos * 10 + star;
/** Chip of a family (1 to 5) and level (1 to 5). */
export const chipId = (family: number, level: number) => 5000 + family * 10 + level;
