import { isMap } from '../../src/data/plainData';
import { keepAlike } from './difference';
import type { PlayerRecord } from './PlayerRecord';

/** What the server keeps of a new player. All records share it for as long as nothing of it has changed. */
const beginning: PlayerRecord['own'] = frozen({
  lastDay: 0,
  lastLogin: 0,
  lastSeen: 0,
  giftCodes: [],
  handbookRewards: [],
  orders: 0,
  things: 0,
  recharges: [],
  lastAnswers: [],
  mails: [],
  letters: 0,
  draws: {},
  eventDraws: {},
  wishes: {},
  tallies: {},
  paidBosses: { since: 0, ids: [] },
  paidTeams: { since: 0, ids: [] },
  battles: { running: {}, settled: {} },
  bestPower: { season: 0, power: 0, before: 0 },
  hunt: { cards: [], turned: [], flips: 0, weekday: 0, at: 0 },
  shoutedAt: 0,
  everydayBattle: { cleared: 0, foughtAt: 0 },
  campaign: {
    recodeMap: {},
    campMap: {},
    waveValue: 0,
    randomEvent: {},
    randomEventExt: {},
    backCount: 0,
    torture: {},
  },
  taskClaims: {},
  done: {},
  taskStarts: {},
  shops: {},
  shelves: {},
  signCards: {},
  levelFund: { payTypeList: [], exchangeArr: [], exchangeArr2: [] },
  scores: {},
  likes: {},
  likedCards: { since: 0, userIds: [] },
  friendships: {
    friends: [],
    requests: [],
    blocked: [],
    gifts: [],
    sent: { since: 0, userIds: [] },
    askedUntil: 0,
  },
  guildLevel: 0,
  guildLeftAt: 0,
  chats: {},
  fortunes: {},
  paidTrade: 0,
  industry: { industryLevel: 1, industryExp: 0 },
});

/** A new player's record names little of all this, and the file of an older one lacks what has come since. */
export function completeRecord(
  record: Omit<PlayerRecord, 'own'> & { own: Partial<PlayerRecord['own']> },
): PlayerRecord {
  const own = filled(beginning, record.own);
  keepAlike(beginning, own);
  return { ...record, own };
}

function filled<T extends object>(whole: T, known: Partial<T>): T {
  const all = { ...whole, ...known };
  for (const key in whole) {
    const [first, part] = [whole[key], known[key]];
    if (isMap(first) && isMap(part)) all[key] = filled<object>(first, part) as never;
  }
  return all;
}

/** Whoever changed it by mistake would change every player. */
function frozen<T extends object>(whole: T): T {
  for (const part of Object.values(whole)) if (typeof part === 'object') frozen(part);
  return Object.freeze(whole);
}
