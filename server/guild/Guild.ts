import { pull, sumBy } from 'es-toolkit';
import * as v from 'valibot';
import { guildLevel } from '../../content/tables/guild';
import { settingsOf } from '../../src/foundation/config/Tables';
import type {
  GuildAdventure,
  GuildBoss,
  GuildGift,
  GuildLogData,
  GuildLogEntry,
  GuildPosition,
  RaidLogEntry,
} from '../../src/guild/GuildRecord';
import { GuildRight, hasRight } from '../../src/guild/rights';
import type { GuildWarData } from '../../src/guild/war/WarRecord';
import { type Captain, isCaptain } from '../captains/Captain';
import { Code, refuse } from '../codes';
import type { Hand } from '../Hand';
import { configTables } from '../rules/tables';
import { numOf, type Tally } from '../rules/tallies';
import { sharedKind } from '../store/SharedRecords';

export interface Member {
  position: GuildPosition;
  joinTime: number;
  /** Activity: of the week, of the day, and in all. */
  week: Tally;
  day: Tally;
  total: number;
  /** Fights of the adventure. */
  raids?: Tally;
  /** When the member has last hurt the guild's boss. */
  foughtAt?: number;
  /** 0 while they are here. */
  leftAt?: number;
}

/** What a guild takes from one season of the guild war into the next. */
interface GuildWarPart extends Omit<GuildWarData, 'bUnlock'> {
  /** The beginning of the last season that it took part in. */
  season: number;
}

/** What the server keeps of a guild. One of the captains' own is only kept once a player has joined it. */
export interface Guild {
  guildId: number;
  gameId: number;
  name: string;
  flag: string;
  level: number;
  /** Towards the next level; the upkeep is paid from it, too. */
  exp: number;
  guildNotice: string;
  recruitNotice: string;
  automaticJoin: 0 | 1;
  limitLevel: number;
  foundedAt: number;
  /** It was dissolved: nobody finds it any more, but what its last week has brought is still paid. */
  isOver?: boolean;
  members: Record<number, Member>;
  /** Who has left this week: what they have done stays in it, and whoever comes back goes on from there. */
  former?: Record<number, Member>;
  applyMap: Record<number, number>;
  kickMap: Record<number, number>;
  kickWaitTime: number;
  dissolutionTime: number;
  /** The newest first. */
  log: GuildLogEntry[];
  gifts: Record<number, GuildGift>;
  /** Of the last gift: no other one ever gets it. */
  giftNumber: number;
  /** The last one of a captain. */
  giftAt: number;
  boss: GuildBoss;
  adventure: GuildAdventure;
  /** The newest first. */
  raidLog?: RaidLogEntry[];
  /** None until its first season of the guild war. */
  war?: GuildWarPart;
  /** Up to when the work of its captains is counted. */
  workedUntil: number;
  /** The level up to which its captains bring it. */
  captainsRestAt: number;
  /** Only a guild that a player has founded looks for captains: until then it has. */
  recruitedUntil?: number;
}

const tally = v.looseObject({ num: v.number(), since: v.number() });
const times = v.record(v.string(), v.number());

/** What every guild has had from the beginning. */
const guildShape = v.looseObject({
  guildId: v.number(),
  gameId: v.number(),
  name: v.string(),
  level: v.number(),
  exp: v.number(),
  members: v.record(v.string(), v.looseObject({ position: v.number(), week: tally, day: tally })),
  applyMap: times,
  kickMap: times,
  log: v.array(v.looseObject({})),
});

export const guilds = sharedKind<Guild>('guild', guildShape);

type When = Pick<Hand, 'calendar' | 'now'>;

export const guildSettings = settingsOf(configTables, 'guildConfig');

export const lastLevel = guildLevel.length;
export const seatsOf = ({ level }: Pick<Guild, 'level'>) => guildLevel[level - 1].members;
export const upkeepOf = ({ level }: Pick<Guild, 'level'>) => 40 * level;

export const memberIds = ({ members }: Pick<Guild, 'members'>): number[] => Object.keys(members).map(Number);
/** Those behind whom somebody sits. */
export const playersIn = (guild: Pick<Guild, 'members'>): number[] =>
  memberIds(guild).filter((userId) => !isCaptain(userId));
/** The server's own. */
export const captainsIn = ({ game }: Pick<Hand, 'game'>, guild: Pick<Guild, 'members'>): Captain[] =>
  memberIds(guild).flatMap((userId) => game.captains.find(userId) ?? []);
/** Everybody who was a member this week. */
export const membersOfWeek = ({ members, former }: Pick<Guild, 'members' | 'former'>): Guild['members'] => ({
  ...former,
  ...members,
});
/**
 * What the guild earns together is for whoever has helped, also if they have left since, and for the members who were there when
 * it began: not for who comes to be paid.
 */
export function earnersOf(guild: Guild, begin: number, hasHelped: (userId: number) => boolean): number[] {
  const members = membersOfWeek(guild);
  return memberIds({ members }).filter((userId) => {
    const { joinTime, leftAt } = members[userId];
    return leftAt ? leftAt > begin && hasHelped(userId) : joinTime <= begin || hasHelped(userId);
  });
}
export const leaderOf = (guild: Pick<Guild, 'members'>): number | undefined =>
  memberIds(guild).find((userId) => guild.members[userId].position === 1);
/** By a player; the others were the captains' own. */
export const isFounded = ({ recruitedUntil }: Pick<Guild, 'recruitedUntil'>): boolean => recruitedUntil !== undefined;
/** The server's own captain who leads it. */
export const captainAtHead = ({ game }: Pick<Hand, 'game'>, guild: Pick<Guild, 'members'>): Captain | undefined =>
  game.captains.find(leaderOf(guild) ?? 0);
export const positionIn = ({ members }: Pick<Guild, 'members'>, userId: number): GuildPosition =>
  members[userId]?.position ?? 4;

/** Everybody by how much they have done. Whoever has left keeps the place: nobody gains by putting others out. */
export const placesBy = ({ game }: Pick<Hand, 'game'>, done: Readonly<Record<string, number>>): number[] =>
  Object.keys(done)
    .map(Number)
    .filter((userId) => !game.isGone(userId))
    .sort((a, b) => done[b] - done[a]);

/** Frees a commander's seat, or takes an application for one back. */
export function leaveCommand({ war }: Guild, userId: number): void {
  for (const list of [war?.commanders, war?.asking]) if (list) pull(list, [userId]);
}

/** Whoever leads commands in the war anyway. */
export function makeLeader(guild: Guild, userId: number): void {
  guild.members[userId].position = 1;
  leaveCommand(guild, userId);
}

export function checkRight(guild: Guild, userId: number, right: number): void {
  if (!guild.members[userId]) throw refuse(Code.notInGuild);
  if (!hasRight(guild.members[userId].position, right)) throw refuse(Code.rightMissing);
}
export { GuildRight };

export const weekOf = (when: When, guild: Guild): number =>
  sumBy(Object.values(membersOfWeek(guild)), ({ week }) => numOf(when, week, 'week'));
export const todayOf = (when: When, guild: Guild): number =>
  sumBy(Object.values(membersOfWeek(guild)), ({ day }) => numOf(when, day, 'day'));

/** How many the day's boxes count on: who was there in the morning, or at the founding, whoever comes or goes since. */
export function morningMembers({ calendar, now }: When, guild: Guild): number {
  const begin = Math.max(calendar.startOf('day', now), guild.foundedAt);
  const wasThere = ({ joinTime, leftAt }: Member) => joinTime <= begin && (!leftAt || leftAt > begin);
  return Object.values(membersOfWeek(guild)).filter(wasThere).length;
}

// ---- what changes

const longestLog = 100;

export function noteIn(guild: Guild, { now }: Pick<Hand, 'now'>, type: number, data: GuildLogData = {}): void {
  guild.log = [{ type, createTime: now, data }, ...guild.log].slice(0, longestLog);
}

/** Log types that nobody did by name. */
export const LogType = {
  joined: 1,
  left: 2,
  founded: 3,
  removed: 4,
  position: 5,
  leader: 6,
  level: 7,
  shortOfFunds: 8,
  impeachment: 9,
  bossFell: 10,
  relicFell: 11,
  warOver: 12,
} as const;

/** A member's work: experience for the guild, and activity. */
export function workFor(
  hand: When,
  guild: Guild,
  userId: number,
  { exp = 0, active = 0 }: { exp?: number; active?: number },
): void {
  gain(hand, guild, exp);
  const member = guild.members[userId];
  if (!member || !active) return;
  const { calendar, now } = hand;
  member.week = { num: numOf(hand, member.week, 'week') + active, since: calendar.startOf('week', now) };
  member.day = { num: numOf(hand, member.day, 'day') + active, since: calendar.startOf('day', now) };
  member.total += active;
}

function gain(hand: When, guild: Guild, exp: number): void {
  guild.exp += exp;
  while (guild.level < lastLevel && guild.exp >= guildLevel[guild.level - 1].exp) {
    guild.exp -= guildLevel[guild.level - 1].exp;
    guild.level++;
    noteIn(guild, hand, LogType.level);
  }
  if (guild.exp >= upkeepOf(guild)) guild.dissolutionTime = 0;
}
