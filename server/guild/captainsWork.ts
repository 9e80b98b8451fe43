import { sortBy } from 'es-toolkit';
import { range } from '../../content/rows';
import { guildLevel } from '../../content/tables/guild';
import { Random } from '../battle/Random';
import type { Captain } from '../captains/Captain';
import { dutiesOf, dutiesOfDay } from '../captains/guilds';
import { bossFight } from '../captains/scores';
import type { Hand } from '../Hand';
import { hurtBoss } from './bossLife';
import { captainsIn, type Guild, workFor } from './Guild';
import { letCaptainRaid } from './raids';

/** What a captain who does everything brings in a day: by the donation, and by the guild's tasks. */
const donation = { exp: 60, active: 10 };
const tasks = { exp: 208, active: 115 };

const [leastHit, mostHit] = [0.7, 1.1];
const supports = 0.4;
const mostSupport = 2;

type Duties = ReturnType<typeof dutiesOf>;

/** Whatever the captains of a guild have done since they were last looked at happens now, day by day. */
export function letCaptainsWork(hand: Hand, guild: Guild, until: number): void {
  const { game, calendar } = hand;
  const captains = captainsIn(hand, guild);
  const from = guild.workedUntil;
  if (!captains.length || until <= from) return;
  const [first] = captains;
  const lastWeek = calendar.startOf('week', until);
  let isIdle = true;
  for (const index of range(first.dayOf(from), first.dayOf(until))) {
    const [dayStart, dayEnd] = [first.startOf(index), first.startOf(index + 1) - 1];
    const [start, end] = [Math.max(from, dayStart), Math.min(until, dayEnd)];
    const isWhole = start === dayStart && end === dayEnd;
    const seen = captains.flatMap((captain) => {
      const done = isWhole ? dutiesOfDay : between(captain, start, end);
      const at = start + Math.floor(Random.of('duties', captain.userId, start).next() * (end - start));
      return done.tasks ? [{ captain, done, at }] : [];
    });
    if (seen.length) isIdle = false;
    // One after the other, as the logs tell it.
    for (const { captain, done, at } of sortBy(seen, ['at'])) {
      const when = { game, calendar, now: at, send: hand.send.bind(hand) };
      work(when, guild, captain, done);
      // Each week has fights of its own; those of weeks that nobody has seen are forgotten.
      if (at >= lastWeek) fight(when, guild, captain, done);
    }
  }
  // Where nobody came by there is nothing to save.
  if (!isIdle) guild.workedUntil = until;
}

function between(captain: Captain, start: number, end: number): Duties {
  const [before, after] = [dutiesOf(captain, start), dutiesOf(captain, end)];
  return {
    donations: after.donations - before.donations,
    bossFights: after.bossFights - before.bossFights,
    tasks: after.tasks - before.tasks,
  };
}

type When = Pick<Hand, 'game' | 'calendar' | 'now' | 'send'>;

function work(when: When, guild: Guild, { userId }: Captain, done: Duties): void {
  const exp = Math.round(done.donations * donation.exp + done.tasks * tasks.exp);
  const active = Math.round(done.donations * donation.active + done.tasks * tasks.active);
  // Where they have come as far as they want, they only keep the funds up.
  const most = guild.level < guild.captainsRestAt ? exp : guildLevel[guild.level - 1].exp - 1 - guild.exp;
  workFor(when, guild, userId, { exp: Math.max(0, Math.min(exp, most)), active });
}

/** Against the week's boss and in its adventure. Whoever has fought stands by for a friend now and then. */
function fight(when: When, guild: Guild, { userId }: Captain, { bossFights: fights, donations }: Duties): void {
  const chance = Random.of('guildBoss', userId, when.now);
  const hit = bossFight(when.game.briefs.get(userId)?.level ?? 1);
  for (let left = fights; left > 0; left--) {
    hurtBoss(when, guild, userId, Math.round(hit * (leastHit + chance.next() * (mostHit - leastHit))));
  }
  const { supporters } = guild.boss;
  if (fights && supporters.length < mostSupport && chance.next() < supports) supporters.push(userId);
  if (donations) letCaptainRaid(when, guild, userId, Random.of('raid', userId, when.now));
}
