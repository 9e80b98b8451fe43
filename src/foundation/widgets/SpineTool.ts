import type { Skeleton } from '../../engine/skeleton/Skeleton';

/** The usual ways to play an animation. */
export class SpineTool {
  /** Shows the skeleton for one run of an animation and hides it again. */
  static async playOnceAndHide(skeleton: Skeleton, animation: string): Promise<void> {
    skeleton.node.active = true;
    await SpineTool.playOnce(skeleton, animation);
    if (skeleton.isValid) skeleton.node.active = false;
  }

  /** Settles when the animation has come to its end; a missing one has ended at once. */
  static playOnce(skeleton: Skeleton, animation: string, track = 0): Promise<void> {
    return new Promise((resolve) => {
      const entry = skeleton.setAnimation(track, animation, false);
      if (entry) entry.onComplete = () => resolve();
      else resolve();
    });
  }

  /** An entrance, then what goes on for ever. */
  static playThenLoop(skeleton: Skeleton, entrance: string, loop: string): void {
    skeleton.setAnimation(0, entrance, false);
    skeleton.addAnimation(0, loop, true);
  }
}
