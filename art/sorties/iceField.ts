/*
 * Draws an ice field with a broken hole in it, and apart from that one giant figure in a cold and
 * a hot paint. The landscape is stacked from the sky forward: hills, ice, open water with plates,
 * then the ships above it. Both giants come from the same solids and the same view, and differ
 * only in paint and surrounding light.
 */
import { mixColors } from '../draw/palette';
import { randomRow } from '../draw/random';
import { circle, downGradient, path, short, svg } from '../draw/svg';
import { band, haze, motes, room } from '../places/hall';
import { shipShapes } from '../ships/ship';
import { drawSolids, halosOf } from '../solids/render';
import type { Paint } from '../solids/solid';
import { standingSolids } from '../units/portrait';

/** Where the mobile fortress has walked, the ice is open. */

const [x, y] = [420, 690];

function floes(): string {
  const random = randomRow(14);
  // An uneven ellipse whose radius varies between 0.92 and 1.07 of `size`. The unevenness depends
  // on the corner number alone (corner 1: 0.92 + 7 / 60), so the three holes drawn below have the
  // same jags and lie inside each other as rims.
  const hole = (size: number) => {
    const corners = Array.from({ length: 24 }, (_, i) => {
      const [angle, r] = [(i / 24) * Math.PI * 2, size * (0.92 + ((i * 37) % 10) / 60)];
      return `${short(x + Math.cos(angle) * 330 * r)} ${short(y + Math.sin(angle) * 74 * r)}`;
    });
    return `M${corners.join('L')}Z`;
  };
  const plates = Array.from({ length: 26 }, () => {
    // Angle, distance and size are drawn from the row in this order for one plate after another;
    // one more draw in between would change all plates after it.
    const [angle, r] = [random() * Math.PI * 2, 0.35 + random() * 0.6];
    const [px, py, s] = [x + Math.cos(angle) * 320 * r, y + Math.sin(angle) * 66 * r, 12 + random() * 26];
    // The steps are relative and scale with `s`. The same shape is drawn twice, the dark one 5
    // lower, which gives the plate its thickness.
    const shape = `M${short(px - s)} ${short(py)}l${short(s * 0.7)} ${short(-s * 0.3)} ${short(s)} ${short(s * 0.08)} ${short(s * 0.4)} ${short(s * 0.24)} ${short(-s * 0.9)} ${short(s * 0.26)}z`;
    return path(shape, '#6f97ae', 'transform="translate(0 5)"') + path(shape, '#f4fbfc');
  });
  return path(hole(1.06), '#f8fdfd') + path(hole(1), '#8ab0c4') + path(hole(0.97), '#123048') + plates.join('');
}

/**
 * The shift stands before the scale, so `left` and `top` are units of the picture and are not
 * shrunk with the ship.
 */
const ship = (name: string, left: number, top: number, size: number, turned: number) =>
  `<g transform="translate(${left} ${top}) scale(${size})">${shipShapes(name, [8, turned, 0], 8)}</g>`;

export const iceField = () =>
  room(
    `<defs>${downGradient('air', [0, '#4f7f9e'], [0.45, '#a9cbdb'], [0.66, '#f4f1e4'])}${downGradient('ice', [0, '#e8f2f4'], [0.5, '#8fb2c4'], [1, '#3a5c74'])}</defs>` +
      band(-130, 850, 'url(#air)') +
      haze(150, 420, 560, '#fffdf0', 0.9) +
      circle(150, 396, 46, '#ffffff') +
      path('M-230 470L40 440L130 452L300 410L420 446L610 420L760 452L940 414L1120 448L1510 420V560H-230Z', '#9dbccb') +
      path('M-230 500L120 478L360 496L620 472L900 498L1180 476L1510 492V560H-230Z', '#c4dae2') +
      band(514, 850, 'url(#ice)') +
      floes() +
      ship('1', 196, 112, 0.08, 40) +
      ship('3', 700, 236, 0.06, -34) +
      ship('2', 676, 114, 0.08, -34) +
      motes(150, '#ffffff', 3, 1),
  );

/**
 * The result carries no `glow`, which is why `giant` passes shining solids by and leaves them
 * their own paint.
 */
const heated = (paint: Paint): Paint => ({
  dark: mixColors(paint.dark, '#8a1c10', 0.85),
  mid: mixColors(paint.mid, '#f0561c', 0.84),
  light: mixColors(paint.light, '#ffe48a', 0.86),
});
const frozen = (paint: Paint): Paint => ({
  dark: mixColors(paint.dark, '#141c2c', 0.8),
  mid: mixColors(paint.mid, '#34445c', 0.8),
  light: mixColors(paint.light, '#8aa4c0', 0.74),
});

/** The same figure in two paints: what the damage of the day has passed is hot. */
function giant(isHot: boolean): string {
  const paint = isHot ? heated : frozen;
  const solids = standingSolids('20511').map((solid) =>
    solid.paint.glow ? solid : { ...solid, paint: paint(solid.paint) },
  );
  const place = isHot ? { rim: '#ffe0a0', floor: '#ff8a3a' } : { rim: '#ffffff', floor: '#5a7a9a' };
  // Size and view don't depend on `isHot`, so the two pictures match point for point and can be
  // laid over each other.
  return svg(
    { width: 784, height: 668, view: [-360, -612, 740, 630] },
    `<defs>${halosOf(solids)}</defs>${drawSolids(solids, { place, edge: 0.3 })}`,
  );
}

export const giants = { giantCold: () => giant(false), giantHot: () => giant(true) };
