import type { Node } from '../../../engine/node/Node';
import { Camera3D } from '../../../engine/space/Camera3D';
import { Follow3D } from '../../../engine/space/Follow3D';
import { Thor } from '../../ui/Thor';

/** The 2D layer over a stage: bars, numbers and texts that follow nodes in space. */
export class node2dFollowNode3dRoot extends Thor {
  protected camera: Camera3D | null = null;
  protected canvas: Node | null = null;

  init(camera: Node, uiCanvas: Node): void {
    this.camera = camera.getComponent(Camera3D);
    this.canvas = uiCanvas;
  }

  /** Puts a widget on the layer, where it stays over `follow3dNode` until one of the two goes. */
  follow(widget: Node, follow3dNode: Node, offset = { x: 0, y: 0 }, inset: Follow3D['inset'] = null): void {
    const follower = widget.getComponent(Follow3D) ?? widget.addComponent(Follow3D);
    Object.assign(follower, { camera: this.camera, target: follow3dNode, offset, inset });
    this.node.addChild(widget);
    follower.follow();
  }
}
