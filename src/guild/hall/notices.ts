import { AppMain } from '../../foundation/AppMain';
import { asToastPrefab } from '../../foundation/dialogs/asToastPrefab';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { StorageEx } from '../../foundation/tools/StorageEx';
import { TimeTool } from '../../foundation/tools/TimeTool';
import type { GuildRecord } from '../GuildRecord';
import { guildHelper } from '../guildHelper';

const now = () => AppMain.Invoke.userData.getServerTime();
const ownId = () => AppMain.Invoke.userData.getUserInfo().userId ?? 0;

/** What threatens the guild is told until somebody has read it, each time that it does; `told` is what this visit has told. */
export function showNotices(guild: GuildRecord, told: Set<string>): void {
  warnUntilRead('_guildDismiss', guild.dissolutionTime, told, (read) => {
    if (guild.exp >= guild.daily_cost) return false;
    const [patience] = AppMain.Invoke.guildData.getGuildConfigureData('guild_dismiss_time');
    const passed = Math.ceil(patience - TimeTool.getDayDifferenceByRefresh(now(), guild.dissolutionTime));
    const look = { size: { width: 550, height: 330 }, left: true };
    asToastPrefab.show('guild_dismiss_notice', [Math.max(1, passed)], look, read, read);
    return true;
  });
  warnUntilRead('_guildKick', guild.kickWaitTime, told, (read) => {
    const leader = AppMain.Invoke.guildData.getLeader()?.userId;
    if (leader === ownId() || guild.kickMap[ownId()]) return false;
    const look = { size: { width: 580, height: 360 }, btnLabel: '4_guild55', left: true };
    const back = () => {
      read();
      guildHelper.kickPresiden({}, () => TooltipText.i18nShow('4_guild70'));
    };
    asToastPrefab.show('guild_kick_master_notice', [], look, back, read);
    return true;
  });
}

/**
 * `warn` answers whether it had reason to. Such news comes with the new day, which sends everybody home before they have read
 * it. When the time has passed, the next one is news again.
 */
function warnUntilRead(name: string, until: number, told: Set<string>, warn: (read: () => void) => boolean): void {
  const key = ownId() + name;
  if (until <= now()) {
    StorageEx.remove(key);
    told.delete(name);
  } else if (!told.has(name) && !StorageEx.getString(key) && warn(() => StorageEx.set(key, 1))) told.add(name);
}
