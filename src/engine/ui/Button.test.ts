/*
 * Drives a button inside a scroll view with simulated touches and compares its drawn size, the
 * product of scale and squeeze, at chosen moments. Each test gets a fresh tree under the shared
 * root, with the button centred on the point that the touches use. Time passes only through
 * `game.run`, so its lengths decide how far a squeeze has come.
 */
import { beforeEach, expect, test } from 'vitest';
import { game } from '../Game';
import { Node } from '../node/Node';
import { tween, tweens } from '../time/Tween';
import { Touch } from '../touch/TouchEvent';
import { Button } from './Button';
import { ScrollView } from './ScrollView';

const middle = { x: 0, y: 0 };
let button: Node;
/** As it is drawn. */
const sizeOf = ({ scaleX, squeeze }: Node) => scaleX * squeeze;

beforeEach(() => {
  game.root.destroyAllChildren();
  const list = new Node();
  const content = new Node('content');
  list.setSize(200, 200);
  content.setSize(200, 600);
  list.addChild(content);
  list.addComponent(ScrollView).content = content;
  button = new Node('button');
  button.setSize(200, 200);
  button.addComponent(Button);
  content.addChild(button);
  game.root.addChild(list);
  button.setWorldPosition(middle);
});

test('a button grows back to its size when a drag takes its touch', () => {
  game.touch.begin(1, middle);
  game.run(0.2);
  expect(sizeOf(button)).toBeCloseTo(0.95);
  // The list around the button takes the touch during these moves, and no end is sent here: the
  // button has to grow back without one.
  for (let y = 10; y <= 60; y += 10) game.touch.move(1, { x: 0, y });
  game.run(0.5);
  expect(sizeOf(button)).toBe(1);
});

test('a tap at its edge counts although the button shrinks under the finger', () => {
  let taps = 0;
  button.on(Touch.end, () => taps++);
  // Pressed, the button reaches only 95 to each side, so 99 lies outside what is drawn but inside
  // its full half width of 100.
  for (const x of [-99, 99]) {
    game.touch.begin(1, { x, y: 0 });
    game.run(0.1);
    game.touch.end(1, { x, y: 0 });
  }
  expect(taps).toBe(2);
});

test('quick taps leave its size as it was', () => {
  // Pressing takes 0.06 s and growing back 0.1 s, so each tap cuts the last tween short and starts
  // from a size in between.
  for (let i = 0; i < 5; i++) {
    game.touch.begin(1, middle);
    game.run(0.05);
    game.touch.end(1, middle);
    game.run(0.02);
  }
  game.run(0.5);
  expect(sizeOf(button)).toBe(1);
});

test('a button that is moved or resized while it is pressed ends as it was told', () => {
  Object.assign(button, { scaleX: -1, y: 0 });
  tween(button).to(1, { y: -50 }).start();
  game.touch.begin(1, middle);
  game.run(0.2);
  expect(sizeOf(button)).toBeCloseTo(-0.95);
  button.once(Touch.end, () => {
    tweens.stop(button);
    tween(button).to(0.3, { scale: 0.6 }).start();
  });
  game.touch.end(1, middle);
  game.run(1);
  // The move covers 50 in 1 s and is stopped after 0.2 s, hence -10.
  expect([sizeOf(button).toFixed(3), button.y]).toEqual(['0.600', -10]);
});
