import type { PrefabModule } from '../../engine/assets/assets';

/** The screens that end a battle, and the blocks that single modes put into the victory. */
export const resultPrefabs: Record<string, () => Promise<PrefabModule>> = {
  'battleScene/prefabs/battleEnd/battleEndWin': () => import('./battleEndWin.layout'),
  'battleScene/prefabs/battleEnd/battleEndLose': () => import('./battleEndLose.layout'),
  'battleScene/prefabs/battleEnd/battleEndSkbd': () => import('./battleEndSkbd.layout'),
};
