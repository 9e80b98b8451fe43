import { sumBy } from 'es-toolkit';
import { toSnakeCase } from '../../data/attributes/attrKeys';
import { chipPowerForWearer, equipPowerForWearer, scoreForUnit, scoreTypeOf, steady } from '../../equipment/powerScore';
import { reachedStep, resonanceKinds } from '../../equipment/resonance/resonance';
import { numberIn, numberOf, rowsOf, type TableRow, type Tables } from '../../foundation/config/Tables';
import type { HeroData } from '../../net/protocol';
import { type Account, AccountBonuses } from './AccountBonuses';
import {
  type AttrMap,
  addAttributes,
  getPropertyAddThousand,
  getServerToClientData,
  isWholeNumber,
  mergeAttrAdded,
} from './attributes';
import { type CountedSkill, PassiveSkills } from './PassiveSkills';

/** The type of passive skills; all others are active. */
export const PASSIVE = 3;
/** Every unit hits for half more at least; only what lies above scores. */
export const BASE_CRIT_RATIO = 15_000;

/** A unit with what is worked out for it. */
export type HeroRecord = HeroData & {
  attr?: AttrMap;
  combat?: number;
  skillPassiveGroup?: Record<string, CountedSkill>;
};

/** A unit in the sync centre counts with the level and step that it has there. */
export const effectiveLevel = ({ syncLevel, level }: Pick<HeroData, 'syncLevel' | 'level'>) => syncLevel || level;
export const effectiveSteps = ({ syncHeroSteps, steps }: Pick<HeroData, 'syncHeroSteps' | 'steps'>) =>
  syncHeroSteps || steps;

/** The skill groups of a unit type; reforms address a skill by its place in this list. */
export function skillGroupsOf(hero: TableRow<'hero'> | null | undefined): number[] {
  if (!hero) return [];
  const list = (column: 'activeSkill' | 'passiveSkill') => hero[column] || [];
  const extra = hero.activeSkill1;
  return [...list('activeSkill'), ...(extra ? [extra] : []), ...list('passiveSkill')];
}

/** Works out attributes and combat power of units, all with the account as it stood when the calculator was made. */
export class HeroCalculator {
  readonly bonuses: AccountBonuses;
  private readonly weights = new Map<number, Map<string, number>>();

  constructor(
    private readonly tables: Tables,
    private readonly account: Account,
  ) {
    this.bonuses = new AccountBonuses(tables, account);
  }

  /** Both results, written into the record. */
  update(hero: HeroRecord): HeroRecord {
    hero.attr = this.getHeroAllAttrAdded(hero);
    hero.combat = this.getHeroAttrCombat(hero);
    return hero;
  }

  /**
   * A multiplier reaches only the amounts gathered before it: the unit's own passives raise its base, equipment and the
   * first bonuses of the account raise those, and the later ones raise everything.
   */
  getHeroAllAttrAdded(hero: HeroRecord): AttrMap {
    const skills = new PassiveSkills(this.tables, effectiveLevel(hero));
    hero.skillPassiveGroup = skills.skillPassiveGroup;
    const job = numberOf(this.tables, 'hero', 'id', hero.id, 'job');

    // All skills are counted before anything is multiplied: a better one may still take the place of one before it.
    const passives = this.getHeroPassiveAdded(hero, skills);
    const worn = this.getHeroEquipAndChipAttr(hero, skills);
    const reforms = this.getReformWearAttrAdded(hero, skills, 1);
    const own = mergeAttrAdded(this.getHeroPropertyAdded(hero), getPropertyAddThousand(passives));
    const first = mergeAttrAdded(own, getPropertyAddThousand(worn), this.bonuses.firstStage(job));
    const all = mergeAttrAdded(
      first,
      this.bonuses.secondStage(),
      this.bonuses.getAtlasGiftAdded(hero.id),
      getPropertyAddThousand(reforms),
    );
    for (const attr in all) if (!all[attr]) delete all[attr];
    return all;
  }

  getHeroAttrCombat(hero: HeroRecord): number {
    const weights = this.weightsOf(hero.id);
    let ofAttributes = 0;
    for (const [attr, value] of Object.entries(hero.attr ?? {})) {
      const points = isWholeNumber(attr) ? value : value * 10_000;
      const weight = weights.get(toSnakeCase(attr)) ?? 0;
      ofAttributes += weight * (attr === 'critRatio' ? points - BASE_CRIT_RATIO : points);
    }
    const ofReforms = sumBy(this.reforms(hero), ({ row }) => scoreForUnit(row, 'score'));
    return Math.floor(
      Math.ceil(steady(ofAttributes)) +
        sumBy(this.equipsOf(hero), (equip) => equipPowerForWearer(this.tables, equip)) +
        sumBy(this.chipsOf(hero), (chip) => chipPowerForWearer(this.tables, chip)) +
        ofReforms +
        this.bonuses.pilotCombat(hero.pilotIdAlias),
    );
  }

  private getHeroPropertyAdded(hero: HeroRecord): AttrMap {
    const grow = this.tables.get('heroGrow')?.getRowFromColName('heroID', hero.id);
    const step = this.tables.get('heroPromotion')?.getRowFromColName('break_lev', effectiveSteps(hero));
    const star = this.tables.get('hero_star')?.getRowFrom2ColName('bid', hero.id, 'star', hero.star);
    const level = effectiveLevel(hero);
    const base: AttrMap = {
      critRatio: numberIn(grow, 'crit_ratio') / 10_000,
      hitRate: numberIn(grow, 'hit_rate') / 10_000,
    };
    for (const [attr, column, growth, promotion] of grownAttributes) {
      const flat = numberIn(grow, column) + numberIn(step, column) + numberIn(star, column);
      const factors = [numberIn(grow, growth), numberIn(step, promotion), numberIn(star, promotion)];
      base[attr] = flat + factors.reduce((product, factor) => (product * factor) / 10_000, level);
    }
    return base;
  }

  // ---- sums in table units

  /** The unit's own skills, each at the level that it has opened. */
  private getHeroPassiveAdded(hero: HeroRecord, skills: PassiveSkills): AttrMap {
    const sum: AttrMap = {};
    for (const group of this.skillGroups(hero)) {
      const skill = this.ownPassive(group, effectiveLevel(hero));
      if (skill) skills.getSkillPassiveProperty(skill.skill_id, sum);
    }
    this.getReformWearAttrAddedSkillUp(hero, skills, sum);
    return sum;
  }

  /** A reform of type 3 lifts one passive skill of the unit by the levels of its group, up to the skill's last one. */
  private getReformWearAttrAddedSkillUp(hero: HeroRecord, skills: PassiveSkills, sum: AttrMap): void {
    for (const { row, level } of this.reforms(hero, 3)) {
      const group = this.skillGroups(hero)[numberIn(row, 'lev_type') - 1];
      if (!group || !this.isPassive(group)) continue;
      const own = numberIn(this.ownPassive(group, effectiveLevel(hero)), 'lev');
      const levels = rowsOf(this.tables, 'skill_lev', 'skill_group_id', group);
      const skill = levels.findLast((one) => one.lev <= own + level);
      if (skill) skills.getSkillPassiveProperty(skill.skill_id, sum);
    }
  }

  private getHeroEquipAndChipAttr(hero: HeroRecord, skills: PassiveSkills): AttrMap {
    const sum: AttrMap = {};
    this.getHeroEquipAdded(hero, skills, sum);
    this.getHeroChipAdded(hero, skills, sum);
    for (const { row } of this.reforms(hero, 2)) {
      if (row) skills.getSkillPassiveProperty(row.skill_id, sum);
    }
    return sum;
  }

  /** With the resonance of all six. */
  private getHeroEquipAdded(hero: HeroRecord, skills: PassiveSkills, sum: AttrMap): void {
    const equips = this.equipsOf(hero);
    for (const { attr, randomAttr, skill = [] } of equips) {
      addAttributes(sum, getServerToClientData(attr));
      addAttributes(sum, getServerToClientData(randomAttr));
      for (const id of skill) skills.getSkillPassiveProperty(id, sum);
    }
    const role = numberOf(this.tables, 'hero', 'id', hero.id, 'job');
    for (const kind of resonanceKinds) {
      addAttributes(sum, reachedStep(this.tables, kind, role, equips)?.attributes);
    }
  }

  private getHeroChipAdded(hero: HeroRecord, skills: PassiveSkills, sum: AttrMap): void {
    for (const { attr, skill = [] } of this.chipsOf(hero)) {
      addAttributes(sum, getServerToClientData(attr));
      for (const id of skill) skills.getSkillPassiveProperty(id, sum);
    }
  }

  private getReformWearAttrAdded(hero: HeroRecord, skills: PassiveSkills, type: number): AttrMap {
    const sum: AttrMap = {};
    for (const { row } of this.reforms(hero, type)) {
      if (row) skills.getSkillPassiveProperty(row.skill_id, sum);
    }
    return sum;
  }

  /** The unit's reform slots whose group the account has raised, with the row of that level. */
  private reforms(hero: HeroRecord, type?: number): { row: TableRow<'reform'> | undefined; level: number }[] {
    const found: { row: TableRow<'reform'> | undefined; level: number }[] = [];
    for (const { reformType, groupId } of Object.values(hero.reformMap ?? {})) {
      const level = (groupId && this.account.reformData?.[groupId]?.level) || 0;
      if (!groupId || !level || (type && reformType !== type)) continue;
      const rows = this.tables.get('reform')?.getRowsFrom2ColName('group', groupId, 'type', reformType) ?? [];
      found.push({ row: rows.find((one) => one.lev === level), level });
    }
    return found;
  }

  private equipsOf(hero: HeroRecord) {
    return Object.keys(hero.wearEquipMap ?? {}).flatMap((idAlias) => this.account.equipMap[idAlias] ?? []);
  }

  private chipsOf(hero: HeroRecord) {
    return Object.keys(hero.wearChipMap ?? {}).flatMap((idAlias) => this.account.chipMap[idAlias] ?? []);
  }

  private skillGroups(hero: HeroRecord): number[] {
    return skillGroupsOf(this.tables.get('hero')?.getRowFromColName('id', hero.id));
  }

  private isPassive(group: number): boolean {
    const row = this.tables.get('skill_lev')?.getRowFromColName('skill_group_id', group);
    return row?.skill_type === PASSIVE;
  }

  /** The highest skill of a passive group that the level has unlocked. */
  private ownPassive(group: number, level: number): TableRow<'skill_lev'> | undefined {
    if (!this.isPassive(group)) return undefined;
    const rows = rowsOf(this.tables, 'skill_lev', 'skill_group_id', group);
    return rows.findLast((row) => row.unlock_lev <= level);
  }

  /** What a point of each attribute is worth to a unit type. */
  private weightsOf(heroId: number): Map<string, number> {
    const scoreType = scoreTypeOf(this.tables, heroId);
    let weights = this.weights.get(scoreType);
    if (!weights) {
      const rows = rowsOf(this.tables, 'attrConfig', 'scoreType', scoreType);
      weights = new Map(rows.map((row) => [row.name, row.scoreCom]));
      this.weights.set(scoreType, weights);
    }
    return weights;
  }
}

/** The attributes that grow with the level: name, column of the flat amounts, columns of the factors. */
const grownAttributes = [
  ['hpMax', 'hp_max', 'hpGrow', 'hpPro'],
  ['atk', 'atk', 'atkGrow', 'atkPro'],
  ['def', 'def', 'defGrow', 'defPro'],
  ['speed', 'speed', 'speedGrow', 'speedPro'],
] as const;
