import { iconButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import type { Box, Piece } from '../../foundation/layout/pieces';

/** Open and closed lock in one place: a tap on the one that shows turns it over. */
export const lockButton = (place: Box): Piece[] => [
  iconButton('_btn_unlock', 'ui/icon/unlock', { width: 44, size: 22, ...place }),
  iconButton('_btn_lock', 'ui/icon/lock', { width: 44, size: 22, ink: color.amber, active: false, ...place }),
];
