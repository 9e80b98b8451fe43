/*
 * Runs a loop of three pages, 200 wide, through the game's own clock and touches, and checks which
 * page stands in front and what the handlers heard. The steps build on each other: each drag
 * starts from where the last one settled.
 */
import { expect, test } from 'vitest';
import { game } from '../../../engine/Game';
import { Node } from '../../../engine/node/Node';
import { box, has } from '../../layout/pieces';
import { ScrollViewLoop } from './ScrollViewLoop';

test('pages turn without an end, by themselves and by a finger; a tap tells the page in front', () => {
  const node = box('pages', { width: 200, height: 100, blocks: true, with: has(ScrollViewLoop) }, [box('content')])();
  const loop = node.$ScrollViewLoop;
  for (const name of ['a', 'b', 'c']) loop.content.addChild(new Node(name));
  game.root.addChild(node);
  const told: [page: number, moved: boolean][] = [];
  loop.selectEvents.push((page, moved) => told.push([page, moved]));
  const shown = () => loop.content.children.find((page) => page.active && Math.abs(page.x) < 1)?.name;

  loop.startLoop();
  expect(shown()).toBe('a');
  for (let turn = 0; turn < 3; turn++) {
    loop.scrollToRight();
    game.run(1);
  }
  expect([shown(), told]).toEqual([
    'a',
    [
      [1, true],
      [2, true],
      [0, true],
    ],
  ]);

  const drag = (way: number) => {
    game.touch.begin(1, { x: 0, y: 0 });
    game.touch.move(1, { x: way, y: 0 });
    game.touch.end(1, { x: way, y: 0 });
    game.run(1);
  };
  // 99 of 200 is less than half a page, so both short drags spring back unheard. 180 is 0.9 of a
  // page: the place goes from 3 to 2.1 and settles on 2, page c.
  drag(99);
  drag(-99);
  drag(180);
  expect([shown(), told.slice(3)]).toEqual(['c', [[2, true]]]);
  // Under the 8 that make a drag, so it counts as a tap.
  drag(2);
  expect(told.at(-1)).toEqual([2, false]);
  node.destroy();
});
