/*
 * Describes ten days by their colours, their sun and a state. The position in the list is the
 * level less one, and the postcards of the landmarks count the same way, so moving an entry
 * changes what they show. Builders look at the state and the lamps to choose shapes; the colours
 * go to the scenery and the stone.
 */
import { type Tones, tones } from '../draw/palette';

/** A place on one of its days: each level of a rift shows the same shore at another time. */
export interface Day {
  /**
   * The edge is the colour at the waterline, and it also tints the far hills, the waves and the
   * rims of solids.
   */
  sky: [top: string, middle: string, edge: string];
  hills: string;
  water: string;
  stone: Tones;
  /**
   * The shore draws y 370 higher, so a larger y is a lower sun: 262 ends up at -108. With a radius
   * of 58 it reaches below the waterline at -66, and the sea hides that part.
   */
  sun?: [x: number, y: number, r: number, color: string];
  /**
   * A new state needs an entry in the tables of the bridge and the lighthouse, whose types ask for
   * each one. Weather is optional.
   */
  state: 'bare' | 'begun' | 'built' | 'whole' | 'snow' | 'burning' | 'ruin' | 'green' | 'lost';
  /** Somebody works at night. */
  lamps?: true;
}

const pale: Tones = { dark: '#5d6f84', mid: '#aab9c8', light: '#f2f6fa' };

/** From the day before there was anything to the one that never was. */
export const days: Day[] = [
  {
    sky: ['#4a6078', '#9db2ba', '#f2e6cc'],
    hills: '#8499a2',
    water: '#6f8f9c',
    stone: pale,
    state: 'bare',
  },
  {
    sky: ['#46508a', '#b58a9c', '#ffd9ac'],
    hills: '#74688c',
    water: '#5c688f',
    stone: { dark: '#5f5a74', mid: '#a99ba8', light: '#ffe9d2' },
    sun: [-46, 236, 24, '#fff2d0'],
    state: 'begun',
  },
  {
    sky: ['#3f6f9a', '#7fb4cf', '#e8f0dc'],
    hills: '#4f7d92',
    water: '#2f7f9a',
    stone: pale,
    sun: [-40, 150, 26, '#fffbe8'],
    state: 'built',
  },
  {
    sky: ['#1c5f9e', '#3f9ad0', '#bfe8f5'],
    hills: '#3b7fa0',
    water: '#1f7fae',
    stone: { dark: '#7c90a6', mid: '#ced9e4', light: '#ffffff' },
    sun: [30, 130, 30, '#ffffff'],
    state: 'whole',
  },
  {
    sky: ['#6f8aa6', '#a9c0d2', '#eaf3f8'],
    hills: '#93abbf',
    water: '#7f9fb6',
    stone: { dark: '#4a5f78', mid: '#8199b0', light: '#c4d6e4' },
    state: 'snow',
  },
  {
    sky: ['#070d22', '#122a52', '#2f5f8a'],
    hills: '#0d1f3a',
    water: '#0d2a48',
    stone: { dark: '#0f1c30', mid: '#26405e', light: '#4f7596' },
    sun: [34, 150, 20, '#e8f6ff'],
    state: 'whole',
    lamps: true,
  },
  {
    sky: ['#3a1024', '#a83a24', '#ffb04a'],
    hills: '#5a1c24',
    water: '#7a2c24',
    stone: { dark: '#2a1420', mid: '#6a3834', light: '#d08a5e' },
    sun: [20, 262, 58, '#fff0c0'],
    state: 'burning',
  },
  {
    sky: ['#7a5f78', '#d09a8a', '#ffe2b0'],
    hills: '#9a7078',
    water: '#8a7f8a',
    stone: tones(24, 14, 50, 18),
    state: 'ruin',
  },
  {
    sky: ['#0f4a4a', '#3f9a7a', '#d8efa0'],
    hills: '#1f6a54',
    water: '#1f6f62',
    stone: tones(140, 12, 42, 18),
    sun: [-10, 180, 34, '#fbffd8'],
    state: 'green',
  },
  {
    sky: ['#12082a', '#3a1a6a', '#8a4ad0'],
    hills: '#1f0f40',
    water: '#1a0d38',
    stone: tones(262, 24, 40, 18),
    state: 'lost',
  },
];
