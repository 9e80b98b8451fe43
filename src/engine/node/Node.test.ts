/*
 * Checks the life of nodes and components on the one running tree, `game.root`, which all tests
 * here share. `Part` writes its node's name and the moment into `log`, so that the order of calls
 * can be compared as a list. Waking and disabling happen at once when the tree changes, while
 * start, updates, timers and tweens need `game.tick` or `game.run`.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { game } from '../Game';
import { tween, tweens } from '../time/Tween';
import { timers } from '../time/timers';
import { Component } from './Component';
import { Node, NodeEvent } from './Node';

let log: string[] = [];

class Part extends Component {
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

class Derived extends Part {}

/**
 * The part is added before the node gets its parent, so under a live parent load and enable are
 * logged within this call.
 */
function withPart(name: string, parent?: Node): Node {
  const node = new Node(name);
  node.addComponent(Part);
  parent?.addChild(node);
  return node;
}

beforeEach(() => {
  // Must come before the log is emptied, since destroying leftovers of the last test writes to it.
  game.root.destroyAllChildren();
  log = [];
});

test('a component lives in order: load, enable, start, and backwards on its way out', () => {
  const parent = withPart('parent');
  withPart('child', parent);
  expect(log).toEqual([]);
  game.root.addChild(parent);
  game.tick(0.1);
  // A node wakes its own components before its children's, hence parent first. Start alone has
  // waited for the tick.
  expect(log).toEqual(['parent load', 'parent enable', 'child load', 'child enable', 'parent start', 'child start']);
  log = [];
  parent.active = false;
  parent.active = true;
  parent.destroy();
  // Disabling runs from the parent down, for `active` and `destroy` alike. Only then does
  // `destroy` finish the nodes, children before their parent.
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

// The part is never loaded, and a component that wasn't loaded gets no onDestroy.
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
  // Runs on well past the end: a timer still alive would push `ticks` above the 3 it reached at
  // 0.1, 0.2 and 0.3 seconds.
  game.run(1);
  expect([ended, ticks, timers.count, tweens.count]).toEqual([true, 3, 0, 0]);
});

test('siblings stand by zIndex, then by the order in which they came', () => {
  const [a, b, c] = ['a', 'b', 'c'].map((name) => new Node(name));
  for (const node of [a, b, c]) game.root.addChild(node);
  a.zIndex = 999;
  const late = new Node('late');
  game.root.addChild(late);
  // With 999 `a` moves behind `b` and `c`. `late` has zIndex 0 and goes in before `a`, but after
  // its equals, which leaves `a` at index 3.
  expect(game.root.children.map((child) => child.name)).toEqual(['b', 'c', 'late', 'a']);
  expect(a.siblingIndex).toBe(3);
});

test('a component is found by class, by name and by the name of its base', () => {
  const node = new Node();
  const part = node.addComponent(Derived);
  expect([node.getComponent(Derived), node.getComponent(Part), node.getComponent('Part')]).toEqual([part, part, part]);
  // The `$` member exists under the component's own class name, whereas `getComponent` also climbs
  // to the base classes.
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
  // Scaled by 2, (5, 0) becomes (10, 0); the child's position makes it (20, 0); the parent's
  // quarter turn makes it (0, 20), and its position (100, 70).
  const world = child.toWorld({ x: 5, y: 0 });
  expect(world.x).toBeCloseTo(100);
  expect(world.y).toBeCloseTo(70);
  expect(child.fromWorld(world).x).toBeCloseTo(5);
});

test('a node that ends while it is switched off ends once', () => {
  const parent = withPart('parent', game.root);
  const child = withPart('child', parent);
  // Replaces the logging handler, so 'child disable' is missing below. The inner `destroy` does
  // all the finishing, and the outer one then finds the node no longer valid.
  child.getComponent(Part)!.onDisable = () => parent.destroy();
  parent.destroy();
  expect(log).toEqual([
    'parent load',
    'parent enable',
    'child load',
    'child enable',
    'parent disable',
    'child destroy',
    'parent destroy',
  ]);
  expect(game.root.children).toEqual([]);
});

test('what changes the tree at every moment of its life neither hangs the frame nor lives twice', () => {
  class Restless extends Part {
    updates = 0;
    override onLoad() {
      // Switching itself off while loading must keep it from being enabled, which is why the log
      // is still empty after `addChild`.
      this.enabled = false;
    }
    override update() {
      this.updates++;
      (this.node.parent === game.root ? other : game.root).addChild(this.node);
    }
  }
  const other = new Node('other');
  game.root.addChild(other);
  const moved: string[] = [];
  game.root.on(NodeEvent.childRemoved, (child: Node) => moved.push(child.name));
  const node = new Node('node');
  const restless = node.addComponent(Restless);
  game.root.addChild(node);
  expect(log).toEqual([]);
  restless.enabled = true;
  game.tick(0.1);
  game.tick(0.1);
  game.tick(0.1);
  // One update for each tick, although every move disables and enables the part again. It goes
  // from root to `other`, back, and to `other` once more, so it leaves the root twice.
  expect([restless.updates, moved]).toEqual([3, ['node', 'node']]);
  // The root outlives the test, and destroying its children doesn't take off its own listeners.
  game.root.off(NodeEvent.childRemoved);
});

test('a fault in one component is reported, and the others live on', () => {
  const reports: (() => void)[] = [];
  // Faults are thrown again in a microtask. Collecting those functions keeps them from failing the
  // run and lets the test count them.
  const queue = vi.spyOn(globalThis, 'queueMicrotask').mockImplementation((report) => reports.push(report));
  const bad = withPart('bad', game.root).getComponent(Part)!;
  const good = withPart('good', game.root).getComponent(Part)!;
  const fail = () => {
    throw new Error('bad');
  };
  bad.start = fail;
  bad.opened = () => log.push('bad opened');
  bad.schedule(fail);
  tween(bad.node).call(fail).to(0.1, { x: 5 }).start();
  good.schedule(() => log.push('good timer'));
  log = [];
  game.tick(0.1);
  queue.mockRestore();
  // The three faults come from the timer, the tween's call and `start`. `opened` still follows the
  // failed `start`, and the tween still reaches 5.
  expect(log).toEqual(['good timer', 'bad opened', 'good start']);
  expect(bad.node.x).toBe(5);
  expect(reports).toHaveLength(3);
  expect(reports[0]).toThrow('bad');
});

test('what has ended starts no timers and no tweens', async () => {
  const node = withPart('node', game.root);
  const part = node.getComponent(Part)!;
  node.destroy();
  part.scheduleOnce(() => log.push('timer'));
  // Also shows that `wait` settles for a tween on an ended node; otherwise the test would hang
  // here.
  await tween(node).to(1, { x: 1 }).start().wait();
  expect([timers.count, tweens.count]).toEqual([0, 0]);
});

test('a listener that another one takes off, or whose node it ends, hears nothing more', () => {
  const node = new Node('node');
  const late = () => log.push('late');
  // `late` is in the list that `emit` is already going through, so it is passed by only because it
  // has been marked as off.
  node.once('a', () => node.off('a', late));
  node.on('a', late);
  node.emit('a');
  node.on('b', () => node.destroy());
  node.on('b', late);
  node.emit('b');
  expect(log).toEqual([]);
});
