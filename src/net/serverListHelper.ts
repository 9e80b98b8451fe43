import { groupBy, orderBy, sample } from 'es-toolkit';
import { AppMain } from '../foundation/AppMain';
import { AppConst } from '../foundation/settings/AppConst';
import { TimeTool } from '../foundation/tools/TimeTool';
import { type ServerData, type ServerRow, ServerStatus } from './protocol/http';

export interface ServerEntry extends ServerRow {
  /** The page of the server-list dialog: servers 1 to 99 are on the first, 100 to 199 on the second. */
  area: number;
}

export interface ServerGroup {
  area: 'role' | 'recommend' | number;
  serverList: ServerEntry[];
}

/** The server list of the account, and which server it plays on. */
export class serverListHelper {
  static serverList: ServerEntry[] = [];
  /** The servers where the account has a role. */
  static serverAccountList: ServerData['accountList'] = [];
  /** 0 = none. */
  static curSelectGameId = 0;

  static requestServerList(uid: string, ok: () => void, fail?: () => void): void {
    const url = `${AppConst.HTTP_URL_HEAD}/api/get_server_data`;
    const take = (answer?: Partial<ServerData>) => {
      if (answer?.code !== 200) return fail?.();
      const { utcOffset, nowServerTime, serverList = [], accountList = [] } = answer;
      const { userData } = AppMain.Invoke;
      if (utcOffset !== undefined) userData.setServerUtcOffset(utcOffset);
      if (nowServerTime !== undefined) userData.setServerTime(nowServerTime);
      serverListHelper.serverList = serverList.map((row) => ({ ...row, area: Math.floor(row.gameId / 100) + 1 }));
      serverListHelper.serverAccountList = accountList;
      ok();
    };
    AppMain.Invoke.Http.getRequest(url, { uid }, take);
  }

  /** The server last played on, else a recommended, a new or any open one, by chance; 0 when none is open. */
  static getAutoSelectGameId(): number {
    const open = openServers();
    const [lastPlayed] = byLastLogin(open);
    if (lastPlayed) return lastPlayed.gameId;
    const running = open.filter(({ status }) => status !== ServerStatus.MAINTAIN);
    const choices = [
      running.filter(({ recommendTag }) => recommendTag),
      running.filter(({ newServerTag }) => newServerTag),
      running,
      open,
    ].find((servers) => servers.length > 0);
    return choices ? sample(choices).gameId : 0;
  }

  static setCurSelectGameId(gameId: number): void {
    serverListHelper.curSelectGameId = gameId;
  }

  static getCurSelectGameId(): number {
    return serverListHelper.curSelectGameId;
  }

  static getServerInfoByGameId(gameId: number | string): ServerEntry | undefined {
    return serverListHelper.serverList.find((server) => server.gameId === Number(gameId));
  }

  static getServerListGroup(): ServerGroup[] {
    const open = openServers();
    // A server sent without the tag counts as recommended here, though not for the automatic choice.
    const recommended = open.filter(({ recommendTag }) => Number(recommendTag) !== 0);
    const groups: ServerGroup[] = [
      { area: 'role', serverList: byLastLogin(open) },
      { area: 'recommend', serverList: orderBy(recommended, ['gameId'], ['desc']) },
      // Keys that are whole numbers come in ascending order.
      ...Object.values(groupBy(open, ({ area }) => area)).map((servers) => ({
        area: servers[0].area,
        serverList: orderBy(servers, ['gameId'], ['asc']),
      })),
    ];
    return groups.filter(({ serverList }) => serverList.length > 0);
  }

  static isCreateRole(gameId: number): boolean {
    return serverListHelper.serverAccountList.some((account) => account.gameId === gameId);
  }

  static getOpenServerTime(gameId: number | string): number {
    return serverListHelper.getServerInfoByGameId(gameId)?.openServerTime ?? 0;
  }

  /** The game day that a server, or the player's own, is in: 1 on the day of its opening; 0 when that is unknown. */
  static getOpenServerDay(gameId: number | string = AppMain.Invoke.userData.getGameId()): number {
    const opened = serverListHelper.getOpenServerTime(gameId);
    return opened && Math.ceil(TimeTool.getDayDifferenceByRefresh(opened, AppMain.Invoke.userData.getServerTime()));
  }

  static getUserServerName(): string {
    const server = serverListHelper.getServerInfoByGameId(AppMain.Invoke.userData.getGameId());
    if (!server) return '';
    const { aliasName, area, gameId } = server;
    return aliasName || AppMain.Invoke.i18n._getLabel('3_loginServerName', [String(area), String(gameId)]);
  }
}

function openServers(): ServerEntry[] {
  const now = AppMain.Invoke.userData.getServerTime();
  return serverListHelper.serverList.filter(
    ({ openServerTime, status }) => now >= openServerTime && status !== ServerStatus.NOT_OPEN,
  );
}

/** Those of the servers where the account has a role, the last one played on first. */
function byLastLogin(servers: ServerEntry[]): ServerEntry[] {
  const lastLogin = new Map(serverListHelper.serverAccountList.map((one) => [one.gameId, one.lastLoginTime]));
  return orderBy(
    servers.filter(({ gameId }) => lastLogin.has(gameId)),
    [({ gameId }) => lastLogin.get(gameId)],
    ['desc'],
  );
}
