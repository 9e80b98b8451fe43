/*
 * Ties each entry of the quick-jump menu to the kinds of reminder that mean work behind it, and
 * tells from the reminder counts whether a set of kinds has some. quickEntryPrefab walks the map's
 * keys for the dot on its button, so an entry added here is asked about there too. Two entries use
 * the arrays of `areas` themselves, while expedition copies one when the module loads and adds two
 * kinds of its own.
 */
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { areas } from '../navigation/areas';

/** The red dots behind each entry of the quick-jump menu. */
export const redPointMap: Record<string, Kind[]> = {
  rec: [Kind.HANDBOOKPREFABALLNEWHERO],
  task: [Kind.TaskDay, Kind.TaskWeek, Kind.TaskAchievement],
  mail: [Kind.MailServerRed, Kind.MailUnread, Kind.MailReceiveEnable],
  bag: [Kind.BagPieceEnableUse],
  wonderAct: [
    Kind.MonthSignRed,
    Kind.dailyDealRed,
    Kind.royalSupplyRed,
    Kind.dailySavingsRed,
    Kind.pilotgiftRed,
    Kind.openServerSignRed,
    Kind.upStarGiftRed,
  ],
  friend: [Kind.FriendServer, Kind.FriendReq, Kind.friendGive, Kind.friendSendGift],
  build: [Kind.BuildFirendEnable10, Kind.BuildHighFree, Kind.BuildHigh10, Kind.buildLimit, Kind.buildWish],
  survey: [Kind.Wishing10Type1, Kind.Wishing10Type2],
  guild: [
    Kind.Guild,
    Kind.GuildGifts,
    Kind.GuildSendLuchetGifts,
    Kind.GuildBossChallenge,
    Kind.GuildBuildDonate,
    Kind.GuildServer,
  ],
  torvik: [Kind.MainHeroLevelUp, Kind.MainHeroStepUp, Kind.MainHeroStarUp, Kind.MainHeroEquip, Kind.MainHeroChip],
  carrierTeam: areas._btnMujian.kinds,
  synCenter: [Kind.SyncDataBreachEnable, Kind.SyncDataBreachUpgrade, Kind.SyncDataLinkUpgrade, Kind.SyncDataLinkReward],
  arena: [Kind.PvpIngFreeCount, Kind.PvpIngReceiveGift, Kind.PvpIngServer],
  expedition: [...areas._btnPve.kinds, Kind.PVESPACETIMEFINDSTAR, Kind.PVESPACETIMEQUICKREWARDS],
  kongjianz: areas._btnKongjianzhan.kinds,
};

/** Whether one of the kinds had something to do when a badge last counted it. */
export function hasWork(kinds: Kind[]): boolean {
  // One count above zero is enough; an empty list gives false.
  return kinds.some((kind) => ReminderProxy.getRegisteredCmdsCount(kind) > 0);
}
