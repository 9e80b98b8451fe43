/*
 * Draws the furnace hall as SVG markup, from the far wall to the sparks in front. Nearly
 * everything round is made by ring, which lays flat pieces in a circle and asks a paint function
 * for the colour of each. The same angle thus places a piece and lights it. What is added later
 * covers what came before, so the order of the strings is the depth of the room. worm uses the
 * gradient 'throat', which furnace defines.
 */
import { mixColors } from '../draw/palette';
import { circle, line, path, roundGradient } from '../draw/svg';
import { band, hall, haze, motes, pillar, pillars } from './hall';

const [cx, cy] = [640, 262];
/**
 * Angles are radians; 0 points right and they grow clockwise, because y runs down. A negative sine
 * is therefore the upper side.
 */
const around = (x: number, y: number, a: number, r: number) =>
  `${(x + Math.cos(a) * r).toFixed(1)} ${(y + Math.sin(a) * r).toFixed(1)}`;

/** A ring of flat pieces; each takes its colour from the way it looks. */
const ring = (
  x: number,
  y: number,
  inner: number,
  outer: number,
  count: number,
  paint: (a: number, i: number) => string,
) =>
  Array.from({ length: count }, (_, i) => {
    // Each piece reaches 0.006 into the next, so no hairline shows between them.
    const [a, b] = [(i / count) * 6.2832, ((i + 1) / count) * 6.2832 + 0.006];
    const d = `M${around(x, y, a, inner)}L${around(x, y, a, outer)}L${around(x, y, b, outer)}L${around(x, y, b, inner)}Z`;
    return path(d, paint(a, i));
  }).join('');

/** It comes out of the fire: ring before ring, dark against the light, and a burning throat. */
function worm(): string {
  // The upper side takes the glow: at near 1 the share of the bright colour runs from 0.06 to
  // 0.56.
  const hide = (near: number) => (a: number, i: number) =>
    mixColors(i % 2 ? '#2c1512' : '#3a1c16', '#c4562a', Math.max(0, -Math.sin(a + 0.5)) * 0.5 * near + 0.06);
  const neck = Array.from({ length: 6 }, (_, i) => {
    // From 514, 428 with radius 84 the rings climb to about 630, 268 with 115, each covering part
    // of the one before.
    const [x, y, r] = [514 + i * 25 + Math.sin(i * 0.8) * 12, 428 - i * 32, 84 + i * 7 - (i % 2) * 4];
    return (
      ring(x, y, 0, r, 14, hide(0.8)) +
      ring(x, y, r - 11, r, 14, (a) => mixColors('#5a2416', '#ffb860', Math.max(0, Math.cos(a + 0.7)) * 0.8)) +
      ring(x + 5, y - 7, 0, r - 13, 14, () => '#1c0d0c')
    );
  });
  const [x, y] = [668, 236];
  const fangs = Array.from({ length: 8 }, (_, i) => {
    const a = (i / 8) * 6.2832 + 0.2;
    // Odd fangs reach further in, to 32 from the middle instead of 44.
    const tip = around(x, y, a + 0.3, 44 - (i % 2) * 12);
    const [near, middle, far] = [a - 0.36, a - 0.02, a + 0.3].map((at, k) => around(x, y, at, k === 1 ? 108 : 100));
    return path(`M${near}L${middle}L${tip}Z`, '#7a4630') + path(`M${middle}L${far}L${tip}Z`, '#e0a774');
  });
  const eyes = [-2.3, -1.95, -1.2, -0.85].map((a) => {
    const [ex, ey] = [x + Math.cos(a) * 115, y + Math.sin(a) * 115];
    // 57.3 turns radians into degrees; the 90 lays the eye along the ring instead of pointing
    // outwards.
    const turn = `transform="rotate(${(a * 57.3 + 90).toFixed(0)} ${ex.toFixed(1)} ${ey.toFixed(1)})"`;
    return path(`M${(ex - 10).toFixed(1)} ${ey.toFixed(1)}l10 -6l10 6l-10 6Z`, '#fff0b0', turn);
  });
  return (
    neck.join('') +
    ring(x, y, 0, 132, 16, hide(1)) +
    ring(x, y, 124, 134, 16, (a) => mixColors('#6a2c1a', '#ffd08a', Math.max(0, -Math.sin(a - 0.4)))) +
    circle(x, y, 92, 'url(#throat)') +
    fangs.join('') +
    eyes.join('')
  );
}

const chain = (x: number, long: number) => {
  const hook = `M${x} ${long}v14l-14 12 6 18h16l8 -12`;
  return (
    line(`M${x} -130V${long}`, '#1a2837', 9, 'stroke-dasharray="13 5"') +
    line(`M${x} -130V${long}`, '#c87a3a', 2.5, 'stroke-dasharray="13 5"') +
    line(hook, '#1a2837', 8) +
    line(hook, '#c87a3a', 2.5)
  );
};

/** The furnace hall: cold steel round a mouth of fire, and perhaps what lives in it. */
export function furnace(isAwake: boolean): string {
  // At the top the share is 0.9, at the bottom 0.1; even pieces get 0.72 of that, so the plates
  // stand apart.
  const lid = (low: string, high: string) => (a: number, i: number) =>
    mixColors(low, high, (0.5 - Math.sin(a) * 0.4) * (i % 2 ? 1 : 0.72));
  // The worm comes after the haze and before the near pillars, so it stands out of the glow but
  // stays inside the hall.
  return (
    `<defs>${
      roundGradient('heat', [
        [0, '#fff2c0'],
        [0.35, '#ffc04a'],
        [0.72, '#f06a1e'],
        [1, '#7a2410'],
      ]) +
      roundGradient('throat', [
        [0, '#fff6c8'],
        [0.5, '#ffa02e'],
        [1, '#8a1c0c'],
      ])
    }</defs>` +
    hall(['#0a1420', '#1b3044'], ['#8a4a24', '#38302f']) +
    band(34, 60, '#15273a') +
    band(150, 166, '#15273a') +
    pillar(300, 60, '#8a4a26', 0.2) +
    pillar(920, 60, '#8a4a26', 0.2) +
    ring(cx, cy, 196, 258, 32, lid('#14202c', '#4b6479')) +
    ring(cx, cy, 196, 214, 64, lid('#7a3416', '#ffb45a')) +
    ring(cx, cy, 236, 246, 16, (_a, i) => (i % 2 ? '#0c151f' : '#7fa0b6')) +
    circle(cx, cy, 198, 'url(#heat)') +
    path('M330 470H950L1100 600H180Z', '#ff9a3a', 'opacity=".26"') +
    chain(398, 96) +
    chain(884, 190) +
    haze(cx, cy, 700, '#ff8a34', 0.44) +
    (isAwake ? worm() : '') +
    pillars('#c8703a') +
    motes(80, '#ffd27a')
  );
}
