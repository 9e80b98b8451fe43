/*
 * Paints a landmark's whole scene for one day, from back to front: sky, sun, two rows of hills,
 * sea, waves, ropes, the solids and at last the weather. The day gives the colours, and the
 * landmark builds its solids from the same day. The order matters, since the sea covers the foot
 * of the hills and of a low sun, and the solids cover the ends of the ropes.
 */
import { noise } from '../draw/noise';
import { mixColors } from '../draw/palette';
import { circle, downGradient, line, path, short } from '../draw/svg';
import { embers, fade, glow, steam } from '../draws/light';
import { drawSolids, halosOf } from '../solids/render';
import { turn } from '../solids/solid';
import type { Day } from './days';
import type { Landmark } from './landmarks';

/**
 * One noise serves each view, so a spot on the panorama has the same height whichever day asks for
 * it.
 */
const ridge = noise(21);
/** Where the water begins. */
const edge = -66;
/** The sky of the highest screens. */
const zenith = -720;

/** Hills go on from one day to the next: `from` is where on the panorama this one lies. */
function hills(from: number, high: number, rough: number, seed: number): string {
  const tops = Array.from({ length: 15 }, (_, i) => {
    // Fifteen points, 30 apart, reach from -210 to 210. Dividing by the roughness stretches the
    // hills: a larger one makes them longer and calmer.
    const x = -210 + i * 30;
    return `${x} ${short(edge - high * ridge((from + x) / rough, seed))}`;
  });
  return `M-210 ${edge}L${tops.join('L')}L210 ${edge}Z`;
}

/**
 * A state without an entry has no weather.
 */
const weather: Partial<Record<Day['state'], () => string>> = {
  snow: () => path(embers(90, 4, [-180, -380, 360, 520], 3.4), '#ffffff', 'opacity=".9"'),
  burning: () => path(embers(70, 8, [-180, -300, 360, 330], 3), '#ffd98a'),
  lost: () => path(embers(80, 6, [-180, -380, 360, 520], 3), '#e0c8ff'),
};

/** A landmark on one of its days, its foot at 0, 0; `id` tells its gradients from others in the same picture. */
export function shore(day: Day, { solids: build, ropes }: Landmark, id: string, from: number): string {
  const { sky, water, stone, sun, state } = day;
  // First turned about the upright axis, then tipped towards the viewer; the other way round the
  // landmark would lean.
  const solids = turn(turn(build(day), [0, -13, 0]), [11, 0, 0]);
  // The zeros only satisfy the types, as a day without a sun skips the part that uses them.
  const [x = 0, y = 0, r = 0, color = ''] = sun ?? [];
  return (
    downGradient(`${id}sky`, [0, sky[0]], [0.55, sky[1]], [1, sky[2]]) +
    path(`M-230 ${zenith}H230V-399H-230Z`, sky[0]) +
    path(`M-230 -400H230V${edge}H-230Z`, `url(#${id}sky)`) +
    (sun
      ? glow(`${id}sun`, x, y - 370, r * 4, r * 4, fade(0, color, 0.7, 0.4, color, 0.2, 1, color, 0)) +
        circle(x, y - 370, r, color)
      : '') +
    path(hills(from, 120, 160, 3), mixColors(day.hills, sky[2], 0.42)) +
    path(hills(from, 70, 90, 8), day.hills) +
    downGradient(`${id}sea`, [0, mixColors(water, sky[2], 0.55)], [0.3, water], [1, mixColors(water, '#050a14', 0.6)]) +
    path(`M-230 ${edge}H230V240H-230Z`, `url(#${id}sea)`) +
    [8, 22, 44, 74, 110]
      .map((down, i) => {
        // The remainder spreads the waves and shifts them with the panorama. With `from` at 400
        // they start at -180, -90, 0, -110 and -20, growing longer and fainter towards the front.
        const wave = `M${-180 + ((from * 7 + i * 90) % 200)} ${edge + down}h${60 + i * 22}l-8 ${2 + i * 0.6}h${-50 - i * 20}z`;
        return path(wave, sky[2], `opacity="${short(0.34 - i * 0.04)}"`);
      })
      .join('') +
    line(ropes?.(day) ?? '', stone.light, 1.6, 'opacity=".8"') +
    halosOf(solids) +
    drawSolids(solids, { place: { rim: sky[2], floor: water }, grain: 0.5 }) +
    (weather[state]?.() ?? '') +
    (state === 'burning' ? `<g fill="#2a1018" opacity=".5">${steam(`${id}smoke`, 7, 5, [20, -330, 120, 190])}</g>` : '')
  );
}
