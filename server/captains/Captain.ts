import { once } from 'es-toolkit';
import { cast } from '../../content/cast';
import { range } from '../../content/rows';
import { name1, name2 } from '../../content/tables/home';
import type { Calendar } from '../../src/foundation/tools/Calendar';
import { day } from '../../src/foundation/tools/Calendar';
import { Random } from '../battle/Random';
import { along, type Line } from './along';

const hour = 3_600_000;

/** How many there are on each server: enough for a tournament, and for guilds that have seats left. */
export const crewSize = 300;
/** Far from the ids of players. */
const firstId = 8_000_000;
const idsOfServer = 1000;
export const captainId = (gameId: number, number: number) => firstId + gameId * idsOfServer + number;
export const isCaptain = (userId: number) => userId >= firstId;
/** Server and number of the captain with that id. */
export const placeOf = (userId: number): [gameId: number, number: number] => [
  Math.floor((userId - firstId) / idsOfServer),
  (userId - firstId) % idsOfServer,
];

/** The server that captains live on. */
export interface Home {
  gameId: number;
  /** When it opened. */
  opening: number;
  calendar: Calendar;
}

type Span = readonly [least: number, most: number];

interface Kind {
  /** The last captain who is of it. */
  last: number;
  /** Of the progress that a player makes who comes each day and pays nothing. */
  pace: Span;
  /** The level at which they have seen enough. */
  top: Span;
  /** Visits a day, and how long each lasts, in hours. */
  visits: number;
  stay: number;
}

/** Easy-going, steady, keen and driven ones. */
const kinds: Kind[] = [
  { last: 70, pace: [0.3, 0.55], top: [8, 30], visits: 1, stay: 0.5 },
  { last: 180, pace: [0.55, 0.85], top: [25, 65], visits: 2, stay: 1 },
  { last: 260, pace: [0.78, 1.04], top: [98, 150], visits: 4, stay: 1 },
  { last: crewSize, pace: [1.0, 1.2], top: [160, 160], visits: 6, stay: 1 },
];
const bestPace = 1.2;

/** The level after so many days; from 100 on only units still rise, in the sync centre. */
const levels: Line = [
  [0, 4],
  [1, 16],
  [3, 22],
  [7, 33],
  [14, 47],
  [21, 59],
  [28, 70],
  [42, 89],
  [53, 100],
  [175, 160],
];
export const topLevel = 100;
export const levelAfter = (days: number) => along(levels, days);
/** Some had begun elsewhere: the best of them come with what others learn in so many days. */
const headStart = 6;

/** Hours in which somebody comes by at all. Most rise early, some live at night. */
const awake = 17;
const earlyRisers = 3;

const rememberedDays = 4;

/** What a captain does on a server happens in visits: between them nothing changes. */
export interface Visit {
  start: number;
  end: number;
  /** Game days on which the captain has played since the server opened; one that isn't over counts in part. */
  days: number;
}

/** Somebody who plays here beside the players: worked out from a number and the clock, and kept nowhere. */
export class Captain {
  readonly userId: number;
  readonly nickname: string;
  /** The share of the best captain's results that this one reaches. */
  readonly share: number;
  /** All units, those that the captain likes best first. */
  readonly favourites = once(() => this.chance('units').some(cast, cast.length));
  private readonly kind: Kind;
  private readonly pace: number;
  private readonly top: number;
  private readonly lead: number;
  private readonly wakes: number;
  private readonly firstDay: number;
  /** By day: lists ask for the same few again and again. */
  private readonly visits = new Map<number, readonly Visit[]>();

  constructor(
    readonly home: Home,
    /** From 1 to `crewSize`. */
    readonly number: number,
  ) {
    const { gameId, opening, calendar } = home;
    this.userId = captainId(gameId, number);
    this.nickname = nameOf(gameId, number);
    this.kind = kinds.find(({ last }) => number <= last)!;
    const chance = this.chance('character');
    const between = ([least, most]: Span) => least + chance.next() * (most - least);
    this.pace = between(this.kind.pace);
    this.top = between(this.kind.top);
    this.lead = headStart * chance.next() ** 2;
    this.wakes = chance.next() ** earlyRisers * day;
    this.share = this.pace / bestPace;
    this.firstDay = calendar.startOf('day', opening);
  }

  /** Whatever is drawn for this captain comes out the same each time. */
  chance(...of: (string | number)[]): Random {
    return Random.of(this.userId, ...of);
  }

  /** Above 100 it is the level of the units. */
  levelAt({ start }: Visit): number {
    const days = this.lead + (this.pace * (start - this.home.opening)) / day;
    return Math.floor(Math.min(levelAfter(days), this.top));
  }

  isOnline(time: number): boolean {
    return time < this.lastVisit(time).end;
  }

  /** The visit that goes on, or the one before. */
  lastVisit(time: number): Visit {
    const today = this.dayOf(time);
    const begun = this.visitsOn(today).findLast(({ start }) => start <= time);
    return begun ?? this.visitsOn(today - 1).at(-1) ?? this.visitsOn(0)[0];
  }

  /** When the captain reacts to what happens at that time: minutes later, or as long after the next visit begins. */
  answerTime(time: number, [least, most]: Span): number {
    const begin = this.isOnline(time) ? time : this.nextVisit(time).start;
    const minutes = least + this.chance('answer', time).next() * (most - least);
    return Math.floor(begin + minutes * 60_000);
  }

  nextVisit(time: number): Visit {
    const today = this.dayOf(time);
    return this.visitsOn(today).find(({ start }) => start > time) ?? this.visitsOn(today + 1)[0];
  }

  /** Game days that have passed before that time since the one of the opening. */
  dayOf(time: number): number {
    return Math.max(0, Math.floor((time - this.firstDay) / day));
  }

  /** When that day begins. */
  startOf(index: number): number {
    return this.firstDay + index * day;
  }

  /** Some moment of a visit on that day. */
  momentOn(index: number, chance: Random): { captain: Captain; at: number } {
    const [{ start, end }] = chance.some(this.visitsOn(index), 1);
    return { captain: this, at: Math.floor(start + chance.next() * (end - start)) };
  }

  visitsOn(index: number): readonly Visit[] {
    const known = this.visits.get(index);
    if (known) return known;
    if (this.visits.size === rememberedDays) this.visits.clear();
    const visits = index < 0 ? [] : this.drawVisits(index);
    this.visits.set(index, visits);
    return visits;
  }

  /** Spread over the hours in which the captain is awake. Everybody is there when the server opens. */
  private drawVisits(index: number): Visit[] {
    const { visits, stay } = this.kind;
    const { opening } = this.home;
    const chance = this.chance('visits', index);
    const pause = (awake / visits) * hour;
    const drawn = Array.from({ length: visits }, (_, number) => {
      const time = this.wakes + pause * number + chance.next() * (pause - stay * hour);
      return this.startOf(index) + (time % day);
    });
    const starts = index ? drawn : [opening, ...drawn.filter((start) => start > opening)];
    const most = index ? visits : visits + 1;
    return starts
      .sort((a, b) => a - b)
      .map((start, number) => ({ start, end: start + stay * hour, days: index + (number + 1) / most }));
  }
}

/** All captains of a server, from the easy-going to the driven ones. */
export const crewOf = (home: Home): readonly Captain[] => range(1, crewSize).map((number) => new Captain(home, number));

/** No two on a server have the same name; one in four has a Chinese one. */
function nameOf(gameId: number, number: number): string {
  const index = (gameId * 101 + number * 385) % (name1.length * name2.length);
  const language = number % 4 ? 'EN' : 'CN';
  return name1[index % name1.length][language] + name2[Math.floor(index / name1.length)][language];
}
