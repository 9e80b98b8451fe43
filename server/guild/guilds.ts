import { cloneDeep } from 'es-toolkit';
import { minute } from '../../src/foundation/tools/Calendar';
import { type Captain, placeOf } from '../captains/Captain';
import { type GuildSeed, guildsOf } from '../captains/guilds';
import { Code, refuse } from '../codes';
import type { Hand } from '../Hand';
import type { Player } from '../players/Player';
import { nextBoss } from './bossLife';
import { letCaptainsWork } from './captainsWork';
import { type Guild, guilds, type Member, memberIds } from './Guild';
import { newAdventure } from './raids';

// ---- to read

/** A guild as it stands: one with players, or one that captains have among themselves. */
export function lookGuild(hand: Hand, guildId: number): Guild | undefined {
  const kept = hand.shared.look(guilds, guildId);
  if (kept) return kept.isOver ? undefined : kept;
  return ownGuilds(hand, placeOf(guildId)[0], hand.now).find((one) => one.guildId === guildId);
}

/** All guilds of these servers. What captains have among themselves can be told for a moment ago, too. */
export function guildsOn(hand: Hand, gameIds: readonly number[], at = hand.now): Guild[] {
  const kept = [...hand.shared.lookAll(guilds).values()].filter(({ gameId }) => gameIds.includes(gameId));
  const known = new Set(kept.map(({ guildId }) => guildId));
  const others = gameIds.flatMap((gameId) => ownGuilds(hand, gameId, at, known));
  return [...kept.filter(({ isOver }) => !isOver), ...others];
}

const shownRanks = 50;

/** The list of a ranking, from the best on. */
export const ranksOf = (best: readonly Guild[], integralOf: (guild: Guild) => number) =>
  best.slice(0, shownRanks).map((guild, index) => ({
    rank: index + 1,
    userId: guild.guildId,
    gameId: guild.gameId,
    guildName: guild.name,
    guildFlag: guild.flag,
    integral: integralOf(guild),
  }));

/** Where a player is a member, as last saved. */
export const guildWith = ({ shared }: Hand, userId: number): Guild | undefined =>
  [...shared.lookAll(guilds).values()].find(({ members }) => members[userId]);

// ---- to change

/** The player's own one, which nobody else changes until the request is over. */
export async function holdGuild(player: Player): Promise<Guild | undefined> {
  await player.shared.hold();
  return guildWith(player, player.user.userId);
}

export async function openGuild(hand: Hand, guildId: number): Promise<Guild> {
  // Where a player comes to captains, their guild is kept from now on.
  const guild = await hand.shared.open(guilds, guildId, () => cloneDeep(lookGuild(hand, guildId)));
  if (guild.isOver) throw refuse(Code.noSuchThing);
  // Older servers kept none of these.
  guild.boss ??= nextBoss(hand, memberIds(guild));
  guild.adventure ??= newAdventure(hand, memberIds(guild));
  return guild;
}

// ---- the captains' own guilds

interface Drawn {
  /** The quarter of an hour for which it was worked out. */
  quarter: number;
  all: readonly Guild[];
}
const quarter = 15 * minute;
const drawn = new WeakMap<object, Map<number, Drawn>>();

/** As they stand when no player has ever joined them, to be read; those that are known already are left out. */
function ownGuilds(hand: Hand, gameId: number, now: number, known: ReadonlySet<number> = new Set()): Guild[] {
  const { game } = hand;
  if (!game.servers.some((server) => server.gameId === gameId)) return [];
  const servers = drawn.get(game) ?? new Map<number, Drawn>();
  drawn.set(game, servers);
  const current = Math.floor(now / quarter);
  let last = servers.get(gameId);
  if (last?.quarter !== current) {
    last = { quarter: current, all: drawUp(hand, gameId, now) };
    servers.set(gameId, last);
  }
  return last.all.filter(({ guildId }) => !known.has(guildId));
}

/** All that their captains have done this week is told, too. */
function drawUp(hand: Hand, gameId: number, now: number): Guild[] {
  const monday = hand.calendar.startOf('week', now);
  return guildsOf(hand.game.captains.crewOf(gameId), monday).map((seed) => {
    const guild = fromSeed(hand, seed, monday);
    letCaptainsWork(hand, guild, now);
    return guild;
  });
}

const positions = [1, 2, 3, 3] as const;

function fromSeed(hand: Hand, { members, isOpen, top, ...seed }: GuildSeed, now: number): Guild {
  const [{ home }] = members;
  const nothing = { num: 0, since: 0 };
  const joined = ({ userId }: Captain, index: number): [number, Member] => [
    userId,
    { position: positions[index] ?? 4, joinTime: home.opening, week: nothing, day: nothing, total: 0 },
  ];
  const crew = members.map(({ userId }) => userId);
  return {
    ...seed,
    gameId: home.gameId,
    automaticJoin: isOpen ? 1 : 0,
    guildNotice: '',
    members: Object.fromEntries(members.map(joined)),
    boss: nextBoss(hand, crew),
    adventure: newAdventure({ ...hand, now }, crew),
    foundedAt: home.opening,
    workedUntil: now,
    applyMap: {},
    kickMap: {},
    kickWaitTime: 0,
    dissolutionTime: 0,
    log: [],
    gifts: {},
    giftNumber: 0,
    giftAt: now,
    captainsRestAt: top,
  };
}
