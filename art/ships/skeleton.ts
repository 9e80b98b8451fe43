/*
 * Makes the skeleton of a mother ship: the drawn ship and two lights are packed into one atlas,
 * hung on a few bones and moved by keyed animations. The name decides tech and side through
 * shipKind; the side picks the glow colours, and the tech picks between a broadside and a light
 * sent to the own side. Picture and data have to be used together, since the attachments are
 * regions of that picture.
 */
import type { AnimationData, PairKey, SkeletonData } from '../../src/engine/skeleton/SkeletonData';
import { packAtlas, type Sprite } from '../draw/atlas';
import { events, fade } from '../draw/keys';
import { group } from '../draw/svg';
import { type Glow, glowDefs, sprites } from '../effects/sprites';
import { shipKind, shipShapes } from './ship';

const ownGlow: Glow = { color: '#2f9be8', bright: '#b8ecff' };
const hostileGlow: Glow = { color: '#ff6a2e', bright: '#ffe0a8' };

/**
 * Starts and ends at rest on (0, 0), so a repeated animation does not jump. Without keys of its
 * own it gets one at half time, for a length of 3 at 1.5 with y 7. Given keys replace that one and
 * must lie in order between 0 and the length.
 */
const floating = (length: number, more: PairKey[] = []): PairKey[] => [
  [0, 0, 0, 'smooth'],
  ...(more.length > 0 ? more : [[length / 2, 0, 7, 'smooth'] as PairKey]),
  [length, 0, 0],
];

/** The guns load, then the ship fires so often; each shot throws it back. */
function broadside(shots: number): AnimationData {
  // Shots come 0.2 seconds apart after 0.4 of loading: three shots fall at 0.4, 0.6 and 0.8, and
  // the animation ends at 1.7.
  const times = Array.from({ length: shots }, (_, i) => 0.4 + i * 0.2);
  // Needs at least one shot. The last one also matters for the events: it alone sends "hit_end",
  // the earlier ones send "hit".
  const last = times.at(-1)!;
  const end = last + 0.9;
  // Events count in frames, 30 to the second, while bone keys count in seconds. Rounding gives
  // whole frames: 0.4 becomes 12, and its hit follows at 15.
  const frame = (time: number) => Math.round(time * 30);
  return {
    duration: end,
    bones: {
      ship: {
        move: floating(end, [
          [0.34, 8, 2],
          ...times.flatMap((t): PairKey[] => [
            [t, 8, 2, 'out'],
            [t + 0.07, -16, 0, 'out'],
          ]),
        ]),
      },
      gun: {
        scale: [
          [0, 0.2, 0.2],
          [0.36, 1.5, 1.5, 'out'],
          ...times.flatMap((t): PairKey[] => [
            [t, 2.4, 2.4, 'out'],
            [t + 0.2, 0.8, 0.8],
          ]),
        ],
      },
    },
    slots: { charge: fade([0, 0], [0.34, 1], [last + 0.1, 1], [last + 0.4, 0]) },
    events: events(
      [3, 'sound', 'ship_charge'],
      ...times.flatMap((time, i): [number, string, string?][] => [
        [frame(time), 'lance'],
        [frame(time), 'sound', 'ship_beam'],
        [frame(time) + 3, i === shots - 1 ? 'hit_end' : 'hit'],
      ]),
      [frame(last) + 3, 'shake2', '10,4,10'],
    ),
  };
}

/** A field or repair drones for the own side: the light swells and goes out to them. */
const gift: AnimationData = {
  duration: 1.5,
  bones: {
    ship: {
      move: floating(1.5, [
        [0.4, 0, 10, 'smooth'],
        [0.9, 0, 4, 'smooth'],
      ]),
    },
    gun: {
      move: [[0, -170, 60]],
      scale: [
        [0, 0.2, 0.2],
        [0.4, 1.6, 1.6, 'out'],
        [0.9, 4.4, 4.4],
      ],
    },
  },
  slots: { charge: fade([0, 0], [0.34, 1], [0.5, 1], [0.9, 0]) },
  events: events([2, 'sound', 'ship_charge'], [13, 'sound', 'shield'], [15, 'hit_end']),
};

/** A mother ship in flight, its bow towards +x and its middle at the origin. Its beams are effects of their own. */
export function shipSkeleton(name: string): { data: SkeletonData; picture: string } {
  const { tech, hostile } = shipKind(name);
  const glow = hostile ? hostileGlow : ownGlow;
  // Drawn at half size, so the bow at 520 lies at 260 before the view turns it; the gun bone at
  // 262 fits this scale.
  const hull: Sprite = {
    name: 'ship',
    box: [-262, -140, 290, 100],
    shapes: group('scale(.5)', shipShapes(name, [10, -24, 0])),
  };
  // One glow region serves both the engine and the glare slot, so the atlas needs just three
  // sprites.
  const { picture, regions } = packAtlas([hull, sprites.star(glow), sprites.glow()], 1.4, glowDefs(glow));
  // The engine's light begins and ends at 0.75, which is also the alpha of its slot, so the loop
  // closes without a flicker.
  const idle: AnimationData = {
    duration: 3,
    bones: { ship: { move: floating(3) } },
    slots: { engine: fade([0, 0.75], [0.4, 1], [0.9, 0.7], [1.6, 1], [2.3, 0.65], [3, 0.75]) },
  };
  // Only tech 1 heeds the number of shots; the others get the same gift object for each skill.
  const act = tech === 1 ? broadside : () => gift;
  return {
    picture,
    data: {
      bones: [
        { name: 'root' },
        { name: 'ship', parent: 'root' },
        { name: 'engine', parent: 'ship', x: -232, y: 6, scaleX: 0.9, scaleY: 0.7 },
        { name: 'gun', parent: 'ship', x: 262, y: -24 },
      ],
      slots: [
        { name: 'engine', bone: 'engine', attachment: 'glow', blend: 'add', alpha: 0.75 },
        { name: 'ship', bone: 'ship', attachment: 'ship' },
        { name: 'glare', bone: 'gun', attachment: 'glow', blend: 'add', alpha: 0 },
        { name: 'charge', bone: 'gun', attachment: 'star', blend: 'add', alpha: 0 },
      ],
      attachments: {
        engine: { glow: regions['glow'] },
        ship: { ship: regions['ship'] },
        glare: { glow: regions['glow'] },
        charge: { star: regions['star'] },
      },
      animations: {
        idle,
        run: idle,
        ...Object.fromEntries(
          [1, 2, 3, 5].map((shots, i) => {
            // Gives skill0 to skill3 with 1, 2, 3 and 5 shots. The spreads below make copies, so
            // the shared gift is not altered when the glare takes over the charge's keys. Both
            // kinds of skill must therefore define a charge.
            const move = act(shots);
            return [`skill${i}`, { ...move, slots: { ...move.slots, glare: move.slots!['charge'] } }];
          }),
        ),
      },
    },
  };
}
