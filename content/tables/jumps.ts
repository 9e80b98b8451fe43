import * as to from '../../src/data/jumps/jumpIds';
import { Feature } from '../../src/data/unlocks/Feature';

export interface JumpRow {
  id: number;
  name: string;
  icon: string;
  unlock_id: number;
  /** Screen, or a command after "cmdOpen://". */
  prefabPath: string;
  parentType: string;
  componentName: string;
  clickNodeName: string;
  funName: string;
  funParams: string;
}

const row = (
  id: number,
  icon: string,
  unlock_id: number,
  prefabPath: string,
  more: Partial<JumpRow> = {},
): JumpRow => ({
  id,
  name: `jump_${id}`,
  icon,
  unlock_id,
  prefabPath,
  parentType: 'TopFullScreen',
  componentName: '',
  clickNodeName: '',
  funName: '',
  funParams: '',
  ...more,
});

const full = (id: number, icon: string, unlockId: number, path: string) =>
  row(id, icon, unlockId, `mainScene/prefabs/${path}`);
const popup = (id: number, icon: string, unlockId: number, path: string) =>
  row(id, icon, unlockId, `mainScene/prefabs/${path}`, { parentType: 'Canvas' });
const command = (id: number, icon: string, unlockId: number, text: string) =>
  row(id, icon, unlockId, `cmdOpen://${text}`, { parentType: '' });

export const jump: JumpRow[] = [
  full(to.CAMPAIGN, 'campaign', 0, 'mainLinePrefab/mainLinePrefab'),
  full(to.UNITS, 'units', 0, 'torvikPrefab/torvikPrefab'),
  full(to.SORTIES, 'sortie', Feature.sorties, 'pvePrefab/pvePrefab'),
  full(to.ARENA, 'arena', Feature.arena, 'pvpPrefab/pvpPrefab'),
  full(to.SPACE_PORT, 'port', Feature.spacePort, 'spacePortPrefab/spacePortPrefab'),
  full(to.CARRIER, 'carrier', Feature.carrier, 'carrierPrefab/carrierTeamPrefab'),
  full(to.SYNC_CENTRE, 'sync', Feature.syncCentre, 'syncDataPrefab/syncDataPrefab'),
  full(to.TASKS, 'task', 0, 'taskPrefab/taskPrefab'),
  full(to.MAIL, 'mail', 0, 'mailPrefab/mailPrefab'),
  full(to.BAG, 'bag', 0, 'bagPrefab/bagPrefab'),
  full(to.RANKS, 'rank', Feature.ranks, 'rankPrefab/rankPrefab'),
  command(to.SHOP, 'shop', 0, 'shop,1'),
  command(to.GUILD_SHOP, 'shop', Feature.guild, 'shop,3'),
  command(to.ARENA_SHOP, 'shop', Feature.arena, 'shop,2'),
  command(to.SCRAP_SHOP, 'shop', Feature.recycling, 'shop,4'),
  full(to.RECHARGE, 'recharge', 0, 'rechargePrefab/rechargePrefab'),
  popup(to.CHAT, 'chat', Feature.chat, 'chatPrefab/chatPrefab'),
  popup(to.FRIENDS, 'friends', Feature.friends, 'friendPrefab/friendPrefab'),
  full(to.CODEX, 'codex', Feature.codex, 'handbookPrefab/handbookPrefab'),
  full(to.DRILL, 'target', Feature.drill, 'pveVirtualDrill/pveVirtualDrill'),
  full(to.DAILY_BATTLE, 'sortie', Feature.dailyBattle, 'pveBattlePrefab/pveBattlePrefab'),
  full(to.ANNIHILATION, 'sortie', Feature.annihilation, 'pveMAwarPrefab/pveMAwarPrefab'),
  full(to.MOBILE_FORTRESS, 'tower', Feature.mobileFortress, 'pveMobileFortressPrefab/pveMobileFortressPrefab'),
  full(to.FORTRESS_ASSAULT, 'tower', Feature.fortressAssault, 'pveFortressAssault/pveFortressAssaultPrefab'),
  full(to.RIFTS, 'planet', Feature.rifts, 'pveSpaceTimePrefab/pveSpaceTimePrefab'),
  full(to.DIMENSION_WAR, 'planet', Feature.dimensionWar, 'pveDimensionWar/pveDimensionWar1'),
  full(to.POINTS_RACE, 'arena', Feature.arena, 'pvpPointsRace/pvpPointsRace'),
  full(to.QUALIFYING, 'arena', Feature.qualifying, 'pvpQualifying/pvpQualifying'),
  popup(to.ELITE, 'arena', Feature.eliteTournament, 'pvpElite/pvpElite'),
  popup(to.WORKSHOP, 'factory', Feature.workshop, 'workshop/workshop'),
  full(to.DISPATCH, 'port', Feature.dispatch, 'dispatchPrefab/dispatchPrefab'),
  full(to.RECYCLING, 'refresh', Feature.recycling, 'assemblingPrefab/assemblingPrefab'),
  full(to.ROBOT_PARTS, 'sortie', Feature.dailyBattle, 'pveBattlePrefab/pveBattlePrefab'),
  full(to.ROBOTS, 'wrench', Feature.robots, 'carrierPrefab/reinforce/reinforcePrefab'),
  full(to.TACTICS, 'carrier', Feature.tactics, 'carrierPrefab/carrierTactics/carrierTacticsPrefab'),
  full(to.SEVEN_DAYS, 'event', Feature.sevenDays, 'ActivityPrefab/activity_seven/activity_seven'),
  full(to.EVENTS, 'event', Feature.events, 'ActivityPrefab/wonderfulActivities/wonderfulActivities'),
  full(to.LIMITED_EVENTS, 'event', Feature.limitedEvents, 'ActivityPrefab/limitTimeActivities/limitTimeActivities'),
  command(to.GUILD, 'guild', Feature.guild, 'guild'),
  command(to.GUILD_BOSS, 'guild', Feature.guild, 'guildBoss'),
  command(to.GUILD_ADVENTURE, 'guild', Feature.guild, 'guildAdventure'),
  popup(to.FIRST_TOP_UP, 'recharge', Feature.firstTopUp, 'ActivityPrefab/firstPay/firstPay'),
  popup(to.DAILY_TOP_UP, 'recharge', 0, 'ActivityPrefab/dailyRechargePrefab/dailyRechargePrefab'),
  full(to.SEASON_PASS, 'medal', Feature.seasonPass, 'warOrderPrefab/warOrderPrefab'),
  full(to.SURVEY, 'wish', Feature.survey, 'wishPrefab/wishPrefab'),
  full(to.GROWTH_ROAD, 'task', 0, 'torvikRoad/torvikRoad'),
  popup(to.CAMPAIGN_SHOP, 'shop', Feature.campaignShop, 'principalLinePrefab/principalLineShopPrefab'),
  full(to.STORY_CARDS, 'campaign', 0, 'principalLinePrefab/principalLinePrefab'),
  full(to.CHAPTERS, 'campaign', 0, 'principalLinePrefab/principalLineChapterPrefab'),
  full(to.BUILD, 'build', 0, 'buildPrefab/buildPrefab'),
  full(to.PILOTS, 'pilot', Feature.pilots, 'pilotPrefab/pilotPrefab'),
  full(to.RESEARCH, 'lab', Feature.research, 'reserchPrefab/reserchPrefab'),
  full(to.GUILD_LAB, 'guild', Feature.guild, 'guildPrefab/guildReformLabPrefab'),
];

export interface UnlockRow {
  id: number;
  /** Each condition that is set must be met. */
  level: number;
  /** Campaign thread that must be finished: chapter, level. */
  chapter: number[];
  /** Day since the server opened, from 1. */
  day: number;
  vip: number;
  /** Tells the condition; its parameters are the set conditions in the order of these columns. */
  text: string;
}

type FeatureName = keyof typeof Feature;

const level = (value: number, ...features: FeatureName[]): UnlockRow[] =>
  features.map((name) => ({ id: Feature[name], level: value, chapter: [], day: 0, vip: 0, text: 'unlock_level' }));
const chapter = (number: number, lev: number, ...features: FeatureName[]): UnlockRow[] =>
  features.map((name) => ({
    id: Feature[name],
    level: 0,
    chapter: [number, lev],
    day: 0,
    vip: 0,
    text: number ? 'unlock_chapter' : 'unlock_prologue',
  }));
const dayAndLevel = (day: number, value: number, ...features: FeatureName[]): UnlockRow[] =>
  features.map((name) => ({ id: Feature[name], level: value, chapter: [], day, vip: 0, text: 'unlock_level_day' }));

export const unlock: UnlockRow[] = [
  ...level(1, 'sevenDays', 'vip', 'giveUpBattle'),
  ...level(3, 'sortieDots', 'fortressDots', 'workshop', 'drill', 'levelOffers', 'limitedRecharges'),
  ...level(5, 'recycling', 'chat', 'friends', 'leaveBattle'),
  ...level(7, 'codex'),
  ...level(8, 'syncCentre', 'ranks', 'dispatch', 'tripleSpeed'),
  ...level(9, 'pilots'),
  ...level(10, 'survey', 'trade'),
  ...level(11, 'guild'),
  ...level(12, 'seasonPass', 'carrier'),
  ...level(13, 'research'),
  ...level(14, 'annihilation', 'mobileFortress'),
  ...level(15, 'robots', 'riftRanks', 'annihilationPass'),
  ...level(16, 'tactics'),
  ...level(20, 'qualifying'),
  ...level(30, 'dimensionWar'),
  ...dayAndLevel(8, 30, 'eliteTournament'),
  // Newcomers see how their machines fight before they hurry them, and need neither short cuts nor a calendar of events. The
  // map names the first of each stop.
  ...chapter(0, 3, 'campaignShop', 'doubleSpeed', 'quickEntry', 'events'),
  ...chapter(1, 1, 'sorties', 'dailyBattle'),
  ...chapter(1, 2, 'limitedUnit'),
  ...chapter(1, 3, 'launchEvents'),
  ...chapter(1, 4, 'spacePort', 'firstTopUp'),
  ...chapter(1, 5, 'limitedEvents'),
  ...chapter(1, 6, 'arena'),
  ...chapter(2, 2, 'backupDrive'),
  ...chapter(2, 3, 'fortressAssault'),
  ...chapter(2, 6, 'rifts'),
];
