/*
 * While enabled, lends its node a `clips` test that tells whether a world point lies in the
 * visible part: the polygon if there is one, otherwise the node's box.
 */
import { Component } from '../node/Component';
import { Change } from '../node/changes';
import type { Point } from '../node/matrix';

/** Cuts what hangs under the node: to its box, or to a polygon in its own space. Touches outside don't arrive either. */
export class Mask extends Component {
  private corners: Point[] | null = null;

  get polygon(): Point[] | null {
    return this.corners;
  }

  set polygon(points: Point[] | null) {
    this.corners = points;
    this.node.mark(Change.picture);
  }

  override onEnable(): void {
    // Reads `corners` anew at each call, so a polygon set later counts without enabling the mask
    // again.
    this.node.clips = (point) =>
      this.corners ? isInPolygon(this.node.fromWorld(point), this.corners) : this.node.contains(point);
    this.node.mark(Change.picture);
  }

  override onDisable(): void {
    this.node.clips = undefined;
    this.node.mark(Change.picture);
  }
}

function isInPolygon(point: Point, corners: Point[]): boolean {
  let inside = false;
  corners.forEach((a, i) => {
    const b = corners[(i + corners.length - 1) % corners.length];
    // An edge counts only if its ends lie on different sides of the point's height. Level edges
    // drop out, so the division below never meets a zero.
    const crosses = a.y > point.y !== b.y > point.y;
    if (crosses && point.x < ((b.x - a.x) * (point.y - a.y)) / (b.y - a.y) + a.x) inside = !inside;
  });
  return inside;
}

declare module '../node/Component' {
  interface ComponentNames {
    Mask: Mask;
  }
}
