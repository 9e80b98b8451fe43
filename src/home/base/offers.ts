import { ActivityHelper } from '../../activity/ActivityHelper';
import { ActivityTag } from '../../activity/activities';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { AppMain } from '../../foundation/AppMain';
import { CharTool } from '../../foundation/tools/CharTool';
import { TimeTool } from '../../foundation/tools/TimeTool';
import type { ActivityInfo } from '../../net/protocol';
import type { GiftOffer } from '../../shop/offers/specialGiftHelper';

interface ActivityButton {
  node: string;
  unlock?: number;
  activities: () => ActivityInfo[];
  /** Shows the red dots of its activities. */
  withBadge?: boolean;
}

const tagged = (tag: ActivityTag) => () => ActivityHelper.getActivityListByTag(tag);

/** The buttons that come and go with the server's activities. */
export const activityButtons: ActivityButton[] = [
  {
    node: '_btn_xianshihuodong',
    unlock: Feature.limitedEvents,
    activities: () => ActivityHelper.getLimitTimeActivityList(),
    withBadge: true,
  },
  {
    node: '_btn_jingcaihuodong',
    unlock: Feature.events,
    activities: tagged(ActivityTag.wonderfulActivity),
    withBadge: true,
  },
  {
    node: '_btnLimitTimeOpenServer',
    unlock: Feature.launchEvents,
    activities: tagged(ActivityTag.limitTimeOpenServerActivity),
    withBadge: true,
  },
  { node: '_btn_seven', unlock: Feature.sevenDays, activities: tagged(ActivityTag.sevenDayActivity) },
  { node: '_btn_xsjt', unlock: Feature.limitedUnit, activities: tagged(ActivityTag.limitTimeHero) },
  { node: '_btn_zybj', unlock: Feature.backupDrive, activities: tagged(ActivityTag.reinforcement) },
  { node: '_btn_shengdan', activities: tagged(ActivityTag.christmas), withBadge: true },
];

/** Whether a reward of the first top-ups waits: one in the first tier, three in the second. */
export function isFirstPayOpen(): boolean {
  const tiers = AppMain.Invoke.userData.getUserInfo().fristRechargeData as
    | Record<string, { exchargeArr?: unknown[] } | undefined>
    | undefined;
  const taken = (tier: number) => tiers?.[tier]?.exchargeArr?.length ?? 0;
  return UnlockManager.getInstance().isUnlockByCfgId(Feature.firstTopUp) && !(taken(1) >= 1 && taken(2) >= 3);
}

/** Whether the day's top-up reward is still to be had; undefined without its table. */
export function isDailyRechargeOpen(): boolean | undefined {
  const claims = AppMain.Invoke.userData.getUserInfo().dailyRechargeMap;
  if (!claims) return true;
  const table = AppMain.Invoke.Config.get('DailyRecharge');
  return table ? !claims[table.getRow(0).id] : undefined;
}

/** The first two launch packs count: one of them must be left. */
export function isLaunchOfferOpen(offers: GiftOffer[]): boolean {
  return offers.length >= 2 && offers.slice(0, 2).some(({ buyCount }) => buyCount === 0);
}

/** Time left of the offer that ends first, "hh:mm:ss" without whole days; empty without an offer. */
export function offerTimeLeft(offers: GiftOffer[]): string {
  if (!offers.length) return '';
  const end = Math.min(...offers.map(({ time }) => time));
  const { hour, minute, second } = TimeTool.parseRemainingTime(end - AppMain.Invoke.userData.getServerTime());
  return [hour, minute, second].map((part) => CharTool.pad(part, 2)).join(':');
}
