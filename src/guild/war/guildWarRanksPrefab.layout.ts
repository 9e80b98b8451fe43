/*
 * Puts the boards of `guildWarRanksPrefab` into the shared layout for guild leaderboards.
 */
import { guildRanks } from '../ranks/guildRanks.layout';
import { guildWarRanksPrefab } from './guildWarRanksPrefab';

export default guildRanks(guildWarRanksPrefab, '4_guild120');
