import { cloneDeep, omit } from 'es-toolkit';
import * as v from 'valibot';
import { guildWarConfig, guildWarHold } from '../../../content/tables/guild';
import { seasonAt, WarStatus } from '../../../src/guild/war/season';
import { type GuildWarState, teamKey, type WarMap, type WarReport } from '../../../src/guild/war/WarRecord';
import { Code, refuse } from '../../codes';
import type { Hand } from '../../Hand';
import { difference } from '../../players/difference';
import type { Player } from '../../players/Player';
import { sharedKind } from '../../store/SharedRecords';
import { type Guild, guilds, memberIds, playersIn } from '../Guild';
import { guildWith } from '../guilds';
import { signUp } from './warData';

/** A map as the server keeps it. */
export interface KeptMap extends WarMap {
  id: number;
  /** When its season began. */
  season: number;
  /** For which guilds each player has fought. Who did while an older server ran is missing. */
  foughtFor?: Record<string, number[]>;
  /** What is left of the units of teams that have fought, by team. */
  wounds: Record<string, Record<string, number>>;
  /** The newest first. */
  reports: WarReport[];
}

const map = v.record(v.string(), v.looseObject({}));

export const warMaps = sharedKind<KeptMap>(
  'guildWarMap',
  v.looseObject({
    id: v.number(),
    season: v.number(),
    sides: map,
    holds: map,
    teams: map,
    wounds: map,
    personal: v.record(v.string(), v.number()),
    reports: v.array(v.looseObject({})),
  }),
);

type When = Pick<Hand, 'game' | 'calendar' | 'now'>;

const settingFor = (name: (typeof guildWarConfig)[number]['id']) =>
  guildWarConfig.find(({ id }) => id === name)!.value[0];

const day = 24 * 3_600_000;
const firstOpening = ({ game }: Pick<Hand, 'game'>) =>
  Math.min(...game.servers.map(({ openServerTime }) => openServerTime));

/** Seasons are counted from the week in which the guild's server opened. */
const seasonNumber = ({ game, calendar, now }: When, { gameId }: Pick<Guild, 'gameId'>): number => {
  const { openServerTime } = game.servers.find((one) => one.gameId === gameId)!;
  return Math.round((calendar.startOf('week', now) - calendar.startOf('week', openServerTime)) / (7 * day)) + 1;
};

/** Whether a guild is large enough, and the world old enough. */
export const mayFight = (when: When, guild: Guild): boolean =>
  guild.level >= settingFor('gvg_unlock_guild_lv') &&
  memberIds(guild).length >= settingFor('gvg_unlock_guild_sum') &&
  when.now - firstOpening(when) >= settingFor('gvg_unlock_serverDay') * day;

// ---- maps

function mapWith({ shared, calendar, now }: Hand, guildId: number): Readonly<KeptMap> | undefined {
  const { start } = seasonAt(calendar, now);
  return [...shared.lookAll(warMaps).values()].find(
    ({ season, sides }) => season === start && Object.values(sides).some((side) => side.guildId === guildId),
  );
}

const sideOf = ({ sides }: WarMap, guildId: number): number =>
  Number(Object.keys(sides).find((side) => sides[side].guildId === guildId) ?? -1);

const shown = (map: Readonly<KeptMap>): WarMap => omit(map, ['id', 'season', 'foughtFor', 'wounds', 'reports']);

const viewers = (hand: Hand, { sides }: WarMap): number[] =>
  Object.values(sides).flatMap(({ guildId }) => {
    const guild = hand.shared.look(guilds, guildId);
    return guild && !guild.isOver ? playersIn(guild) : [];
  });

/** Lets `work` change a map; everybody on it sees at once what that has changed. */
export async function changeMap<Answer>(
  hand: Hand,
  mapId: number,
  work: (map: KeptMap) => Answer | Promise<Answer>,
): Promise<Answer> {
  const map = await hand.shared.open(warMaps, mapId);
  const before = cloneDeep(shown(map));
  const answer = await work(map);
  const change = difference(before, shown(map));
  if (change) hand.tellOthers(viewers(hand, map), 'on_gvg_change', { mapDataMap: change });
  return answer;
}

/** A team that is out, or being repaired, stays as it is: its units are in one place at a time, and take their wounds along. */
export function isBound(player: Player, queue: number): boolean {
  const { userId } = player.user;
  const { status } = seasonAt(player.calendar, player.now);
  const guild = guildWith(player, userId);
  const team = guild && mapWith(player, guild.guildId)?.teams[teamKey(userId, queue)];
  return status < WarStatus.results && team !== undefined && (team.hold > 0 || team.backAt > player.now);
}

/** Captains' guilds fill the maps unasked: one that a player joins takes part like any other, and is paid. */
export function takePart(hand: Hand, guild: Guild): void {
  const map = mapWith(hand, guild.guildId);
  if (map && guild.war?.season !== map.season) signUp(guild, map.season);
}

/** Whoever leaves a guild takes their teams along. */
export async function withdraw(hand: Hand, guildId: number, userId: number): Promise<void> {
  const known = mapWith(hand, guildId);
  if (!known || !Object.values(known.teams).some((team) => team.userId === userId)) return;
  await changeMap(hand, known.id, (map) => {
    for (const key of Object.keys(map.teams)) {
      if (map.teams[key].userId !== userId) continue;
      delete map.teams[key];
      delete map.wounds[key];
    }
  });
}

// ---- what players hear

export function warStateOf(hand: Hand, guild: Pick<Guild, 'guildId' | 'gameId'>): GuildWarState {
  const { start, status } = seasonAt(hand.calendar, hand.now);
  const map = mapWith(hand, guild.guildId);
  return { status, season: seasonNumber(hand, guild), season_time1: start, ...(map && { mapDataMap: shown(map) }) };
}

export const tellWar = (player: Player, guild: Guild): void =>
  player.tell('on_gvg_data', { gvgData: warStateOf(player, guild) });

// ---- for those who fight

export function ownMap(player: Player): { guild: Guild; map: Readonly<KeptMap>; side: number } {
  const guild = guildWith(player, player.user.userId);
  if (!guild) throw refuse(Code.notInGuild);
  const map = mapWith(player, guild.guildId);
  if (!map) throw refuse(Code.notActive);
  return { guild, map, side: sideOf(map, guild.guildId) };
}

export const holdRow = (id: number) => {
  const row = guildWarHold.find((one) => one.id === id);
  if (!row) throw refuse(Code.noSuchThing);
  return row;
};
export const teamsAt = ({ teams }: WarMap, hold: number): string[] =>
  Object.keys(teams).filter((key) => teams[key].hold === hold);
