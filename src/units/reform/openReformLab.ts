import { JumpManager } from '../../data/JumpManager';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';

const REFORM_LAB = 65;

/** Reforms are raised in the guild's lab. */
export function openReformLab(): void {
  if (AppMain.Invoke.userData.getUserInfo().guildId) JumpManager.jump(REFORM_LAB);
  else TooltipText.i18nShow('6_reform_10067');
}
