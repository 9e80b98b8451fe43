import * as to from '../jumpIds';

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
  full(to.SORTIES, 'sortie', 1, 'pvePrefab/pvePrefab'),
  full(to.ARENA, 'arena', 2, 'pvpPrefab/pvpPrefab'),
  full(to.SPACE_PORT, 'port', 4, 'spacePortPrefab/spacePortPrefab'),
  full(to.CARRIER, 'carrier', 5, 'carrierPrefab/carrierTeamPrefab'),
  full(to.SYNC_CENTRE, 'sync', 6, 'syncDataPrefab/syncDataPrefab'),
  full(to.TASKS, 'task', 0, 'taskPrefab/taskPrefab'),
  full(to.MAIL, 'mail', 0, 'mailPrefab/mailPrefab'),
  full(to.BAG, 'bag', 0, 'bagPrefab/bagPrefab'),
  full(to.RANKS, 'rank', 7, 'rankPrefab/rankPrefab'),
  command(to.SHOP, 'shop', 0, 'shop,1'),
  command(to.GUILD_SHOP, 'shop', 118, 'shop,2'),
  command(to.ARENA_SHOP, 'shop', 2, 'shop,3'),
  command(to.SCRAP_SHOP, 'shop', 8, 'shop,4'),
  full(to.RECHARGE, 'recharge', 0, 'rechargePrefab/rechargePrefab'),
  popup(to.CHAT, 'chat', 0, 'chatPrefab/chatPrefab'),
  popup(to.FRIENDS, 'friends', 0, 'friendPrefab/friendPrefab'),
  full(to.CODEX, 'codex', 162, 'handbookPrefab/handbookPrefab'),
  full(to.DRILL, 'target', 163, 'pveVirtualDrill/pveVirtualDrill'),
  full(to.DAILY_BATTLE, 'sortie', 101, 'pveBattlePrefab/pveBattlePrefab'),
  full(to.ANNIHILATION, 'sortie', 108, 'pveMAwarPrefab/pveMAwarPrefab'),
  full(to.MOBILE_FORTRESS, 'tower', 105, 'pveMobileFortressPrefab/pveMobileFortressPrefab'),
  full(to.FORTRESS_ASSAULT, 'tower', 103, 'pveFortressAssault/pveFortressAssaultPrefab'),
  full(to.RIFTS, 'planet', 73, 'pveSpaceTimePrefab/pveSpaceTimePrefab'),
  full(to.DIMENSION_WAR, 'planet', 107, 'pveDimensionWar/pveDimensionWar1'),
  full(to.POINTS_RACE, 'arena', 2, 'pvpPointsRace/pvpPointsRace'),
  full(to.QUALIFYING, 'arena', 51, 'pvpQualifying/pvpQualifying'),
  popup(to.ELITE, 'arena', 50, 'pvpElite/pvpElite'),
  full(to.WORKSHOP, 'factory', 9, 'workshop/workshop'),
  full(to.DISPATCH, 'port', 12, 'dispatchPrefab/dispatchPrefab'),
  full(to.RECYCLING, 'refresh', 8, 'assemblingPrefab/assemblingPrefab'),
  full(to.ROBOT_PARTS, 'sortie', 101, 'pveBattlePrefab/pveBattlePrefab'),
  full(to.ROBOTS, 'wrench', 13, 'carrierPrefab/reinforce/reinforcePrefab'),
  full(to.TACTICS, 'carrier', 14, 'carrierPrefab/carrierTactics/carrierTacticsPrefab'),
  full(to.SEVEN_DAYS, 'event', 40, 'ActivityPrefab/activity_seven/activity_seven'),
  full(to.EVENTS, 'event', 11, 'ActivityPrefab/wonderfulActivities/wonderfulActivities'),
  full(to.LIMITED_EVENTS, 'event', 10, 'ActivityPrefab/limitTimeActivities/limitTimeActivities'),
  command(to.GUILD, 'guild', 118, 'guild'),
  command(to.GUILD_BOSS, 'guild', 118, 'guildBoss'),
  command(to.GUILD_ADVENTURE, 'guild', 118, 'guildAdventure'),
  popup(to.FIRST_TOP_UP, 'recharge', 21, 'ActivityPrefab/firstPay/firstPay'),
  popup(to.DAILY_TOP_UP, 'recharge', 0, 'ActivityPrefab/dailyRechargePrefab/dailyRechargePrefab'),
  full(to.SEASON_PASS, 'medal', 74, 'warOrderPrefab/warOrderPrefab'),
  full(to.WISHES, 'wish', 15, 'wishPrefab/wishPrefab'),
  full(to.GROWTH_ROAD, 'task', 0, 'torvikRoad/torvikRoad'),
  full(to.CAMPAIGN_SHOP, 'shop', 16, 'principalLinePrefab/principalLineShopPrefab'),
  full(to.STORY_CARDS, 'campaign', 0, 'principalLinePrefab/principalLinePrefab'),
  full(to.CHAPTERS, 'campaign', 0, 'principalLinePrefab/principalLineChapterPrefab'),
  full(to.BUILD, 'build', 0, 'buildPrefab/buildPrefab'),
  full(to.PILOTS, 'pilot', 178, 'pilotPrefab/pilotPrefab'),
  full(to.RESEARCH, 'lab', 44, 'reserchPrefab/reserchPrefab'),
  full(to.GUILD_LAB, 'guild', 118, 'guildPrefab/guildReformLabPrefab'),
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

const level = (value: number, ...ids: number[]): UnlockRow[] =>
  ids.map((id) => ({ id, level: value, chapter: [], day: 0, vip: 0, text: 'unlock_level' }));
const chapter = (number: number, lev: number, ...ids: number[]): UnlockRow[] =>
  ids.map((id) => ({ id, level: 0, chapter: [number, lev], day: 0, vip: 0, text: 'unlock_chapter' }));
const dayAndLevel = (day: number, value: number, ...ids: number[]): UnlockRow[] =>
  ids.map((id) => ({ id, level: value, chapter: [], day, vip: 0, text: 'unlock_level_day' }));

export const unlock: UnlockRow[] = [
  ...level(1, 11, 21, 40, 152, 162, 164, 172, 174, 184, 185, 186),
  ...level(3, 3, 9, 10, 163, 182, 183),
  ...level(5, 8, 15, 74, 145),
  ...level(8, 6, 7, 12, 165),
  ...level(10, 45, 91, 103, 118, 178),
  ...level(12, 5, 44, 108),
  ...level(15, 13, 47, 77),
  ...level(20, 14, 51, 105),
  ...level(30, 107),
  ...dayAndLevel(7, 30, 50),
  ...chapter(1, 1, 1, 101),
  ...chapter(1, 3, 16),
  ...chapter(1, 4, 4),
  ...chapter(1, 6, 2),
  ...chapter(2, 6, 73),
];
