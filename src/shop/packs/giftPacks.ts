/*
 * Turns entries of the gift tables into `Pack` objects that a shelf can show and sell.
 * `periodPack` and `openingPack` each work out how many purchases are left in their own way, then
 * share `packOf` for the rest. The `take` of a pack carries the purchase: a priced one goes
 * through `askToPay`, a free one is fetched without a question.
 */
import { clamp } from 'es-toolkit';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { openPopup } from '../../foundation/loader/openPopup';
import { getItems } from '../../home/items/rewards/getItems';
import { netPayHelper } from '../../net/pay/netPayHelper';
import { payRow, priceOf } from '../../net/pay/purchases';
import type { RechargeGiftEntry } from '../../net/pay/rechargeGifts';
import type { Pack } from './Pack';
import type { GiftBuyData } from './rechargeGiftBuy';

const buyPopup = 'mainScene/prefabs/rechargePrefab/rechargeGift/rechargeGiftBuy';

/** A pack of the day, the week or the month: its limit counts what was paid for. */
export function periodPack(entry: RechargeGiftEntry): Pack {
  const row = rowOf(entry);
  const payId = row.pay;
  const limit = row.limit_buy;
  // With a limit of 3, one purchase leaves 2 and five leave 0; the result never exceeds the limit.
  const left = clamp(limit - netPayHelper.getBuyNum(payId), 0, limit);
  return { ...packOf(entry, row, left), isNew: entry.bNew };
}

/** A pack of a new captain's first days: the record counts its claims. */
export function openingPack(entry: RechargeGiftEntry): Pack {
  const row = rowOf(entry);
  const { rewardMap = {} } = AppMain.Invoke.userData.getUserInfo().createRoleGiftData ?? {};
  // A pack without a record counts as never claimed, so its whole limit is left.
  const left = Math.max(0, row.limit_buy - (rewardMap[entry.id] ?? 0));
  const pack = packOf(entry, row, left);
  // Only a free pack needs its own claim below; a priced one keeps the `take` that asks first.
  if (pack.price) return pack;
  const claim = () =>
    netPayHelper.openServerFreeGift(entry.id, ({ result }) => getItems.show({ getItemList: result.rewards }));
  return { ...pack, take: claim };
}

/**
 * The cast serves the types only: the row is looked up in the entry's own table. Both table and
 * row must exist, since callers read its columns at once.
 */
const rowOf = ({ tableName, id }: RechargeGiftEntry): TableRow<'rechargeDaily'> =>
  AppMain.Invoke.Config.get(tableName as 'rechargeDaily')!.getRowFromColName('id', id)!;

function packOf({ id, tableName }: RechargeGiftEntry, row: TableRow<'rechargeDaily'>, left: number): Pack {
  const payId = row.pay;
  const offer = {
    name: row.name,
    step: Number(row.packImg),
    contents: AppMain.Invoke.Bag.getRewardsByDropGroupId(row.drop),
    price: priceOf(payId),
    left,
  };
  const dot = { type: ReminderProfessionType[tableName as 'rechargeDaily'], params: id };
  return { id, ...offer, dot, take: () => (offer.price ? askToPay(payId, offer) : netPayHelper.pay(payId)) };
}

type Offer = Pick<Pack, 'name' | 'price' | 'step' | 'contents' | 'left'>;

/** Asks before money is spent. */
export function askToPay(payId: number, { name, price, step, contents, left }: Offer, popup = buyPopup): void {
  // A pay row without VIP experience counts as 0.
  const addVipExp = payRow(payId)?.vipExp?.[0]?.num ?? 0;
  const data: GiftBuyData = { payId, name, price, packImg: step, itemList: contents, levelNum: left, addVipExp };
  openPopup(popup, data);
}
