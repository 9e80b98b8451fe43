import type { PrefabModule } from '../engine/assets/assets';
import { buyPath } from './askPurchase';
import { rechargePanels, rechargePath, shopPath } from './openShop';

/** What is sold for money, and what for items. */
export const shopPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [shopPath]: () => import('./store/shopPrefab.layout'),
  [buyPath]: () => import('./buyPrefab.layout'),
  [rechargePath]: () => import('./rechargePrefab.layout'),
  [rechargePanels[1]]: () => import('./rechargeGift/rechargeGift.layout'),
  'mainScene/prefabs/rechargePrefab/rechargeGift/rechargeGiftBuy': () =>
    import('./rechargeGift/rechargeGiftBuy.layout'),
};
