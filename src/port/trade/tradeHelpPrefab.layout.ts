/*
 * Lays out the help popup: a sign, its text, a dot for each page and the buttons to turn or go
 * back.
 */
import { button, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { picture, row, screen, text } from '../../foundation/layout/pieces';
import { pages, tradeHelpPrefab } from './tradeHelpPrefab';

/**
 * Each dot takes 12 and a gap of 8, so four pages need 4 × 12 + 3 × 8 = 72 and fit the row's 80.
 * The names _dot0, _dot1 and so on are those the class looks up.
 */
export default screen(tradeHelpPrefab, [
  popup('7_trade1', { width: 660, height: 430 }, [
    picture('_sign', '', { top: 6, width: 96, height: 96 }),
    text('_labText', { left: 30, right: 30, top: 114, height: 120, size: 21, flow: 'fit', align: 'center' }),
    row(
      'dots',
      { bottom: 70, width: pages.length * 20, height: 14, gap: 8 },
      pages.map((_, index) => picture(`_dot${index}`, 'ui/white', { width: 12, height: 12, color: color.line })),
    ),
    button('_btnBefore', '4_thread12', { left: 0, bottom: 0, width: 180 }),
    button('_btnBack', '4_thread11', { bottom: 0, width: 180 }),
    button('_btnNext', '4_thread13', { right: 0, bottom: 0, width: 180 }),
  ]),
]);
