/*
 * Holds loose pieces for the games at the gate and in the storm, and the warning stripes that the
 * gate's background uses too. Each piece is a function that returns a whole SVG of its own size,
 * so whoever places it only has to shift and scale it.
 */
import { colors } from '../draw/palette';
import { circle, group, line, path, svg } from '../draw/svg';

/** Forged papers: a photograph that could be anybody, a stamp, and room for what they say. */
const papers = () =>
  svg(
    { width: 512, height: 272 },
    path('M10 8H512V262L502 272H0V18Z', '#05090e', 'opacity=".5"') +
      path('M8 0H508V258L498 268H0V8Z', '#e9e1cc') +
      path('M8 0H508V14H0V8Z', '#b5532e') +
      line('M146 76H480M146 130H480M146 184H480M146 238H480', '#cfc3a4', 1.5) +
      group(
        'translate(20 34)',
        path('M0 0H104V126H0Z', '#fbf7ea', 'stroke="#b7a98a" stroke-width="2"') +
          path('M6 6H98V120H6Z', '#7fa0b5') +
          path('M14 120C14 92 34 86 52 86S90 92 90 120Z', '#3d4a5a') +
          '<ellipse cx="52" cy="58" rx="23" ry="29" fill="#d9a581"/>' +
          path('M28 50C26 22 40 18 52 18S78 22 76 50L70 38H34Z', '#4a3424') +
          circle(42, 55, 8, '#fff', 'fill-opacity=".35" stroke="#1c2530" stroke-width="3"') +
          circle(62, 55, 8, '#fff', 'fill-opacity=".35" stroke="#1c2530" stroke-width="3"') +
          path('M52 68C44 66 34 72 32 78C40 80 48 78 52 74C56 78 64 80 72 78C70 72 60 66 52 68Z', '#2a1c12'),
      ) +
      group(
        'translate(96 196) rotate(-14)',
        circle(0, 0, 40, 'none', 'stroke="#c03e2a" stroke-width="4" stroke-opacity=".75"') +
          circle(0, 0, 32, 'none', 'stroke="#c03e2a" stroke-width="1.5" stroke-opacity=".75"') +
          path('M0 -20L6 -6H20L9 3L13 18L0 9L-13 18L-9 3L-20 -6H-6Z', '#c03e2a', 'opacity=".7"'),
      ),
  );

/** Holds space-time where it is; takes its colour from what it shows. */
const anchor = () =>
  svg(
    { width: 32, height: 36 },
    circle(16, 6, 4, 'none', 'stroke="#fff" stroke-width="3"') +
      line('M16 10V32M8 15H24M3 20C4 28 10 32 16 32S28 28 29 20', '#fff', 3.4),
  );

/** Rides on the wave where it counts. */
const buoy = () =>
  svg(
    { width: 34, height: 34 },
    circle(17, 17, 15, '#fff', 'fill-opacity=".25"') + circle(17, 17, 9, '#fff') + circle(17, 17, 4, colors.ink),
  );

/**
 * The keys are the names by which `gamePicture` finds the pieces. It merges them after those of
 * the lock and the tunnel, so a key used there as well would hide the other piece.
 */
export const gatePieces: Record<string, () => string> = { papers, anchor, buoy };
/**
 * Slanted bars, 30 wide with gaps of 30, whose tops lie 30 further right than their feet. The
 * count is rounded up: 660 gives 11 bars that end exactly at the edge, but 100 would give 2 and
 * reach 120, so the width should be a multiple of 60.
 */
export const stripes = (x: number, y: number, width: number, height: number) =>
  Array.from({ length: Math.ceil(width / 60) }, (_, i) =>
    path(
      `M${x + i * 60} ${y + height}L${x + i * 60 + 30} ${y}H${x + i * 60 + 60}L${x + i * 60 + 30} ${y + height}Z`,
      colors.amber,
    ),
  ).join('');
