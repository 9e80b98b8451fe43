import { JumpManager } from '../../data/JumpManager';
import * as to from '../../data/jumpIds';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';

/** Reforms are raised in the guild's lab. */
export function openReformLab(): void {
  if (AppMain.Invoke.userData.getUserInfo().guildId) JumpManager.jump(to.GUILD_LAB);
  else TooltipText.i18nShow('6_reform_10067');
}
