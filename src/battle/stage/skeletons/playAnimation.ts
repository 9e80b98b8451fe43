import type { Skeleton } from '../../../engine/skeleton/Skeleton';
import type { SkeletonEvent, TrackEntry } from '../../../engine/skeleton/TrackEntry';
import { stageLog } from '../stageLog';

export type OnEvent = (entry: TrackEntry, event: SkeletonEvent) => void;

/** An animation that was asked for when it couldn't play yet. */
export interface AskedAnimation {
  animName: string;
  loop: boolean;
  cbEvent?: OnEvent | null;
  cbEnd?: (() => void) | null;
}

/**
 * Plays an animation on the first track and calls `onEnd` at its end, of a looping one at each end. One that is missing has
 * ended at once: a battle never stands still for want of a picture.
 */
export function playAnimation(
  skeleton: Skeleton,
  name: string,
  loop: boolean,
  onEvent?: OnEvent | null,
  onEnd?: ((entry: TrackEntry | null) => void) | null,
): TrackEntry | null {
  if (!skeleton.hasAnimation(name)) {
    stageLog.error(`${skeleton.skeletonData?.path} has no animation ${name}`);
    onEnd?.(null);
    return null;
  }
  const entry = skeleton.setAnimation(0, name, loop);
  if (!entry) return null;
  entry.onComplete = onEnd ?? null;
  entry.onEvent = onEvent ? (_, event) => onEvent(entry, { ...event, name: event.name.trim() }) : null;
  return entry;
}
