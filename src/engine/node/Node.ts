import { tweens } from '../time/Tween';
import { timers } from '../time/timers';
import { type Component, type ComponentClass, type ComponentNames, tell } from './Component';
import { Change, NodeEvent } from './changes';
import { frame } from './frame';
import type { Point } from './matrix';
import { Shape } from './Shape';

export { NodeEvent } from './changes';

/** `node.$Label` is the node's Label; whoever has none lacks that member. */
export interface Node extends ComponentMembers {}
type ComponentMembers = { [Name in keyof ComponentNames as `$${Name & string}`]: ComponentNames[Name] };

/**
 * A place in the tree, with components that give it looks and behaviour.
 *
 * Under a Viewport3D the same node stands in space and z, angleX and angleY count too.
 */
// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: addComponent adds the members
export class Node extends Shape {
  readonly components: Component[] = [];
  readonly children: Node[] = [];

  /** Keeps touches from the nodes beneath although nothing listens: panels over a closing mask. */
  blocksTouch = false;
  /** In seconds: a finger that rests on it for so long is no tap, but a long press. */
  longPress = 0.5;
  /** Whether a world point lies in what one sees of this node: set by a mask, and by what doesn't fill its box. */
  clips: ((worldPoint: Point) => boolean) | undefined = undefined;

  private parentNode: Node | null = null;
  private valid = true;
  /** Being destroyed; it hears that while it is still valid. */
  private ending = false;
  private switchedOn = true;
  /** Active, and hanging in the running tree with every ancestor active. */
  private live = false;
  private isRoot = false;
  private order = 0;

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
    if (child.parentNode === this) {
      this.arrange(child, index);
      return;
    }
    child.removeFromParent();
    // Somebody who heard of it was faster.
    if (child.parentNode || !child.valid || !this.valid) return;
    child.parentNode = this;
    this.arrange(child, index);
    child.settle();
    if (child.parentNode === this) this.emit(NodeEvent.childAdded, child);
  }

  removeFromParent(): void {
    const parent = this.parentNode;
    if (!parent) return;
    parent.children.splice(parent.children.indexOf(this), 1);
    parent.mark(Change.children);
    this.parentNode = null;
    this.settle();
    parent.emit(NodeEvent.childRemoved, this);
  }

  get siblingIndex(): number {
    return this.parentNode?.children.indexOf(this) ?? 0;
  }

  set siblingIndex(index: number) {
    this.parentNode?.arrange(this, index);
  }

  /** Draw order among siblings; equal ones stand in the order in which they came. */
  get zIndex(): number {
    return this.order;
  }

  set zIndex(value: number) {
    if (this.order === value) return;
    this.order = value;
    this.parentNode?.arrange(this);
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
  walk(found: Node[] = []): Node[] {
    found.push(this);
    for (const child of this.children) child.walk(found);
    return found;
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
    this.ending = true;
    this.settle();
    this.finish();
    this.removeFromParent();
  }

  // ---- active and enabled

  get active(): boolean {
    return this.switchedOn;
  }

  set active(on: boolean) {
    if (this.switchedOn === on) return;
    this.switchedOn = on;
    this.mark(Change.active);
    this.settle();
    this.emit(NodeEvent.activeChanged);
  }

  get activeInHierarchy(): boolean {
    return this.live;
  }

  /** Makes this node the root of the running tree. */
  run(): void {
    this.isRoot = true;
    this.settle();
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

  componentSwitched(component: Component): void {
    this.mark(Change.picture);
    if (!this.live) return;
    if (component.enabled) this.wakeComponent(component);
    else this.sleepComponent(component);
  }

  /** True when a touch may end here: something listens, or the node keeps touches from what lies beneath. */
  get takesTouch(): boolean {
    return this.blocksTouch || this.hasAny('touch-');
  }

  // ---- how it works

  private arrange(child: Node, index?: number): void {
    const { children } = this;
    const before = children.indexOf(child);
    if (before >= 0) children.splice(before, 1);
    let place = index ?? children.length;
    if (index === undefined) while (place > 0 && children[place - 1].order > child.order) place--;
    children.splice(place, 0, child);
    this.mark(Change.children);
    if (before >= 0) this.emit(NodeEvent.childMoved, child);
  }

  /** Brings components and children in line with whether the node is to live now. */
  private settle(): void {
    const live = this.switchedOn && !this.ending && (this.isRoot || this.parentNode?.live === true);
    if (this.live === live) return;
    this.live = live;
    for (const component of [...this.components]) {
      // One of them may have changed it again; that has told the others.
      if (this.live !== live) break;
      if (live) this.wakeComponent(component);
      else this.sleepComponent(component);
    }
    for (const child of [...this.children]) child.settle();
  }

  private wakeComponent(component: Component): void {
    if (!component.loaded) {
      component.loaded = true;
      tell(component, 'bind');
      tell(component, 'onLoad');
    }
    if (!this.live || !component.enabled || component.running || component.ended) return;
    component.running = true;
    frame.add(component);
    tell(component, 'onEnable');
  }

  private sleepComponent(component: Component): void {
    if (!component.running) return;
    component.running = false;
    frame.remove(component);
    tell(component, 'onDisable');
  }

  private finish(): void {
    if (!this.valid) return;
    this.valid = false;
    this.ending = true;
    this.live = false;
    for (const child of [...this.children]) child.finish();
    for (const component of [...this.components]) this.finishComponent(component);
    tweens.stop(this);
    this.emit(NodeEvent.destroyed, this);
    this.mark(Change.gone);
    this.clearListeners();
  }

  private finishComponent(component: Component): void {
    if (component.ended) return;
    this.sleepComponent(component);
    component.ended = true;
    timers.removeAll(component);
    tweens.stop(component);
    if (!component.loaded) return;
    tell(component, 'onDestroy');
    tell(component, 'closed');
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
