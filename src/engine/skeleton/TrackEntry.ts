import type { Clip } from './rig';
import type { EventKey } from './SkeletonData';

/** Something that an animation tells at a moment: "hit_end", "sound" with a text, and so on. */
export type SkeletonEvent = Readonly<EventKey>;

/** One animation on a track, from its start until another takes its place. */
export class TrackEntry {
  /** Speed of this entry alone; the skeleton's own speed comes on top. */
  timeScale = 1;
  /** Told when the animation has reached its end, for a looping one at the end of every loop. */
  onComplete: ((entry: TrackEntry) => void) | null = null;
  onEvent: ((entry: TrackEntry, event: SkeletonEvent) => void) | null = null;

  /** What plays when this one has ended; a looping one makes room at the end of its loop. */
  next: TrackEntry | null = null;
  /** Where in the animation it is, 0 to `animationEnd`. */
  time = 0;
  /** Up to where the events of this loop were told. */
  told = -1;
  /** A single run that has come to its end. */
  done = false;

  /** None until the skeleton's data has arrived. */
  clip: Clip | null = null;

  private end: number | undefined;
  private loops = 0;

  constructor(
    readonly track: number,
    readonly animation: string,
    readonly loop: boolean,
    /** Seconds in which the pose goes over from what played before. */
    readonly mix: number,
  ) {}

  /** Seconds played, all loops counted. */
  get trackTime(): number {
    return this.loops * this.animationEnd + this.time;
  }

  set trackTime(seconds: number) {
    const end = this.animationEnd;
    this.loops = this.loop && end > 0 ? Math.floor(seconds / end) : 0;
    this.time = Math.min(end, seconds - this.loops * end);
    this.told = this.time;
    this.done = false;
  }

  /** Where the animation ends; set it lower to stop, or to loop, early. 1/30 holds the first frame. */
  get animationEnd(): number {
    return this.end ?? this.clip?.duration ?? 0;
  }

  set animationEnd(seconds: number) {
    this.end = seconds;
  }

  startOver(): void {
    this.loops++;
    this.time = 0;
    this.told = -1;
  }
}
