import { AppMain } from '../../../foundation/AppMain';
import type { TableRow } from '../../../foundation/config/Tables';
import type { RowOf, TableName } from '../../../foundation/config/tableTypes';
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

/** The cells of a row as an object. */
function cellsOf<Table extends TableName>(row: TableRow<Table> | null | undefined): RowOf<Table> | null {
  if (!row) return null;
  return Object.fromEntries(
    row.columns.map((column) => [column, row.getValFromColName(column as never)]),
  ) as RowOf<Table>;
}

export function skillShow(skillId: number): SkillShow | null {
  const { Config } = AppMain.Invoke;
  const group = Config.getRowAttr('skill_lev', 'skill_id', skillId, 'skill_group_id', true);
  const row = group === null ? null : Config.get('C_skillActive')?.getRowFromColName('id', group);
  if (!row) stageLog.error(`skill ${skillId} has no look`);
  return cellsOf<'C_skillActive'>(row);
}

export function missileShow(id: number): MissileShow | null {
  return cellsOf<'missile'>(AppMain.Invoke.Config.get('missile')?.getRowFromColName('id', id));
}
