import type { Skeleton } from '../../engine/skeleton/Skeleton';

export class SpineTool {
  /** Settles when the animation has come to its end; a missing one has ended at once. */
  static playOnce(skeleton: Skeleton, animation: string, track = 0): Promise<void> {
    return new Promise((resolve) => {
      const entry = skeleton.setAnimation(track, animation, false);
      if (entry) entry.onComplete = () => resolve();
      else resolve();
    });
  }
}
