import { circle, downGradient, line, path, roundGradient, svg } from '../draw/svg';
import { personShapes } from '../people/person';
import { drawSolids, halosOf, type PlaceLight } from '../solids/render';
import { inPerspective, type Solid, turn } from '../solids/solid';
import { unitBuild } from '../units/build';
import { againstLight, standingSolids } from '../units/portrait';
import { embers, fade, rays, steam } from './light';

/** The light in which somebody arrives tells how rare they are. */
interface Dusk {
  /** From the top down to the horizon. */
  sky: readonly [string, string, string, string, string];
  haze: readonly [string, string, string];
  ring: string;
  /** The ground behind the horizon, from there to the viewer. */
  ground: readonly [string, string, string];
  light: PlaceLight;
  /** On what stands before the light. */
  edge: PlaceLight;
}

const dusks: Record<number, Dusk> = {
  4: {
    sky: ['#151225', '#5a1c28', '#d8541a', '#ffb648', '#ffcf6a'],
    haze: ['#ffd27a', '#f0741a', '#8a2a12'],
    ring: '#ffc858',
    ground: ['#ffe2a0', '#e8821e', '#6a1c14'],
    light: { rim: '#ffd98a', floor: '#d8601a' },
    edge: { rim: '#a8481a', floor: '#2a0c08' },
  },
  3: {
    sky: ['#10102a', '#33205c', '#7440ae', '#b48aec', '#d2b6ff'],
    haze: ['#d8bcff', '#8a50dc', '#3c1c70'],
    ring: '#c49aff',
    ground: ['#ecdcff', '#8e56d6', '#2c1650'],
    light: { rim: '#e2ccff', floor: '#7a48c0' },
    edge: { rim: '#6a3aa0', floor: '#180c2c' },
  },
  2: {
    sky: ['#0b1122', '#15324e', '#2b74ae', '#84c4f2', '#b2def8'],
    haze: ['#b4dcfa', '#3f90d4', '#164468'],
    ring: '#8accf8',
    ground: ['#dcf0ff', '#4a92cc', '#12304c'],
    light: { rim: '#c0e6ff', floor: '#3a7ab0' },
    edge: { rim: '#2c6a9c', floor: '#081420' },
  },
};
const duskOf = (tier: number) => dusks[Math.min(4, Math.max(2, tier))];

/** As wide as it is shown tells the client: it runs from side to side. */
export const sky = (tier: number) => {
  const [top, high, low, near, horizon] = duskOf(tier).sky;
  return svg(
    { width: 16, height: 480 },
    downGradient('s', [0, top], [0.12, top], [0.42, high], [0.66, low], [0.78, near], [0.88, horizon]) +
      path('M0 0H16V480H0Z', 'url(#s)'),
  );
};

/** The light around the disc, drawn small: there is nothing sharp in it. */
export const haze = (tier: number) => {
  const [near, middle, far] = duskOf(tier).haze;
  return svg(
    { width: 304, height: 224 },
    roundGradient('h', fade(0.3, near, 0.95, 0.6, middle, 0.45, 1, far, 0)) +
      '<ellipse cx="152" cy="112" rx="152" ry="112" fill="url(#h)"/>',
  );
};

/** The first light of the crate as it bursts, drawn small. */
export const blaze = (tier: number) => {
  const { sky: colours, ring } = duskOf(tier);
  const stops = fade(0, '#fffef8', 1, 0.24, '#fffaea', 1, 0.4, ring, 0.96, 0.64, colours[2], 0.85, 1, colours[1], 1);
  return svg(
    { width: 340, height: 192 },
    roundGradient('b', stops, 'cy=".46" r=".62"') + path('M0 0H340V192H0Z', 'url(#b)'),
  );
};

/** The open gate: a sun with its ring. */
export const sun = (tier: number) =>
  svg(
    { width: 592, height: 592, view: [-296, -296, 592, 592] },
    circle(0, 0, 296, duskOf(tier).ring, 'opacity=".6"') + circle(0, 0, 280, '#fff6e4'),
  );

const wreck = (x: number, y: number, scale: number, [body, edge]: readonly [string, string], light: string) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${path(body, '#12060a')}${line(edge, light, 3, 'opacity=".8"')}</g>`;
const slab = ['M-70 4L-96 -60L-50 -84L-14 2Z', 'M-96 -60L-50 -84L-14 2'] as const;
const sheet = ['M-90 0L-60 -34L40 -46L92 -12L60 6Z', 'M-60 -34L40 -46L92 -12'] as const;
const heap = ['M-110 0L-30 -22L80 -18L104 2Z', 'M-110 0L-30 -22L80 -18'] as const;

/** The floor on which the plates of the crate lie; 596 below the screen's upper edge it meets the sky. */
export const ground = (tier: number) => {
  const { ground: colours, ring } = duskOf(tier);
  const [horizon, near, low] = colours;
  return svg(
    { width: 1700, height: 280, view: [-210, 560, 1700, 280] },
    downGradient('g', [0, horizon], [0.06, near], [0.3, low], [0.62, '#0e0810']) +
      path('M-210 596H1490V840H-210Z', 'url(#g)') +
      roundGradient('m', fade(0, '#fffaf0', 1, 0.5, horizon, 0.6, 1, near, 0)) +
      '<ellipse cx="640" cy="604" rx="420" ry="44" fill="url(#m)"/>' +
      `<g fill="${horizon}" opacity=".6">${steam('far', 18, 18, [-60, 590, 1400, 18])}</g>` +
      wreck(250, 640, 0.9, slab, ring) +
      wreck(1040, 632, 0.8, sheet, ring) +
      path('M508 640L280 840H1000L780 640Z', '#14060a', 'opacity=".5"') +
      `<g fill="${horizon}" opacity=".42">${steam('mist', 20, 8, [-100, 676, 1480, 40])}</g>` +
      wreck(150, 724, 2, heap, ring) +
      wreck(1170, 730, 2.1, slab, ring),
  );
};

/** White beams, to be coloured. */
export const beams = (seed: number) =>
  svg(
    { width: 1200, height: 1200, view: [-1500, -1500, 3000, 3000] },
    rays(0, 0, fade(0.06, '#fff', 0.9, 0.4, '#fff', 0.55, 1, '#fff', 0), {
      count: 19 + seed * 3,
      seed: 4 + seed,
      reach: 1500,
      from: 60,
      width: 8,
    }),
  );

export const drifting = (seed: number) =>
  svg({ width: 1280, height: 720 }, path(embers(56, seed, [0, 0, 1280, 720], 3.2), '#fff'));

/** Cut as close as the solids allow, with 0, 0 between the feet in the middle of the lower edge but `below`. */
const below = 24;
function standing(solids: readonly Solid[], scale: number, place: PlaceLight): string {
  const corners = solids.flatMap((solid) => solid.corners);
  const half = Math.max(...corners.map(([x]) => Math.abs(x))) + 12;
  const top = Math.max(...corners.map(([, y]) => y)) + 16;
  return svg(
    {
      width: Math.round(2 * half * scale),
      height: Math.round((top + below) * scale),
      view: [-half, -top, 2 * half, top + below],
    },
    halosOf(solids) + drawSolids(solids, { place, grain: 0.8 }),
  );
}

const seen = (unit: string, tilt: number, eye: number) =>
  inPerspective(turn(standingSolids(unit), [tilt, 0, 0]), 1600, eye);

/** Nothing but an outline and its lamps. */
export const unitOutline = (unit: string) =>
  standing(againstLight(seen(unit, -8, 200), '#0c0408'), 0.82, duskOf(unitBuild(unit).rarity).edge);

/** In the light of the open gate. */
export const unitArrived = (unit: string) => standing(seen(unit, 0, 300), 0.94, duskOf(unitBuild(unit).rarity).light);

/** Glad to be there, unless the name tells another mood: 7007_blink. */
export const pilotArrived = (pilot: string) =>
  svg(
    { width: 600, height: 720, view: [-283, -160, 566, 680] },
    personShapes(pilot.includes('_') ? pilot : `${pilot}_glad`, { rim: '#ffb87a', floor: '#c0603a', hip: true }),
  );

/** The half in which the words stand. */
export const wordsSide = () =>
  svg(
    { width: 640, height: 8 },
    `<linearGradient id="w"><stop stop-color="#131224" stop-opacity="0"/><stop offset=".13" stop-color="#131224" stop-opacity=".88"/><stop offset="1" stop-color="#0b0d1a" stop-opacity=".97"/></linearGradient>${path('M0 0H640V8H0Z', 'url(#w)')}`,
  );

/** Takes whatever stands there into the dark. */
export const lowDark = () =>
  svg(
    { width: 8, height: 200 },
    downGradient('l', [0, '#100a10', 0], [1, '#0c0810', 0.97]) + path('M0 0H8V200H0Z', 'url(#l)'),
  );
