/*
 * Runs the home screen from login on: it shows what the player owns, which events and features are
 * open, and the chosen unit. `start` subscribes to the events, and a login or an unlock leads to
 * `updateUI`, which redraws everything; smaller events redraw one part. A tick each second moves
 * the countdowns. When a full screen covers it, `rest` hides the widgets and stops tick and
 * tweens, then resumes on return. Two flags decide how the unit appears: whether it may show, and
 * whether its skeleton has loaded.
 */
import { ActivityHelper } from '../../activity/ActivityHelper';
import { ActivityType } from '../../activity/activities';
import { showTimeLeft } from '../../activity/limitedUnit/timeLeft';
import { netTaskHelper } from '../../activity/tasks/netTaskHelper';
import { TaskType } from '../../activity/tasks/TaskType';
import { Currency } from '../../data/bag/itemKinds';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { shownUnitOf } from '../../data/shownUnit';
import { Unlock } from '../../data/unlocks/Unlock';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { application } from '../../engine/device';
import { type Node, NodeEvent } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { Thor } from '../../foundation/ui/Thor';
import type { Announcement, ItemEntry } from '../../net/protocol';
import { firstPayHelper } from '../../shop/firstPay/firstPayHelper';
import { specialGiftHelper } from '../../shop/offers/specialGiftHelper';
import { RechargeTab, rechargePrefab } from '../../shop/openShop';
import type { ChatMessage } from '../../social/chat/chatData';
import { mailHelper } from '../../social/mail/mailHelper';
import { activityReminders } from '../activityReminders';
import { headPrefab } from '../items/heads/headPrefab';
import { itemNum } from '../items/itemNum';
import { getItems } from '../items/rewards/getItems';
import { noticeNewsPrefab } from '../notices/noticeNewsPrefab';
import { takeChatNews } from './chatNews';
import { doors } from './doors';
import { homeBanner } from './homeBanner';
import { activityButtons, isDailyRechargeOpen, isFirstPayOpen, isLaunchOfferOpen, offerTimeLeft } from './offers';

/**
 * Once this many rewards are taken, the unit's button goes even with time left.
 */
const claimsOfLimitedUnit = 4;
const mostNews = 10;
/**
 * Must match how many buttons fit side by side in the features' grid, or the last row shows gaps.
 */
const featuresInRow = 3;
const usualHeight = 720;
const mostUnitScale = 1.3;

/** The chat covers the left half. */
const besideChat = 296;
const stepSeconds = 0.2;

/**
 * The longest part of the entrance; the slides take 0.4. Replays are blocked for this long.
 */
const entranceSeconds = 0.6;
const bobSeconds = 2.4;
/** A chat line stands still for a while before its end comes into view, so many units a second. */
const readSeconds = 1.5;
const chatSpeed = 40;

/** The home screen: it stands for the whole session; full screens cover it. */
export class basePrefab extends Thor {
  isPlayAnim = false;

  /** The limited-time unit: when it ends (server ms), and its activity. */
  private _countdownXsjt = 0;
  private _xsjtActivityId = 0;
  /**
   * The unit last asked for, 0 before the first. It spares repeated loads and exposes answers that
   * come too late.
   */
  private shownUnit = 0;
  private isUnitShown = true;
  /**
   * The stand's own centre, kept from the first move on, because each move overwrites the one in
   * its widget.
   */
  private unitPlace: number | undefined;
  /** Unknown until the skeleton has come or failed. */
  private isUnitAlive: boolean | undefined;
  /**
   * The last total sent to the server. A login sets it back to 0.
   */
  private reportedCombat = 0;
  /** Who said what the chat line shows. */
  private speaker = 0;
  private readonly news: Announcement[] = [];

  override onLoad(): void {
    this._playAnim();
  }

  override start(): void {
    Event.on(EventKeyEnum.login_succ, this.onLogin, this);
    Event.on(EventKeyEnum.unlock_cfgids, this.updateUI, this);
    Event.on(EventKeyEnum.CHANGE_USERINFO, this.updateUser, this);
    Event.on(EventKeyEnum.change_userData, this.onUserChange, this);
    Event.on(EventKeyEnum.firstPay_update, this.updateFirstPay, this);
    Event.on(EventKeyEnum.UPDATEPLAYERTOTALCOMBAT, this.updateCombat, this);
    Event.on(EventKeyEnum.PRINCIPALLINEUPGRADE, this.showLevelRewards, this);
    Event.on(EventKeyEnum.MAINPAGECHATNEWS, this.updateChat, this);
    Event.on(EventKeyEnum.CHATTYPEDATA_UPDATE, this.onChat, this);
    Event.on('openUIComplete://chatPrefab', () => this.moveUnit(besideChat), this);
    Event.on('closeUI://chatPrefab', () => this.moveUnit(0), this);
    Event.on(EventKeyEnum.basePrefab_playAnim, this._playAnim, this);
    Event.on(EventKeyEnum.basePrefab_onlyShowBg, this.showGroundOnly, this);
    Event.on(EventKeyEnum.hero3d_active, this.rest, this);
    Event.on(EventKeyEnum.build_wish_set_hero, this.hideBuildUp, this);
    AppMain.Invoke.Net.on('on_announcement', ({ list }) => this.announce(list), this);
    application.on('show', this.onShow);
    this.node.on(NodeEvent.sizeChanged, this.fitUnit, this);
    // The event tells only of later changes, so the first fit is done by hand.
    this.fitUnit();
    mailHelper.addPushMsgListener();
    this.schedule(this.tick, 1);
    // The login may be over before this screen exists, and its event would then never arrive here.
    if (AppMain.Invoke.Net.isLogin()) this.onLogin();
    this.showUnit();
    this.$ui._navigationPrefab.$navigationPrefab.switch('_btnHall');
    this.$ui._btn_chongzhi.active = true;
  }

  override onDestroy(): void {
    application.off('show', this.onShow);
  }

  // ---- drawing

  updateUI(): void {
    this.widget('_itemNumGold', itemNum).setData({ id: Currency.gold });
    this.widget('_itemNumDiamond', itemNum).setData({ id: Currency.diamond });
    this.updateUser();
    this.updateSpeciaGiftBtn();
    this.updateFirstPay();
    this.updateActiveBtn();
    this.updateFeatures();
    AppMain.Invoke.heroData.upateAllHeroAttr();
    firstPayHelper.addEvents();
    // Reads what `updateFirstPay` has just decided, so it has to stay below that call.
    if (this.$ui._btn_chaozhisouchong.active) Event.emit(EventKeyEnum.open_firstPay);
    specialGiftHelper.addEvents();
    Event.emit(EventKeyEnum.open_Special);
    this.updateCombat();
    this.hideBuildUp();
    this.updateDailyRecharge();
  }

  /** What has nothing left to claim leaves the screen at once. */
  private onUserChange(delta: object): void {
    // Asks whether a key is present, not for its value, so a change to 0 counts too.
    if (['level', 'levelExp', 'vip'].some((key) => key in delta)) this.updateUser();
    if (ActivityHelper.isAboutLists(delta)) this.updateActiveBtn();
    if ('dailyRechargeMap' in delta) this.updateDailyRecharge();
  }

  updateUser(): void {
    const { userData } = AppMain.Invoke;
    const { _nickName, _level, _ProgressBar, _vipLevel } = this.$ui;
    const record = userData.getUserInfo();
    _nickName.$Label.string = record.nickname ?? '';
    _level.$Label.string = `Lv.${userData.getLevel()}`;
    _ProgressBar.$ProgressBar.progress = userData.getCurLevelProgress();
    _vipLevel.$Label.string = userData.getVip().vip;
    this.widget('_headPrefab', headPrefab).setData(record);
    this.showUnit();
  }

  updateActiveBtn(): void {
    for (const { node: name, unlock, activities, withBadge } of activityButtons) {
      const running = activities();
      const node = this.$ui[name];
      // A button needs a running activity and, if it names an unlock, that unlock as well.
      node.active = running.length > 0 && (!unlock || UnlockManager.getInstance().isUnlockByCfgId(unlock));
      if (withBadge) {
        const { kinds, ids } = activityReminders(running);
        node.$Reminder.refreshReminder(kinds, ids, true);
      }
      if (name === '_btn_xsjt' && node.active) {
        // An active node implies at least one running activity, so the first entry exists.
        const [{ activityId, endTime }] = running;
        this._xsjtActivityId = activityId;
        // Without an end the time left is Infinity: it never runs out, and `showXsjt` hides the
        // clock.
        this._countdownXsjt = endTime?.length ? AppMain.Invoke.userData.getActivityTime(endTime) : Infinity;
        this.showXsjt();
      }
    }
  }

  /** Features come as they open; the next ones, still locked, fill up the last row. */
  private updateFeatures(): void {
    const buttons = this.$ui._features.children;
    // A button without an `Unlock` component counts as open.
    const isOpen = (button: Node) => !button.getComponent(Unlock)?.isLocked;
    const open = buttons.filter(isOpen).length;
    // With 7 open, ceil(7 / 3) * 3 - 7 = 2 locked buttons fill the row; with 6 open none is
    // needed.
    let next = Math.ceil(open / featuresInRow) * featuresInRow - open;
    // `next` goes down only at a locked button, because an open one ends the condition before it.
    // So the first locked ones in layout order are shown.
    for (const button of buttons) button.active = isOpen(button) || next-- > 0;
  }

  /** The limited-time unit's button goes when time is up or its rewards are taken. */
  showXsjt(): void {
    const { _btn_xsjt, _xsjtTime } = this.$ui;
    // The tick comes here each second, whether or not the event runs.
    if (!_btn_xsjt.active) return;
    const state = ActivityHelper.getActivityData(ActivityType.limitTimeHero, this._xsjtActivityId);
    const left = this._countdownXsjt - AppMain.Invoke.userData.getServerTime();
    _xsjtTime.active = left < Infinity;
    // A record that doesn't exist yet counts as no claims.
    if (left <= 0 || (state?.exchangeArr?.length ?? 0) >= claimsOfLimitedUnit) {
      _btn_xsjt.active = false;
    } else showTimeLeft(_xsjtTime.$i18nLabel, left);
  }

  updateSpeciaGiftBtn(): void {
    const pushed = specialGiftHelper.getGiftMapList();
    const launch = specialGiftHelper.getGiftMapList(true);
    this.$ui._btn_tehuilibao.active = pushed.length > 0;
    this.$ui._btn_tehuilibao1.active = isLaunchOfferOpen(launch);
    this.$ui._specialTime.$Label.string = offerTimeLeft(pushed);
    this.$ui._specialTime1.$Label.string = offerTimeLeft(launch);
  }

  private updateFirstPay(): void {
    this.$ui._btn_chaozhisouchong.active = isFirstPayOpen();
  }

  private updateDailyRecharge(): void {
    const { _btn_mrcz } = this.$ui;
    // An undefined answer means that nothing can be decided yet, and the button stays as it is.
    _btn_mrcz.active = isDailyRechargeOpen() ?? _btn_mrcz.active;
  }

  private updateCombat(): void {
    const combat = AppMain.Invoke.userData.getPlayerTotalCombat();
    const figure = this.$ui._txt_combat.$UpdateLabelValue;
    if (figure.value !== combat) figure.value = combat;
    this.reportCombat(combat);
  }

  /** Some tasks count the total combat power: the server hears of it once it has reached a mark. */
  private reportCombat(combat: number): void {
    const { Config, taskData, userData } = AppMain.Invoke;
    // With no such task in the list the progress is 0, so only the marks in the table decide.
    const counted = taskData.getTaskList().find(({ type }) => type === TaskType.totalCombat)?.progress ?? 0;
    const isReached = rowsOf(Config, 'task', 'type', TaskType.totalCombat).some((row) => row.num <= combat);
    // Three reasons to stay silent: this total was already sent, no mark is reached, or the task
    // counts as much already. A total of 12,000 against a progress of 9,000 goes out once,
    // provided that a mark of 12,000 or less exists.
    if (this.reportedCombat === combat || !isReached || counted >= combat) return;
    // Noted before sending, so that another event with the same total doesn't send it twice.
    this.reportedCombat = combat;
    netTaskHelper.updateUserCombat(
      userData.getPlayerTotalHeros().map(({ idAlias }) => idAlias),
      combat,
    );
  }

  private hideBuildUp(): void {
    this.$ui._buildUp.active = false;
  }

  private tick(): void {
    this.showXsjt();
    this.updateSpeciaGiftBtn();
  }

  // ---- the unit on show

  private showUnit(): void {
    const unit = shownUnitOf(AppMain.Invoke.userData.getUserInfo().bust);
    // `updateUser` comes by here with every change of level or name, and the same unit must not
    // load again.
    if (unit === this.shownUnit) return;
    this.shownUnit = unit;
    const { _hero, _hero3d } = this.$ui;
    const settle = (isAlive: boolean) => () => {
      // The screen may be gone, or another unit chosen, by the time a skeleton arrives. Such a
      // late answer is dropped.
      if (!this.isValid || this.shownUnit !== unit) return;
      this.isUnitAlive = isAlive;
      if (isAlive) _hero3d.$Skeleton.setAnimation(0, 'idle', true);
      this.drawUnit();
    };
    const { Loader } = AppMain.Invoke;
    // The picture loads along with the skeleton, so it is there if the skeleton fails.
    Loader.loadSpriteFrame(`$bundleRes/public/heroPicture/${unit}`, _hero.$Sprite);
    Loader.loadSpineSkeleton(`$bundleBattle/spine/heroSpine/${unit}`, _hero3d.$Skeleton, settle(true), settle(false));
  }

  /** It steps aside for the chat, and comes back. */
  private moveUnit(by: number): void {
    const { _stand } = this.$ui;
    const { place } = _stand.$Widget;
    // Only the first move reads the widget, which still holds the resting place then. From -80 the
    // chat moves the stand to -80 + 296 = 216, and closing it leads back to -80 rather than adding
    // to where it stands.
    this.unitPlace ??= place.centerX;
    const centerX = (this.unitPlace ?? 0) + by;
    // Opening and closing the chat quickly would otherwise leave two tweens pulling at the same
    // node.
    tweens.stop(_stand);
    tween(_stand)
      .to(stepSeconds, { x: centerX }, 'cubicOut')
      .call(() => {
        // The tween changes only the position. The widget has to learn the new centre, or its next
        // alignment would put the stand back.
        _stand.$Widget.place = { ...place, centerX };
      })
      .start();
  }

  /** A taller screen has room for a bigger unit. */
  private fitUnit(): void {
    // A height of 864 gives 864 / 720 = 1.2; from 936 on the scale stays at 1.3. Below 720 the
    // unit shrinks.
    this.$ui._stand.scale = Math.min(mostUnitScale, this.node.height / usualHeight);
  }

  /** The living unit, or its picture where there is no skeleton. */
  private drawUnit(): void {
    // Compared strictly, since undefined means still loading, and then neither picture nor
    // skeleton shows.
    this.$ui._hero.active = this.isUnitShown && this.isUnitAlive === false;
    this.$ui._hero3d.active = this.isUnitShown && this.isUnitAlive === true;
  }

  // ---- entrance and rest

  _playAnim(): void {
    // Loading, an event and the return from the background can all ask for the entrance; one under
    // way isn't started again.
    if (this.isPlayAnim) return;
    this.isPlayAnim = true;
    const { _rootWidget, _rootWidgetB, _hero, _hero3d } = this.$ui;
    // The picture's bobbing never ends by itself, so without this each entrance would add another.
    for (const node of [_rootWidget, _rootWidgetB, _hero, _hero3d]) tweens.stop(node);
    this.show(true);
    _rootWidgetB.y = -100;
    tween(_rootWidgetB).to(0.4, { y: 0 }, 'cubicOut').start();
    _rootWidget.opacity = 0;
    tween(_rootWidget).to(entranceSeconds, { opacity: 255 }, 'sineOut').start();
    for (const unit of [_hero, _hero3d]) {
      // The unit starts 630 to the left of its stand and slides in.
      unit.setPosition(-630, 0);
      tween(unit).to(0.4, { x: 0 }, 'cubicOut').start();
    }
    // The living unit breathes by itself.
    tween(_hero).to(bobSeconds, { y: 3 }, 'sineOut').to(bobSeconds, { y: -3 }, 'sineOut').forever().start();
    this.scheduleOnce(this.endEntrance, entranceSeconds);
  }

  private endEntrance(): void {
    this.isPlayAnim = false;
  }

  /** Back from the background. */
  private readonly onShow = () => {
    // Under a full screen the entrance is left out, as it would bring the widgets back.
    if (this.isUnitShown) this._playAnim();
  };

  private showGroundOnly(): void {
    this.show(false);
    this.$ui._UI_0068_zcjgx.active = false;
  }

  /** Nothing moves, counts down or is drawn under a full screen. */
  private rest(isShown: boolean): void {
    this.show(isShown);
    if (isShown) {
      // Events may have ended meanwhile.
      this.updateActiveBtn();
      // The tick was taken off when the screen was covered and has to be put back.
      this.schedule(this.tick, 1);
      if (this.$ui._chatLine.active) this.showWholeLine();
    } else {
      this.unschedule(this.tick);
      // The bobbing and the chat line are tweens of their own, which hiding the nodes around them
      // doesn't stop.
      tweens.stop(this.$ui._hero);
      tweens.stop(this.$ui._txt_chat);
    }
  }

  /**
   * The unit isn't inside the two roots, so it needs the flag and a redraw of its own.
   */
  private show(on: boolean): void {
    this.isUnitShown = on;
    this.drawUnit();
    this.$ui._rootWidget.active = on;
    this.$ui._rootWidgetB.active = on;
  }

  // ---- what arrives

  private onLogin(): void {
    const banner = this.widget('_banner', homeBanner);
    banner.updateActivityMainPageView();
    banner.playActivityMainPageView();
    // Has to come before `updateUI`, which ends up in `reportCombat`: the new session may then
    // report a total that the last one already sent.
    this.reportedCombat = 0;
    this.updateUI();
    this.bindChatBadge();
  }

  private updateChat(message: ChatMessage): void {
    // Nothing comes back for a message that the line doesn't show; the badge is bound either way.
    const params = takeChatNews(message);
    if (params) {
      this.$ui._txt_chat.$i18nLabel.init('6_chatBase_10001', params);
      this.$ui._chatLine.active = true;
      this.speaker = message.senderInfo.userId ?? 0;
      this.showWholeLine();
    }
    this.bindChatBadge();
  }

  private onChat(command: string, detail?: unknown): void {
    // The command is checked first because `detail` is taken as a list of user ids only for a
    // block.
    const isBlocked = command === 'friendAddBlack' && (detail as number[]).includes(this.speaker);
    if (isBlocked) this.$ui._chatLine.active = false;
  }

  /** A line that is too long moves on to its end. */
  private showWholeLine(): void {
    const line = this.$ui._txt_chat;
    tweens.stop(line);
    // An earlier slide has moved the line to the left; aligning puts it back at its start before
    // it is measured.
    line.$Widget.align();
    const hidden = line.width - line.parent!.width;
    if (hidden <= 0) return;
    // A text of 426 in a window of 226 hides 200: it waits 1.5 seconds, then slides for 200 / 40 =
    // 5.
    tween(line)
      .delay(readSeconds)
      .to(hidden / chatSpeed, { x: line.x - hidden })
      .start();
  }

  private bindChatBadge(): void {
    this.$ui._btnLiaotian.$Reminder.refreshReminder(ReminderProfessionType.CHATALLREDPOINT);
  }

  private showLevelRewards(getItemList: ItemEntry[]): void {
    getItems.show({ getItemList, i18nTitleString: '1_user_100001' });
  }

  /** The marquee takes its news from the front of this very list; old ones go when too many wait. */
  private announce(list: Announcement[]): void {
    this.news.push(...list);
    // With 12 waiting the 2 oldest go. With 10 or fewer the count is zero or negative, and
    // `splice` then removes nothing. It cuts in place, so whoever holds the list sees the change.
    this.news.splice(0, this.news.length - mostNews);
    this.widget('_noticeNews', noticeNewsPrefab).setData(this.news);
  }

  _onImgVIPdengjidiTouchEnd(): void {
    // A tap that still arrives while a full screen is open is ignored.
    if (AppMain.Invoke.Loader.isExistFullScreenUI()) return;
    rechargePrefab.show(RechargeTab.vip);
  }

  private widget<W extends Thor>(holder: string, type: new () => W): W {
    // Takes the first component of that type in the named box. The boxes come from the layout, so
    // their names must agree.
    return this.$ui[holder].getComponentsInChildren(type)[0];
  }
}

// Makes the handlers in `doors` methods of the screen. The copy comes after the class, so a
// handler with the name of a method above would replace it.
Object.assign(basePrefab.prototype, doors);

/**
 * Adds only to the types, so that the component is known by its name; it does nothing at run time.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    basePrefab: basePrefab;
  }
}
