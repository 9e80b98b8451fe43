import { Change, changed, NodeEvent } from './changes';
import { Emitter } from './Emitter';
import { apply, combine, type Matrix, type Point, place, unapply } from './matrix';

/**
 * Where a node stands, how large it is and how much of it shows: position, turn and scale in the space of its parent
 * (y up, the parent's anchor is the origin), a size around its own anchor, and opacity.
 */
export abstract class Shape extends Emitter {
  /** What the view keeps for this node. */
  view: unknown = undefined;
  changes = 0;

  private posX = 0;
  private posY = 0;
  private posZ = 0;
  private turnX = 0;
  private turnY = 0;
  private turnZ = 0;
  private sizeX = 1;
  private sizeY = 1;
  private sizeZ = 1;
  private pressed = 1;
  private boxWidth = 0;
  private boxHeight = 0;
  private boxAnchorX = 0.5;
  private boxAnchorY = 0.5;
  private seen = 255;

  abstract get parent(): Shape | null;
  abstract get active(): boolean;

  // ---- place

  get x(): number {
    return this.posX;
  }

  set x(value: number) {
    this.setPosition(value, this.posY);
  }

  get y(): number {
    return this.posY;
  }

  set y(value: number) {
    this.setPosition(this.posX, value);
  }

  get z(): number {
    return this.posZ;
  }

  set z(value: number) {
    this.setPosition(this.posX, this.posY, value);
  }

  setPosition(x: number, y: number, z = this.posZ): void {
    if (this.posX === x && this.posY === y && this.posZ === z) return;
    this.posX = x;
    this.posY = y;
    this.posZ = z;
    this.mark(Change.place);
  }

  /** Turn about the view axis, in degrees counter-clockwise. */
  get angle(): number {
    return this.turnZ;
  }

  set angle(value: number) {
    this.turn(this.turnX, this.turnY, value);
  }

  get angleX(): number {
    return this.turnX;
  }

  set angleX(value: number) {
    this.turn(value, this.turnY, this.turnZ);
  }

  get angleY(): number {
    return this.turnY;
  }

  set angleY(value: number) {
    this.turn(this.turnX, value, this.turnZ);
  }

  private turn(x: number, y: number, z: number): void {
    if (this.turnX === x && this.turnY === y && this.turnZ === z) return;
    this.turnX = x;
    this.turnY = y;
    this.turnZ = z;
    this.mark(Change.place);
  }

  /** The same scale on every axis; reads the x axis. */
  get scale(): number {
    return this.sizeX;
  }

  set scale(value: number) {
    this.setScale(value, value, value);
  }

  get scaleX(): number {
    return this.sizeX;
  }

  set scaleX(value: number) {
    this.setScale(value, this.sizeY);
  }

  get scaleY(): number {
    return this.sizeY;
  }

  set scaleY(value: number) {
    this.setScale(this.sizeX, value);
  }

  get scaleZ(): number {
    return this.sizeZ;
  }

  set scaleZ(value: number) {
    this.setScale(this.sizeX, this.sizeY, value);
  }

  setScale(x: number, y: number, z = this.sizeZ): void {
    if (this.sizeX === x && this.sizeY === y && this.sizeZ === z) return;
    this.sizeX = x;
    this.sizeY = y;
    this.sizeZ = z;
    this.mark(Change.place);
  }

  /**
   * What a finger on a button leaves of its looks. Its scale is for everybody else to read and to change meanwhile, and its
   * box stays under a finger at its edge.
   */
  get squeeze(): number {
    return this.pressed;
  }

  set squeeze(part: number) {
    if (this.pressed === part) return;
    this.pressed = part;
    this.mark(Change.place);
  }

  // ---- size and looks

  get width(): number {
    return this.boxWidth;
  }

  set width(value: number) {
    this.setSize(value, this.boxHeight);
  }

  get height(): number {
    return this.boxHeight;
  }

  set height(value: number) {
    this.setSize(this.boxWidth, value);
  }

  setSize(width: number, height: number): void {
    if (this.boxWidth === width && this.boxHeight === height) return;
    this.boxWidth = width;
    this.boxHeight = height;
    this.mark(Change.size);
    this.emit(NodeEvent.sizeChanged);
  }

  get anchorX(): number {
    return this.boxAnchorX;
  }

  set anchorX(value: number) {
    this.setAnchor(value, this.boxAnchorY);
  }

  get anchorY(): number {
    return this.boxAnchorY;
  }

  set anchorY(value: number) {
    this.setAnchor(this.boxAnchorX, value);
  }

  /** Where in the box the node's own origin lies: 0, 0 the lower left corner, 1, 1 the upper right one. */
  setAnchor(x: number, y: number): void {
    if (this.boxAnchorX === x && this.boxAnchorY === y) return;
    this.boxAnchorX = x;
    this.boxAnchorY = y;
    this.mark(Change.size);
    this.emit(NodeEvent.sizeChanged);
  }

  /** 0 to 255; children fade with it. */
  get opacity(): number {
    return this.seen;
  }

  set opacity(value: number) {
    const opacity = Math.min(255, Math.max(0, value));
    if (this.seen === opacity) return;
    this.seen = opacity;
    this.mark(Change.opacity);
  }

  // ---- points in other spaces

  private worldMatrix(): Matrix {
    const own = place(this.posX, this.posY, this.turnZ, this.sizeX, this.sizeY);
    return this.parent ? combine(this.parent.worldMatrix(), own) : own;
  }

  /** A point of this node's space (origin at its anchor) in the space of the whole tree. */
  toWorld(point: Point = { x: 0, y: 0 }): Point {
    return apply(this.worldMatrix(), point);
  }

  fromWorld(point: Point): Point {
    return unapply(this.worldMatrix(), point);
  }

  /** Moves the node to a point given in the space of the whole tree. */
  setWorldPosition(point: Point): void {
    const { x, y } = this.parent ? this.parent.fromWorld(point) : point;
    this.setPosition(x, y);
  }

  /** Whether a world point lies in the node's box. */
  contains(worldPoint: Point): boolean {
    const { x, y } = this.fromWorld(worldPoint);
    const left = -this.boxAnchorX * this.boxWidth;
    const bottom = -this.boxAnchorY * this.boxHeight;
    return x >= left && x < left + this.boxWidth && y >= bottom && y < bottom + this.boxHeight;
  }

  /** Tells the view to look at this node again. */
  mark(change: number): void {
    if (this.view === undefined) {
      // What has never been seen is made when it shows.
      if (change & (Change.active | Change.opacity)) this.parent?.mark(Change.children);
      return;
    }
    if (this.changes === 0) changed.push(this);
    this.changes |= change;
  }
}
