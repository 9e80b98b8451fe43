import { game } from '../../engine/Game';

/** On an upright tablet the cards lie below the unit instead of beside it. */
export const isUpright = (): boolean => game.screen.height > game.screen.width;

export const uprightHeight = 610;
