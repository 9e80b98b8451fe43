import { PushedState } from '../data/PushedState';
import type { GuildWork } from './GuildWork';

const state = new PushedState<GuildWork>();

/** What the player has done with the guild, as the server last told it. */
export const ownWork: Readonly<GuildWork> = state.record;

export const mergeWork = (delta: Partial<GuildWork>): void => state.merge(delta);
