import type { PrefabModule } from '../../engine/assets/assets';

/** The screens that end a battle, and the blocks that single modes put into the victory. */
export const resultPrefabs: Record<string, () => Promise<PrefabModule>> = {
  'battleScene/prefabs/battleEnd/battleEndWin': () => import('./battleEndWin.layout'),
  'battleScene/prefabs/battleEnd/battleEndLose': () => import('./battleEndLose.layout'),
  'battleScene/prefabs/battleEnd/battleEndWinVideo': () => import('./battleEndWinVideo.layout'),
  'battleScene/prefabs/battleEnd/battleEndLoseVideo': () => import('./battleEndLoseVideo.layout'),
  'battleScene/prefabs/battleEnd/battleEndSkbd': () => import('./blocks/battleEndSkbd.layout'),
  'battleScene/prefabs/battleEnd/battleEndActivityBoss': () => import('./blocks/battleEndActivityBoss.layout'),
  'battleScene/prefabs/battleEnd/battleEndActivityInfinite': () => import('./blocks/battleEndActivityInfinite.layout'),
  'battleScene/prefabs/battleEnd/annihilationWin': () => import('./blocks/annihilationWin.layout'),
  'battleScene/prefabs/battleEnd/pveMFResulttPrefab': () => import('./blocks/pveMFResulttPrefab.layout'),
  'battleScene/prefabs/battleEnd/pveSTEndPrefab': () => import('./blocks/pveSTEndPrefab.layout'),
  'battleScene/prefabs/battleEnd/twoPlayers': () => import('./blocks/twoPlayers.layout'),
  'battleScene/prefabs/battleEnd/pvpQualifyingEnd': () => import('./blocks/pvpQualifyingEnd.layout'),
};
