/*
 * Taps toggles in the tree of the shared `game` and checks their state, their sound and how groups
 * bound a choice. That game outlives a test, so its root is emptied after each one.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { game } from '../Game';
import { Node } from '../node/Node';
import { Touch } from '../touch/TouchEvent';
import { Button } from './Button';
import { Toggle, ToggleGroup } from './Toggle';

afterEach(() => game.root.destroyAllChildren());

function toggle(parent: Node): Toggle {
  const node = new Node();
  parent.addChild(node);
  return node.addComponent(Toggle);
}

test("a screen's own touch handler reads what the toggle is now", () => {
  const parent = new Node();
  const one = toggle(parent);
  const read: boolean[] = [];
  one.node.on(Touch.end, () => read.push(one.isChecked));
  game.root.addChild(parent);
  game.touch.tap(one.node);
  game.touch.tap(one.node);
  expect(read).toEqual([true, false]);
});

test('a tap sounds once where it switches, also if it is a button, too', () => {
  const sound = vi.spyOn(Button, 'onTap');
  const tabs = new Node();
  tabs.addComponent(ToggleGroup);
  const [plain, pressed] = [toggle(tabs), toggle(tabs)];
  pressed.node.addComponent(Button);
  game.root.addChild(tabs);
  const taps = [plain, plain, pressed].map(({ node }) => {
    // Forgets the taps before, so that each number counts one tap alone.
    sound.mockClear();
    game.touch.tap(node);
    return sound.mock.calls.length;
  });
  // The second tap finds `plain` on in a group that allows no empty choice, so the toggle returns
  // before it sounds.
  expect(taps).toEqual([1, 0, 1]);
});

test('a choice among tabs leaves the tabs within a tab alone', () => {
  const tabs = new Node();
  tabs.addComponent(ToggleGroup);
  const [first, second] = [toggle(tabs), toggle(tabs)];
  const inner = new Node();
  inner.addComponent(ToggleGroup);
  second.node.addChild(inner);
  const sub = toggle(inner);
  // Chosen before anything shows, as screens do when they are built.
  second.isChecked = true;
  // The parent of `sub` is `inner`, so that group counts for it, and `tabs` passes over it when
  // `first` switches the others off.
  sub.isChecked = true;
  first.isChecked = true;
  game.root.addChild(tabs);
  // `first` is on already, so this tap must change nothing.
  game.touch.tap(first.node);
  expect([first, second, sub].map((one) => one.isChecked)).toEqual([true, false, true]);
});
