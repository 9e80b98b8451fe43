/*
 * Builds the inside of a screen that lists guild members: a notice with funds and upkeep,
 * captions, the list and a row of buttons. It gives back pieces and no screen, so the caller
 * supplies the frame and can put its own buttons before the fixed ones. Captions take their left
 * edges from the columns of the member row, so moving a column there moves both.
 */
import { button, iconButton, list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, type Piece, row, text } from '../../foundation/layout/pieces';
import member, { columns } from './guildManageItemPrefab';

/**
 * The width has to equal that of the figure below, 144 for the login and 110 for the others, or
 * the centred texts no longer line up.
 */
const caption = (key: string, left: number, width: number) =>
  text(key, { key, left, width, size: 16, align: 'center', color: color.dim });
/**
 * The name makes the label's name too: 'Funds' is filled through `_labFunds`. Two facts of 190 fit
 * the 392 of their row.
 */
const fact = (key: string, name: string) =>
  row(name, { width: 190, height: 26, gap: 6 }, [
    text('caption', { key, size: 17, color: color.dim }),
    text(`_lab${name}`, { size: 20, bold: true }),
  ]);

/** Notice, funds and members, with `ways` to other parts of the guild below. */
export const membersPanel = (ways: Piece[]): Piece[] => [
  framed('notice', 'ui/well', { left: 0, right: 0, top: 0, height: 62 }, [
    text('caption', { key: '7_guild13', left: 16, top: 8, size: 16, color: color.dim }),
    text('_labNotice', { left: 16, right: 470, top: 30, size: 19, flow: 'cut' }),
    row('facts', { right: 66, width: 392, height: 40, justify: 'end' }, [
      fact('4_guild95', 'Funds'),
      fact('4_guild102', 'Upkeep'),
    ]),
    iconButton('_btnHelp', 'ui/icon/help', { right: 8, width: 48, height: 46, ink: color.cyan }),
  ]),
  box('captions', { left: 0, right: 0, top: 68, height: 24 }, [
    text('name', { key: '4_guild10', left: 76, size: 16, color: color.dim }),
    caption('4_guild12', columns.position, 110),
    caption('7_guild14', columns.login, 144),
    caption('7_guild15', columns.total, 110),
    caption('4_guild11', columns.week, 110),
    caption('4_guild13', columns.state, 110),
  ]),
  list('_members', { left: 0, right: 0, top: 94, bottom: 62, cell: member, gap: 4, stretch: true }),
  row('ways', { left: 0, right: 0, bottom: 0, height: 52, gap: 10 }, [
    ...ways,
    button('_btnSettings', '4_guild52', { width: 160, height: 50, size: 18 }),
    button('_btnLog', '4_guild53', { width: 140, height: 50, size: 18 }),
    button('_btnLeave', 'guild_leave', { width: 150, height: 50, size: 18 }),
    button('_btnDissolve', 'guild_dissolve', { width: 150, height: 50, size: 18 }),
  ]),
];
