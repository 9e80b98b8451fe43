import type { PrefabModule } from '../../engine/assets/assets';

/** The screens that end a battle, and the blocks that single modes put into the victory. */
export const resultPrefabs: Record<string, () => Promise<PrefabModule>> = {
  'battleScene/prefabs/battleEnd/battleEndWin': () => import('./battleEndWin'),
  'battleScene/prefabs/battleEnd/battleEndLose': () => import('./battleEndLose'),
  'battleScene/prefabs/battleEnd/battleEndWinVideo': () => import('./battleEndWinVideo'),
  'battleScene/prefabs/battleEnd/battleEndLoseVideo': () => import('./battleEndLoseVideo'),
  'battleScene/prefabs/battleEnd/battleEndSkbd': () => import('./blocks/battleEndSkbd'),
  'battleScene/prefabs/battleEnd/battleEndActivityBoss': () => import('./blocks/battleEndActivityBoss'),
  'battleScene/prefabs/battleEnd/battleEndActivityInfinite': () => import('./blocks/battleEndActivityInfinite'),
  'battleScene/prefabs/battleEnd/annihilationWin': () => import('./blocks/annihilationWin'),
  'battleScene/prefabs/battleEnd/pveMFResulttPrefab': () => import('./blocks/pveMFResulttPrefab'),
  'battleScene/prefabs/battleEnd/pveSTEndPrefab': () => import('./blocks/pveSTEndPrefab'),
  'battleScene/prefabs/battleEnd/twoPlayers': () => import('./blocks/twoPlayers'),
  'battleScene/prefabs/battleEnd/pvpQualifyingEnd': () => import('./blocks/pvpQualifyingEnd'),
};
