import { tweens } from '../time/Tween';
import { timers } from '../time/timers';
import type { Component, ComponentClass, ComponentNames } from './Component';
import { Change, changed } from './changes';
import { Emitter, type Listener } from './Emitter';
import { frame } from './frame';
import { apply, combine, type Matrix, type Point, place, unapply } from './matrix';

/** A node with its components as members: `node.$Label` is its Label. */
export type BoundNode = Node & { [K in keyof ComponentNames as `$${K & string}`]: ComponentNames[K] };

/** Events that a node itself tells: of its children, its size and its end. */
export const NodeEvent = {
  childAdded: 'child-added',
  childRemoved: 'child-removed',
  sizeChanged: 'size-changed',
  activeChanged: 'active-changed',
  destroyed: 'destroyed',
} as const;

/**
 * A place in the tree: position, turn and scale in the space of its parent (y up, the parent's anchor is the origin),
 * a size around its own anchor, opacity, and components that give it looks and behaviour.
 *
 * Under a Viewport3D the same node stands in space and z, angleX and angleY count too.
 */
export class Node extends Emitter {
  /** What the view keeps for this node. */
  view: unknown = undefined;
  changes = 0;

  readonly components: Component[] = [];
  readonly children: Node[] = [];

  private parentNode: Node | null = null;
  private valid = true;
  private switchedOn = true;
  /** Active, and hanging in the running tree with every ancestor active. */
  private live = false;

  private posX = 0;
  private posY = 0;
  private posZ = 0;
  private turnX = 0;
  private turnY = 0;
  private turnZ = 0;
  private sizeX = 1;
  private sizeY = 1;
  private sizeZ = 1;
  private boxWidth = 0;
  private boxHeight = 0;
  private boxAnchorX = 0.5;
  private boxAnchorY = 0.5;
  private seen = 255;
  private order = 0;
  private touchListeners = 0;

  constructor(public name = '') {
    super();
  }

  // ---- the tree

  get parent(): Node | null {
    return this.parentNode;
  }

  get isValid(): boolean {
    return this.valid;
  }

  /** Puts a child above its siblings of the same or a lower zIndex, or at `index` among them. */
  addChild(child: Node, index?: number): void {
    if (!child.valid || !this.valid) return;
    child.detach();
    child.parentNode = this;
    this.children.splice(index ?? this.placeFor(child.order), 0, child);
    this.mark(Change.children);
    if (this.live && child.switchedOn) child.wake();
    this.emit(NodeEvent.childAdded, child);
  }

  removeFromParent(): void {
    const parent = this.parentNode;
    if (!parent) return;
    this.sleep();
    this.detach();
    parent.emit(NodeEvent.childRemoved, this);
  }

  get siblingIndex(): number {
    return this.parentNode?.children.indexOf(this) ?? 0;
  }

  set siblingIndex(index: number) {
    const siblings = this.parentNode?.children;
    if (!siblings) return;
    siblings.splice(siblings.indexOf(this), 1);
    siblings.splice(index, 0, this);
    this.parentNode!.mark(Change.children);
  }

  /** Draw order among siblings; equal ones stand in the order in which they came. */
  get zIndex(): number {
    return this.order;
  }

  set zIndex(value: number) {
    if (this.order === value) return;
    this.order = value;
    const parent = this.parentNode;
    if (!parent) return;
    parent.children.splice(parent.children.indexOf(this), 1);
    parent.children.splice(parent.placeFor(value), 0, this);
    parent.mark(Change.children);
  }

  getChildByName(name: string): Node | null {
    return this.children.find((child) => child.name === name) ?? null;
  }

  /** The first descendant of that name, depth first. */
  find(name: string): Node | null {
    for (const child of this.children) {
      const found = child.name === name ? child : child.find(name);
      if (found) return found;
    }
    return null;
  }

  /** This node and everything below it, parents first. */
  *walk(): Generator<Node> {
    yield this;
    for (const child of [...this.children]) yield* child.walk();
  }

  isInside(ancestor: Node): boolean {
    for (let node: Node | null = this; node; node = node.parentNode) if (node === ancestor) return true;
    return false;
  }

  destroyAllChildren(): void {
    for (const child of [...this.children]) child.destroy();
  }

  /** Ends the node and everything below it, at once. */
  destroy(): void {
    if (!this.valid) return;
    const parent = this.parentNode;
    this.sleep();
    this.finish();
    this.detach();
    parent?.emit(NodeEvent.childRemoved, this);
  }

  // ---- active and enabled

  get active(): boolean {
    return this.switchedOn;
  }

  set active(on: boolean) {
    if (this.switchedOn === on) return;
    this.switchedOn = on;
    this.mark(Change.active);
    if (!on) this.sleep();
    else if (this.parentNode?.live) this.wake();
    this.emit(NodeEvent.activeChanged);
  }

  get activeInHierarchy(): boolean {
    return this.live;
  }

  /** Makes this node the root of the running tree. */
  run(): void {
    this.wake();
  }

  // ---- components

  addComponent<C extends Component>(type: new () => C): C {
    const component = new type();
    component.node = this;
    this.components.push(component);
    (this as unknown as Record<string, Component>)[`$${component.className}`] = component;
    if (this.live) this.wakeComponent(component);
    return component;
  }

  /** By class, or by class name; either finds derived components too. */
  getComponent<C extends Component>(type: ComponentClass<C> | string): C | null {
    return (this.components.find((one) => isA(one, type)) as C | undefined) ?? null;
  }

  getComponentsInChildren<C extends Component>(type: ComponentClass<C> | string): C[] {
    const found: Component[] = [];
    for (const node of this.walk()) for (const one of node.components) if (isA(one, type)) found.push(one);
    return found as C[];
  }

  removeComponent(component: Component): void {
    const index = this.components.indexOf(component);
    if (index < 0) return;
    this.sleepComponent(component);
    this.finishComponent(component);
    this.components.splice(index, 1);
    delete (this as unknown as Record<string, Component>)[`$${component.className}`];
    this.mark(Change.picture);
  }

  componentSwitched(component: Component): void {
    this.mark(Change.picture);
    if (!this.live) return;
    if (component.enabled) this.wakeComponent(component);
    else this.sleepComponent(component);
  }

  // ---- place, size and looks

  get x(): number {
    return this.posX;
  }

  set x(value: number) {
    if (this.posX === value) return;
    this.posX = value;
    this.mark(Change.place);
  }

  get y(): number {
    return this.posY;
  }

  set y(value: number) {
    if (this.posY === value) return;
    this.posY = value;
    this.mark(Change.place);
  }

  get z(): number {
    return this.posZ;
  }

  set z(value: number) {
    if (this.posZ === value) return;
    this.posZ = value;
    this.mark(Change.place);
  }

  setPosition(x: number, y: number, z = this.posZ): void {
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
    if (this.turnZ === value) return;
    this.turnZ = value;
    this.mark(Change.place);
  }

  get angleX(): number {
    return this.turnX;
  }

  set angleX(value: number) {
    this.turnX = value;
    this.mark(Change.place);
  }

  get angleY(): number {
    return this.turnY;
  }

  set angleY(value: number) {
    this.turnY = value;
    this.mark(Change.place);
  }

  get scaleX(): number {
    return this.sizeX;
  }

  set scaleX(value: number) {
    this.sizeX = value;
    this.mark(Change.place);
  }

  get scaleY(): number {
    return this.sizeY;
  }

  set scaleY(value: number) {
    this.sizeY = value;
    this.mark(Change.place);
  }

  get scaleZ(): number {
    return this.sizeZ;
  }

  set scaleZ(value: number) {
    this.sizeZ = value;
    this.mark(Change.place);
  }

  /** The same scale on every axis; reads the x axis. */
  get scale(): number {
    return this.sizeX;
  }

  set scale(value: number) {
    this.sizeX = value;
    this.sizeY = value;
    this.sizeZ = value;
    this.mark(Change.place);
  }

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

  worldMatrix(): Matrix {
    const own = place(this.posX, this.posY, this.turnZ, this.sizeX, this.sizeY);
    return this.parentNode ? combine(this.parentNode.worldMatrix(), own) : own;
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
    const inParent = this.parentNode ? this.parentNode.fromWorld(point) : point;
    this.setPosition(inParent.x, inParent.y);
  }

  /** Whether a world point lies in the node's box. */
  contains(worldPoint: Point): boolean {
    const { x, y } = this.fromWorld(worldPoint);
    const left = -this.boxAnchorX * this.boxWidth;
    const bottom = -this.boxAnchorY * this.boxHeight;
    return x >= left && x < left + this.boxWidth && y >= bottom && y < bottom + this.boxHeight;
  }

  // ---- touch

  /** True when a touch may end here: something listens, or the node was told to keep touches from what lies beneath. */
  get takesTouch(): boolean {
    return this.touchListeners > 0 || this.blocksTouch;
  }

  /** Keeps touches from the nodes beneath although nothing listens: panels over a closing mask. */
  blocksTouch = false;

  /** Set by a mask: whether a world point lies in what is left visible of this node's children. */
  clips: ((worldPoint: Point) => boolean) | undefined = undefined;

  override on(type: string, handler: Listener, target?: unknown): void {
    super.on(type, handler, target);
    if (type.startsWith('touch-')) this.touchListeners++;
  }

  override off(type: string, handler?: Listener, target?: unknown): void {
    const before = this.listenerCount;
    super.off(type, handler, target);
    if (type.startsWith('touch-')) this.touchListeners -= before - this.listenerCount;
  }

  // ---- for the view and the node's own bookkeeping

  mark(change: number): void {
    if (this.view === undefined) return;
    if (this.changes === 0) changed.push(this);
    this.changes |= change;
  }

  private placeFor(order: number): number {
    const { children } = this;
    let index = children.length;
    while (index > 0 && children[index - 1].order > order) index--;
    return index;
  }

  private detach(): void {
    const parent = this.parentNode;
    if (!parent) return;
    if (this.live) this.sleep();
    parent.children.splice(parent.children.indexOf(this), 1);
    parent.mark(Change.children);
    this.parentNode = null;
  }

  private wake(): void {
    if (this.live || !this.valid) return;
    this.live = true;
    for (const component of [...this.components]) if (this.live) this.wakeComponent(component);
    for (const child of [...this.children]) {
      if (this.live && child.switchedOn && child.parentNode === this) child.wake();
    }
  }

  private sleep(): void {
    if (!this.live) return;
    this.live = false;
    for (const component of [...this.components]) this.sleepComponent(component);
    for (const child of [...this.children]) child.sleep();
  }

  private wakeComponent(component: Component): void {
    if (!component.loaded) {
      component.loaded = true;
      component.bind?.();
      component.onLoad?.();
    }
    if (!this.live || !component.enabled || component.running) return;
    component.running = true;
    frame.add(component);
    component.onEnable?.();
  }

  private sleepComponent(component: Component): void {
    if (!component.running) return;
    component.running = false;
    frame.remove(component);
    component.onDisable?.();
  }

  private finish(): void {
    this.valid = false;
    for (const child of [...this.children]) child.finish();
    for (const component of this.components) this.finishComponent(component);
    tweens.stop(this);
    this.emit(NodeEvent.destroyed, this);
    this.mark(Change.gone);
    this.clearListeners();
    this.touchListeners = 0;
  }

  private finishComponent(component: Component): void {
    timers.removeAll(component);
    tweens.stop(component);
    if (!component.loaded) return;
    component.onDestroy?.();
    component.closed?.();
  }
}

function isA(component: Component, type: ComponentClass<Component> | string): boolean {
  if (typeof type !== 'string') return component instanceof type;
  let known = component.constructor as typeof Component | null;
  while (known?.prototype) {
    if (known.className === type) return true;
    known = Object.getPrototypeOf(known);
  }
  return false;
}
