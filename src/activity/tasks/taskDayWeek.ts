/*
 * Shows the tasks of one family as rows, under a bar of the points they bring and the boxes those
 * points open. The family comes in as the data; sort() makes it a list of ids, which the rows, the
 * item of the points and the claims all read, so it must be filled before them. When progress
 * changes, the rows are drawn again in the places they have. A claim sorts them anew only after a
 * pause, by way of settle() and resort().
 */
import { sum } from 'es-toolkit';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, lightAmber, list, progressBar, redDot, showDot } from '../../foundation/layout/controls';
import { figure } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, fill, framed, picture, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import claimRow, { type Claim } from '../../home/items/rewards/claimRow';
import { claimTasks } from './claimTasks';
import { netTaskHelper } from './netTaskHelper';
import { TaskFamily } from './TaskFamily';
import taskBox from './taskBox';
import { boxesOf, inOrder, pointsSign, rewardOf, stateOf, taskGoal, tasksOf, taskWords } from './taskLists';

/** Rows stand still under the finger: what was claimed goes down the list a little later. */
const settleSeconds = 1;

/** The tasks of a day or a week; their points fill a pipe, and open the boxes above it. */
export class taskDayWeek extends DataThor<number> {
  /**
   * Ids of the tasks as their rows stand now, without the boxes. It is kept apart from the state
   * of the tasks, so that a redraw can't move a row; only sort() writes it.
   */
  private order: number[] = [];

  /**
   * Sorts ahead of super.start(), so that data set before the start already has its order. Without
   * data the order stays empty and show() sees to it later.
   */
  override start(): void {
    Event.on(EventKeyEnum.notify_updateTaskProgress, this.updateUI, this);
    this.sort();
    super.start();
  }

  /**
   * An order that is still empty is made here, and a filled one is kept. The first reward of a
   * task is its points and becomes the sign of the row; the others are shown as its rewards. A
   * task with the rewards [20 points, A, B] gets a sign with 20 and the rewards A and B, so each
   * task needs its points in first place.
   */
  protected override show(family: number): void {
    if (!this.order.length) this.sort();
    this.showPoints(family);
    const goals = this.order.map((id): Claim => {
      const { rewards = [], ...goal } = taskGoal(id, () => this.claim(id));
      const [points, ...more] = rewards;
      return { ...goal, sign: pointsSign(points), rewards: more, words: taskWords };
    });
    this.$ui._list.$ScrollViewE.initScrollview(goals, 'claimRow');
  }

  /**
   * What is ready comes first, then open, locked and taken, by id within each. Without a family
   * the order is empty.
   */
  private sort(): void {
    this.order = this.data ? inOrder(tasksOf(this.data)) : [];
  }

  /**
   * The item that counts as points, read from the first reward of the first row, so all tasks of a
   * family have to pay their points in the same item. It needs a filled order.
   */
  private get pointItem(): number {
    return rewardOf(this.order[0])[0].id;
  }

  private showPoints(family: number): void {
    const { _imgPoints, _labPoints, _pipe, _boxes, _txtRefresh, _btnClaimAll } = this.$ui;
    const points = AppMain.Invoke.Bag.getPropertyCount(this.pointItem);
    const boxes = boxesOf(family);
    // The last box sets the length of the scale, so its target has to be the greatest. With 60
    // points of 100 the bar runs to 0.6, and with 130 it stops at 1.
    const full = AppMain.Invoke.Config.getRowAttr('task', 'id', boxes.at(-1) ?? 0, 'num') ?? 100;
    AppMain.Invoke.Loader.loadSpriteFrame(AppMain.Invoke.Bag.smallPicture(this.pointItem), _imgPoints.$Sprite);
    _labPoints.$UpdateLabelValue.value = points;
    tween(_pipe.$ProgressBar)
      .bind(_pipe)
      .to(0.3, { progress: Math.min(1, points / full) }, 'sineOut')
      .start();
    // The boxes must be filled in first, since the loop below takes them as children by their
    // index.
    fillRows(_boxes, taskBox, boxes);
    // Each box stands above its share of the bar, counted from the middle. At a full 100 and a
    // width of 560, a box that needs 20 stands at (0.2 - 0.5) * 560 = -168, and the last one at
    // 280.
    boxes.forEach((taskId, index) => {
      const needed = AppMain.Invoke.Config.getRowAttr('task', 'id', taskId, 'num') ?? 0;
      _boxes.children[index].x = (needed / full - 0.5) * _boxes.width;
    });
    _txtRefresh.$i18nLabel.init(family === TaskFamily.daily ? 'quest_refresh_time_1' : 'quest_refresh_time_2');
    // This is the same list that a tap on the button claims, so the button lights up just when
    // there is something to take.
    const isWaiting = this.claimable.length > 0;
    lightAmber(_btnClaimAll, isWaiting);
    showDot(_btnClaimAll, isWaiting);
  }

  /** Also the boxes that open with the points of the tasks. */
  private get claimable(): number[] {
    // Points still to come from ready tasks count as if they were held: with 40 in the bag and two
    // ready tasks of 10 each, an unclaimed box at 60 is in the list already. A box without a
    // target is measured against Infinity and stays out.
    const { Bag, Config, taskData } = AppMain.Invoke;
    const tasks = this.order.filter((id) => stateOf(id) === 'ready');
    const points = Bag.getPropertyCount(this.pointItem) + sum(tasks.map((id) => rewardOf(id)[0].num));
    const boxes = boxesOf(this.content).filter(
      (id) => !taskData.isReceiveByTaskId(id) && points >= (Config.getRowAttr('task', 'id', id, 'num') ?? Infinity),
    );
    // Tasks stand before boxes, because a box may depend on the points that these tasks bring.
    return [...tasks, ...boxes];
  }

  /**
   * The callback may find the screen gone. The message and the sound come all the same, but the
   * rows are settled only while the component is valid.
   */
  private claim(taskId: number): void {
    netTaskHelper.receive({ taskIds: [taskId] }, () => {
      TooltipText.i18nShow('5_taskActiveVal_1', [rewardOf(taskId)[0].num]);
      AppMain.Invoke.AudioMgr.playSound('receiveAward');
      if (this.isValid) this.settle();
    });
  }

  /**
   * Each claim starts the wait afresh, so several quick ones move the rows once, a second after
   * the last. The method itself is handed over, not a new arrow function, because unschedule() has
   * to be given the same function to find it.
   */
  private settle(): void {
    this.unschedule(this.resort);
    this.scheduleOnce(this.resort, settleSeconds);
  }

  /**
   * The order has to be made first, as show() leaves a filled one alone.
   */
  private resort(): void {
    this.sort();
    this.updateUI();
  }

  /**
   * The getter works out its list at each reading, so it is read once here, and the test and the
   * claim use the same ids.
   */
  _onBtnClaimAllTouchEnd(): void {
    const { claimable } = this;
    if (!claimable.length) return TooltipText.i18nShow('task_nothingToClaim');
    claimTasks(claimable, { without: [this.pointItem], i18nTitleString: '3_taskPrefab13' });
    this.settle();
  }
}

/**
 * showPoints() places the boxes by the width of _boxes, which fits the bar only while both keep
 * this centre and width.
 */
const pipe = { centerX: -72, width: 560 };

/**
 * The boxes reach from 4 to 128 and so lie over the bar at 88 to 102; their x is set at run time,
 * not here.
 */
export default screen(taskDayWeek, [
  framed('points', 'ui/panel', { left: 0, right: 16, top: 0, height: 136 }, [
    picture('_imgPoints', '', { left: 18, top: 16, width: 30, height: 30 }),
    text('label', { key: '4_WARORDER8', left: 54, top: 22, width: 76, size: 17, color: color.dim }),
    figure('_labPoints', { left: 19, top: 44, width: 110, height: 50, size: 42 }),
    fill('socket', '#070c13', { ...pipe, width: pipe.width + 20, top: 84, height: 22 }),
    progressBar('_pipe', { ...pipe, top: 88, height: 14 }),
    box('_boxes', { ...pipe, top: 4, height: 124 }),
    amberButton('_btnClaimAll', '3_taskPrefab9', { right: 18, top: 24, width: 152, height: 58, size: 21 }, [redDot()]),
    text('_txtRefresh', {
      right: 18,
      top: 88,
      width: 152,
      height: 42,
      size: 16,
      flow: 'fit',
      align: 'center',
      color: color.dim,
    }),
  ]),
  list('_list', { left: 0, right: 16, top: 144, bottom: 0, cell: claimRow, stretch: true }),
]);
