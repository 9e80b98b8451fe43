import { Sprite } from '../../engine/draw/Sprite';
import type { Node } from '../../engine/node/Node';

/** Takes the colour out of pictures: what is locked, sold out or dead. */
export class GrayTool {
  /** The node's own picture and all below it. */
  static grayNode(node: Node, gray: boolean): void {
    for (const sprite of node.getComponentsInChildren(Sprite)) sprite.gray = gray;
  }

  static setGrayAllChild(node: Node): void {
    for (const child of node.children) GrayTool.grayNode(child, true);
  }

  static removeGrayAllChild(node: Node): void {
    for (const child of node.children) GrayTool.grayNode(child, false);
  }
}
