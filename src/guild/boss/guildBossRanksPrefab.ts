/*
 * Supplies the two boards of the full boss ranking, members and guilds, to the shared GuildRanks
 * screen. Each board says how its list is loaded and which rewards its button opens.
 */
import { openPopup } from '../../foundation/loader/openPopup';
import { type GuildBoard, GuildRanks, guildRanks } from '../pieces/GuildRanks';
import { bossPlaces, currentBoss } from './bossState';
import { guildBossHelper } from './guildBossHelper';

export const bossBands = 'mainScene/prefabs/pveMobileFortressPrefab/pveMFRankPrefab';

/** Who has hurt the boss most, and which guild was best in this week. */
export class guildBossRanksPrefab extends GuildRanks {
  protected override boards(): GuildBoard[] {
    return [
      {
        id: 'guild',
        key: 'guild_bossMembers',
        kind: 'guild',
        // The places are already in the local state, so show is called at once.
        load: (show) => show(bossPlaces()),
        openRewards: () => openPopup(bossBands, 'boss', currentBoss()?.bossId),
      },
      {
        id: 'guild1',
        key: 'guild_bossGuilds',
        kind: 'guild1',
        // Here the helper gets show and hands over the list itself.
        load: (show) => guildBossHelper.getRankList(show),
        // Opens the same popup as the members' board, but with the bands of 'guild1' and no boss.
        openRewards: () => openPopup(bossBands, 'guild1'),
      },
    ];
  }
}

export default guildRanks(guildBossRanksPrefab, '4_guild119');
