/*
 * Checks `seenFaces` on seven squares of equal height, so that only their left and right edges
 * decide what hides what.
 */
import { expect, test } from 'vitest';
import { seenFaces } from './seen';

const square = (name: string, left: number, right: number, isOpaque = true) => ({
  paint: name,
  isOpaque,
  corners: [
    [left, 0],
    [right, 0],
    [right, 10],
    [left, 10],
  ] as const,
});

// Columns 2 to 18 are hidden only by both halves together; 50.2 to 50.4 holds no whole column.
test('a picture keeps the faces of which something shows, in their order', () => {
  const faces = [
    square('behind both halves', 2, 18),
    square('looks out on the left', -4, 6),
    square('left half', 0, 10),
    square('right half', 10, 20),
    square('seen through the glow', 30, 40),
    square('glow', 28, 42, false),
    square('thinner than anybody sees', 50.2, 50.4),
  ];
  expect(seenFaces(faces, 1).map(({ paint }) => paint)).toEqual([
    'looks out on the left',
    'left half',
    'right half',
    'seen through the glow',
    'glow',
  ]);
});
