/*
 * Finds the team that one of the player's teams will face, and brings it into one shape whatever
 * its source. enemyOf asks the current formation's parameters: a mirror comes first, then an NPC
 * group, then the enemy data that CurEmbattleMgr holds. The result is null when none of these
 * gives a team.
 */
import { range } from 'es-toolkit';
import { modeRules } from '../../battle/modeRules';
import { paleness } from '../../campaign/tables/storyEvents';
import { AppMain } from '../../foundation/AppMain';
import { CurEmbattleMgr } from '../CurEmbattleMgr';
import type { EmbattleHeroInfo } from '../EmbattleParam';
import { teamSize } from '../lineups';
import { heroInfo, monsterInfo } from '../unitInfo';

/** Who waits on the other side of a team, in the order of the layout's places. */
interface EnemyTeam {
  layout: number;
  /**
   * A null keeps an empty place, so that the units behind it stay in line with the layout's
   * places.
   */
  units: (EmbattleHeroInfo | null)[];
  techId: number | null;
}

/**
 * The table columns count from 1, and range leaves out its end, hence the 1 added to teamSize.
 */
const slots = range(1, teamSize + 1) as (1 | 2 | 3 | 4 | 5 | 6)[];

export function enemyOf(queue: number): EnemyTeam | null {
  const param = CurEmbattleMgr.getCurEmbattleParam();
  if (!param) return null;
  const { npcGroup, battleScene, isMirror } = param;
  if (isMirror) return reflection(queue);
  // Queues count from 1, so queue 2 takes npcGroup[1]; a single group serves every queue.
  const group = Array.isArray(npcGroup) ? npcGroup[queue - 1] : npcGroup;
  // A group that has no row in its table gives null; the stored enemy data is not tried after it.
  if (group) return modeRules[battleScene].kind === 'pvp' ? arenaTeam(group) : monsterTeam(group);
  if (!CurEmbattleMgr.getCurBattleDataEnemy(queue)) return null;
  return {
    layout: CurEmbattleMgr.getCurBattleDataEnemy_formationId(queue),
    units: CurEmbattleMgr.getCurBattleDataEnemy_heroList(queue).map((unit) =>
      unit ? heroInfo({ ...unit, id: unit.heroId }) : null,
    ),
    techId: CurEmbattleMgr.getCurBattleDataEnemy_techId(queue),
  };
}

function reflection(queue: number): EnemyTeam {
  const units = CurEmbattleMgr.getCurBattleData_heroIdAliasList(queue).map((idAlias) => {
    const unit = idAlias ? AppMain.Invoke.heroData.getDataByIdAlias(idAlias) : null;
    if (!unit) return null;
    const { attr: whole = {} } = unit;
    // The lowered hpMax goes into a copy that only the combat value is reckoned from; the player's
    // own unit keeps its attributes.
    const attr = { ...whole, hpMax: (whole.hpMax ?? 0) * paleness };
    return heroInfo({ ...unit, combat: AppMain.Invoke.heroData.getHeroAttrCombat({ ...unit, attr }) });
  });
  return { layout: CurEmbattleMgr.getCurBattleData_formationId(queue), units, techId: null };
}

/** A computer opponent of the arenas fights with units that players know. */
function arenaTeam(id: number): EnemyTeam | null {
  const row = AppMain.Invoke.Config.get('robot_lev')?.getRowFromColName('id', id);
  if (!row) return null;
  const level = row.lev;
  const star = row.star;
  // Level and star belong to the row and hold for all its units, unlike in monsterTeam, where each
  // cell brings its own level.
  const units = slots.map((slot) => {
    const unit = row[`monster${slot}`];
    return unit ? heroInfo({ id: unit, idAlias: '', level, syncLevel: 0, star }) : null;
  });
  return { layout: row.formation, units, techId: null };
}

function monsterTeam(group: number): EnemyTeam | null {
  const row = AppMain.Invoke.Config.get('npc')?.getRowFromColName('group', group);
  if (!row) return null;
  const units = slots.map((slot) => {
    // A cell is a pair of id and level; if either is 0, the place stays empty.
    const [id, level] = row[`monster${slot}`];
    return id && level ? monsterInfo(id, level) : null;
  });
  return { layout: row.formation, units, techId: null };
}
