import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import type { PlayerProfile } from '../../net/protocol';

const flags = 'mainScene/img/guildPrefab/flag';

/** A player's guild on the nodes that are made for it: its flag, its name, and what the player is there. */
export function showGuild($ui: Record<string, Node>, { guildInfo, userId }: PlayerProfile): void {
  const { _guild, _cloth, _emblem, _labGuild, _labPosition } = $ui;
  _guild.active = Boolean(guildInfo?.guildId);
  if (!guildInfo?.guildId) return;
  const { guildData, Loader } = AppMain.Invoke;
  const [cloth, emblem] = guildInfo.flag.split('-');
  Loader.loadSpriteFrame(`${flags}Bg${cloth}`, _cloth.$Sprite);
  Loader.loadSpriteFrame(`${flags}${emblem}`, _emblem.$Sprite);
  _labGuild.$i18nLabel.showPlain(guildInfo.name);
  _labPosition.$i18nLabel.init(guildData.getI18nKeyByPosition(guildInfo.userMap[userId]?.position));
}
