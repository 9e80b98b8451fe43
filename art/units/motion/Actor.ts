import { mapValues } from 'es-toolkit';
import type { Family } from '../../../content/enemies';
import type { AnimationData, BoneTimelines, SlotTimelines } from '../../../src/engine/skeleton/SkeletonData';
import { events } from '../../draw/keys';
import { animate, type More, type PoseKey, type Solver, type UnitPose } from './poses';
import type { Temper } from './temper';

/** One blow or shot of a skill. */
interface Strike {
  at: number;
  sound: string;
}

/** A skill: the poses on its way, when it strikes, and what shines. Times are seconds of the usual pace. */
export interface Act {
  keys: readonly PoseKey[];
  strikes: readonly Strike[];
  end: number;
  slots?: More['slots'];
  bones?: More['bones'];
  /** More events by frame. */
  events?: [frame: number, name: string, text?: string][];
  /** Shakes the ground with its last blow. */
  heavy?: boolean;
}

/** A unit that plays poses in the manner of its camp. */
export class Actor {
  readonly rest: UnitPose;

  constructor(
    readonly solve: Solver,
    rest: UnitPose,
    readonly temper: Temper,
    /** Which camp's machines are heard, or which family of enemies. */
    readonly maker: number | Family,
  ) {
    this.rest = this.carried({ ...rest, ...temper.stand(rest) });
  }

  /** A pose in the way that the camp holds chest and head. */
  private carried(pose: UnitPose): UnitPose {
    const { chest, head } = this.temper;
    return { ...pose, chest: (pose.chest ?? 0) + chest, head: (pose.head ?? 0) + head };
  }

  play(keys: readonly PoseKey[], more: More = {}): AnimationData {
    const posed = keys.map(([time, pose, curve]): PoseKey => {
      const own = { ...pose };
      if (pose.chest !== undefined) own.chest = pose.chest + this.temper.chest;
      if (pose.head !== undefined) own.head = pose.head + this.temper.head;
      return [time, own, curve];
    });
    return animate(this.solve, this.rest, posed, more);
  }

  /** Out to the target, blow after blow, and back; `hit` events tell each blow, `hit_end` the last. */
  act({ keys, strikes, end, slots, bones, events: more = [], heavy }: Act): AnimationData {
    const last = strikes.length - 1;
    const frame = (time: number) => Math.round(time * 30);
    const told = events(
      [3, 'move'],
      [3, 'sound', `jet_${this.maker}`],
      ...more,
      ...strikes.flatMap(({ at, sound }, i): [number, string, string?][] => [
        [frame(at), 'sound', `${sound}_${this.maker}`],
        [frame(at) + 1, i === last ? 'hit_end' : 'hit'],
      ]),
      [frame(strikes[last].at) + 1, 'shake', heavy ? '9,4,9' : '5,2,5'],
      ...(heavy ? ([[frame(strikes[last].at) + 1, 'shake2', '9,4,10']] as [number, string, string][]) : []),
      [frame(Math.min(end - 0.3, strikes[last].at + 0.36)), 'back1'],
    ).sort((a, b) => a.time - b.time);
    return paced(
      this.play([[0, {}], ...[...keys].sort(([a], [b]) => a - b), [end, {}]], { slots, bones, events: told }),
      this.temper.pace,
    );
  }
}

const onFrame = (time: number) => Math.round(time * 30) / 30;

/** The same animation, slower or faster. */
function paced(animation: AnimationData, pace: number): AnimationData {
  const lines = <Lines extends BoneTimelines | SlotTimelines>(all: Record<string, Lines> = {}) =>
    mapValues(all, (one) =>
      mapValues(one as Record<string, [number, ...unknown[]][]>, (line) =>
        line.map(([time, ...rest]) => [Math.round(time * pace * 1000) / 1000, ...rest]),
      ),
    ) as unknown as Record<string, Lines>;
  return {
    duration: Math.round(animation.duration * pace * 1000) / 1000,
    bones: lines(animation.bones),
    slots: lines(animation.slots),
    events: animation.events?.map((event) => ({ ...event, time: onFrame(event.time * pace) })),
  };
}
