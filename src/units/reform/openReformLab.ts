import { JumpManager } from '../../data/jumps/JumpManager';
import * as to from '../../data/jumps/jumpIds';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { openPopup } from '../../foundation/loader/openPopup';

/** Reforms are raised in the guild's lab. */
export function openReformLab(): void {
  if (mayUseLab()) JumpManager.jump(to.GUILD_LAB);
}

/** The lab's popup that raises one of them. */
export function raiseReform(group: number): void {
  if (mayUseLab()) openPopup('mainScene/prefabs/guildPrefab/guildReformLabSkillLvPrefab', group);
}

function mayUseLab(): boolean {
  const { guildId } = AppMain.Invoke.userData.getUserInfo();
  if (!guildId) TooltipText.i18nShow('6_reform_10067');
  return Boolean(guildId);
}
