import type { PrefabModule } from '../engine/assets/assets';
import { rechargePanels, rechargePath } from './openShop';

/** What is sold for money. */
export const shopPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [rechargePath]: () => import('./rechargePrefab.layout'),
  [rechargePanels[1]]: () => import('./rechargeGift/rechargeGift.layout'),
  'mainScene/prefabs/rechargePrefab/rechargeGift/rechargeGiftBuy': () =>
    import('./rechargeGift/rechargeGiftBuy.layout'),
};
