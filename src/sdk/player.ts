import { Currency } from '../data/bag/itemKinds';
import { AppMain } from '../foundation/AppMain';
import { serverListHelper } from '../net/serverListHelper';

/** What the channels ask about the player. */
export function describePlayer() {
  const { userData, Bag } = AppMain.Invoke;
  const { userId, nickname, level, vip, gender, combat, createTime } = userData.getUserInfo();
  return {
    userId: String(userId ?? ''),
    nickname: nickname ?? '',
    level: String(level ?? ''),
    vip: String(vip ?? ''),
    gender,
    combat,
    createdSeconds: Math.ceil((createTime ?? 0) / 1000),
    gameId: String(userData.getGameId()),
    serverName: serverListHelper.getUserServerName(),
    diamonds: Bag.getPropertyCount(Currency.diamond),
  };
}

/** The player's role by the names that two of the channels have for its parts. */
export function describeRole() {
  const { gameId, serverName, userId, nickname, level, vip } = describePlayer();
  return { serverId: gameId, serverName, roleId: userId, roleName: nickname, roleLevel: level, vipLevel: vip };
}

/** What the channels call a purchase; each version of an app's package may have a column of its own. */
export const productColumn = (payId: number, column: 'info' | 'android1' | `ios${string}`): string =>
  AppMain.Invoke.Config.getRowAttr('pay', 'id', payId, column as 'info', true) ?? '';

export const centsToText = (cents: number): string => (cents / 100).toFixed(2);
