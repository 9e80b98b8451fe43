/*
 * Lays out the popup for the post of commander: free seats, pay and the button to apply on top,
 * the candidates in a list below.
 */
import { button, list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { screen, text } from '../../foundation/layout/pieces';
import { guildWarRequstCommanderPrefab } from './warPopups';
import { candidate } from './warRows.layout';

/**
 * The list begins at 62 to clear the button, which reaches down to 48, and the second text, which
 * begins at 28.
 */
export default screen(guildWarRequstCommanderPrefab, [
  popup('7_guild69', { width: 660, height: 520 }, [
    text('_labSeats', { left: 0, top: 0, width: 300, size: 18, weight: 600, color: '#b9df1b' }),
    text('reward', { key: 'guild_warCommanderPay', left: 0, top: 28, width: 440, size: 17, color: color.dim }),
    button('_btnApply', '7_guild80', { right: 0, top: 0, width: 148, height: 48 }),
    list('_list', { left: 0, right: 0, top: 62, bottom: -8, cell: candidate, gap: 6, empty: '7_guild84' }),
  ]),
]);
