/*
 * Draws the wide backgrounds behind the small games, one function for each place. They share a
 * view box with 0, 0 in its middle, so circles and ellipses without a centre sit there by
 * themselves. Each paints from back to front: a full ground, the scenery, and last a shade that
 * darkens the edges. Scattered details come from `randomRow` with a fixed seed, so adding or
 * moving a call of `random` changes what is drawn after it.
 */
import { colors, mixColors } from '../draw/palette';
import { randomRow } from '../draw/random';
import { circle, downGradient, line, path, roundGradient, svg } from '../draw/svg';
import { stripes } from './gatePieces';

/** Past the 1280 x 720 of the screen on every side. */
const whole = { width: 1700, height: 960, view: [-850, -480, 1700, 960] } as const;
const all = 'M-850 -480H850V480H-850Z';

/**
 * `open` is the part of the radius that stays nearly clear, from 0 to 1; beyond it the dark grows
 * to .86 at the rim. A smaller value closes in sooner.
 */
const shade = (open: number) =>
  roundGradient('shade', [
    [0, '#05090e', 0],
    [open, '#05090e', 0.1],
    [1, '#05090e', 0.86],
  ]) + path(all, 'url(#shade)');

/** A room of archives around a lock: racks with lamps, and the round door behind it. */
function vault(): string {
  const random = randomRow(7);
  let racks = '';
  for (let i = 0; i < 14; i++) {
    // Fourteen racks, 112 wide with a gap of 10, run from -850 to 848 and so fill the width.
    const x = -850 + i * 122;
    racks += path(`M${x} -480H${x + 112}V480H${x}Z`, 'url(#rack)') + path(`M${x} -480H${x + 3}V480H${x}Z`, '#35546d');
    for (let y = -450; y < 450; y += 36) {
      racks += path(`M${x + 12} ${y}H${x + 100}V${y + 26}H${x + 12}Z`, '#0d1925');
      // From none to four lamps; the fourth ends at x + 66, well inside the shelf, which ends at x
      // + 100.
      const lamps = Math.floor(random() * 5);
      for (let lamp = 0; lamp < lamps; lamp++) {
        const color = random() < 0.7 ? colors.cyan : colors.amber;
        racks += path(
          `M${x + 20 + lamp * 13} ${y + 10}h7v5h-7Z`,
          color,
          `opacity="${(0.25 + random() * 0.6).toFixed(2)}"`,
        );
      }
    }
  }
  const bolts = Array.from({ length: 16 }, (_, i) => {
    const angle = (i / 16) * 2 * Math.PI;
    // A point on a circle of radius `r`, `turn` radians off the bolt's own angle. Bolt 0 becomes
    // M392 -20L440 -18L440 18L392 20Z: a block between the radii 392 and 440, a little narrower
    // outside.
    const at = (r: number, turn = 0) =>
      `${Math.round(Math.cos(angle + turn) * r)} ${Math.round(Math.sin(angle + turn) * r)}`;
    return `M${at(392, -0.05)}L${at(440, -0.04)}L${at(440, 0.04)}L${at(392, 0.05)}Z`;
  });
  return svg(
    whole,
    downGradient('rack', [0, '#0f1d2b'], [0.5, '#1b3144'], [1, '#0d1824']) +
      downGradient('door', [0, '#2b475e'], [0.5, '#17293a'], [1, '#223b50']) +
      path(all, '#0a131d') +
      racks +
      `<circle r="452" fill="#0a131d"/><circle r="440" fill="url(#door)"/><circle r="392" fill="#0f1c29" stroke="#4f7690" stroke-width="2"/>` +
      path(bolts.join(''), '#35546d') +
      `<circle r="372" fill="none" stroke="${colors.cyan}" stroke-opacity=".35" stroke-width="3" stroke-dasharray="90 26"/>` +
      line('M-340 0H340M0 -340V340M-240 -240L240 240M-240 240L240 -240', '#1c3143', 10) +
      shade(0.5),
  );
}

/** Layers of rock and an old pipe or two: what lies above a secret passage. */
function tunnel(): string {
  const random = randomRow(23);
  // Each layer reaches from its ragged edge down to the bottom, and the next one covers all but a
  // strip of it. The order therefore has to stay from top to bottom.
  const layers = Array.from({ length: 9 }, (_, i) => {
    const y = -480 + i * 116;
    const edge = Array.from({ length: 18 }, (_, x) => `L${-850 + x * 100} ${Math.round(y + random() * 46)}`).join('');
    return path(`M-850 480${edge}L850 480Z`, mixColors('#23384a', '#1c1512', i / 9));
  });
  const stones = Array.from({ length: 60 }, () => {
    const [x, y, r] = [-850 + random() * 1700, -440 + random() * 900, 8 + random() * 26].map(Math.round);
    return path(
      `M${x - r} ${y}L${x - 4} ${y - r * 0.7}L${x + r} ${y - 3}L${x + r * 0.5} ${y + r * 0.6}Z`,
      '#4a6175',
      'opacity=".22"',
    );
  });
  // The joints are 36 high on a pipe of 26, so they stand out by 5 above and below.
  const pipe = (y: number) =>
    path(`M-850 ${y}H850V${y + 26}H-850Z`, 'url(#pipe)') +
    Array.from({ length: 9 }, (_, i) => path(`M${-800 + i * 200} ${y - 5}h16v36h-16Z`, '#4b677e')).join('');
  return svg(
    whole,
    downGradient('pipe', [0, '#5c7d96'], [0.4, '#2b4558'], [1, '#14232f']) +
      path(all, '#16222f') +
      layers.join('') +
      stones.join('') +
      pipe(-268) +
      pipe(300) +
      shade(0.45),
  );
}

/** A tear in space, and the light that turns about it. */
function rift(): string {
  const random = randomRow(41);
  const specks = Array.from({ length: 220 }, () => {
    const [x, y] = [-850 + random() * 1700, -480 + random() * 960];
    return circle(x, y, 0.6 + random() * 1.6, '#cfe9f5', `opacity="${(0.2 + random() * 0.7).toFixed(2)}"`);
  });
  // The ellipses grow evenly, from 120 x 60 to 970 x 660, so the outer ones run off the picture.
  // Tilt, dashes and strength vary by chance, and the three inks take turns.
  const arcs = Array.from({ length: 26 }, (_, i) => {
    const [rx, ry, turn] = [120 + i * 34, 60 + i * 24, -24 + random() * 14];
    const ink = ['#4fd1e8', '#7c6cf0', '#b78cf5'][i % 3];
    const dash = `${Math.round(90 + random() * 380)} ${Math.round(60 + random() * 300)}`;
    return `<ellipse rx="${rx}" ry="${ry}" transform="rotate(${turn.toFixed(1)})" fill="none" stroke="${ink}" stroke-width="${(1 + random() * 5).toFixed(1)}" stroke-opacity="${(0.1 + random() * 0.3).toFixed(2)}" stroke-dasharray="${dash}"/>`;
  });
  return svg(
    whole,
    roundGradient('rift', [
      [0, '#e9fbff', 0.95],
      [0.12, '#8fd8f5', 0.6],
      [0.4, '#5a4fc0', 0.3],
      [1, '#141a3a', 0],
    ]) +
      path(all, '#0b1024') +
      specks.join('') +
      '<ellipse rx="820" ry="470" fill="url(#rift)"/>' +
      arcs.join('') +
      shade(0.55),
  );
}

/** The way into something that is none of your business. */
function gate(): string {
  const wall = Array.from({ length: 11 }, (_, i) => {
    const x = -850 + i * 160;
    return (
      path(`M${x} -480H${x + 152}V260H${x}Z`, i % 2 ? '#1b3144' : '#20394f') +
      path(`M${x} -480H${x + 4}V260H${x}Z`, '#3d607b')
    );
  });
  // A slat is 38 high and the step 43, which leaves a dark gap of 5. The last one ends at 261,
  // just inside the opening, which ends at 262.
  const slats = Array.from({ length: 12 }, (_, i) =>
    path(`M-60 ${-250 + i * 43}H520V${-212 + i * 43}H-60Z`, i % 2 ? '#2b3f50' : '#324a5e'),
  );
  // Order matters here: the lintel covers the top of the first slat, the floor hides the foot of
  // the wall, and the cone of light falls over all of them before the shade.
  return svg(
    whole,
    downGradient('floor', [0, '#2a3a47'], [1, '#0b131d']) +
      downGradient('cone', [0, '#fff1c4', 0.5], [1, '#ffd98a', 0]) +
      path(all, '#0a131d') +
      wall.join('') +
      path('M-100 -300H560V262H-100Z', '#14232f') +
      slats.join('') +
      path('M-100 -300H560V-262H-100Z', '#14202c') +
      stripes(-100, -296, 660, 30) +
      path('M-850 260H850V480H-850Z', 'url(#floor)') +
      path('M-850 258H850V264H-850Z', '#4f7690') +
      path('M170 -420H290L520 260H-60Z', 'url(#cone)') +
      path('M160 -440H300L286 -412H174Z', '#5c7d96') +
      shade(0.6),
  );
}

/**
 * `gamePicture` falls back to `lock` for a place it doesn't find, so that key has to stay.
 */
export const gamePlaces: Record<string, () => string> = { lock: vault, tunnel, rift, gate };
