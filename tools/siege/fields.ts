import { tables } from '../../content/index';

/** What fields of messages may hold: wrong values, and where right ones are found. */

const most = Number.MAX_SAFE_INTEGER;
export const oddNumbers = [-1, 0, 1e9, 2 ** 31, 2 ** 32 + 1, most, -most, 0.5, 1.5, -0.001, 1e300];
export const oddTexts = [
  '',
  ' ',
  '__proto__',
  'constructor',
  'toString',
  'length',
  '0',
  '-1',
  'NaN',
  '../players',
  '1e3',
  '🙂',
];

/** Some of the server's own captains, and guilds of theirs and of players. */
export const captains = [8_001_001, 8_001_002, 8_001_150];
export const guilds = [1, 2, 8_001_001, 8_001_002, 8_001_003];

/** What some fields name, by table. */
export const tablesByField: Record<string, string> = {
  payId: 'pay',
  taskId: 'task',
  taskIds: 'task',
  warMakesId: 'passConfig',
  city: 'tradeCity',
  good: 'tradeGoods',
  heroId: 'hero',
  choicesId: 'wishingPool',
};
/** The same for the field `id`, by what the route ends with. */
export const tablesByRoute: Record<string, string> = {
  openTactics: 'tactics',
  upTactics: 'tactics',
  resetTactics: 'tactics',
  buyVipPack: 'vipPack',
  signCumulative: 'SignupCumulative',
  levelReceive: 'activityLevel',
  handOut: 'guildGift',
  receiveCreateRoleGift: 'rechargeOpen',
  rankReward: 'rankReward',
  operation: 'summon',
  lucky: 'summon',
  itemCompose: 'compose',
  createRobot: 'reinforce_robot_make',
  pilotUnlock: 'pilot',
  use: 'itemPiece',
  receiveDailyDeal: 'dailyDeal',
  sysShopBuy: 'shopSystem',
  receiveActivityBuild: 'activityBuild',
  receiveDamageReward: 'guildBossHurt',
  sweep: 'guildWarBand',
};

/** Which of the player's things a text names. */
export const bagMaps: [RegExp, 'heroMap' | 'equipMap' | 'chipMap' | 'pilotMap'][] = [
  [/^pilotId/, 'pilotMap'],
  [/^chip/, 'chipMap'],
  [/^equip/, 'equipMap'],
  [/^hero|^expend|^cost|^params/, 'heroMap'],
];

export const idsOf = (table: string) => (tables as Record<string, { id?: unknown }[]>)[table].map(({ id }) => id);

/** The ids of every table that has some. */
export const idLists = Object.keys(tables).flatMap((table) => {
  const ids = idsOf(table).filter((id) => typeof id === 'number');
  return ids.length ? [ids] : [];
});
