import type { PrefabModule } from '../engine/assets/assets';
import { buyPath } from './askPurchase';
import { rechargePanels, rechargePath, shopPath } from './openShop';

const events = 'mainScene/prefabs/ActivityPrefab/';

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
  [rechargePanels[6].path]: () => import('./deals/dailyGiftPrefab.layout'),
  [`${events}dailyRechargePrefab/dailyRechargePrefab`]: () => import('./deals/dailyRechargePrefab.layout'),
  [`${events}firstPay/firstPay`]: () => import('./firstPay/firstPay.layout'),
  [`${events}firstPay/firstPay_node1`]: () => import('./firstPay/firstPay_node1.layout'),
  [`${events}firstPay/firstPay_node2`]: () => import('./firstPay/firstPay_node2.layout'),
  [`${events}specialGift/specialGift`]: () => import('./offers/specialGift.layout'),
  [`${events}openspecialGift/openspecialGift`]: () => import('./offers/openspecialGift.layout'),
  [`${events}activityPass/activityPass`]: () => import('./pass/activityPass.layout'),
  'mainScene/prefabs/warOrderPrefab/warOrderPrefab': () => import('./pass/warOrderPrefab.layout'),
  'mainScene/prefabs/warOrderPrefab/warOrderTaskListPrefab': () => import('./pass/warOrderTaskListPrefab.layout'),
  'mainScene/prefabs/warOrderPrefab/warOrderBuyPrefab': () => import('./pass/warOrderBuyPrefab.layout'),
  'mainScene/prefabs/warOrderPrefab/warOrderUnLockPrefab': () => import('./pass/warOrderUnLockPrefab.layout'),
  [rechargePanels[1].path]: () => import('./packs/rechargeGift.layout'),
  'mainScene/prefabs/rechargePrefab/rechargeGift/rechargeGiftBuy': () => import('./packs/rechargeGiftBuy.layout'),
};
