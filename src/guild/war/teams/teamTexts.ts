import type { Node } from '../../../engine/node/Node';
import { AppMain } from '../../../foundation/AppMain';
import { escapeText } from '../../../foundation/i18n/escapeText';
import { color } from '../../../foundation/layout/look';
import { holds, type OwnTeam } from '../warState';

const inks = { none: color.dim, ready: '#b9df1b', holds: '#b9c8d4', repairs: '#ff9a7a' };

/** Whose team it is, where that isn't the player. */
export function nameOfTeam({ queue, userId }: OwnTeam): [key: string, params: (string | number)[]] {
  const owner = userId && AppMain.Invoke.guildData.getData()?.userMap[userId]?.userData?.nickname;
  return owner ? ['guild_warTeamOf', [escapeText(owner), queue]] : ['guild_warTeam', [queue]];
}

/** The heads of a team, on the pictures `_unit0` and on. */
export function showUnits(pictures: Record<string, Node>, units: number[]): void {
  for (let index = 0; pictures[`_unit${index}`]; index++) {
    const { [`_unit${index}`]: picture } = pictures;
    picture.active = index < units.length;
    if (picture.active)
      AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/heroHead/${units[index]}`, picture.$Sprite);
  }
}

/** Where a team is, or how long it is repaired: the text is a countdown. */
export function showWhere(label: Node, { state, hold, backAt }: OwnTeam): void {
  label.$Countdown.until(0);
  label.$Label.color = inks[state];
  if (state === 'repairs') label.$Countdown.until(backAt, { around: 'guild_warRepairs' });
  else if (state === 'holds') {
    const name = holds().find(({ id }) => id === hold)?.name;
    label.$i18nLabel.init('guild_warHolds', [`LAN.${name}`]);
  } else label.$i18nLabel.init(state === 'none' ? '7_guild127' : 'guild_warReady');
}
