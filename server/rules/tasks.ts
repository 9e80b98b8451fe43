/*
 * Works out the progress of lifelong tasks from the player's data instead of keeping counters for
 * them. Each task type has a function in `counts`; `counted` holds the task rows that have one and
 * belong to a lifelong family, and `progressOf` joins the count with the claims. `tellTasks` does
 * this for the data before and after the request and sends the difference, so it has to run after
 * the changes.
 */
import { isEqual, sum } from 'es-toolkit';
import { ENDINGS_SEEN, STOPS_PASSED, WAYS_TAKEN } from '../../content/chapterTasks';
import { DATA_LEVEL, RESEARCHES } from '../../content/experiments';
import { principal_chapter } from '../../content/tables/campaign';
import { type TaskRow, task } from '../../content/tables/tasks';
import * as types from '../../content/taskTypes';
import { TaskFamily } from '../../src/activity/TaskFamily';
import type { TaskProgress } from '../../src/activity/taskData';
import { WON } from '../../src/campaign/tables/storyEvents';
import type { ResearchData } from '../../src/fleet/research/ResearchRules';
import type { DispatchData } from '../../src/port/dispatch/DispatchRules';
import type { WorkShopInfo } from '../../src/port/workshop/WorkshopRules';
import type { Player } from '../players/Player';
import type { PlayerRecord } from '../players/PlayerRecord';

/**
 * Both `player.original` and `player.record` are read through this, which lets the same functions
 * count before and after a request.
 */
type Past = Pick<PlayerRecord, 'user' | 'own'>;
type Count = (past: Past, row: TaskRow) => number;

/** Slots of the stop that were played, in the story or in a replay. */
const waysTaken: Count = ({ own }, row) => outcomes(own, stopOf(row).id).filter(Boolean).length;

/** How far a player has come, by what the task counts. What has no line here isn't counted yet. */
const counts: Record<number, Count> = {
  [STOPS_PASSED]: ({ user, own }, row) => {
    const { id: goal, chapter } = stopOf(row);
    const current = user.threadData?.threadId ?? 0;
    // The story's last stop stays the current one.
    const isPassed = (id: number) => id < current || (id === current && outcomes(own, id).includes(WON));
    // Only stops of the goal's own chapter count, up to the goal itself. With the current stop at
    // 8 and the goal at 9, stop 7 counts, 8 only if one of its slots was won, and 9 not yet.
    return principal_chapter.filter((stop) => stop.chapter === chapter && stop.id <= goal && isPassed(stop.id)).length;
  },
  [RESEARCHES]: ({ user }, { params }) => {
    const { typeCountMap: done = {} } = (user.experimentData ?? {}) as ResearchData;
    const grade = params[0]?.[0];
    // A task without a grade counts the researches of all grades together.
    return grade ? (done[grade] ?? 0) : sum(Object.values(done));
  },
  [DATA_LEVEL]: ({ user }) => Number((user.atlasData as { level?: number } | undefined)?.level ?? 0),
  [WAYS_TAKEN]: waysTaken,
  [ENDINGS_SEEN]: waysTaken,
  [types.LEVEL]: ({ user }) => user.level ?? 1,
  [types.POWER]: ({ user }) => user.combat ?? 0,
  // Counts won slots, not stops: the keys are stop and slot, so a stop won in two slots counts
  // twice.
  [types.CAMPAIGN]: ({ own }) =>
    Object.values(own.campaign?.recodeMap ?? {}).filter((outcome) => outcome === WON).length,
  [types.COLLECT]: ({ user }) => (user.workShopData as WorkShopInfo | undefined)?.collected ?? 0,
  [types.MISSIONS]: ({ user }) =>
    sum(Object.values((user.dispatchData as DispatchData | undefined)?.totalQualityClearMap ?? {})),
};

/** Families of tasks that count from the player's first day. */
const lifelong = [
  TaskFamily.campaign,
  TaskFamily.chapterGoal,
  TaskFamily.dispatchRank,
  TaskFamily.facility,
  TaskFamily.experiment,
];

/**
 * Gives three entries, one for each slot, with 0 for a slot that has no outcome.
 */
const outcomes = ({ campaign }: PlayerRecord['own'], threadId: number) =>
  [1, 2, 3].map((slot) => campaign?.recodeMap[`${threadId}-${slot}`] ?? 0);

/**
 * The last parameter names the stop as chapter and level, such as `1-5`. The table must have that
 * stop, as the callers read its fields at once.
 */
const stopOf = ({ params }: TaskRow) =>
  principal_chapter.find(({ chapter, lev }) => `${chapter}-${lev}` === params.at(-1)?.[0])!;

/**
 * Built when the module loads, so `counts` and `lifelong` must stand above it.
 */
const counted = new Map(
  task.filter(({ type, sys_type }) => type in counts && lifelong.includes(sys_type)).map((row) => [row.id, row]),
);

export const taskRow = (id: number) => counted.get(id);

/** The state of every task that is counted. */
export const tasksOf = (past: Past): TaskProgress[] => [...counted.values()].map((row) => progressOf(past, row));

/**
 * The row must have a type in `counts`, as those from `taskRow` do. Progress isn't capped and may
 * exceed `totalProgress`.
 */
export function progressOf(past: Past, row: TaskRow): TaskProgress {
  const { id, type, num, repeat_limit } = row;
  const isReceive = (past.own.taskClaims?.[id] ?? 0) >= repeat_limit;
  return { id, type, progress: counts[type](past, row), totalProgress: num, isReceive };
}

/** Lets the client know which tasks this request has moved on. */
export function tellTasks(player: Player): void {
  const before = tasksOf(player.original);
  // Comparing by index works because both lists come from `counted` in the same order.
  const taskList = tasksOf(player.record).filter((one, index) => !isEqual(one, before[index]));
  if (taskList.length) player.tell('on_task_change', { taskList: taskList.map((one) => ({ ...one })) });
}
