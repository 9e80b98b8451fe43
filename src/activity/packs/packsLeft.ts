import type { ActivityData } from '../../net/protocol';
import type { Claims } from '../Claims';

type GiftBagEntry = NonNullable<ActivityData['giftBag']>[number];

/** How often a pack of an event can still be bought; the state has its id once for each purchase. */
export const packsLeft = ({ id, purchaseLimit }: GiftBagEntry, { exchangeArr = [] }: Claims): number =>
  Math.max(0, purchaseLimit - exchangeArr.filter((bought) => bought === id).length);
