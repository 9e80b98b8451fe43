/*
 * Lays out the guild interior's screen and ties it to guildInteriorPrefab, which fills the pieces
 * through $ui under the names given here, so a renamed piece must be renamed there too. Level,
 * progress and bonus have fixed heights in the room, while the panel for raising and the list of
 * errands both start at roomHeight + 6. The panel is 336 wide and the list begins at 352, a gap of
 * 16. The list stops 72 above the bottom, 12 clear of the 60-high button.
 */
import { Reminder } from '../../data/Reminder';
import { amberButton, button, list, progressBar, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, has, row, screen, text } from '../../foundation/layout/pieces';
import { nearRoom, roomHeight } from '../council/nearRoom';
import guildInteriorItemPrefab from './guildInteriorItemPrefab.layout';
import { guildInteriorPrefab } from './guildInteriorPrefab';

/**
 * Shared by the level and the bonus, which stand outside the framed panel; the texts inside it go
 * without.
 */
const outline = { color: color.ink, width: 4 };

/** Errands for the guild: whoever has units to spare sends them out. */
export default screen(guildInteriorPrefab, [
  nearRoom('7_guild180', 'nearOffice', [
    text('_labLevel', { left: 2, top: 134, size: 38, bold: true, outline }),
    progressBar('_progress', { left: 2, top: 182, width: 330, height: 10, tint: color.amber }),
    text('_labBonus', { right: 2, top: 168, width: 500, size: 19, weight: 600, outline }),
    framed('_raise', 'ui/well', { left: 0, top: roomHeight + 6, bottom: 0, width: 336 }, [
      text('caption', { key: '7_guild181', left: 20, top: 16, size: 20, bold: true }),
      text('_labNext', {
        left: 20,
        right: 20,
        top: 46,
        height: 46,
        size: 17,
        flow: 'fit',
        align: 'left',
        color: color.dim,
      }),
      row('_costs', { left: 20, right: 20, top: 104, height: 100, gap: 12 }),
      button('_btnRaise', '7_guild182', { left: 20, right: 20, bottom: 16, height: 56, with: has(Reminder) }, [
        redDot(),
      ]),
    ]),
    list('_errands', {
      ...{ left: 352, right: 0, top: roomHeight + 6, bottom: 72, cell: guildInteriorItemPrefab, gap: 6, stretch: true },
      ...{ empty: '7_guild205', emptyIcon: 'ui/icon/check' },
    }),
    amberButton('_btnReceive', '2_10309', { right: 0, bottom: 0, width: 260, height: 60, size: 24 }),
  ]),
]);
