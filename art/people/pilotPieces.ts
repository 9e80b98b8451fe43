import { colors, joints } from '../draw/palette';
import { cutPath, downGradient, path, svg } from '../draw/svg';
import { steel } from '../solids/furniture';
import { drawSolids } from '../solids/render';
import { loft, type Solid, turn } from '../solids/solid';
import { personShapes } from './person';

const [width, height, cut] = [104, 142, 12];
/** What fits into the frame of a pilot's card. */
const inner = cutPath(3, 3, width - 6, height - 6, cut - 2);

/** The face for a pilot's card. */
export function cardFace(name: string): string {
  return svg(
    { width, height },
    `<clipPath id="card"><path d="${inner}"/></clipPath><g clip-path="url(#card)">` +
      `<g transform="translate(50 68) scale(.4)">${personShapes(name)}</g></g>`,
  );
}

/** A pilot from the crown to below the hips, in the warm light of the hangar; as wide as the pictures of units. */
export function pilotFigure(name: string): string {
  const light = { rim: '#ffc49a', hip: true };
  return svg({ width: 505, height: 600, view: [-278, -150, 556, 660] }, personShapes(name, light));
}

/** What lies over the cards and the hangar of the pilots. */
export const pilotPieces: Record<string, () => string> = {
  /** Makes the name readable. */
  foot: () =>
    svg(
      { width, height },
      downGradient('f', [0.42, colors.ink, 0], [0.8, colors.ink, 0.92], [1, colors.ink, 0.96]) + path(inner, 'url(#f)'),
    ),
  /** Over somebody who isn't recruited. */
  shade: () => svg({ width, height }, path(inner, '#16212d', 'opacity=".66"')),
  /** The floor of the hangar sinks into the dark. */
  dusk: () =>
    svg(
      { width: 16, height: 240 },
      downGradient('d', [0, colors.ink, 0], [1, colors.ink, 0.96]) + path('M0 0H16V240H0Z', 'url(#d)'),
    ),
};

/** The pilot's place in a machine while nobody has it: a chair with its belts. */
export function emptySeat(): string {
  const seat: Solid[] = [
    ...loft(joints, [66, 18, 8, 0, 0, 3], [48, 22, 9, 0, 0, 3]),
    ...loft(steel, [47, 30, 9, 0, 0, 4], [34, 38, 11, 0, 0, 4], [4, 32, 13, 0, 0, 4]),
    ...[-8, 8].flatMap((x) => loft(joints, [47, 4, 1, x * 0.7, 6], [4, 4, 1, x, 8])),
    ...loft(steel, [4, 36, 36, 0, 12, 5], [-6, 34, 34, 0, 12, 5]),
    ...[-21, 21].flatMap((x) => loft(joints, [14, 7, 28, x, 12, 2], [9, 7, 28, x, 12, 2])),
  ];
  return svg(
    { width: 70, height: 96, view: [-35, -72, 70, 96] },
    `<g opacity=".75">${drawSolids(turn(seat, [12, 0, 0]))}</g>`,
  );
}
