import { debounce } from 'es-toolkit';
import { addedUp } from '../../data/bag/addedUp';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { assets } from '../../engine/assets/assets';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { AppConst } from '../../foundation/settings/AppConst';
import { payChannel } from '../../sdk/channels';
import { ZELASDKHelper } from '../../sdk/ZELASDKHelper';
import type { Heard } from '../askServer';
import type { Reply } from '../connection/connectorHelper';
import { features } from '../features';
import type { ItemEntry, PushBody } from '../protocol';
import { requestOnce } from '../requestOnce';
import { addPurchase, countPurchases, payRow, priceOf } from './purchases';
import { countFreeGifts, countOpenServerGifts, listGifts, markSeen, seenGifts, seenTables } from './rechargeGifts';

const vipUpgrade = 'mainScene/prefabs/rechargePrefab/vipUpgradePrefab/vipUpgradePrefab';
/** Payments that the server marks so are not reported to the payment report. */
const unreportedPayTypes = [8, 30];

/** Purchases with real money, and the recharge gifts that go with them. */
export class netPayHelper {
  static bAddEvents = false;
  /** The VIP level when the last purchase began. */
  static payBeforeVip = 0;
  private static readonly shownOrders = new Set<string>();
  private static bought: ItemEntry[] = [];
  /** What was paid while the player was away arrives together, and shows as one. */
  private static readonly showBought = debounce(() => {
    const getItemList = addedUp(netPayHelper.bought);
    netPayHelper.bought = [];
    // Passes and privileges bring no items, but may raise the level, too.
    if (getItemList.length) features.showItems({ getItemList, cbClick: netPayHelper.showVipUpgrade });
    else netPayHelper.showVipUpgrade();
  }, 50);

  static addEvents(): void {
    if (netPayHelper.bAddEvents) return;
    netPayHelper.bAddEvents = true;
    AppMain.Invoke.Net.on('on_recharge', netPayHelper.onRecharge, netPayHelper);
    Event.on(EventKeyEnum.login_succ, netPayHelper.onFirstLogin, netPayHelper);
  }

  /** A payment that was confirmed while the player was away has raised the level already. */
  private static onFirstLogin(): void {
    Event.off(EventKeyEnum.login_succ, netPayHelper.onFirstLogin, netPayHelper);
    netPayHelper.payBeforeVip = AppMain.Invoke.userData.getVip().vip;
  }

  // --- purchase

  /** Asks for an order and starts its payment. What was bought comes with the server's push. */
  static pay(
    payId: number,
    cb?: (reply: Reply<'game.payHandler.pay'>) => void,
    ext: Record<string, unknown> = {},
  ): void {
    netPayHelper.payBeforeVip = AppMain.Invoke.userData.getVip().vip;
    const message = { payId, ext: { ...attribution(payId), ...ext } };
    // Two taps in haste are one order.
    requestOnce('game.payHandler.pay', message, ({ order, amount, free }, reply) => {
      if (amount > 0 && !free) payChannel()?.pay(payId, order, amount);
      cb?.(reply as Reply<'game.payHandler.pay'>);
    });
  }

  private static onRecharge(notice: PushBody<'on_recharge'>): void {
    // The server tells again what was shown just before the connection ended.
    if (netPayHelper.shownOrders.has(notice.orderNum)) return;
    if (notice.orderNum) netPayHelper.shownOrders.add(notice.orderNum);
    if (notice.payId) {
      reportPayment(notice);
      Event.emit(EventKeyEnum.recharge_succ, notice.payId, notice);
    }
    netPayHelper.bought.push(...notice.itemList);
    netPayHelper.showBought();
  }

  /** After a rise of the VIP level since `payBeforeVip` was noted. */
  static showVipUpgrade(): void {
    if (AppMain.Invoke.userData.getVip().vip <= netPayHelper.payBeforeVip) return;
    if (assets.hasPrefab(vipUpgrade)) AppMain.Invoke.Loader.loadPrefab(vipUpgrade, 'Canvas');
  }

  // --- purchase counts and recharge gifts

  static readonly getBuyNum = countPurchases;
  static readonly paySuccUpdateRechargeData = addPurchase;
  static readonly getRechargeGiftListByTableName = listGifts;

  static isFirstBuy(payId: number): boolean {
    return countPurchases(payId) === 0;
  }

  /** The player has seen what the daily, weekly and monthly lists hold now. */
  static saveShowIds(): void {
    seenTables.forEach(markSeen);
    ReminderProxy.changeValue(ReminderProfessionType.rechargeNew);
  }

  /** The same for the lists that were never seen, so that a new player's first list isn't all new. */
  static firstSaveShowIds(): void {
    seenTables.filter((tableName) => !seenGifts(tableName)).forEach(markSeen);
  }

  /** Whether an offer still waits for a floor of the virtual drill. */
  static isLimitPveVir(subMode: number, floor: number): boolean {
    return features.getPveProgress(subMode) < floor;
  }

  static openServerFreeGift(id: number, cb: Heard<'game.activityHandler.receiveCreateRoleGift'>): void {
    requestOnce('game.activityHandler.receiveCreateRoleGift', { id }, (_, reply) => cb(reply));
  }

  static receiveMonthlyCardReward(cardId: 1 | 2, cb: Heard<'game.currencyHandler.receiveCardReward'>): void {
    requestOnce('game.currencyHandler.receiveCardReward', { cardId }, (_, reply) => cb(reply));
  }

  static registerReminder(): void {
    Event.on(EventKeyEnum.change_userData, netPayHelper.onUserChange, netPayHelper);
    for (const tableName of seenTables) {
      ReminderProxy.registerCommand(ReminderProfessionType[tableName], (rowId) => countFreeGifts(tableName, rowId));
    }
    ReminderProxy.registerCommand(ReminderProfessionType.rechargeOpen, countOpenServerGifts);
    ReminderProxy.registerCommand(ReminderProfessionType.rechargeNew, () =>
      seenTables.some((tableName) => listGifts(tableName).some(({ bNew }) => bNew)),
    );
  }

  private static onUserChange(delta: object): void {
    if ('vip' in delta) Event.emit(EventKeyEnum.progress_vip_level);
  }
}

/** What a paid order carries for the attribution services of its channel. */
function attribution(payId: number): object {
  const price = priceOf(payId);
  const product = { productId: payId, amount: (price / 100).toFixed(2), amountCoin: price };
  return (price && payChannel()?.attribution?.(product)) || {};
}

function reportPayment({ payId = 0, orderNum, extPayType }: PushBody<'on_recharge'>): void {
  if (AppConst.PLATFORM_NAME !== 'gp-zelmo2' || !AppConst.GP_TEST_PASS) return;
  const price = priceOf(payId);
  if (!orderNum || !price || unreportedPayTypes.includes(extPayType)) return;
  ZELASDKHelper.tapDBPaySuccess(orderNum, payRow(payId)!.info, price);
}
