import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { Viewport3D } from '../../engine/space/Viewport3D';
import { type Tween, tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { numberIn, rowsOf } from '../../foundation/config/Tables';
import { Confirm } from '../../foundation/dialogs/Confirm';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { errorStack } from '../../foundation/errorLog';
import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, picture, screen, text, whole } from '../../foundation/layout/pieces';
import type { Parent } from '../../foundation/loader/LoaderManager';
import { AppConst } from '../../foundation/settings/AppConst';
import { logger } from '../../foundation/tools/logger';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { node2dFollowNode3dRoot } from '../../foundation/widgets/space/node2dFollowNode3dRoot';
import { BattleData } from '../BattleData';
import { BattleInfoMgr } from '../BattleInfoMgr';
import { BattleMgr } from '../BattleMgr';
import { BattleSceneEndMgr } from '../BattleSceneEndMgr';
import { BattleSceneStartMgr } from '../BattleSceneStartMgr';
import { missileModels } from './play/battle3dDaodan';
import { stageLog } from './stageLog';

const scene = 'battle3dScene/prefabs/';
const usualMap = 'battle3dMap_007';
/** Maps that need no sky behind them. */
const closedMaps = ['battle3dMap_005', 'battle3dMap_010'];
const checkSeconds = 0.1;
const notifyLimitSeconds = 10;
const fullBarSeconds = 0.5;
const leastBarSeconds = 0.3;
/** In ms, however slow the frames are. */
const longestLook = 500;

declare global {
  /** Test builds: the map of the next battle by its number; "off" leaves the maps away. */
  var testBattleMap: string | undefined;
}

/** The screen between "start" and the first frame of the battle: it waits for the battle and builds the stage. */
export class battle3dLoad extends Thor {
  uiCanvas!: Node;
  loadProgress = 0;

  private cbWaitNotifyBattle: (() => void) | null = null;
  /** Seconds, on a line that stood. */
  private waited = 0;
  private growing: Tween | null = null;
  private stage: Viewport3D | null = null;

  override start(): void {
    Event.emit(EventKeyEnum.start_battle);
    // The battle was refused before this screen was there.
    if (!BattleMgr.isPlayingBattle()) return void this.node.destroy();
    Event.on(EventKeyEnum.battleMain_destroy, this.onEventDestroy, this);
    const isPvp = BattleMgr.isPvpByScene(BattleMgr.getPlayingBattleScene());
    AppMain.Invoke.AudioMgr.playMusic(isPvp ? 'battlePvp' : 'battle');
    this.uiCanvas = game.root.getChildByName('Canvas')!;
    this.updateUI();
  }

  updateUI(): void {
    if (!this.started) return;
    this.showTip();
    this.setProgress(0);
    void this.loadBattle3d();
  }

  private showTip(): void {
    const level = AppMain.Invoke.userData.getUserInfo()?.level ?? 1;
    const tips = rowsOf(AppMain.Invoke.Config, 'loadingtips')
      .filter((row) => numberIn(row, 'lev') <= level)
      .map((row) => row.tips_desc ?? '');
    if (tips.length) this.$ui._lab.$i18nLabel.init(tips[Math.floor(Math.random() * tips.length)]);
  }

  // --- the stage, piece by piece

  async loadBattle3d(): Promise<void> {
    try {
      await this.build();
    } catch (error) {
      if (this.isValid) this.fail(error);
    }
  }

  private async build(): Promise<void> {
    BattleData.reset();
    stageLog.clear();
    await Promise.all(missileModels.map((path) => AppMain.Invoke.Loader.load('model', path)));
    const map = this.takeTestMap();
    this.addProgress(9);

    await new Promise<void>((resolve) => this.waitNotifyBattle(resolve));
    this.addProgress(1);

    const hud = await this.open(`${scene}battle3dUI/battle3dUI`, 'TopFullScreen');
    AppMain.Invoke.Loader.bringLook(hud);
    if (BattleData.import3dCameraAnimName) await this.open('testScene/prefabs/cfgSkillCameraEvent', hud);
    this.addProgress(10);
    // It's the biggest piece: together with the others it would hold up a frame.
    await new Promise<void>((resolve) => this.scheduleOnce(() => resolve()));

    const { $battle3dRoot } = await this.open(`${scene}battle3dRoot`, stageRoot());
    const { _MainCamera, _NodeMapRoot, _battle3dPlayRoot } = $battle3dRoot.$ui;
    this.stage = Viewport3D.around(_MainCamera);
    this.addProgress(10);

    if (map) await this.open(`$bundleBattle/${scene}battle3dMap/${map}`, _NodeMapRoot);
    this.addProgress(10);

    if (!closedMaps.includes(map)) await $battle3dRoot.showSky(map || usualMap);
    this.addProgress(20);

    const followRoot = hud.find('_node2dFollowNode3dRoot')!;
    const layer = await this.open(`${scene}battle3dUI/node2dFollowNode3dRoot`, followRoot);
    layer.getComponent(node2dFollowNode3dRoot)!.init(_MainCamera, this.uiCanvas);
    this.addProgress(10);

    await this.open(`${scene}battle3dMask`, this.uiCanvas);
    this.addProgress(10);

    const { $battle3dPlay } = await this.open(`${scene}battle3dPlay`, _battle3dPlayRoot);
    BattleSceneEndMgr.preloadEnd(BattleInfoMgr.getCurBattleSceneMapId());
    $battle3dPlay.init(_MainCamera, this.uiCanvas, hud.find('_shipFollowSkillRoot')!);
    this.addProgress(10);

    await new Promise<void>((resolve) => $battle3dPlay.initBattle({}, resolve));
    this.addProgress(10);
  }

  /** Whoever left meanwhile gets no further piece of a stage. */
  private async open(path: string, parent: Parent): Promise<Node> {
    if (!this.isValid) return new Promise(() => {});
    const { prefabNode } = await AppMain.Invoke.Loader.promiseLoadPrefab(path, parent);
    return prefabNode;
  }

  /** "" for no map at all. */
  private takeTestMap(): string {
    const wanted = AppConst.isWebTest() ? globalThis.testBattleMap : undefined;
    if (wanted === 'off') return '';
    globalThis.testBattleMap = undefined;
    return wanted ? `battle3dMap_${wanted}` : usualMap;
  }

  private fail(error: unknown): void {
    logger.error(`progress= ${this.loadProgress}, err->`, errorStack(error));
    TooltipText.i18nShow('5_battleLoadFailed', [], 3);
    BattleMgr.setPlayingBattleScene(null);
    Event.emit(EventKeyEnum.switch_main, 'home');
    Event.emit(EventKeyEnum.battleMain_destroy);
  }

  // --- the battle itself comes from the server

  waitNotifyBattle(callback: () => void): void {
    this.cbWaitNotifyBattle = callback;
    this.schedule(this.checkNotify, checkSeconds);
  }

  private readonly checkNotify = (): void => {
    if (!BattleSceneStartMgr.isNotifyBattle()) return this.checkLimit();
    this.unschedule(this.checkNotify);
    const callback = this.cbWaitNotifyBattle;
    this.cbWaitNotifyBattle = null;
    callback?.();
  };

  /** While the line is away nothing has failed: the battle is asked for again once the player is back. */
  private checkLimit(): void {
    this.waited = AppMain.Invoke.Net.isLogin() ? this.waited + checkSeconds : 0;
    if (this.waited < notifyLimitSeconds) return;
    this.unschedule(this.checkNotify);
    this.cbWaitNotifyBattle = null;
    Confirm.show({
      strTip: '5_notifyBattleTimeout',
      bOneBtn: true,
      isModal: true,
      cbClickR: () => {
        Event.emit(EventKeyEnum.switch_main, 'home');
        Event.emit(EventKeyEnum.battleMain_destroy);
        BattleMgr.setPlayingBattleScene(null);
      },
    });
  }

  // --- the bar

  setProgress(percent: number): void {
    this.loadProgress = percent;
    this.$ui._progressBar.$ProgressBar.progress = percent / 100;
  }

  @isComponentValid
  addProgress(percent: number): void {
    this.loadProgress += percent;
    logger.log(`battle3dLoad progress: ${this.loadProgress}`);
    this.tweenProgress();
  }

  /** The battle starts when the bar has shown that everything is there. */
  private tweenProgress(): void {
    const bar = this.$ui._progressBar.$ProgressBar;
    this.growing?.stop();
    const way = this.loadProgress / 100 - bar.progress;
    if (way <= 0) return;
    this.growing = tween(bar)
      .to(Math.max(leastBarSeconds, way * fullBarSeconds), { progress: Math.min(1, this.loadProgress / 100) })
      .call(() => {
        if (this.loadProgress >= 100) this.startWhenWhole(performance.now() + longestLook);
      })
      .start();
  }

  /** The battle begins with everybody in the picture, unless that is long in coming. */
  private startWhenWhole(latest: number): void {
    if (this.stage?.isWaiting && performance.now() < latest) this.scheduleOnce(() => this.startWhenWhole(latest));
    else this.startBattle();
  }

  startBattle(): void {
    this.growing?.stop();
    Event.emit(EventKeyEnum.battle3dStart);
    this.node.destroy();
  }

  /** Left before there was a stage, which would tell of its end. */
  private onEventDestroy(): void {
    BattleMgr.setPlayingBattleScene(null);
    this.node.destroy();
  }
}

/** The stage lies beneath everything that the canvas shows. */
function stageRoot(): Node {
  const known = game.root.getChildByName('battle3dRoot');
  if (known) return known;
  const root = box('battle3dRoot', whole)();
  game.root.addChild(root, 0);
  return root;
}

/** Over everything: the formation closes and the stage grows behind it. */
export default screen(
  battle3dLoad,
  [
    // The picture comes some frames later, and beneath it lies another screen than the formation.
    fill('night', color.ink, whole),
    picture('ground', 'ui/bg/login', { width: 1700, height: 960 }),
    fill('band', color.ink, { left: 0, right: 0, bottom: 0, height: 132, opacity: 230 }),
    fill('edge', color.line, { left: 0, right: 0, bottom: 132, height: 1 }),
    text('_lab', { size: 20, bottom: 74, width: 1080 }),
    progressBar('_progressBar', { bottom: 48, width: 900, height: 8 }),
  ],
  { blocks: true },
);
