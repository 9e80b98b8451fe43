import type { PrefabModule } from '../../engine/assets/assets';
import './devTexts';

/** The developers' panels; only test builds know them. */
export const devPrefabs: Record<string, () => Promise<PrefabModule>> = {
  'testScene/prefabs/GM': () => import('./GM'),
  'testScene/prefabs/listDebug': () => import('./listDebug'),
  'testScene/prefabs/cfgSkillCameraEvent': () => import('./cfgSkillCameraEvent'),
  'testScene/prefabs/layoutPieces': () => import('./pieces/layoutPieces'),
};
