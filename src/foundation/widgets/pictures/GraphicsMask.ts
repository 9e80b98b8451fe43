import { Mask } from '../../../engine/draw/Mask';
import type { Point } from '../../../engine/node/matrix';

/** Cuts what hangs under the node to a polygon. Set `v2Arr` again after moving one of its points. */
export class GraphicsMask extends Mask {
  get v2Arr(): Point[] {
    return this.polygon ?? [];
  }

  set v2Arr(points: Point[]) {
    this.polygon = points;
  }
}

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    GraphicsMask: GraphicsMask;
  }
}
