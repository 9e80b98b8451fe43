/*
 * Turns an event's gift bags into packs that a list can show, each with contents, price, purchases
 * left and a take that asks for payment.
 */
import { priceOf } from '../../net/pay/purchases';
import type { ActivityInfo } from '../../net/protocol';
import { askToPay } from '../../shop/packs/giftPacks';
import type { Pack } from '../../shop/packs/Pack';
import type { Claims } from '../Claims';
import { packsLeft } from './packsLeft';

const buyPopup = 'mainScene/prefabs/ActivityPrefab/limitTimeGift/limitTimGiftBuy';
/**
 * The default way to buy, with the event's own popup; a caller of eventPacks may pass another.
 */
const ask: typeof askToPay = (payId, offer) => askToPay(payId, offer, buyPopup);

/** What an event sells by the crate. */
export const eventPacks = ({ dataList }: ActivityInfo, state: Claims, buy = ask): Pack[] =>
  (dataList.giftBag ?? []).map((pack, step) => {
    const { id, item, payId } = pack;
    const offer = {
      name: `event_pack_${id}`,
      step,
      contents: item,
      price: priceOf(payId),
      left: packsLeft(pack, state),
    };
    return { id, ...offer, take: () => buy(payId, offer) };
  });
