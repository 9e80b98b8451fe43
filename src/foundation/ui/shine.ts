import type { Node } from '../../engine/node/Node';
import { AppMain } from '../AppMain';

/** Somebody has grown stronger: light bursts once from each of these nodes, which have a Skeleton. */
export function shine(...places: Node[]): void {
  for (const { $Skeleton } of places) {
    AppMain.Invoke.Loader.loadSpineSkeleton('spine/uiSpine/powerUp', $Skeleton, () =>
      $Skeleton.setAnimation(0, 'skill0', false),
    );
  }
}
