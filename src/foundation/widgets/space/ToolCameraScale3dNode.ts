import { Component } from '../../../engine/node/Component';
import type { Camera3D } from '../../../engine/space/Camera3D';
import { toSpace } from '../../../engine/space/transform3d';

/** Scales a node of the stage with its distance, so that it always looks as large as where it began. */
export class ToolCameraScale3dNode extends Component {
  camera!: Camera3D;
  private size = 0;

  override lateUpdate(): void {
    const seen = this.camera.depthOf(toSpace(this.node)) * this.camera.slope;
    if (seen <= 0) return;
    this.size ||= this.node.scale / seen;
    this.node.scale = this.size * seen;
  }
}
