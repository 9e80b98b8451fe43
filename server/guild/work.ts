/*
 * Keeps one player's work for the guild under `user.guildWork`: daily counts, task progress and
 * the week's boss damage. Finished activity, joining a guild and a new day feed `moveTasks`; a
 * task that reaches its goal goes out as a deed, which pays later. `noteWork` puts a new object in
 * place, so what `workOf` returned before is out of date afterwards.
 */
import { guildBossHurt, guildTask } from '../../content/tables/guild';
import { LOGIN } from '../../content/taskTypes';
import { type DailyDeed, doneToday, type GuildWork } from '../../src/guild/GuildWork';
import { whenDone } from '../activity/taskProgress';
import { Code, deed, refuse } from '../feature';
import type { Player } from '../players/Player';
import { atNewDay } from '../rules/gameDay';
import { give } from '../rules/inventory';
import { sendLeftovers } from '../social/letters';
import { changeGuild, whenJoined } from './changeGuild';
import { workFor } from './Guild';
import { holdGuild } from './guilds';

export const workOf = ({ user }: Pick<Player, 'user'>): GuildWork => user.guildWork ?? {};

/**
 * Merges only the top level: `today`, `taskMap` and `boss` are replaced whole, so callers spread
 * the old part into the new one.
 */
export function noteWork(player: Player, change: Partial<GuildWork>): void {
  player.user.guildWork = { ...workOf(player), ...change };
}

/** Counts it once more, or refuses when the day has no more of it. */
export function countToday(player: Player, what: DailyDeed, most: number): void {
  const work = workOf(player);
  // With `most` at 3, counts of 0, 1 and 2 pass and are stored as 1, 2 and 3; the fourth try
  // throws before anything is written.
  if (doneToday(work, what) >= most) throw refuse(Code.atItsLimit);
  noteWork(player, { today: { ...work.today, [what]: doneToday(work, what) + 1 } });
}

atNewDay((player, lastVisit) => {
  const { calendar, now, user } = player;
  const isNewWeek = calendar.startOf('week', lastVisit) !== calendar.startOf('week', now);
  const { taskMap = {} } = workOf(player);
  const goesOn = ({ id, is_week }: (typeof guildTask)[number]) => is_week && !isNewWeek && taskMap[id];
  const kept = guildTask.filter(goesOn).map(({ id }) => [id, taskMap[id]]);
  if (user.guildWork) noteWork(player, { today: {}, boxes: [], taskMap: Object.fromEntries(kept) });
  if (isNewWeek && workOf(player).boss) {
    // Must come before the reset below, which wipes the damage and marks it reads.
    mailMarks(player);
    noteWork(player, { boss: { damage: 0, best: 0, marks: [] } });
  }
  // Comes after the reset, or this visit's progress on daily tasks would be lost.
  moveTasks(player, LOGIN, 1);
});

/** What a week's damage has earned, and nobody has claimed. */
function mailMarks(player: Player): void {
  // Without a known `fight` no mark is reached. With `fight` at 1000, a row of 3 `fights` is due
  // from 3000 damage on.
  const { damage, marks, fight = Number.POSITIVE_INFINITY } = workOf(player).boss!;
  const due = guildBossHurt.filter(({ id, fights }) => damage >= fights * fight && !marks.includes(id));
  sendLeftovers(
    player,
    due.flatMap(({ reward }) => reward),
  );
}

// ---- the guild's tasks

/** What a task brings comes by itself. */
const taskDone = deed('guildTask', async (player, { id }: { id: number }) => {
  const task = guildTask.find((row) => row.id === id);
  const own = await holdGuild(player);
  if (!task || !own) return;
  give(player, task.reward);
  await changeGuild(player, own.guildId, (guild) => workFor(player, guild, player.user.userId, task));
});

function moveTasks(player: Player, what: number, num: number): void {
  if (!player.user.guildId) return;
  for (const { id, type, num: goal } of guildTask) {
    // Read anew for each task: a copy from before the loop would overwrite what an earlier task of
    // the same type has just noted.
    const { taskMap = {} } = workOf(player);
    const before = taskMap[id] ?? 0;
    if (type !== what || before >= goal) continue;
    noteWork(player, { taskMap: { ...taskMap, [id]: Math.min(goal, before + num) } });
    // Sent only on the step that reaches the goal. With a goal of 5, going from 4 by 3 stores 5
    // and sends; later steps stop at the check above.
    if (before + num >= goal) player.send(player.user.userId, taskDone, { id });
  }
}

whenDone(moveTasks);
// A login before joining counted for nothing, as `moveTasks` skips players without a guild.
whenJoined((player) => moveTasks(player, LOGIN, 1));
