/*
 * Answers a player's guild war requests: signing up, posting and attacking with teams, sweeps,
 * command seats, reports and rankings. A request about a team first reads the war map as it is
 * known, works out the team's key and loads the lineups it needs, which may take time. Only then
 * does it open the map through changeMap, and place, attack and entrust check the right to the
 * team again there, because guild and map may have changed during the wait. Command seats live in
 * the guild's own war record and are changed through changeOwnGuild or changeGuild instead.
 */
import { enemyGroup } from '../../content/enemies';
import { WAR_BADGE } from '../../content/itemIds';
import { items } from '../../content/rows';
import { guildWarBand } from '../../content/tables/guild';
import { WAR_SORTIES, WAR_SWEEPS } from '../../content/taskTypes';
import {
  mostCommanders,
  seasonAt,
  sortiesADay,
  sweepsADay,
  teamsOfPlayer,
  tiers,
  WarStatus,
} from '../../src/guild/war/season';
import { teamKey, type WarMap } from '../../src/guild/war/WarRecord';
import type { ItemEntry } from '../../src/net/protocol';
import { did } from '../activity/taskProgress';
import { simulate } from '../battle/simulate';
import { npcLineup } from '../battle/teams';
import { Code, deed, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { uuidOf } from '../pvp/duel';
import { give } from '../rules/inventory';
import { isFirst } from '../rules/onceEach';
import { changeGuild, changeOwnGuild } from './changeGuild';
import { captainAtHead, checkRight, type Guild, GuildRight, leaderOf, leaveCommand, placesBy } from './Guild';
import { guildsOn, guildWith, holdGuild } from './guilds';
import { serversAround } from './neighbours';
import { faceOf } from './view';
import { signUp, tierOf } from './war/warData';
import { assault, callHome, enlist, type Fielded, fieldedTeam, teamByKey } from './war/warFight';
import { changeMap, holdRow, mayFight, ownMap, teamsAt, warStateOf } from './war/warMap';
import './war/warSeason';
import { countToday } from './work';

/** The teams of one enemy pay once a day: no guild enriches another by losing on purpose. */
const badgesAWin = 10;

/** Four guilds fight for the pieces of a wreck. The server plays each fight with the teams as they are saved. */
export const guildWar = feature({
  'game.guildWarHandler.signUp': async (player) => {
    const { start } = during(player, WarStatus.signUp);
    await changeOwnGuild(player, (guild) => {
      checkRight(guild, player.user.userId, GuildRight.war);
      if (!mayFight(player, guild)) throw refuse(Code.notActive);
      signUp(guild, start);
    });
    return {};
  },

  'game.guildWarHandler.getStronghold': (player, { id }) => {
    const { map } = ownMap(player);
    // Teams are stored under their keys in the map, while faces are looked up by the owner, so one
    // player with two teams here appears twice.
    const defenders = teamsAt(map, holdRow(id).id).map((key) => {
      const { userId, power, health } = map.teams[key];
      return { ...faceOf(player, userId), userId, power, health };
    });
    return { defenders };
  },

  'game.guildWarHandler.place': async (player, { queue, id, userId }) => {
    const { guild, map: known, side } = ownMap(player);
    const key = keyFor(player, guild, known, queue, userId);
    const { status } = during(player, WarStatus.garrison, WarStatus.war);
    // No lineup is tolerated in one case: calling home a team that the map already knows. Sending
    // a team out needs units that can fight.
    const fielded = await fieldedFor(player, key);
    // A team also comes home when all its units were used up meanwhile.
    if (!fielded && (id || !known.teams[key])) throw refuse(Code.notUsable);
    await changeMap(player, known.id, (map) => {
      checkTeam(player, map, queue, userId);
      // A fresh lineup is enlisted even when the team is only called home. Without one, the entry
      // already on the map is used.
      const team = fielded ? enlist(map, key, side, fielded) : map.teams[key];
      // Coming home leaves before the checks below, so it needs no rest, no friendly hold and no
      // free room, and uses up no sortie.
      if (!id) return callHome(map, key, player.now);
      checkReady(team.backAt, player);
      // An enemy may have taken it.
      if (map.holds[holdRow(id).id].owner !== side) throw refuse(Code.tooLate);
      // Counted on the opened map, since friends may have moved in during the wait. With room for
      // 3, a hold with 2 teams takes one more and a hold with 3 refuses.
      if (teamsAt(map, id).length >= holdRow(id).room) throw refuse(Code.atItsLimit);
      // Once the war has begun each way out is an action.
      if (status === WarStatus.war) countToday(player, 'sorties', sortiesADay);
      team.hold = id;
    });
    return {};
  },

  'game.guildWarHandler.attack': async (player, { queue, id, userId }) => {
    const { guild, map: known, side } = ownMap(player);
    const key = keyFor(player, guild, known, queue, userId);
    during(player, WarStatus.war);
    // Lineups of others take their time to read: before anything is open.
    const fielded: Record<string, Fielded | undefined> = {};
    for (const one of [key, ...teamsAt(known, holdRow(id).id)]) fielded[one] = await fieldedFor(player, one);
    const own = fielded[key];
    // Only the attacker's own lineup is required. A defender without one stays undefined in the
    // record and is left to assault to deal with.
    if (!own) throw refuse(Code.notUsable);
    const { beaten, losers, taken, uuid } = await changeMap(player, known.id, async (map) => {
      checkTeam(player, map, queue, userId);
      checkReady(enlist(map, key, side, own).backAt, player);
      // A friend may have taken it.
      if (map.holds[id].owner === side) throw refuse(Code.tooLate);
      // Comes after the checks on right, rest and owner, so an attack that they refuse never
      // reaches the day's count.
      countToday(player, 'sorties', sortiesADay);
      // Others may have come meanwhile.
      for (const one of teamsAt(map, id)) fielded[one] ??= await fieldedFor(player, one);
      const { last, ...outcome } = assault(player, map, key, id, fielded);
      // No last fight means there is no replay to save and no report to link, so the outcome goes
      // back without a uuid.
      if (!last) return { ...outcome, uuid: undefined };
      await player.game.replays.save(last);
      // Relies on assault having put its own report at the front of the list. Anything that adds a
      // report in between would receive the wrong replay.
      map.reports[0].uuid = uuidOf(last);
      return { ...outcome, uuid: uuidOf(last) };
    });
    did(player, WAR_SORTIES);
    const today = player.calendar.startOf('day', player.now);
    // Runs after the map change has succeeded, so a refused attack marks no team as paid. The
    // day's start is the key, which lets the same team pay again tomorrow.
    const paidBefore = losers.filter((loser) => !isFirst(player.own.paidTeams, today, loser)).length;
    // With 3 beaten and one of them paid for earlier today, this gives 10 * (3 - 1) = 20 badges.
    // At 0 nothing is given and the rewards stay empty.
    const badges = badgesAWin * (beaten - paidBefore);
    return { beaten, taken, uuid, rewards: badges ? give(player, items([WAR_BADGE, badges])) : [] };
  },

  /** Machines that roam the desert. It costs the team nothing. */
  'game.guildWarHandler.sweep': async (player, { queue, id }) => {
    const { map } = ownMap(player);
    during(player, WarStatus.garrison, WarStatus.war);
    const band = guildWarBand.find((one) => one.id === id);
    const fielded = fieldedTeam(player, player.now, queue);
    if (!band) throw refuse(Code.noSuchThing);
    if (!fielded) throw refuse(Code.notUsable);
    // Counted before the fight is played, so a lost sweep uses up one of the day's tries and still
    // counts for the task.
    countToday(player, 'clears', sweepsADay);
    did(player, WAR_SWEEPS);
    // Turns the draw into a whole number for the simulation: 0.5 becomes 2147483648.
    const seed = Math.floor(player.random.next() * 2 ** 32);
    const options = { seed, name: '', mapId: '18', beginTimestamp: player.now };
    // The enemy grows with the war map: at level 20, a band that is 5 harder meets the group for
    // 25.
    const { winTeamId } = simulate(fielded.lineup, npcLineup(enemyGroup(map.level + band.harder)), options);
    const won = winTeamId === 1;
    return { won, rewards: won ? give(player, band.reward) : ([] as ItemEntry[]) };
  },

  /** Commanders may send it from then on. */
  'game.guildWarHandler.entrust': async (player, { queue, on }) => {
    const { guild, map: known, side } = ownMap(player);
    const key = keyFor(player, guild, known, queue);
    const fielded = fieldedTeam(player, player.now, queue);
    if (!fielded) throw refuse(Code.notUsable);
    await changeMap(player, known.id, (map) => {
      checkTeam(player, map, queue);
      // Anything but 1 takes the team back from the commanders. keyFor got no other owner here, so
      // players can only entrust teams of their own.
      enlist(map, key, side, fielded).entrusted = on === 1;
    });
    return {};
  },

  'game.guildWarHandler.askCommander': async (player) => {
    const { userId } = player.user;
    await changeOwnGuild(player, (guild) => {
      const { war } = guild;
      if (!war) throw refuse(Code.notActive);
      // The leader commands anyway.
      if (leaderOf(guild) === userId || war.commanders.includes(userId) || war.asking.includes(userId))
        throw refuse(Code.alreadyTaken);
      war.asking.push(userId);
      const captain = captainAtHead(player, guild);
      // The request waits in the asking list either way. Under a captain the answer comes later as
      // a deed sent to the asker, and under a player it waits for setCommander.
      if (captain) player.send(userId, giveSeat, {}, captain.answerTime(player.now, [2, 10]));
    });
    return {};
  },

  'game.guildWarHandler.setCommander': async (player, { userId, accept }) => {
    await changeOwnGuild(player, (guild) => {
      checkRight(guild, player.user.userId, GuildRight.war);
      const { war } = guild;
      if (!war) throw refuse(Code.notActive);
      // The lists hold numbers and are compared strictly, so the id is converted first.
      const other = Number(userId);
      war.asking = war.asking.filter((one) => one !== other);
      // Commanders who have left the guild are dropped too, which frees their seats before the
      // limit is checked. Taking the player out first keeps a second acceptance from filling two
      // seats.
      war.commanders = war.commanders.filter((one) => one !== other && guild.members[one]);
      // A refusal ends here, with the request and any seat already removed. The same call
      // therefore also dismisses a commander.
      if (!accept) return;
      if (!guild.members[other]) throw refuse(Code.memberGone);
      if (leaderOf(guild) === other) throw refuse(Code.alreadyTaken);
      if (war.commanders.length >= mostCommanders) throw refuse(Code.atItsLimit);
      war.commanders.push(other);
    });
    return {};
  },

  'game.guildWarHandler.getReports': (player) => ({
    list: ownMap(player).map.reports,
  }),

  'game.guildWarHandler.getRankList': (player) => {
    // Before the maps are drawn nobody has fought.
    const guild = guildWith(player, player.user.userId);
    // Without a guild or a drawn map the scores fall back to an empty record, and the list comes
    // out empty instead of failing.
    const { personal = {} } = (guild && warStateOf(player, guild).mapDataMap) ?? {};
    const places = placesBy(player, personal);
    return {
      rankList: places.slice(0, 50).map((userId, index) => ({
        ...faceOf(player, userId),
        userId,
        rank: index + 1,
        integral: personal[userId],
      })),
    };
  },

  'game.guildWarHandler.getTiers': (player) => {
    const all = guildsOn(player, serversAround(player, player.user.gameId)).map(tierOf);
    // Tiers count from 1 and the array from 0: guilds in tiers 1, 1 and 3 give 2, 0, 1 and then
    // zeros. Guilds that captains have among themselves are included.
    return { counts: Array.from({ length: tiers }, (_, index) => all.filter((tier) => tier === index + 1).length) };
  },
});

/** A captain who leads gives the free seats to whoever asks first. */
const giveSeat = deed('warCommander', async (player) => {
  const { userId } = player.user;
  const own = await holdGuild(player);
  // Time has passed since the request, so it is checked anew: the player may have left or been
  // answered, or the captain may no longer lead.
  if (!own?.war?.asking.includes(userId) || !captainAtHead(player, own)) return;
  await changeGuild(player, own.guildId, (guild) => {
    leaveCommand(guild, userId);
    const { commanders } = guild.war!;
    // If the seats filled up in the meantime, the asker gets none and no error is raised.
    if (commanders.length < mostCommanders) commanders.push(userId);
  });
});

/**
 * Refuses outside the allowed phases and hands back the season, so that callers can use its start
 * or status without working it out twice.
 */
function during({ calendar, now }: Player, ...allowed: number[]) {
  const season = seasonAt(calendar, now);
  if (!allowed.includes(season.status)) throw refuse(Code.notActive);
  return season;
}

/** The player's own team, or one that was entrusted to the guild's commanders. */
function keyFor({ user }: Player, guild: Guild, map: WarMap, queue: number, of?: string | number): string {
  if (queue < 1 || queue > teamsOfPlayer) throw refuse(Code.noSuchThing);
  const owner = Number(of ?? user.userId);
  const key = teamKey(owner, queue);
  // Owners need no further right. For somebody else's team, the sender must lead or be a
  // commander, the owner must still be a member, and the team must be marked as entrusted on the
  // map passed in.
  if (owner === user.userId) return key;
  const commands = guild.members[user.userId]?.position === 1 || guild.war?.commanders.includes(user.userId);
  if (!commands || !guild.members[owner] || !map.teams[key]?.entrusted) throw refuse(Code.rightMissing);
  return key;
}

/** Once more when the map is open: meanwhile the guild may have put the player out, or the owner taken the team back. */
const checkTeam = (player: Player, map: WarMap, queue: number, of?: string | number): string =>
  keyFor(player, ownMap(player).guild, map, queue, of);

const fieldedFor = (player: Player, key: string): Promise<Fielded | undefined> | Fielded | undefined => {
  // A key such as 12-3 stands for player 12 and queue 3. The sender's own team comes straight from
  // the player at hand, others are read by key, so callers must await the result.
  const [userId, queue] = key.split('-').map(Number);
  return userId === player.user.userId ? fieldedTeam(player, player.now, queue) : teamByKey(player, key);
};

function checkReady(backAt: number, { now }: Player): void {
  // A team is ready at the very moment of its return: only a later time refuses.
  if (backAt > now) throw refuse(Code.notActive);
}
