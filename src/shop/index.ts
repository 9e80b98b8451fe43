/*
 * Maps the paths of the shop's prefabs to functions that import their modules. A module is
 * imported when its function is called, so this table can be read without loading the screens it
 * lists. The keys are the paths by which other code asks for a screen, some written out and some
 * taken from askPurchase and openShop.
 */
import type { PrefabModule } from '../engine/assets/assets';
import { buyPath, sysShopPath } from './askPurchase';
import { rechargePanels, rechargePath, shopPath } from './openShop';

/**
 * Common start of the event paths; with `firstPay/firstPay_node1` it gives exactly the path that
 * firstPay asks for.
 */
const events = 'mainScene/prefabs/ActivityPrefab/';

/** What is sold for money, and what for items. */
export const shopPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [shopPath]: () => import('./store/shopPrefab'),
  [buyPath]: () => import('./buyPrefab'),
  // Two paths lead to the same module.
  [sysShopPath]: () => import('./buyPrefab'),
  [rechargePath]: () => import('./rechargePrefab'),
  // The number is a position in rechargePanels. Reordering that list would silently tie these
  // modules to other paths.
  [rechargePanels[2].path]: () => import('./cards/monthlyCardPrefab'),
  [rechargePanels[3].path]: () => import('./vip/vipPrefab'),
  [rechargePanels[4].path]: () => import('./privilege/chargePrivilegePrefab'),
  [rechargePanels[5].path]: () => import('./packs/rechargeOpen'),
  'mainScene/prefabs/rechargePrefab/vipUpgradePrefab/vipUpgradePrefab': () => import('./vip/vipUpgradePrefab'),
  [rechargePanels[6].path]: () => import('./deals/dailyGiftPrefab'),
  [`${events}dailyRechargePrefab/dailyRechargePrefab`]: () => import('./deals/dailyRechargePrefab'),
  [`${events}firstPay/firstPay`]: () => import('./firstPay/firstPay'),
  [`${events}firstPay/firstPay_node1`]: () => import('./firstPay/firstPay_node1'),
  [`${events}firstPay/firstPay_node2`]: () => import('./firstPay/firstPay_node2'),
  [`${events}specialGift/specialGift`]: () => import('./offers/specialGift'),
  [`${events}openspecialGift/openspecialGift`]: () => import('./offers/openspecialGift'),
  [`${events}activityPass/activityPass`]: () => import('./pass/activityPass'),
  'mainScene/prefabs/warOrderPrefab/warOrderPrefab': () => import('./pass/warOrderPrefab'),
  'mainScene/prefabs/warOrderPrefab/warOrderTaskListPrefab': () => import('./pass/warOrderTaskListPrefab'),
  'mainScene/prefabs/warOrderPrefab/warOrderBuyPrefab': () => import('./pass/warOrderBuyPrefab'),
  'mainScene/prefabs/warOrderPrefab/warOrderUnLockPrefab': () => import('./pass/warOrderUnLockPrefab'),
  // Keys must differ: of two equal paths the later entry would win.
  [rechargePanels[1].path]: () => import('./packs/rechargeGift'),
  'mainScene/prefabs/rechargePrefab/rechargeGift/rechargeGiftBuy': () => import('./packs/rechargeGiftBuy'),
};
