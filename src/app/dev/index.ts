import type { PrefabModule } from '../../engine/assets/assets';
import './devTexts';

/** The developers' panels; only test builds know them. */
export const devPrefabs: Record<string, () => Promise<PrefabModule>> = {
  'testScene/prefabs/GM': () => import('./GM.layout'),
  'testScene/prefabs/listDebug': () => import('./listDebug.layout'),
  'testScene/prefabs/cfgSkillCameraEvent': () => import('./cfgSkillCameraEvent.layout'),
  'testScene/prefabs/layoutPieces': () => import('./pieces/layoutPieces.layout'),
};
