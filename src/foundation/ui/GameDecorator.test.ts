/*
 * Puts the guards on a small component that records which calls got through. Each test fakes the
 * clock, so time moves only when told to; afterwards the real one returns and the shared root is
 * emptied.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { game } from '../../engine/Game';
import { Component } from '../../engine/node/Component';
import { Node } from '../../engine/node/Node';
import { debounce, isComponentValid, throttle } from './GameDecorator';

class Popup extends Component {
  calls: string[] = [];

  @throttle(500)
  draw(card: string): void {
    this.calls.push(card);
  }

  @isComponentValid
  @debounce(200)
  leave(by: string): void {
    this.calls.push(by);
  }
}

function open(): Popup {
  const node = new Node('popup');
  game.root.addChild(node);
  return node.addComponent(Popup);
}

afterEach(() => {
  vi.useRealTimers();
  game.root.destroyAllChildren();
});

test('quick taps count once, on each popup by itself, also after the clock was set back', () => {
  vi.useFakeTimers({ now: 10_000_000 });
  const [popup, other] = [open(), open()];
  for (const card of ['first', 'second']) popup.draw(card);
  other.draw('its own');
  vi.advanceTimersByTime(500);
  popup.draw('third');
  // `throttle` measures by `performance.now()`, which a new date doesn't move. By the date,
  // 'fourth' would seem to come 5,000,000 ms before 'third' and be dropped.
  vi.setSystemTime(5_000_000);
  vi.advanceTimersByTime(500);
  popup.draw('fourth');
  expect([popup.calls, other.calls]).toEqual([['first', 'third', 'fourth'], ['its own']]);
});

test('of a burst the last call runs, and none on a popup that has closed meanwhile', () => {
  vi.useFakeTimers();
  const [popup, closed] = [open(), open()];
  for (const by of ['mask', 'cross']) popup.leave(by);
  closed.leave('mask');
  // The call is already past `isComponentValid`, so it is `debounce` that must look again when its
  // timer fires.
  closed.node.destroy();
  vi.advanceTimersByTime(200);
  expect([popup.calls, closed.calls]).toEqual([['cross'], []]);
});
