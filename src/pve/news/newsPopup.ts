import { list, popup } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { framed, type Piece, picture, row, type ScreenClass, screen, text } from '../../foundation/layout/pieces';
import clear from './pveMAVideotape';

/** What is known of a boss: on the left itself, on the right those who have fought it well. */
export const newsPopup = (type: ScreenClass, clears: string, players = ''): Piece =>
  screen(type, [
    popup('4_MA17', { width: 900, height: 560 }, [
      heading('4_MA18', { left: 0, top: 0, width: 380 }),
      framed('weak', 'ui/row', { left: 0, top: 34, width: 380, height: 72 }, [
        picture('_camp', '', { left: 14, width: 44, height: 44 }),
        text('_labWeak', { left: 72, right: 12, top: 12, size: 20, bold: true }),
        text('_labBonus', { left: 72, right: 12, bottom: 10, size: 17, weight: 600, color: color.synced }),
      ]),
      heading('4_MA19', { left: 0, top: 126, width: 380 }),
      row('_skills', { left: 6, top: 158, width: 374, height: 60, gap: 34 }),
      picture('_figure', '', { left: 95, bottom: -6, width: 190, height: 225 }),
      heading(clears, { left: 412, top: 0, width: 280 }),
      text('players', { key: players, right: 8, top: 2, width: 160, size: 17, color: color.dim }),
      list('_clears', { left: 412, right: 0, top: 34, bottom: 0, cell: clear }),
    ]),
  ]);
