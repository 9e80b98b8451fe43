import { PushedState } from '../data/PushedState';

/** What the player has done with the guild, as the server last told it. */
export const ownWork = new PushedState('guildWork').live;
