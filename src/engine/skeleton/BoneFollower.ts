import { Component } from '../node/Component';
import type { Skeleton } from './Skeleton';

/** Keeps a child of a skeleton's node on one of its bones. */
export class BoneFollower extends Component {
  skeleton: Skeleton | null = null;
  bone = '';
  /** Turns with the bone too. */
  turns = true;

  override lateUpdate(): void {
    const matrix = this.skeleton?.pose.findBone(this.bone)?.world;
    if (!matrix) return;
    this.node.setPosition(matrix.tx, matrix.ty);
    if (this.turns) this.node.angle = (Math.atan2(matrix.b, matrix.a) * 180) / Math.PI;
  }
}

declare module '../node/Component' {
  interface ComponentNames {
    BoneFollower: BoneFollower;
  }
}
