import type { PrefabModule } from '../engine/assets/assets';

const folder = 'battleScene/prefabs/embattle/';
const carrier = 'battleScene/prefabs/battleCfgCarrier/battleCfgCarrier';

export const formationPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}embattle`]: () => import('./embattle.layout'),
  [`${folder}embattleHeroSelect`]: () => import('./picker/embattleHeroSelect.layout'),
  [carrier]: () => import('./carrier/battleCfgCarrier.layout'),
  [`${carrier}List`]: () => import('./carrier/battleCfgCarrierList.layout'),
  [`${carrier}Tactics`]: () => import('./carrier/battleCfgCarrierTactics.layout'),
  [`${carrier}Support`]: () => import('./carrier/battleCfgCarrierSupport.layout'),
  [`${carrier}SupportDetail`]: () => import('./carrier/battleCfgCarrierSupportDetail.layout'),
  'mainScene/prefabs/recommendedLineup/recommendedLineup': () => import('./recommended/recommendedLineup.layout'),
};
