import { AppMain } from '../../../foundation/AppMain';
import type { RowOf } from '../../../foundation/config/tableTypes';
import { stageLog } from '../stageLog';

/** How a skill looks on the stage. */
export type SkillShow = RowOf<'C_skillActive'>;
/** How the shots of a skill look and fly. */
export type MissileShow = RowOf<'missile'>;

const animations: Record<string, string> = {
  normalSkill: 'skill0',
  activeSkill: 'skill1',
  uniqueSkill: 'skill2',
  exSkill: 'skill3',
};

/** The animation of a skill's slot; any other slot plays its own name. */
export const animationOf = (action: string): string => animations[action] ?? action;

/** The one for which the stage darkens. */
export const isGreat = (action: string): boolean => action === 'uniqueSkill';

export function skillShow(skillId: number): SkillShow | null {
  const { Config } = AppMain.Invoke;
  const group = Config.getRowAttr('skill_lev', 'skill_id', skillId, 'skill_group_id', true);
  const row = group === null ? null : Config.get('C_skillActive')?.getRowFromColName('id', group);
  if (!row) stageLog.error(`skill ${skillId} has no look`);
  return row ?? null;
}

export function missileShow(id: number): MissileShow | null {
  return AppMain.Invoke.Config.get('missile')?.getRowFromColName('id', id) ?? null;
}
