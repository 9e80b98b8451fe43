/*
 * Shows the bar of big screens and moves the player between them. A tap asks the table of areas
 * for a path and loads that screen; once it is there, the other screens of the bar are closed. The
 * owning screen names its toggle through `switch`, before or after the bar starts, and taps don't
 * change that name. Logins and changes of the player's data refresh the line about the story,
 * while the red dots are bound once.
 */
import { ActivityHelper } from '../../activity/ActivityHelper';
import { ActivityTag } from '../../activity/activities';
import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattlingDataMgr } from '../../battle/running/BattlingDataMgr';
import { Reminder } from '../../data/reminders/Reminder';
import type { Node } from '../../engine/node/Node';
import { Button } from '../../engine/ui/Button';
import { Toggle, ToggleGroup } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  dressFrame,
  fill,
  framed,
  has,
  type Piece,
  picture,
  row,
  text,
  whole,
  widget,
} from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { activityReminders } from '../activityReminders';
import { lock, lockCover } from '../menuButton';
import { type AreaName, areaNames, areaOf, areaScreens, areas } from './areas';

/**
 * The text used while the first number of the player's place is 0.
 */
const prologue = '6_mainLine_10047';

/** The bar of big screens. Each of those screens holds its own copy and marks its own toggle. */
export class navigationPrefab extends Thor {
  /**
   * Kept by each bar for itself, since each has its own dots to bind.
   */
  private is_registerReminder = false;
  /**
   * Stays in force for a screen that never calls `switch`.
   */
  private switchName = '_btnHall';

  /**
   * Listens and also calls both at once: a bar made after the login would otherwise wait for an
   * event that has already passed.
   */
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
    // Before the start the name is only kept, and `start` marks it.
    if (this.started) this.switchBtn();
  }

  /** Closes the open screens of the bar but one, and the popups over them. */
  closeOtherDlg(keptPath: string): void {
    const { Loader } = AppMain.Invoke;
    for (const path of areaScreens) {
      // The kept path is skipped without a lookup; a screen that isn't open gives no node and is
      // passed over.
      const screen = path === keptPath ? null : Loader.findPrefabNode(path);
      if (screen) Loader.endScreen(screen);
    }
  }

  /**
   * The handlers are named after their nodes: a tap on `_btnMujian` comes to
   * `_onBtnMujianTouchEnd`.
   */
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
    // Home has no screen to load, so the switch is announced as an event instead.
    Event.emit(EventKeyEnum.switch_main, 'home');
    this.switchBtn();
  }

  /** A campaign battle that still runs comes first. */
  _onBtnReversiTouchEnd(): void {
    if (!BattlingDataMgr.checkBackBattling(BATTLE_SCENE.MAIN)) this.open('_btnReversi');
  }

  /**
   * Must not be called for `_btnHall`, the one entry without a screen.
   */
  private open(name: AreaName): void {
    // Asked once and kept, so the screen that was loaded is also the one spared below, even if the
    // player joins a guild meanwhile.
    const path = areaOf(name).screen!();
    AppMain.Invoke.Loader.loadPrefab(path, 'TopFullScreen', () => {
      // Waits for the load, so the old screen stays in view until the new one can take its place.
      // It may close the very screen this bar stands on, so the bar can be gone by the next line;
      // `switchBtn` is guarded against that.
      this.closeOtherDlg(path);
      this.switchBtn();
    });
  }

  /** A tap alone marks nothing: the bar always shows where it stands. */
  @isComponentValid
  private switchBtn(): void {
    // A name without a node or without a toggle marks nothing here. The campaign button is such a
    // case and gets its look from `markCampaign`.
    const toggle = this.$ui[this.switchName]?.$Toggle;
    if (toggle) toggle.isChecked = true;
    if (this.switchName === '_btnReversi') this.markCampaign();
  }

  /** On its own screen it gives the amber to the button that begins an event. */
  private markCampaign(): void {
    const { _btnReversi, _labChapter } = this.$ui;
    dressFrame(_btnReversi, 'ui/panelBigOn');
    // Looked up under the button, because the faces of the toggles have children named `label` as
    // well.
    _btnReversi.getChildByName('label')!.$Label.color = color.cyan;
    _labChapter.$Label.color = color.text;
  }

  /** Once a bar, as soon as there is a player. */
  private registerReminder(): void {
    // Without a login nothing is bound and the flag stays unset, so the next `login_succ` can try
    // again.
    if (this.is_registerReminder || !AppMain.Invoke.Net.isLogin()) return;
    this.is_registerReminder = true;
    for (const name of areaNames) {
      const { kinds } = areaOf(name);
      if (name !== '_btnHall') {
        this.$ui[name].$Reminder.refreshReminder(kinds);
        continue;
      }
      // The activities that run at the moment of binding, from three lists; their kinds go in
      // front of the fixed ones and their ids are handed over beside them.
      const running = activityReminders([
        ...ActivityHelper.getLimitTimeActivityList(),
        ...ActivityHelper.getActivityListByTag(ActivityTag.wonderfulActivity),
        ...ActivityHelper.getActivityListByTag(ActivityTag.limitTimeOpenServerActivity),
      ]);
      this.$ui[name].$Reminder.refreshReminder([...running.kinds, ...kinds], running.ids, true);
    }
  }

  /** The next stop, with the level that the player lacks for it; once all is told, what is left to do. */
  private showChapter(): void {
    const { Config, PrincipalLineMgr, userData } = AppMain.Invoke;
    const place = PrincipalLineMgr.GetCurChapterLev();
    // Without a place the line keeps the text it has.
    if (!place) return;
    const { threadId = 0 } = userData.getUserInfo().threadData ?? {};
    // A chapter without a limit counts as 0, so no player is below it.
    const level = Config.getRowAttr('principal_chapter', 'id', threadId, 'lev_limit', true) ?? 0;
    const isTold = PrincipalLineMgr.chkPrincipalLineChapterFinish(place[0]);
    const next = userData.getLevel() < level ? 'ui_chapterFromLevel' : 'ui_chapter';
    // The prologue goes before all else, then a finished story, and only then the level. At level
    // 20 with a limit of 25 the text is `ui_chapterFromLevel`.
    const key = place[0] === 0 ? prologue : isTold ? 'ui_storyTold' : next;
    // The level comes after the parts of the place: a place of 3 and 4 with a limit of 25 fills
    // the text with 3, 4 and 25.
    this.$ui._labChapter.$i18nLabel.init(key, [...place, level]);
  }
}

/**
 * Also sets where the row of toggles ends, so a wider button narrows the toggles and doesn't cover
 * them.
 */
const campaignWidth = 260;
/**
 * Shared by `lock` and `lockCover`, which have to agree on what keeps the button closed.
 */
const campaignDoor = { screen: areas._btnReversi.screen };

function toggle(name: AreaName): Piece {
  const { icon, key, unlock, screen } = areaOf(name);
  const face = (ink: string): Piece[] => [
    picture('icon', `ui/icon/${icon}`, { top: 8, width: 36, height: 36, color: ink }),
    text('label', { key, size: 17, weight: 600, left: 8, right: 8, bottom: 8, align: 'center', color: ink }),
  ];
  const dress = (node: Node) => {
    node.addComponent(Button);
    node.addComponent(Reminder);
    // `interactable` is off so that a tap can't check the toggle; only `switchBtn` does.
    Object.assign(node.addComponent(Toggle), {
      checkMark: node.getChildByName('on'),
      uncheckMark: node.getChildByName('off'),
      interactable: false,
    });
    if (screen) lock(node, { unlock, screen });
  };
  // The marked face starts hidden, as no toggle is checked until the bar has started.
  return box(name, { width: 132, height: 80, with: dress }, [
    framed('off', 'ui/panel', whole, face(color.text)),
    framed('on', 'ui/panelOn', { ...whole, active: false }, face(color.cyan)),
    ...(screen ? [lockCover({ unlock, screen })] : []),
    redDot({ right: -3, top: -5 }),
  ]);
}

const campaign: Piece = framed(
  '_btnReversi',
  'ui/campaign',
  {
    right: 16,
    top: 6,
    width: campaignWidth,
    height: 90,
    safe: true,
    // Adds a button, a reminder and a lock, but no toggle, so the group in the row doesn't know
    // this button.
    with: (node) => {
      has(Button)(node);
      has(Reminder)(node);
      lock(node, campaignDoor);
    },
  },
  [
    text('label', {
      key: 'ui_campaign',
      size: 34,
      bold: true,
      left: 14,
      right: 14,
      top: 12,
      color: color.onAmber,
      align: 'center',
    }),
    text('_labChapter', { size: 17, weight: 600, left: 14, right: 14, bottom: 12, color: '#5c3c00', align: 'center' }),
    lockCover(campaignDoor),
    redDot({ right: -2, top: -4 }),
  ],
);

/** Stands at the lower edge of the screen that holds it. */
export default widget(
  navigationPrefab,
  1280,
  104,
  [
    fill('ground', color.ink, { ...whole, opacity: 235, blocks: true }),
    fill('line', color.line, { left: 0, right: 0, top: 0, height: 1 }),
    row(
      'toggles',
      { left: 16, right: campaignWidth + 32, top: 12, height: 80, share: true, safe: true, with: has(ToggleGroup) },
      areaNames.filter((name) => name !== '_btnReversi').map(toggle),
    ),
    campaign,
  ],
  { left: 0, right: 0, bottom: 0 },
);

/**
 * Makes the component's name known to the type checker, so that a node's `$navigationPrefab` has
 * the right type.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    navigationPrefab: navigationPrefab;
  }
}
