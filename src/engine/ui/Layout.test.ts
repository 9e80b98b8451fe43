/*
 * Lays out four equal children under different settings and compares their rounded centres,
 * counted from the upper left corner of the node.
 */
import { expect, test } from 'vitest';
import { game } from '../Game';
import { Node } from '../node/Node';
import { Layout } from './Layout';

/** Centres of four children of 40 x 20 in a node of 100 x 60, from its upper left corner. */
function places(fields: Partial<Layout>, hidden?: number): string[] {
  const node = new Node('layout');
  node.setSize(100, 60);
  Object.assign(node.addComponent(Layout), { spacingX: 10, spacingY: 10 }, fields);
  for (let i = 0; i < 4; i++) {
    const child = new Node(`child${i}`);
    child.setSize(40, 20);
    child.active = i !== hidden;
    node.addChild(child);
  }
  // No frame is run before the places are read, so the layout has to be done by the time this
  // returns.
  game.root.addChild(node);
  const found = node.children
    .filter((child) => child.active)
    .map((child) => `${Math.round(child.x + 50)} ${Math.round(30 - child.y)}`);
  node.destroy();
  return found;
}

// Two children and a gap take 90 of 100, a third would need 140. At the end a full line moves by
// 10 and a single child by 60. Shared, each gets 25, so the first centre is 12.5, rounded to 13.
test.each<[string, Partial<Layout>, number | undefined, string[]]>([
  ['a grid breaks its lines', { type: 'grid' }, undefined, ['20 10', '70 10', '20 40', '70 40']],
  ['a hidden child leaves no gap', { type: 'grid' }, 1, ['20 10', '70 10', '20 40']],
  ['a short line stands where it is told', { type: 'grid', justify: 'end' }, 1, ['30 10', '80 10', '80 40']],
  [
    'children share a row',
    { type: 'row', spacingX: 0, share: true, align: 'start' },
    undefined,
    ['13 10', '38 10', '63 10', '88 10'],
  ],
])('%s', (_name, fields, hidden, expected) => {
  expect(places(fields, hidden)).toEqual(expected);
});
