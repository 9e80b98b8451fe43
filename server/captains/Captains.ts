import { once } from 'es-toolkit';
import { emptyBag } from '../../src/data/emptyBag';
import type { Surroundings } from '../Hand';
import { type Brief, briefOf } from '../players/brief';
import type { PlayerRecord } from '../players/PlayerRecord';
import { belongingsOf } from './belongings';
import { type Captain, crewOf, placeOf, type Visit } from './Captain';
import { guildOf } from './guilds';
import { seenOf } from './kept';
import { type Belongings, fitOut, powerOf } from './outfit';
import { profileOf } from './profile';
import { likesOf, scoreOf } from './scores';

/** What others see of a captain from one visit to the next. */
interface Shown {
  brief: Brief;
  from: number;
  until: number;
}

/** The captains of every server on which somebody has logged in, as others see them: like players. */
export class Captains {
  private readonly crews = new Map<number, readonly Captain[]>();
  private readonly shown = new Map<Captain, Shown>();

  constructor(
    private readonly game: Pick<Surroundings, 'now' | 'calendar' | 'servers' | 'shared'>,
    /** Those on which somebody has logged in. */
    private readonly servers: ReadonlySet<number>,
  ) {}

  crewOf(gameId: number): readonly Captain[] {
    const known = this.crews.get(gameId);
    if (known) return known;
    const { calendar, servers } = this.game;
    const { openServerTime: opening } = servers.find((server) => server.gameId === gameId)!;
    const crew = crewOf({ gameId, opening, calendar });
    this.crews.set(gameId, crew);
    return crew;
  }

  find(userId: number): Captain | undefined {
    const [gameId, number] = placeOf(userId);
    return this.servers.has(gameId) ? this.crewOf(gameId)[number - 1] : undefined;
  }

  *briefs(): Iterable<Brief> {
    for (const gameId of this.servers) for (const captain of this.crewOf(gameId)) yield this.show(captain);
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
    record.user.guildId = this.show(captain).guildId;
    fitOut(record.bag, captain.levelAt(visit));
    return record;
  }

  private show(captain: Captain): Brief {
    const now = this.game.now();
    const known = this.shown.get(captain);
    if (known && now >= known.from && now < known.until) return known.brief;
    const visit = captain.lastVisit(now);
    const brief = this.briefAt(captain, visit);
    this.shown.set(captain, { brief, from: visit.start, until: captain.nextVisit(now).start });
    return brief;
  }

  private briefAt(captain: Captain, visit: Visit): Brief {
    const { game } = this;
    const kept = () => seenOf(game, captain);
    // Lists show few of all captains: only their units are worked out.
    const whole = once(() => briefOf(recordAt(captain, visit)));
    const light = recordOf(visit, { user: profileOf(captain, captain.levelAt(visit)), bag: emptyBag() });
    const brief: Brief = {
      ...briefOf(light),
      score: (board, season) => scoreOf(captain, board, season, game.now(), kept()) ?? whole().score(board, season),
      likes: (board) => likesOf(captain, board, visit) + (kept().likes?.[board] ?? 0),
    };
    return Object.defineProperties(brief, {
      combat: { get: () => whole().combat },
      heroId: { get: () => whole().heroId },
      guildId: { get: () => kept().guildId ?? guildOf(captain) },
    });
  }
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
