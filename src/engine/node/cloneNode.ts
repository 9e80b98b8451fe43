import { Asset } from '../assets/Asset';
import type { Component } from './Component';
import { Node, NodeEvent } from './Node';

const looks = [
  'x',
  'y',
  'z',
  'angle',
  'angleX',
  'angleY',
  'scaleX',
  'scaleY',
  'scaleZ',
  'opacity',
  'zIndex',
  'blocksTouch',
] as const;

/** Each component lives a life of its own. */
const own = ['node', 'loaded', 'started', 'running', 'ended'];

/**
 * A copy of a node with its components and everything below it, as it looks now, to be put anywhere. Components begin
 * their life anew: listeners that others added to the original don't come along. What pointed to a node or component
 * inside the original points to its copy. A component's own methods must be methods: a function in a field is copied as
 * it is and would still serve the original.
 */
export function cloneNode(original: Node): Node {
  const copies = new Map<unknown, Node | Component>();
  const copy = copyTree(original, copies);
  for (const [from, to] of copies) if (!(from instanceof Node)) copyFields(from as Component, to as Component, copies);
  for (const [from, to] of copies) if (from instanceof Node) (to as Node).active = from.active;
  return copy;
}

function copyTree(original: Node, copies: Map<unknown, Node | Component>): Node {
  const copy = new Node(original.name);
  copies.set(original, copy);
  copy.setAnchor(original.anchorX, original.anchorY);
  copy.setSize(original.width, original.height);
  Object.assign(copy, Object.fromEntries(looks.map((name) => [name, original[name]])));
  for (const component of original.components) {
    copies.set(component, copy.addComponent(component.constructor as new () => Component));
  }
  for (const child of original.children) copy.addChild(copyTree(child, copies), copy.children.length);
  return copy;
}

function copyFields(from: Component, to: Component, copies: Map<unknown, unknown>): void {
  const values = from as unknown as Record<string, unknown>;
  for (const name of Object.keys(from)) {
    if (own.includes(name)) continue;
    const value = copyValue(values[name], copies);
    if (value === undefined) continue;
    (to as unknown as Record<string, unknown>)[name] = value;
    if (value instanceof Asset) hold(value, to.node);
  }
  to.copied?.(from);
}

/** Nothing for objects that belong to one component alone, such as its map of live cells: the copy has made its own. */
function copyValue(value: unknown, copies: Map<unknown, unknown>): unknown {
  const copied = (one: unknown) => copies.get(one) ?? one;
  if (typeof value !== 'object' || value === null || value instanceof Node || value instanceof Asset) {
    return copied(value);
  }
  if (Array.isArray(value)) return value.map(copied);
  if (Object.getPrototypeOf(value) !== Object.prototype) return copies.get(value);
  return Object.fromEntries(Object.entries(value).map(([key, one]) => [key, copied(one)]));
}

/** The original may go before the copy does. */
function hold(asset: Asset, node: Node): void {
  asset.addRef();
  node.once(NodeEvent.destroyed, () => asset.decRef());
}
