import type { PrefabModule } from '../engine/assets/assets';

const hud = 'battle3dScene/prefabs/battle3dUI/';

/** The interface over a battle, and what tells of one afterwards. */
export const battlePrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${hud}battle3dUI`]: () => import('./hud/battle3dUI.layout'),
  [`${hud}battle3dStatus`]: () => import('./hud/battle3dStatus.layout'),
  [`${hud}battle3dBuffList`]: () => import('./hud/battle3dBuffList.layout'),
  [`${hud}battleBossHp`]: () => import('./hud/battleBossHp.layout'),
  [`${hud}battleHpActivityBoss`]: () => import('./hud/battleHpActivityBoss.layout'),
  'battleScene/prefabs/battleHalo': () => import('./hud/battleHalo.layout'),
  'battleScene/prefabs/battleStatistics': () => import('./statistics/battleStatistics.layout'),
};
