/*
 * Maps the paths of the formation's prefabs to functions that import their modules. An import runs
 * only when its function is called, so the table itself loads none of them.
 */
import type { PrefabModule } from '../engine/assets/assets';

const folder = 'battleScene/prefabs/embattle/';
/**
 * Both a path of its own and the beginning of the paths of its companions, such as the one ending
 * in battleCfgCarrierList.
 */
const carrier = 'battleScene/prefabs/battleCfgCarrier/battleCfgCarrier';

export const formationPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}embattle`]: () => import('./embattle.layout'),
  [`${folder}embattleHeroSelect`]: () => import('./picker/embattleHeroSelect'),
  [carrier]: () => import('./carrier/battleCfgCarrier'),
  [`${carrier}List`]: () => import('./carrier/battleCfgCarrierList'),
  [`${carrier}Tactics`]: () => import('./carrier/battleCfgCarrierTactics'),
  [`${carrier}Support`]: () => import('./carrier/battleCfgCarrierSupport'),
  [`${carrier}SupportDetail`]: () => import('./carrier/battleCfgCarrierSupportDetail'),
  'mainScene/prefabs/recommendedLineup/recommendedLineup': () => import('./recommended/recommendedLineup'),
};
