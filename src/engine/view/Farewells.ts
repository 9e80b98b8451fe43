import { type Container, Rectangle, Sprite, type WebGLRenderer } from 'pixi.js';
import type { Node } from '../node/Node';
import type { NodeView } from './NodeView';

const seconds = 0.1;

/** Last pictures of closed screens, which fade away above the tree. */
export class Farewells {
  private readonly pictures = new Set<Sprite>();

  constructor(
    private readonly renderer: WebGLRenderer,
    private readonly stage: Container,
  ) {}

  show(node: Node): void {
    const view = node.view as NodeView | undefined;
    if (!view || !isSeen(node)) return;
    const { width, height } = node;
    const texture = this.renderer.generateTexture({
      target: view.top,
      frame: new Rectangle(-node.anchorX * width, (node.anchorY - 1) * height, width, height),
      resolution: this.stage.scale.x * this.renderer.resolution,
    });
    const picture = new Sprite({ texture, anchor: { x: node.anchorX, y: 1 - node.anchorY } });
    const { x, y } = node.toWorld({ x: 0, y: 0 });
    picture.position.set(x, -y);
    this.pictures.add(this.stage.addChild(picture));
  }

  /** True as long as something fades. */
  tick(dt: number): boolean {
    if (!this.pictures.size) return false;
    for (const picture of this.pictures) {
      picture.alpha -= dt / seconds;
      if (picture.alpha > 0) continue;
      this.pictures.delete(picture);
      picture.destroy({ texture: true, textureSource: true });
    }
    return true;
  }
}

function isSeen(node: Node): boolean {
  for (let one: Node | null = node; one; one = one.parent) if (!one.active || one.opacity === 0) return false;
  return true;
}
