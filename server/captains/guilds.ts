import { mapValues } from 'es-toolkit';
import { range } from '../../content/rows';
import { guildLevel } from '../../content/tables/guild';
import { day } from '../../src/foundation/tools/Calendar';
import { Random } from '../battle/Random';
import type { Surroundings } from '../Hand';
import { type Captain, captainId } from './Captain';
import { guildNames, recruitLines } from './guildWords';
import { daily, type Initiative } from './initiative';

const guildCount = 12;
/** One captain in five belongs to no guild. */
const free = 5;

/** What twenty members bring a day, and what a guild begins with. */
const dailyExp = 3700;
const firstExp = 1000;

/** How far each kind of guild will ever come, and from which level on it takes members. */
const kinds = [
  { top: 6, limitLevel: 1 },
  { top: 9, limitLevel: 10 },
  { top: 12, limitLevel: 10 },
  { top: 16, limitLevel: 20 },
];

const names = Object.values(guildNames).flat();

/** A guild of captains, as it stands when no player has changed it. */
export interface GuildSeed {
  guildId: number;
  name: string;
  /** Background and emblem. */
  flag: string;
  recruitNotice: string;
  level: number;
  /** Towards the next level. */
  exp: number;
  /** Whether whoever applies is taken at once. */
  isOpen: boolean;
  limitLevel: number;
  /** How far its captains will ever bring it. */
  top: number;
  /** The leader first, then the deputy and two officials. */
  members: Captain[];
}

/** Far from the ids of guilds that players found. */
const guildIdOf = (gameId: number, index: number) => captainId(gameId, 1 + index);

/** The captain's own guild, 0 for none. */
export function guildOf({ home, number }: Captain): number {
  if (number % free === 0) return 0;
  const place = number - Math.floor(number / free);
  return guildIdOf(home.gameId, place % guildCount);
}

/** The guilds that the captains of a server have founded among themselves. */
export function guildsOf(crew: readonly Captain[], now: number): GuildSeed[] {
  const [{ home }] = crew;
  const chosen = Random.of('guilds', home.gameId).some(names, guildCount);
  const lines = mapValues(recruitLines, (all) => Random.of('recruit lines', home.gameId).some(all, guildCount));
  return chosen.map((name, index) => {
    const guildId = guildIdOf(home.gameId, index);
    const chance = Random.of('guild', guildId);
    const of = (count: number) => 1 + Math.floor(chance.next() * count);
    const { top, limitLevel } = kinds[index % kinds.length];
    return {
      recruitNotice: lines[guildNames.cn.includes(name) ? 'cn' : 'en'][index],
      guildId,
      name,
      flag: `${of(8)}-${of(12)}`,
      isOpen: index < guildCount / 2,
      limitLevel,
      top,
      ...grownTo(top, firstExp + (Math.max(0, now - home.opening) / day) * dailyExp),
      // The most driven captains come last in a crew.
      members: crew.filter((captain) => guildOf(captain) === guildId).reverse(),
    };
  });
}

function grownTo(top: number, gained: number): { level: number; exp: number } {
  let level = 1;
  let exp = gained;
  for (const row of guildLevel) {
    if (level === top || exp < row.exp) break;
    exp -= row.exp;
    level++;
  }
  return { level, exp: Math.floor(Math.min(exp, guildLevel[level - 1].exp)) };
}

/** The share of the guild's tasks that a captain does in a day. */
const tasksDone = 0.6;
const dutiesIn = (done: number) => ({
  donations: Math.ceil(done),
  bossFights: Math.ceil(done * 2),
  tasks: done * tasksDone,
});

/** What a member has done for the guild today, so far. */
export const dutiesOf = (captain: Captain, now: number) =>
  dutiesIn(Math.max(0, captain.lastVisit(now).days - captain.dayOf(now)));
/** On a day that is over. */
export const dutiesOfDay = dutiesIn(1);

const giftsAWeek = 3;

/** The heart gifts that the captains of a guild hand out, three a week. */
export const heartGifts = (members: readonly Captain[], guildId: number, from: number, to: number): Initiative[] =>
  daily(members, from, to, (index) => {
    const days = Random.of('hearts', guildId, Math.floor(index / 7)).some(range(0, 6), giftsAWeek);
    const chance = Random.of('heart', guildId, index);
    return days.includes(index % 7) ? [chance.some(members, 1)[0].momentOn(index, chance)] : [];
  });

const firstRecruits = 3;
const recruitsADay = 4;

/** Captains without a guild who join one that a player has founded: three within the hour, then four a day to half its seats. */
export function recruitsFor(
  { briefs, captains }: Pick<Surroundings, 'briefs' | 'captains'>,
  guild: { guildId: number; gameId: number; foundedAt: number; seats: number; limitLevel: number },
  from: number,
  to: number,
): Initiative[] {
  const free = captains.crewOf(guild.gameId).filter(({ userId }) => {
    const { guildId, level } = briefs.get(userId)!;
    return guildId === 0 && level >= guild.limitLevel;
  });
  const times = range(1, Math.floor(guild.seats / 2)).map((number) => {
    const hours =
      number <= firstRecruits ? number / (firstRecruits + 1) : (number - firstRecruits) * (24 / recruitsADay);
    return guild.foundedAt + hours * (day / 24);
  });
  const due = times.filter((at) => at > from && at <= to);
  const chosen = Random.of('recruits', guild.guildId, from).some(free, due.length);
  return chosen.map((captain, index) => ({ captain, at: due[index] }));
}
