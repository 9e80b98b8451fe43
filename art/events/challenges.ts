/*
 * Draws two full backdrops and two small pieces as SVG text, put together afresh on each call.
 * Shapes are joined in painting order, so what comes later covers what came before, and gradients
 * are defined first and then used by name through `url(#...)`. The backdrops share one frame and
 * are exported as functions; the small pieces are reached by name through a record.
 */
import { colors, mixColors } from '../draw/palette';
import { randomRow } from '../draw/random';
import { circle, downGradient, line, path, roundGradient, short, svg } from '../draw/svg';

/**
 * The view runs from -210 to 1490 across and from -120 to 840 down. The backdrops repeat these
 * edges in their full-size rectangles, so change them together.
 */
const whole = { width: 1700, height: 960, view: [-210, -120, 1700, 960] } as const;

/** A wall by the harbour on which somebody is looked for, under a lamp. */
export function wantedWall(): string {
  const rows = Array.from({ length: 25 }, (_, row) => -120 + row * 39);
  const shades = ['#2c2420', '#332822', '#3a2d25', '#2a2523', '#40322a'];
  const random = randomRow(3);
  // Bricks are 90 by 35 on a grid of 94 by 39, which leaves joints of 4. Odd rows move left by
  // half a step, and the nineteenth brick still ends at 1525, past the edge at 1490. Each brick
  // draws one random number, so another draw in here would shift the shades of all that follow.
  const laid = rows.flatMap((y, row) =>
    Array.from({ length: 19 }, (_, i) => ({
      shade: shades[Math.floor(random() * shades.length)],
      shape: `M${-210 + i * 94 - (row % 2) * 47} ${y}h90v35h-90z`,
    })),
  );
  // One path for each shade in place of 475 single bricks; as bricks don't overlap, their order
  // doesn't matter.
  const bricks = shades.map((shade) =>
    path(laid.flatMap((brick) => (brick.shade === shade ? brick.shape : [])).join(''), shade),
  );
  // The ragged edge takes fixed steps that add up to 64 leftwards, so `wide` must be greater than
  // that.
  const torn = (x: number, y: number, turn: number, wide: number, high: number) =>
    path(
      `M0 0H${wide}V${high * 0.62}l-14 10l-10-6l-12 14l-16-4l-12 12H0Z`,
      '#8a7c64',
      `transform="translate(${x} ${y}) rotate(${turn})" opacity=".5"`,
    );
  // The lamp itself comes after the night, which would otherwise darken it.
  return svg(
    whole,
    roundGradient('lamp', [
      [0, '#ffcf8a', 0.62],
      [0.4, '#e8944a', 0.22],
      [1, '#e8944a', 0],
    ]) +
      downGradient('night', [0, '#0b0f18', 0.2], [0.6, '#0b0f18', 0.35], [1, '#05080e', 0.92]) +
      path('M-210 -120H1490V840H-210Z', '#14100f') +
      bricks.join('') +
      torn(620, 250, -5, 150, 200) +
      torn(1180, 420, 4, 130, 170) +
      torn(870, 560, 3, 170, 200) +
      circle(390, 300, 560, 'url(#lamp)') +
      path('M-210 -120H1490V840H-210Z', 'url(#night)') +
      path('M300 -120h12v92h-12z', '#12161c') +
      path('M236-28H376L350 4H262Z', '#1d242e') +
      path('M268 4H344L330 16H282Z', '#fff0c8'),
  );
}

/** The sheet itself: nailed to the wall, a corner turned up. */
const notice = () =>
  svg(
    { width: 400, height: 520 },
    downGradient('p', [0, '#efe2bd'], [0.7, '#dcc896'], [1, '#b89a66']) +
      path('M10 14L390 8L392 470L352 512L8 508Z', '#05080e', 'opacity=".4" transform="translate(7 9)"') +
      path('M10 14L390 8L392 470L352 512L8 508Z', 'url(#p)') +
      path('M392 470L352 512L350 474Z', '#8d7446') +
      line('M26 116H374M26 122H374M26 392H374', '#6a5230', 2, 'opacity=".7"') +
      path('M36 132H364V382H36Z', '#bfa672') +
      [
        [24, 26],
        [376, 22],
        [22, 494],
      ]
        .map(([x, y]) => circle(x, y, 6, '#3a3f48') + circle(x - 1.5, y - 1.5, 2.4, '#aab4c0'))
        .join(''),
  );

/** A stairwell that goes on. */
export function endlessStairs(): string {
  const flight = (i: number) => {
    // `near` falls from 1 for the lowest flight to 1/9 for the ninth, and `side` alternates so
    // that the flights zigzag.
    const [near, y, side] = [1 - i / 9, 700 - i * 92, i % 2 ? 1 : -1];
    const half = 250 + near * 520;
    const steps = Array.from({ length: 12 }, (_, step) => {
      const x = 640 + side * (half - (step * half * 2) / 12);
      const wide = ((half * 2) / 12) * side;
      const top = y - step * (5 + near * 6);
      // The highlight below cuts this text at its first V to keep only the top edge, so the H must
      // stay before the V.
      return `M${short(x)} ${short(top)}H${short(x - wide)}V${short(top + 16 + near * 44)}H${short(x)}Z`;
    });
    const tone = mixColors('#b4d4ea', '#1c3044', 0.1 + near * 0.62);
    return (
      path(steps.join(''), tone) +
      line(steps.map((step) => step.split('V')[0]).join(''), mixColors(tone, '#ffffff', 0.3), 2)
    );
  };
  // Flights are drawn from 8 down to 0, so nearer ones cover those behind.
  return svg(
    whole,
    downGradient('air', [0, '#cfe6f4'], [0.3, '#7fa6c4'], [0.62, '#33506a'], [1, '#0d1622']) +
      roundGradient('sky', [
        [0, '#ffffff', 0.8],
        [1, '#ffffff', 0],
      ]) +
      downGradient('deep', [0.3, '#0b121b', 0], [1, '#0b121b', 0.86]) +
      path('M-210 -120H1490V840H-210Z', 'url(#air)') +
      circle(640, -60, 520, 'url(#sky)') +
      Array.from({ length: 9 }, (_, i) => flight(8 - i)).join('') +
      path('M-210 -120H1490V840H-210Z', 'url(#deep)'),
  );
}

/** A landing on which a stage stands. */
const landing = () =>
  svg(
    { width: 176, height: 34 },
    path('M8 0H168L176 12H0Z', '#a9c4d8') + path('M0 12H176V34H0Z', '#3d566c') + path('M0 12H176V15H0Z', colors.cyan),
  );

export const challengePieces: Record<string, () => string> = { notice, landing };
