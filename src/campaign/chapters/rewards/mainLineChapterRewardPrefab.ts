/*
 * Shows the campaign's rewards, the chapter tabs and the goals of the chosen chapter, with
 * position, the chapter's place counted from 0, deciding the last two. start picks the first
 * position, fills the lists through showTasks and only then scrolls them. A touched tab comes back
 * as an event to onChapter, which moves position and fills the lists anew. A change in task
 * progress calls showTasks alone, so the chosen chapter stays.
 */
import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { list, popup } from '../../../foundation/layout/controls';
import { heading } from '../../../foundation/layout/figures';
import { screen } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import { mainLineChapterPrefab } from '../mainLineChapterPrefab';
import chapter, { type ChapterTab } from './mainLineChapterRewardChapterItem';
import reward from './mainLineChapterRewardItem';
import goal from './mainLineChapterRewardTaskItem';

const map = 'mainScene/prefabs/mainLinePrefab/mainLinePrefab';
/** How many tabs show without scrolling. */
const tabsInView = 5;

/** The rewards along the campaign, and the goals of each chapter. */
export class mainLineChapterRewardPrefab extends Thor {
  private position = 0;

  override start(): void {
    Event.on(EventKeyEnum.MAINLINECHAPTERREWARD, this.onChapter, this);
    Event.on(EventKeyEnum.notify_updateTaskProgress, this.showTasks, this);
    // Turns a chapter into a place, and stays at 0 if the chapter itself is 0.
    this.position = Math.max(0, this.firstChapter() - 1);
    this.showTasks();
    this.$ui._rewards.$ScrollViewE.scrollToIndex(this.firstReward());
    // Up to position 5 the tabs start at the top; chapter 9, at position 8, scrolls to 8.
    this.$ui._chapters.$ScrollViewE.scrollToIndex(this.position <= tabsInView ? 0 : this.position);
  }

  /** The one on the map behind this screen, else the one where the player stands. */
  private firstChapter(): number {
    const list = AppMain.Invoke.Loader.findPrefabNode(map)?.getComponentsInChildren(mainLineChapterPrefab)[0];
    // With chapter 4 on the map the list answers 3 and this gives 4. If the map isn't found or has
    // no chapter yet, -1 + 1 is 0, and || moves on to the chapter the player has reached.
    return (list?.getSmallChapterByIndex() ?? -1) + 1 || AppMain.Invoke.mainLineData.getMainLineChapterInfo();
  }

  /** The first to be claimed, else the first that lies ahead. */
  private firstReward(): number {
    const { MainLineManager, taskData } = AppMain.Invoke;
    const ids = MainLineManager.getMainLineAllTaskType13().map((row) => row.id);
    const ready = ids.findIndex((id) => taskData.isEnableReceiveByTaskId(id));
    // The number of claimed tasks serves as the index: with 4 claimed and none ready it is 4, the
    // fifth card, which is the first unclaimed one as long as the claimed ones stand in front.
    return ready >= 0 ? ready : ids.filter((id) => taskData.isReceiveByTaskId(id)).length;
  }

  private onChapter(command: string, position: number): void {
    if (command !== 'refreshChapterScrollView') return;
    this.position = position;
    this.showTasks();
    this.$ui._goals.$ScrollViewE.scrollToIndex(0);
  }

  private showTasks(): void {
    const { MainLineManager } = AppMain.Invoke;
    const { _rewards, _chapters, _goals } = this.$ui;
    _rewards.$ScrollViewE.initScrollview(MainLineManager.getMainLineAllTaskType13(), 'mainLineChapterRewardItem');
    const tabs = MainLineManager.getMainLineAllChapterTaskType14().map(
      ({ chapter }): ChapterTab => ({ chapter, isChosen: chapter - 1 === this.position }),
    );
    _chapters.$ScrollViewE.initScrollview(tabs, 'mainLineChapterRewardChapterItem');
    // Chapters count from 1 here, so position 3 asks for the goals of chapter 4.
    const goals = MainLineManager.getMainLineChapterTaskType14(this.position + 1);
    _goals.$ScrollViewE.initScrollview(goals, 'mainLineChapterRewardTaskItem');
  }
}

const wide = { left: 0, right: 0 };

export default screen(mainLineChapterRewardPrefab, [
  popup('6_mainLine_10016', { width: 960, height: 600 }, [
    heading('6_mainLine_10017', { ...wide, top: 0 }),
    list('_rewards', { ...wide, top: 26, height: 152, horizontal: true, cell: reward }),
    heading('6_mainLine_10018', { ...wide, top: 194 }),
    list('_chapters', { left: 0, top: 220, bottom: 0, width: 190, cell: chapter }),
    list('_goals', { left: 206, right: 0, top: 220, bottom: 0, stretch: true, cell: goal, empty: 'ui_noChapterGoals' }),
  ]),
]);
