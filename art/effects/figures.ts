/*
 * Builds two kinds of figure: a pilot's card for special moves and a mother ship that fires beams.
 * Both draw their sprites as SVG, pack them into one picture and hang the packed regions on bones
 * of the same name. The animations then move those bones, fade the slots and, for the ship, send
 * timed events for sounds and hits.
 */
import type { AnimationData, PairKey, SkeletonData } from '../../src/engine/skeleton/SkeletonData';
import { packAtlas, type Sprite } from '../draw/atlas';
import { blinks, fade } from '../draw/keys';
import { tierColor } from '../draw/palette';
import { seedOf } from '../draw/random';
import { group } from '../draw/svg';
import { personShapes } from '../people/person';
import { shipShapes } from '../ships/ship';

/** A pilot who looks in during a special move: a slanted card slides in, holds and goes. */
export function pilotSkeleton(pilot: string): { data: SkeletonData; picture: string } {
  // Adding 1 keeps the tier between 1 and 5.
  const color = tierColor(1 + (seedOf(pilot) % 5));
  const card: Sprite = {
    name: 'card',
    box: [-210, -130, 210, 130],
    shapes: `<path d="M-150 -126L206 -126L150 126L-206 126Z" fill="#0f1a27"/><path d="M-150 -126L206 -126L194 -72L-162 -72Z" fill="${color}" opacity=".35"/><path d="M-150 -126L206 -126L204 -118L-152 -118ZM-204 118L152 118L150 126L-206 126Z" fill="${color}"/>`,
  };
  // The clip stops at 118, where the card's lower stripe begins, but reaches up to -170, so the
  // head may stand out above the card's edge at -126.
  const person: Sprite = {
    name: 'person',
    box: [-150, -170, 150, 118],
    shapes: `<clipPath id="v"><path d="M-150 -170H150V118H-150Z"/></clipPath><g clip-path="url(#v)"><g transform="translate(0 -40) scale(1.45)">${personShapes(pilot)}</g></g>`,
  };
  const streak: Sprite = {
    name: 'streak',
    box: [-120, -4, 120, 4],
    shapes: `<path d="M-120 0L40 -4L120 0L40 4Z" fill="${color}"/>`,
  };
  const { picture, regions } = packAtlas([card, person, streak], 1.2);
  const seen = fade([0, 0], [0.12, 1], [1.25, 1], [1.5, 0]);
  // Comes in from one side, creeps by `drift` while it holds, and leaves on the other: the card
  // goes from -420 to 0, 12 and then 420. The person starts farther out and drifts more, which
  // sets it apart from the card.
  const slide = (from: number, drift: number): PairKey[] => [
    [0, from, 0, 'out'],
    [0.22, 0, 0],
    [1.25, drift, 0, 'in'],
    [1.5, -from, 0],
  ];
  // The streak crosses twice; the jump back between 0.3 and 0.31 takes place out at the sides.
  const show: AnimationData = {
    duration: 1.5,
    bones: {
      card: { move: slide(-420, 12) },
      person: { move: slide(-620, 26) },
      streak: {
        move: [
          [0, -500, 78],
          [0.3, 300, 78],
          [0.31, -500, -70],
          [0.7, 400, -70],
        ],
      },
    },
    slots: {
      card: seen,
      person: seen,
      streak: fade([0, 0.9], [0.66, 0.9], [0.7, 0]),
    },
  };
  // One name serves as bone, slot, attachment and region, so these must match the sprite names
  // above.
  const names = ['card', 'person', 'streak'];
  return {
    picture,
    data: {
      bones: [{ name: 'root' }, ...names.map((name) => ({ name, parent: 'root' }))],
      slots: names.map((name) => ({ name, bone: name, attachment: name })),
      attachments: Object.fromEntries(names.map((name) => [name, { [name]: regions[name] }])),
      animations: {
        skill0: show,
        skill1: show,
        skill2: show,
        run: show,
        idle: {
          duration: 2,
          bones: {
            person: {
              move: [
                [0, 0, 0, 'smooth'],
                [1, 0, 3, 'smooth'],
                [2, 0, 0],
              ],
            },
          },
          slots: { streak: fade([0, 0]) },
        },
      },
    },
  };
}

/**
 * The box starts at x 0, so the beam reaches forward from its bone at the gun.
 */
const shot: Sprite = {
  name: 'shot',
  box: [0, -22, 420, 22],
  shapes:
    '<path d="M0 0L30 -18H390L420 0L390 18H30Z" fill="#35d3f2" opacity=".5"/><path d="M0 0L24 -8H400L418 0L400 8H24Z" fill="#e4fbff"/>',
};
const charge: Sprite = {
  name: 'charge',
  box: [-40, -40, 40, 40],
  shapes:
    '<circle r="38" fill="#35d3f2" opacity=".25"/><circle r="22" fill="#35d3f2" opacity=".5"/><circle r="11" fill="#fff"/>',
};

/**
 * The last key repeats the first, so the loop closes without a jump.
 */
const floating: AnimationData = {
  duration: 3,
  bones: {
    ship: {
      move: [
        [0, 0, 0, 'smooth'],
        [1.5, 0, 7, 'smooth'],
        [3, 0, 0],
      ],
    },
  },
  slots: { shot: fade([0, 0]), charge: fade([0, 0]) },
};

/** So many beams, one after the other; each throws the ship back a little. */
function fire(shots: number): AnimationData {
  // Three shots start at 0.7, 1.0 and 1.3 s, and the animation ends at 2.1 s. At least one shot is
  // needed, or there is no last time to count from.
  const times = Array.from({ length: shots }, (_, i) => 0.7 + i * 0.3);
  const end = times.at(-1)! + 0.8;
  // The charge swells until 0.66 s and collapses as the first beam leaves; later beams have none.
  // Each beam throws the ship from 6 back to -14, and it recovers before the next. A hit follows
  // each beam by 0.1 s, and the last is sent as `hit_end` together with the shake, so a single
  // shot sends no plain `hit`.
  return {
    duration: end,
    bones: {
      ship: {
        move: [
          [0, 0, 0, 'smooth'],
          [0.6, 6, 2],
          ...times.flatMap((t): PairKey[] => [
            [t, 6, 2, 'out'],
            [t + 0.08, -14, 0, 'out'],
          ]),
          [end, 0, 0],
        ],
      },
      charge: {
        scale: [
          [0, 0.2, 0.2],
          [0.66, 1.5, 1.5],
          [0.74, 0.1, 0.1],
        ],
      },
    },
    slots: {
      charge: fade([0, 0], [0.6, 1], [0.74, 0]),
      shot: blinks(times, 0.2),
    },
    events: [
      { time: 0.1, name: 'sound', text: 'charge' },
      ...times.flatMap((time, i) => [
        { time, name: 'sound', text: 'beam' },
        { time: time + 0.1, name: i === shots - 1 ? 'hit_end' : 'hit' },
      ]),
      { time: times.at(-1)! + 0.1, name: 'shake2', text: '10,4,10' },
    ],
  };
}

/** A mother ship in flight; its skills fire the bow gun. Bow towards +x, its middle at the origin. */
export function shipSkeleton(ship: string): { data: SkeletonData; picture: string } {
  // All digits in the name are joined into one number, and a name without digits uses its seed.
  // The kind runs from 1 to 6: 12 leaves 0 and gives kind 1.
  const kind = 1 + (Number(ship.replace(/\D/g, '') || seedOf(ship)) % 6);
  const hull: Sprite = {
    name: 'ship',
    box: [-260, -130, 290, 110],
    shapes: group('scale(.5)', shipShapes(kind, [10, -24, 0])),
  };
  const { picture, regions } = packAtlas([hull, shot, charge], 1.2);
  const names = ['charge', 'shot', 'ship'];
  // Charge and shot hang on the ship's bone, so they follow its floating and recoil. Both start at
  // alpha 0 and stay hidden until a skill fades them in.
  return {
    picture,
    data: {
      bones: [
        { name: 'root' },
        { name: 'ship', parent: 'root' },
        { name: 'charge', parent: 'ship', x: 250, y: 0 },
        { name: 'shot', parent: 'ship', x: 250, y: 0 },
      ],
      slots: names.map((name) => ({
        name,
        bone: name,
        attachment: name,
        ...(name !== 'ship' && { alpha: 0, blend: 'add' as const }),
      })),
      attachments: Object.fromEntries(names.map((name) => [name, { [name]: regions[name] }])),
      animations: { idle: floating, run: floating, skill0: fire(1), skill1: fire(2), skill2: fire(3), skill3: fire(5) },
    },
  };
}
