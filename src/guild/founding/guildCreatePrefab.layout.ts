/*
 * Lays out the popup for founding a guild: name and notice on top of the shared form, the price
 * and the button below.
 */
import { amberButton, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { picture, row, screen, text } from '../../foundation/layout/pieces';
import { guildCreatePrefab } from './guildCreatePrefab';
import { formInput, formPieces } from './pieces';

/**
 * The button covers 280 from the right and the cost ends at 300, so it stands just left of it.
 * `_iconCost` has no picture until the class loads one.
 */
export default screen(guildCreatePrefab, [
  popup('4_guild23', { width: 900, height: 640 }, [
    ...formPieces([
      ...formInput('_editName', '4_guild2', '4_guild29', 0, 50, 14),
      ...formInput('_editNotice', '4_guild24', '4_guild30', 88, 118, 120),
    ]),
    text('_labVip', { left: 0, bottom: 16, width: 420, size: 18, color: color.dim }),
    row('_cost', { right: 300, bottom: 4, width: 160, height: 56, gap: 8, justify: 'end' }, [
      picture('_iconCost', '', { width: 34, height: 34 }),
      text('_labCost', { size: 24, bold: true }),
    ]),
    amberButton('_btnCreate', '4_guild28', { right: 0, bottom: 0, width: 280, height: 62, size: 26 }),
  ]),
]);
