/*
 * Draws the sheet of a blueprint as a backdrop, and four pieces to go with a machine: stand,
 * masts, lift and the flash of welding. The first three are built from solids and go through
 * `placed`, which puts their origin at half the picture's width and at a given y, with the halos
 * under them. Their picture sizes are imported from the app's code, so they change there and not
 * here.
 */
import { liftBox, mastsBox, standBox } from '../../src/activity/sevenDays/buildSiteBoxes';
import { group, line, path, roundGradient, short, svg } from '../draw/svg';
import { beam, block, crew, glowLamp, steel } from '../solids/furniture';
import { drawSolids, halosOf, type PlaceLight } from '../solids/render';
import { loft, type Solid, turn } from '../solids/solid';

/** A machine grows out of its own blueprint: the drawing board, and what stands around the machine. */

const onPaper: PlaceLight = { rim: '#7fe3f5', floor: '#2b7f9a' };
const byWelders: PlaceLight = { rim: '#ffd88a', floor: '#2b7f9a' };
/**
 * The view of the board. `placed` takes a `width` and `height` of its own, which hide these two
 * inside it.
 */
const [left, top, width, height] = [-210, -120, 1700, 960];

const gridLines = (step: number, opacity: number) => {
  // Rounding up counts the last, partial cell too: 1700 / 26 gives 66 lines, the last at 1480.
  // Both grids start at the same corner and 130 is five times 26, so each line of the wide grid
  // falls on one of the fine grid.
  const across = Array.from(
    { length: Math.ceil(width / step) },
    (_, i) => `M${left + i * step} ${top}V${top + height}`,
  );
  const down = Array.from({ length: Math.ceil(height / step) }, (_, i) => `M${left} ${top + i * step}H${left + width}`);
  return line([...across, ...down].join(''), '#5fc8e8', 1, `stroke-opacity="${opacity}"`);
};

export const drawingBoard = () =>
  svg(
    { width, height, view: [left, top, width, height] },
    roundGradient(
      'desk',
      [
        [0, '#1d5674'],
        [0.5, '#123450'],
        [1, '#0a1826'],
      ],
      'cx=".3" cy=".48" r=".8"',
    ) +
      path(`M${left} ${top}h${width}v${height}h${-width}Z`, 'url(#desk)') +
      gridLines(26, 0.06) +
      gridLines(130, 0.12),
  );

/** Solids in a picture whose middle is their place. */
const placed = ({ width, height }: { width: number; height: number }, solids: Solid[], y: number, place: PlaceLight) =>
  svg({ width, height }, halosOf(solids) + group(`translate(${width / 2} ${y})`, drawSolids(solids, { place })));

const buildStand = () =>
  placed(
    standBox,
    turn(
      [
        ...loft(steel, [0, 420, 200, 0, 0, 60], [-26, 460, 230, 0, 0, 66]),
        ...loft(steel, [6, 350, 150, 0, 0, 44], [0, 360, 160, 0, 0, 46]),
        ...loft(beam, [8, 300, 112, 0, 0, 34], [6, 300, 112, 0, 0, 34]),
      ],
      [16, 0, 0],
    ),
    56,
    onPaper,
  );

/**
 * The masts stand at -224 and 224, where `buildLift` has its side pieces; if one pair moves, the
 * other has to follow.
 */
const buildMasts = () =>
  placed(
    mastsBox,
    [-224, 224].flatMap((x) => [
      ...block(steel, x, 0, -10, 14, 500, 14, 2),
      ...Array.from({ length: 8 }, (_, i) => block(beam, x, 30 + i * 60, -2, 5, 16, 3)).flat(),
    ]),
    mastsBox.height - 4,
    onPaper,
  );

const buildLift = () =>
  placed(
    liftBox,
    turn(
      [
        ...block(steel, 0, 0, -30, 440, 8, 26),
        ...block(steel, 0, 0, 40, 440, 8, 22),
        ...[-224, 224].flatMap((x) => block(steel, x, -10, 0, 18, 26, 110, 3)),
        ...crew(-118, 40, 0, 150, 8),
        ...crew(126, 40, 3, -150, 8),
        ...crew(150, 42, 1, -100, 8),
        ...[-200, 200].flatMap((x) => block(glowLamp, x, 8, 40, 8, 10, 8)),
      ],
      [16, 0, 0],
    ),
    liftBox.height / 2 + 14,
    byWelders,
  );

/** Where two welders are at work. */
const weld = () => {
  const rays = (x: number) =>
    Array.from({ length: 11 }, (_, i) => {
      // Each ray turns 1.9 radians on from the last and reaches 4 further; the `i * 4` added to
      // `down` lets the later ones drop like sparks. The first ends 14 to the right of its start,
      // the last about 53 to the right and 41.5 below.
      const [right, down] = [Math.cos(i * 1.9) * (14 + i * 4), Math.sin(i * 1.9) * 10 + i * 4];
      return `M${x} 52l${short(right)} ${short(down)}`;
    }).join('');
  return svg(
    { width: 320, height: 120 },
    roundGradient('weld', [
      [0, '#ffffff', 0.95],
      [0.25, '#ffd88a', 0.7],
      [1, '#ff9a2e', 0],
    ]) +
      [82, 238].map((x) => `<circle cx="${x}" cy="52" r="44" fill="url(#weld)"/>`).join('') +
      line(rays(82) + rays(238), '#ffe9b0', 1.6),
  );
};

export const sevenDaysPieces = { buildStand, buildMasts, buildLift, weld };
