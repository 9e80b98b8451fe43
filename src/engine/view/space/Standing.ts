import { Object3D } from 'three';
import { Renderable } from '../../draw/Renderable';
import { Change } from '../../node/changes';
import type { Node } from '../../node/Node';
import type { Skeleton } from '../../skeleton/Skeleton';
import type { Model } from '../../space/Model';
import type { SpacePicture } from '../../space/SpacePicture';
import { Body } from './Body';
import { Figure } from './Figure';
import type { Materials } from './Materials';

/** What one renderable looks like in space. */
export interface Shape {
  /** What the scene draws of it; flat figures are drawn together and have none. */
  readonly object: Object3D | null;
  /** The component has changed. */
  update(): void;
  /** Called before each frame with the opacity of the node and all above it, 0 to 1. */
  show(alpha: number): void;
  /** Its node has moved. */
  moved?(): void;
  free(): void;
}

const shapes: Record<string, (renderable: Renderable, place: Object3D, materials: Materials) => Shape> = {
  skeleton: (renderable, place) => new Figure(renderable as Skeleton, place),
  spacePicture: (renderable, place) => new Figure(renderable as SpacePicture, place),
  model: (renderable, _place, materials) => new Body(renderable as Model, materials),
};

const radians = Math.PI / 180;

/** What a stage keeps for one node in space. It follows the node's changes as the 2D views follow theirs. */
export class Standing {
  readonly object = new Object3D();
  children: Standing[] = [];
  shape: Shape | null = null;

  private renderable: Renderable | null = null;

  constructor(
    readonly node: Node,
    private readonly materials: Materials,
    private readonly all: Set<Standing>,
  ) {
    (node.view as { free(): void } | undefined)?.free();
    node.view = this;
    all.add(this);
    this.object.rotation.order = 'YXZ';
    this.object.matrixAutoUpdate = false;
    this.follow(~Change.gone);
  }

  follow(changes: number): void {
    const { node, object } = this;
    if (changes & Change.place) {
      object.position.set(node.x, node.y, node.z);
      object.rotation.set(node.angleX * radians, node.angleY * radians, node.angle * radians);
      object.scale.set(node.scaleX, node.scaleY, node.scaleZ);
      object.updateMatrix();
      this.shape?.moved?.();
    }
    if (changes & Change.active) object.visible = node.active;
    if (changes & Change.children) this.children = hang(node.children, this.children, object, this.materials, this.all);
    if (changes & (Change.picture | Change.size)) this.paint();
  }

  free(): void {
    this.shape?.free();
    this.object.removeFromParent();
    this.all.delete(this);
    this.node.view = undefined;
  }

  private paint(): void {
    const renderable = this.node.getComponent(Renderable);
    if (renderable !== this.renderable) {
      this.shape?.free();
      this.renderable = renderable;
      this.shape = renderable ? (shapes[renderable.kind]?.(renderable, this.object, this.materials) ?? null) : null;
      if (this.shape?.object) this.object.add(this.shape.object);
    }
    this.shape?.update();
  }
}

/** Hangs the given nodes on an object in place of the old ones. */
export function hang(
  nodes: readonly Node[],
  old: readonly Standing[],
  object: Object3D,
  materials: Materials,
  all: Set<Standing>,
): Standing[] {
  const wanted = nodes.map((node) => (node.view instanceof Standing ? node.view : new Standing(node, materials, all)));
  for (const one of old) if (!wanted.includes(one) && one.object.parent === object) one.object.removeFromParent();
  for (const one of wanted) if (one.object.parent !== object) object.add(one.object);
  return wanted;
}
