import { sum, sumBy } from 'es-toolkit';
import { ENDINGS_SEEN, STOPS_PASSED, WAYS_TAKEN } from '../../content/chapterTasks';
import { DATA_LEVEL, RESEARCHES } from '../../content/experiments';
import { DAILY_POINT, WEEKLY_POINT } from '../../content/itemIds';
import { principal_chapter } from '../../content/tables/campaign';
import { passConfig } from '../../content/tables/recharge';
import { Virtual_drill_type } from '../../content/tables/sorties';
import { type TaskRow, task } from '../../content/tables/tasks';
import * as types from '../../content/taskTypes';
import { TaskFamily } from '../../src/activity/tasks/TaskFamily';
import type { TaskProgress } from '../../src/activity/tasks/taskData';
import { WON } from '../../src/campaign/tables/storyEvents';
import { isAlike } from '../../src/data/plainData';
import type { ItemEntry } from '../../src/net/protocol';
import { floorReached, openToAll } from '../../src/pve/drill/drills';
import { Code, refuse } from '../codes';
import type { Player } from '../players/Player';
import type { PlayerRecord } from '../players/PlayerRecord';
import { atNewDay } from '../rules/gameDay';
import { bestPowerOf } from '../units/power';

type Past = Pick<PlayerRecord, 'user' | 'bag' | 'own'>;
type Count = (past: Past, row: TaskRow) => number;

type Listener = (player: Player, what: number, num: number) => void;
const listeners: Listener[] = [];

/** For who keeps a count of their own. */
export const whenDone = (listener: Listener): void => void listeners.push(listener);

/** The player has done something that tasks count, by its name in `content/taskTypes.ts`. */
export function did(player: Player, what: number, num = 1): void {
  const { own } = player;
  own.done = { ...own.done, [what]: (own.done[what] ?? 0) + num };
  for (const listener of listeners) listener(player, what, num);
}

/** Slots of the stop that were played, in the story or in a replay. */
const waysTaken: Count = ({ own }, row) => outcomes(own, stopOf(row).id).filter(Boolean).length;

/** The story's last stop stays the current one. */
function isPassed({ user, own }: Past, id: number): boolean {
  const current = user.threadData?.threadId ?? 0;
  return id < current || (id === current && outcomes(own, id).includes(WON));
}

/** Whoever goes around a guard has passed the stop without winning there; a replay may win other ways. */
function stepsAt(past: Past, id: number): number {
  const won = outcomes(past.own, id).filter((outcome) => outcome === WON).length;
  return Math.max(won, Number(isPassed(past, id)));
}

/** What the player's record tells, from the first day on. Everything else is counted by `did`. */
const totals: Record<number, Count> = {
  [STOPS_PASSED]: (past, row) => {
    const { id: goal, chapter } = stopOf(row);
    const isMeant = (stop: { id: number; chapter: number }) => stop.chapter === chapter && stop.id <= goal;
    return principal_chapter.filter((stop) => isMeant(stop) && isPassed(past, stop.id)).length;
  },
  [RESEARCHES]: ({ user }, { params }) => {
    const { typeCountMap: done = {} } = user.experimentData ?? {};
    const grade = params[0]?.[0];
    return grade ? (done[grade] ?? 0) : sum(Object.values(done));
  },
  [DATA_LEVEL]: ({ user }) => user.atlasData?.level ?? 0,
  [WAYS_TAKEN]: waysTaken,
  [ENDINGS_SEEN]: waysTaken,
  [types.LOGIN]: ({ user }) => user.loginDayCount ?? 0,
  [types.LEVEL]: ({ user }) => user.level ?? 1,
  // What was reached can still be claimed when a unit has been taken apart meanwhile.
  [types.POWER]: bestPowerOf,
  [types.CAMPAIGN]: (past) => sumBy(principal_chapter, ({ id }) => stepsAt(past, id)),
  [types.COLLECT]: ({ user }) => user.workShopData?.collected ?? 0,
  [types.MISSIONS]: ({ user }) => sum(Object.values(user.dispatchData?.totalQualityClearMap ?? {})),
  [types.STARRED_UNITS]: ({ bag }, { params }) =>
    Object.values(bag.heroMap).filter(({ star }) => star >= Number(params[0]?.[0])).length,
  [types.POINTS]: ({ bag }, { sys_type }) =>
    bag.propMap[sys_type === TaskFamily.weekly ? WEEKLY_POINT : DAILY_POINT]?.num ?? 0,
  [types.PARTS]: (past, { quest_unlock_num }) => quest_unlock_num.filter((id) => claimsOf(past, id)).length,
};

const totalOf: Count = (past, row) => totals[row.type]?.(past, row) ?? past.own.done[row.type] ?? 0;

/** Who has cleared the drill that is open to all has practised enough, and may find no floor to fight. */
const isPastPractice = ({ user }: Past, { type }: TaskRow) =>
  type === types.DRILL_BATTLES && floorReached(user.virtualDrillData?.battleData ?? {}, openToAll) > lastFloor;
const lastFloor = Virtual_drill_type.find(({ type }) => type === openToAll)!.max_floor;

const claimsOf = ({ own }: Past, taskId: number) => own.taskClaims[taskId] ?? 0;

const outcomes = ({ campaign }: PlayerRecord['own'], threadId: number) =>
  [1, 2, 3].map((slot) => campaign.recodeMap[`${threadId}-${slot}`] ?? 0);

const stopOf = ({ params }: TaskRow) =>
  principal_chapter.find(({ chapter, lev }) => `${chapter}-${lev}` === params.at(-1)?.[0])!;

// ---- days, weeks and passes

const ofFamilies = (...families: number[]) => task.filter(({ sys_type }) => families.includes(sys_type));

/** What begins anew: with each day, each week, and each battle pass, by its id. */
const spans: Record<string, TaskRow[]> = {
  day: ofFamilies(TaskFamily.daily, TaskFamily.eventPass, TaskFamily.eliteStands),
  week: ofFamilies(TaskFamily.weekly, TaskFamily.guildWar),
  ...Object.fromEntries(
    passConfig.map(({ id, quest_show }) => [id, task.filter((row) => quest_show.includes(row.id))]),
  ),
};

const spanOf = new Map(Object.entries(spans).flatMap(([span, rows]) => rows.map((row) => [row.id, span])));

/** By what tasks count: how much of it the player had done when the day, the week or a pass began. */
export type TaskStarts = Record<string, Record<number, number>>;

atNewDay((player, lastVisit) => {
  const { bag, calendar, now } = player;
  delete bag.propMap[DAILY_POINT];
  beginTasks(player, 'day');
  if (calendar.startOf('week', lastVisit) === calendar.startOf('week', now)) return;
  delete bag.propMap[WEEKLY_POINT];
  beginTasks(player, 'week');
});

/** Their claims are forgotten, and only what is done from now on counts. */
export function beginTasks(player: Player, span: string): void {
  const { own } = player;
  const claims = Object.entries(own.taskClaims);
  own.taskClaims = Object.fromEntries(claims.filter(([id]) => spanOf.get(Number(id)) !== span));
  const counted = spans[span].filter(({ type }) => type !== types.POINTS);
  const start = counted.map((row) => [row.type, totalOf(player, row)]);
  own.taskStarts = { ...own.taskStarts, [span]: Object.fromEntries(start) };
}

// ---- progress

const rows = new Map(task.map((row) => [row.id, row]));

export const familyOf = (taskId: number) => rows.get(taskId)?.sys_type;

/** The state of every task. */
export const tasksOf = (past: Past): TaskProgress[] => task.map((row) => progressOf(past, row));

function progressOf(past: Past, row: TaskRow): TaskProgress {
  const { id, type, num, repeat_limit } = row;
  const span = spanOf.get(id);
  const before = span && type !== types.POINTS ? (past.own.taskStarts[span]?.[type] ?? 0) : 0;
  const claims = claimsOf(past, id);
  return {
    id,
    type,
    progress: isPastPractice(past, row) ? num : totalOf(past, row) - before,
    totalProgress: num,
    isReceive: claims >= repeat_limit,
    ...(repeat_limit > 1 && { receiveCount: claims }),
  };
}

/** Notes that the reward of a task is claimed, and returns it: once for each time that it was reached. */
export function claimTask(player: Player, taskId: number): ItemEntry[] {
  const row = rows.get(taskId);
  if (!row) throw refuse(Code.noSuchThing);
  if (progressOf(player, row).isReceive) throw refuse(Code.alreadyTaken);
  if (!isTaskDue(player, taskId)) throw refuse(Code.notActive);
  player.own.taskClaims = { ...player.own.taskClaims, [taskId]: claimsOf(player, taskId) + 1 };
  return row.reward;
}

/** Whether a reward of a task waits to be claimed. */
export function isTaskDue(past: Past, taskId: number): boolean {
  const row = rows.get(taskId)!;
  const { progress, totalProgress, isReceive } = progressOf(past, row);
  return !isReceive && progress >= totalProgress * (claimsOf(past, taskId) + 1) && isUnlocked(past, row);
}

/** What comes before a task must be reached, not claimed. */
function isUnlocked(past: Past, { type, quest_unlock_num }: TaskRow): boolean {
  return type === types.PARTS || quest_unlock_num.every((id) => isReached(past, id));
}

export function isReached(past: Past, taskId: number): boolean {
  const row = rows.get(taskId);
  return row !== undefined && progressOf(past, row).progress >= row.num;
}

/** After the last change of a player who is online: the next one begins with it. */
const lastTold = new WeakMap<PlayerRecord, TaskProgress[]>();

/** Lets the client know which tasks this change, which has led to `record`, has moved on. */
export function tellTasks(player: Player, record: PlayerRecord): void {
  const { original, game } = player;
  if (!game.isOnline(record.user.userId)) return;
  const before = lastTold.get(original) ?? tasksOf(original);
  const isSame = record.user === original.user && record.bag === original.bag && record.own === original.own;
  const now = isSame ? before : tasksOf(record);
  lastTold.set(record, now);
  const taskList = now.filter((one, index) => !isAlike(one, before[index]));
  if (taskList.length) player.tell('on_task_change', { taskList });
}
