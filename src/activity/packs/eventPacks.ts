import { netPayHelper } from '../../net/pay/netPayHelper';
import { priceOf } from '../../net/pay/purchases';
import type { ActivityInfo } from '../../net/protocol';
import { askToPay } from '../../shop/packs/giftPacks';
import type { Pack } from '../../shop/packs/Pack';
import type { Claims } from '../Claims';
import { packsLeft } from './packsLeft';

/** What an event sells by the crate. */
export const eventPacks = ({ dataList }: ActivityInfo, state: Claims, buy: typeof askToPay = askToPay): Pack[] =>
  (dataList.giftBag ?? []).map((pack, step) => {
    const { id, item, payId } = pack;
    const offer = {
      name: `event_pack_${id}`,
      step,
      contents: item,
      price: priceOf(payId),
      left: packsLeft(pack, state),
    };
    return { id, ...offer, take: () => (offer.price ? buy(payId, offer) : netPayHelper.pay(payId)) };
  });
