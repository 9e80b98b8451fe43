import type { RankEntry } from '../../rank/records';
import { formOf, list, maybe, num } from './shapes';

/** A leaderboard, from the best place down. */
export const rankList = { rankList: list(formOf<RankEntry>()) };

/** The same with the player's own place and values, who may be far behind the list. */
export const board = { ...rankList, ownRank: maybe(num), integral1: maybe(num), integral2: maybe(num) };
