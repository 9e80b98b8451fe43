import { TaskFamily } from '../src/activity/tasks/TaskFamily';
import * as id from './itemIds';
import { type ItemEntry, items } from './rows';
import { chapters, type Thread, threads } from './story';

/** What the campaign's tasks count: stops of the chapter that were passed, events of one stop that were played, endings that were seen. */
export const STOPS_PASSED = 1020;
export const WAYS_TAKEN = 1021;
export const ENDINGS_SEEN = 1022;

export interface ChapterTask {
  id: number;
  family: number;
  type: number;
  num: number;
  /** The stop that it asks for. */
  stop: Thread;
  reward: ItemEntry[];
}

/** What waits at the end of each chapter, before the diamonds. */
const great: ItemEntry[][] = [
  items([id.PILOT_TICKET, 3]),
  items([7004, 1]),
  items([id.ACE_FRAGMENT_CHOOSER, 20]),
  items([id.dossierOf(7006), 20]),
];

/** Events of a stop that every player can choose from, whatever happened before. */
const waysOf = ({ events }: Thread) => events.filter(({ needs, trigger }) => !needs && !trigger).length;

function tasksOf(chapter: number): ChapterTask[] {
  const stops = threads.filter((thread) => thread.chapter === chapter);
  const last = stops[stops.length - 1];
  const middle = stops[Math.ceil(stops.length / 2) - 1];
  const crossing = stops.slice(0, -1).find((stop) => waysOf(stop) > 1);
  const number = (family: number, type: number, { lev }: Thread) =>
    (800 + family) * 1000 + chapter * 100 + lev * 10 + (type - STOPS_PASSED);
  const task = (family: number, type: number, num: number, stop: Thread, reward: ItemEntry[]): ChapterTask => ({
    id: number(family, type, stop),
    family,
    type,
    num,
    stop,
    reward,
  });
  const clear = (family: number, stop: Thread, reward: ItemEntry[]) =>
    task(family, STOPS_PASSED, stop.lev, stop, reward);
  const goals: ChapterTask[] = [];
  // These take more than one way through the chapter.
  if (crossing) {
    const reward = items([id.CAMPAIGN_RIBBON, 20], [id.DIAMOND, 60]);
    goals.push(task(TaskFamily.chapterGoal, WAYS_TAKEN, waysOf(crossing), crossing, reward));
  }
  if (last.events.length > 1) {
    const reward = items([id.DIAMOND, 150], [id.CAMPAIGN_RIBBON, 20]);
    goals.push(task(TaskFamily.chapterGoal, ENDINGS_SEEN, last.events.length, last, reward));
  }
  return [
    clear(TaskFamily.campaign, middle, items([id.BUILD_TICKET, 1 + chapter], [id.DIAMOND, 50])),
    clear(TaskFamily.campaign, last, [...great[(chapter - 1) % great.length], { id: id.DIAMOND, num: 100 * chapter }]),
    clear(TaskFamily.chapterGoal, stops[1], items([id.REQUISITION, 20], [id.GOLD, 10_000 * chapter])),
    clear(TaskFamily.chapterGoal, last, items([id.REQUISITION, 60], [id.FRAGMENT_CHOOSER, 5 * chapter])),
    ...goals,
  ];
}

/** Of every chapter but the prologue. */
export const chapterTasks: ChapterTask[] = chapters.slice(1).flatMap((_, index) => tasksOf(index + 1));
export const chapterTaskText = (taskId: number) => `chapter_task_${taskId}`;
