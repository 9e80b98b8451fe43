/*
 * Paints a battle ground as one SVG from the colours of a place. Spots are given in stage units
 * and turned into pixels by at and px, while stroke widths are plain pixels. deckPicture defines
 * the gradients first, then lays down the gap colour, plates, rings and markings, and last the
 * pools of light and a shade over the whole. The order matters, since a later layer covers or
 * tints what is below it.
 */
import { randomRow } from '../draw/random';
import { downGradient, line, path, roundGradient, short, svg } from '../draw/svg';
import type { Place } from './places';

/**
 * The ground of a battle, 28 wide and 20 deep in stage units, seen from above with its far edge on top. The middle of the
 * field lies 11 before that edge. All light on it is painted: a stage needs no lamps for it.
 */
const [width, depth, middle] = [28, 20, 11];
const unit = 2048 / width;
const whole = `M0 0H2048V${short(depth * unit)}H0Z`;

type Spot = readonly [x: number, z: number];
/**
 * Made a number again after rounding, so that callers can negate it or add to it.
 */
const px = (value: number) => Number(short(value * unit));
/** A place of the field in the picture. */
const at = ([x, z]: Spot): Spot => [px(x + width / 2), px(z + middle)];

const box = (spot: Spot, wide: number, deep: number, color: string, more = '') => {
  const [left, top] = at(spot);
  return path(`M${left} ${top}h${px(wide)}v${px(deep)}h${-px(wide)}z`, color, more);
};

function plates({ plates: tones, seam, gap }: Place): string {
  const random = randomRow(7);
  let out = '';
  for (let row = 0; row < depth / 2; row++) {
    // One column more than the width needs: odd rows start a unit further left, at -15, and would
    // otherwise end at 13.
    for (let column = 0; column <= width / 2; column++) {
      const [x, z] = [column * 2 - width / 2 - (row % 2), row * 2 - middle];
      const tone = tones[Math.floor(random() * tones.length)];
      // Inset by 0.03 on each side, so 0.06 of the gap colour below stays visible between
      // neighbours.
      out += box([x + 0.03, z + 0.03], 1.94, 1.94, tone);
      const [left, top] = at([x + 0.05, z + 0.05]);
      out += line(`M${left} ${top}h${px(1.9)}`, seam, 2, 'opacity=".5"');
      // The bounds add up: below 0.26 a short bar, then up to 0.44 five slots, up to 0.52 a faint
      // tint, else bare. A plate takes two numbers from the row in any case; one more draw would
      // change the plates after it.
      const kind = random();
      if (kind < 0.26) out += box([x + 0.26, z + 0.26], 0.72, 0.13, gap);
      else if (kind < 0.44)
        for (let slot = 0; slot < 5; slot++) out += box([x + 1 + slot * 0.18, z + 1.1], 0.1, 0.6, gap, 'opacity=".9"');
      else if (kind < 0.52) out += box([x + 0.3, z + 0.3], 1.4, 1.4, seam, 'opacity=".1"');
    }
  }
  return out;
}

const ring = (r: number, color: string, thick: number, more = '') => {
  const [x, y] = at([0, -2]);
  return `<circle cx="${x}" cy="${y}" r="${px(r)}" fill="none" stroke="${color}" stroke-width="${thick}" ${more}/>`;
};

/** Points towards the enemy. */
const chevron = (spot: Spot, side: 1 | -1, color: string, opacity: number) => {
  const [x, y] = at(spot);
  // Only x is mirrored by side: with -1 the tip lies 0.75 units to the left of the spot.
  const to = (dx: number) => short(x + dx * unit * side);
  const high = px(0.75);
  return path(
    `M${to(-0.2)} ${y - high}L${to(0.45)} ${y}L${to(-0.2)} ${y + high}H${to(0.1)}L${to(0.75)} ${y}L${to(0.1)} ${y - high}z`,
    color,
    `opacity="${short(opacity)}"`,
  );
};

const warnings = ({ warning }: Place) => {
  let d = '';
  for (let x = -width / 2; x < width / 2; x += 0.8) {
    // The middle is added back by at, so the stripes begin 0.25 units below the far edge.
    const [left, top] = at([x, 0.25 - middle]);
    d += `M${left} ${top}h${px(0.4)}l${-px(0.35)} ${px(0.55)}h${-px(0.4)}z`;
  }
  return path(d, warning, 'opacity=".85"');
};

const pool = (light: string, spot: Spot, rx: number, rz: number) => {
  const [x, y] = at(spot);
  return `<ellipse cx="${x}" cy="${y}" rx="${px(rx)}" ry="${px(rz)}" fill="url(#${light})"/>`;
};

/**
 * Definitions only; their ids must match the names given to pool and the url fills in deckPicture.
 */
const lights = ({ sun }: Place) =>
  roundGradient('own', [
    [0, '#4fd1e8', 0.34],
    [0.5, '#3aa9cf', 0.14],
    [1, '#2a86b0', 0],
  ]) +
  roundGradient('foe', [
    [0, '#ff8a4d', 0.36],
    [0.5, '#e8603a', 0.14],
    [1, '#c9502e', 0],
  ]) +
  roundGradient('mid', [
    [0, '#fff0d8', 0.34],
    [0.45, '#ffd9a8', 0.12],
    [1, '#ffd9a8', 0],
  ]) +
  roundGradient('burnt', [
    [0, '#05090e', 0.7],
    [0.6, '#05090e', 0.35],
    [1, '#05090e', 0],
  ]) +
  downGradient('edge', [0, sun, 0.5], [1, sun, 0]) +
  downGradient('near', [0, '#0b1624', 0.1], [0.45, '#0b1624', 0], [0.7, '#08111c', 0.25], [1, '#060c14', 0.92]);

export function deckPicture(place: Place): string {
  // Within this function the name is a colour and hides the imported line.
  const line = '#7fa6c0';
  return svg(
    { width: 2048, height: Math.round(depth * unit) },
    lights(place) +
      path(whole, place.gap) +
      plates(place) +
      ring(5.6, place.gap, 34) +
      ring(5.6, line, 5, 'opacity=".75"') +
      ring(5.2, '#4fd1e8', 5, 'opacity=".6" stroke-dasharray="120 46"') +
      ring(1.5, line, 8, 'opacity=".5"') +
      box([-0.03, -9], 0.06, 5.2, '#b9d2e2', 'opacity=".35"') +
      box([-0.03, 0.2], 0.06, 3.3, '#b9d2e2', 'opacity=".35"') +
      [0, 1, 2]
        .map((i) => {
          // The pairs stand 6.5, 7.6 and 8.7 from the middle and fade outwards: 0.5, 0.38, 0.26.
          const [x, opacity] = [6.5 + i * 1.1, 0.5 - i * 0.12];
          return chevron([-x, 3.1], 1, '#4fd1e8', opacity) + chevron([x, 3.1], -1, '#ff8a4d', opacity);
        })
        .join('') +
      warnings(place) +
      // The low sun lies on the far plates.
      box([-width / 2, -middle], width, 3.4, 'url(#edge)', 'opacity=".5"') +
      pool('burnt', [1.1, -3.4], 1.5, 1.1) +
      pool('burnt', [-1.3, 0.8], 1.1, 0.7) +
      pool('burnt', [5.6, 1.6], 1.3, 0.8) +
      pool('own', [-5.6, -1.6], 6.6, 5.6) +
      pool('foe', [5.6, -1.6], 6.6, 5.6) +
      pool('mid', [0, -3.4], 6, 5) +
      path(whole, 'url(#near)'),
  );
}
