import { once } from 'es-toolkit';
import { range } from '../../content/rows';
import { emptyBag } from '../../src/data/emptyBag';
import type { Surroundings } from '../Hand';
import { type Brief, briefOf } from '../players/brief';
import type { PlayerRecord } from '../players/PlayerRecord';
import { belongingsOf } from './belongings';
import { Captain, captainId, crewSize, serverOf, type Visit } from './Captain';
import { type Belongings, fitOut, powerOf } from './outfit';
import { profileOf } from './profile';
import { scoreOf } from './scores';

/** What others see of a captain from one visit to the next. */
interface Shown {
  brief: Brief;
  from: number;
  until: number;
}

/** The captains of every server on which somebody has logged in, as others see them: like players. */
export class Captains {
  private readonly crews = new Map<number, Map<number, Captain>>();
  private readonly shown = new Map<number, Shown>();

  constructor(
    private readonly game: Pick<Surroundings, 'now' | 'calendar' | 'servers'>,
    /** Those on which somebody has logged in. */
    private readonly servers: ReadonlySet<number>,
  ) {}

  *briefs(): Iterable<Brief> {
    for (const gameId of this.servers) {
      for (const captain of this.crewOf(gameId).values()) yield this.show(captain);
    }
  }

  briefOf(userId: number): Brief | undefined {
    const captain = this.find(userId);
    return captain && this.show(captain);
  }

  recordOf(userId: number): PlayerRecord | undefined {
    const captain = this.find(userId);
    if (!captain) return undefined;
    const visit = captain.lastVisit(this.game.now());
    const record = recordAt(captain, visit);
    fitOut(record.bag, captain.levelAt(visit));
    return record;
  }

  find(userId: number): Captain | undefined {
    const gameId = serverOf(userId);
    return this.servers.has(gameId) ? this.crewOf(gameId).get(userId) : undefined;
  }

  private crewOf(gameId: number): Map<number, Captain> {
    const known = this.crews.get(gameId);
    if (known) return known;
    const { calendar, servers } = this.game;
    const { openServerTime: opening } = servers.find((server) => server.gameId === gameId)!;
    const home = { gameId, opening, calendar };
    const crew = new Map(range(1, crewSize).map((number) => [captainId(gameId, number), new Captain(home, number)]));
    this.crews.set(gameId, crew);
    return crew;
  }

  private show(captain: Captain): Brief {
    const { userId } = captain;
    const now = this.game.now();
    const known = this.shown.get(userId);
    if (known && now >= known.from && now < known.until) return known.brief;
    const visit = captain.lastVisit(now);
    const brief = briefAt(captain, visit);
    this.shown.set(userId, { brief, from: visit.start, until: captain.nextVisit(now).start });
    return brief;
  }
}

function briefAt(captain: Captain, visit: Visit): Brief {
  const light = { user: profileOf(captain, captain.levelAt(visit)), bag: emptyBag() };
  // Lists show few of all captains: only their units are worked out.
  const whole = once(() => briefOf(recordAt(captain, visit)));
  const brief: Brief = {
    ...briefOf(recordOf(visit, light)),
    score: (board, season) => scoreOf(captain, board, season, visit.start) ?? whole().score(board, season),
  };
  for (const key of ['combat', 'heroId'] as const) {
    Object.defineProperty(brief, key, { enumerable: true, get: () => whole()[key] });
  }
  return brief;
}

function recordAt(captain: Captain, visit: Visit): PlayerRecord {
  const level = captain.levelAt(visit);
  const record = recordOf(visit, belongingsOf(captain, level));
  record.user.combat = powerOf(record, level);
  return record;
}

const recordOf = ({ start }: Visit, { user, bag }: Belongings): PlayerRecord => ({
  ...{ user, bag, notes: {} },
  own: { lastDay: 0, lastLogin: start, giftCodes: [], orders: 0, things: 0 },
});
