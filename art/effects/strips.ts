/*
 * Draws strips and bands as SVG sprites, packs them into an atlas and gives each a small skeleton
 * that slides them in and out again. The pilot's strip and the order band share one path: a
 * `Strip` becomes a ground, and `passingStrip` adds bones, slots and a single animation filed
 * under several names. The clash builds its own skeleton, since two sides, blades and a flash have
 * to meet at one moment.
 */
import type { AnimationData, PairKey, SkeletonData } from '../../src/engine/skeleton/SkeletonData';
import { packAtlas, type Sprite } from '../draw/atlas';
import { fade } from '../draw/keys';
import { mixColors } from '../draw/palette';
import { randomRow, seedOf } from '../draw/random';
import { group, line, path, rightGradient, roundGradient, short } from '../draw/svg';
import { iconStrokes } from '../icons/icons';
import { personShapes } from '../people/person';

/** What slides over a battle from the screen's edge, which is at x 0; the other side's is mirrored. */

/** A strip with a slanted end; `grow` makes it larger on every side. */
const outline = (width: number, height: number, grow = 0) => {
  // The lean depends on the plain height, so grown outlines keep the same slant.
  const [half, lean] = [height / 2 + grow, height * 0.34];
  // For 432 x 160 the upper edge ends at x 432 and the lower one at 377.6. The left end stays at
  // -30, beyond the screen's edge, whatever `grow` is.
  return `M-30 ${short(-half)}H${short(width + grow * 1.2)}L${short(width - lean + grow * 1.2)} ${short(half)}H-30Z`;
};

interface Strip {
  /**
   * Where the upper edge ends; the lower one stops 0.34 of the height before it.
   */
  width: number;
  height: number;
  edge: string;
  /** Colours from the screen's edge to the strip's end. */
  ground: readonly [string, string, string];
}

/**
 * Three outlines lie on one another, grown by 7, 3 and 0, which leaves a coloured rim of 4 and a
 * dark line of 3 around the gradient. The gradient's id is fixed, so one atlas should hold one
 * ground.
 */
function ground({ width, height, edge, ground: colors }: Strip): Sprite {
  // The width starts the row of random numbers, so another width also brings another pattern of
  // lines.
  const random = randomRow(width);
  let lines = '';
  for (let i = 0; i < 30; i++) {
    const [x, y, long] = [random() * width * 0.8 - 20, (random() - 0.5) * height * 0.94, 70 + random() * width * 0.4];
    // Stops 4 short of where the lower edge ends, so no line crosses the slant at any height: at
    // most x 373.6 for 432 x 160.
    const end = Math.min(x + long, width - height * 0.34 - 4);
    // A sliver that starts as a point and is 2 to 4.4 high at its end.
    lines += `M${short(x)} ${short(y)}L${short(end)} ${short(y - 1 - random() * 2.4)}V${short(y + 1)}Z`;
  }
  return {
    name: 'ground',
    box: [-30, -height / 2 - 8, width + 12, height / 2 + 8],
    shapes:
      rightGradient('strip', [0, colors[0]], [0.5, colors[1]], [1, colors[2]]) +
      path(outline(width, height, 7), edge) +
      path(outline(width, height, 3), '#0b121b') +
      path(outline(width, height), 'url(#strip)') +
      path(lines, mixColors(colors[2], '#ffffff', 0.5), 'opacity=".3"'),
  };
}

interface Passage {
  /**
   * Seconds until the strip starts to go; it must lie after 0.15, when the strip has arrived, and
   * before `end`.
   */
  leaves: number;
  /**
   * When the strip is out of sight, which is also the length of the animation.
   */
  end: number;
}

/** In from the edge, a slow drift, and out again. */
const passing = (width: number, drift: number, { leaves, end }: Passage): PairKey[] => [
  [0, -width - 40, 0, 'out'],
  [0.15, 0, 0],
  [leaves, drift, 0, 'in'],
  [end, -width - 40, 0],
];

/**
 * Sprites are listed from back to front, and each name serves as bone, slot, attachment and region
 * at once, so names must differ. They share the times and the width they travel; only their drift
 * is their own.
 */
function passingStrip(
  sprites: readonly (Sprite & { drift: number })[],
  width: number,
  passage: Passage,
  names: readonly string[],
) {
  const { picture, regions } = packAtlas(sprites, 1.2);
  // One object stands under all the names, so a change to one animation would change the others.
  const show: AnimationData = {
    duration: passage.end,
    bones: Object.fromEntries(sprites.map(({ name, drift }) => [name, { move: passing(width, drift, passage) }])),
  };
  const data: SkeletonData = {
    bones: [{ name: 'root' }, ...sprites.map(({ name }) => ({ name, parent: 'root', rotation: 2 }))],
    slots: sprites.map(({ name }) => ({ name, bone: name, attachment: name })),
    attachments: Object.fromEntries(sprites.map(({ name }) => [name, { [name]: regions[name] }])),
    animations: Object.fromEntries(names.map((name) => [name, show])),
  };
  return { data, picture };
}

/** A pilot looks in while the machine does its greatest skill: 440 x 170, the face cut close. */
export function pilotStrip(pilot: string): { data: SkeletonData; picture: string } {
  const [width, height] = [432, 160];
  // An even seed gives the warm colours, an odd one the cool; ground, rim light and floor light
  // follow the same choice.
  const warm = seedOf(pilot) % 2 === 0;
  const strip: Strip = {
    width,
    height,
    edge: '#ffb52e',
    ground: warm ? ['#2a0d10', '#a52c22', '#ff8a3c'] : ['#0d1530', '#2f4aa5', '#4fc6e8'],
  };
  // Cut to the outline without growth, so the figure never covers the rim.
  const person: Sprite = {
    name: 'person',
    box: [0, -height / 2, width, height / 2],
    shapes:
      `<clipPath id="cut"><path d="${outline(width, height)}"/></clipPath>` +
      `<g clip-path="url(#cut)"><g transform="translate(212 -4) scale(.94)">${personShapes(`${pilot}_fierce`, {
        rim: warm ? '#ffb27a' : '#8fe6f7',
        floor: warm ? '#a8401c' : '#2f4aa5',
      })}</g></g>`,
  };
  // Equal drifts keep the pilot still against the ground behind.
  return passingStrip(
    [
      { ...ground(strip), drift: 14 },
      { ...person, drift: 14 },
    ],
    width,
    { leaves: 1.25, end: 1.45 },
    ['skill0', 'skill1', 'skill2', 'skill3', 'run', 'idle'],
  );
}

const bands: Record<string, Strip> = {
  captain: { width: 600, height: 164, edge: '#4fd1e8', ground: ['#0d2740', '#175a86', '#35b4dc'] },
  reinforce: { width: 520, height: 120, edge: '#5fe08a', ground: ['#0c2a22', '#1c6a4c', '#3fc08a'] },
};

/** What stands on a band is the screen's, and goes at that moment. */
const withItsWords: Passage = { leaves: 0.7, end: 0.8 };

/** The band behind a commander's order or a robot's name. */
export const orderBand = (name: string) => {
  // Any name without `reinforce`, in capitals or not, gets the captain's band.
  const band = bands[/reinforce/i.test(name) ? 'reinforce' : 'captain'];
  return passingStrip([{ ...ground(band), drift: 10 }], band.width, withItsWords, ['skill0', 'run']);
};

/** The battle begins: both sides' colours rush in, meet in the middle and spring apart. */
export function clash(): { data: SkeletonData; picture: string } {
  // Both sides are drawn as the left one. The foe's bone is flipped both ways, which is half a
  // turn, so its slanted end runs parallel to the other and the two fit together; flipped sideways
  // alone, they would cross. Gradient ids carry the side's name because both sides share one
  // picture.
  const side = (name: string, colors: readonly [string, string, string], edge: string): Sprite => ({
    name,
    box: [-760, -84, 60, 84],
    detail: 0.6,
    shapes:
      rightGradient(name, [0, colors[0], 0], [0.4, colors[1]], [1, colors[2]]) +
      rightGradient(`${name}Edge`, [0.1, edge, 0], [0.6, edge]) +
      path('M-760 -70H54L6 78H-760Z', `url(#${name}Edge)`) +
      path('M-760 -62H44L-2 70H-760Z', `url(#${name})`) +
      [-44, -12, 26, 50]
        .map((y, i) => path(`M${-620 + i * 90} ${y}L${-60 - i * 30} ${y - 3}V${y + 2}Z`, '#fff', 'opacity=".35"'))
        .join(''),
  });
  const flash: Sprite = {
    name: 'flash',
    box: [-190, -190, 190, 190],
    detail: 0.5,
    shapes:
      roundGradient('white', [
        [0, '#ffffff'],
        [0.2, '#fff0c8', 0.9],
        [0.6, '#ffb35a', 0.25],
        [1, '#ff9a3c', 0],
      ]) +
      '<circle r="190" fill="url(#white)"/>' +
      path('M-180 10L-20 -14L0 -186L16 -16L184 -10L18 12L-4 184L-18 16Z', '#fff'),
  };
  /** Crossed blades, struck where the two sides meet. */
  const blades: Sprite = {
    name: 'blades',
    box: [-92, -92, 92, 92],
    shapes:
      path('M0 -90L90 0L0 90L-90 0Z', '#0b121b', 'opacity=".92"') +
      line('M0 -84L84 0L0 84L-84 0Z', '#ffd667', 4) +
      group(
        'translate(-50.4 -50.4) scale(4.2)',
        iconStrokes('fight', '#3a1400', 4) + iconStrokes('fight', '#ffe9ae', 2),
      ),
  };
  // The order here is for packing only; what lies in front is decided by `names`.
  const { picture, regions } = packAtlas(
    [
      blades,
      side('own', ['#0d2740', '#175a86', '#4fd1e8'], '#b8f1ff'),
      side('foe', ['#40180d', '#a5401c', '#ff8a4d'], '#ffd9b8'),
      flash,
    ],
    1.2,
  );
  // Our side comes from -900, overshoots to 14 at 0.2 s, springs back to -10 and leaves. The foe
  // gets the opposite signs, as its moves aren't turned along with its picture. The blades and the
  // flash are timed around 0.2 as well, so shift them together.
  const rush = (direction: 1 | -1): PairKey[] => [
    [0, -900 * direction, 0, 'in'],
    [0.2, 14 * direction, 0, 'out'],
    [0.27, -10 * direction, 0],
    [0.6, -16 * direction, 0, 'in'],
    [0.8, -1000 * direction, 0],
  ];
  // From back to front: the blades lie over both sides, the flash over everything.
  const names = ['own', 'foe', 'blades', 'flash'];
  // In the fades below, `step` holds a part unseen until its moment: the flash is full at 0.19,
  // just before the sides meet, and the blades at 0.21, still large and shrinking into place.
  return {
    picture,
    data: {
      bones: [
        { name: 'root' },
        { name: 'own', parent: 'root' },
        { name: 'foe', parent: 'root', scaleX: -1, scaleY: -1 },
        { name: 'blades', parent: 'root' },
        { name: 'flash', parent: 'root' },
      ],
      slots: names.map((name) => ({
        name,
        bone: name,
        attachment: name,
        ...(name === 'flash' && { blend: 'add' as const }),
      })),
      attachments: Object.fromEntries(names.map((name) => [name, { [name]: regions[name] }])),
      animations: {
        skill0: {
          duration: 0.8,
          bones: {
            own: { move: rush(1) },
            foe: { move: rush(-1) },
            blades: {
              scale: [
                [0.2, 2.2, 2.2, 'in'],
                [0.28, 0.9, 0.9, 'out'],
                [0.35, 1, 1],
                [0.6, 1.03, 1.03, 'in'],
                [0.77, 2.4, 2.4],
              ],
            },
            flash: {
              scale: [
                [0, 0.2, 0.2],
                [0.18, 0.3, 0.3, 'out'],
                [0.26, 2.2, 2.2, 'out'],
                [0.55, 1.2, 1.2],
              ],
              rotate: [
                [0.18, 0, 'out'],
                [0.55, 30],
              ],
            },
          },
          slots: {
            blades: fade([0, 0], [0.2, 0, 'step'], [0.21, 1], [0.62, 1], [0.77, 0]),
            flash: fade([0, 0], [0.18, 0, 'step'], [0.19, 1], [0.28, 1], [0.55, 0]),
          },
        },
      },
    },
  };
}
