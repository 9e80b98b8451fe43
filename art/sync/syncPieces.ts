import type { Tones } from '../draw/palette';
import { colors, joints, tones } from '../draw/palette';
import { downGradient, path, rightGradient, roundGradient, svg } from '../draw/svg';
import { drawSolids, halosOf } from '../solids/render';
import { loft, move, type Paint, type Solid, turn } from '../solids/solid';

const steel: Tones = { dark: '#1c2b3b', mid: '#3c556d', light: '#7b98b3' };
const trim = tones(206, 62, 40, 13);
const lamp: Paint = { dark: '#1c8fae', mid: '#43d7f4', light: '#d2fbff', glow: true };
const ice: Paint = { dark: '#1595bd', mid: '#5fe0fa', light: '#f2feff' };
const place = { rim: '#9fe6ff', floor: '#2f9fc0' };
/** What stands low is drawn in the dark; all of this has lamps of its own. */
const lift = 400;
/** Seen a little from above. */
const drawn = (solids: Solid[]) => {
  const seen = move(turn(solids, [14, 0, 0]), [0, lift, 0]);
  return `<defs>${halosOf(seen)}</defs><g transform="translate(0 ${lift})">${drawSolids(seen, { place })}</g>`;
};

/** An eight-cornered plate: its foot, its height, how wide it is, and how much narrower above. */
const plate = (paint: Paint, y: number, tall: number, wide: number, rise = 0) =>
  loft(paint, [y + tall, wide - rise, wide - rise, 0, 0, (wide - rise) * 0.29], [y, wide, wide, 0, 0, wide * 0.29]);

// ---- the heart of the hall

/** A ring of plates about the y axis. */
function ring(radius: number, tall: number, thick: number, paint: (index: number) => Paint, count = 20): Solid[] {
  const long = 2 * radius * Math.tan(Math.PI / count) + 1;
  return Array.from({ length: count }, (_, index) =>
    turn(move(loft(paint(index), [tall / 2, long, thick], [-tall / 2, long, thick]), [0, 0, radius]), [
      0,
      (index * 360) / count,
      0,
    ]),
  ).flat();
}

/** The crystal that all units are tuned to, in its two rings. */
function core(): string {
  const crystal = [
    ...loft(ice, [112, 4, 4, 0, 0, 1], [44, 74, 74, 0, 0, 20], [6, 88, 88, 0, 0, 24], [-104, 4, 4, 0, 0, 1]),
  ];
  const outer = turn(
    ring(96, 12, 8, (index) => (index % 5 === 0 ? lamp : index % 5 === 1 ? trim : steel)),
    [24, 0, -16],
  );
  const inner = turn(
    ring(74, 8, 6, (index) => (index % 10 === 5 ? lamp : steel)),
    [-30, 0, 24],
  );
  const solids = [...crystal, ...outer, ...inner];
  return svg({ width: 400, height: 400, view: [-120, -120, 240, 240] }, drawn(solids));
}

/** Where the crystal floats: a socket in the floor, lit from within. */
function socket(): string {
  const solids = [
    ...plate(joints, 0, 10, 300, 8),
    ...plate(steel, 10, 12, 262, 14),
    ...plate(trim, 22, 8, 190, 10),
    ...plate(lamp, 30, 3, 128, 2),
  ];
  return svg({ width: 320, height: 130, view: [-160, -84, 320, 130] }, drawn(solids));
}

// ---- capsules

const [podWidth, podHeight] = [150, 236] as const;
const podView = [-75, -222, podWidth, podHeight] as const;
const foot = 30;
const lid = 176;

/** What stands behind the unit in a capsule. */
function pod(): string {
  const back = [...plate(joints, 0, 12, 138, 4), ...plate(steel, 12, 14, 126, 8), ...plate(lamp, 27, 2, 96)];
  return svg(
    { width: podWidth, height: podHeight, view: podView },
    downGradient('g', [0, '#4fd1e8', 0.05], [0.7, '#4fd1e8', 0.16], [1, '#8ff0ff', 0.5]) +
      drawn(back) +
      path(`M-52 ${-lid}H52V${-foot}Q0 ${-foot + 18} -52 ${-foot}Z`, 'url(#g)') +
      path(`M-52 ${-lid}H-46V${-foot + 3}L-52 ${-foot}ZM52 ${-lid}H46V${-foot + 3}L52 ${-foot}Z`, '#2b465c'),
  );
}

/** Its rim, glass and lid in front of the unit. */
function podFront(): string {
  const top = [
    ...plate(steel, lid, 12, 126, 4),
    ...plate(trim, lid + 12, 10, 112, 18),
    ...plate(lamp, lid + 22, 4, 40, 4),
  ];
  // Only its near half: the unit stands within.
  const rim = move(
    turn(
      ring(59, 20, 6, () => steel, 8),
      [0, 22.5, 0],
    ).filter(({ corners }) => corners[0][2] > 0),
    [0, 26, 0],
  );
  return svg(
    { width: podWidth, height: podHeight, view: podView },
    rightGradient('s', [0, '#ffffff', 0.2], [0.14, '#ffffff', 0.02], [0.8, '#ffffff', 0], [1, '#9fe6ff', 0.22]) +
      path(`M-52 ${-lid}H52V${-foot + 10}H-52Z`, 'url(#s)') +
      path(`M-34 ${-lid + 8}L-22 ${-lid + 8}L-34 ${-foot - 30}L-42 ${-foot - 30}Z`, '#ffffff', 'opacity=".12"') +
      drawn([...top, ...rim]),
  );
}

/** What the sync centre is built of. */
export const syncPieces: Record<string, () => string> = {
  core,
  socket,
  pod,
  podFront,
  /** A spark on its way to the crystal. */
  spark: () =>
    svg(
      { width: 32, height: 32 },
      roundGradient('k', [
        [0, '#ffffff'],
        [0.25, '#9ff0ff', 0.9],
        [1, colors.cyan, 0],
      ]) + path('M0 0H32V32H0Z', 'url(#k)'),
    ),
};
