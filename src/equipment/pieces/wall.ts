import { picture } from '../../foundation/layout/pieces';

/** The bay in which machines are fitted out, behind a whole screen of any shape. */
export const wall = picture('wall', 'ui/bg/bay', { width: 2500, height: 1100, centerY: 40 });
