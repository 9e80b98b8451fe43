import type { PrefabModule } from '../engine/assets/assets';

export const gachaPrefabs: Record<string, () => Promise<PrefabModule>> = {
  'mainScene/prefabs/buildPrefab/buildDrawCardPrefab': () => import('./reveal/buildDrawCardPrefab.layout'),
  'mainScene/prefabs/buildPrefab/buildHeroStarPrefab': () => import('./reveal/buildHeroStarPrefab.layout'),
  'mainScene/prefabs/buildPrefab/buildCardPrefab': () => import('./results/buildCardPrefab.layout'),
  'mainScene/prefabs/buildPrefab/buildPrefab': () => import('./build/buildPrefab.layout'),
  'mainScene/prefabs/buildPrefab/buildSeniorPrefab': () => import('./build/buildSeniorPrefab.layout'),
  'mainScene/prefabs/buildPrefab/buildAttributePrefab': () => import('./build/buildAttributePrefab.layout'),
  'mainScene/prefabs/buildPrefab/buildFriendPrefab': () => import('./build/buildFriendPrefab.layout'),
  'mainScene/prefabs/buildPrefab/buildLimitPrefab': () => import('./build/buildLimitPrefab.layout'),
  'mainScene/prefabs/buildPrefab/buildPilotPrefab': () => import('./build/buildPilotPrefab.layout'),
  'mainScene/prefabs/buildPrefab/buildPilotReward': () => import('./build/buildPilotReward.layout'),
  'mainScene/prefabs/buildPrefab/buildWishPrefab': () => import('./build/buildWishPrefab.layout'),
  'mainScene/prefabs/buildPrefab/buildWishSelect': () => import('./wishlist/buildWishSelect.layout'),
  'mainScene/prefabs/buildPrefab/buildSelectItemPrefab': () => import('./wishlist/buildSelectItemPrefab.layout'),
  'mainScene/prefabs/buildPrefab/buildSelectBtnPrefab': () => import('./wishlist/buildSelectBtnPrefab.layout'),
  'mainScene/prefabs/buildPrefab/buildBlessLayerPrefab': () => import('./wishlist/buildBlessLayerPrefab.layout'),
  'mainScene/prefabs/wishPrefab/wishPrefab': () => import('./survey/wishPrefab.layout'),
  'mainScene/prefabs/wishPrefab/wishHelpPrefab': () => import('./survey/wishHelpPrefab.layout'),
  'mainScene/prefabs/wishPrefab/wishSelItemPrefab': () => import('./survey/wishSelItemPrefab.layout'),
  'mainScene/prefabs/wishPrefab/wishSecretItemPrefab': () => import('./survey/wishSecretItemPrefab.layout'),
  'mainScene/prefabs/wishPrefab/wishHelpItem': () => import('./survey/wishHelpItem.layout'),
};
