/*
 * Builds the ranking screen of the boss from the shared guildRanks layout.
 */
import { guildRanks } from '../ranks/guildRanks.layout';
import { guildBossRanksPrefab } from './guildBossRanksPrefab';

export default guildRanks(guildBossRanksPrefab, '4_guild119');
