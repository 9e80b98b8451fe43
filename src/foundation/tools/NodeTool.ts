import { Renderable } from '../../engine/draw/Renderable';
import type { Node } from '../../engine/node/Node';

/** A node's looks under one roof, its picture's colour included; tweens take it as a target. */
class NodeAdapter {
  constructor(readonly node: Node) {}

  get opacity(): number {
    return this.node.opacity;
  }
  set opacity(value: number) {
    this.node.opacity = value;
  }

  get x(): number {
    return this.node.x;
  }
  set x(value: number) {
    this.node.x = value;
  }

  get y(): number {
    return this.node.y;
  }
  set y(value: number) {
    this.node.y = value;
  }

  get width(): number {
    return this.node.width;
  }
  set width(value: number) {
    this.node.width = value;
  }

  get height(): number {
    return this.node.height;
  }
  set height(value: number) {
    this.node.height = value;
  }

  get color(): string {
    return this.node.getComponent(Renderable)?.color ?? '#ffffff';
  }
  set color(value: string) {
    const picture = this.node.getComponent(Renderable);
    if (picture) picture.color = value;
  }

  get zIndex(): number {
    return this.node.zIndex;
  }
  set zIndex(value: number) {
    this.node.zIndex = value;
  }

  get scale(): number {
    return this.node.scale;
  }
  set scale(value: number) {
    this.node.scale = value;
  }

  get anchorX(): number {
    return this.node.anchorX;
  }
  set anchorX(value: number) {
    this.node.anchorX = value;
  }

  get eulerAnglesZ(): number {
    return this.node.angle;
  }
  set eulerAnglesZ(degrees: number) {
    this.node.angle = degrees;
  }
}

export const NodeTool = (node: Node): NodeAdapter => new NodeAdapter(node);
