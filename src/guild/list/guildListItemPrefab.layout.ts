/*
 * Lays out one row of the guild list, with the flag and texts anchored on the left and the figures
 * and buttons on the right. The column offsets are exported so that the captions of the list
 * screen can use the same numbers.
 */
import { Button } from '../../engine/ui/Button';
import { button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, has, text, whole, widget } from '../../foundation/layout/pieces';
import { flag } from '../flag/guildFlag';
import { guildListItemPrefab } from './guildListItemPrefab';

/** From the right edge: what the captions over the list stand above, too. */
export const columns = { server: 650, level: 540, members: 400, active: 240 };

const value = (name: string, right: number) =>
  text(name, { right, width: 120, size: 20, weight: 600, align: 'center' });
/**
 * Shared by both buttons and the limit label: guildListItemPrefab shows at most one of the three,
 * so they can lie on the same spot.
 */
const end = { right: 14, width: 164, height: 52, size: 19 };

export default widget(guildListItemPrefab, 1200, 84, [
  framed('ground', 'ui/row', whole),
  box('_flagArea', { left: 8, width: 76, top: 0, bottom: 0, with: has(Button) }, [flag('_flag', 72)]),
  text('_labName', { left: 94, right: 780, top: 16, size: 23, bold: true }),
  text('_labNotice', { left: 94, right: 780, bottom: 15, size: 17, color: color.dim }),
  value('_labServer', columns.server),
  value('_labLevel', columns.level),
  value('_labMembers', columns.members),
  value('_labActive', columns.active),
  button('_btnJoin', 'guild_join', end),
  button('_btnApply', 'guild_apply', end),
  text('_labLimit', { ...end, align: 'center', color: color.dim }),
]);
