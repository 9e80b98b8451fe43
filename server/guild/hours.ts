import { letterOf } from '../../content/letters';
import { day, minute } from '../../src/foundation/tools/Calendar';
import { moment } from '../Agenda';
import { recruitsFor } from '../captains/guilds';
import type { Hand } from '../Hand';
import { letter } from '../social/letters';
import { nextBoss, payPlaces } from './bossLife';
import { guildsByDamage, payWeek } from './bossWeek';
import { letCaptainsWork } from './captainsWork';
import { changeEach, tellAll } from './changeGuild';
import { type Guild, guilds, LogType, memberIds, membersOfWeek, noteIn, playersIn, seatsOf, upkeepOf } from './Guild';
import { letCaptainsGive } from './gifts';
import { watchLeader } from './impeachment';
import { addMember, dissolve, isFree } from './membership';
import { newAdventure, payAdventure } from './raids';

const quarter = 15 * minute;
/** A guild that can't pay ends when nobody has come by for so long. */
const patience = 3 * day;

const kept = ({ shared }: Hand): number[] =>
  [...shared.lookAll(guilds).values()].filter(({ isOver }) => !isOver).map(({ guildId }) => guildId);

/** The week's boss and adventure end before anybody begins the next ones. */
moment(
  'guildWeek',
  (after, calendar) => calendar.endOf('week', after),
  async (hand, at) => {
    const board = new Map<number, number[]>();
    const boardAround = (gameId: number) => {
      const ids = board.get(gameId) ?? guildsByDamage(hand, gameId, at - 1).map(({ guildId }) => guildId);
      return board.set(gameId, ids).get(gameId)!;
    };
    const all = kept(hand);
    const isLast = hand.now < hand.calendar.endOf('week', at);
    if (!isLast && !all.some((guildId) => hadVisitors(hand, hand.shared.look(guilds, guildId) as Guild, at))) return;
    const places = new Map(
      all.map((guildId) => [guildId, boardAround(hand.shared.look(guilds, guildId)!.gameId).indexOf(guildId) + 1]),
    );
    await changeEach(hand, all, async (guild) => {
      // Weeks that the server slept through pay nothing.
      if (hadVisitors(hand, guild, at)) {
        const place = places.get(guild.guildId);
        payPlaces(hand, guild, at);
        if (place) payWeek(hand, guild, place, hand.calendar.startOf('week', at - 1));
        payAdventure(hand, guild);
      }
      guild.boss = nextBoss(hand, memberIds(guild));
      guild.adventure = newAdventure({ game: hand.game, calendar: hand.calendar, now: at }, memberIds(guild));
      guild.raidLog = [];
      guild.former = {};
    });
  },
);

/** Whether one of its players, as of that week, was here in the week that ends. */
const hadVisitors = ({ game }: Hand, guild: Guild, weekEnd: number): boolean =>
  playersIn({ members: membersOfWeek(guild) }).some((userId) => {
    const { lastSeen = 0 } = game.briefs.get(userId) ?? {};
    return game.isOnline(userId) || lastSeen >= weekEnd - 7 * day;
  });

/** The captains of a guild live on, and others find their way to a new one. */
moment(
  'guildHours',
  (after) => after - (after % quarter) + quarter,
  async (hand, at) => {
    const all = kept(hand);
    // A week's end comes in its turn. Those that nobody has seen go by as one.
    const weekEnd = hand.calendar.endOf('week', at);
    const wasSeen = all.some((guildId) => hadVisitors(hand, hand.shared.look(guilds, guildId) as Guild, weekEnd));
    const end = wasSeen ? weekEnd : Math.max(weekEnd, hand.calendar.startOf('week', hand.now));
    const until = Math.min(hand.now, end - 1);
    await changeEach(hand, all, async (guild) => {
      letCaptainsGive(hand, guild, until);
      letCaptainsWork(hand, guild, until);
      await letRecruitsCome(hand, guild, until);
    });
    // Who has found one of them just now may still be asking another.
    await changeEach(hand, all, async ({ applyMap }) => {
      for (const one of Object.keys(applyMap).map(Number)) if (!(await isFree(hand, one))) delete applyMap[one];
    });
    return until;
  },
);

/** Where somebody decides who joins they apply. */
async function letRecruitsCome(hand: Hand, guild: Guild, until: number): Promise<void> {
  if (guild.recruitedUntil === undefined) return;
  const recruits = recruitsFor(hand.game, { ...guild, seats: seatsOf(guild) }, guild.recruitedUntil, until);
  if (!recruits.length) return;
  // Where too few are far enough yet, the others come later.
  guild.recruitedUntil = recruits[recruits.length - 1].at;
  for (const { captain } of recruits) {
    if (memberIds(guild).length >= seatsOf(guild)) return;
    if (!(await isFree(hand, captain.userId))) continue;
    if (guild.automaticJoin) await addMember(hand, guild, captain.userId);
    else guild.applyMap[captain.userId] = hand.now;
  }
}

/** Each morning a guild pays its upkeep, and looks whether its leader still comes by. */
moment(
  'guildDays',
  (after, calendar) => calendar.endOf('day', after),
  async (hand) => {
    await changeEach(hand, kept(hand), async (guild) => {
      watchLeader(hand, guild);
      await payUpkeep(hand, guild);
      tellAll(hand, guild);
    });
    // Days that the server slept through cost nothing.
    return hand.now;
  },
);

async function payUpkeep(hand: Hand, guild: Guild): Promise<void> {
  const { now, game } = hand;
  const cost = upkeepOf(guild);
  if (guild.exp >= cost) {
    guild.exp -= cost;
    return;
  }
  const lastVisit = Math.max(...memberIds(guild).map((userId) => game.briefs.get(userId)?.lastSeen ?? 0));
  if (guild.dissolutionTime && now - lastVisit >= patience) {
    for (const userId of playersIn(guild))
      hand.send(userId, letter, { format: letterOf('guild_dissolved'), params: [guild.name] });
    await dissolve(hand, guild);
    return;
  }
  if (!guild.dissolutionTime) noteIn(guild, hand, LogType.shortOfFunds);
  if (guild.dissolutionTime <= now) guild.dissolutionTime = now + patience;
}
