import { beforeEach, expect, test } from 'vitest';
import { game } from '../Game';
import { Node } from '../node/Node';
import { tween } from '../time/Tween';
import { Button } from './Button';
import { ScrollView } from './ScrollView';

const middle = { x: 0, y: 0 };
let button: Node;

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
  expect(button.scale).toBeCloseTo(0.95);
  for (let y = 10; y <= 60; y += 10) game.touch.move(1, { x: 0, y });
  game.run(0.5);
  expect(button.scale).toBe(1);
});

test('quick taps leave its size as it was', () => {
  for (let i = 0; i < 5; i++) {
    game.touch.begin(1, middle);
    game.run(0.05);
    game.touch.end(1, middle);
    game.run(0.02);
  }
  game.run(0.5);
  expect(button.scale).toBe(1);
});

test('a mirrored button stays mirrored, and one that floats floats on', () => {
  Object.assign(button, { scaleX: -1, y: 0 });
  tween(button).to(1, { y: -50 }).start();
  game.touch.begin(1, middle);
  game.run(0.2);
  expect([button.scaleX, button.scaleY]).toEqual([-0.95, 0.95]);
  game.touch.end(1, middle);
  game.run(1);
  expect([button.scaleX, button.scaleY, button.y]).toEqual([-1, 1, -50]);
});
