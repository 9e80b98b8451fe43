import type { Node } from '../../../engine/node/Node';
import type { Skeleton } from '../../../engine/skeleton/Skeleton';
import type { Tween } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import type { Cell, Column, RowOf } from '../../../foundation/config/tableTypes';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { Thor } from '../../../foundation/ui/Thor';
import { BattleData } from '../../BattleData';
import { BattleInfoMgr } from '../../BattleInfoMgr';
import type { FightUnit } from '../../record/FightState';
import { battle3dSpine } from '../skeletons/battle3dSpine';
import { type AskedAnimation, type OnEvent, playAnimation } from '../skeletons/playAnimation';
import { entrance, stageSkeletons } from '../skeletons/stageSkeletons';
import { battleDelay } from '../time/battleTime';
import { CameraFrames } from './CameraFrames';
import { UnitAim } from './UnitAim';
import { UnitBuffs } from './UnitBuffs';
import { UnitEffects } from './UnitEffects';
import { UnitHealth } from './UnitHealth';
import { UnitMoves } from './UnitMoves';
import { UnitShade } from './UnitShade';

type SpineRow = RowOf<'spineAnimetor'>;
type HeroType = 'hero' | 'monster' | 'monster_summon';

/** A frame lasts so long: what ends here holds an animation's first pose. */
const oneFrame = 1 / 30;
const skillTailSeconds = 0.2;
const dieSeconds = 1.2;
const reviveSeconds = 0.6;
const dropSeconds = 0.15;

/**
 * How a unit stands while a buff of such a type holds it; the first that it has counts. The jitter of a pose without one
 * goes on if it runs.
 */
const heldPoses: readonly { type: number; pose: string; gray?: boolean; jitter?: boolean }[] = [
  { type: 2005, pose: 'idle', gray: true },
  { type: 2001, pose: 'idle' },
  { type: 2003, pose: 'damL', jitter: true },
  { type: 2007, pose: 'idle', jitter: true },
  { type: 2006, pose: 'damL' },
  { type: 2008, pose: 'damL' },
];
/** Charges up and hovers while it holds such a buff. */
const hoverer = { spine: '20508', buffType: 40570 };

/** One unit on the stage: its figure, where it stands, what it does, how it dies and comes back. */
export class hero3dPfb extends Thor {
  camera3d: Node | null = null;
  uiCanvas: Node | null = null;
  /** There before anything else is asked of it. */
  heroData!: FightUnit;
  heroType: HeroType = 'hero';
  cbSpineLoadSucc: (() => void) | null = null;
  spineName = '';
  spineScale = 1;
  /** In skeleton units. */
  heroHeight = 150;
  isIdle = false;

  readonly moves = new UnitMoves(this);
  readonly aim = new UnitAim(this);
  readonly shade = new UnitShade(this);
  readonly health = new UnitHealth(this);
  readonly buffs = new UnitBuffs(this);
  readonly effects = new UnitEffects(this);

  private readonly cameraFrames = new CameraFrames(this, 'unit');
  private _bDie = false;
  private lastLoadSpinePath = '';
  private isLoadSpineSkeleton = false;
  private isMissing = false;
  private pendingAnimInfo: AskedAnimation | null = null;
  private pausedPlayAnimInfo: AskedAnimation | null = null;
  private _heroDamPause = false;
  private stillness: Tween | null = null;

  init(
    camera3d: Node,
    uiCanvas: Node,
    heroData: FightUnit,
    surplusHpShield = 0,
    surplusHpArmor = 0,
    heroType: HeroType = 'hero',
  ): void {
    Object.assign(this, { camera3d, uiCanvas, heroData, heroType });
    this.health.take(heroData.hpMax, heroData.hp, surplusHpShield, surplusHpArmor);
    this._bDie = false;
  }

  setSpineLoadSuccCb(callback: () => void): void {
    this.cbSpineLoadSucc = callback;
  }

  override start(): void {
    Event.on(EventKeyEnum.battle_resume, this.playPaused, this);
    const reader = BattleInfoMgr.getCurPlayBattleData();
    if (reader) this.health.follow(reader);
    this.updateUI();
    // Fallen before anybody watched.
    if (!reader?.isDieMecha(this.heroData.id)) return;
    this._bDie = true;
    this.health.setHeadBarActive(false);
    this.shade.setOpacity(0);
  }

  override onDestroy(): void {
    this.health.free();
  }

  updateUI(): void {
    if (!this.started || !this.heroData) return;
    this.resetSpineName();
    this.initSpineScale();
    this.health.showBar();
    this.$ui._spine.active = false;
    this.loadSpineSkeleton();
  }

  // --- the skeleton

  get skeleton(): Skeleton {
    return this.$ui._spine.$Skeleton;
  }

  getSpineName(): string {
    return this.spineName;
  }

  resetSpineName(): string {
    this.spineName = '';
    if (this.isValid && this.heroData) {
      const { Config } = AppMain.Invoke;
      const { heroId } = this.heroData;
      this.spineName =
        (this.heroType === 'hero'
          ? Config.getRowAttr('hero', 'id', heroId, 'spineBones')
          : Config.getRowAttr('monster', 'bid', heroId, 'spine')) ?? '';
    }
    return this.spineName;
  }

  getSpineScale(): number {
    return this.spineScale;
  }

  initSpineScale(): number {
    const scale = this.rowAttr('model_scale') || 1;
    this.$ui._showSpine.setScale(this.mirror * scale, scale, scale);
    this.spineScale = scale;
    return scale;
  }

  getHeroHeight(): number {
    return this.heroHeight;
  }

  /** Side 2 looks the other way. */
  get mirror(): 1 | -1 {
    return this.heroData?.teamId === 2 ? -1 : 1;
  }

  /** A cell that units and monsters both have. */
  rowAttr(column: 'model_scale' | 'race'): number | null {
    const { Config } = AppMain.Invoke;
    const { heroId } = this.heroData;
    if (this.heroType === 'hero') return Config.getRowAttr('hero', 'id', heroId, column, true);
    return Config.getRowAttr('monster', 'bid', heroId, column, true);
  }

  /** An enemy's family; machines belong to camps instead. */
  get family(): string {
    const { heroId } = this.heroData;
    return this.heroType === 'hero' ? '' : (AppMain.Invoke.Config.getRowAttr('monster', 'bid', heroId, 'family') ?? '');
  }

  /** A place or a size that its skeleton's row tells. */
  spineAttr<C extends Column<SpineRow>>(column: C): Cell<SpineRow, C> | null {
    return AppMain.Invoke.Config.getRowAttr('spineAnimetor', 'id', this.spineName, column, true);
  }

  loadSpineSkeleton(): void {
    if (!this.isValid || !this.heroData) return;
    this.heroHeight = (this.spineAttr('model_height') ?? 150) * this.spineScale;
    const [x, y] = this.spineAttr('hit_pos') ?? [0, 100];
    const { _nodeHit, _nodeHit_B, _nodeHp } = this.$ui;
    const scale = this.spineScale;
    for (const node of [_nodeHit, _nodeHit_B, _nodeHp]) node.setPosition(x * scale * this.mirror, y * scale, 0);
    const path = `$bundleBattle/spine/heroSpine/${this.spineName}`;
    if (path === this.lastLoadSpinePath) {
      this.cbSpineLoadSucc?.();
      return;
    }
    void stageSkeletons.load(path).then((asset) => {
      if (!this.isValid) return;
      this.isMissing = !asset;
      if (asset) {
        this.skeleton.skeletonData = asset;
        this.lastLoadSpinePath = path;
        this.isLoadSpineSkeleton = true;
        this.$ui._spine.active = true;
        this.shade.takeLight();
      }
      const asked = this.pendingAnimInfo;
      this.pendingAnimInfo = null;
      if (asked) this.play(asked);
      else this.playAnimationIdle();
      this.cbSpineLoadSucc?.();
    });
  }

  // --- animations

  /** Plays an animation; one that a pause or a skeleton on its way holds up plays afterwards. */
  playAnimation(animName: string, loop = false, cbEvent?: OnEvent | null, cbEnd?: (() => void) | null): void {
    this.play({ animName, loop, cbEvent, cbEnd });
  }

  private play(asked: AskedAnimation): void {
    const { animName, loop, cbEvent, cbEnd } = asked;
    if (animName !== 'idle') {
      this.isIdle = false;
      this.gray = false;
    }
    if (BattleData.bPause) this.pausedPlayAnimInfo = asked;
    else if (this.isMissing) cbEnd?.();
    else if (!this.isLoadSpineSkeleton) this.pendingAnimInfo = asked;
    else {
      const { skeleton } = this;
      this.keepStill();
      skeleton.clearTrack(this.aim.boneRotateTrack);
      this.cameraFrames.play(skeleton, animName, loop, cbEvent, () => this.endAnimation(cbEnd));
      this.shade.checkBuffType46301();
    }
  }

  private endAnimation(cbEnd?: (() => void) | null): void {
    this.aim.resetMuzzle();
    if (this.aim.getRotateBoneName()) this.aim.playBoneRotateToSrc(0.1, () => cbEnd?.());
    else cbEnd?.();
  }

  private playPaused(): void {
    const asked = this.pausedPlayAnimInfo;
    this.pausedPlayAnimInfo = null;
    if (asked) this.play(asked);
  }

  /** How it stands when it does nothing: some buffs hold it in a pose. */
  playAnimationIdle(): void {
    if (this._bDie) return;
    this.isIdle = true;
    const types = this.buffs.types();
    if (this.spineName === hoverer.spine && types.has(hoverer.buffType)) {
      this.playAnimation('idle', false, null, () =>
        this.playAnimation('xuli', false, null, () => this.playAnimation('idle2', true)),
      );
      return;
    }
    const held = heldPoses.find(({ type }) => types.has(type));
    if (!held) {
      this.moves.stopBuffShake();
      this.playAnimation('idle', true);
      this.isIdle = true;
      return;
    }
    if (held.gray) this.gray = true;
    if (held.jitter) this.moves.startBuffShake();
    this.hold(held.pose);
  }

  /** Shows the first frame of an animation and keeps it. */
  private hold(pose: string): void {
    const entry = this.isLoadSpineSkeleton ? playAnimation(this.skeleton, pose, false) : null;
    if (entry) entry.animationEnd = oneFrame;
  }

  /** Plays a skill and goes back to idle; `cbDone` follows a moment later. */
  playMechaSkill(animName: string, cbEvent: OnEvent, cbDone: () => void): void {
    this.playAnimation(animName, false, cbEvent, () => {
      this.playAnimationIdle();
      this.scheduleOnce(cbDone, skillTailSeconds);
    });
  }

  playHitAnim(isHard: boolean): void {
    this.shade.flash();
    this.moves.recoil(isHard);
    if (!this._bDie) this.playAnimation(isHard ? 'damH' : 'damL', false, null, () => this.playAnimationIdle());
  }

  /** Stands before another unit and takes a part of what strikes it. */
  playShareAnim(): void {
    if (this._bDie) return;
    this.playAnimation('shield', false, null, () => this.playAnimation('share', true));
  }

  /** The pose of the winners. */
  playVictory(): void {
    if (!this._bDie) this.playAnimation('xuli', false, null, () => this.playAnimationIdle());
  }

  /** Keeps the figure as it is for a moment: what strikes or is struck feels heavy. */
  playDamPause(seconds: number): void {
    this._heroDamPause = true;
    this.keepStill();
    this.stillness?.stop();
    this.stillness = battleDelay(this.node, seconds, () => {
      this._heroDamPause = false;
      this.keepStill();
    });
  }

  /** The figure stands still exactly while a hit holds it. */
  keepStill(): void {
    this.skeleton.paused = this._heroDamPause;
  }

  // --- it comes, goes and comes back

  /** Drops in from above; the effects hide the moment in which it appears. */
  playStart(callback: () => void): void {
    this.node.active = true;
    const { _addSpineB, _addSpineT, _spine } = this.$ui;
    for (const [layer, spinePath] of [
      [_addSpineB, entrance.behind],
      [_addSpineT, entrance.before],
    ] as const) {
      const effect = battle3dSpine.create(battle3dSpine, layer);
      effect.setData({ spinePath });
      effect.playAndGo('skill0');
    }
    _spine.active = false;
    this.health.setHeadBarActive(false);
    // The effects belong to layers that go with the bar.
    _addSpineB.active = true;
    _addSpineT.active = true;
    battleDelay(this.node, dropSeconds, () => {
      _spine.active = true;
      this.health.setHeadBarActive(true);
      callback();
    });
  }

  isDie(): boolean {
    return this._bDie;
  }

  /** Brings what is shown in line with the fight, and lets the unit die or come back for it. */
  checkMechaDie(callback: () => void): void {
    const reader = BattleInfoMgr.getCurPlayBattleData();
    if (!reader || !this.heroData) {
      callback();
      return;
    }
    const { id } = this.heroData;
    this.health.follow(reader);
    const isDead = reader.isDieMecha(id);
    const wasDead = this._bDie;
    this._bDie = isDead;
    if (isDead === wasDead) {
      callback();
      return;
    }
    if (isDead) this.playDie(callback);
    else {
      this.playRevive(() => {
        this.health.addHp({ hp: reader.getHeroSurplusHp(id), bHpCache: true });
        callback();
      });
    }
    Event.emit(EventKeyEnum.battle_hero_die_change, id, isDead);
  }

  playDie(callback: () => void): void {
    if (this.heroData.c_followSummoner) {
      this.shade.setOpacity(0);
      callback();
      return;
    }
    this.health.setHeadBarActive(false);
    this.playAnimation('die');
    this.playDieBoom();
    battleDelay(this.node, dieSeconds, () => {
      this.shade.setOpacity(0);
      callback();
    });
  }

  playDieBoom(): void {
    const { _spineBoom } = this.$ui;
    _spineBoom.active = true;
    _spineBoom.$battle3dSpine.playAnimation('skill0', false, null, () => {
      _spineBoom.active = false;
    });
  }

  playRevive(callback: () => void): void {
    const { _rootNotSpine, _spineRevive } = this.$ui;
    this.node.active = true;
    this.node.opacity = 255;
    this.shade.setSpines('#ffffff', 0);
    this.health.setHeadBarActive(false);
    _rootNotSpine.opacity = 0;
    _spineRevive.active = true;
    _spineRevive.$Skeleton.alpha = 255;
    _spineRevive.$battle3dSpine.playAnimation('skill0', false, null, () => {
      _spineRevive.active = false;
    });
    battleDelay(this.node, reviveSeconds, () => {
      _rootNotSpine.opacity = 255;
      this.shade.setSpines('#ffffff', 255);
      this.playAnimationIdle();
      this.health.setHeadBarActive(true);
      this.buffs.delAllBuff();
      callback();
    });
  }

  set gray(on: boolean) {
    this.$ui._spine.$battleSpineGray.gray = on;
  }
}

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    hero3dPfb: hero3dPfb;
  }
}
