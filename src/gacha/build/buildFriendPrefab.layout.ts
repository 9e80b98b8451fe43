/*
 * Lays out a panel with a title, the picture of a token, a text on where it comes from, and the
 * rates. `buildFriendPrefab` reaches `_token` and `_rates` by these names.
 */
import { panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { picture, screen, text, whole } from '../../foundation/layout/pieces';
import { buildFriendPrefab } from './buildFriendPrefab';
import { rateRows } from './rateRows';

/**
 * Side margins for the texts; the left one equals that of the rates, so they line up.
 */
const words = { left: 16, right: 16 };

/** Builds that friends pay for. */
export default screen(buildFriendPrefab, [
  panel({ ...whole, bottom: 136 }, [
    text('title', { key: '4_wish46', size: 20, bold: true, ...words, top: 12 }),
    picture('_token', '', { top: 52, width: 96, height: 96 }),
    text('from', {
      key: 'ui_friendsSend',
      ...{ ...words, top: 156, height: 74, size: 17, flow: 'fit', align: 'center', valign: 'top', color: '#ffe6c4' },
    }),
    text('rates', { key: 'wishpool_rate_title', size: 17, weight: 600, ...words, top: 236, color: color.dim }),
    rateRows('_rates', { left: 16, top: 264, height: 80 }),
  ]),
]);
