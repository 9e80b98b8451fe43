/*
 * Draws the enemy's lineup for one team on the second side of the grid and hands its units back
 * for the halo and the power. Each show starts from an empty layer, so nothing of the last enemy
 * remains.
 */
import { compact } from 'es-toolkit';
import type { Node } from '../../engine/node/Node';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import type { EmbattleHeroInfo } from '../EmbattleParam';
import { FormationCfg } from '../FormationCfg';
import embattleHeroSpine from './embattleHeroSpine';
import embattlePos from './embattlePos';
import { enemyOf } from './enemyUnits';
import { gridPoint, gridScale } from './gridPoints';

/** The enemy's places, for the player to read. */
export class EnemySide {
  constructor(private readonly layer: Node) {}

  clear(): void {
    this.layer.destroyAllChildren();
  }

  /** Shows whom a team will meet, and returns them. */
  show(queue: number): EmbattleHeroInfo[] {
    this.clear();
    const enemy = enemyOf(queue);
    // Sent even without an enemy, with null, so that the tech of the one before doesn't stay.
    Event.emit(EventKeyEnum.motherShip_setTechId, { teamId: 2, techId: enemy?.techId ?? null });
    if (!enemy) return [];
    const { layout, units } = enemy;
    FormationCfg.getFormationPosList(layout).forEach((pos, index) => {
      const marker = embattlePos();
      const { x, y } = gridPoint(2, pos);
      marker.setPosition(x, y);
      marker.scale = gridScale;
      marker.zIndex = FormationCfg.getHeroZIndex(layout, pos);
      this.layer.addChild(marker);
      marker.$embattlePos.setData({ pos, teamId: 2 });
      // Units match the layout's places by index; a gap still gets its marker, shown as
      // unoccupied.
      const unit = units[index] ?? null;
      marker.$embattlePos.setOccupied(unit !== null);
      if (!unit) return;
      const figure = embattleHeroSpine();
      figure.$embattleHeroSpine.setHeroData(unit, { pos, teamId: 2 });
      marker.addChild(figure);
    });
    // The gaps are gone here, so an index in the result no longer tells the place.
    return compact(units);
  }
}
