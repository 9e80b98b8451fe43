/*
 * Builds a paged scroll view of 300 wide pages, drags it sideways and checks where it comes to
 * rest and which turns it tells.
 */
import { afterEach, expect, test } from 'vitest';
import { game } from '../Game';
import { Node } from '../node/Node';
import { PageView, pageTurned } from './PageView';
import { ScrollView } from './ScrollView';

afterEach(() => game.root.destroyAllChildren());

function pagesOf(count: number): { view: PageView; scroll: ScrollView } {
  const node = new Node('pages');
  node.setSize(300, 100);
  const content = new Node('content');
  node.addChild(content);
  for (let i = 0; i < count; i++) content.addChild(new Node(`page ${i}`));
  const scroll = node.addComponent(ScrollView);
  // Set before the page view is added, because that one reads the content when it loads.
  scroll.content = content;
  const view = node.addComponent(PageView);
  game.root.addChild(node);
  return { view, scroll };
}

function drag(way: number): void {
  game.touch.begin(1, { x: 0, y: 0 });
  for (let i = 1; i <= 5; i++) game.touch.move(1, { x: (way * i) / 5, y: 0 });
  game.touch.end(1, { x: way, y: 0 });
  // Longer than the 0.25 s of a turn, so the offset is final afterwards.
  game.run(0.5);
}

test('a drag turns one page, a short one none, and there is nothing past the ends', () => {
  const { view, scroll } = pagesOf(3);
  const turned: number[] = [];
  view.node.on(pageTurned, () => turned.push(view.page));
  drag(-90);
  expect(scroll.offset.x).toBe(300);
  drag(-30);
  expect(scroll.offset.x).toBe(300);
  drag(-140);
  drag(-140);
  drag(100);
  expect(scroll.offset.x).toBe(300);
  // The drag of 30 is under the 60 that a turn needs, and the second one of 140 finds no page
  // after the last, so neither is told.
  expect(turned).toEqual([1, 2, 1]);
});
