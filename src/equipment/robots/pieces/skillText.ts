import type { Node } from '../../../engine/node/Node';
import { AppMain } from '../../../foundation/AppMain';
import type { TableRow } from '../../../foundation/config/Tables';
import type { RobotState } from '../RobotRules';
import { reinforceHelper } from '../reinforceHelper';

/** When a robot comes and what it does then. Answers the skill's description; both stay empty without a skill. */
export function showSkillText(
  { _approach, _approachEffect }: Record<string, Node>,
  robot: RobotState,
): TableRow<'skill_desc'> | null {
  const skill = reinforceHelper.rules.skillOf(robot)?.skill;
  const row = skill ? (AppMain.Invoke.Config.get('skill_desc')?.getRowFromColName('id', skill) ?? null) : null;
  _approach.$i18nLabel.init(row?.reinforce_ent_desc ?? '');
  _approachEffect.$i18nLabel.init(row?.base_desc ?? '');
  return row;
}

export const coolDownOf = (robot: RobotState): number => reinforceHelper.rules.skillOf(robot)?.cd ?? 0;
