import { numberIn, type Tables } from '../../foundation/config/Tables';
import { type AttrMap, addAttributes } from './attributes';

export interface CountedSkill {
  skill_id: number;
  num: number;
}

/**
 * The passive skills that one calculation of a unit counts. Of each skill group only one counts: a later skill of a
 * higher rank takes the place of the one before it.
 */
export class PassiveSkills {
  readonly skillPassiveGroup: Record<string, CountedSkill> = {};
  /** Where the values of each went. */
  private readonly sums = new Map<CountedSkill, AttrMap>();

  constructor(
    private readonly tables: Tables,
    private readonly level: number,
  ) {}

  /**
   * Adds what the skill brings to `sum`, in table units; nothing when its group is counted already. What a skill has
   * brought whose place it takes leaves the sum that it went into.
   */
  getSkillPassiveProperty(skillId: number, sum: AttrMap): void {
    const values = this.calcSkillPassiveLogic(skillId);
    if (!values) return;
    const row = this.tables.get('skill_lev')?.getRowFromColName('skill_id', skillId);
    const group = numberIn(row, 'skill_group_id');
    const num = numberIn(row, 'first');
    const counted = this.skillPassiveGroup[group];
    if (counted && counted.num >= num) return;
    if (counted) addAttributes(this.sums.get(counted)!, this.calcSkillPassiveLogic(counted.skill_id), -1);
    const entry = { skill_id: skillId, num };
    this.skillPassiveGroup[group] = entry;
    this.sums.set(entry, sum);
    addAttributes(sum, values);
  }

  /** Its values at the unit's level; null for a skill that does nothing. Some only do something in battle. */
  private calcSkillPassiveLogic(skillId: number): AttrMap | null {
    const row = this.tables.get('skillPassive')?.getRowFromColName('id', skillId);
    const values = Object.entries(row?.value || {});
    if (!values.length && !Object.keys(row?.talent || {}).length) return null;
    return Object.fromEntries(values.map(([attr, value]) => [attr, amountAt(this.level, value)]));
  }
}

/** A number, or a formula such as "lev*15+300", worked out from left to right without precedence. */
export function amountAt(level: number, value: number | string): number {
  if (typeof value === 'number') return value;
  const operators = value.match(/\W/g) ?? [];
  let amount = 0;
  for (const word of value.split(/\W/)) {
    const number = Number(word);
    amount = word === '' || Number.isNaN(number) ? level : apply(operators.shift(), amount, number);
  }
  return amount;
}

function apply(operator: string | undefined, left: number, right: number): number {
  if (operator === '+') return left + right;
  if (operator === '-') return left - right;
  if (operator === '*') return left * right;
  if (operator === '/') return left / right;
  return left;
}
