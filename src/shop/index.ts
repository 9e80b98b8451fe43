import type { PrefabModule } from '../engine/assets/assets';
import { buyPath } from './askPurchase';
import { rechargePanels, rechargePath, shopPath } from './openShop';

/** What is sold for money, and what for items. */
export const shopPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [shopPath]: () => import('./store/shopPrefab.layout'),
  [buyPath]: () => import('./buyPrefab.layout'),
  [rechargePath]: () => import('./rechargePrefab.layout'),
  [rechargePanels[2].path]: () => import('./cards/monthlyCardPrefab.layout'),
  [rechargePanels[3].path]: () => import('./vip/vipPrefab.layout'),
  [rechargePanels[4].path]: () => import('./privilege/chargePrivilegePrefab.layout'),
  [rechargePanels[5].path]: () => import('./packs/rechargeOpen.layout'),
  'mainScene/prefabs/rechargePrefab/vipUpgradePrefab/vipUpgradePrefab': () => import('./vip/vipUpgradePrefab.layout'),
  [rechargePanels[1].path]: () => import('./packs/rechargeGift.layout'),
  'mainScene/prefabs/rechargePrefab/rechargeGift/rechargeGiftBuy': () => import('./packs/rechargeGiftBuy.layout'),
};
