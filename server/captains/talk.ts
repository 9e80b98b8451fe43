import { talk } from '../../content/languages/talk';
import { range } from '../../content/rows';
import { Random } from '../battle/Random';
import type { Hand } from '../Hand';
import type { Captain } from './Captain';
import { daily } from './initiative';
import { keptOf } from './kept';

type TalkKey = keyof typeof talk;
const keysOf = (kind: string) => Object.keys(talk).filter((key) => key.startsWith(`talk_${kind}_`)) as TalkKey[];

/** A line of a captain. Every reader sees it in their own language: `key` goes along with the English text. */
export interface Said {
  captain: Captain;
  at: number;
  key: TalkKey;
  text: string;
}

const said = (captain: Captain, at: number, key: TalkKey): Said => ({ captain, at, key, text: talk[key][1] });

const minute = 60_000;
/** A line in each of these spans, in its first half: so 5 to 15 minutes lie between two. */
const span = 10 * minute;

/** What captains write on a server's channel from one time to another, the oldest first: the same whenever it is asked. */
export function serverTalk(crew: readonly Captain[], from: number, to: number): Said[] {
  const lines = keysOf('server');
  const { gameId, opening } = crew[0].home;
  return range(Math.floor(Math.max(from, opening) / span), Math.floor(to / span)).flatMap((index) => {
    const chance = Random.of('talk', gameId, index);
    const at = index * span + Math.floor((chance.next() * span) / 2);
    const captain = at > from && at <= to && someoneOnline(crew, at, chance);
    // All lines in a new order, then again in another one.
    const order = Random.of('lines', gameId, Math.floor(index / lines.length)).some(lines, lines.length);
    return captain ? said(captain, at, order[index % lines.length]) : [];
  });
}

/** The same for a guild with these captains: one or two lines a day. */
export function guildTalk(members: readonly Captain[], guildId: number, from: number, to: number): Said[] {
  const lines = keysOf('guild');
  return daily(members, from, to, (index) => {
    const chance = Random.of('guild talk', guildId, index);
    return chance.some(members, chance.happens(0.5) ? 2 : 1).map((captain) => {
      const { at } = captain.momentOn(index, chance);
      return said(captain, at, chance.some(lines, 1)[0]);
    });
  });
}

/** Somebody has joined a guild with these captains: one of them greets, as soon as one is there. */
export function welcome(members: readonly Captain[], userId: number, at: number): Said | undefined {
  const chance = Random.of('welcome', userId, at);
  const [captain] = chance.some(members, 1);
  return captain && said(captain, captain.answerTime(at, [1, 5]), chance.some(keysOf('welcome'), 1)[0]);
}

/** What a private message is about, by words of all three languages. */
const topics: [kind: string, words: RegExp][] = [
  ['thanks', /thank|thx|谢|cảm ơn|cám ơn/i],
  ['arena', /\b(arena|race|qualif|rank)|竞技|积分|排位|排名|đấu trường|xếp hạng/i],
  ['aboutGuild', /guild|议会|公会|liên minh/i],
  ['hello', /\b(hi|hello|hey)\b|你好|您好|嗨|chào/i],
];
const repliesADay = 5;

/** The captain's answer to a player's private message; nothing from who is away, or has said enough for today. */
export async function reply(hand: Hand, captain: Captain, from: number, text: string): Promise<Said | undefined> {
  if (!captain.isOnline(hand.now)) return undefined;
  const kept = await keptOf(hand, captain);
  const today = captain.dayOf(hand.now);
  const to = kept.replies?.day === today ? kept.replies.to : {};
  const count = to[from] ?? 0;
  if (count >= repliesADay) return undefined;
  kept.replies = { day: today, to: { ...to, [from]: count + 1 } };
  const kind = topics.find(([, words]) => words.test(text))?.[0] ?? 'other';
  const lines = keysOf(kind);
  const first = Math.floor(captain.chance('reply', from, today).next() * lines.length);
  return said(captain, captain.answerTime(hand.now, [1 / 3, 1.5]), lines[(first + count) % lines.length]);
}

/** A captain who is there at that moment. */
export function someoneOnline(crew: readonly Captain[], at: number, chance: Random): Captain | undefined {
  return chance.some(crew, crew.length).find((captain) => captain.isOnline(at));
}
