/*
 * Lays out the guild list as a full screen: search box and buttons on top, then the captions, the
 * list, the line about the servers and the navigation bar. Rows and captions are both placed from
 * the right edge by the shared columns, so they stay aligned when the list is stretched. The
 * pieces are named as guildListPrefab looks them up.
 */
import { amberButton, button, iconButton, input, list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, type Piece, picture, row, text, whole } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import navigationPrefab from '../../home/navigation/navigationPrefab.layout';
import guildListItemPrefab, { columns } from './guildListItemPrefab.layout';
import { guildListPrefab } from './guildListPrefab';

/**
 * The captions are 140 wide and the figures below them 120, so callers take 10 off the column's
 * offset to keep both on one centre: for the server that is 640 + 70 = 710 and 650 + 60 = 710. The
 * key doubles as the name of the piece.
 */
const caption = (key: string, right: number): Piece =>
  text(key, { key, right, width: 140, size: 16, align: 'center', color: color.dim });

/** Guilds to join, and the way to found one. */
export default fullScreen(
  guildListPrefab,
  {
    title: 'ui_guild',
    home: true,
    background: picture('background', 'ui/guild/night', { width: 1740, height: 980 }),
  },
  [
    box('_head', { left: 16, right: 16, top: 76, height: 52, safe: true }, [
      input('_editName', { left: 0, width: 300, height: 52, hint: 'guild_searchHint', maxLength: 14, size: 18 }),
      iconButton('_btnSearch', 'ui/icon/search', { left: 308, width: 56, height: 52 }),
      button('_btnRefresh', '4_guild7', { left: 372, width: 130, height: 52 }),
      row('own', { right: 0, width: 480, height: 52, justify: 'end' }, [
        button('_btnCreate', '4_guild9', { width: 210, height: 52, icon: 'ui/icon/flag' }),
        amberButton('_btnQuick', '4_guild8', { width: 190, height: 52 }),
      ]),
    ]),
    box('captions', { left: 16, right: 16, top: 134, height: 26, safe: true }, [
      text('name', { key: '4_guild2', left: 94, size: 16, color: color.dim }),
      caption('4_guild3', columns.server - 10),
      caption('4_guild4', columns.level - 10),
      caption('4_guild5', columns.members - 10),
      caption('4_guild6', columns.active - 10),
    ]),
    list('_list', {
      ...{ left: 16, right: 16, top: 162, bottom: 142, safe: true, cell: guildListItemPrefab, stretch: true, gap: 6 },
      ...{ empty: 'guild_noneFound', emptyIcon: 'ui/icon/search' },
    }),
    text('_labServers', { left: 20, right: 20, bottom: 112, size: 16, color: color.dim, safe: true }),
    box('_navigationPrefab', whole, [navigationPrefab]),
  ],
);
