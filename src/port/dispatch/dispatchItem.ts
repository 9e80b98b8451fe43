/*
 * Shows one mission in a list and keeps its state up to date. The row's data says which mission it
 * is and, once it has been started, its index among the running ones; the outing is looked up by
 * that index at each use. Setting data draws the fixed facts in show, which ends with showState,
 * and a timer repeats showState alone so that the countdown moves. A touch on an offered row emits
 * an event with its data, while the claim button sends a request itself.
 */
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { button, progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  dressed,
  fill,
  framed,
  has,
  type Piece,
  picture,
  placed,
  row,
  text,
  whole,
  widget,
} from '../../foundation/layout/pieces';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { getItems } from '../../home/items/rewards/getItems';
import rewardIcon from '../../home/items/rewards/rewardIcon';
import type { rewardItem } from '../../home/items/rewards/rewardItem';
import type { StartedMission } from './DispatchRules';
import { dispatchHelper } from './dispatchHelper';
import { type DispatchRow, OFFERED } from './missionRows';

/** A mission of the list: what it is, what it takes, what it brings, and how it stands. */
export class dispatchItem extends DataThor<DispatchRow> {
  override setData(row: DispatchRow, index = 0): void {
    this.node.name = String(index);
    super.setData(row);
  }

  override start(): void {
    super.start();
    // Besides moving the countdown, this takes the row from running to done without new data.
    this.schedule(this.showState, 1);
  }

  /**
   * May be undefined for an unknown eventID, unlike in the details popup, so show and showState
   * both allow for that.
   */
  private get mission() {
    return dispatchHelper.rules.mission(this.content.eventID);
  }

  /** Nothing while it is on offer. */
  private get outing(): StartedMission | undefined {
    const { index } = this.content;
    // The index counts within processingList as it stands now. If the list has become shorter, the
    // result is undefined and the row shows neither running nor done.
    return index === undefined ? undefined : dispatchHelper.getDispatchData().processingList?.[index];
  }

  protected override show(): void {
    const { mission, $ui } = this;
    // Without a mission nothing is drawn, and the state isn't refreshed from here either.
    if (!mission) return;
    const { Loader } = AppMain.Invoke;
    const tint = color.tiers[mission.quality];
    $ui._tier.$Sprite.color = $ui._sign.$Sprite.color = $ui._labName.$Label.color = tint;
    Loader.loadSpriteFrame(`ui/icon/${mission.icon}`, $ui._sign.$Sprite);
    $ui._labName.$i18nLabel.init(mission.name);
    $ui._labDesc.$i18nLabel.init(mission.desc);
    $ui._labTime.$i18nLabel.init('2_10303', [TimeTool.getStrHHmmss(mission.time * 1000)]);
    $ui._labEnergyCost.$Label.string = mission.cost;
    const races = mission.races;
    const rewards = mission.reward;
    for (const index of [0, 1, 2]) {
      const camp = $ui[`_camp${index}`];
      // Nodes are turned off as well as on, so a row that is given another mission keeps nothing
      // of the last one. With two races, _camp0 and _camp1 show and _camp2 hides; a fourth race
      // would not be shown.
      camp.active = index < races.length;
      if (camp.active) Loader.loadSpriteFrame(`$bundleRes/public/preload/race/${races[index]}`, camp.$Sprite);
      const reward = $ui[`_reward${index}`];
      reward.active = index < rewards.length;
      if (reward.active) {
        // The flag goes on a copy, so the mission's own reward entry isn't changed.
        const entry = { ...rewards[index], isClickShowInfo: true };
        reward.getComponent<rewardItem>('rewardItem')!.setData(entry);
      }
    }
    this.showState();
  }

  private showState(): void {
    // The timer may run before the row has been given data.
    if (!this.data) return;
    const { _offered, _running, _done, _labLeft, _barRunning } = this.$ui;
    const { outing } = this;
    const isDone = outing !== undefined && dispatchHelper.isFinished(outing);
    // Offered follows the row's type, while the other two follow the outing, and a finished outing
    // is never shown as running.
    _offered.active = this.data.type === OFFERED;
    _done.active = isDone;
    _running.active = outing !== undefined && !isDone;
    if (!_running.active) return;
    const left = outing!.endTime - AppMain.Invoke.userData.getServerTime();
    // Adding 999 lifts a begun second to the next whole one: 1 ms left becomes 1000, 4001 becomes
    // 5000, and an exact 4000 becomes 4999, still within its fourth second.
    _labLeft.$Label.string = TimeTool.getStrHHmmss(left + 999);
    // Both sides are in milliseconds: a mission of 600 seconds with 150000 left gives 1 - 150000 /
    // 600000 = 0.75. The 1 only keeps the division defined when the mission is unknown.
    _barRunning.$ProgressBar.progress = 1 - left / ((this.mission?.time ?? 1) * 1000);
  }

  _onRowTouchEnd(): void {
    // Rows already started ignore this touch.
    if (this.data?.type === OFFERED) Event.emit(EventKeyEnum.DispatchItem_show, this.data, null, this.node);
  }

  _onBtnClaimTouchEnd(): void {
    dispatchHelper.eventEnd((getItemList) => {
      // Runs once the claim was granted: the list is told to update first, then the rewards are
      // shown over it.
      Event.emit(EventKeyEnum.DispatchPrefab_update_list);
      getItems.show({ getItemList });
    }, this.content.eventID);
  }
}

/**
 * The index must match the loop in show, which asks for _reward0 to _reward2.
 */
const reward = (index: number): Piece =>
  placed(`_reward${index}`, rewardIcon, { width: 76, height: 76, active: false });
const camp = (index: number): Piece => picture(`_camp${index}`, '', { width: 24, height: 24, active: false });

/**
 * The claim button lies in _done, outside _row, so it has a handler of its own beside the row's.
 */
export default widget(dispatchItem, 880, 104, [
  framed('_row', 'ui/row', dressed({ ...whole }, has(Button)), [
    fill('_tier', color.dim, { left: 1, top: 13, bottom: 1, width: 5 }),
    framed('sign', 'ui/well', { left: 16, width: 76, height: 76 }, [picture('_sign', '', { width: 46, height: 46 })]),
    text('_labName', { left: 108, right: 420, top: 11, size: 22, bold: true }),
    text('_labDesc', { left: 108, right: 420, top: 40, size: 16, color: color.dim }),
    row('facts', { left: 108, right: 420, bottom: 10, height: 26, gap: 6 }, [
      picture('clock', 'ui/icon/clock', { width: 20, height: 20, color: color.cyan }),
      text('_labTime', { size: 17 }),
      box('space', { width: 6, height: 1 }),
      picture('energy', 'ui/icon/energy', { width: 20, height: 20, color: color.cyan }),
      text('_labEnergyCost', { size: 17 }),
      box('space', { width: 6, height: 1 }),
      camp(0),
      camp(1),
      camp(2),
    ]),
    row('rewards', { right: 166, width: 244, height: 76, gap: 6, justify: 'end' }, [reward(0), reward(1), reward(2)]),
  ]),
  box('_offered', { right: 14, width: 140, height: 80 }, [
    text('go', { key: '2_10306', left: 0, right: 26, size: 20, bold: true, align: 'right', color: color.cyan }),
    picture('arrow', 'ui/next', { right: 4, width: 10, height: 17, color: color.cyan }),
  ]),
  box('_running', { right: 14, width: 140, height: 80 }, [
    text('state', { key: '2_10316', left: 0, right: 0, top: 8, size: 17, color: color.dim, align: 'center' }),
    text('_labLeft', { left: 0, right: 0, top: 30, size: 24, bold: true, align: 'center', color: color.cyan }),
    progressBar('_barRunning', { left: 4, right: 4, bottom: 10, height: 6 }),
  ]),
  box('_done', { right: 14, width: 140, height: 84 }, [
    text('state', {
      key: '2_10317',
      left: 0,
      right: 0,
      top: 4,
      size: 18,
      bold: true,
      align: 'center',
      color: color.amber,
    }),
    button('_btnClaim', '2_10019', { bottom: 2, width: 136, height: 48 }),
  ]),
]);
