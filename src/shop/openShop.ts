import { ReminderProfessionType as Kind } from '../data/reminders/ReminderProfessionType';
import { Feature } from '../data/unlocks/Feature';
import { UnlockManager } from '../data/unlocks/UnlockManager';
import { assets } from '../engine/assets/assets';
import { AppMain } from '../foundation/AppMain';
import { TooltipText } from '../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import type { rechargePrefab as RechargeScreen } from './rechargePrefab';
import type { shopPrefab as ShopScreen } from './store/shopPrefab';

const folder = 'mainScene/prefabs/';
export const shopPath = `${folder}shopPrefab/shopPrefab`;
export const rechargePath = `${folder}rechargePrefab/rechargePrefab`;

/** The packs have their place in the recharge screen's menu; doors below it lead to the others. */
export const RechargeTab = { packs: 1, cards: 2, vip: 3, privileges: 4, opening: 5, deals: 6 };

/** What each tab of the recharge screen shows, and where; the first one has several places. */
export const rechargePanels: Record<number, { path: string; place?: string }> = {
  [RechargeTab.packs]: { path: `${folder}rechargePrefab/rechargeGift/rechargeGift` },
  [RechargeTab.cards]: { path: `${folder}rechargePrefab/monthlyCardPrefab/monthlyCardPrefab`, place: 'img_porch' },
  [RechargeTab.vip]: { path: `${folder}rechargePrefab/vipPrefab/vipPrefab`, place: 'img_lift' },
  [RechargeTab.privileges]: {
    path: `${folder}rechargePrefab/chargePrivilegePrefab/chargePrivilegePrefab`,
    place: 'img_porch',
  },
  [RechargeTab.opening]: { path: `${folder}rechargePrefab/rechargeOpen/rechargeOpen`, place: 'img_quay' },
  [RechargeTab.deals]: { path: `${folder}ActivityPrefab/dailyGiftPrefab/dailyGiftPrefab`, place: 'img_quay' },
};

/** The red dots of its tabs. */
export const rechargeDots: Record<number, Kind[]> = {
  [RechargeTab.packs]: [Kind.rechargeDaily, Kind.rechargeWeekly, Kind.rechargeMonthly],
  [RechargeTab.cards]: [Kind.receiveMonthlyCard1, Kind.receiveMonthlyCard2],
  [RechargeTab.vip]: [Kind.vipReceive],
  [RechargeTab.opening]: [Kind.rechargeOpen],
  [RechargeTab.deals]: [Kind.dailyDealRed],
};

/** VIP levels open with a feature, and the packs of the first days end. */
export function isTabOpen(tabId: number): boolean {
  const { userData } = AppMain.Invoke;
  if (!assets.hasPrefab(rechargePanels[tabId]?.path)) return false;
  if (tabId === RechargeTab.vip) return UnlockManager.getInstance().isUnlockByCfgId(Feature.vip);
  const { endTime = 0 } = userData.getUserInfo().createRoleGiftData ?? {};
  return tabId !== RechargeTab.opening || endTime > userData.getServerTime();
}

/** The item shop and the recharge screen, as other screens open them: without loading a line of theirs before. */
export const shopPrefab = {
  show(tab: number): void {
    AppMain.Invoke.Loader.loadPrefab(shopPath, 'TopFullScreen', (node) => {
      node.getComponent<ShopScreen>('shopPrefab')?.setData(tab);
    });
  },
};

export const rechargePrefab = {
  /** `subId` is a shelf of the gift packs, tab 1. */
  show(tabId: number, subId?: number): void {
    if (tabId === RechargeTab.vip && !UnlockManager.getInstance().isUnlockByCfgId(Feature.vip)) return;
    const panel = rechargePanels[tabId];
    if (panel && !assets.hasPrefab(panel.path)) return TooltipText.i18nShow('ui_notOpen');
    // A screen that is open already hears the event; the loader then opens no second one.
    Event.emit(EventKeyEnum.rechargePrefab_select, tabId, subId);
    AppMain.Invoke.Loader.loadPrefab(rechargePath, 'TopFullScreen', (node) => {
      node.getComponent<RechargeScreen>('rechargePrefab')?.selectRechargeId(tabId, subId);
    });
  },
};
