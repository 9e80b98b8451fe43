/*
 * Maps the path of each draw screen, and of the smaller pieces they use, to a function that
 * imports its module. Nothing is loaded when the map is read; the import starts when the function
 * is called. Callers know a screen by its path alone, so modules can move as long as the key
 * stays.
 */
import type { PrefabModule } from '../engine/assets/assets';

/**
 * The keys are repeated as plain strings elsewhere: buildDrawCardPrefab.ts opens the first one,
 * and the tests open two others. The compiler does not link them, so a renamed key has to be
 * changed there too. Key and module name may differ, as with buildDrawCardPrefab and
 * RareReveal.layout.
 */
export const gachaPrefabs: Record<string, () => Promise<PrefabModule>> = {
  'mainScene/prefabs/buildPrefab/buildDrawCardPrefab': () => import('./reveal/RareReveal.layout'),
  'mainScene/prefabs/buildPrefab/buildHeroStarPrefab': () => import('./reveal/buildHeroStarPrefab'),
  'mainScene/prefabs/buildPrefab/buildCardPrefab': () => import('./results/buildCardPrefab'),
  'mainScene/prefabs/buildPrefab/buildPrefab': () => import('./build/buildPrefab'),
  'mainScene/prefabs/buildPrefab/buildSeniorPrefab': () => import('./build/buildSeniorPrefab'),
  'mainScene/prefabs/buildPrefab/buildAttributePrefab': () => import('./build/buildAttributePrefab'),
  'mainScene/prefabs/buildPrefab/buildFriendPrefab': () => import('./build/buildFriendPrefab'),
  'mainScene/prefabs/buildPrefab/buildLimitPrefab': () => import('./build/buildLimitPrefab'),
  'mainScene/prefabs/buildPrefab/buildPilotPrefab': () => import('./build/buildPilotPrefab'),
  'mainScene/prefabs/buildPrefab/buildPilotReward': () => import('./build/buildPilotReward'),
  'mainScene/prefabs/buildPrefab/buildWishPrefab': () => import('./build/buildWishPrefab'),
  'mainScene/prefabs/buildPrefab/buildWishSelect': () => import('./wishlist/buildWishSelect'),
  'mainScene/prefabs/buildPrefab/buildSelectItemPrefab': () => import('./wishlist/buildSelectItemPrefab'),
  'mainScene/prefabs/buildPrefab/buildSelectBtnPrefab': () => import('./wishlist/buildSelectBtnPrefab'),
  'mainScene/prefabs/buildPrefab/buildBlessLayerPrefab': () => import('./wishlist/buildBlessLayerPrefab'),
  'mainScene/prefabs/wishPrefab/wishPrefab': () => import('./survey/wishPrefab.layout'),
  'mainScene/prefabs/wishPrefab/wishHelpPrefab': () => import('./survey/wishHelpPrefab'),
  'mainScene/prefabs/wishPrefab/wishSelItemPrefab': () => import('./survey/wishSelItemPrefab'),
  'mainScene/prefabs/wishPrefab/wishSecretItemPrefab': () => import('./survey/wishSecretItemPrefab'),
  'mainScene/prefabs/wishPrefab/wishHelpItem': () => import('./survey/wishHelpItem'),
};
