import { once } from 'es-toolkit';
import { emptyBag } from '../../src/data/bag/emptyBag';
import { teamSize } from '../../src/formation/lineups';
import type { HeroData } from '../../src/net/protocol';
import type { Surroundings } from '../Hand';
import { type Brief, briefOf } from '../players/brief';
import { completeRecord } from '../players/completeRecord';
import type { PlayerRecord } from '../players/PlayerRecord';
import { growthOf } from '../players/scores';
import { type Captain, crewOf, crewSize, placeOf, type Visit } from './Captain';
import { fleetOf } from './fleet';
import { guildOf } from './guilds';
import { seenOf } from './kept';
import { fitOut, powerOf, studiesAt } from './outfit';
import { profileOf } from './profile';
import { likesOf, scoreOf } from './scores';
import { unitsOf } from './units';

const ahead = 5;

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
  /** Of each crew, whose turn it is to be looked at ahead of time. */
  private turn = 0;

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
    const level = captain.levelAt(visit);
    const units = unitsOf(captain, level);
    const { combat, guildId } = this.show(captain);
    const learnt = { ...fleetOf(captain, level, units), ...studiesAt(level) };
    const user = { ...profileOf(captain, level), ...learnt, combat, guildId };
    return recordFrom(user, visit, fitOut(units, level));
  }

  /**
   * Called once a second: what a captain is worth takes long to work out, and lists ask for all at once. So some are worked
   * out each time before anybody asks.
   */
  lookAhead(): void {
    for (const gameId of this.servers) {
      for (const captain of this.crewOf(gameId).slice(this.turn, this.turn + ahead)) void this.show(captain).combat;
    }
    this.turn = (this.turn + ahead) % crewSize;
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
    const level = captain.levelAt(visit);
    const kept = () => seenOf(game, captain);
    // Lists show few of all captains: only their units are worked out.
    const units = once(() => unitsOf(captain, level));
    const power = once(() => powerOf(units().slice(0, teamSize), level));
    const user = profileOf(captain, level);
    return {
      ...briefOf(recordFrom(user, visit, noBag)),
      get combat() {
        return power();
      },
      get bestPower() {
        return power();
      },
      get heroId() {
        return faceOf(captain, units());
      },
      get guildId() {
        return kept().guildId ?? guildOf(captain);
      },
      score: (board, season, at = game.now()) =>
        scoreOf(captain, board, season, at, kept()) ?? growthOf(units(), board),
      likes: (board) => likesOf(captain, board, visit) + (kept().likes?.[board] ?? 0),
    };
  }
}

/** Whom the captain likes best of the first team: those in its front are the same few everywhere. */
function faceOf(captain: Captain, units: readonly HeroData[]): number {
  const team = units.slice(0, teamSize).map(({ id }) => id);
  return captain.favourites().find(({ id }) => team.includes(id))!.id;
}

const noBag = emptyBag();

const recordFrom = (user: PlayerRecord['user'], { start }: Visit, bag: PlayerRecord['bag']): PlayerRecord =>
  completeRecord({ user, bag, notes: {}, own: { lastLogin: start } });
