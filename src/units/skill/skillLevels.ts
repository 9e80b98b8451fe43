import { AppMain } from '../../foundation/AppMain';
import { numberIn, rowsOf } from '../../foundation/config/Tables';
import { PASSIVE } from '../power/HeroCalculator';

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

/** Of a skill group, or of a monster's skill. */
export function isPassive(skill: number, isMonster = false): boolean {
  const rows = AppMain.Invoke.Config.get('skill_lev');
  return rows?.getRowFromColName(isMonster ? 'skill_id' : 'skill_group_id', skill)?.skill_type === PASSIVE;
}

/** How strong an enemy group is: its skills are those of that level. */
export const enemyLevel = (group: number): number =>
  AppMain.Invoke.Config.getRowAttr('npc', 'group', group, 'grown') ?? 1;
