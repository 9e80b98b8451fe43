/*
 * Steers what the root of the scene shows, from loading through login to battles and back. onLoad
 * switches off the layers into which the loading chain then opens its screens, and later events
 * switch them on. The home screen in _baseRoot stays active after a login and is hidden by opacity
 * instead: 0 while something covers it, 255 when it shows. onLoginSucc chooses between home, the
 * creation of a role and the first fight, and the switch_main commands cover and uncover home
 * afterwards.
 */
import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattleMgr } from '../../battle/BattleMgr';
import { BattleSceneEndMgr } from '../../battle/BattleSceneEndMgr';
import { BattlingDataMgr } from '../../battle/running/BattlingDataMgr';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { device } from '../../engine/device';
import { farewell } from '../../engine/farewell';
import { game } from '../../engine/Game';
import { type Node, NodeEvent } from '../../engine/node/Node';
import { Skeleton } from '../../engine/skeleton/Skeleton';
import type { TouchEvent } from '../../engine/touch/TouchEvent';
import { CurEmbattleMgr } from '../../formation/CurEmbattleMgr';
import { prepareFight } from '../../formation/prepareFight';
import { AppMain } from '../../foundation/AppMain';
import { Wait } from '../../foundation/dialogs/Wait';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { FrameRate } from '../../foundation/FrameRate';
import { GuideManager } from '../../foundation/guide/GuideManager';
import { box, has, picture, screen, whole } from '../../foundation/layout/pieces';
import { AppConst } from '../../foundation/settings/AppConst';
import { logger } from '../../foundation/tools/logger';
import { StorageEx } from '../../foundation/tools/StorageEx';
import { Thor } from '../../foundation/ui/Thor';
import { LogClickNode } from '../../foundation/widgets/LogClickNode';
import { connectorHelper } from '../../net/connection/connectorHelper';
import { pvpEliteHelper } from '../../pvp/elite/pvpEliteHelper';
import { HVRSDKHelper } from '../../sdk/HVRSDKHelper';
import { ZELASDKHelper } from '../../sdk/ZELASDKHelper';
import { ZELIOSSDKHelper } from '../../sdk/ZELIOSSDKHelper';
import { GameRoot } from './GameRoot';
import loadGame from './loadGamePrefab';

const plotTips = 'public/prefabs/plotTipsPrefab';
const battleLoader = 'battle3dScene/prefabs/battle3dUI/battle3dLoad';
/**
 * A player whose progress still stands at this thread is led from the login straight to the first
 * fight.
 */
const firstThread = 10001;
/** The mask hides the moment in which the home screen is drawn anew. */
const homeMaskSeconds = 0.3;

/** The root of the one scene: its layers, and what shows when the game is loaded, logged in, covered or uncovered. */
export class mainScene extends Thor {
  override onLoad(): void {
    const isPad = ZELIOSSDKHelper.getPhoneType().includes('iPad');
    const policy = isPad || AppConst.isResolutionPolicyShowAll() ? 'showAll' : 'fixedHeight';
    game.screen.setDesignResolution(1280, 720, policy);
    AppMain.Invoke.Loader.reset();
    // The listeners are in place before the loading screen starts its run, so its loadGameSucc
    // can't be missed.
    Event.on(EventKeyEnum.loadGameSucc, this.onLoadGameSucc, this);
    Event.on(EventKeyEnum.login_succ, this.onLoginSucc, this);
    Event.on(EventKeyEnum.switch_main, this.onEventSwitchMain, this);
    Event.on('closeUI://createRolePrefab', this.onCreateRoleClosed, this);
    Event.on('openUIComplete://embattle', this.onEmbattle, this);
    Event.on(EventKeyEnum.battleMain_destroy, this.onStageClosed, this);
    this.setFrameRate();
    // Home, login and role creation are loaded into these layers ahead of time and must not show
    // before their turn.
    for (const name of ['_baseRoot', '_loginRoot', '_createRoleRoot']) this.$ui[name].active = false;
    AppMain.Invoke.Loader.loadSpineSkeleton('spine/uiSpine/clickEffect', this.$ui._sp_clickEffect.$Skeleton);
  }

  override start(): void {
    // Takes away the page's own loading bar. Where the page offers no such function, the call is
    // skipped.
    (globalThis as { hideCustomLoad?: () => void }).hideCustomLoad?.();
    AppMain.Invoke.setCurSceneName('mainScene');
    // A native client gets its login music from the loading chain instead, once the audio bundle
    // is there.
    if (device.kind !== 'native') AppMain.Invoke.AudioMgr.playMusic(connectorHelper.bLogin ? 'home' : 'login');
    Event.emit('mainScene_start');
    const waiting = BattleSceneEndMgr.getWaitMainSceneBackGameType();
    if (!waiting) return;
    // Cleared before it's used, so that the next start of the scene doesn't handle the same battle
    // again.
    BattleSceneEndMgr.setWaitMainSceneBackGameType(null);
    BattleSceneEndMgr.battleEndBackGameType(waiting.mapId, waiting.settlementInfo);
  }

  // ---- the tap ripple

  _onNodeClickEffectTouchStart(): boolean {
    return false;
  }

  _onNodeClickEffectTouchEnd(layer: Node, event: TouchEvent): void {
    const { _sp_clickEffect } = this.$ui;
    // The touch comes in world coordinates, while the ripple is placed in those of its layer.
    const { x, y } = layer.fromWorld(event.point);
    _sp_clickEffect.setPosition(x, y);
    _sp_clickEffect.$Skeleton.setAnimation(0, 'skill0', false);
    if (AppConst.isWebTest() && AppConst.getUrlParamValue('guideCfg') === '1') {
      logger.warn(`-------------点击位置：${Math.trunc(x)},${Math.trunc(y)}`);
    }
  }

  // ---- the road of a login

  /** The formation of the first fight covers the home screen, unless its code is late. */
  private onCreateRoleClosed(): void {
    // onLoginSucc left home at opacity 0 for the creation of the role, so it would stay invisible
    // if no full screen had opened after half a second.
    this.scheduleOnce(() => {
      if (!AppMain.Invoke.Loader.isExistFullScreenUI()) this.showHome();
    }, 0.5);
  }

  private onLoadGameSucc(): void {
    this.$ui._loginRoot.active = true;
  }

  /**
   * Runs after a first login and after a reconnect alike, so each step has to suit a player in the
   * middle of the game. bCreateRole is true when the role exists already. Without a role the
   * creation layer opens over a home screen that is active but invisible; with one, a player still
   * at the first thread goes to the formation and others stay where they are.
   */
  private onLoginSucc(): void {
    const { _baseRoot, _loginBg, _loginRoot, _createRoleRoot } = this.$ui;
    const { AudioMgr, userData, chatData } = AppMain.Invoke;
    HVRSDKHelper.slectServe();
    // Has to be asked before the login layer is switched off below; on a reconnect during play
    // that layer is off already and no farewell shows.
    if (_loginRoot.active) farewell.show(this.node);
    _baseRoot.active = true;
    _loginBg.active = false;
    _loginRoot.active = false;
    // After a reconnect the right music plays already, in a battle the battle's.
    if (!connectorHelper.isReconnected) AudioMgr.playMusic('home');
    const { bCreateRole, threadData } = userData.getUserInfo();
    // The connection ended before that screen heard of the new role, or before it had led on.
    const isJustMade = bCreateRole && _createRoleRoot.active && _createRoleRoot.children.length > 0;
    // On a first login the creation layer is still off, so nothing is cleared. It's on with a
    // screen inside when the role came into being on the server but the answer was lost.
    if (isJustMade) _createRoleRoot.destroyAllChildren();
    _createRoleRoot.active = !bCreateRole;
    // The creation of a role covers it, and it's much to draw.
    if (!bCreateRole) _baseRoot.opacity = 0;
    if (bCreateRole) {
      HVRSDKHelper.changeRole();
      const fights = BattlingDataMgr.isBattlingByScene(BATTLE_SCENE.MAIN);
      // An ordinary reconnect must not pull a player out of another screen into the formation. One
      // who has just made a role is let through even then.
      const isNewHere = isJustMade || !connectorHelper.isReconnected;
      if (isNewHere && threadData?.threadId === firstThread && !fights) {
        CurEmbattleMgr.goMainEmbattle({ threadId: firstThread, id: 2 });
      }
    } else if (AppConst.GP_TEST_PASS && AppConst.PLATFORM_NAME === 'gp-zelmo2') {
      ZELASDKHelper.adjustEventEnterArea();
      ZELASDKHelper.adjustEventFirstPay();
    }
    GuideManager.startServerGuide();
    this.scheduleOnce(() => BattlingDataMgr.startBattlingInterval(), 1);
    chatData.cleanAllChatInfo();
    ReminderProxy.changeAllReminder();
    pvpEliteHelper.checkLoginTip();
    AppMain.Invoke.setDayRefreshTimer();
  }

  // ---- views

  private onEventSwitchMain(command: string): void {
    const switches: Record<string, () => void> = {
      home: () => this.goHome(),
      basePrefab_opacity_0: () => this.coverHome(),
      basePrefab_opacity_255: () => this.uncoverHome(),
      load_battle3d: () => this.loadBattle(),
    };
    // A command that isn't in the table is ignored.
    switches[command]?.();
  }

  private goHome(): void {
    const { Loader } = AppMain.Invoke;
    // Counted before the screens are removed, as the mask and the animation below both depend on
    // it. With nothing on top, home is shown without either.
    const hadScreens = (Loader.getNodeTop()?.children.length ?? 0) > 0;
    if (hadScreens) Wait.delayHide(Wait.show('mainScene.onEventSwitchMain home'), homeMaskSeconds);
    Loader.nodeTopRemoveAllChildren();
    this.showHome();
    if (hadScreens) Event.emit(EventKeyEnum.basePrefab_playAnim);
  }

  private coverHome(): void {
    this.$ui._loginRoot.active = false;
    // The layer stays active, so its components live on unseen. Opacity and renderables are
    // changed together here and restored together in showHome; undoing only one would leave home
    // hidden.
    this.$ui._baseRoot.opacity = 0;
    AppMain.Invoke.Loader.setAllRenderable2dEnable(this.$ui._baseRoot, false);
    Event.emit(EventKeyEnum.hero3d_active, false);
  }

  /** Not while a battle loads: that covers everything, and the stage comes next. */
  private uncoverHome(): void {
    const [loading] = this.$ui._nodeBattle3dLoad.children;
    if (!loading) return this.bringHomeBack();
    // Asked anew when the loader goes, because a full screen may have opened meanwhile; home then
    // stays covered.
    loading.once(NodeEvent.destroyed, () => {
      if (!AppMain.Invoke.Loader.isExistFullScreenUI()) this.bringHomeBack();
    });
  }

  private bringHomeBack(): void {
    Event.emit(EventKeyEnum.UPDATEPLAYERTOTALCOMBAT);
    // The mask goes up before home is drawn again, and the animation starts beneath it.
    Wait.delayHide(Wait.show('mainScene.onEventSwitchMain basePrefab_opacity_255'), homeMaskSeconds);
    this.showHome();
    Event.emit(EventKeyEnum.basePrefab_playAnim);
    Event.emit(EventKeyEnum.hero3d_active, true);
  }

  private showHome(): void {
    this.$ui._baseRoot.opacity = 255;
    AppMain.Invoke.Loader.setAllRenderable2dEnable(this.$ui._baseRoot, true);
  }

  private loadBattle(): void {
    const { _loginRoot, _loginBg, _nodeBattle3dLoad } = this.$ui;
    _loginRoot.active = false;
    _loginBg.active = false;
    const waitId = Wait.show(`loadPrefab('${battleLoader}')`);
    // Used on success and on failure, so the wait screen goes in both cases. A failure also clears
    // the playing battle scene.
    const done = () => Wait.hide(waitId);
    AppMain.Invoke.Loader.loadPrefab(battleLoader, _nodeBattle3dLoad, done, () => {
      done();
      BattleMgr.setPlayingBattleScene(null);
    });
  }

  /** A battle is being prepared: its stage comes over meanwhile. */
  private onEmbattle(): void {
    AppMain.Invoke.Loader.findPrefabNode(plotTips)?.destroy();
    // The formation may have been closed by now, in which case nothing is prepared.
    const screen = AppMain.Invoke.Loader.getNodeTop()?.getChildByName('embattle');
    if (screen) void prepareFight(screen);
  }

  /** Whoever leaves a battle takes its music along to the home screen, unless an end screen is there, which sees to that. */
  private onStageClosed(): void {
    // The music and the end screen are checked after 0.2 seconds rather than at the event, so a
    // screen that opens right after the battle still counts. Home music that plays already isn't
    // started again.
    this.scheduleOnce(() => {
      const { AudioMgr } = AppMain.Invoke;
      if (AudioMgr.musicName !== 'home' && !BattleMgr.isWatched()) AudioMgr.playMusic('home');
    }, 0.2);
  }

  private setFrameRate(): void {
    if (AppConst.isWxGame()) {
      game.frameRate = AppConst.getWxFrameRate();
      return;
    }
    // Text without a leading number gives NaN, which counts as not set, just as 0 does: the middle
    // rate is then stored and used. A stored "30" gives 30 and is left alone.
    const stored = Number.parseInt(StorageEx.getString('gameFrameRate'), 10);
    if (!stored) StorageEx.set('gameFrameRate', FrameRate.mid);
    game.frameRate = stored || FrameRate.mid;
  }
}

/** The layers of the client, the lowest first. */
export default screen(
  mainScene,
  [
    picture('_loginBg', 'ui/bg/gate', { width: 1700, height: 960 }),
    box('_baseRoot', whole),
    box('_createRoleRoot', whole),
    box('_loginRoot', whole),
    box('_nodeTop', whole),
    box('_nodeBattle3dLoad', whole),
    box('_nodeGuide', whole),
    box('_nodeModal', whole),
    loadGame,
    box('_nodeWait', whole),
    box('_nodeToast', whole),
    box('_nodeClickEffect', whole, [box('_sp_clickEffect', { with: has(Skeleton) })]),
  ],
  {
    // Both components sit on the root itself. GameRoot brings the audio sources that the music
    // calls above rely on.
    with: (canvas) => {
      canvas.addComponent(GameRoot);
      canvas.addComponent(LogClickNode).except = ['_nodeClickEffect'];
    },
  },
);
