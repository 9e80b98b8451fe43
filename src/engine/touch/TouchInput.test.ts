/*
 * Sends fingers, a mouse and the wheel into the touch input of the one `game`, and checks which
 * nodes hear what, and in which order. Nodes made by `area` write the events they are asked to
 * listen for into `log`, and most tests compare that list at the end. The tree and the log start
 * empty for each test, but the input itself stays: the place and time of the last tap carry over.
 * What depends on time needs frames between the touches, so the tests let the game run or tick it
 * by hand.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { game } from '../Game';
import { Node } from '../node/Node';
import { ScrollView } from '../ui/ScrollView';
import { capture, Touch, type TouchEvent } from './TouchEvent';

let log: string[] = [];

/**
 * The square is touched around its own position: with size 100 and no position set it reaches from
 * -50 to 50. A capture listener shows up as `capture:end`, since every `touch-` is cut from the
 * type.
 */
function area(name: string, parent: Node, size = 100, ...types: string[]): Node {
  const node = new Node(name);
  node.setSize(size, size);
  parent.addChild(node);
  for (const type of types) node.on(type, () => log.push(`${name} ${type.replaceAll('touch-', '')}`));
  return node;
}

/**
 * No frame passes between start and end, so the finger has been held for 0 seconds and no long
 * press or hold can come of it.
 */
const tap = (x = 0, y = 0, toX = x, toY = y) => {
  game.touch.begin(1, { x, y });
  if (toX !== x || toY !== y) game.touch.move(1, { x: toX, y: toY });
  game.touch.end(1, { x: toX, y: toY });
};

beforeEach(() => {
  game.root.destroyAllChildren();
  log = [];
});

test('the topmost node takes the touch, then its parents hear it; what lies beneath does not', () => {
  area('beneath', game.root, 100, Touch.end);
  const panel = area('panel', game.root, 100, capture(Touch.end), Touch.end);
  area('button', panel, 50, Touch.start, Touch.end);
  tap();
  expect(log).toEqual(['button start', 'panel capture:end', 'button end', 'panel end']);
});

test('a start that is passed on reaches the nodes beneath, and each decides by its own box whether it was tapped', () => {
  area('beneath', game.root, 40, Touch.end, Touch.cancel);
  const cover = area('cover', game.root, 200, Touch.end);
  cover.on(Touch.start, (event: TouchEvent) => event.pass());
  // 30 is within the 60 that a tap may drift. The box of `cover` reaches to 100 and still holds
  // the point, that of `beneath` ends at 20.
  tap(0, 0, 30, 0);
  expect(log).toEqual(['cover end', 'beneath cancel']);
});

test.each([
  ['hidden by its parent', { active: false }],
  ['seen through', { opacity: 0 }],
])('a node %s takes no touch', (_name, hide) => {
  const parent = new Node();
  game.root.addChild(parent);
  area('button', parent, 100, Touch.end);
  Object.assign(parent, hide);
  tap();
  expect(log).toEqual([]);
});

test('a long press runs once and its touch does not end as a tap', () => {
  area('icon', game.root, 100, Touch.long, Touch.end, Touch.cancel);
  game.touch.begin(1, { x: 0, y: 0 });
  game.run(0.8);
  game.touch.end(1, { x: 0, y: 0 });
  expect(log).toEqual(['icon long', 'icon cancel']);
});

test('each node tells how long a long press is', () => {
  area('slow', game.root, 100, Touch.long);
  // `quick` lies on top but covers only 25 to each side, so the finger at 0 meets it and the one
  // at 40 meets `slow`. The 0.4 seconds are past the 0.3 of the one and short of the half second
  // of the other.
  area('quick', game.root, 50, Touch.long).longPress = 0.3;
  for (const x of [0, 40]) {
    game.touch.begin(1, { x, y: 0 });
    game.run(0.4);
    game.touch.end(1, { x, y: 0 });
  }
  expect(log).toEqual(['quick long']);
});

test('on a node that rests a tap does nothing, whether the finger came before or after; a drag goes on', () => {
  const list = area('list', game.root, 100, Touch.move);
  const row = area('row', list, 50, Touch.end, Touch.cancel);
  // The list is put to rest, not the row: a rest on any ancestor in the path holds for the touched
  // node too.
  row.once(Touch.end, () => game.touch.rest(list));
  tap();
  game.run(0.3);
  tap();
  // What counts is when the finger came down. The rest lasts until 0.4 seconds after the second
  // frame; this finger comes at 0.3 and is lifted at 0.5, when the rest is over, and still gets a
  // cancel. The tap after it comes late enough.
  game.touch.begin(1, { x: 0, y: 0 });
  game.run(0.2);
  game.touch.end(1, { x: 0, y: 0 });
  tap();
  game.touch.begin(1, { x: 0, y: 0 });
  // The rest begins under a finger that is already down. Its moves still go out, and only the end
  // is checked against the rest again.
  game.touch.rest(list);
  game.touch.move(1, { x: 1, y: 0 });
  game.touch.end(1, { x: 1, y: 0 });
  expect(log).toEqual(['row end', 'row cancel', 'row cancel', 'row end', 'list move', 'row cancel']);
});

test('what opens takes taps as soon as it shows; where the last tap was, a moment later', () => {
  const door = area('door', game.root, 200, Touch.end);
  door.once(Touch.end, () => game.touch.restOpened(area('popup', game.root, 200, Touch.end)));
  tap();
  // Nothing has been drawn yet, so this tap fails although it is 70 away from the first. It also
  // moves the resting place from 0 to 70.
  tap(70);
  game.run(2 / 60);
  // Two frames have made the popup visible. 10 is 60 away from the resting place and taps at once;
  // 70 is the place itself and has to wait.
  tap(10);
  tap(70);
  game.run(0.5);
  tap(10);
  expect(log).toEqual(['door end', 'popup end', 'popup end']);
});

test('where a tap has ended something, a second one in haste does nothing', () => {
  area('popup', game.root, 100, Touch.end).once(Touch.end, () => game.touch.restAfterTap());
  // The rest is tied to the place and not to a node: 10 is within 40 of the first tap and does
  // nothing, 45 is outside and taps the same popup.
  tap();
  tap(10);
  tap(45);
  game.run(0.5);
  tap();
  expect(log).toEqual(['popup end', 'popup end', 'popup end']);
});

describe.each([
  ['the page', 0],
  ['a phone that doesn’t count its hours of sleep', -36_000],
])('by the clock of %s', (_name, off) => {
  let now: number;
  const frame = (seconds = 1 / 60) => {
    now += seconds;
    // The game moves on by 0.1 at most, while the clock of the touches gets the whole length of
    // the frame.
    game.tick(Math.min(0.1, seconds), now);
  };
  // With `off` at -36,000 the time lies before the oldest frame that the input remembers, so it
  // takes the finger as having come in the current frame.
  const tapAt = (time: number, x = 0) => {
    game.touch.begin(1, { x, y: 0 }, 0, time + off);
    game.touch.end(1, { x, y: 0 }, time + off);
  };
  const open = () => game.touch.restOpened(area('question', game.root, 700, Touch.end));
  beforeEach(() => {
    // Makes 300 the place of the last tap, around which `open` then rests. The half second after
    // it outlasts the 0.4 that a tap itself keeps its place at rest, so only the time since the
    // first picture counts.
    tap(300);
    log = [];
    game.run(0.5);
    now = game.touch.now;
  });

  test('no tap of a standstill reaches what has opened in it, and could not be seen', () => {
    open();
    frame();
    // All three lie before the end of the long frame, which is the second one after opening and so
    // the one from which the question counts as seen.
    const taps = [now + 0.5, now + 0.9, now + 1.4];
    frame(1.5);
    // Some browsers tell of one in each frame.
    for (const time of taps) {
      tapAt(time, 300);
      // Left out for the phone: its taps count as coming now, when the question can be seen, and
      // away from the last tap they would go through.
      if (!off) tapAt(time);
      frame();
    }
    // Three short frames after the first picture, about 0.05 seconds, is less than the 0.2 for
    // which the resting place stays closed. By the true clock that place has moved to 0 with the
    // last early tap, otherwise it is still 300.
    tapAt(now, off ? 300 : 0);
    expect(log).toEqual([]);
  });

  test('nor what was covered by something that a tap has ended', () => {
    area('popup', game.root, 700, Touch.end).once(Touch.end, () => game.touch.restAfterTap());
    frame(1);
    frame();
    tapAt(now - 0.6, 300);
    frame();
    const time = now + 0.8;
    frame(1.5);
    tapAt(time, 300);
    frame();
    // About 0.12 seconds after the picture was seen, or less by the clock of the phone: still
    // within the 0.2. The 0.25 that follow end the rest.
    tapAt(now + 0.1, 300);
    expect(log).toHaveLength(1);
    frame(0.25);
    tapAt(now, 300);
    expect(log).toHaveLength(2);
  });

  test('what means something else after a standstill is seen for as long as after any other frame', () => {
    game.touch.rest(area('reward', game.root, 700, Touch.end));
    // The long frame is the first of the two that the rest waits for, so its 1.5 seconds don't
    // count. The reward is seen from the next one on, and 0.35 after that is still short of the
    // 0.4.
    frame(1.5);
    frame();
    frame(0.35);
    tapAt(now);
    expect(log).toEqual([]);
    frame(0.1);
    tapAt(now);
    expect(log).toHaveLength(1);
  });

  test.each([1 / 60, 0.1, 0.3])(
    'what has opened takes each tap from its first picture on, at frames of %f s',
    (length) => {
      open();
      // These two frames end the wait for the first picture. The taps then land at 0, far from the
      // resting place at 300, and need no further pause.
      for (let i = 0; i < 2; i++) frame(length);
      for (let i = 0; i < 4; i++) {
        const time = now + length / 2;
        frame(length);
        tapAt(time);
      }
      expect(log).toHaveLength(4);
    },
  );

  test.each([1 / 60, 0.1, 0.3])(
    'where the last tap was, it takes them as soon as somebody can answer to it, however late it has come, at frames of %f s',
    (length) => {
      open();
      for (let i = 0; i < 2; i++) frame(length);
      const seen = now;
      // 0.25 is just over the 0.2 that the place of the last tap rests after the first picture.
      while (now < seen + 0.25) frame(length);
      tapAt(Math.max(seen + 0.25, now), 300);
      expect(log).toHaveLength(1);
    },
  );
});

test('a finger that went on its way taps nothing, however large what it is on', () => {
  area('row', game.root, 400, Touch.end, Touch.cancel);
  tap(0, 0, 40, 0);
  tap(0, 0, 80, 0);
  expect(log).toEqual(['row end', 'row cancel']);
});

test('a finger that slips off a button as it is lifted taps it, a mouse does not', () => {
  area('button', game.root, 40, Touch.end, Touch.cancel);
  // The button reaches to 20. On lifting, the point is drawn back towards the start by the reach:
  // 30 becomes 12 and hits, 45 becomes 27 and misses. A reach of 0 leaves 30 where it is.
  for (const [reach, to] of [
    [18, 30],
    [18, 45],
    [0, 30],
  ]) {
    game.touch.begin(1, { x: 0, y: 0 }, reach);
    game.touch.move(1, { x: to, y: 0 });
    game.touch.end(1, { x: to, y: 0 });
  }
  expect(log).toEqual(['button end', 'button cancel', 'button cancel']);
});

test('two fingers are two touches', () => {
  area('left', game.root, 100, Touch.end).x = -100;
  area('right', game.root, 100, Touch.end).x = 100;
  game.touch.begin(1, { x: -100, y: 0 });
  game.touch.begin(2, { x: 100, y: 0 });
  game.touch.end(1, { x: -100, y: 0 });
  game.touch.end(2, { x: 100, y: 0 });
  expect(log).toEqual(['left end', 'right end']);
});

test('a finger that stays while another one taps only holds the phone; two quick ones both tap', () => {
  area('edge', game.root, 100, Touch.end, Touch.cancel).x = -100;
  area('button', game.root, 100, Touch.end).x = 100;
  // The first finger has been down for 0.7 seconds in one round and 0.2 in the other. Over 0.5,
  // with another finger lifted since it came, it counts as a hold.
  for (const seconds of [0.6, 0.1]) {
    game.touch.begin(1, { x: -100, y: 0 });
    game.run(seconds);
    game.touch.begin(2, { x: 100, y: 0 });
    game.run(0.1);
    game.touch.end(2, { x: 100, y: 0 });
    game.touch.end(1, { x: -100, y: 0 });
  }
  expect(log).toEqual(['button end', 'edge cancel', 'button end', 'edge end']);
});

test('a node that passes touches on gives them to what its panel holds beneath it, not to what the panel covers', () => {
  area('far', game.root, 200, Touch.end);
  const panel = area('panel', game.root, 200, capture(Touch.end), Touch.start, Touch.end);
  area('button', panel, 100, Touch.end);
  area('cover', panel, 200, Touch.end).on(Touch.start, (event: TouchEvent) => event.pass());
  tap();
  // The panel is an ancestor of both takers but stands only in the path of the last, the button.
  // So it hears the start with the cover and the end with the button, once each.
  expect(log).toEqual(['panel start', 'cover end', 'panel capture:end', 'button end', 'panel end']);
});

test.each<[string, (button: Node) => void, string[]]>([
  ['ended', (button) => button.destroy(), ['panel end']],
  ['hidden', (button) => Object.assign(button, { active: false }), ['button cancel', 'panel end']],
])(
  'a button that is %s under the finger is not tapped, and its panel hears the touch to its end',
  (_name, change, heard) => {
    const panel = area('panel', game.root, 100, Touch.end);
    const button = area('button', panel, 100, Touch.end, Touch.cancel);
    // The path is kept from the start, so the panel stays in it. A destroyed node is skipped, a
    // hidden one can still hear a cancel.
    button.on(Touch.start, () => change(button));
    tap();
    expect(log).toEqual(heard);
  },
);

test('a long press on an icon is no tap on the cell around it', () => {
  const cell = area('cell', game.root, 100, Touch.end, Touch.cancel);
  area('icon', cell, 50, Touch.long);
  game.touch.begin(1, { x: 0, y: 0 });
  game.run(0.8);
  game.touch.end(1, { x: 0, y: 0 });
  expect(log).toEqual(['icon long', 'cell cancel']);
});

test('the wheel goes past layers that only listen for touches, and stops at panels', () => {
  const list = area('list', game.root, 200, Touch.wheel);
  // Without the stop the list would hear the wheel a second time, turned sideways.
  list.on(Touch.wheel, (event: TouchEvent) => event.stopPropagation());
  area('row', list, 100, Touch.end);
  area('ripple', game.root, 200, Touch.start, Touch.end);
  game.touch.wheel({ x: 0, y: 0 }, { x: 0, y: 100 });
  area('popup', game.root, 200).blocksTouch = true;
  game.touch.wheel({ x: 0, y: 0 }, { x: 0, y: 100 });
  expect(log).toEqual(['list wheel']);
});

/**
 * The content is 400 long in the direction of the view and the view 100, which leaves 300 to
 * scroll.
 */
function scrollView(name: string, parent: Node, direction: 'vertical' | 'horizontal'): ScrollView {
  const view = area(name, parent, 100);
  const content = new Node('content');
  content.setSize(direction === 'horizontal' ? 400 : 100, direction === 'vertical' ? 400 : 100);
  view.addChild(content);
  const scroll = view.addComponent(ScrollView);
  Object.assign(scroll, { content, vertical: direction === 'vertical', horizontal: direction === 'horizontal' });
  return scroll;
}

test('a drag in a scroll view moves it and taps neither the button under the finger nor the popup around', () => {
  const holder = area('popup', new Node(), 200, Touch.end, Touch.cancel);
  const scroll = scrollView('list', holder, 'vertical');
  area('button', scroll.content, 400, Touch.end, Touch.cancel).setPosition(50, -200);
  game.root.addChild(holder);
  expect(scroll.offset.y).toBe(0);
  game.touch.begin(1, { x: 0, y: 0 });
  for (let y = 5; y <= 50; y += 5) game.touch.move(1, { x: 0, y });
  // The list has claimed the finger. The popup is an ancestor of the list and stays in the path,
  // so it hears its cancel only at the end; 50 units alone would still have been a tap.
  expect(log).toEqual(['button cancel']);
  expect(scroll.offset.y).toBeGreaterThan(30);
  game.touch.end(1, { x: 0, y: 50 });
  expect(log).toEqual(['button cancel', 'popup cancel']);
  game.run(3);
  expect(scroll.offset.y).toBeGreaterThan(50);
  expect(scroll.offset.y).toBeLessThanOrEqual(300);
});

test('of two nested scroll views each takes the drags of its own direction', () => {
  const holder = new Node();
  const outer = scrollView('outer', holder, 'vertical');
  const inner = scrollView('inner', outer.content, 'horizontal');
  inner.node.setPosition(50, -50);
  game.root.addChild(holder);
  const drag = (dx: number, dy: number) => {
    game.touch.begin(1, { x: 0, y: 0 });
    for (let i = 1; i <= 5; i++) game.touch.move(1, { x: dx * i, y: dy * i });
    game.touch.end(1, { x: dx * 5, y: dy * 5 });
    game.run(2);
  };
  drag(-8, 0);
  expect([outer.offset.y, inner.offset.x > 0]).toEqual([0, true]);
  drag(0, 8);
  expect(outer.offset.y).toBeGreaterThan(0);
});

test('a finger beside a small button taps it; between others, on a large one or with the mouse it does not', () => {
  const panel = area('panel', game.root, 400);
  panel.blocksTouch = true;
  area('cross', panel, 24, Touch.end, Touch.cancel);
  area('card', panel, 120, Touch.end).setPosition(100, 0);
  // As wide as the screen, it doesn't count as something to tap when a finger looks for a button
  // nearby. It hears every touch, so its lines are left out of the result.
  const layer = area('layer', game.root, 0, Touch.end);
  layer.setSize(game.root.width, game.root.height);
  layer.on(Touch.start, (event: TouchEvent) => event.pass());
  const touch = (x: number, y: number, reach: number) => {
    log = [];
    game.touch.begin(1, { x, y }, reach);
    game.touch.end(1, { x, y });
    return log.filter((line) => !line.startsWith('layer'));
  };
  // 18 to the right of -24 is -6, inside the cross, which reaches from -12 to 12. From -40 it gets
  // only to -22.
  expect(touch(-24, 0, 18)).toEqual(['cross end']);
  expect(touch(-24, 0, 0)).toEqual([]);
  expect(touch(-40, 0, 18)).toEqual([]);
  // 10 beyond the edge of the card and within reach, but at 120 the card is larger than four times
  // 18. At 45 the finger is on the card itself, so nothing nearby is looked for.
  expect(touch(100, 70, 18)).toEqual([]);
  expect(touch(45, 0, 18)).toEqual(['card end']);
});

test('after an answer, what stands in the place of the last tap rests until the answer has been seen for a moment', () => {
  area('other', game.root, 50, Touch.end).x = 100;
  const pay = area('pay', game.root, 100, Touch.end);
  tap();
  game.run(1);
  game.touch.restAfterAnswer();
  // `pay` is seen from the second frame on and rests for 0.2 more, so it still rests here and no
  // longer after another 0.1. `other` was never put to rest.
  game.run(0.2);
  tap(30);
  tap(100);
  game.run(0.1);
  tap();
  expect(log).toEqual(['pay end', 'other end', 'pay end']);

  // The last tap was at 0, so the rest falls on the node that has taken the place of `pay`.
  pay.destroy();
  area('next', game.root, 100, Touch.end);
  game.touch.restAfterAnswer();
  tap();
  expect(log).toHaveLength(3);
});

test('a finger that trembles drags nothing and taps where it came down; a mouse means each unit', () => {
  const holder = new Node();
  const list = scrollView('list', holder, 'vertical');
  game.root.addChild(holder);
  area('row', list.content, 100, Touch.end, Touch.cancel).setPosition(50, -50);
  const touch = (reach: number, ...ways: number[]) => {
    log = [];
    list.scrollToTop();
    game.touch.begin(1, { x: 0, y: ways[0] }, reach);
    for (const y of ways) game.touch.move(1, { x: 0, y });
    const { y } = list.offset;
    game.touch.end(1, { x: 0, y: ways[ways.length - 1] });
    return `${log} ${y}`;
  };
  // No point is 18 or more from the start, so the distance stays 0 and the tap lands on the start.
  expect(touch(18, 0, 12, -12, 6)).toBe('row end 0');
  // The finger is lifted at 55, and the reach draws it back to 45, where it came down.
  expect(touch(18, 45, 55)).toBe('row end 0');
  // At 20 the finger has left its reach, and from then on its tremble is 0. Going back to 12
  // doesn't turn it into a tap again.
  expect(touch(18, 0, 12, 20, 12)).toBe('row cancel 0');
  expect(touch(0, 0, 12)).toBe('row cancel 12');
});
