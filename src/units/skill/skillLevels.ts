import { AppMain } from '../../foundation/AppMain';
import { numberIn, rowsOf } from '../../foundation/config/Tables';

/** The level that a skill group has on a unit of that level; 0 while it is sealed. */
export function skillLevelOf(heroId: number, group: number, unitLevel: number): number {
  const { Card, Config } = AppMain.Invoke;
  if (!Card.GetHeroSkillArryById(heroId).includes(group)) return 0;
  const rows = rowsOf(Config, 'skill_lev', 'skill_group_id', group);
  return numberIn(
    rows.findLast((row) => row.unlock_lev <= unitLevel),
    'lev',
  );
}

/** The type of a skill group, or of a monster's skill: 3 is passive, all others are active. */
export function skillTypeOf(skill: number, isMonster = false): number {
  const rows = AppMain.Invoke.Config.get('skill_lev');
  return numberIn(rows?.getRowFromColName(isMonster ? 'skill_id' : 'skill_group_id', skill), 'skill_type');
}
