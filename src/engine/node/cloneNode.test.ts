/*
 * Clones a switch whose toggle drives a check mark in a child node, then taps and destroys to show
 * that neither tree leans on the other. The test holds its own reference to the picture, so it
 * decides when the copy's hold is the last one.
 */
import { expect, test } from 'vitest';
import { SpriteFrame } from '../assets/SpriteFrame';
import { Sprite } from '../draw/Sprite';
import { game } from '../Game';
import { Label } from '../text/Label';
import { Toggle } from '../ui/Toggle';
import { cloneNode } from './cloneNode';
import { Node } from './Node';

test('a copy looks like the original, points to its own nodes and lives on its own', () => {
  const frame = new SpriteFrame('resources', 'tick', 20, 20, undefined).addRef();
  const original = new Node('switch');
  const mark = new Node('mark');
  original.addChild(mark);
  mark.addComponent(Sprite).spriteFrame = frame;
  mark.addComponent(Label).string = 'on';
  const toggle = original.addComponent(Toggle);
  toggle.checkMark = mark;
  game.root.addChild(original);
  toggle.isChecked = true;
  original.setPosition(30, 40);

  const copy = cloneNode(original);
  game.root.addChild(copy);
  const copiedMark = copy.getChildByName('mark')!;
  expect([copy.x, copy.y, copiedMark.getComponent(Label)!.string]).toEqual([30, 40, 'on']);

  game.touch.tap(copy);
  // Had the copied toggle kept its old `checkMark`, the tap would have put out the original's
  // mark.
  expect([mark.active, copiedMark.active]).toEqual([true, false]);

  original.destroy();
  frame.decRef();
  // The copy's own hold keeps the frame until its node tells `destroyed`.
  expect(copiedMark.getComponent(Sprite)!.spriteFrame!.isFreed).toBe(false);
  copy.destroy();
  expect(frame.isFreed).toBe(true);
});
