import { countBy, once } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { Constants } from '../../foundation/Constants';
import type { TableRow } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { StorageEx } from '../../foundation/tools/StorageEx';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { BagType, UseType } from '../bag/itemKinds';
import { ReminderProfessionType } from './ReminderProfessionType';
import { type ReminderCount, type ReminderParam, ReminderProxy } from './ReminderProxy';

/** Chips of this quality can't be merged any further; five of a lower one can. */
const BEST_CHIP = 5;
const CHIPS_FOR_MERGE = 5;

/** Gives every kind of red dot its count. */
export class ReminderManager {
  static readonly getInstance = once(() => new ReminderManager());

  private _bRegisterReminder = false;

  /** Has the features register their counts. Acts once: they outlive a login. */
  registerReminder(features: { registerReminder(): void }[] = []): void {
    if (this._bRegisterReminder) return;
    this._bRegisterReminder = true;
    for (const feature of features) feature.registerReminder();
    for (const [kind, count] of ownCounts) ReminderProxy.registerCommand(kind, count);
    // What has just opened may have something to do.
    Event.on(EventKeyEnum.unlock_cfgids, ReminderProxy.changeAllReminder);
  }
}

/** Counts of data that belong to no single feature. */
const ownCounts: [ReminderProfessionType, ReminderCount][] = [
  [ReminderProfessionType.BagPieceEnableUse, hasUsableFragments],
  [ReminderProfessionType.BAGCHIPCOMPOUND, hasChipsToMerge],
  [ReminderProfessionType.receiveMonthlyCard1, () => isCardRewardWaiting(1)],
  [ReminderProfessionType.receiveMonthlyCard2, () => isCardRewardWaiting(2)],
  [ReminderProfessionType.vipReceive, hasVipPack],
  [ReminderProfessionType.DailyRecharge, isDailyRechargeWaiting],
  [ReminderProfessionType.GuildServer, hasGuildNews],
];

function hasUsableFragments(): boolean {
  const { Bag, Config } = AppMain.Invoke;
  for (const { id, num = 0 } of Bag.owned(BagType.fragments)) {
    if (Bag.GetUseTypeById(id) !== UseType.unitFragment) continue;
    const needed = Config.getRowAttr('itemPiece', 'id', id, 'heroCostNum');
    if (needed && num >= needed) return true;
  }
  return false;
}

/** Quiet for the rest of the game day once the player has looked at the merging. */
function hasChipsToMerge(): boolean {
  const { Bag, userData } = AppMain.Invoke;
  const seen = StorageEx.getFloat(Constants.StorageName.FIRSTDAYCHIPCOMPOUND + userData.getUserInfo().userId);
  if (seen && TimeTool.isSameDayByRefresh(seen)) return false;
  const byQuality = countBy([...Bag.owned(BagType.chips)], ({ id }) => Bag.GetColorById(id));
  return Object.entries(byQuality).some(([color, count]) => Number(color) !== BEST_CHIP && count >= CHIPS_FOR_MERGE);
}

function isCardRewardWaiting(card: 1 | 2): boolean {
  const { userData } = AppMain.Invoke;
  const now = userData.getServerTime();
  const record = userData.getCardDataInfo(card);
  if (!record || now >= record.eTime) return false;
  return !record.recode.includes(Math.floor(TimeTool.getDayDifferenceByRefresh(record.sTime, now)));
}

/** Any VIP pack that the player may buy and can pay, or the one asked for. */
function hasVipPack(packId?: ReminderParam): boolean {
  const { Bag, Config, userData } = AppMain.Invoke;
  const bought = userData.getUserInfo().commonCountData?.vipReceiveList ?? [];
  const { vip } = userData.getVip();
  const canBuy = (pack: TableRow<'vipPack'>) => {
    const [price] = pack.cost;
    return pack.limit_vip <= vip && Bag.getItemCount(price.id) >= price.num;
  };
  let found = false;
  Config.forEachTable('vipPack', (pack) => {
    const id = pack.id;
    if (packId && id !== Number(packId)) return true;
    found = !bought.includes(id) && canBuy(pack);
    return !found;
  });
  return found;
}

/** Reached and not claimed: the day's top-up stands in the record with nothing taken. */
function isDailyRechargeWaiting(): boolean {
  const { Config, userData } = AppMain.Invoke;
  const reward = Config.get('DailyRecharge')?.getRow(0).id ?? 0;
  const claims = userData.getUserInfo().dailyRechargeMap ?? {};
  return reward in claims && !claims[reward];
}

/** What the server knows of the guild, until the guild's own data is there. */
function hasGuildNews(): boolean {
  const { serverRedData } = AppMain.Invoke;
  if (serverRedData.getCTakeoverSRedMap().guildRedMap) return false;
  return Object.values(serverRedData.getServerRedData().guildRedMap ?? {}).some(Boolean);
}
