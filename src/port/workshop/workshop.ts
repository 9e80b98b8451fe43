/*
 * Runs the workshop popup: a clock with its progress, the items made so far, the finds, the
 * speed-up offer and the privilege. The numbers are read anew from workshopHelper and the player's
 * data at each draw; the class keeps none of its own. At the start it draws what is known, sets
 * two timers and then asks for the list, and the helper's update event draws the items again.
 * Collecting or a finished speed-up closes the popup.
 */
import { ActivityHelper } from '../../activity/ActivityHelper';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, dots, lightAmber, popup, progressBar, redDot } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { framed, has, picture, placed, row, screen, text } from '../../foundation/layout/pieces';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import rewardIcon from '../../home/items/rewards/rewardIcon';
import { pveVirtualDrillHelper } from '../../pve/drill/pveVirtualDrillHelper';
import { RechargeTab, rechargePrefab } from '../../shop/openShop';
import foundIcon, { type FoundItem } from './foundItem';
import { collectProduction } from './production';
import speedUpOffer from './speedUpOffer';
import { workshopHelper } from './workshopHelper';
import supplySpeed from './workshopSupplySpeed';

/**
 * In seconds, to match get_hook_max_time; idle times are in ms.
 */
const hour = 3600;

/** The station's idle production: what was made, and how to have more of it sooner. */
export class workshop extends Thor {
  override start(): void {
    Event.on(EventKeyEnum.workshop_updateCumulativeResourcesList, this.showItems, this);
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    // A limit of 43,200 seconds reads as 12 hours; a part of an hour is rounded to the nearest
    // whole one.
    const hours = Math.round(workshopHelper.get_hook_max_time() / hour);
    this.$ui._most.$i18nLabel.init('3_workShop2', [hours]);
    this.$ui._offer.$speedUpOffer.onDone = () => this.close();
    this.updateUI();
    // Production grows with the clock even when the record does not change, so timers redraw it:
    // the time more than once a second to keep the seconds current, the items less often, as
    // showItems fills two rows anew.
    this.schedule(this.showTime, 0.3);
    this.schedule(this.showItems, 3);
    // Asked last, when the listener is in place and the known state is already drawn.
    workshopHelper.getList();
  }

  /**
   * The privilege is drawn only from here, not by the timers or the update event, so a change of
   * it shows once this method has run.
   */
  updateUI(): void {
    this.showTime();
    this.showItems();
    this.showPrivilege();
  }

  // ---- what was made

  private showTime(): void {
    const { userData } = AppMain.Invoke;
    const { _idle, _nextLevel, _next, _progress, _btnCollect } = this.$ui;
    const idle = workshopHelper.getIdleTime();
    _idle.$Label.string = TimeTool.getStrHHmmss(idle);
    // Idle time is in ms and the limit in seconds, hence the factor: 21,600,000 ms of 43,200
    // seconds fill half the bar.
    _progress.$ProgressBar.progress = idle / (workshopHelper.get_hook_max_time() * 1000);
    lightAmber(_btnCollect, idle >= workshopHelper.rules.setting('hook_reward_time') * 1000);
    // A level whose experience maximum is 0 leaves nothing to count down to, so the row is hidden.
    _nextLevel.active = userData.getExpmaxByLevel(userData.getLevel()) > 0;
    const left = workshopHelper.timeToNextLevel();
    // 0 means that enough experience is already waiting, so a fixed text replaces the countdown.
    if (!left) _next.$i18nLabel.init('5_workShop5');
    else _next.$Label.string = TimeTool.getStrHHmmss(left);
  }

  private showItems(): void {
    const { station, rules } = workshopHelper;
    const made = new Map(workshopHelper.getCumulativeResourcesList().map(({ id, num }) => [id, num]));
    // The row is built from the speeds and not from what was made, so an item that is not in the
    // made list yet keeps its place and shows 0.
    fillRows(
      this.$ui._made,
      rewardIcon,
      rules.speeds(station).map(({ id }) => ({ id, num: made.get(id) ?? 0, isClickShowInfo: true })),
    );
    const floor = pveVirtualDrillHelper.getPveProgress(1);
    const finds: FoundItem[] = rules.finds(floor).map(({ id }) => ({ id, isClickShowInfo: true }));
    const ofEvent = ActivityHelper.getLimitHangUpActivity()?.dataList.item;
    // The event's item comes last, and only while there is such an activity with an item.
    if (ofEvent) finds.push({ id: ofEvent, isClickShowInfo: true, fixedColor: 1000, isOfEvent: true });
    fillRows(this.$ui._finds, foundIcon, finds);
  }

  _onBtnCollectTouchEnd(): void {
    // The popup closes when collectProduction calls back, not on the touch itself.
    collectProduction(() => this.close());
  }

  /**
   * Replaces the inherited handler without calling it, so it has to close the popup itself.
   */
  override _onBtnCloseTouchEnd(): void {
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    this.close();
  }

  // ---- the privilege

  private showPrivilege(): void {
    const { _state } = this.$ui;
    const isActive = AppMain.Invoke.userData.is15DayPrivilegeTime();
    _state.$i18nLabel.init(isActive ? '5_workshopPrivilege1' : '5_workshopPrivilege0');
    _state.$Label.color = isActive ? color.green : color.dim;
  }

  _onPrivilegeTouchEnd(): void {
    // This popup is not closed, so the player comes back to it from the shop.
    rechargePrefab.show(RechargeTab.privileges);
  }
}

const main = { left: 0, width: 590 };
const side = { right: 0, width: 332 };
const inside = { left: 20, right: 20 };

/**
 * The privilege panel ends 90 above the bottom, which leaves room for the rates: 76 high, with 14
 * between the two. The rates widget is 286 wide by itself and gets 332 here to fill the column.
 */
export default screen(
  workshop,
  [
    popup('5_spacePort2', { width: 1000, height: 590 }, [
      framed('income', 'ui/panel', { ...main, top: 0, height: 128 }, [
        text('incomeName', { key: '3_workShop1', size: 18, weight: 600, color: color.dim, left: 20, top: 14 }),
        text('_most', { size: 17, color: color.dim, right: 20, width: 200, align: 'right', top: 14 }),
        text('_idle', { size: 38, bold: true, color: color.cyan, left: 20, top: 36, width: 240, height: 46 }),
        row('_nextLevel', { right: 20, width: 340, top: 50, height: 30, gap: 8, justify: 'end' }, [
          text('nextName', { key: '5_workShop3', size: 17, color: color.dim }),
          text('_next', { size: 20, weight: 600 }),
        ]),
        progressBar('_progress', { ...inside, bottom: 18, height: 12 }),
      ]),
      heading('5_workShop1', { ...main, top: 142 }),
      row('_made', { ...main, top: 168, height: 100, gap: 12 }),
      heading('5_workShop2', { ...main, top: 280 }),
      picture('place', 'ui/port/workshop', { left: 446, top: 288, width: 144, height: 149, opacity: 200 }),
      row('_finds', { ...main, top: 306, height: 100, gap: 12 }),
      amberButton(
        '_btnCollect',
        '3_workShop6',
        { ...main, bottom: 0, height: 60, size: 26, with: dots(Kind.WorkshopResources) },
        [redDot({ right: -4, top: -6 })],
      ),
      placed('_offer', speedUpOffer, { ...side, top: 0 }),
      framed('_privilege', 'ui/panel', { ...side, top: 250, bottom: 90, with: has(Button) }, [
        picture('crown', 'ui/icon/crown', { left: 20, top: 20, width: 32, height: 32, color: color.amber }),
        text('name', { key: 'recharge_privilege', size: 21, bold: true, left: 66, width: 130, top: 22 }),
        text('_state', { size: 18, weight: 600, right: 20, width: 120, top: 24, align: 'right' }),
        text('effect1', {
          key: '5_workshopPrivilege2',
          size: 18,
          color: '#b9d3e0',
          ...inside,
          top: 64,
          flow: 'fit',
          height: 50,
        }),
        text('effect2', {
          key: '5_workshopPrivilege3',
          size: 18,
          color: '#b9d3e0',
          ...inside,
          top: 116,
          flow: 'fit',
          height: 50,
        }),
      ]),
      placed('rates', supplySpeed, { right: 0, width: 332, bottom: 0 }),
    ]),
  ],
  { blocks: true },
);
