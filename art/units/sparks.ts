import { ASSAULT, CONTROL, DEFENCE, MOBILITY, SUPPORT } from '../../content/cast';
import type { Sprite } from '../draw/atlas';
import { type Glow, sprites } from '../effects/sprites';

const renamed = (sprite: Sprite, name: string, detail = 0.5): Sprite => ({ ...sprite, name, detail });

/** Cracks, dust and a ring of light where the ground was struck; the ground is at 0. */
const quake = ({ color, bright }: Glow): Sprite => ({
  name: 'flare',
  box: [-130, -70, 130, 34],
  detail: 0.6,
  shapes:
    `<ellipse rx="126" ry="30" fill="${color}" opacity=".22"/><ellipse rx="120" ry="28" fill="none" stroke="${bright}" stroke-width="4"/>` +
    `<ellipse rx="84" ry="19" fill="none" stroke="${color}" stroke-width="5" opacity=".8"/>` +
    [-104, -66, -24, 18, 58, 98]
      .map(
        (x, i) =>
          `<path d="M${x - 9} 4L${x + (i - 2.5) * 9} ${-40 - ((i * 17) % 30)}L${x + 9} 6Z" fill="${i % 2 ? bright : color}" opacity=".8"/>`,
      )
      .join('') +
    '<ellipse rx="40" ry="10" fill="#fff" opacity=".8"/>',
});

/** What the weapon of each role leaves in the air. Bones place and turn it. */
const flares: Record<number, (glow: Glow) => Sprite> = {
  [ASSAULT]: (glow) => renamed(sprites.tracer(glow), 'flare', 0.7),
  [CONTROL]: (glow) => renamed(sprites.bolt(glow), 'flare', 0.7),
  [MOBILITY]: (glow) => renamed(sprites.crescent(glow), 'flare', 0.65),
  [DEFENCE]: quake,
  [SUPPORT]: (glow) => renamed(sprites.ring(glow), 'flare', 0.8),
};

/** What flashes up in a unit's own animations, in the colour of its reactor. Each is drawn towards +x. */
export const flashes = (glow: Glow, role: number): Sprite[] => {
  const { color, bright } = glow;
  return [
    flares[role](glow),
    renamed(sprites.star(glow), 'flash', 0.6),
    renamed(sprites.glow(), 'charge', 0.4),
    {
      name: 'guard',
      box: [-62, -142, 62, 142],
      detail: 0.5,
      shapes:
        `<path d="M-10 -138L44 -96L58 0L44 96L-10 138L18 92L28 0L18 -92Z" fill="${color}" opacity=".28" stroke="${bright}" stroke-width="2"/>` +
        `<path d="M18 -92L44 -96M28 0H58M18 92L44 96M24 -46L52 -48M24 46L52 48" stroke="${bright}" stroke-width="1.5" opacity=".8"/>`,
    },
    {
      name: 'jet',
      box: [-6, -14, 74, 14],
      detail: 0.6,
      shapes: `<path d="M-4 -12L24 -9L70 0L24 9L-4 12Z" fill="${color}" opacity=".55"/><path d="M-4 -6L18 -4L44 0L18 4L-4 6Z" fill="${bright}"/>`,
    },
  ];
};
