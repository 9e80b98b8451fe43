import type { Thing } from './strewn';

/** What a chapter's land is made of, what flows through it and what stands about. */
export interface Scene {
  low: string;
  high: string;
  /** The ground near the stream. */
  shore: string;
  /** How high hills rise, 1 is mountains. */
  relief: number;
  /** Steps that the hills are cut into, 0 for none. */
  terraces?: number;
  /** From the bank to the middle. */
  stream: readonly [string, string, string, string];
  /** Of the stream, 1 is a river. */
  width: number;
  /** What drifts on it. */
  crust: string;
  /** Where it flows, as shares of the height: each is an arm of its own. */
  courses: ((x: number) => number)[];
  /** Stands about in groups, the more the thicker; 1 leaves no gaps. */
  strewn: { thing: Thing; thick: number }[];
}

export const scenes: Record<string, Scene> = {
  // The station's own rock: cooling water between cold ridges, and masts that listen.
  story_0: {
    low: '#0f1f2e',
    high: '#2c546b',
    shore: '#1f7f94',
    relief: 1,
    stream: ['#0c2433', '#146a80', '#2fb4cc', '#9df0fa'],
    width: 1,
    crust: '#11455a',
    courses: [(x) => 0.56 + Math.sin(x / 290 + 2.4) * 0.1 + Math.sin(x / 110) * 0.02],
    strewn: [{ thing: 'mast', thick: 0.12 }],
  },
  // The docks: violet dusk, the last light on two canals, and freight on the quays between them.
  story_1: {
    low: '#1a1730',
    high: '#544a78',
    shore: '#8f7a4a',
    relief: 0.5,
    terraces: 4,
    stream: ['#2a2030', '#7a6238', '#c9a458', '#ffe9b0'],
    width: 0.8,
    crust: '#5a4530',
    courses: [
      (x) => 0.3 + Math.sin(x / 340) * 0.1 + Math.sin(x / 130 + 1) * 0.02,
      (x) => 0.8 + Math.sin(x / 260 + 2) * 0.06,
    ],
    strewn: [{ thing: 'crate', thick: 0.34 }],
  },
  // The night side of a furnace world: a river of melt, and vents that breathe.
  story_2: {
    low: '#0f1d2b',
    high: '#31566e',
    shore: '#b0431f',
    relief: 1,
    stream: ['#35140f', '#b03c16', '#f0772a', '#ffb550'],
    width: 1.25,
    crust: '#7a2a14',
    courses: [(x) => 0.45 + Math.sin(x / 213 + 0.9) * 0.1 + Math.sin(x / 96) * 0.02],
    strewn: [{ thing: 'vent', thick: 0.16 }],
  },
  // The garden in the middle of the station: woods, beds and clear water that parts and meets again.
  story_3: {
    low: '#12332a',
    high: '#6f9a52',
    shore: '#a9b860',
    relief: 0.42,
    stream: ['#17424a', '#237f86', '#4fc4bd', '#d2fbe8'],
    width: 0.7,
    crust: '#bfe08a',
    courses: [
      (x) => 0.5 + Math.sin(x / 300) * 0.16 + Math.sin(x / 120) * 0.02,
      (x) => 0.3 + Math.sin(x / 430 + 2.2) * 0.24 + Math.sin(x / 90) * 0.015,
    ],
    strewn: [
      { thing: 'bush', thick: 0.32 },
      { thing: 'tree', thick: 0.6 },
    ],
  },
  // What the Landlord has let: black blocks, floor above floor, and streets whose every lamp is charged for.
  story_4: {
    low: '#17141d',
    high: '#4a3f4c',
    shore: '#3b2c2a',
    relief: 0.5,
    terraces: 3,
    stream: ['#0f0d14', '#241f2b', '#37303d', '#ff8f3f'],
    width: 0.75,
    crust: '#ffe2a0',
    courses: [
      (x) => 0.2 + Math.sin(x / 420) * 0.03,
      (x) => 0.55 + Math.sin(x / 380 + 1) * 0.05,
      (x) => 0.9 + Math.sin(x / 400 + 2) * 0.03,
    ],
    strewn: [{ thing: 'house', thick: 0.6 }],
  },
};
