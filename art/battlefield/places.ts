import type { Stop } from '../draw/svg';

/** Where battles are fought: the colours of a ground and of what lies beyond it. */
export interface Place {
  /** Plates of the deck, from the plainest to the brightest, and the gaps between them. */
  plates: readonly string[];
  gap: string;
  seam: string;
  /** Stripes along the far edge. */
  warning: string;
  /** The sky from the top of a window to the horizon, which lies at 0.45 of its height. */
  sky: readonly Stop[];
  /** The light that hangs over the horizon, and the haze that it colours. */
  sun: string;
  haze: string;
  skyline: 'city' | 'rocks' | 'peaks';
  /** What stands there: near, and how it looks from afar. */
  near: string;
  far: string;
  planet: readonly [x: number, y: number, r: number];
}

/** Evening over a launch deck, high above a city. */
const launchDeck: Place = {
  plates: ['#22384b', '#263f54', '#1f3345', '#2a465c'],
  gap: '#111d29',
  seam: '#5d84a0',
  warning: '#ffb52e',
  sky: [
    [0, '#081020'],
    [0.14, '#102543'],
    [0.3, '#2a5877'],
    [0.4, '#7d8f93'],
    [0.47, '#f0a566'],
    [0.55, '#ffd29a'],
  ],
  sun: '#ffc98a',
  haze: '#ffc890',
  skyline: 'city',
  near: '#0d1a29',
  far: '#4b7f9c',
  planet: [760, 120, 190],
};

/** Noon in a canyon where old machines were left. */
const boneyard: Place = {
  plates: ['#4a3d38', '#544640', '#423633', '#5c4c42'],
  gap: '#211a1a',
  seam: '#a58468',
  warning: '#e8603a',
  sky: [
    [0, '#1c2a44'],
    [0.16, '#3c5878'],
    [0.32, '#8a8a92'],
    [0.42, '#d9a27a'],
    [0.5, '#f6c795'],
    [0.56, '#ffe0b4'],
  ],
  sun: '#fff0cc',
  haze: '#f3bd8c',
  skyline: 'rocks',
  near: '#3a2424',
  far: '#b98468',
  planet: [320, 96, 120],
};

/** A landing field in the ice, under a green night. */
const iceField: Place = {
  plates: ['#2f4a5e', '#36566b', '#294255', '#456a80'],
  gap: '#142433',
  seam: '#a9d3e6',
  warning: '#4fd1e8',
  sky: [
    [0, '#050d1c'],
    [0.16, '#0b2238'],
    [0.3, '#12504f'],
    [0.4, '#2f8f7c'],
    [0.48, '#9fd8c4'],
    [0.56, '#def5ea'],
  ],
  sun: '#d4ffee',
  haze: '#b5e6da',
  skyline: 'peaks',
  near: '#12283a',
  far: '#7fb4c2',
  planet: [930, 110, 150],
};

const places: Record<string, Place> = { '007': launchDeck, '005': boneyard, '010': iceField };
const others = [boneyard, iceField, launchDeck];

/** The place of a battle map, named by the three digits at the end of its name. */
export function placeOf(name: string): Place {
  const number = /(\d{3})/.exec(name)?.[1] ?? '007';
  return places[number] ?? others[Number(number) % others.length];
}
