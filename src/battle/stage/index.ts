import type { PrefabModule } from '../../engine/assets/assets';

const folder = 'battle3dScene/prefabs/';

/** The loading screen and the parts of the stage that it puts together. */
export const stagePrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}battle3dUI/battle3dLoad`]: () => import('./battle3dLoad'),
  [`${folder}battle3dUI/node2dFollowNode3dRoot`]: () => import('./world/followLayer'),
  [`${folder}battle3dRoot`]: () => import('./world/battle3dRoot'),
  [`${folder}battle3dMap/battle3dMap_007`]: () => import('./world/battle3dMap_007'),
  [`${folder}battle3dMask`]: () => import('./world/battle3dMask'),
  [`${folder}battle3dPlay`]: () => import('./play/battle3dPlay.layout'),
};
