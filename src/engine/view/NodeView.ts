import { Container, Graphics } from 'pixi.js';
import { Mask } from '../draw/Mask';
import { Renderable } from '../draw/Renderable';
import { Change } from '../node/changes';
import type { Node } from '../node/Node';
import { type Fit, type Painter, painterOf } from './painters';

/**
 * What the screen shows of one node. A node without children is its picture and nothing more; one with children is a
 * box with the picture at the bottom.
 */
export class NodeView {
  top: Container;

  private renderable: Renderable | null = null;
  private painter: Painter | undefined;
  private picture: Container | null = null;
  private mask: Graphics | null = null;
  private readonly fit: Fit = { x: 1, y: 1, hidden: false };

  constructor(private readonly node: Node) {
    this.top = new Container();
    node.view = this;
    this.follow(~0);
  }

  follow(changes: number): void {
    if (changes & (Change.picture | Change.size)) {
      this.paint();
      this.cut();
    }
    if (changes & Change.children) this.arrange();
    if (changes & (Change.place | Change.picture | Change.size | Change.children)) this.place();
    if (changes & Change.opacity) this.top.alpha = this.node.opacity / 255;
    if (changes & Change.active) this.top.visible = this.node.active;
  }

  free(): void {
    this.dropPicture();
    this.mask?.destroy();
    this.top.removeFromParent();
    if (!this.top.destroyed) this.top.destroy();
    this.node.view = undefined;
  }

  private get isPicture(): boolean {
    return this.top === this.picture;
  }

  private place(): void {
    const { node, top, fit } = this;
    top.position.set(node.x, -node.y);
    top.rotation = (-node.angle * Math.PI) / 180;
    // A flat node that turns about its upright or level axis narrows.
    const scaleX = node.angleY ? node.scaleX * Math.cos((node.angleY * Math.PI) / 180) : node.scaleX;
    const scaleY = node.angleX ? node.scaleY * Math.cos((node.angleX * Math.PI) / 180) : node.scaleY;
    if (this.isPicture) top.scale.set(scaleX * fit.x, scaleY * fit.y);
    else {
      top.scale.set(scaleX, scaleY);
      this.picture?.scale.set(fit.x, fit.y);
    }
  }

  private paint(): void {
    const renderable = this.node.getComponent(Renderable);
    if (renderable !== this.renderable) {
      this.dropPicture();
      this.renderable = renderable;
      this.painter = renderable ? painterOf(renderable) : undefined;
    }
    if (!renderable || !this.painter) return;
    if (!this.picture) this.hang(this.painter.create(this.node, renderable as never));
    Object.assign(this.fit, { x: 1, y: 1, hidden: false });
    if (!this.painter.update(this.node, renderable as never, this.picture!, this.fit)) {
      this.dropPicture();
      this.hang(this.painter.create(this.node, renderable as never));
      this.painter.update(this.node, renderable as never, this.picture!, this.fit);
    }
    this.picture!.renderable = renderable.enabled && !this.fit.hidden;
  }

  /** Shows the picture: alone while the node has no children, else at the bottom of its box. */
  private hang(picture: Container): void {
    this.picture = picture;
    if (this.node.children.length === 0 && !this.node.getComponent(Mask)) this.replaceTop(picture);
    else this.top.addChildAt(picture, 0);
  }

  private dropPicture(): void {
    const { picture } = this;
    if (!picture) return;
    this.painter?.free?.(picture);
    if (this.isPicture) this.replaceTop(new Container());
    picture.destroy({ children: true });
    this.picture = null;
  }

  private replaceTop(next: Container): void {
    const old = this.top;
    const { parent } = old;
    next.alpha = old.alpha;
    next.visible = old.visible;
    if (parent) {
      const index = parent.children.indexOf(old);
      parent.removeChildAt(index);
      parent.addChildAt(next, index);
    }
    this.top = next;
    if (old !== this.picture) old.destroy();
  }

  private arrange(): void {
    const { node } = this;
    if (node.children.length > 0 && this.isPicture) {
      const picture = this.picture!;
      const box = new Container();
      this.replaceTop(box);
      picture.alpha = 1;
      picture.visible = true;
      picture.rotation = 0;
      picture.position.set(0, 0);
      box.addChildAt(picture, 0);
    }
    const layers = this.painter?.showsChildren ? [] : node.children;
    const wanted = layers.map((child) => ((child.view as NodeView | undefined) ?? new NodeView(child)).top);
    if (this.picture && !this.isPicture) wanted.unshift(this.picture);
    if (this.mask) wanted.push(this.mask);
    if (this.isPicture) return;
    const now = this.top.children;
    if (now.length === wanted.length && wanted.every((child, i) => now[i] === child)) return;
    this.top.removeChildren();
    if (wanted.length) this.top.addChild(...wanted);
  }

  private cut(): void {
    const mask = this.node.getComponent(Mask);
    if (!mask?.enabled) {
      if (!this.mask) return;
      this.top.mask = null;
      this.mask.destroy();
      this.mask = null;
      return;
    }
    if (!this.mask) {
      this.mask = new Graphics();
      this.top.addChild(this.mask);
      this.top.mask = this.mask;
    }
    const { width, height, anchorX, anchorY } = this.node;
    this.mask.clear();
    if (mask.polygon) this.mask.poly(mask.polygon.flatMap(({ x, y }) => [x, -y]));
    else this.mask.rect(-anchorX * width, -(1 - anchorY) * height, width, height);
    this.mask.fill('#ffffff');
  }
}
