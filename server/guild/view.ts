/*
 * Turns a stored guild into what is shown of it. briefOfGuild gives the public part, and
 * recordOfGuild starts from that and adds what members see. The member map in the record carries
 * no faces; withFaces adds them to a map of members by way of faceOf. Activity is worked out for
 * the present moment, so a result grows stale and is best built anew when needed.
 */
import { mapValues } from 'es-toolkit';
import type { GuildBrief, GuildMember, GuildRecord } from '../../src/guild/GuildRecord';
import type { Hand } from '../Hand';
import { publicPart } from '../players/brief';
import { numOf } from '../rules/tallies';
import { type Guild, memberIds, morningMembers, seatsOf, todayOf, upkeepOf, weekOf } from './Guild';
import { impeachedUntil } from './heirs';
import { warDataOf } from './war/warData';

/** What everybody may know of a guild. */
export const briefOfGuild = (hand: Hand, guild: Guild): GuildBrief => ({
  guildId: guild.guildId,
  gameId: guild.gameId,
  name: guild.name,
  flag: guild.flag,
  level: guild.level,
  limitLevel: guild.limitLevel,
  automaticJoin: guild.automaticJoin,
  recruitNotice: guild.recruitNotice,
  userNum: memberIds(guild).length,
  member_max: seatsOf(guild),
  active: weekOf(hand, guild),
});

/** Somebody as the lists of a guild show them. */
export function faceOf({ game, now }: Hand, userId: number): GuildMember['userData'] {
  const brief = game.briefs.get(userId);
  const online = game.isOnline(userId);
  // Undefined for somebody without a brief. While a player is online loginTime is the present
  // moment, otherwise the time they were last seen.
  return brief && { ...publicPart(brief), online, loginTime: online ? now : brief.lastSeen };
}

export const withFaces = (hand: Hand, members: Record<string, GuildMember>): Record<string, GuildMember> =>
  mapValues(members, (member, userId) => ({ ...member, userData: faceOf(hand, Number(userId)) }));

/**
 * Only position and activity are taken over; other fields of a stored member, such as joinTime and
 * raids, stay out of the record.
 */
const membersOf = (hand: Hand, guild: Guild): Record<string, GuildMember> =>
  mapValues(guild.members, ({ position, week, day, total }, userId) => ({
    userId: Number(userId),
    position,
    userActive: numOf(hand, week, 'week'),
    todayActive: numOf(hand, day, 'day'),
    totalActive: total,
  }));

/** A guild as its members see it; who they are is told apart, for it changes by itself. */
export function recordOfGuild(hand: Hand, guild: Guild): GuildRecord {
  const { userNum, active, ...brief } = briefOfGuild(hand, guild);
  // applyMap, kickMap, gifts, boss and adventure are the guild's own objects, not copies: whoever
  // changes them in the record changes the guild.
  return {
    ...brief,
    exp: guild.exp,
    daily_cost: upkeepOf(guild),
    guildNotice: guild.guildNotice,
    todayActive: todayOf(hand, guild),
    morningMembers: morningMembers(hand, guild),
    userMap: membersOf(hand, guild),
    former: mapValues(guild.former ?? {}, (_, userId) => faceOf(hand, Number(userId))),
    applyMap: guild.applyMap,
    kickMap: guild.kickMap,
    kickWaitTime: impeachedUntil(hand, guild),
    dissolutionTime: guild.dissolutionTime,
    giftMap: guild.gifts,
    boss: guild.boss,
    adventure: guild.adventure,
    guildGVGData: warDataOf(hand, guild),
  };
}
