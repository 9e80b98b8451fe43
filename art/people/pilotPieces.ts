import { colors } from '../draw/palette';
import { cutPath, downGradient, path, svg } from '../draw/svg';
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
