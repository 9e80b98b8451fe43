import type { Box } from '../../foundation/layout/pieces';

/** Where the HUD has room for what only one mode shows: at the lower edge, right of the keys on the left. */
export const besideKeys = (keys: 1 | 2): Box => ({ left: 24 + keys * 76, bottom: 16, safe: 'left' });
export const besideKeysHeight = 58;
