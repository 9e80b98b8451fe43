import { groupBy, range, uniq } from 'es-toolkit';
import type { Point3 } from '../../engine/space/matrix3d';
import { FormationCfg } from '../../formation/FormationCfg';
import type { BattleResult, BattleSide, BattleSkill, BattleStepKind } from '../../net/protocol';
import { type FightSides, FightState } from './FightState';
import {
  kindOf,
  type PlayedSkill,
  type PlayedStep,
  type PlayedSteps,
  type PlayedTarget,
  playableSteps,
  skillOf,
} from './steps';

/** A fight as the stage plays it. */
interface PlayedFight extends FightSides {
  recordArr: PlayedStep[];
}

/** A step that was read, and the place after it. */
interface ReadStep {
  record: PlayedStep | null;
  next: number;
}

/** Walks through a fight step by step; `FightState` tells how the units stand after each. */
export class PlayBattleData extends FightState {
  private readonly recordArr: PlayedStep[];
  private curRecordIndex = 0;
  private playSkillCount = 0;
  private bEnd = false;
  /** A step that somebody has looked at already: it has changed the units and must not do so again. */
  private peeked: ReadStep | undefined;

  constructor(fight: BattleResult) {
    super(fight);
    this.recordArr = playableSteps(fight.recordArr, (fault) => this.report(`${fault} is passed over`));
  }

  // --- reading

  /** The next step, whose changes the units then have; null at the end. With `peek` it is the next one once more. */
  getNextStepRecord(peek = false): PlayedStep | null {
    const step = this.peeked ?? this.readNext();
    this.peeked = peek ? step : undefined;
    if (!peek) this.curRecordIndex = step.next;
    return step.record;
  }

  /** The step at the reading position; it changes nothing yet. */
  getCurRecord(): PlayedStep | undefined {
    return this.recordArr[this.curRecordIndex];
  }

  getCurRound(): number {
    return this.curRound;
  }

  getCurSkillStep(): number {
    return this.curRecordIndex;
  }

  isEnd(): boolean {
    return this.bEnd;
  }

  toEnd(): void {
    this.bEnd = true;
    this.peeked = undefined;
  }

  getPlaySkillCount(): number {
    return this.playSkillCount;
  }

  /** Goes on until so many skills have been played. Nobody sees them, so the buffs of combos are added here. */
  setPlaySkillCount(count: number): void {
    while (!this.bEnd && this.playSkillCount < count) {
      const skill = skillOf(this.getNextStepRecord() ?? undefined);
      for (const { buffAdd } of skill?.c_comboAddBuff ?? []) this.addBuff(buffAdd);
    }
  }

  // --- the fight as a whole

  getTotalRound(): number {
    return this.sides.round;
  }

  getRecordArr(): PlayedStep[] {
    return this.recordArr;
  }

  getBattleData(): PlayedFight {
    return { ...this.sides, recordArr: this.recordArr };
  }

  getHeroPosition(side: BattleSide, place: number): Point3 {
    return FormationCfg.getHeroPosition(this.getFormationId(side), side, place);
  }

  getHeroScale(side: BattleSide, place: number): number {
    return FormationCfg.getHeroScale(this.getFormationId(side), side, place);
  }

  /** For preloading, in order of appearance: the kinds of all summons, the skills of all units, and the buffs. */
  getSummonHeroIds(): number[] {
    return uniq(
      this.recordArr.flatMap((step) =>
        'summonSkill' in step ? step.summonSkill.heroInfoArr.map(({ heroId }) => heroId) : [],
      ),
    );
  }

  getAllSkillId(): number[] {
    return uniq(this.recordArr.flatMap((step) => ('skill' in step ? step.skill.skillId : [])));
  }

  getAllBuffId(): number[] {
    return uniq(this.recordArr.flatMap((step) => ('buffAdd' in step ? step.buffAdd.buffId : [])));
  }

  // --- questions about a skill

  getDefIdList({ defHeroInfoArr, defIdArr = [] }: Pick<BattleSkill, 'defHeroInfoArr' | 'defIdArr'>): number[] {
    return defHeroInfoArr?.length ? defHeroInfoArr.map(({ id }) => id) : [...defIdArr];
  }

  isAtkEnemy(skill: BattleSkill): boolean {
    const [target] = this.getDefIdList(skill);
    return this.isExsitMecha(target) && this.getHeroTeamIdById(target) !== skill.teamId;
  }

  // --- what steps do

  private readNext(): ReadStep {
    let next = this.curRecordIndex;
    while (!this.bEnd && next < this.recordArr.length) {
      const record = this.recordArr[next++];
      const kind = kindOf(record);
      const apply = this.effects[kind] as (payload: unknown, next: number) => unknown;
      if (apply((record as PlayedSteps)[kind], next) !== false) return { record, next };
    }
    this.bEnd = true;
    return { record: null, next };
  }

  /** What each kind of step does to the units; `next` is the place after it. False passes over the step. */
  private readonly effects: { [Kind in BattleStepKind]: (payload: PlayedSteps[Kind], next: number) => unknown } = {
    round: (round) => this.beginRound(round),
    begin: (_, next) => this.markCombo(next),
    end: () => {},
    skill: (skill, next) => {
      this.playSkillCount++;
      for (const target of skill.defHeroInfoArr) this.strike(target);
      this.setValues(skill);
      splitHits(skill);
      const following = this.recordArr[next];
      const followUp = following && 'skill' in following ? following.skill : undefined;
      skill.bDoubleHitNextSkill = Boolean(followUp?.doubleHit);
      skill.bChaseHitNextSkill = Boolean(followUp?.chaseHit);
    },
    shipSkill: (skill) => {
      this.playSkillCount++;
      this.restShipSkill(skill.id, skill.skillId);
      for (const target of skill.defHeroInfoArr) this.strike(target);
    },
    reinforceSkill: (skill) => {
      this.restRobot(skill.id, skill.skillId);
      for (const target of skill.defHeroInfoArr) this.strike(target);
      splitHits(skill);
    },
    buffAdd: (buff) => (buff.c_isComboAddBuff || !this.knows(buff.id) ? false : this.addBuff(buff)),
    buffRemove: (buff) => this.removeBuff(buff),
    addShield: ({ id, surplusHpShield }) => this.knows(id) && this.setHeroHPShield(id, surplusHpShield),
    addArmor: ({ id, surplusHpArmor }) => this.knows(id) && this.setHeroHPArmor(id, surplusHpArmor),
    curShieldAndArmor: ({ id, surplusHpShield, surplusHpArmor }) => {
      this.setHeroHPShield(id, surplusHpShield);
      this.setHeroHPArmor(id, surplusHpArmor);
    },
    modifyHp: (change) => {
      if (!this.knows(change.id)) return false;
      if (this.setValues(change)) change.c_revive = true;
    },
    modifyPos: ({ id, pos }) => this.knows(id) && this.moveUnit(id, pos),
    changeEnergy: (change) => this.setEnergy(change),
    summonSkill: (summons) => this.knows(summons.id) && this.addSummonMechas(summons),
    summonRemove: (summon) => this.delSummonMecha(summon),
  };

  private strike(target: PlayedTarget): void {
    if (this.setValues(target)) target.c_revive = true;
    for (const share of target.shareDefHeroInfoArr ?? []) this.setValues(share);
  }

  /** Hands the buffs of a combo's single hits to its skill. */
  private markCombo(from: number): void {
    const buffs: Pick<PlayedSteps, 'buffAdd'>[] = [];
    let skill: PlayedSkill | undefined;
    for (const step of this.recordArr.slice(from)) {
      if ('end' in step) break;
      skill = skillOf(step) ?? skill;
      if (!('buffAdd' in step) || !step.buffAdd.hitNum || (step.buffAdd.hitCount ?? 0) <= 1) continue;
      step.buffAdd.c_isComboAddBuff = true;
      buffs.push(step);
    }
    if (skill) skill.c_comboAddBuff = buffs;
  }
}

/** The stage plays a skill with several hits one by one: segment k holds everybody's hit k. */
function splitHits(skill: PlayedSkill): void {
  if (skill.hitNum <= 1) return;
  // Numeric keys: the targets come by rising id.
  const hits = Object.values(groupBy(skill.defHeroInfoArr, ({ id }) => id));
  const count = Math.max(0, ...hits.map(({ length }) => length));
  skill.c_defSegmentArr = range(count).map((index) => hits.flatMap((ofTarget) => ofTarget[index] ?? []));
  skill.defHeroInfoArr = hits.map(([first]) => first);
}
