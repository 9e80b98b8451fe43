/*
 * Handles a guild's weekly forest: members fight enemies on a map, flag them, open the boxes that
 * result and compare their guild with others. A battle request checks the enemy against the
 * guild's hits and starts the fight; the end request settles it, pays the player and then records
 * the hit. What the members share lies in guild.adventure, which the handlers alter inside
 * changeOwnGuild or changeGuild, while rewards go to the player through give. Fallen enemies feed
 * back into later fights, as morale and relic gifts raise the lineup.
 */
import { orderBy } from 'es-toolkit';
import { guild_adv_enemy } from '../../content/tables/guild';
import { BATTLE_SCENE } from '../../src/battle/BattleGNS';
import {
  buffShare,
  groupAt,
  guardsDown,
  isDown,
  isOpen,
  levelFor,
  moraleOf,
  raidsADay,
  relicBuffs,
} from '../../src/guild/adventure/board';
import type { ItemEntry } from '../../src/net/protocol';
import { strengthened } from '../battle/combatants';
import { type Lineup, withUnits } from '../battle/Lineup';
import { npcLineup } from '../battle/teams';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { placeIn, settleBattle, startBattle } from '../rules/battles';
import { give } from '../rules/inventory';
import { numOf } from '../rules/tallies';
import { changeGuild, changeOwnGuild } from './changeGuild';
import type { Guild } from './Guild';
import { guildsOn, guildWith, holdGuild, ranksOf } from './guilds';
import { serversAround } from './neighbours';
import { adventureLevel, noteRaid, openBox, raid } from './raids';
import { countToday } from './work';

/**
 * Shares become parts of ten thousand before they reach strengthened, so 0.05 turns into 500.
 */
const tenThousand = 10_000;

/** A forest that grew over a relic: the members cut their way to it. */
export const guildAdventure = feature({
  'game.guildAdventureHandler.battle': async (player, { mapId }) => {
    const { enemyId, difficulty, xy } = placeIn(BATTLE_SCENE.GUILD_ADV, mapId).guildAdvInfo!;
    const enemy = guild_adv_enemy.find(({ enemy_id }) => enemy_id === enemyId);
    // The map id comes with the request, so its parts are checked against the table. Positions are
    // compared as text, so they match by content even if they are separate lists.
    if (!enemy || String(enemy.xy) !== String(xy) || ![1, 2, 3].includes(difficulty)) throw refuse(Code.noSuchThing);
    const guild = ownGuild(player);
    const { hits, level } = guild.adventure;
    // This comes before the check for the end, so an enemy that has fallen answers tooLate even
    // when the whole forest is over.
    if (isDown(hits, enemy)) throw refuse(Code.tooLate);
    if (isOver(player, guild)) throw refuse(Code.eventOver);
    if (guild.level < adventureLevel || !isOpen(guild_adv_enemy, hits, enemy)) throw refuse(Code.notActive);
    // Set by pay alone, so the raid is noted on the guild only if startBattle has called it and
    // the daily count did not refuse.
    let isNew = false;
    await startBattle(player, BATTLE_SCENE.GUILD_ADV, {
      mapId,
      enemy: npcLineup(groupAt(enemy, levelFor(level, difficulty))),
      own: (lineup) => encouraged(lineup, guild),
      pay: () => {
        countToday(player, 'raids', raidsADay);
        isNew = true;
      },
    });
    if (isNew) await changeOwnGuild(player, (one) => noteRaid(player, one, player.user.userId));
    return {};
  },

  /** An enemy that somebody else has just beaten still pays. */
  'game.guildAdventureHandler.battleEnd': async (player) => {
    // The running fight goes first, then the settled one; with neither there is no map to settle.
    const { running, settled } = player.own.battles;
    const { mapId } = running[BATTLE_SCENE.GUILD_ADV] ?? settled[BATTLE_SCENE.GUILD_ADV] ?? {};
    if (!mapId) throw refuse(Code.notActive);
    const { enemyId, difficulty } = placeIn(BATTLE_SCENE.GUILD_ADV, mapId).guildAdvInfo!;
    // Reads the row by position, so the table has to keep its ids in order from 1.
    const enemy = guild_adv_enemy[enemyId - 1];
    const guild = await holdGuild(player);
    // Taken before this fight's own hit is recorded, so it tells whether earlier hits had already
    // brought the enemy down.
    const clear = guild !== undefined && isDown(guild.adventure.hits, enemy);
    // Stays 0 for a lost fight or one from before the current forest, and then nothing is
    // recorded. Otherwise it holds the difficulty, 1 to 3. The callback sets it, so it has run by
    // the time landed is read below.
    let landed = 0;
    const answer = settleBattle(player, BATTLE_SCENE.GUILD_ADV, mapId, ({ winTeamId, beginTimestamp }) => {
      if (winTeamId !== 1) return { winTeamId, rewards: [] as ItemEntry[] };
      // The forest has grown anew since last week.
      if (guild && beginTimestamp >= guild.adventure.startTime) landed = difficulty;
      // A reward of 5 becomes 15 at difficulty 3.
      const reward = enemy.reward.map(({ id, num }) => ({ id, num: num * difficulty }));
      return { winTeamId, rewards: give(player, reward), ...(clear && { clear }) };
    });
    if (landed && guild) {
      // Goes by the guild id read above, not by whichever guild the player belongs to at this
      // moment.
      await changeGuild(player, guild.guildId, (one) => {
        // A fight that was begun in time counts until the next week begins.
        if (!one.adventure.clearedAt) raid(player, one, player.user.userId, enemyId, landed);
      });
    }
    return answer;
  },

  /** A white flag that all members see; a second tap takes it away. */
  'game.guildAdventureHandler.mark': async (player, { id }) => {
    if (!guild_adv_enemy[id - 1]) throw refuse(Code.noSuchThing);
    await changeOwnGuild(player, ({ adventure: { marks, hits } }) => {
      // Any member's second tap removes the flag, whoever set it. A new one needs an enemy that
      // still stands.
      if (marks[id]) delete marks[id];
      else if (!isDown(hits, guild_adv_enemy[id - 1])) marks[id] = player.user.userId;
    });
    return {};
  },

  'game.guildAdventureHandler.openBox': async (player) => {
    const { userId, nickname = '' } = player.user;
    const found = await changeOwnGuild(player, (guild) => {
      // Checked on the guild inside the change; a refusal here ends the request before give is
      // reached.
      if (!guild.adventure.boxes[userId]) throw refuse(Code.notActive);
      return openBox(player.random, guild, userId, nickname);
    });
    return { rewards: give(player, found) };
  },

  'game.guildAdventureHandler.getRecords': (player) => {
    const { raidLog = [], members } = ownGuild(player);
    const fights = Object.entries(members).map(([userId, { raids }]) => [userId, numOf(player, raids, 'day')]);
    return { raidLog, today: Object.fromEntries(fights) };
  },

  /** The guilds by how far they are. */
  'game.guildAdventureHandler.getRankList': (player) => {
    const all = guildsOn(player, serversAround(player, player.user.gameId)).filter(
      ({ level }) => level >= adventureLevel,
    );
    // Adds up the hits on all enemies: hits of 1, 3 and 2 make 6.
    const share = ({ adventure: { hits } }: Guild) => Object.values(hits).reduce((sum, num) => sum + num, 0);
    // Equal sums are ordered by clearedAt, then by guildId, so the order doesn't depend on how the
    // guilds were collected.
    const list = orderBy(all, [share, ({ adventure }) => adventure.clearedAt, 'guildId'], ['desc', 'asc', 'asc']);
    return { rankList: ranksOf(list, share) };
  },
});

function ownGuild(player: Player): Guild {
  const guild = guildWith(player, player.user.userId);
  if (!guild) throw refuse(Code.notInGuild);
  return guild;
}

/**
 * clearedAt is 0 until the forest is cleared. The moment of endTime itself already counts as over.
 */
const isOver = ({ now }: Player, { adventure: { endTime, clearedAt } }: Guild): boolean =>
  now >= endTime || clearedAt > 0;

/** Morale and whatever fallen guards have left strengthen everybody. */
function encouraged(lineup: Lineup, { adventure: { hits } }: Guild): Lineup {
  // With two guards down, the first two names of relicBuffs apply. Each gift stays an object of
  // its own, because merging them would let a repeated name overwrite the earlier one.
  const gifts = relicBuffs
    .slice(0, guardsDown(guild_adv_enemy, hits))
    .map((name) => ({ [name]: buffShare * tenThousand }));
  // Morale is a percentage: 20 becomes 0.2 and then 2000.
  const morale = { atk_per: (moraleOf(guild_adv_enemy, hits) / 100) * tenThousand };
  return withUnits(lineup, (unit) => ({ ...unit, attr: strengthened(unit.attr, morale, ...gifts) }));
}
