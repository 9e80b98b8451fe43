/*
 * Plays fingers and wheel turns on scroll views and checks the offsets they end at: gliding,
 * stopping, lists within lists, several fingers, and sizes that change on the way. The views are
 * 100 high, so a content of 2000 can scroll by 1900. A finger that moves up raises the offset by
 * as much, and what goes beyond that comes from gliding. Where speed matters, the tests pass the
 * times of the touches themselves.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { game } from '../Game';
import { Node } from '../node/Node';
import { capture, Touch, type TouchEvent } from '../touch/TouchEvent';
import { ScrollEvent, ScrollView } from './ScrollView';

beforeEach(() => game.root.destroyAllChildren());

/** 100 x 100, with a content of `height`. */
function scrollView(height: number, parent = game.root): ScrollView {
  const node = new Node('list');
  node.setSize(100, 100);
  const content = new Node('content');
  content.setSize(100, height);
  node.addChild(content);
  const scroll = node.addComponent(ScrollView);
  scroll.content = content;
  parent.addChild(node);
  return scroll;
}

function drag(finger: number, from: number, to: number): void {
  game.touch.begin(finger, { x: 0, y: from });
  // Five equal steps with a frame after each. The finger stays down, so the caller decides when,
  // and whether, it lifts.
  for (let i = 1; i <= 5; i++) {
    game.touch.move(finger, { x: 0, y: from + ((to - from) * i) / 5 });
    game.tick(1 / 60);
  }
}

test('a flick glides on, a finger that rests before it lifts stops the list', () => {
  const scroll = scrollView(2000);
  drag(1, -40, 40);
  game.touch.end(1, { x: 0, y: 40 });
  game.run(3);
  // The finger itself moved the list by 80; the rest has to be glide.
  expect(scroll.offset.y).toBeGreaterThan(150);

  scroll.scrollToTop();
  drag(1, -40, 40);
  game.run(0.4);
  game.touch.end(1, { x: 0, y: 40 });
  game.run(3);
  // After 0.4 s of rest no speed is left, so only the 80 of the drag remain.
  expect(scroll.offset.y).toBeCloseTo(80, 0);
});

test.each([0.02, 0.9])('a finger that stops a fast list taps none of its rows, also when held for %f s', (held) => {
  const scroll = scrollView(20_000);
  const heard: string[] = [];
  for (const type of [Touch.end, Touch.long]) scroll.content.on(type, () => heard.push(type));
  const tap = () => {
    game.touch.begin(1, { x: 0, y: 0 });
    game.run(held);
    game.touch.end(1, { x: 0, y: 0 });
    // Emptied with each count, so a tap is not charged with earlier ones. An end heard from the
    // flick before it would count too, so the zeros below also show that a drag taps nothing.
    return heard.splice(0).length;
  };
  const flickAndTap = (after: number) => {
    drag(1, -40, 40);
    game.touch.end(1, { x: 0, y: 40 });
    game.run(after);
    return tap();
  };
  // Before its first frame, then it glides, it stands, and almost does.
  expect(flickAndTap(0)).toBe(0);
  expect(flickAndTap(0.1)).toBe(0);
  // The last tap stopped the list, so this one meets a list at rest and is heard.
  game.run(0.1);
  expect(tap()).toBe(1);
  expect(flickAndTap(1)).toBe(1);
});

test('the wheel moves the innermost list that has somewhere to go that way; one to the side only where none goes down', () => {
  const outer = scrollView(2000);
  const inner = scrollView(100, outer.content);
  Object.assign(inner, { horizontal: true, vertical: false });
  inner.node.setPosition(50, -50);
  const turn = (right: number, down: number) => {
    game.touch.wheel({ x: 0, y: 0 }, { x: -right, y: down });
    game.run(0.3);
    return [inner.offset.x, outer.offset.y];
  };
  inner.content.width = 150;
  expect(turn(0, 20)).toEqual([0, 20]);
  // Mostly to the right: the inner list takes the 40, and the 3 downwards do not reach the outer
  // one.
  expect(turn(40, 3)).toEqual([40, 20]);
  // The inner list can go 150 - 100 = 50 sideways, so only 10 of the 40 are left.
  expect(turn(40, 3)).toEqual([50, 20]);
  // Also where that one stands at its end.
  for (let times = 0; times < 2; times++) expect(turn(0, -20)).toEqual([50, 0]);
  // Now the outer list has nowhere to go, so a turn upwards moves the inner one sideways, from 50
  // back to 30.
  outer.content.height = 100;
  expect(turn(0, -20)).toEqual([30, 0]);
});

test.each([1 / 60, 0.1, 1])('what a finger did in a frame of %f s was as fast as it was', (length) => {
  const scroll = scrollView(20_000);
  const begin = game.touch.now;
  // The speed is 600 a second in each case: frames of 1/60, 0.1 and 1 s give 12, 2 and 1 steps of
  // 10, 60 and 600.
  const [steps, way] = [Math.max(1, Math.round(0.2 / length)), length * 600];
  game.touch.begin(1, { x: 0, y: 0 });
  for (let i = 1; i <= steps; i++) {
    game.touch.move(1, { x: 0, y: i * way }, begin + i * length);
    // The frame advances by at most 0.1 s, while the clock it is given goes on by the full length.
    if (i < steps) game.tick(Math.min(0.1, length), begin + i * length);
  }
  game.touch.end(1, { x: 0, y: steps * way }, begin + steps * length);
  const dragged = scroll.offset.y;
  game.run(3);
  // The same bounds hold for all three lengths, so the glide may depend on the speed but not on
  // the frames.
  expect(scroll.offset.y - dragged).toBeGreaterThan(100);
  expect(scroll.offset.y - dragged).toBeLessThan(200);
});

test('what a finger did late in a slow frame was as fast as it was', () => {
  const scroll = scrollView(20_000);
  const { now } = game.touch;
  // The finger comes down 0.8 s into the frame and covers 120 in 0.2 s, which is 600 a second.
  // Measured over the whole second it would be only 120.
  game.touch.begin(1, { x: 0, y: 0 }, 0, now + 0.8);
  game.touch.move(1, { x: 0, y: 120 }, now + 1);
  game.touch.end(1, { x: 0, y: 120 }, now + 1);
  game.run(3);
  // The 120 of the drag plus a glide of 100 to 200, as in the test before.
  expect(scroll.offset.y).toBeGreaterThan(220);
  expect(scroll.offset.y).toBeLessThan(320);
});

test('of two fingers the first moves the list', () => {
  const scroll = scrollView(2000);
  drag(1, -40, 0);
  drag(2, -40, 40);
  game.touch.end(2, { x: 0, y: 40 });
  game.run(1);
  // Only the 40 of the first finger count, not the 80 of the second.
  expect(scroll.offset.y).toBe(40);
  game.touch.move(1, { x: 0, y: 20 });
  expect(scroll.offset.y).toBe(60);
  game.touch.end(1, { x: 0, y: 20 });
});

test('a thumb that rests on a list leaves it to the next finger, and moves it once that has gone', () => {
  const scroll = scrollView(2000);
  game.touch.begin(1, { x: 0, y: 0 });
  game.run(1);
  drag(2, -40, 40);
  expect(scroll.offset.y).toBe(80);
  game.run(1);
  game.touch.end(2, { x: 0, y: 40 });
  // The thumb moves the list by its own 20 from where the other finger left it, 80 + 20, without a
  // jump.
  game.touch.move(1, { x: 0, y: 20 });
  expect(scroll.offset.y).toBe(100);
});

test('a list whose touch ended unheard can be dragged again', () => {
  const cover = new Node('cover');
  game.root.addChild(cover);
  const scroll = scrollView(2000, cover);
  // Stopped on its way down to the list, the end never arrives there, so the next drag has to
  // begin without it.
  cover.on(capture(Touch.end), (event: TouchEvent) => event.stopPropagation());
  cover.setSize(100, 100);
  for (let i = 1; i <= 2; i++) {
    drag(i, -40, 40);
    game.touch.end(i, { x: 0, y: 40 });
    game.run(2);
    expect(scroll.offset.y).toBeGreaterThan(100 * i);
  }
});

test('a list that has become shorter shows its end, also while and after it scrolls by itself', () => {
  const scroll = scrollView(1000);
  scroll.scrollToOffset({ y: 800 }, 0.2);
  game.run(0.3);
  scroll.content.height = 500;
  // The furthest offset is the content less the view: 500 - 100.
  expect(scroll.offset.y).toBe(400);
  scroll.scrollToOffset({ y: 0 });
  scroll.scrollToOffset({ y: 400 }, 0.2);
  // Shortened while the list is on its way to 400, which is now past the end at 200.
  scroll.content.height = 300;
  game.run(0.3);
  expect(scroll.offset.y).toBe(200);
});

test('a list within a list moves until its end, then the outer one does; one with nothing to show never holds it up', () => {
  const outer = scrollView(1000);
  const inner = scrollView(130, outer.content);
  // Sizes of screens are seldom even.
  inner.node.height = 100.3;
  inner.node.setPosition(50, -50);
  const flick = () => {
    drag(1, -30, 30);
    game.touch.end(1, { x: 0, y: 30 });
    game.run(2);
  };
  flick();
  // The inner list can go 130 - 100.3 = 29.7. The flick is longer than that, yet the outer list
  // gets nothing of it.
  expect([outer.offset.y, Math.round(inner.offset.y)]).toEqual([0, 30]);
  flick();
  expect(outer.offset.y).toBeGreaterThan(50);

  outer.scrollToTop();
  // The content is now 0.3 shorter than its view, so the inner list has to let the flick through.
  inner.content.height = 100;
  flick();
  expect(outer.offset.y).toBeGreaterThan(50);
});

test('a pull past the top is told once, and a list that is switched off stays', () => {
  const scroll = scrollView(1000);
  const pulled = vi.fn();
  scroll.node.on(ScrollEvent.pastTop, pulled);
  drag(1, 45, -45);
  game.touch.end(1, { x: 0, y: -45 });
  game.run(2);
  expect([pulled.mock.calls.length, scroll.offset.y]).toEqual([1, 0]);
  // Several of these turns push past the top, but together they add a single report to the one
  // from the drag.
  for (const y of [-100, 30, -20, -20, -20]) game.touch.wheel({ x: 0, y: 0 }, { x: 0, y });
  game.run(1);
  expect([pulled.mock.calls.length, scroll.offset.y]).toEqual([2, 0]);
  scroll.enabled = false;
  drag(1, -40, 40);
  game.touch.end(1, { x: 0, y: 40 });
  expect(scroll.offset.y).toBe(0);
});

test('a view that grows or shrinks still shows the same first line', () => {
  const scroll = scrollView(2000);
  scroll.node.setSize(100, 60);
  expect(scroll.offset.y).toBe(0);
  scroll.scrollToOffset({ y: 300 });
  scroll.node.setSize(100, 140);
  // The offset counts from the top, so it stays although the view went from 60 to 140.
  expect(scroll.offset.y).toBe(300);
});
