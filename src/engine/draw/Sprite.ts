import type { SpriteFrame } from '../assets/SpriteFrame';
import { Renderable } from './Renderable';

type Insets = [left: number, top: number, right: number, bottom: number];

export type SpriteType =
  | 'simple'
  /** Corners keep their size, the middle stretches. */
  | 'sliced'
  | 'tiled'
  /** Only a part of the picture shows: `fillRange` of it from `fillStart` on. */
  | 'filled';

/** A change to the picture itself: drawn once for each picture and kept beside it. */
export type Finish =
  /** As it was drawn. */
  | ''
  /** Fades out towards its edges: gone at the first number, whole until the second one before it (1: the edge). */
  | `feather:${number}:${number}`
  /** Out of focus by so many design units. */
  | `blur:${number}`
  /** Multiplied with a colour from each corner: lower left, lower right, upper left, upper right. */
  | `corners:${string}:${string}:${string}:${string}`;

export class Sprite extends Renderable {
  readonly kind: string = 'sprite';

  private picture: SpriteFrame | null = null;
  private shape: SpriteType = 'simple';
  private corners: Insets = [0, 0, 0, 0];
  private made: Finish = '';
  private fill = { kind: 'horizontal' as 'horizontal' | 'vertical' | 'radial', start: 0, range: 1 };

  private isLight = false;

  /** With a frame of its own size the node takes the picture's size whenever it changes. */
  natural = false;

  get spriteFrame(): SpriteFrame | null {
    return this.picture;
  }

  set spriteFrame(frame: SpriteFrame | null) {
    this.picture = frame;
    if (frame && (this.natural || (this.node.width === 0 && this.node.height === 0))) {
      this.node.setSize(frame.width, frame.height);
    }
    this.redraw();
  }

  get finish(): Finish {
    return this.made;
  }

  set finish(finish: Finish) {
    if (this.made === finish) return;
    this.made = finish;
    this.redraw();
  }

  /** Light on top of what lies beneath, instead of something before it. */
  get shines(): boolean {
    return this.isLight;
  }

  set shines(on: boolean) {
    if (this.isLight === on) return;
    this.isLight = on;
    this.redraw();
  }

  get type(): SpriteType {
    return this.shape;
  }

  set type(type: SpriteType) {
    this.shape = type;
    this.redraw();
  }

  get insets(): Insets {
    return this.corners;
  }

  set insets(insets: Insets) {
    this.corners = insets;
    this.shape = 'sliced';
    this.redraw();
  }

  get fillType(): 'horizontal' | 'vertical' | 'radial' {
    return this.fill.kind;
  }

  set fillType(kind: 'horizontal' | 'vertical' | 'radial') {
    this.fill.kind = kind;
    this.redraw();
  }

  /** Where the fill begins, 0 to 1 of the width, the height or the circle. */
  get fillStart(): number {
    return this.fill.start;
  }

  set fillStart(value: number) {
    this.fill.start = value;
    this.redraw();
  }

  /** How much shows, -1 to 1; a negative range goes the other way. */
  get fillRange(): number {
    return this.fill.range;
  }

  set fillRange(value: number) {
    if (this.fill.range === value) return;
    this.fill.range = Math.min(1, Math.max(-1, value));
    this.redraw();
  }
}

declare module '../node/Component' {
  interface ComponentNames {
    Sprite: Sprite;
  }
}
