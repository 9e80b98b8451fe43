/*
 * Mirrors one node as a PixiJS container and updates it from bit sets of changes. Changes enter
 * through follow(), which paints the picture, cuts the mask, arranges the layers and places the
 * result, in this order, because later steps read the picture, mask and fit that earlier ones
 * leave. A hidden node only collects its changes. Views of children are made in arrange(), so the
 * topmost view builds those below it.
 */
import { sumBy } from 'es-toolkit';
import { Container, Graphics } from 'pixi.js';
import { Mask } from '../draw/Mask';
import { Renderable } from '../draw/Renderable';
import { Change } from '../node/changes';
import type { Point } from '../node/matrix';
import type { Node } from '../node/Node';
import type { Shape } from '../node/Shape';
import { type Fit, type Painter, painterOf } from './painters/painters';

const looks = Change.picture | Change.size;

export const isShown = (node: Shape) => node.active && node.opacity > 0;

/** What the screen shows of one node. */
export class NodeView {
  /** The picture itself while the node shows nothing else, otherwise a box with the picture at the bottom. */
  top = new Container();

  private renderable: Renderable | null = null;
  private painter: Painter | undefined;
  private picture: Container | null = null;
  private mask: Graphics | null = null;
  private isCutAway = false;
  private readonly fit: Fit = { x: 1, y: 1, hidden: false };
  /** What has changed while nobody saw it. */
  private missed = 0;

  constructor(private readonly node: Node) {
    node.view = this;
    // All bits at once: a node that is hidden now keeps them in missed and builds everything when
    // it is first shown.
    this.follow(~0);
  }

  follow(news: number): void {
    const { node } = this;
    const changes = this.missed | news;
    this.missed = isShown(node) ? 0 : changes;
    this.show();
    if (!isShown(node)) return;
    if (changes & looks) {
      this.paint();
      this.cut();
      this.show();
    }
    if (changes & (looks | Change.children)) this.arrange();
    // Follows every arrange(), as a new top has neither position nor scale yet.
    if (changes & (looks | Change.children | Change.place)) this.place();
  }

  /**
   * What lies under a box without any opacity, or is cut off whole, isn't drawn at all. A single picture may blink, which costs
   * less so.
   */
  private show(): void {
    const { node, top, picture, isCutAway } = this;
    top.alpha = node.opacity / 255;
    top.visible = node.active && !isCutAway && (node.opacity > 0 || top === picture);
  }

  free(): void {
    this.dropPicture();
    this.mask?.destroy();
    this.top.removeFromParent();
    this.top.destroy();
    this.node.view = undefined;
  }

  private paint(): void {
    const renderable = this.node.getComponent(Renderable);
    if (renderable !== this.renderable) {
      // Before the painter changes: the old picture has to be freed by the painter that made it.
      this.dropPicture();
      this.renderable = renderable;
      this.painter = renderable ? painterOf(renderable) : undefined;
    }
    if (!renderable || !this.painter) return;
    if (!renderable.enabled) {
      // Drawn when it is switched on again.
      if (this.picture) this.picture.renderable = false;
      return;
    }
    // A painter that answers false gets a new picture: once the old one is dropped, update()
    // creates another.
    if (!this.update(renderable, this.painter)) {
      this.dropPicture();
      this.update(renderable, this.painter);
    }
    this.picture!.renderable = !this.fit.hidden;
  }

  private update(renderable: Renderable, painter: Painter): boolean {
    this.picture ??= painter.create(this.node, renderable);
    Object.assign(this.fit, { x: 1, y: 1, hidden: false });
    return painter.update(this.node, renderable, this.picture, this.fit);
  }

  private dropPicture(): void {
    const { picture } = this;
    if (!picture) return;
    // An empty box takes the picture's place among its siblings first, so that the view still has
    // a top when the picture is destroyed.
    if (this.top === picture) this.setTop(new Container());
    this.painter?.free?.(picture);
    picture.destroy({ children: true });
    this.picture = null;
  }

  private cut(): void {
    const mask = this.node.getComponent(Mask);
    this.isCutAway = false;
    if (!mask?.enabled) {
      if (!this.mask) return;
      this.top.mask = null;
      this.mask.destroy();
      this.mask = null;
      return;
    }
    this.mask ??= new Graphics();
    // A node's y points up, the screen's down: 100 by 40 with anchors 0.5 and 0 gives a rectangle
    // from (-50, -40) to (50, 0). Without any area nothing inside can be seen, and show() hides
    // the whole box.
    const { width, height, anchorX, anchorY } = this.node;
    this.isCutAway = mask.polygon ? areaOf(mask.polygon) === 0 : width * height === 0;
    this.mask.clear();
    if (mask.polygon) this.mask.poly(mask.polygon.flatMap(({ x, y }) => [x, -y]));
    else this.mask.rect(-anchorX * width, -(1 - anchorY) * height, width, height);
    this.mask.fill('#ffffff');
  }

  private arrange(): void {
    const { node, picture, mask } = this;
    // A hidden child gets no view yet, but one that it already has keeps its place in the order.
    const layers = this.painter?.showsChildren ? [] : node.children.filter((child) => child.view || isShown(child));
    if (picture && !mask && layers.length === 0) {
      this.setTop(picture);
      return;
    }
    if (this.top === picture) this.setTop(new Container());
    const { top } = this;
    const wanted = layers.map((child) => ((child.view as NodeView | undefined) ?? new NodeView(child)).top);
    if (picture) wanted.unshift(picture);
    if (mask) wanted.push(mask);
    const now = top.children;
    if (now.length !== wanted.length || wanted.some((child, i) => now[i] !== child)) {
      top.removeChildren();
      if (wanted.length) top.addChild(...wanted);
    }
    if (mask && top.mask !== mask) top.mask = mask;
  }

  private setTop(next: Container): void {
    const { top, picture } = this;
    if (next === top) return;
    // The next top goes in at the index of the old one before that is taken out, so the order
    // among the siblings holds.
    if (top.parent) top.parent.addChildAt(next, top.parent.getChildIndex(top));
    top.removeFromParent();
    this.top = next;
    this.show();
    if (top !== picture) {
      top.destroy();
      return;
    }
    // Its box stands for it from now on.
    picture.alpha = 1;
    picture.rotation = 0;
    picture.position.set(0, 0);
  }

  private place(): void {
    const { node, top, picture, fit } = this;
    top.position.set(node.x, -node.y);
    top.rotation = (-node.angle * Math.PI) / 180;
    // A flat node that turns about its upright or level axis narrows.
    const scaleX = node.scaleX * node.squeeze * Math.cos((node.angleY * Math.PI) / 180);
    const scaleY = node.scaleY * node.squeeze * Math.cos((node.angleX * Math.PI) / 180);
    // With fit.x 2 and scaleX 0.5 a lone picture gets 1. Otherwise the box gets 0.5 and the
    // picture 2, so that the fit doesn't stretch the children.
    if (top === picture) top.scale.set(scaleX * fit.x, scaleY * fit.y);
    else {
      top.scale.set(scaleX, scaleY);
      picture?.scale.set(fit.x, fit.y);
    }
  }
}

/**
 * The shoelace formula; its sign only tells which way round the corners run. (0, 0), (4, 0), (4,
 * 3) give 0 + 6 + 0 = 6, and no corners give 0.
 */
const areaOf = (corners: Point[]): number =>
  Math.abs(
    sumBy(corners, ({ x, y }, i) => {
      const next = corners[(i + 1) % corners.length];
      return (x * next.y - next.x * y) / 2;
    }),
  );
