import { ActivityHelper } from '../../activity/ActivityHelper';
import { ActivityTag } from '../../activity/activities';
import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattlingDataMgr } from '../../battle/BattlingDataMgr';
import { Label } from '../../engine/text/Label';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { dressFrame } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { activityReminders } from '../activityReminders';
import { type AreaName, areaNames, areaOf, areaScreens } from './areas';

const prologue = '6_mainLine_10047';

/** The bar of big screens. Each of those screens holds its own copy and marks its own toggle. */
export class navigationPrefab extends Thor {
  static override readonly className: string = 'navigationPrefab';

  private is_registerReminder = false;
  private switchName = '_btnHall';

  override onLoad(): void {
    Event.on(EventKeyEnum.login_succ, this.registerReminder, this);
    Event.on(EventKeyEnum.login_succ, this.showChapter, this);
    Event.on(EventKeyEnum.change_userData, this.showChapter, this);
    this.registerReminder();
    this.showChapter();
  }

  override start(): void {
    this.switchBtn();
  }

  /** The owning screen names its toggle. */
  switch(name: string): void {
    this.switchName = name;
    if (this.started) this.switchBtn();
  }

  /** Closes the open screens of the bar but one. */
  closeOtherDlg(keptPath: string): void {
    const { Loader } = AppMain.Invoke;
    for (const path of areaScreens) if (path !== keptPath) Loader.findPrefabNode(path)?.destroy();
  }

  _onBtnMujianTouchEnd(): void {
    this.open('_btnMujian');
  }

  _onBtnJijiaTouchEnd(): void {
    this.open('_btnJijia');
  }

  _onBtnGuildTouchEnd(): void {
    this.open('_btnGuild');
  }

  _onBtnKongjianzhanTouchEnd(): void {
    this.open('_btnKongjianzhan');
  }

  _onBtnPvpTouchEnd(): void {
    this.open('_btnPvp');
  }

  _onBtnPveTouchEnd(): void {
    this.open('_btnPve');
  }

  _onBtnHallTouchEnd(): void {
    Event.emit(EventKeyEnum.switch_main, 'home');
    this.switchBtn();
  }

  /** A campaign battle that still runs comes first. */
  _onBtnReversiTouchEnd(): void {
    if (!BattlingDataMgr.checkBackBattling(BATTLE_SCENE.MAIN)) this.open('_btnReversi');
  }

  private open(name: AreaName): void {
    const path = areaOf(name).screen!();
    AppMain.Invoke.Loader.loadPrefab(path, 'TopFullScreen', () => {
      this.closeOtherDlg(path);
      this.switchBtn();
    });
  }

  /** A tap alone marks nothing: the bar always shows where it stands. */
  @isComponentValid
  private switchBtn(): void {
    const toggle = this.$ui[this.switchName]?.$Toggle;
    if (toggle) toggle.isChecked = true;
    if (this.switchName === '_btnReversi') this.markCampaign();
  }

  /** On its own screen it gives the amber to the button that begins an event. */
  private markCampaign(): void {
    const { _btnReversi, _labChapter } = this.$ui;
    dressFrame(_btnReversi, 'ui/panelBigOn');
    _btnReversi.getChildByName('label')!.getComponent(Label)!.color = color.cyan;
    _labChapter.$Label.color = color.text;
  }

  /** Once a bar, as soon as there is a player. */
  private registerReminder(): void {
    if (this.is_registerReminder || !AppMain.Invoke.Net.isLogin()) return;
    this.is_registerReminder = true;
    for (const name of areaNames) {
      const { kinds } = areaOf(name);
      if (name !== '_btnHall') {
        this.$ui[name].$Reminder.refreshReminder(kinds);
        continue;
      }
      const running = activityReminders([
        ...ActivityHelper.getLimitTimeActivityList(),
        ...ActivityHelper.getActivityListByTag(ActivityTag.wonderfulActivity),
        ...ActivityHelper.getActivityListByTag(ActivityTag.limitTimeOpenServerActivity),
      ]);
      this.$ui[name].$Reminder.refreshReminder([...running.kinds, ...kinds], running.ids, true);
    }
  }

  private showChapter(): void {
    const place = AppMain.Invoke.PrincipalLineMgr.GetCurChapterLev();
    if (place) this.$ui._labChapter.$i18nLabel.init(place[0] > 0 ? 'ui_chapter' : prologue, place);
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    navigationPrefab: navigationPrefab;
  }
}
