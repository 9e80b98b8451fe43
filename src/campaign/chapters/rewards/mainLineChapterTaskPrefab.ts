/*
 * Picks at most two goals to show by the map, one from each of two task lists, and fills a row of
 * goalItem with them. The data is the chapter number. Both picks prefer a goal that is already
 * reached; a progress event runs the choice again, so a claimed or newly reached goal can change
 * what is shown.
 */
import { compact } from 'es-toolkit';
import type { TaskProgress } from '../../../activity/tasks/taskData';
import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { color } from '../../../foundation/layout/look';
import { framed, row, text, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import goalItem from './nextGoalItem';

/** On the map: the next reward along the campaign, and the next goal of the chapter that it was given. */
export class mainLineChapterTaskPrefab extends DataThor<number> {
  override start(): void {
    Event.on(EventKeyEnum.notify_updateTaskProgress, this.updateUI, this);
    super.start();
  }

  protected override show(chapter: number): void {
    const { MainLineManager, taskData } = AppMain.Invoke;
    const isReached = ({ id }: TaskProgress) => taskData.isReachByTaskId(id);
    const rewards = MainLineManager.getMainLineTaskType13();
    // The chapter is passed on less one: chapter 3 asks for 2.
    const goals = MainLineManager.getMainLineTaskType14(chapter - 1);
    // An empty list yields undefined, which compact drops. With both lists empty the title is
    // hidden as well.
    const next = compact([
      rewards.find(isReached) ?? rewards[0],
      goals.find(isReached) ?? goals.find(liesAhead) ?? goals[0],
    ]);
    this.$ui._title.active = next.length > 0;
    fillRows(this.$ui._rows, goalItem, next);
  }
}

/** The stop that a goal names isn't behind the player. */
function liesAhead({ id }: TaskProgress): boolean {
  const { Config, mainLineData } = AppMain.Invoke;
  // Without a record of progress lev is 0, so a goal at any numbered stop lies ahead.
  const [, lev = 0] = mainLineData.getMainLineInfo().threadPro ?? [];
  // The stop is the first value of the last params entry. From "3-12" the part after the dash, 12,
  // is compared with lev; the chapter part isn't. A missing place gives NaN, which fails the
  // comparison.
  const place = Config.getRowAttr('task', 'id', id, 'params')?.at(-1)?.[0];
  return Number(String(place).split('-')[1]) >= lev;
}

/** Side by side: the map's stops stay in sight above them. */
export default widget(mainLineChapterTaskPrefab, 488, 88, [
  framed('_title', 'ui/panel', { left: 0, top: 0, width: 150, height: 26 }, [
    text('label', { key: '6_mainLine_10011', left: 10, right: 10, size: 16, weight: 600, color: color.dim }),
  ]),
  row('_rows', { left: 0, right: 0, bottom: 0, height: 62, gap: 8 }),
]);

/**
 * Adds the component's name to the engine's ComponentNames type.
 */
declare module '../../../engine/node/Component' {
  interface ComponentNames {
    mainLineChapterTaskPrefab: mainLineChapterTaskPrefab;
  }
}
