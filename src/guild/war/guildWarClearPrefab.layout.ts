/*
 * Lays out a popup with a count, a team text and a button in its top strip, above a column that is
 * declared empty and needs its rows from code.
 */
import { button, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { column, row, screen, text } from '../../foundation/layout/pieces';
import { guildWarClearPrefab } from './warPopups';

/**
 * `_labTeam` keeps 160 from the right because the button there is 148 wide, which leaves 12
 * between them.
 */
export default screen(guildWarClearPrefab, [
  popup('7_guild85', { width: 760, height: 440 }, [
    row('line', { left: 0, right: 0, top: -4, width: 700, height: 44, gap: 10, justify: 'start' }, [
      text('caption', { key: '7_guild88', size: 18, color: color.dim }),
      text('_labLeft', { size: 22, bold: true }),
    ]),
    text('_labTeam', { right: 160, top: 4, width: 160, size: 19, bold: true, align: 'right' }),
    button('_btnNext', 'guild_warOther', { right: 0, top: -8, width: 148, height: 46, size: 17 }),
    column('_bands', { left: 0, top: 52, width: 712, height: 296, gap: 8, justify: 'start' }),
  ]),
]);
