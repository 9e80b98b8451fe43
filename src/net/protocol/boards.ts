import type { RankEntry } from '../../rank/records';
import { formOf, list, maybe, num } from './shapes';

/** A leaderboard, from the best place down. */
export const rankList = { rankList: list(formOf<RankEntry>()) };

/** The same with the player's own values, also behind the list. */
export const board = { ...rankList, integral1: maybe(num), integral2: maybe(num) };
