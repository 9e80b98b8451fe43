/*
 * Puts random trees of nodes through random changes, some of them made from inside the lifecycle
 * hooks, and collects breaches of order in `faults`. Each round sets the seed anew, so the
 * sequence of random numbers can be repeated from the round's number. The game, tweens and timers
 * are shared by the rounds and have to be empty after each.
 */
import { expect, test } from 'vitest';
import { Game } from '../Game';
import { tween, tweens } from '../time/Tween';
import { timers } from '../time/timers';
import { Component } from './Component';
import { Node } from './Node';

const game = new Game();
let nodes: Node[] = [];
const faults: string[] = [];

let seed = 0;
/**
 * After seed 1 the next seed is 1103527590, which gives about 0.514: out of ten nodes, `pick`
 * takes index 5.
 */
function random(): number {
  seed = (seed * 1103515245 + 12345) & 0x7fffffff;
  return seed / 0x7fffffff;
}
const pick = <T>(list: T[]): T => list[Math.floor(random() * list.length)];

/** Notes moments that come out of order, and at some of them changes the tree. */
class Restless extends Component {
  private at = 'made';

  override onLoad = () => this.reach('loaded', 'made');
  override onEnable = () => this.reach('enabled', 'loaded', 'disabled');
  override start = () => this.reach('enabled', 'enabled');
  override update = () => this.reach('enabled', 'enabled');
  override onDisable = () => this.reach('disabled', 'enabled');
  /**
   * No list of allowed predecessors holds 'ended', so a second end, or any moment after the end,
   * is a fault.
   */
  override onDestroy = () => this.reach('ended', 'loaded', 'disabled');

  private reach(next: string, ...from: string[]): void {
    if (!from.includes(this.at)) faults.push(`${next} after ${this.at}`);
    // Set before meddling, because a deed may bring this same component its next moment before the
    // call returns.
    this.at = next;
    if (random() < 0.1) meddle();
  }
}

function add(parent: Node): void {
  const node = new Node();
  nodes.push(node);
  node.addComponent(Restless);
  parent.addChild(node);
}

function meddle(): void {
  const node = pick(nodes);
  const other = pick([game.root, ...nodes]);
  // Destroyed nodes stay in `nodes`, so deeds fall on them too; the root is only ever picked as
  // `other`.
  const life = node.components[0];
  const deeds = [
    () => node.destroy(),
    () => Object.assign(node, { active: !node.active }),
    () => Object.assign(life, { enabled: !life.enabled }),
    () => other.isInside(node) || other.addChild(node, random() < 0.3 ? 0 : undefined),
    () => node.removeFromParent(),
    () => nodes.length < 40 && add(other),
    () => tween(node).to(0.1, { x: 1 }).call(meddle).start(),
    () => life.schedule(meddle, 0.1, 2),
  ];
  pick(deeds)();
}

test('whatever components do to the tree while it tells them something, each lives in order and ends once', () => {
  for (let round = 1; round <= 100; round++) {
    seed = round;
    nodes = [];
    for (let i = 0; i < 10; i++) add(pick([game.root, ...nodes]));
    for (let i = 0; i < 20; i++) {
      meddle();
      game.tick(0.05);
      for (const { activeInHierarchy, active, parent, components } of nodes) {
        if (activeInHierarchy !== (active && parent?.activeInHierarchy === true)) faults.push('out of step');
        for (const one of components) if (one.running !== (activeInHierarchy && one.enabled)) faults.push('left out');
      }
    }
    // A hook may still add nodes here; the loop also reaches what is pushed to the list meanwhile.
    for (const node of nodes) node.destroy();
    expect([round, faults, game.root.children.length, tweens.count, timers.count]).toEqual([round, [], 0, 0, 0]);
  }
});
