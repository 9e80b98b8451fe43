/*
 * Builds the row that shows one guild member: a face with head, name, level and figures, and a
 * strip of buttons for what can be done to the member. The face hangs from the top while the strip
 * is tied to the bottom, so the row can grow without moving the face. Both arrows sit in the same
 * place, which is why only one of them may be active at a time.
 */
import { Button } from '../../engine/ui/Button';
import { button, iconButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, has, placed, row, text, widget } from '../../foundation/layout/pieces';
import head from '../../home/items/headPrefab.layout';
import { guildManageItemPrefab } from './guildManageItemPrefab';
import { guildOperationBtnsPrefab } from './guildOperationBtnsPrefab';

/** From the left edge: what the captions over the list stand above, too. */
export const columns = { position: 300, login: 410, total: 590, week: 690, state: 780 };

/**
 * Centres a figure in its column. The login column starts at 410 and is 170 wide, so it ends at
 * 580, ten short of the totals.
 */
const value = (name: string, left: number, width: number) =>
  text(name, { left, width, size: 18, weight: 600, align: 'center' });
const operation = { height: 44, size: 17 };

/**
 * The five buttons take 740 and their four gaps 32, which is 772 of the 860 in the row; longer
 * captions have 88 left to share.
 */
const operations = widget(guildOperationBtnsPrefab, 900, 48, [
  row('row', { right: 0, width: 860, height: 46, gap: 8, justify: 'end' }, [
    button('_btnPosition1', 'guild_makeLeader', { width: 170, ...operation }),
    button('_btnPosition2', 'guild_position_submaster', { width: 140, ...operation }),
    button('_btnPosition3', 'guild_position_offical', { width: 140, ...operation }),
    button('_btnPosition4', 'guild_position_member', { width: 140, ...operation }),
    button('_btnKick', 'guild_remove', { width: 150, ...operation }),
  ]),
]);

export default widget(guildManageItemPrefab, 960, 64, [
  framed('_ground', 'ui/row', { left: 0, right: 0, top: 0, bottom: 0 }),
  box('face', { left: 0, right: 0, top: 0, height: 64 }, [
    placed('_head', head, { left: 8, width: 54, height: 54 }),
    text('_labName', { left: 76, width: 220, top: 9, size: 20, bold: true }),
    text('_labLevel', { left: 76, width: 220, bottom: 9, size: 16, color: color.dim }),
    value('_labPosition', columns.position, 110),
    value('_labLogin', columns.login, 170),
    value('_labTotal', columns.total, 90),
    value('_labActive', columns.week, 90),
    value('_labState', columns.state, 110),
    iconButton('_btnExpand', 'ui/icon/down', { right: 8, width: 48, height: 48, size: 20, ink: color.dim }),
    iconButton('_btnCollapse', 'ui/icon/up', { right: 8, width: 48, height: 48, size: 20, ink: color.cyan }),
  ]),
  placed('_operations', operations, { left: 8, right: 8, bottom: 4, height: 48, with: has(Button) }),
]);
