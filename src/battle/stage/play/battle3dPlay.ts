import type { Node } from '../../../engine/node/Node';
import type { Tween } from '../../../engine/time/Tween';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { AppConst } from '../../../foundation/settings/AppConst';
import { logger } from '../../../foundation/tools/logger';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';
import { BattleData } from '../../BattleData';
import { BATTLE_PROCESS } from '../../BattleGNS';
import { BattleInfoMgr, isFortPreview, type PreloadEntry } from '../../BattleInfoMgr';
import { BattleMgr } from '../../BattleMgr';
import { FortressWaves } from '../../modes/FortressWaves';
import { ParseBattleData } from '../../record/ParseBattleData';
import type { PlayBattleData } from '../../record/PlayBattleData';
import { kindOf, type PlayedSkill, type PlayedStep, skillOf, targetsOf } from '../../record/steps';
import { bringEnd, bringPictures } from '../bringPictures';
import { CameraMan } from '../camera/CameraMan';
import type { SwitchBanner } from '../cutIns/battleAnimWitch';
import { entrance, stageSkeletons } from '../skeletons/stageSkeletons';
import { stageLog } from '../stageLog';
import { battleDelay } from '../time/battleTime';
import { Aimer } from './Aimer';
import { Cast } from './Cast';
import { HitPlayer } from './HitPlayer';
import { MissilePlayer } from './MissilePlayer';
import { playMechaEnterByTeamId, playOpening } from './opening';
import { OtherSteps } from './otherSteps';
import { RobotSkill } from './RobotSkill';
import { ShipSkill } from './ShipSkill';
import { SkillEvents } from './SkillEvents';
import type { SkillPlay } from './SkillPlay';
import { Spotlight } from './Spotlight';
import { StageEffects } from './StageEffects';
import { skillShow } from './skillRows';
import { UnitSkill } from './UnitSkill';

const preloadEvery = 0.03;
const victoryBetween = 0.1;
const skipHomeSeconds = 0.2;
const shiftSeconds = 0.3;
/** Nothing on the stage takes so long. */
const patience = 20;
/** Steps that aren't part of what a skill has caused. */
const ownTurn = new Set(['skill', 'shipSkill', 'reinforceSkill', 'round', 'begin', 'end']);
const mostFollowers = 200;

/**
 * Plays a fight on the stage: one step of its record after the other, the next one when the last has been shown. Nothing is
 * decided here; the record has every number, death and move.
 */
export class battle3dPlay extends Thor {
  camera3d!: Node;
  uiCanvas!: Node;
  shipFollowSkillRoot!: Node;

  cast!: Cast;
  camera!: CameraMan;
  effects!: StageEffects;
  hits!: HitPlayer;
  missiles!: MissilePlayer;
  events!: SkillEvents;
  spotlight!: Spotlight;
  aimer!: Aimer;
  /** The skill that is being shown. */
  performance: SkillPlay | null = null;

  private readonly others = new OtherSteps(this);
  /** Counts the steps: one that was cut short ends nothing any more. */
  private turn = 0;
  private isStepping = false;
  private hasEndedAtOnce = false;
  private waitsForResume = false;
  private hasTold = false;
  private limit: Tween | null = null;
  /** Combo buffs that have been shown. */
  private readonly shownCombo = new Set<object>();
  /** What will be needed. */
  private preloadResList: PreloadEntry[] = [];

  override start(): void {
    Event.on(EventKeyEnum.battle3dStart, this.onEventBattleStart, this);
    Event.on(EventKeyEnum.fortChallenge, this.onEventFortChallenge, this);
    Event.on(EventKeyEnum.virNextBattle, () => this.goOn(null), this);
    Event.on(EventKeyEnum.clearBattlefield, this.clearBattlefield, this);
    Event.on(EventKeyEnum.battle_resume, this.onEventBattleResume, this);
    Event.on(EventKeyEnum.battle_skip, this.onEventSkip, this);
  }

  override update(): void {
    this.aimer?.update();
  }

  // --- building

  init(camera3d: Node, uiCanvas: Node, shipFollowSkillRoot: Node): void {
    Object.assign(this, { camera3d, uiCanvas, shipFollowSkillRoot });
    const { _mechaRoot, _areaAtkRoot, _areaHitRoot, _areaBuffRoot, _contentMissile } = this.$ui;
    this.cast = new Cast(_mechaRoot, camera3d, uiCanvas);
    this.camera = new CameraMan(camera3d, camera3d.parent!.getChildByName('_horizon'));
    this.effects = new StageEffects(this.cast, camera3d, { _areaAtkRoot, _areaHitRoot, _areaBuffRoot });
    this.hits = new HitPlayer(this, this.cast, this.effects);
    this.missiles = new MissilePlayer(_contentMissile, this.cast, this.hits);
    this.events = new SkillEvents(this.cast, this.camera);
    this.spotlight = new Spotlight(this.node, this.cast);
    this.aimer = new Aimer(this.cast);
  }

  /** Calls back once everybody stands there. */
  initBattle(_options: object, onReady: () => void): void {
    const reader = BattleInfoMgr.getCurPlayBattleData();
    if (!reader) {
      stageLog.error('there is no battle to build');
      onReady();
      return;
    }
    this.hasTold = false;
    this.preloadRes(reader);
    const nextFrame = () => new Promise<void>((resolve) => this.scheduleOnce(() => resolve()));
    const effects = Object.values(entrance).map((path) => stageSkeletons.load(path));
    void Promise.all([this.cast.build(reader, nextFrame), ...effects]).then(() => {
      if (!this.isValid) return;
      if (this.isResumed) this.showHeldBuffs(reader);
      onReady();
    });
  }

  private get isResumed(): boolean {
    return BattleMgr.getBattleProcess() === BATTLE_PROCESS.backBattleing;
  }

  /** A few at a time, so that neither they nor the first use of an effect holds up the stage. */
  private preloadRes(reader: PlayBattleData): void {
    bringPictures(this.node, reader);
    this.preloadResList = BattleInfoMgr.getBattlePreloadList() ?? [];
    this.preloadSome();
    this.schedule(this.preloadSome, preloadEvery);
  }

  private readonly preloadSome = (): void => {
    const next = this.preloadResList.shift();
    if (next) return BattleInfoMgr.preloadBattleRes(next);
    this.unschedule(this.preloadSome);
    BattleInfoMgr.preloadSummon(() => {});
    bringEnd(this.node);
  };

  /** For a battle that went on while nobody watched. */
  private showHeldBuffs(reader: PlayBattleData): void {
    for (const side of [1, 2] as const) {
      for (const { buffId, uniqueId } of reader.getAreaBuffIdListByTeamId(side)) {
        this.effects.playAreaBuffEffect(side, buffId, uniqueId, false);
      }
    }
    for (const { heroData, buffs } of this.cast.units()) {
      buffs.updateBuffList();
      for (const buff of reader.getBuffIdListById(heroData.id)) buffs.playBuffLoopEffect(buff.buffId, buff.uniqueId);
    }
  }

  // --- the opening

  @isComponentValid
  onEventBattleStart(): void {
    const info = BattleInfoMgr.getCurPlayBattleInfo();
    if (AppConst.isWebTest()) logger.log(`battle ${info?.getCurBattleData()?.uuid}`);
    if (this.isResumed) {
      this.playBattle();
      return;
    }
    const isPreview = info && isFortPreview(info.getBattleInfo());
    if (isPreview) FortressWaves.fortChallenge();
    playOpening(this, () => {
      Event.emit('guide_battle_start');
      if (!isPreview) this.playStartSpine(() => this.playBattle());
    });
  }

  /** The interface shows the banner and calls back when it has gone. */
  private playStartSpine(cb: () => void): void {
    Event.emit(EventKeyEnum.battle3d_playStartSpine, { cb });
  }

  // --- one step after the other

  /** Shows the next step. One that takes no time is followed by the next in the same frame. */
  playBattle(): void {
    if (this.isStepping) {
      this.hasEndedAtOnce = true;
      return;
    }
    this.isStepping = true;
    do {
      this.hasEndedAtOnce = false;
      this.playStep();
    } while (this.hasEndedAtOnce);
    this.isStepping = false;
  }

  private playStep(): void {
    const info = BattleInfoMgr.getCurPlayBattleInfo();
    const reader = info?.getCurPlayBattleData();
    this.performance = null;
    this.aimer.stop();
    if (!info || !reader || this.hasTold) return;
    if (BattleData.bPause) {
      this.waitsForResume = true;
      return;
    }
    const step = reader.getNextStepRecord();
    if (!step) {
      this.endFight();
      return;
    }
    const turn = ++this.turn;
    const done = () => {
      if (turn !== this.turn || !this.isValid) return;
      this.turn++;
      this.limit?.stop();
      this.playBattleNext(step);
    };
    this.limit = battleDelay(this.node, patience, () => {
      stageLog.error(`${kindOf(step)} ${JSON.stringify(skillOf(step)?.skillId ?? '')} never ended`);
      done();
    });
    this.perform(step, done);
  }

  private perform(step: PlayedStep, done: () => void): void {
    if ('skill' in step) this.playHeroSkill(step.skill, done);
    else if ('shipSkill' in step) this.playShipSkill(step.shipSkill, done);
    else if ('reinforceSkill' in step) this.playReinforceSkill(step.reinforceSkill, done);
    else if ('summonSkill' in step) this.addSummonHeros(step.summonSkill.heroInfoArr, done);
    else {
      this.playBuffAndOther(step);
      done();
    }
  }

  private playBuffAndOther(step: PlayedStep): void {
    logger.log(`--playBuffAndOther index:${BattleInfoMgr.getCurPlayBattleData()?.getCurSkillStep()}`);
    this.others.playBuffAndOther(step);
  }

  /** Before the next step the dead fall, and whoever stood before others steps back. */
  private playBattleNext(step: PlayedStep): void {
    const turn = this.turn;
    this.checkAllMechaDie(() => {
      if (turn !== this.turn) return;
      const payload = skillOf(step);
      if (payload) this.playBackShareDefHero(payload);
      this.playBattle();
    });
  }

  private checkAllMechaDie(done: () => void): void {
    const units = this.cast.units();
    let open = units.length;
    if (!open) done();
    for (const unit of units) {
      unit.checkMechaDie(() => {
        if (--open === 0) done();
      });
    }
    for (const side of [1, 2] as const) {
      if (this.cast.unitsOf(side).every((unit) => unit.isDie())) this.effects.fadeAreaBuffs(side);
    }
  }

  private playBackShareDefHero(payload: PlayedSkill): void {
    for (const { id } of targetsOf(payload).flatMap(({ shareDefHeroInfoArr }) => shareDefHeroInfoArr ?? [])) {
      this.cast.getHero(id)?.playAnimationIdle();
    }
  }

  // --- skills

  playHeroSkill(payload: PlayedSkill, done: () => void): void {
    const row = skillShow(payload.skillId);
    const unit = this.cast.getHero(payload.id);
    if (!row || !unit) done();
    else this.begin(new UnitSkill(unit, this, payload, row, done));
  }

  playReinforceSkill(payload: PlayedSkill, done: () => void): void {
    const row = skillShow(payload.skillId);
    const robot = this.cast.getReinforceHero(payload.id);
    Event.emit(EventKeyEnum.updateReinforceCD);
    if (!row || !robot) done();
    else this.begin(new RobotSkill(robot, this, payload, row, done));
  }

  playShipSkill(payload: PlayedSkill, done: () => void): void {
    const row = skillShow(ParseBattleData.getShipSkillReleaserSkillId(payload));
    const side = ParseBattleData.getShipSkillReleaserTeamId(payload);
    if (!row) done();
    else this.begin(new ShipSkill(this.cast.getShip(side), side, this, payload, row, done));
  }

  private begin(skill: SkillPlay): void {
    this.performance = skill;
    this.shownCombo.clear();
    skill.play();
  }

  private addSummonHeros(heroInfoArr: readonly { id: number }[], done: () => void): void {
    const reader = BattleInfoMgr.getCurPlayBattleData()!;
    let open = heroInfoArr.length;
    const next = () => {
      if (--open === 0) done();
    };
    if (!open) done();
    for (const { id } of heroInfoArr) {
      const heroData = reader.getHeroData(id);
      if (!heroData) next();
      else void this.cast.addUnit(reader, heroData).then(() => this.cast.getHero(id)?.playStart(next) ?? next());
    }
  }

  // --- what a skill has caused

  /** Shows with its last hit what would otherwise follow its animation. */
  hitEndPlayBuff(): void {
    const reader = BattleInfoMgr.getCurPlayBattleData();
    for (let i = 0; i < mostFollowers; i++) {
      const next = reader?.getCurRecord();
      if (!next || ownTurn.has(kindOf(next)) || reader!.isEnd()) return;
      const step = reader!.getNextStepRecord();
      if (!step) return;
      if ('summonSkill' in step) this.addSummonHeros(step.summonSkill.heroInfoArr, () => {});
      else this.playBuffAndOther(step);
    }
  }

  /** Moves units ahead of their steps; the steps then find them there. */
  advancePlayModifyPos(): void {
    const reader = BattleInfoMgr.getCurPlayBattleData();
    const from = reader?.getCurSkillStep() ?? 0;
    for (const step of reader?.getRecordArr().slice(from, from + mostFollowers) ?? []) {
      if (ownTurn.has(kindOf(step))) return;
      if (!('modifyPos' in step)) continue;
      const unit = this.cast.getHero(step.modifyPos.id);
      if (unit) this.cast.moveToPlace(unit, shiftSeconds, step.modifyPos.pos);
    }
  }

  /** The buffs that come with one hit of a combo; without a hit all that haven't come yet. */
  comboPlayBuff({ c_comboAddBuff = [] }: PlayedSkill, hit?: number): void {
    for (const { buffAdd } of c_comboAddBuff) {
      if (this.shownCombo.has(buffAdd) || (hit !== undefined && buffAdd.hitNum !== hit + 1)) continue;
      this.shownCombo.add(buffAdd);
      BattleInfoMgr.getCurPlayBattleData()?.addBuff(buffAdd);
      this.others.addBuff(buffAdd);
    }
  }

  // --- the end

  /** A battle of several teams goes on with the next fight. */
  private endFight(): void {
    const info = BattleInfoMgr.getCurPlayBattleInfo()!;
    if (!info.toNextBattle()) {
      this.endBattle();
      return;
    }
    this.goOn({ type: 2, value: info.getCurBattleIndex() + 1 });
  }

  /** The interface settles the battle, or the fortress sends its next wave; meanwhile the winners enjoy it. */
  private endBattle(): void {
    if (this.hasTold) return;
    this.hasTold = true;
    const info = BattleInfoMgr.getCurPlayBattleInfo()!;
    this.cast.unitsOf(info.getWinTeamId()).forEach((unit, k) => {
      battleDelay(this.node, k * victoryBetween, () => unit.playVictory());
    });
    if (BattleInfoMgr.isExistFortNextWave()) FortressWaves.fortChallenge();
    else Event.emit(EventKeyEnum.battle_end, info);
  }

  /** The rest of the battle isn't shown: everybody stands, or lies, as it ends. */
  private onEventSkip(): void {
    const reader = BattleInfoMgr.getCurPlayBattleData();
    if (!reader || this.hasTold) return;
    this.cutShort();
    while (reader.getNextStepRecord());
    this.camera.goHome(skipHomeSeconds);
    // Some have changed places since.
    for (const unit of this.cast.units()) this.cast.moveToPlace(unit, skipHomeSeconds);
    this.checkAllMechaDie(() => {});
    // Whoever skips marks the battle as over in the same moment.
    this.scheduleOnce(() => this.endBattle());
  }

  private cutShort(): void {
    this.turn++;
    this.limit?.stop();
    this.performance = null;
    this.missiles.clear();
    this.spotlight.fadeInOtherHero(skipHomeSeconds);
    for (const unit of this.cast.units()) {
      unit.playAnimationIdle();
      this.cast.moveToPlace(unit, skipHomeSeconds);
    }
  }

  // --- another battle on the same stage

  @isComponentValid
  clearBattlefield(): void {
    this.turn++;
    this.limit?.stop();
    this.performance = null;
    this.cast.clear();
    this.effects.clear();
    this.missiles.clear();
  }

  @isComponentValid
  onEventFortChallenge(): void {
    this.goOn(this.hasTold ? { type: 1, value: BattleInfoMgr.getFortWave() } : null);
  }

  /** To the battle that has come, or to the next fight; a banner may tell which one it is. */
  private goOn(banner: SwitchBanner | null): void {
    this.clearBattlefield();
    Event.emit(EventKeyEnum.newBattleReset);
    Event.emit(EventKeyEnum.battle_update_halo);
    if (banner) Event.emit(EventKeyEnum.battleSwitch, { ...banner, cb: () => this.buildNext() });
    else this.buildNext();
  }

  /** Without the ships' flight and the camera's turn. */
  private buildNext(): void {
    // Skipped while the banner showed.
    if (BattleInfoMgr.getCurPlayBattleInfo()?.isEnd()) return;
    this.cast.isShown = false;
    this.initBattle({}, () => {
      let open = 2;
      this.cast.takeAway();
      this.cast.isShown = true;
      for (const side of [1, 2] as const) {
        playMechaEnterByTeamId(this, side, 0.1, () => {
          if (--open === 0) this.playBattle();
        });
      }
    });
  }

  @isComponentValid
  onEventBattleResume(): void {
    if (!this.waitsForResume) return;
    this.waitsForResume = false;
    this.playBattle();
  }
}

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    battle3dPlay: battle3dPlay;
  }
}
