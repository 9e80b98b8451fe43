/*
 * Moves time by hand through the game and checks what tweens have done to a node by then. All
 * tests share the one `tweens` object, so endless tweens are stopped before their test ends; they
 * would otherwise run on in the next ones and count as running.
 */
import { expect, test } from 'vitest';
import { game } from '../Game';
import { Node } from '../node/Node';
import { easing } from './easing';
import { tween, tweens } from './Tween';

/**
 * Tweens.tick passes over a tween whose node is not active in the hierarchy, so a loose node would
 * not do here.
 */
const nodeInTree = () => {
  const node = new Node();
  game.root.addChild(node);
  return node;
};

// Of the first 0.25 s the move takes 0.1 and the delay 0.1; the 0.05 left over is half of the
// second move, from 10 to 15. The next tick has 0.05 more than it needs and ends the tween.
test('steps follow each other without losing time', () => {
  const node = nodeInTree();
  const seen: number[] = [];
  tween(node)
    .to(0.1, { x: 10 })
    .delay(0.1)
    .call(() => seen.push(node.x))
    .by(0.1, { x: 10 })
    .start();
  game.tick(0.25);
  expect(seen).toEqual([10]);
  expect(node.x).toBeCloseTo(15);
  game.tick(0.1);
  expect(node.x).toBe(20);
  expect(tweens.count).toBe(0);
});

test('a node pauses, speeds up, stops and can be waited for', async () => {
  const node = nodeInTree();
  const running = tween(node).to(1, { x: 100 }).start();
  tweens.pause(node);
  game.tick(0.5);
  expect(node.x).toBe(0);
  tweens.resume(node);
  tweens.setSpeed(node, 2);
  game.tick(0.25);
  expect(node.x).toBeCloseTo(50);
  node.active = false;
  game.tick(1);
  expect(node.x).toBeCloseTo(50);
  node.active = true;
  game.tick(0.25);
  await running.wait();
  expect(node.x).toBe(100);
  // The handler stops the very tween that runs it. `advance` then sees that it has ended and
  // doesn't begin the `set`, so x stays 100.
  tween(node)
    .call(() => tweens.stop(node))
    .set({ x: 7 })
    .start();
  game.tick(0.1);
  expect(node.x).toBe(100);
  const stopped = tween(node).to(1, { x: 0 }).start();
  const waiting = stopped.wait();
  node.destroy();
  await waiting;
});

test('rounds repeat, for ever if wanted, and side by side waits for the longest', () => {
  const node = nodeInTree();
  tween(node).by(0.1, { x: 1 }).repeat(3).start();
  game.run(1);
  expect(node.x).toBeCloseTo(3);
  let turns = 0;
  tween(node)
    .call(() => turns++)
    .forever()
    .start();
  game.tick(0.1);
  game.tick(0.1);
  expect(turns).toBeGreaterThan(1);
  tweens.stop(node);
  const order: string[] = [];
  tween(node)
    .parallel(
      tween(node).to(0.3, { y: 5 }),
      tween(node)
        .delay(0.1)
        .call(() => order.push('short')),
    )
    .call(() => order.push('both'))
    .start();
  game.run(0.2);
  expect(order).toEqual(['short']);
  game.run(0.2);
  expect(order).toEqual(['short', 'both']);
});

// `start` inside a handler rewinds the tween while `advance` still runs it. The changed count of
// starts makes `advance` return -1, or the tick would stop the new run at once.
test('a tween may start itself anew, and an endless one without length runs once a frame', () => {
  const node = nodeInTree();
  const seen: number[] = [];
  const again = tween(node)
    .set({ x: 0 })
    .to(0.1, { x: 1 })
    .call(() => {
      seen.push(node.x);
      if (seen.length < 3) again.start();
    })
    .start();
  let turns = 0;
  const endless = tween(node)
    .call(() => turns++)
    .forever()
    .start();
  for (let i = 0; i < 9; i++) game.tick(0.05);
  expect([seen, turns, again.isRunning]).toEqual([[1, 1, 1], 9, false]);
  endless.stop();
});

test('what comes in is nowhere else before, though another tween has called it', () => {
  const node = nodeInTree();
  const enter = () => tween(node).set({ opacity: 0 }).to(0.1, { opacity: 255 }).start();
  tween(node).delay(0.1).call(enter).start();
  game.tick(0.1);
  // The inner tween has had no tick yet: `start` begins the first step itself, and that is what
  // sets the opacity to 0.
  expect(node.opacity).toBe(0);
  game.tick(0.1);
  expect(node.opacity).toBe(255);
});

test('a chain of tweens, each started by the last, loses no time', () => {
  const node = nodeInTree();
  let links = 0;
  const next = () => {
    links++;
    tween(node).delay(0.1).call(next).start();
  };
  next();
  game.run(10.05, 0.07);
  // One call by hand and 100 more in 10.05 s. A delay that ends 0.04 s before its tick does hands
  // these 0.04 s to the next tween through `late`.
  expect(links).toBe(101);
  tweens.stop(node);
});

test.each([
  [1, 'linear'],
  [2, 'smooth'],
  [5, 'quadIn'],
  [8, 'quadOutIn'],
  [9, 'cubicIn'],
  [44, 'bounceOutIn'],
])('curve number %i is %s and leads from 0 to 1', (number, name) => {
  // Number and name must give the same function, not just the same values.
  expect(easing(number)).toBe(easing(name));
  expect(easing(name)(0)).toBeCloseTo(0);
  expect(easing(name)(1)).toBeCloseTo(1);
});
