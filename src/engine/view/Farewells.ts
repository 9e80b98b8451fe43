import { CanvasSource, type Container, Graphics, Rectangle, Sprite, Texture, type WebGLRenderer } from 'pixi.js';
import type { Node } from '../node/Node';
import type { NodeView } from './NodeView';
import { sharpnessFor } from './textures';

const seconds = 0.1;
/** A picture that stays longer than this darkens: the player sees that his tap was heard. */
const brightSeconds = 0.25;
const fadeSeconds = 0.3;
const dark = 0.55;
/** And then a ring says that it may take a moment. Most screens are there before, also far from the server. */
const ringSeconds = 1;
const turnSeconds = 1.2;

/** Last pictures of screens that are gone, which fade away above the tree. */
export class Farewells {
  private readonly pictures = new Set<Sprite>();
  /** The one that stays until something else is ready to be seen. */
  private lasting: { picture: Sprite; age: number; isOver: () => boolean } | null = null;
  /** Turns above it. */
  private readonly ring = new Graphics()
    .arc(0, 0, 32, 0, 1.5 * Math.PI)
    .stroke({ width: 6, color: '#4fd1e8', cap: 'round' });

  constructor(
    private readonly renderer: WebGLRenderer,
    private readonly stage: Container,
  ) {}

  show(node: Node, isOver?: () => boolean): void {
    if (isOver && this.lasting) {
      // What came in between has never been seen.
      this.lasting.isOver = isOver;
      return;
    }
    const view = node.view as NodeView | undefined;
    if (!view || !isSeen(node)) return;
    const picture = isOver ? this.lastFrame() : this.pictureOf(node, view);
    this.pictures.add(this.stage.addChild(picture));
    if (isOver) this.lasting = { picture, age: 0, isOver };
  }

  /** The whole window. A stage in space draws on the canvas and on nothing else, so it's the canvas that is copied. */
  private lastFrame(): Sprite {
    const { renderer, stage } = this;
    // Until this frame another picture may have covered the tree.
    for (const each of stage.children) each.renderable = true;
    renderer.render(stage);
    const { canvas, resolution } = renderer;
    const copy = document.createElement('canvas');
    const part = sharpnessFor(canvas.width, canvas.height, 1);
    copy.width = canvas.width * part;
    copy.height = canvas.height * part;
    copy.getContext('2d')!.drawImage(canvas, 0, 0, copy.width, copy.height);
    const picture = new Sprite({ texture: new Texture({ source: new CanvasSource({ resource: copy }) }), anchor: 0.5 });
    picture.scale.set(1 / (stage.scale.x * resolution * part));
    return picture;
  }

  private pictureOf(node: Node, view: NodeView): Sprite {
    const { width, height } = node;
    const texture = this.renderer.generateTexture({
      target: view.top,
      frame: new Rectangle(-node.anchorX * width, (node.anchorY - 1) * height, width, height),
      resolution: sharpnessFor(width, height, this.stage.scale.x * this.renderer.resolution),
    });
    const picture = new Sprite({ texture, anchor: { x: node.anchorX, y: 1 - node.anchorY } });
    const { x, y } = node.toWorld({ x: 0, y: 0 });
    picture.position.set(x, -y);
    return picture;
  }

  /** Nothing shows of the tree beneath. */
  get coverAll(): boolean {
    return this.lasting !== null;
  }

  /** True when they look different from the last frame. */
  tick(dt: number): boolean {
    let isNew = this.lasting !== null && this.last(dt, this.lasting);
    for (const picture of this.pictures) {
      if (picture === this.lasting?.picture) continue;
      isNew = true;
      picture.alpha -= dt / seconds;
      if (picture.alpha > 0) continue;
      this.pictures.delete(picture);
      picture.destroy({ texture: true, textureSource: true });
    }
    return isNew;
  }

  private last(dt: number, lasting: NonNullable<Farewells['lasting']>): boolean {
    lasting.age += dt;
    const since = (begin: number) => Math.min(1, Math.max(0, (lasting.age - begin) / fadeSeconds));
    const darkened = since(brightSeconds);
    const light = Math.round(255 * (1 - darkened * (1 - dark)));
    lasting.picture.tint = [light, light, light].map((channel) => channel / 255);
    if (lasting.age > ringSeconds && !this.ring.parent) this.stage.addChild(this.ring);
    this.ring.alpha = since(ringSeconds);
    this.ring.rotation = (lasting.age / turnSeconds) * 2 * Math.PI;
    if (lasting.isOver()) {
      this.lasting = null;
      this.ring.removeFromParent();
    }
    return darkened > 0;
  }
}

function isSeen(node: Node): boolean {
  for (let one: Node | null = node; one; one = one.parent) if (!one.active || one.opacity === 0) return false;
  return true;
}
