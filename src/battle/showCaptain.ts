import type { i18nLabel } from '../foundation/i18n/i18nLabel';

/** Writes who stands on a side. In the guild war, which has no title either, machines stand where nobody has been. */
export function showCaptain(label: i18nLabel, nickname?: string): void {
  if (nickname) label.showPlain(nickname);
  else label.init('guild_warMachines');
}
