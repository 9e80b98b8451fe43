import { ActivityHelper } from '../../activity/ActivityHelper';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/fillRows';
import rewardIcon from '../../home/items/rewardIcon.layout';
import { pveVirtualDrillHelper } from '../../pve/drill/pveVirtualDrillHelper';
import { rechargePrefab } from '../../shop/openShop';
import type { FoundItem } from './foundItem';
import foundIcon from './foundItem.layout';
import { collectProduction } from './production';
import { workshopHelper } from './workshopHelper';

const hour = 3600;
const minute = 60_000;
const experience = 1;
const privilegeTab = 4;

/** The station's idle production: what was made, and how to have more of it sooner. */
export class workshop extends Thor {
  static override readonly className: string = 'workshop';

  override start(): void {
    Event.on(EventKeyEnum.workshop_updateCumulativeResourcesList, this.showItems, this);
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    const hours = Math.round(workshopHelper.get_hook_max_time() / hour);
    this.$ui._most.$i18nLabel.init('3_workShop2', [hours]);
    this.updateUI();
    this.schedule(this.showTime, 0.3);
    this.schedule(this.showItems, 3);
    workshopHelper.getList();
  }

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
    _progress.$ProgressBar.progress = idle / (workshopHelper.get_hook_max_time() * 1000);
    lightAmber(_btnCollect, idle >= workshopHelper.rules.setting('hook_reward_time') * 1000);
    const rate = workshopHelper.getResourcesSpeedList().find(({ id }) => id === experience)?.num ?? 0;
    _nextLevel.active = userData.getExpmaxByLevel(userData.getLevel()) > 0;
    const left = (userData.getUpLevelNeedExp() / rate) * minute - idle;
    if (left <= 0) _next.$i18nLabel.init('5_workShop5');
    else _next.$Label.string = TimeTool.getStrHHmmss(left);
  }

  private showItems(): void {
    const { station, rules } = workshopHelper;
    const made = new Map(workshopHelper.getCumulativeResourcesList().map(({ id, num }) => [id, num]));
    fillRows(
      this.$ui._made,
      rewardIcon,
      rules.speeds(station).map(({ id }) => ({ id, num: made.get(id) ?? 0, isClickShowInfo: true })),
    );
    const floor = pveVirtualDrillHelper.getPveProgress(1);
    const finds: FoundItem[] = rules.finds(floor).map(({ id }) => ({ id, isClickShowInfo: true }));
    const ofEvent = ActivityHelper.getLimitHangUpActivity()?.dataList.item;
    if (ofEvent) finds.push({ id: ofEvent, isClickShowInfo: true, fixedColor: 1000, isOfEvent: true });
    fillRows(this.$ui._finds, foundIcon, finds);
  }

  _onBtnCollectTouchEnd(): void {
    collectProduction(() => this.close());
  }

  // ---- the privilege

  private showPrivilege(): void {
    const { _state } = this.$ui;
    const isActive = AppMain.Invoke.userData.is15DayPrivilegeTime();
    _state.$i18nLabel.init(isActive ? '5_workshopPrivilege1' : '5_workshopPrivilege0');
    _state.$Label.color = isActive ? color.green : color.dim;
  }

  _onPrivilegeTouchEnd(): void {
    rechargePrefab.show(privilegeTab);
  }
}
