/*
 * Builds the flat list of tasks that the game hands out, and small tables that arrange some of the
 * same tasks for their screens. Short tuples of type, number and reward are turned into rows by
 * `taskRow`, and most ids are computed from an entry's position in its list. Rows point at each
 * other through these ids in `quest_unlock_num`, and the tables at the end compute the same ids
 * again. Moving or inserting an entry therefore renumbers its neighbours, while the base numbers
 * have to agree wherever they are written.
 */
import { TaskFamily } from '../../src/activity/tasks/TaskFamily';
import * as to from '../../src/data/jumps/jumpIds';
import { chapterTasks, chapterTaskText } from '../chapterTasks';
import { experiments, RESEARCHES } from '../experiments';
import * as id from '../itemIds';
import { type ItemEntry, items, settings } from '../rows';
import {
  ARENA,
  BUILDS,
  CAMPAIGN,
  COLLECT,
  DAILY_BATTLES,
  DRILL_BATTLES,
  DRILLS,
  ELITE_BACKS,
  ELITE_SHOUTS,
  GIVE,
  HUNTS,
  LEVEL,
  LEVEL_UPS,
  LOGIN,
  MISSIONS,
  PARTS,
  POINTS,
  POWER,
  PRODUCE,
  RIFT_STARS,
  STARRED_UNITS,
  STARS,
  WAR_SORTIES,
  WAR_SWEEPS,
} from '../taskTypes';

export interface TaskRow {
  id: number;
  /** 3 daily, 4 weekly, 5 achievement, 13 campaign pass, 14 chapter target, 20 and up: events and other lists. */
  sys_type: number;
  /** What is counted; 1003 = combat power of the strongest six units: 35,000 at level 20, 110,000 at 60, 190,000 at 100. */
  type: number;
  /**
   * How much has to be counted, in the unit of `type`: days, levels, combat power, or the number
   * of parts for a PARTS row.
   */
  num: number;
  /**
   * Further conditions, wrapped twice: `[[6]]` for units of six stars, `[['2-5']]` for a stop of a
   * chapter. Empty where the type needs none.
   */
  params: (string | number)[][];
  quest_name: string;
  quest_desc: string;
  reward: ItemEntry[];
  /**
   * The jump to where the task can be done; '' when its type has no entry in `places`, as with
   * POINTS and PARTS.
   */
  target_ui: number | '';
  /**
   * Has two uses. In a PARTS row it names the tasks whose claimed rewards are counted; in
   * achievements and steps of the road it names the one that comes before.
   */
  quest_unlock_num: number[];
  /**
   * 1 unless a row says otherwise; the rows of family 23 go from 5 to 30.
   */
  repeat_limit: number;
}

/** Where what tasks count is done. */
const places: Record<number, number> = {
  [LOGIN]: to.EVENTS,
  [LEVEL]: to.CAMPAIGN,
  [POWER]: to.UNITS,
  [BUILDS]: to.BUILD,
  [CAMPAIGN]: to.CAMPAIGN,
  [DRILLS]: to.DRILL,
  [DRILL_BATTLES]: to.DRILL,
  [ARENA]: to.ARENA,
  [LEVEL_UPS]: to.UNITS,
  [DAILY_BATTLES]: to.DAILY_BATTLE,
  [COLLECT]: to.WORKSHOP,
  [GIVE]: to.FRIENDS,
  [STARS]: to.UNITS,
  [STARRED_UNITS]: to.UNITS,
  [RIFT_STARS]: to.RIFTS,
  [MISSIONS]: to.DISPATCH,
  [HUNTS]: to.ANNIHILATION,
  [PRODUCE]: to.WORKSHOP,
};

/**
 * Fills a row with defaults taken from the type, so BUILDS gets the text keys `task_1004` and
 * `task_1004_text`. `more` is spread last and therefore wins over each default, `target_ui`
 * included.
 */
const taskRow = (
  taskId: number,
  sys_type: number,
  type: number,
  num: number,
  reward: ItemEntry[],
  more: Partial<TaskRow> = {},
): TaskRow => ({
  id: taskId,
  sys_type,
  type,
  num,
  params: [],
  quest_name: `task_${type}`,
  quest_desc: `task_${type}_text`,
  reward,
  target_ui: places[type] ?? '',
  quest_unlock_num: [],
  repeat_limit: 1,
  ...more,
});

/**
 * The captain's experience follows the points: a task of 10 points brings 200, one of 20 brings
 * 400.
 */
const day = (taskId: number, type: number, num: number, points: number, ...extra: [number, number][]) =>
  taskRow(taskId, TaskFamily.daily, type, num, items([id.DAILY_POINT, points], ...extra, [id.PLAYER_EXP, points * 20]));
/**
 * Like `day`, but with weekly points and without experience.
 */
const week = (taskId: number, type: number, num: number, points: number, ...extra: [number, number][]) =>
  taskRow(taskId, TaskFamily.weekly, type, num, items([id.WEEKLY_POINT, points], ...extra));

/**
 * Together these bring 120 points while the last box asks for 100, so a player can leave out tasks
 * worth 20. Check that sum when changing points.
 */
const daily = [
  day(310_001, LOGIN, 1, 10, [id.FINE_ALLOY, 2]),
  day(310_002, BUILDS, 1, 10, [id.FRIEND_TOKEN, 10]),
  day(310_003, MISSIONS, 1, 10, [id.FINE_ALLOY, 2]),
  day(310_004, LEVEL_UPS, 3, 10, [id.COMMAND_MANUAL, 5]),
  day(310_005, DRILL_BATTLES, 2, 20, [id.ALLOY, 10]),
  day(310_006, DAILY_BATTLES, 2, 20, [id.OIL, 10]),
  day(310_007, ARENA, 3, 20, [id.ARENA_MEDAL, 30]),
  day(310_008, COLLECT, 1, 10, [id.FINE_ALLOY, 2]),
  day(310_009, GIVE, 5, 10, [id.FRIEND_TOKEN, 20]),
];
/**
 * Boxes are tasks too, which count points instead of deeds. The first four bring 10, 15, 20 and 25
 * diamonds with a crate; the fifth, at 100 points, brings 50 and a build ticket instead of the
 * crate.
 */
const dailyBoxes = [20, 40, 60, 80, 100].map((points, index) =>
  taskRow(
    320_001 + index,
    TaskFamily.daily,
    POINTS,
    points,
    index === 4
      ? items([id.DIAMOND, 50], [id.BUILD_TICKET, 1], [id.EVENT_TOKEN, 2])
      : items([id.DIAMOND, 10 + index * 5], [id.DAILY_CRATE, 1], [id.EVENT_TOKEN, 2]),
  ),
);
/**
 * Five tasks of 20 points make exactly the 100 that the last weekly box asks for, so that box
 * needs them all.
 */
const weekly = [
  // Whoever has finished the story still shops for chrono coins.
  week(410_001, LOGIN, 5, 20, [id.DIAMOND, 50], [id.CHRONO_COIN, 60]),
  week(410_002, BUILDS, 20, 20, [id.BUILD_TICKET, 1]),
  week(410_003, ARENA, 20, 20, [id.ARENA_MEDAL, 200], [id.COMMAND_MANUAL, 40]),
  week(410_004, HUNTS, 10, 20, [id.RECAST_DIE, 5]),
  week(410_005, MISSIONS, 10, 20, [id.PILOT_TICKET, 2]),
];
/**
 * Diamonds go 50, 100, 150 and fragment choosers 5, 10, 15 for the marks of 40, 70 and 100 points.
 */
const weeklyBoxes = [40, 70, 100].map((points, index) =>
  taskRow(
    420_001 + index,
    TaskFamily.weekly,
    POINTS,
    points,
    items([id.DIAMOND, 50 + index * 50], [id.FRAGMENT_CHOOSER, 5 + index * 5], [id.WISH_TICKET, 1]),
  ),
);

/** Achievement groups: what is counted, and its marks. Their last ones take months. */
const achievements: [type: number, name: string, icon: string, marks: number[]][] = [
  [LEVEL, 'level', 'up', [5, 10, 20, 30, 40, 60, 80, 100]],
  [POWER, 'power', 'power', [8000, 15_000, 30_000, 60_000, 100_000, 180_000, 250_000, 350_000]],
  [BUILDS, 'build', 'build', [10, 50, 100, 300, 1000, 2000]],
  [DRILLS, 'drill', 'target', [10, 30, 60, 100, 190]],
  [STARS, 'star', 'star', [1, 5, 10, 30, 60, 120]],
];
/**
 * Each group has a hundred ids of its own, and each mark names the one before it. The third mark
 * of BUILDS, group 2, is 510_203: it counts to 100, names 510_202 and brings 90 diamonds and 30
 * VIP experience. `taskAchi` finds the group again from the id, so a group must stay below a
 * hundred marks.
 */
const achievementTasks = achievements.flatMap(([type, , , marks], group) =>
  marks.map((mark, index) =>
    taskRow(
      510_000 + group * 100 + index + 1,
      TaskFamily.achievement,
      type,
      mark,
      items([id.DIAMOND, 30 * (index + 1)], [id.VIP_EXP, 10 * (index + 1)]),
      {
        quest_unlock_num: index ? [510_000 + group * 100 + index] : [],
      },
    ),
  ),
);

/** The growth road: stages with three steps each, the first of them done within minutes. */
const roadSteps: [type: number, num: number, param?: number][][] = [
  [
    [BUILDS, 1],
    [LEVEL_UPS, 1],
    [CAMPAIGN, 1],
  ],
  [
    [BUILDS, 10],
    [LEVEL, 5],
    [CAMPAIGN, 3],
  ],
  [
    [POWER, 9000],
    [DRILLS, 3],
    [LEVEL, 10],
  ],
  [
    [ARENA, 5],
    [DAILY_BATTLES, 3],
    [STARS, 1],
  ],
  [
    [POWER, 16_000],
    [DRILLS, 20],
    [LEVEL, 20],
  ],
  [
    [LEVEL, 30],
    [DRILLS, 40],
    [STARRED_UNITS, 3, 6],
  ],
  [
    [LEVEL, 45],
    [RIFT_STARS, 45],
    [POWER, 42_000],
  ],
];
/**
 * Stages count from 1. Step 0 is the stage itself and its steps follow: stage 2 is 610_020, its
 * third step 610_023. Ten ids a stage leave room for nine steps.
 */
const roadId = (stage: number, step = 0) => 610_000 + stage * 10 + step;
/**
 * Each stage gives one PARTS row, which counts the claimed steps, followed by the steps
 * themselves. Since `index` is one less than `stage`, `roadId(index)` is the row of the stage
 * before; the steps of the first stage name nothing and so wait for nobody.
 */
const roadTasks = roadSteps.flatMap((steps, index) => {
  const stage = index + 1;
  return [
    taskRow(
      roadId(stage),
      TaskFamily.growthRoad,
      PARTS,
      steps.length,
      items([id.BUILD_TICKET, 2 + stage], [id.ACE_FRAGMENT_CHOOSER, 5 * stage]),
      {
        quest_name: `road_${stage}`,
        quest_desc: `road_${stage}_text`,
        quest_unlock_num: steps.map((_, step) => roadId(stage, step + 1)),
      },
    ),
    ...steps.map(([type, num, param], step) =>
      taskRow(
        roadId(stage, step + 1),
        TaskFamily.growthRoad,
        type,
        num,
        items([id.DIAMOND, 20 * stage], [id.GOLD, 10_000 * stage]),
        { params: param ? [[param]] : [], quest_unlock_num: index ? [roadId(index)] : [] },
      ),
    ),
  ];
});

/** Goals of the first seven days, three a day, and the box at the end of each. */
const weekOne: [type: number, num: number][][] = [
  [
    [LOGIN, 1],
    [BUILDS, 5],
    [LEVEL, 5],
  ],
  [
    [LOGIN, 2],
    [DRILLS, 5],
    [LEVEL, 10],
  ],
  [
    [LOGIN, 3],
    [ARENA, 5],
    [POWER, 14_000],
  ],
  [
    [LOGIN, 4],
    [DAILY_BATTLES, 5],
    [BUILDS, 30],
  ],
  [
    [LOGIN, 5],
    [HUNTS, 3],
    [LEVEL, 20],
  ],
  [
    [LOGIN, 6],
    [MISSIONS, 5],
    [POWER, 20_000],
  ],
  [
    [LOGIN, 7],
    [STARS, 3],
    [BUILDS, 60],
  ],
];
/**
 * Both numbers count from 1: the second goal of day 3 is 700_302. `taskday` uses the same
 * function, which keeps its goals on these rows.
 */
const sevenDayTask = (dayNumber: number, index: number) => 700_000 + dayNumber * 100 + index;
/**
 * The first goal of a day, its login, brings one build ticket and the others alloy: on day 3 that
 * is 30 alloy, beside 50 diamonds for each goal. The box that closes the day follows as 710_000
 * plus the day and counts the day's claimed goals.
 */
const sevenDayTasks = weekOne.flatMap((goals, index) => {
  const dayNumber = index + 1;
  return [
    ...goals.map(([type, num], goal) =>
      taskRow(
        sevenDayTask(dayNumber, goal + 1),
        TaskFamily.sevenDays,
        type,
        num,
        items([id.DIAMOND, 20 + dayNumber * 10], [goal ? id.ALLOY : id.BUILD_TICKET, goal ? 10 * dayNumber : 1]),
      ),
    ),
    taskRow(
      710_000 + dayNumber,
      TaskFamily.sevenDays,
      PARTS,
      goals.length,
      items([id.BUILD_TICKET, dayNumber], [id.ACE_FRAGMENT_CHOOSER, 3]),
      { quest_unlock_num: goals.map((_, goal) => sevenDayTask(dayNumber, goal + 1)) },
    ),
  ];
});

/** What leads each facility of the space station on, level by level. */
const facilityGoals: [type: number, nums: number[]][] = [
  [POWER, [10_000, 16_000, 24_000, 42_000, 65_000]],
  [COLLECT, [2, 8, 20, 50, 100]],
  [LEVEL, [10, 20, 30, 45, 60]],
  [CAMPAIGN, [5, 10, 16, 24, 30]],
  [MISSIONS, [2, 10, 30, 80, 200]],
];
/**
 * These ids must match the `tasks` that content/tables/workshop.ts computes for each facility. The
 * fourth goal of the third facility is 750_011 + 20 + 3 = 750_034 here and 750_000 + 30 + 4 there.
 * The order of `facilityGoals` therefore decides which facility a goal belongs to, and each needs
 * five numbers.
 */
const facilityTasks = facilityGoals.flatMap(([type, nums], facility) =>
  nums.map((num, index) =>
    taskRow(
      750_011 + facility * 10 + index,
      TaskFamily.facility,
      type,
      num,
      items([id.TRADE_NOTE, 100 * (index + 1)], [id.DIAMOND, 30]),
    ),
  ),
);

/** Of each day, for the pass of an event. */
const eventPassTasks: [type: number, num: number][] = [
  [LOGIN, 1],
  [BUILDS, 1],
  [ARENA, 2],
  [DAILY_BATTLES, 2],
  [MISSIONS, 1],
];

/** What a season of the guild war rewards beside the places. */
const warTasks: [type: number, num: number, badges: number][] = [
  [WAR_SORTIES, 3, 40],
  [WAR_SORTIES, 8, 80],
  [WAR_SWEEPS, 3, 40],
  [WAR_SWEEPS, 9, 80],
];

/**
 * Rows of the smaller families. Task 710_008 closes the seven days: it names all 28 rows of
 * `sevenDayTasks`, the 21 goals and the seven daily boxes, so the boxes have to be claimed as
 * well. An experiment without a grade gets no parameter and the plain text of its type.
 */
const others = [
  ...warTasks.map(([type, num, badges], index) =>
    taskRow(770_001 + index, TaskFamily.guildWar, type, num, items([id.WAR_BADGE, badges])),
  ),
  ...facilityTasks,
  taskRow(710_008, TaskFamily.sevenDays, PARTS, sevenDayTasks.length, items([26502, 1]), {
    quest_unlock_num: sevenDayTasks.map((row) => row.id),
  }),
  taskRow(720_001, 23, BUILDS, 10, items([id.PASS_EXP, 100]), { repeat_limit: 20 }),
  taskRow(720_002, 23, BUILDS, 100, items([id.PASS_EXP, 500]), { repeat_limit: 5 }),
  taskRow(720_011, 23, HUNTS, 2, items([id.PASS_EXP, 100]), { repeat_limit: 30 }),
  taskRow(720_012, 23, HUNTS, 20, items([id.PASS_EXP, 500]), { repeat_limit: 5 }),
  ...eventPassTasks.map(([type, num], index) =>
    taskRow(730_101 + index, TaskFamily.eventPass, type, num, items([id.PASS_EXP, 20])),
  ),
  taskRow(730_001, TaskFamily.eliteStands, ELITE_BACKS, 2, items([id.ARENA_MEDAL, 100])),
  taskRow(730_002, TaskFamily.eliteStands, ELITE_SHOUTS, 1, items([id.FRIEND_TOKEN, 10])),
  ...[3, 10, 25, 50].map((num, index) =>
    taskRow(740_001 + index, TaskFamily.dispatchRank, MISSIONS, num, items([id.INTEL, 100 * (index + 1)])),
  ),
  ...experiments.map(({ id: taskId, type, num, grade, reward }) =>
    taskRow(taskId, TaskFamily.experiment, type, num, reward, {
      params: grade ? [[grade]] : [],
      quest_desc: grade ? `task_${type}_${grade}` : `task_${type}_text`,
      target_ui: type === RESEARCHES ? to.RESEARCH : to.UNITS,
    }),
  ),
  ...chapterTasks.map(({ id: taskId, family, type, num, stop, reward }) => {
    // One key serves as name and description, because the text belongs to this single task and not
    // to its type.
    const text = chapterTaskText(taskId);
    // The stop becomes a string such as '2-5' for chapter 2, lev 5.
    const more = { params: [[`${stop.chapter}-${stop.lev}`]], quest_name: text, quest_desc: text };
    // Leads to the campaign whatever the type counts, instead of the place that `places` would
    // give.
    return taskRow(taskId, family, type, num, reward, { ...more, target_ui: to.CAMPAIGN });
  }),
];

/**
 * Rows refer to each other by id across these lists, so a new list needs a range of ids that no
 * other one uses.
 */
export const task: TaskRow[] = [
  ...daily,
  ...dailyBoxes,
  ...weekly,
  ...weeklyBoxes,
  ...achievementTasks,
  ...roadTasks,
  ...sevenDayTasks,
  ...others,
];

/**
 * Ids of the boxes in rising order of their points.
 */
export const taskDaily = settings('id', 'value', {
  daily_quest_reward: dailyBoxes.map((row) => row.id),
  weekly_quest_reward: weeklyBoxes.map((row) => row.id),
});

/**
 * Dividing an id by a hundred gives its group back: 510_203 becomes 5102, which is 5100 + 2. Level
 * and power, the first two groups, form kind 1 with a colour of their own; the rest are kind 2.
 * Reordering `achievements` changes ids and kinds alike.
 */
export const taskAchi: { id: number; kind: number; icon: string; name: string; color: string; list: number[] }[] =
  achievements.map(([, name, icon], group) => ({
    id: group + 1,
    kind: group < 2 ? 1 : 2,
    icon,
    name: `task_kind_${name}`,
    color: group < 2 ? '#7a4a12' : '#175a70',
    list: achievementTasks.filter((row) => Math.floor(row.id / 100) === 5100 + group).map((row) => row.id),
  }));

/**
 * The id is that of the stage's PARTS row, whose `quest_unlock_num` leads to its steps. `lev` is
 * the number of the stage, not a level of the player.
 */
export const torvik_road: { id: number; lev: number }[] = roadSteps.map((_, index) => ({
  id: roadId(index + 1),
  lev: index + 1,
}));

/**
 * The 21 goals without the daily boxes, which `daysum` has. The text keys repeat the defaults of
 * `taskRow` and must change together with them.
 */
export const taskday: { day: number; goal_id: number; parent_desc: string; child_desc: string }[] = weekOne.flatMap(
  (goals, index) =>
    goals.map(([type], goal) => ({
      day: index + 1,
      goal_id: sevenDayTask(index + 1, goal + 1),
      parent_desc: `task_${type}`,
      child_desc: `task_${type}_text`,
    })),
);

/**
 * 710_001 + index is the box that `sevenDayTasks` numbers 710_000 + dayNumber: day 7 has 710_007.
 */
export const daysum: { day: number; goal_id: number; desc: string }[] = weekOne.map((_, index) => ({
  day: index + 1,
  goal_id: 710_001 + index,
  desc: `seven_day_${index + 1}`,
}));

/**
 * The same reward as that of task 710_008; change both together.
 */
export const sevenday = settings('name', 'val', { final_award: items([26502, 1]) });
