/*
 * Runs the toasts against a real node tree with a bare layer for them, moving the game's clock by
 * hand to check stacking, the limit and the disappearance.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { game } from '../../engine/Game';
import { RichText } from '../../engine/text/RichText';
import { box, whole } from '../layout/pieces';
import { TooltipText } from './TooltipText';

beforeAll(() => {
  game.root.addChild(box('Canvas', whole, [box('_nodeToast', whole)])());
});
afterAll(() => game.root.destroyAllChildren());

test('toasts stand above each other whatever their height, three at most, none of them twice', () => {
  const layer = game.root.find('_nodeToast')!;
  // Four different texts push out 'first', and the repeated 'third' adds no toast.
  for (const text of ['first', 'second', 'two\nlines', 'third', 'third']) {
    TooltipText.show(text);
    game.run(0.05);
  }
  game.run(0.3);
  const [top, middle, bottom] = layer.children;
  expect(layer.children.map((place) => place.getComponentsInChildren(RichText)[0].string)).toEqual([
    'second',
    'two\nlines',
    'third',
  ]);
  expect(middle.height).toBeGreaterThan(bottom.height);
  // Compares facing edges, the lower one of a toast with the upper one of the next, since heights
  // differ.
  expect(top.y - top.height / 2).toBeGreaterThan(middle.y + middle.height / 2);
  expect(middle.y - middle.height / 2).toBeGreaterThan(bottom.y + bottom.height / 2);
  game.run(3);
  expect(layer.children).toEqual([]);
});
