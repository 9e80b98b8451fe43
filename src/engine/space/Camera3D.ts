import { Component } from '../node/Component';
import type { Point } from '../node/matrix';
import type { Point3 } from './matrix3d';
import { fromSpace, toSpace } from './transform3d';
import { Viewport3D } from './Viewport3D';

interface Ray {
  origin: Point3;
  /** One unit long. */
  direction: Point3;
}

/** The eye of a viewport. It stands on its node and looks down the node's own -z, y up. */
export class Camera3D extends Component {
  /** Nearer and farther things aren't drawn. */
  near = 0.1;
  far = 1000;

  private opening = 45;
  private widening = 0;
  private viewport: Viewport3D | null = null;

  override onEnable(): void {
    this.viewport = Viewport3D.around(this.node);
    this.viewport?.cameras.push(this);
    this.viewport?.redraw();
  }

  override onDisable(): void {
    const cameras = this.viewport?.cameras;
    cameras?.splice(cameras.indexOf(this), 1);
    this.viewport?.redraw();
    this.viewport = null;
  }

  /** Degrees from the lower to the upper edge. */
  get fov(): number {
    return this.opening;
  }

  set fov(degrees: number) {
    this.opening = degrees;
    this.viewport?.redraw();
  }

  /** Degrees on top of `fov`, for screens that show the stage smaller. */
  get addFov(): number {
    return this.widening;
  }

  set addFov(degrees: number) {
    this.widening = degrees;
    this.viewport?.redraw();
  }

  /** How far a point lies in front of the camera; negative behind it. */
  depthOf(point: Point3): number {
    return -fromSpace(this.node, point).z;
  }

  /** Where a point of the stage shows, in the space of the whole tree. What lies behind the camera shows nowhere. */
  worldToScreen(point: Point3): Point {
    const { x, y, z } = fromSpace(this.node, point);
    if (z >= 0 || !this.viewport) return { x: Number.NaN, y: Number.NaN };
    const { node } = this.viewport;
    const units = node.height / 2 / this.slope / -z;
    return node.toWorld({
      x: x * units + (0.5 - node.anchorX) * node.width,
      y: y * units + (0.5 - node.anchorY) * node.height,
    });
  }

  /** The line of sight through a point given in the space of the whole tree. */
  screenToRay(point: Point): Ray {
    const node = this.viewport?.node ?? this.node;
    const inBox = node.fromWorld(point);
    const units = (this.slope * 2) / (node.height || 1);
    const origin = toSpace(this.node);
    const target = toSpace(this.node, {
      x: (inBox.x - (0.5 - node.anchorX) * node.width) * units,
      y: (inBox.y - (0.5 - node.anchorY) * node.height) * units,
      z: -1,
    });
    const x = target.x - origin.x;
    const y = target.y - origin.y;
    const z = target.z - origin.z;
    const length = Math.hypot(x, y, z) || 1;
    return { origin, direction: { x: x / length, y: y / length, z: z / length } };
  }

  /** Half the height that it sees at a distance of one. */
  get slope(): number {
    return Math.tan(((Math.min(170, this.opening + this.widening) / 2) * Math.PI) / 180);
  }
}

declare module '../node/Component' {
  interface ComponentNames {
    Camera3D: Camera3D;
  }
}
