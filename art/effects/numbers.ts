import type { AnimationData, RegionData, SkeletonData } from '../../src/engine/skeleton/SkeletonData';
import { packAtlas, type Sprite } from '../draw/atlas';
import { fade } from '../draw/keys';
import { letters } from '../draw/lettering';
import { downGradient, path, roundGradient, short } from '../draw/svg';

/** How figures of one kind are written: letter size and their colours from top to bottom, with a dark edge. */
interface Ink {
  size: number;
  top: string;
  end: string;
  edge: string;
}

const inks: Record<string, Ink> = {
  hit: { size: 34, top: '#ffffff', end: '#dfe9f2', edge: '#1b2530' },
  critical: { size: 58, top: '#fff3c4', end: '#ff9d1f', edge: '#5a1c00' },
  heal: { size: 34, top: '#d6ffe0', end: '#4fe08a', edge: '#06351c' },
  effect: { size: 27, top: '#f3dcff', end: '#c08bff', edge: '#2a1148' },
  shield: { size: 30, top: '#e6fbff', end: '#6fdcf5', edge: '#0b3444' },
};

const signs = '0123456789,+-d^';

/** What isn't a letter: `d` a small shield before what armour or shield took, `^` the mark of a strong type. */
const drawn: Record<string, { d: string; width: number; fill?: string }> = {
  d: { d: 'M.42 -.78L.76 -.64V-.34C.76 -.14 .62 -.02 .42 .08C.22 -.02 .08 -.14 .08 -.34V-.64Z', width: 0.86 },
  '^': { d: 'M.36 -.8L.72 -.36H.52V0H.2V-.36H0Z', width: 0.78, fill: '#ff4d4f' },
};

/** How much the boxes of two neighbours overlap: room for the edge and the slant of the letters. */
const signOverlap = 12;

/** One sign; its pen stands at the bone, on the line. */
function signSprite(kind: string, sign: string): Sprite {
  const { size, edge } = inks[kind];
  const own = drawn[sign];
  const { d, width } = own
    ? { d: own.d.replace(/-?[\d.]+/g, (value) => short(Number(value) * size)), width: own.width * size }
    : letters(sign, { size, loud: true });
  const margin = signOverlap / 2;
  return {
    name: kind + sign,
    box: [-margin, -size * 0.86, width + margin, size * 0.26],
    shapes: path(
      d,
      own?.fill ?? `url(#${kind})`,
      `stroke="${edge}" stroke-width="${short(size * 0.17)}" stroke-linejoin="round" paint-order="stroke"`,
    ),
  };
}

/** A torn star says critical without a word; its bone is stretched to the width of the number. */
const star: Sprite = {
  name: 'star',
  box: [-110, -70, 110, 70],
  shapes:
    '<ellipse rx="108" ry="68" fill="url(#shine)"/>' +
    [
      ['#8c1d06', 1.14],
      ['#ef5a14', 1],
    ]
      .map(([color, grow]) => {
        const corners = Array.from({ length: 26 }, (_, i) => {
          const r = (i % 2 ? 0.4 : 0.54 + ((i * 7) % 5) * 0.03) * Number(grow);
          const angle = (i / 26) * 2 * Math.PI;
          return `${short(Math.cos(angle) * r * 140)} ${short(Math.sin(angle) * r * 84)}`;
        });
        return path(`M${corners.join('L')}Z`, String(color));
      })
      .join(''),
};

/** How figures come and go. They rise from where the skeleton stands. */
const moves: Record<string, AnimationData> = {
  hit: {
    duration: 0.8,
    bones: {
      word: {
        scale: [
          [0, 0.6, 0.6, 'out'],
          [0.08, 1.12, 1.12, 'smooth'],
          [0.14, 1, 1],
        ],
        move: [
          [0, 0, 0, 'out'],
          [0.8, 0, 46],
        ],
      },
    },
  },
  critical: {
    duration: 0.9,
    bones: {
      word: {
        scale: [
          [0, 2.2, 2.2, 'in'],
          [0.1, 0.92, 0.92, 'out'],
          [0.16, 1, 1],
          [0.62, 1, 1, 'in'],
          [0.9, 1.08, 1.08],
        ],
        move: [
          [0, 0, 0],
          [0.62, 0, 0, 'in'],
          [0.9, 0, 16],
        ],
      },
    },
  },
  heal: {
    duration: 0.9,
    bones: {
      word: {
        scale: [
          [0, 0.7, 0.7, 'out'],
          [0.16, 1, 1],
        ],
        move: [
          [0, 0, 0],
          [0.9, 0, 60],
        ],
      },
    },
  },
  shield: {
    duration: 0.7,
    bones: {
      word: {
        move: [
          ...[0, 0.03, 0.06, 0.09, 0.12].map((time, i): [number, number, number] => [time, i % 2 ? 3 : -3, 0]),
          [0.15, 0, 0],
        ],
      },
    },
  },
};
moves['effect'] = moves['hit'];

const longest = 12;

/**
 * The figures that rise from a unit, one skeleton with one atlas for all of them. The signs of a number stand in the
 * slots `0` to `11`; who writes it sets their attachments, such as `hit7`, and the places of their bones.
 */
export function numberSkeleton(): { data: SkeletonData; picture: string } {
  const defs =
    roundGradient('shine', [
      [0, '#ff962a', 0.75],
      [1, '#ff5a14', 0],
    ]) +
    Object.entries(inks)
      .map(([kind, { top, end }]) => downGradient(kind, [0.1, top], [1, end]))
      .join('');
  const sprites = Object.keys(inks).flatMap((kind) => [...signs].map((sign) => signSprite(kind, sign)));
  const { picture, regions } = packAtlas([star, ...sprites], 1.25, defs);
  const places = Array.from({ length: longest }, (_, i) => String(i));
  const { star: starRegion, ...written } = regions;
  const attachments: Record<string, Record<string, RegionData>> = { star: { star: starRegion } };
  for (const place of places) attachments[place] = written;
  const seen = (kind: string, { duration }: AnimationData) => {
    const alpha = fade([0, 1], [duration - 0.2, 1], [duration, 0]);
    return {
      ...Object.fromEntries(places.map((place) => [place, alpha])),
      star: kind === 'critical' ? alpha : fade([0, 0]),
    };
  };
  return {
    picture,
    data: {
      bones: [
        { name: 'root' },
        { name: 'word', parent: 'root' },
        { name: 'star', parent: 'word', y: 20 },
        ...places.map((name) => ({ name, parent: 'word' })),
      ],
      slots: [{ name: 'star', bone: 'star', attachment: 'star' }, ...places.map((name) => ({ name, bone: name }))],
      attachments,
      animations: Object.fromEntries(
        Object.entries(moves).map(([kind, move]) => [kind, { ...move, slots: seen(kind, move) }]),
      ),
    },
  };
}
