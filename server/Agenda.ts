import { minBy } from 'es-toolkit';
import * as v from 'valibot';
import type { Calendar } from '../src/foundation/tools/Calendar';
import type { Hand, Surroundings } from './Hand';
import { sharedKind } from './store/SharedRecords';

/** What the server does by itself, again and again: the end of a season, a round of a tournament. */
interface Moment {
  name: string;
  /** The first time after another one at which it is due. */
  next(after: number, calendar: Calendar): number;
  act(hand: Hand, at: number): Settled | Promise<Settled>;
  isFleeting: boolean;
}

/** Up to when nothing is left to do, where that is later than the moment itself. */
// biome-ignore lint/suspicious/noConfusingVoidType: most moments answer nothing
type Settled = number | void;

const known: Moment[] = [];

/**
 * Declares a moment. It happens once for each time that `next` gives, in the order of these times, together with all that
 * it changes. What the server slept through it makes up for when it wakes: `hand.now` tells how late it is, and `act`
 * decides what is still worth doing; it may answer a later time, up to which that was all. The name stays in files. Of a
 * fleeting moment nothing is kept: a server that wakes begins with the next one.
 */
export function moment(name: string, next: Moment['next'], act: Moment['act'], { isFleeting = false } = {}): void {
  if (known.some((one) => one.name === name)) throw new Error(`two moments are named ${name}`);
  known.push({ name, next, act, isFleeting });
}

/** Up to when each moment has happened. */
const agenda = sharedKind<Record<string, number>>('agenda', v.record(v.string(), v.number()), () => ({}));
const only = 'server';

/** After a fault a moment rests: once a second would fill the log. */
const rest = 60_000;

/** Sees to it that each moment comes when it is due. */
export class Agenda {
  private readonly restsUntil = new Map<string, number>();
  /** Moments that changed nothing, and aren't worth a save each. */
  private unsaved: Record<string, number> = {};
  private readonly fleeting: Record<string, number> = {};
  private running: Promise<void> | undefined;

  constructor(
    private readonly game: Surroundings,
    /** Lets the server itself change the game: all that `work` does is saved together, or nothing. */
    private readonly act: (work: (hand: Hand) => Promise<void>) => Promise<void>,
  ) {}

  /** Ends when everything has happened that is due by now. */
  async catchUp(): Promise<void> {
    // The one under way may be past its last look.
    if (this.running) await this.running;
    this.running ??= this.run()
      .catch((error) => console.error('the agenda waits:', error))
      .finally(() => {
        this.running = undefined;
      });
    await this.running;
  }

  /** Ends when nothing happens any more. */
  async settled(): Promise<void> {
    await this.running;
  }

  private async run(): Promise<void> {
    const { last, game } = this;
    // A new one has missed nothing.
    for (const { name, isFleeting } of known) {
      if (!(name in last)) (isFleeting ? this.fleeting : this.unsaved)[name] = game.now();
    }
    for (let due = this.due(); due; due = this.due()) await this.happen(due.moment, due.at);
    if (!Object.keys(this.unsaved).length) return;
    await this.act(async ({ shared }) => void Object.assign(await shared.open(agenda, only), this.unsaved));
    this.unsaved = {};
  }

  private get last(): Record<string, number> {
    return { ...this.game.shared.all(agenda).get(only), ...this.unsaved, ...this.fleeting };
  }

  private due(): { moment: Moment; at: number } | undefined {
    const { last, game } = this;
    const now = game.now();
    const coming = known
      .filter(({ name }) => (this.restsUntil.get(name) ?? 0) <= now)
      // A clock that was ahead once doesn't stop a moment until that time has come again.
      .map((moment) => ({ moment, at: moment.next(Math.min(last[moment.name], now), game.calendar) }));
    const first = minBy(coming, ({ at }) => at);
    return first && first.at <= now ? first : undefined;
  }

  private async happen({ name, act, isFleeting }: Moment, at: number): Promise<void> {
    if (isFleeting) return this.pass(name, act, at);
    let marks: Record<string, number> = { ...this.unsaved, [name]: at };
    try {
      await this.act(async (hand) => {
        marks[name] = Math.max(at, (await act(hand, at)) ?? at);
        if (hand.isIdle) return;
        Object.assign(await hand.shared.open(agenda, only), marks);
        marks = {};
      });
      this.unsaved = marks;
    } catch (error) {
      console.error(`"${name}" didn't happen:`, error);
      this.restsUntil.set(name, this.game.now() + rest);
    }
  }

  private async pass(name: string, act: Moment['act'], at: number): Promise<void> {
    this.fleeting[name] = this.game.now();
    await this.act(async (hand) => void (await act(hand, at))).catch((error) => {
      console.error(`"${name}" didn't happen:`, error);
    });
  }
}
