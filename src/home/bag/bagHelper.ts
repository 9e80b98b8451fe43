import { addedUp } from '../../data/bag/addedUp';
import type { BagEntry } from '../../data/bag/BagManager';
import { ItemType } from '../../data/bag/itemKinds';
import { AppMain } from '../../foundation/AppMain';
import { Confirm } from '../../foundation/dialogs/Confirm';
import { CoinTool } from '../../foundation/tools/CoinTool';
import type { ItemEntry, Message } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { getItems } from '../items/rewards/getItems';

export type Sale = Message<'game.bagHandler.ceil'>['ceilList'][number];
type Use = Message<'game.bagHandler.use'>['useList'][number];

/** The best two qualities are sold only after a question. */
const RARE = 4;
/** As many things are named in a question. */
const mostNamed = 3;

/** What a unit wears, or the player has locked, stays. */
export function isForSale({ id, isWear, lock }: BagEntry): boolean {
  return !isWear && !lock && AppMain.Invoke.Bag.GetitemMoneyById(id).length > 0;
}

/** What a sale yields. */
export function proceedsOf(sales: Sale[]): ItemEntry[] {
  const { Bag } = AppMain.Invoke;
  return addedUp(
    sales.flatMap((sale) => Bag.GetitemMoneyById(sale.id).map(({ id, num }) => ({ id, num: num * sale.num }))),
  );
}

/** Amounts behind their small pictures, for rich texts. */
export function inPictures(items: ItemEntry[]): string {
  const { Bag } = AppMain.Invoke;
  const of = ({ id, num }: ItemEntry) =>
    `<img src="${Bag.smallPicture(id)}" width=22 height=22/> ${CoinTool.overLength(num)}`;
  return items.map(of).join('  ');
}

/** Growth needs it: whatever isn't plain equipment or a plain chip. */
function isMissedLater({ id }: Sale): boolean {
  const { Bag, Config } = AppMain.Invoke;
  const type = Config.getRowAttr('item', 'id', id, 'itemType');
  return Bag.GetColorById(id) >= RARE || (type !== ItemType.equipment && type !== ItemType.chip);
}

function nameWithCount({ id, num }: Sale): string {
  const { Bag } = AppMain.Invoke;
  return `<color=${Bag.GetColorValueById(id)}><LAN>${Bag.GetNameById(id)}</LAN></color> ×${CoinTool.carry(num)}`;
}

/** Uses and sells what is in the bag. What comes back is shown, and `onDone` runs only when it was done. */
export const bagHelper = {
  use(use: Use, onDone?: () => void): void {
    requestOnce('game.bagHandler.use', { useList: [use] }, ({ rewards = [], levelUpRewards = [] }) =>
      finish([...rewards, ...levelUpRewards], onDone),
    );
  },

  sell(ceilList: Sale[], onDone?: () => void): void {
    if (!ceilList.length) return;
    const send = () => requestOnce('game.bagHandler.ceil', { ceilList }, ({ rewards }) => finish(rewards, onDone));
    const missed = ceilList.filter(isMissedLater);
    if (!missed.length) return send();
    const names = missed.slice(0, mostNamed).map(nameWithCount);
    if (missed.length > mostNamed) names.push('…');
    Confirm.show({
      strTip: 'ui_sellNeeded',
      strTipParams: [names.join(', '), inPictures(proceedsOf(ceilList))],
      cbClickR: send,
    });
  },
};

function finish(rewards: ItemEntry[] = [], onDone?: () => void): void {
  getItems.show({ getItemList: rewards });
  onDone?.();
}
