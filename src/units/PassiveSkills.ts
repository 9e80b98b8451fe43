import { numberIn, type Tables } from '../foundation/config/Tables';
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

  constructor(
    private readonly tables: Tables,
    private readonly level: number,
  ) {}

  /**
   * What the skill adds, in table units; nothing when its group is counted already. The values of a skill that it
   * replaces are taken out of `running`, the sum that they went into.
   */
  getSkillPassiveProperty(skillId: number, running?: AttrMap): AttrMap {
    const values = this.valuesOf(skillId);
    if (!values) return {};
    const row = this.tables.get('skill_lev')?.getRowFromColName('skill_id', skillId);
    const group = numberIn(row, 'skill_group_id');
    const num = numberIn(row, 'first');
    const counted = this.skillPassiveGroup[group];
    if (counted && counted.num >= num) return {};
    if (counted && running) this.takeOut(counted.skill_id, running);
    this.skillPassiveGroup[group] = { skill_id: skillId, num };
    return addAttributes({}, values);
  }

  private takeOut(skillId: number, running: AttrMap): void {
    const values = addAttributes({}, this.valuesOf(skillId));
    for (const attr in values) if (running[attr]) running[attr] -= values[attr];
  }

  private valuesOf(skillId: number): AttrMap | null {
    const cell = this.tables.get('skillPassive')?.getRowFromColName('id', skillId)?.getValFromColName('value');
    const values = Object.entries(cell || {});
    if (!values.length) return null;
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
