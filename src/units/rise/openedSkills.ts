import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';

/** A skill that a level opens or raises; empty for a skill that stays as it is. */
export interface OpenedSkill {
  /** The skill group. */
  skill_id?: number;
  lev?: number;
  type?: number;
}

/** What a level brings to each skill of a unit type, in the order of its skills. */
export function openedSkills(heroId: number, level: number): OpenedSkill[] {
  const { Card, Config } = AppMain.Invoke;
  return Card.GetHeroSkillArryById(heroId).map((group) => {
    const rows = rowsOf(Config, 'skill_lev', 'skill_group_id', group);
    const opened = rows.findLast((row) => row.unlock_lev === level);
    if (!opened) return {};
    return { skill_id: group, lev: opened.lev, type: opened.type };
  });
}
