/*
 * Decides whether the guild can go to war and which screen opens. The barrier is the test that
 * signing up, entering and the preview share; each adds its own conditions on season, status or
 * map. All of it is read afresh on each call, and the one thing stored is a mark that the day's
 * preview has been shown.
 */
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { AppConst } from '../../foundation/settings/AppConst';
import { StorageEx } from '../../foundation/tools/StorageEx';
import { serverListHelper } from '../../net/serverListHelper';
import { GuildRight } from '../rights';
import { guildWarHelper } from './guildWarHelper';
import { WarStatus } from './season';

const folder = 'mainScene/prefabs/guildPrefab/guildWar/';
/** The war is as old as the first server, wherever the player is. */
const firstServer = 1;

/**
 * A setting comes as a list, of which the first value counts here.
 */
const setting = (id: Parameters<typeof guildWarHelper.getGuildWarConfigureData>[0]) =>
  guildWarHelper.getGuildWarConfigureData(id)[0];

/** What keeps the guild out of the war, as a text of the tables. */
export function barrier(): string | null {
  // The server's age is tested before the guild, so its text wins when both are in the way. No
  // guild counts as level 0 without members.
  const guild = AppMain.Invoke.guildData.getData();
  const members = Object.keys(guild?.userMap ?? {}).length;
  if (serverListHelper.getOpenServerDay(firstServer) < setting('gvg_unlock_serverDay')) return 'gvg_unlock_serverDay';
  const isSmall = (guild?.level ?? 0) < setting('gvg_unlock_guild_lv') || members < setting('gvg_unlock_guild_sum');
  return isSmall ? 'gvg_unlock_lv&sum' : null;
}

/**
 * Compared with false outright, because without a guild record the value is undefined, and that
 * must not pass as not yet signed up.
 */
export const canSignUp = (): boolean =>
  AppMain.Invoke.guildData.getGuildWarData()?.status === WarStatus.signUp &&
  AppMain.Invoke.guildData.getData()?.guildGVGData?.bUnlock === false &&
  barrier() === null;

const isOnMap = () => {
  const { guildData } = AppMain.Invoke;
  return Boolean(guildData.getData()?.guildGVGData?.bUnlock && guildData.getGuildWarData()?.mapDataMap);
};

/** Leads to the map once there is one; answers whether somebody went through. */
export function enterWar(): boolean {
  // A LAN test build skips both tests. Elsewhere a missing season is named only when the barrier
  // has nothing to say.
  const closed = AppConst.isLANTestCode()
    ? null
    : (barrier() ?? (guildWarHelper.getGuildWarSeason() ? null : '4_wish47'));
  if (closed) {
    TooltipText.i18nShow(closed);
    return false;
  }
  const { status = 0 } = AppMain.Invoke.guildData.getGuildWarData() ?? {};
  // Having a map is not enough: before the garrison status the other screen still opens.
  const screen = isOnMap() && status >= WarStatus.garrison ? 'guildWarMapPrefab' : 'guildWarPrefab';
  AppMain.Invoke.Loader.loadPrefab(folder + screen, 'TopFullScreen');
  return true;
}

/** Once a day whoever has a say in it sees what is coming. */
export function showPreview(): void {
  const { guildData, userData, Loader } = AppMain.Invoke;
  const { status = 0 } = guildData.getGuildWarData() ?? {};
  // While guilds sign up there is news for those without a map too; afterwards only for a guild
  // that is on it.
  const isNews = status === WarStatus.signUp || (status > WarStatus.signUp && isOnMap());
  const mayKnow = guildData.getGuildLimitData(guildData.getOwnPosition(), GuildRight.warPreview);
  if (!guildData.getData() || barrier() || !guildWarHelper.getGuildWarSeason() || !mayKnow || !isNews) return;
  // Holds the player and the count of their days, so the next day asks for a new mark.
  const key = `${userData.getUserInfo().userId}${userData.getCreateUserDays()}guildwarpreview`;
  if (StorageEx.getString(key)) return;
  // Marked before the prefab loads, so that another call in the meantime does not open a second
  // one.
  StorageEx.set(key, '1');
  Loader.loadPrefab(`${folder}guildWarPreviewPrefab`, 'Canvas');
}
