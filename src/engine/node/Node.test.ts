import { beforeEach, expect, test } from 'vitest';
import { game } from '../Game';
import { tween, tweens } from '../time/Tween';
import { timers } from '../time/timers';
import { Component } from './Component';
import { Node, NodeEvent } from './Node';

let log: string[] = [];

class Part extends Component {
  static override readonly className: string = 'Part';
  override onLoad() {
    log.push(`${this.node.name} load`);
  }
  override onEnable() {
    log.push(`${this.node.name} enable`);
  }
  override start() {
    log.push(`${this.node.name} start`);
  }
  override onDisable() {
    log.push(`${this.node.name} disable`);
  }
  override onDestroy() {
    log.push(`${this.node.name} destroy`);
  }
}

class Derived extends Part {
  static override readonly className: string = 'Derived';
}

function withPart(name: string, parent?: Node): Node {
  const node = new Node(name);
  node.addComponent(Part);
  parent?.addChild(node);
  return node;
}

beforeEach(() => {
  game.root.destroyAllChildren();
  log = [];
});

test('a component lives in order: load, enable, start, and backwards on its way out', () => {
  const parent = withPart('parent');
  withPart('child', parent);
  expect(log).toEqual([]);
  game.root.addChild(parent);
  game.tick(0.1);
  expect(log).toEqual(['parent load', 'parent enable', 'child load', 'child enable', 'parent start', 'child start']);
  log = [];
  parent.active = false;
  parent.active = true;
  parent.destroy();
  expect(log).toEqual([
    'parent disable',
    'child disable',
    'parent enable',
    'child enable',
    'parent disable',
    'child disable',
    'child destroy',
    'parent destroy',
  ]);
  expect(parent.isValid).toBe(false);
});

test('what was never active is loaded later and never told of an end it had no part in', () => {
  const node = withPart('sleeper');
  node.active = false;
  game.root.addChild(node);
  expect(log).toEqual([]);
  node.destroy();
  expect(log).toEqual([]);
});

test('destroying a node tells its listeners and ends its timers and tweens', () => {
  const node = withPart('node', game.root);
  let ended = false;
  let ticks = 0;
  node.on(NodeEvent.destroyed, () => {
    ended = true;
  });
  node.getComponent(Part)!.schedule(() => ticks++, 0.1);
  tween(node).to(1, { x: 100 }).start();
  game.run(0.35);
  node.destroy();
  game.run(1);
  expect([ended, ticks, timers.count, tweens.count]).toEqual([true, 3, 0, 0]);
});

test('siblings stand by zIndex, then by the order in which they came', () => {
  const [a, b, c] = ['a', 'b', 'c'].map((name) => new Node(name));
  for (const node of [a, b, c]) game.root.addChild(node);
  a.zIndex = 999;
  const late = new Node('late');
  game.root.addChild(late);
  expect(game.root.children.map((child) => child.name)).toEqual(['b', 'c', 'late', 'a']);
  expect(a.siblingIndex).toBe(3);
});

test('a component is found by class, by name and by the name of its base', () => {
  const node = new Node();
  const part = node.addComponent(Derived);
  expect([node.getComponent(Derived), node.getComponent(Part), node.getComponent('Part')]).toEqual([part, part, part]);
  expect((node as unknown as { $Derived: Part }).$Derived).toBe(part);
  expect(node.getComponent('Other')).toBeNull();
});

test('points travel between a turned, scaled child and the tree', () => {
  const parent = new Node();
  parent.setPosition(100, 50);
  parent.angle = 90;
  const child = new Node();
  parent.addChild(child);
  child.setPosition(10, 0);
  child.scale = 2;
  game.root.addChild(parent);
  const world = child.toWorld({ x: 5, y: 0 });
  expect(world.x).toBeCloseTo(100);
  expect(world.y).toBeCloseTo(70);
  expect(child.fromWorld(world).x).toBeCloseTo(5);
});
