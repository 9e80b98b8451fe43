import { letters } from '../draw/lettering';
import { colors } from '../draw/palette';
import { randomRow } from '../draw/random';
import { downGradient, path, rightGradient, roundGradient, type Stop, short, svg } from '../draw/svg';

const radius = 700;

/** Beams of uneven width around the best unit; white, so that each outcome can colour them. */
function beams(): string {
  const next = randomRow(12);
  const count = 26;
  const shapes = Array.from({ length: count }, (_, i) => {
    const [middle, half] = [(i / count) * 2 * Math.PI + next() * 0.12, 0.02 + next() * 0.055];
    const [from, to] = [middle - half, middle + half].map(
      (angle) => `${short(radius * (1 + Math.cos(angle)))} ${short(radius * (1 + Math.sin(angle)))}`,
    );
    return path(`M${radius} ${radius}L${from}L${to}Z`, 'url(#b)', `opacity="${short(0.35 + next() * 0.65)}"`);
  });
  return svg(
    { width: 2 * radius, height: 2 * radius },
    roundGradient(
      'b',
      [
        [0, '#fff', 0.6],
        [0.3, '#fff', 0.42],
        [1, '#fff', 0],
      ],
      `gradientUnits="userSpaceOnUse" cx="${radius}" cy="${radius}" r="${radius}"`,
    ) + shapes.join(''),
  );
}

/** One of the two wings beside the word; it spreads to the right. */
const wing = () =>
  svg(
    { width: 104, height: 60 },
    rightGradient('w', [0, '#ffcf5c'], [0.5, '#f2981b'], [1, '#fff3c4']) +
      [0, 1, 2]
        .map((i) => {
          const [x, y] = [i * 4, i * 17];
          return path(
            `M${8 + x} ${14 + y}L${103 - i * 24} ${1 + y}L${80 - i * 24} ${12 + y}L${2 + x} ${24 + y}Z`,
            'url(#w)',
            `opacity="${1 - i * 0.25}"`,
          );
        })
        .join(''),
  );

/** The sign of the best unit: a slanted plate with the word on it. */
function plate(word: string, ink: string, ...steps: Stop[]): string {
  const { d } = letters(word, { size: 38, x: 117, y: 37, anchor: 'middle', loud: true });
  return svg(
    { width: 236, height: 46 },
    rightGradient('p', ...steps) + path('M18 0H236L218 46H0Z', 'url(#p)') + path(d, ink),
  );
}

/** The pieces of the screens that end a battle. */
export const resultPieces: Record<string, () => string> = {
  beams,
  wing,
  mvp: () => plate('MVP', '#2a1a00', [0, colors.amber], [1, '#f0761e']),
  svp: () => plate('SVP', '#0d1722', [0, '#c9d6e0'], [1, '#7d97ab']),
  /** The head of a block. */
  tag: () =>
    svg(
      { width: 192, height: 30 },
      rightGradient('t', [0, colors.amber], [1, '#f0761e']) + path('M12 0H192L178 30H0V12Z', 'url(#t)'),
    ),
  /** Darkens the side on which the words stand. */
  side: () =>
    svg(
      { width: 200, height: 8 },
      rightGradient('s', [0, '#05090e', 0], [0.45, '#05090e', 0.55], [1, '#05090e', 0.86]) +
        path('M0 0H200V8H0Z', 'url(#s)'),
    ),
  /** Takes the best unit's legs into the dark. */
  low: () =>
    svg(
      { width: 8, height: 200 },
      downGradient('l', [0, '#05090e', 0], [1, '#05090e', 0.9]) + path('M0 0H8V200H0Z', 'url(#l)'),
    ),
  /** Runs out to the left of a title; turned around it runs out to the right. */
  dash: () =>
    svg({ width: 100, height: 4 }, rightGradient('d', [0, '#fff', 0], [1, '#fff']) + path('M0 1H100V3H0Z', 'url(#d)')),
};
