import type { Sprite } from '../draw/atlas';

/** What flashes up in a unit's own animations, in the colour of its reactor. Each is drawn towards +x. */
export const flashes = (color: string, bright: string): Sprite[] => [
  {
    name: 'flash',
    box: [-14, -24, 70, 24],
    shapes:
      `<path d="M-12 0L8 -20L20 -7L66 0L20 7L8 20Z" fill="${color}" opacity=".75"/>` +
      `<path d="M-6 0L8 -11L18 -4L48 0L18 4L8 11Z" fill="${bright}"/><circle cx="8" r="6" fill="#fff"/>`,
  },
  {
    name: 'slash',
    box: [-60, -100, 66, 100],
    shapes:
      `<path d="M-56 -96C30 -84 62 -30 62 14C62 52 34 84 -18 96C18 66 30 38 28 8C24 -34 -4 -70 -56 -96Z" fill="${color}" opacity=".7"/>` +
      `<path d="M-30 -88C30 -68 54 -26 55 12C55 44 36 70 4 86C30 60 42 36 40 8C36 -30 10 -64 -30 -88Z" fill="${bright}"/>`,
  },
  {
    name: 'charge',
    box: [-44, -44, 44, 44],
    shapes:
      `<circle r="40" fill="${color}" opacity=".16"/><circle r="26" fill="${color}" opacity=".3"/><circle r="14" fill="${bright}" opacity=".8"/>` +
      `<path d="M0 -42L4 -4L42 0L4 4L0 42L-4 4L-42 0L-4 -4Z" fill="#fff" opacity=".8"/>`,
  },
  {
    name: 'guard',
    box: [-62, -142, 62, 142],
    shapes:
      `<path d="M-10 -138L44 -96L58 0L44 96L-10 138L18 92L28 0L18 -92Z" fill="${color}" opacity=".28" stroke="${bright}" stroke-width="2"/>` +
      `<path d="M18 -92L44 -96M28 0H58M18 92L44 96M24 -46L52 -48M24 46L52 48" stroke="${bright}" stroke-width="1.5" opacity=".8"/>`,
  },
  {
    name: 'jet',
    box: [-6, -14, 74, 14],
    shapes: `<path d="M-4 -12L24 -9L70 0L24 9L-4 12Z" fill="${color}" opacity=".55"/><path d="M-4 -6L18 -4L44 0L18 4L-4 6Z" fill="${bright}"/>`,
  },
];
