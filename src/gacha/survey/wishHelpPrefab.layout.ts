/*
 * Lays out the help window, with the rules above and the chances below, where the column of 120
 * takes three rows of 36 with gaps of 2, 112 in all.
 */
import { popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { column, screen, text } from '../../foundation/layout/pieces';
import { wishHelpPrefab } from './wishHelpPrefab';

/**
 * Both headings share this and add only their own `top`.
 */
const caption = { left: 0, size: 18, weight: 600, width: 592, color: color.dim } as const;

export default screen(wishHelpPrefab, [
  popup('4_wish25', { width: 640, height: 416 }, [
    text('how', { key: 'wishpool_help_title', ...caption, top: 0 }),
    text('_labRules', { left: 0, right: 0, top: 30, height: 116, size: 18, flow: 'fit', align: 'left', valign: 'top' }),
    text('rates', { key: 'wishpool_rate_title', ...caption, top: 160 }),
    column('_rates', { left: 0, top: 192, width: 592, height: 120, gap: 2 }),
  ]),
]);
