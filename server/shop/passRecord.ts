import { DAILY_POINT, PASS_EXP } from '../../content/itemIds';
import { type PassConfigRow, passConfig, passRewardConfig } from '../../content/tables/recharge';
import { day } from '../../src/foundation/tools/Calendar';
import type { ItemEntry } from '../../src/net/protocol';
import { expAfter, type PassLevel, type PassRecord, type Track, takeAll, takeReward } from '../../src/shop/pass/ladder';
import { beginTasks, claimTask, isTaskDue } from '../activity/taskProgress';
import { Code, refuse } from '../codes';
import type { Player } from '../players/Player';
import { atNewDay } from '../rules/gameDay';
import { sendLeftovers } from '../social/letters';
import { sells } from './purchases';

/** Its experience is the activity of the day's tasks. */
const dailyPass = 'dailyQuestPass';

export const levelsOf = (passId: string): PassLevel[] => passRewardConfig.filter(({ id }) => id === passId);

export function passConfigOf(passId: string): PassConfigRow {
  const config = passConfig.find(({ id }) => id === passId);
  if (!config) throw refuse(Code.noSuchThing);
  return config;
}

/** How far the player is in a pass. It begins now for whoever was here before it came, or before it had an end. */
export function passOf(player: Player, passId: string): PassRecord {
  const { user, calendar, now } = player;
  const { unlock_type_0, unlock_type_1 } = passConfigOf(passId);
  user.passData ??= {};
  user.passData[passId] ??= {
    exp: 0,
    unLock: unlock_type_0 === 0,
    unLock2: unlock_type_1 === 0,
    weekExpTime: 0,
  };
  const record = user.passData[passId];
  record.startTime ||= calendar.startOf('day', now);
  return record;
}

/** What a claim brings. Refuses when it isn't due. */
export function claimed(levels: PassLevel[], record: PassRecord, track: Track, level: number): ItemEntry[] {
  const reward = takeReward(levels, record, track, level);
  if (!reward?.length) throw refuse(Code.notActive);
  return reward;
}

export function addPassExp(player: Player, passId: string, num: number): void {
  const record = passOf(player, passId);
  record.exp = (record.exp ?? 0) + num;
}

/** Passes with tasks of their own, beside those of the table: an event has one. */
const earners: ((player: Player, taskId: number, exp: number) => void)[] = [];
export const whenPassTaskDone = (earn: (typeof earners)[number]): void => void earners.push(earn);

/** Experience goes to the pass that a task belongs to; what else there is goes on to the player. */
export function earnPassExp(player: Player, taskId: number, rewards: ItemEntry[]): ItemEntry[] {
  const pass = passConfig.find(({ quest_show }) => quest_show.includes(taskId));
  for (const { id, num } of rewards) {
    if (id === DAILY_POINT) addPassExp(player, dailyPass, num);
    if (id !== PASS_EXP) continue;
    if (pass) addPassExp(player, pass.id, num);
    else for (const earn of earners) earn(player, taskId, num);
  }
  return rewards.filter(({ id }) => id !== PASS_EXP);
}

atNewDay((player, lastVisit) => {
  const { calendar, now } = player;
  const isNewWeek = calendar.startOf('week', lastVisit) !== calendar.startOf('week', now);
  for (const config of passConfig) {
    const record = passOf(player, config.id);
    if (now >= record.startTime! + config.lasts * day) beginAnew(player, config);
    else if (isNewWeek) record.weekExpTime = 0;
  }
});

/** What was earned in the old one comes by letter, also by tasks and the pack of experience that nobody has claimed. */
function beginAnew(player: Player, { id, quest_show, weekly_exp: [pack = 0] }: PassConfigRow): void {
  const { unLock2, weekExpTime } = passOf(player, id);
  if (unLock2 && !weekExpTime) addPassExp(player, id, pack);
  const earned: ItemEntry[] = [];
  for (const taskId of quest_show) {
    while (isTaskDue(player, taskId)) earned.push(...earnPassExp(player, taskId, claimTask(player, taskId)));
  }
  sendLeftovers(player, [...earned, ...takeAll(levelsOf(id), passOf(player, id))]);
  delete player.user.passData![id];
  beginTasks(player, id);
  passOf(player, id);
}

sells(
  passConfig.flatMap(({ unlock_param_1 }) => unlock_param_1),
  (player, row) => {
    const { id, unlock_levels } = passConfig.find(({ unlock_param_1 }) => unlock_param_1.includes(row.id))!;
    const record = passOf(player, id);
    if (record.unLock2) throw refuse(Code.alreadyTaken);
    record.unLock2 = true;
    record.exp = expAfter(levelsOf(id), record.exp ?? 0, unlock_levels);
    return [];
  },
);
