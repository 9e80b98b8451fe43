/*
 * Lists the battle's prefabs by path, each with a function that imports its module. An import
 * begins only when its function is called, so reading the table loads none of them.
 */
import type { PrefabModule } from '../engine/assets/assets';

/**
 * The common start of the HUD's paths; the last two entries lie elsewhere.
 */
const hud = 'battle3dScene/prefabs/battle3dUI/';

/** The interface over a battle, and what tells of one afterwards. */
export const battlePrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${hud}battle3dUI`]: () => import('./hud/battle3dUI.layout'),
  [`${hud}battle3dStatus`]: () => import('./hud/battle3dStatus'),
  [`${hud}battle3dBuffList`]: () => import('./hud/battle3dBuffList'),
  [`${hud}battleBossHp`]: () => import('./hud/battleBossHp'),
  [`${hud}battleHpActivityBoss`]: () => import('./hud/battleHpActivityBoss'),
  'battleScene/prefabs/battleHalo': () => import('./hud/battleHalo'),
  'battleScene/prefabs/battleStatistics': () => import('./statistics/battleStatistics'),
};
