import type { BagEntry } from '../../data/BagManager';
import { AppMain } from '../../foundation/AppMain';
import { Confirm } from '../../foundation/dialogs/Confirm';
import type { ItemEntry, Message } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { getItems } from '../items/getItems';

export type Sale = Message<'game.bagHandler.ceil'>['ceilList'][number];
type Use = Message<'game.bagHandler.use'>['useList'][number];

/** The best two qualities are sold only after a question. */
const RARE = 4;

/** What a unit wears, or the player has locked, stays. */
export function isForSale({ id, isWear, lock }: BagEntry): boolean {
  return !isWear && !lock && AppMain.Invoke.Bag.GetitemMoneyById(id).length > 0;
}

/** Uses and sells what is in the bag. What comes back is shown, and `onDone` runs only when it was done. */
export const bagHelper = {
  use(use: Use, onDone?: () => void): void {
    requestOnce('game.bagHandler.use', { useList: [use] }, ({ rewards }) => finish(rewards, onDone));
  },

  sell(ceilList: Sale[], onDone?: () => void): void {
    if (!ceilList.length) return;
    const send = () => requestOnce('game.bagHandler.ceil', { ceilList }, ({ rewards }) => finish(rewards, onDone));
    const { Bag } = AppMain.Invoke;
    if (ceilList.some(({ id }) => Bag.GetColorById(id) >= RARE))
      Confirm.show({ strTip: 'ui_sellRare', cbClickR: send });
    else send();
  },
};

function finish(rewards: ItemEntry[] = [], onDone?: () => void): void {
  getItems.show({ getItemList: rewards });
  onDone?.();
}
