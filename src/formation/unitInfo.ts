/*
 * Brings player units and monsters into the one shape that the formation works with, joining the
 * values given with a row of the config tables. A missing row leaves blanks and zeros instead of
 * failing. `rosterOf` and `unitOf` pick the source by scene, and both pass what they find through
 * `heroInfo`.
 */
import { BATTLE_SCENE } from '../battle/BattleGNS';
import { AppMain } from '../foundation/AppMain';
import { DimensionWarHelper } from '../pve/dimensionWar/DimensionWarHelper';
import type { EmbattleHeroInfo } from './EmbattleParam';

type Known = Pick<EmbattleHeroInfo, 'id' | 'idAlias' | 'level' | 'syncLevel' | 'star'> & {
  combat?: number;
  hpRate?: number;
};

/** A unit that belongs to a player, this one or another. */
export function heroInfo({ id, idAlias, level, syncLevel, star, combat = 0, hpRate = 1 }: Known): EmbattleHeroInfo {
  const row = AppMain.Invoke.Config.get('hero')?.getRowFromColName('id', id);
  return {
    id,
    idAlias,
    level,
    syncLevel,
    star,
    combat,
    hpRate,
    head: row?.head ?? '',
    spine: row?.spineBones ?? '',
    model_scale: row?.model_scale || 1,
    job: row?.job ?? 0,
    race: row?.race ?? 0,
  };
}

/**
 * The table is searched by `bid`, not by `id`, and the stars come from the row, whereas a player's
 * unit brings its own. A `model_scale` of 0 becomes 1, as in `heroInfo`.
 */
export function monsterInfo(id: number, level: number): EmbattleHeroInfo {
  const row = AppMain.Invoke.Config.get('monster')?.getRowFromColName('bid', id);
  return {
    id,
    idAlias: '',
    level,
    syncLevel: 0,
    combat: 0,
    hpRate: 1,
    star: row?.star ?? 0,
    head: row?.head ?? '',
    spine: row?.spine ?? '',
    model_scale: row?.model_scale || 1,
    job: row?.job ?? 0,
    race: row?.race ?? 0,
  };
}

/** The units that may fight in a scene: the player's own, in the dimension war those of the run as it left them. */
export function rosterOf(scene: number | undefined): EmbattleHeroInfo[] {
  const units =
    scene === BATTLE_SCENE.PVE_RIFT ? DimensionWarHelper.getHeroList() : AppMain.Invoke.heroData.getDatas(true);
  return units.map(heroInfo);
}

/**
 * Has to choose the same source as `rosterOf`, or a key from the roster might not be found here.
 * An unknown key gives null.
 */
export function unitOf(scene: number | undefined, idAlias: string): EmbattleHeroInfo | null {
  const unit =
    scene === BATTLE_SCENE.PVE_RIFT
      ? DimensionWarHelper.getHeroInfoByIdAlias(idAlias)
      : AppMain.Invoke.heroData.getMap(true)[idAlias];
  return unit ? heroInfo(unit) : null;
}
