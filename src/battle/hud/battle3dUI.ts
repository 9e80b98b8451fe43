/*
 * Shows a running battle to the player and turns taps into changes of speed, pause, skip or
 * departure. onLoad builds the two sides, then start subscribes to the stage's events, draws the
 * first state and picks the fastest speed the player has. After that the stage drives the display
 * through those events, while the buttons act on BattleData and the current battle. However the
 * interface closes, it passes through leave() once, which records the progress of an unsettled
 * battle and clears the playing scene.
 */
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { assets } from '../../engine/assets/assets';
import { NodeEvent } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { Confirm } from '../../foundation/dialogs/Confirm';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { AppConst } from '../../foundation/settings/AppConst';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { quickEntryPrefab } from '../../home/quickEntry/quickEntryPrefab';
import type { BattleSide } from '../../net/protocol';
import { BattleData } from '../BattleData';
import { BATTLE_PROCESS, BATTLE_SCENE } from '../BattleGNS';
import { BattleInfoMgr } from '../BattleInfoMgr';
import { BattleMgr } from '../BattleMgr';
import { BattleSceneEndMgr } from '../BattleSceneEndMgr';
import { BattleSceneMapIdMgr } from '../BattleSceneMapIdMgr';
import { modeRules } from '../modeRules';
import { modeOfMapId } from '../modes';
import type { PlayBattleInfo } from '../record/PlayBattleInfo';
import { RunningBattles } from '../running/RunningBattles';
import { showCaptain } from '../showCaptain';
import { battleSpine } from '../stage/skeletons/battleSpine';
import type { battleBossHp } from './battleBossHp';
import type { battleHalo } from './battleHalo';
import { bossOf } from './boss';
import { abandonStage, endReplay, settleStage } from './endOfStage';
import { HudSide } from './HudSide';
import { canEverSkip, maySkip, skipLock } from './skipRules';

const folder = 'battle3dScene/prefabs/battle3dUI/';
const banner = 'spine/uiSpine/battleStart';
const pveHub = 'mainScene/prefabs/pvePrefab/pvePrefab';
/**
 * Slowest first: highestSpeed() returns an index into this array, and the button of each entry is
 * named by its index plus one, so the order must match the buttons.
 */
const speeds = [BattleData.timeScale1, BattleData.timeScale2, BattleData.timeScale3];
/** The player's plates end before the round. */
const plate = { width: 470, beside: 90 };
/**
 * The delay given to scheduleOnce after a battle's end, before abandonStage is called.
 */
const longestSettlement = 5;
/** The sum of a skill's damage makes room for a boss's gauge. */
const besideGauge = 130;

/**
 * What the battleTopSpine event carries. cbEnd is called after the effect's node has been
 * destroyed, so it must not rely on that node.
 */
interface TopEffect {
  path: string;
  animName: string;
  loop: boolean;
  cbEnd?: () => void;
}

/** The interface over the stage: who fights, how it stands, and what the player can do meanwhile. */
export class battle3dUI extends Thor {
  private sides!: Record<BattleSide, HudSide>;
  /**
   * Set by leave(). It tells onDestroy that the stage has been left already, so the progress isn't
   * saved and battleMain_destroy isn't sent a second time.
   */
  private hasLeft = false;
  /** The battle is over and its result on its way. */
  private hasEnded = false;

  override onLoad(): void {
    // The sides are made here and not in start, because the event handlers and updateUI use them
    // from the first call on.
    this.sides = { 1: new HudSide(this.$ui, 1), 2: new HudSide(this.$ui, 2) };
    this.node.on(NodeEvent.sizeChanged, this.fitPlates, this);
    this.fitPlates();
  }

  override start(): void {
    Event.on(EventKeyEnum.battle3d_playStartSpine, this.onEventPlayStartSpine, this);
    Event.on(EventKeyEnum.clearBattlefield, this.onEventClear, this);
    Event.on(EventKeyEnum.battleMain_destroy, this.onEventDestroy, this);
    Event.on(EventKeyEnum.motherShip_changeEnergy, this.onEventEnergy, this);
    Event.on(EventKeyEnum.battle_set_round, this.showRound, this);
    Event.on(EventKeyEnum.battle_update_halo, this.setHalo, this);
    Event.on(EventKeyEnum.battle_end, this.onEventBattleEnd, this);
    Event.on(EventKeyEnum.battleShowDamageTotal, this.onEventDamage, this);
    Event.on(EventKeyEnum.updateReinforceCD, this.onEventCoolDown, this);
    Event.on(EventKeyEnum.battleTopSpine, this.onEventTopSpine, this);
    Event.on(EventKeyEnum.newBattleReset, this.onEventNextBattle, this);

    // Fetched ahead and not awaited, so that the banner is more likely to be at hand when
    // battle3d_playStartSpine comes.
    void AppMain.Invoke.Loader.bring('skeleton', banner, this.node);
    this.updateUI();
    this.updateButtons();
    // The battle opens at the fastest speed available. switchSpeed also lifts a pause left from
    // before and sets which speed button shows.
    this.switchSpeed(speeds[this.highestSpeed()]);
    this.initBossHp();
    const part = modeOfMapId(this.mapId)?.hudPart;
    // A mode may bring its own piece of interface; it is loaded only if its prefab exists, and the
    // battle goes on without it otherwise.
    if (part && assets.hasPrefab(part)) AppMain.Invoke.Loader.loadPrefab(part, this.node);
    quickEntryPrefab.openQuickEntryView('battle3dUI', this.node, true);
  }

  /** Whatever closes the interface closes the stage. */
  override onDestroy(): void {
    quickEntryPrefab.closeQuickEntryView('battle3dUI');
    // Two ways lead here. After battleMain_destroy, leave() has run and nothing remains to do. If
    // the node was removed by someone else, the stage still has to be left and told.
    if (this.hasLeft) return;
    this.leave();
    Event.emit(EventKeyEnum.battleMain_destroy);
  }

  // --- what it shows

  private get mapId(): string {
    return BattleInfoMgr.getCurBattleSceneMapId() ?? '';
  }

  @isComponentValid
  updateUI(): void {
    const fight = BattleInfoMgr.getCurBattleData();
    if (!fight) return;
    const isResumed = BattleMgr.getBattleProcess() === BATTLE_PROCESS.backBattleing;
    // A battle that is come back to shows the round it has reached; one that starts, or has no
    // play data, shows 1.
    this.showRound(isResumed ? (BattleInfoMgr.getCurPlayBattleData()?.getCurRound() ?? 1) : 1);
    for (const side of Object.values(this.sides)) side.show(fight);
    const { _playName2, _btnWuzhi } = this.$ui;
    if (!fight.userData2.nickname) {
      // Runs after the sides are drawn, so this name has the last word over what they wrote for an
      // enemy without a nickname.
      showCaptain(_playName2.$i18nLabel);
      BattleInfoMgr.setBattleNameByMapId(_playName2.$i18nLabel, this.mapId);
    }
    _btnWuzhi.active = BattleInfoMgr.getCurBattleScene() === BATTLE_SCENE.PVE_FORT;
  }

  @isComponentValid
  private showRound(round: number): void {
    // Without battle data the current round stands in for the last, so round 3 would read 3/3.
    const last = BattleInfoMgr.getCurBattleData()?.maxRound ?? round;
    this.$ui._labRound.$RichText.string = `${round}<size=20><color=${color.dim}>/${last}</color></size>`;
  }

  @isComponentValid
  setHalo(): void {
    for (const side of Object.values(this.sides)) side.showHalo();
  }

  /** `hasBegun`: no banner comes for which the gauge would have to wait. */
  initBossHp(hasBegun = false): void {
    const { _rootBossHP, _battleDamageTotal } = this.$ui;
    const hasGauge = Boolean(bossOf(BattleInfoMgr.getCurBattleData())?.bars);
    const { $Widget } = _battleDamageTotal;
    // Set on every call, in both directions: a fight with a boss moves the sum 130 to the left,
    // and a following fight without one puts it back to the middle.
    $Widget.place = { ...$Widget.place, centerX: hasGauge ? -besideGauge : 0 };
    // This runs again for each new fight, so the former gauge goes first; otherwise two would lie
    // on each other, or one would stay for a boss that is gone.
    _rootBossHP.destroyAllChildren();
    if (!hasGauge) return;
    AppMain.Invoke.Loader.loadPrefab(`${folder}battleBossHp`, _rootBossHP, (gauge) => {
      if (hasBegun) gauge.getComponent<battleBossHp>('battleBossHp')?.appear();
    });
  }

  private fitPlates(): void {
    // Each plate gets half the width less 90, but at most 470. A node 1000 wide gives 410; from
    // 1120 on the limit holds.
    const width = Math.min(plate.width, this.node.width / 2 - plate.beside);
    this.$ui._plate1.width = width;
    this.$ui._plate2.width = width;
  }

  // --- what the stage tells

  @isComponentValid
  private onEventPlayStartSpine({ cb }: { cb?: () => void }): void {
    AppMain.Invoke.AudioMgr.playSound('battle_start');
    // A battle that is come back to gets the sound but no banner, and no end event follows. The
    // boss's gauge doesn't wait for it, as it counts as having appeared in that process.
    if (BattleMgr.getBattleProcess() === BATTLE_PROCESS.backBattleing) return;
    const { _spineBattleStart } = this.$ui;
    // The banner is hidden first, then the caller goes on, and last the event tells everyone else,
    // among them the boss's gauge.
    const onEnd = () => {
      _spineBattleStart.active = false;
      cb?.();
      Event.emit(EventKeyEnum.battle3d_playStartSpine_end);
    };
    _spineBattleStart.active = true;
    const play = () => {
      // If the animation can't be set there is no entry to complete, so the end is called at once;
      // otherwise whatever waits for the banner would never go on.
      const entry = _spineBattleStart.$Skeleton.setAnimation(0, 'skill0');
      if (entry) entry.onComplete = onEnd;
      else onEnd();
    };
    AppMain.Invoke.Loader.loadSpineSkeleton(banner, _spineBattleStart.$Skeleton, play, onEnd);
  }

  /** Another fight has come to the stage. */
  private onEventNextBattle(): void {
    // The interface is kept for the next fight, so the mark of the last one is taken back; with it
    // set, the quit button would do nothing.
    this.hasEnded = false;
    this.updateUI();
    this.initBossHp(true);
  }

  private onEventClear(): void {
    this.$ui._spineBattleStart.active = false;
  }

  private onEventDestroy(): void {
    // Leaving comes before destroying: hasLeft is then set when onDestroy runs, and the event
    // being handled isn't sent again.
    this.leave();
    this.node.destroy();
  }

  private onEventEnergy({ teamId }: { teamId: number }): void {
    // Any teamId other than 1 goes to the second side.
    this.sides[teamId === 1 ? 1 : 2].showEnergy();
  }

  private onEventCoolDown(): void {
    for (const side of Object.values(this.sides)) side.showCoolDowns();
  }

  private onEventDamage(change: { oldValue: number; newValue: number }): void {
    if (change.oldValue !== change.newValue) this.$ui._battleDamageTotal.$battleDamageTotal.setChange(change);
  }

  /** An effect over the whole screen, gone when it has played. */
  private onEventTopSpine({ path, animName, loop, cbEnd }: TopEffect): void {
    const { _topSpineRoot } = this.$ui;
    _topSpineRoot.active = true;
    const effect = battleSpine.create(battleSpine, _topSpineRoot);
    effect.setData({ spinePath: path });
    effect.playAnimation(animName, loop, null, () => {
      effect.node.destroy();
      // Effects may overlap, so the root stays active as long as it has children and is switched
      // off with the last one.
      _topSpineRoot.active = _topSpineRoot.children.length > 0;
      cbEnd?.();
    });
  }

  private onEventBattleEnd(battle: PlayBattleInfo): void {
    // A replay has no result to wait for, so it ends here without setting hasEnded or starting the
    // timer.
    if (BattleMgr.isPlayVideo()) return endReplay(battle);
    this.hasEnded = true;
    // The result may arrive after the interface has closed. The function passed along lets
    // settleStage ask at that moment whether it is still there, instead of relying on the state of
    // now.
    settleStage(battle, () => this.isValid);
    this.scheduleOnce(() => abandonStage(battle), longestSettlement);
  }

  // --- speed, pause and skip

  /** The highest of the three that the player has. */
  private highestSpeed(): 0 | 1 | 2 {
    // Triple speed is asked first, so it counts even if double speed were locked. The result is an
    // index: 2 stands for timeScale3.
    if (this.has(Feature.tripleSpeed)) return 2;
    return this.has(Feature.doubleSpeed) ? 1 : 0;
  }

  /**
   * A replay has every feature this is asked for, whatever the player has unlocked.
   */
  private has(unlockId: number): boolean {
    return BattleMgr.isPlayVideo() || UnlockManager.getInstance().isUnlockByCfgId(unlockId);
  }

  /** A battle that was paused goes on. */
  switchSpeed(timeScale: number): void {
    const { $ui } = this;
    if (BattleData.bPause) BattleData.resume();
    // Checked means running. The toggle is set here because the battle may have been resumed by a
    // speed button and not by the toggle itself.
    $ui._btnplay.$Toggle.isChecked = true;
    BattleData.setTimeScale(timeScale);
    // Only the button of the current speed shows, and its handler leads to the next one: first,
    // second, third and back to first.
    speeds.forEach((speed, index) => {
      $ui[`_btnSpeed${index + 1}`].active = speed === timeScale;
    });
  }

  _onBtnSpeed1TouchEnd(): void {
    if (this.has(Feature.doubleSpeed)) this.switchSpeed(BattleData.timeScale2);
    else UnlockManager.getInstance().showUnlockTips(Feature.doubleSpeed);
  }

  _onBtnSpeed2TouchEnd(): void {
    if (this.has(Feature.tripleSpeed)) return this.switchSpeed(BattleData.timeScale3);
    // Where the third speed is locked, the tap shows the hint and still goes back to the first
    // speed; otherwise the player could never slow down from the second.
    UnlockManager.getInstance().showUnlockTips(Feature.tripleSpeed);
    this.switchSpeed(BattleData.timeScale1);
  }

  _onBtnSpeed3TouchEnd(): void {
    this.switchSpeed(BattleData.timeScale1);
  }

  _onBtnplayTouchEnd(): void {
    if (this.$ui._btnplay.$Toggle.isChecked) BattleData.resume();
    else BattleData.pause();
  }

  _onBtnSkip1TouchEnd(): void {
    const battle = BattleInfoMgr.getCurPlayBattleInfo();
    // A battle already at its end is left alone, which makes a second tap harmless. maySkip comes
    // last, so it is asked only about a battle that still runs.
    if (!battle || battle.isEnd() || !maySkip(battle.getMapId())) return;
    if (BattleData.bPause) BattleData.resume();
    // Listeners hear of the skip before toEnd() moves the battle to its end, so they still meet it
    // as it was.
    Event.emit(EventKeyEnum.battle_skip);
    battle.toEnd();
  }

  // --- leaving and giving up

  private isPrologue(): boolean {
    // No finished chapter, in the main scene and outside a replay. updateButtons uses it to keep
    // the leave button hidden.
    const [chapter] = AppMain.Invoke.PrincipalLineMgr.GetFinishChapterLev();
    return BattleInfoMgr.getCurBattleScene() === BATTLE_SCENE.MAIN && !chapter && !BattleMgr.isPlayVideo();
  }

  private updateButtons(): void {
    const { _btnLevelBattle, _btnQuit, _btnSkip1, _skipLock, _btnplay } = this.$ui;
    const isReplay = BattleMgr.isPlayVideo();
    // A scene without rules, or no scene at all, counts as one that can't be given up.
    const { canGiveUp = false } = modeRules[BattleInfoMgr.getCurBattleScene() as BATTLE_SCENE] ?? {};
    _btnLevelBattle.active = !isReplay && !this.isPrologue() && this.has(Feature.leaveBattle);
    _btnQuit.active = !isReplay && canGiveUp && this.has(Feature.giveUpBattle);
    _btnSkip1.active = canEverSkip(this.mapId);
    // skipLock gives null when nothing holds the skip back; any other answer shows the lock.
    _skipLock.active = skipLock(this.mapId) !== null;
    _btnplay.active = AppConst.isTestLAN();
  }

  _onBtnQuitTouchEnd(): void {
    // Once the battle is over and its result awaited, there is nothing left to give up.
    if (this.hasEnded) return;
    // The battle stands still while the question is open; the left answer lets it go on, the right
    // one quits it.
    BattleData.pause();
    Confirm.show({
      strTip: '5_battleQuitTips',
      cbClickL: () => BattleData.resume(),
      cbClickR: () => BattleSceneEndMgr.quitCurPlayBattle(),
    });
  }

  /** The battle runs on in server time. */
  _onBtnLevelBattleTouchEnd(): void {
    const { Loader } = AppMain.Invoke;
    const { bPVE } = BattleSceneMapIdMgr.parseMapId(this.mapId);
    // A replay just closes. A battle outside PVE, or one whose hub prefab isn't there, asks for
    // the home screen instead.
    if (BattleMgr.isPlayVideo()) return this.close();
    if (!bPVE || !assets.hasPrefab(pveHub)) return Event.emit(EventKeyEnum.switch_main, 'home');
    // This node is spared because it has to stay until the hub is loaded; its close is the
    // callback of that load, so no gap shows between the two.
    Loader.nodeTopDestroyExcept([this.node]);
    Loader.loadPrefab(pveHub, 'TopFullScreen', () => this.close());
  }

  /** A battle that isn't over runs on from here. */
  private leave(): void {
    // Set first, so that whatever destroys the node from here on finds the leaving done.
    this.hasLeft = true;
    const battle = BattleInfoMgr.getCurPlayBattleInfo();
    // Progress is kept only for a battle that can still go on: not for a replay, and not for one
    // already settled. It is saved before the playing scene is cleared.
    if (battle && !BattleMgr.isPlayVideo() && !battle.isSettlementSucc()) RunningBattles.setCurPlayBattleProgress();
    BattleMgr.setPlayingBattleScene(null);
  }

  // --- more to look at

  _onBtnStatusTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(`${folder}battle3dStatus`, this.node);
  }

  _onBtnWuzhiTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/pveFortressAssault/pveFASkillList', this.node);
  }

  _onImgHalo_1TouchEnd(): void {
    this.explainHalo(this.sides[1].halo);
  }

  _onImgHalo_2TouchEnd(): void {
    this.explainHalo(this.sides[2].halo);
  }

  private explainHalo(selectId: number): void {
    // The halo id is read at the tap and handed over once the prefab is loaded, as the component
    // doesn't exist before.
    AppMain.Invoke.Loader.loadPrefab('battleScene/prefabs/battleHalo', this.node, (node) => {
      node.getComponent<battleHalo>('battleHalo')?.setData({ selectId });
    });
  }
}

/**
 * Adds the class to the engine's table of component names, so that looking it up by this name
 * gives its type.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    battle3dUI: battle3dUI;
  }
}
