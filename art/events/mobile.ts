/*
 * Paints a night room, a bar with strings, paper stars, and an empty plinth. The stars hang from
 * nothing in their own picture, since bar and star are drawn apart. A star is computed: a ring of
 * points is worked out first, and each pair of neighbours then makes a face with the centre.
 */
import { randomRow } from '../draw/random';
import { circle, downGradient, line, path, roundGradient, svg } from '../draw/svg';
import { everywhere, place } from './place';

/** A mobile of paper stars over a machine that shall reach them. */

export const starRoom = () => {
  // A fixed seed, and a new row on each call, so the sky does not change when it is painted again.
  const random = randomRow(77);
  // Each dot takes four numbers in turn: x, y, radius and opacity. Changing that order, or adding
  // a draw, moves all the dots after it.
  const dots = Array.from({ length: 90 }, () => {
    const [x, y] = [-200 + random() * 1680, -110 + random() * 640];
    return circle(x, y, 0.8 + random() * 2, '#ffe9b8', `opacity="${(0.2 + random() * 0.6).toFixed(2)}"`);
  }).join('');
  return place(
    roundGradient(
      'night',
      [
        [0, '#5a4a8a'],
        [0.45, '#2a2656'],
        [1, '#0c0f26'],
      ],
      'cx=".3" cy=".5" r=".8"',
    ) +
      path(everywhere, 'url(#night)') +
      dots +
      path('M-210 610H1490V840H-210Z', '#0a0c1e', 'opacity=".7"') +
      '<ellipse cx="330" cy="640" rx="300" ry="46" fill="#8a7ad0" opacity=".25"/>',
  );
};

const mobileBar = () =>
  svg(
    { width: 792, height: 66 },
    downGradient('b', [0, '#d8a870'], [1, '#7a4a2a']) +
      line('M396 0L80 44M396 0L712 44M396 0V40', '#c9b48a', 2) +
      path('M40 42H752L760 50L752 60H40L32 50Z', 'url(#b)') +
      path('M40 42H752L755 45H37Z', '#f4d8a8', 'opacity=".7"'),
  );

/**
 * Outer and inner points alternate, beginning with an outer one at the top.
 */
const points = (r: number, inner: number) =>
  Array.from({ length: 10 }, (_, i) => {
    // Steps of 36 degrees from straight up. With 60 and 27, the first point is 0, -56 and the
    // sixth, an inner one, is 0, 31; both include the shift of 4 downwards.
    const angle = (i * Math.PI) / 5 - Math.PI / 2;
    const far = i % 2 ? inner : r;
    return [Math.cos(angle) * far, Math.sin(angle) * far + 4] as const;
  });

/** Folded: each of its ten faces turns another way. */
const star = (tones: readonly [string, string, string], isLit: boolean) => () => {
  const ring = points(60, 27);
  const faces = ring.map(([x, y], i) => {
    // The remainder leads the last point back to the first, which closes the star.
    const [u, v] = ring[(i + 1) % ring.length];
    return path(
      `M0 4L${x.toFixed(1)} ${y.toFixed(1)}L${u.toFixed(1)} ${v.toFixed(1)}Z`,
      tones[[0, 2, 1, 2, 0, 1, 1, 0, 2, 1][i]],
    );
  });
  // The glow goes beneath the faces, around the same centre at 0, 4.
  return svg(
    { width: 132, height: 128, view: [-66, -64, 132, 128] },
    roundGradient('g', [
      [0, '#ffe9a0', 0.8],
      [1, '#ffc850', 0],
    ]) +
      (isLit ? circle(0, 4, 64, 'url(#g)') : '') +
      faces.join(''),
  );
};

/** Light falls on a place where nobody stands yet. */
const emptyPlinth = () =>
  svg(
    { width: 270, height: 330 },
    downGradient('c', [0, '#d8ccff', 0.4], [1, '#d8ccff', 0.04]) +
      path('M104 0H166L250 296H20Z', 'url(#c)') +
      '<ellipse cx="135" cy="298" rx="120" ry="26" fill="#1a1838"/><ellipse cx="135" cy="290" rx="120" ry="26" fill="#6a5ea8"/><ellipse cx="135" cy="290" rx="104" ry="20" fill="#4a4088"/>' +
      path('M123 120H147V148H175V172H147V200H123V172H95V148H123Z', '#4fd1e8'),
  );

export const mobilePieces: Record<string, () => string> = {
  mobileBar,
  emptyPlinth,
  hangingStar: star(['#3a3c6a', '#4a4c80', '#5c5e98'], false),
  hangingStarLit: star(['#e09a2a', '#ffc24a', '#ffe09a'], true),
};
