import { mixColors, type Tones, tones } from '../draw/palette';
import { randomRow, seedOf } from '../draw/random';
import { circle, line, path } from '../draw/svg';

/** How somebody looks. A name always gives the same face. */
interface Looks {
  woman: boolean;
  skin: Tones;
  hair: Tones;
  hairStyle: number;
  eyes: string;
  coat: Tones;
  trim: Tones;
  gear: 'none' | 'headset' | 'visor' | 'goggles' | 'scar' | 'glasses' | 'patch';
  beard: boolean;
  age: number;
}

const skins: readonly Tones[] = [
  { dark: '#c98d6d', mid: '#e9b794', light: '#f8d3b4' },
  { dark: '#b87958', mid: '#d89d77', light: '#ecbd98' },
  { dark: '#7c4a33', mid: '#a0674a', light: '#bd8362' },
  { dark: '#4f2f24', mid: '#6e4535', light: '#8b5d49' },
  { dark: '#d6a08a', mid: '#f3cbb6', light: '#fde4d4' },
];
const hairs: readonly Tones[] = [
  { dark: '#14171f', mid: '#262b38', light: '#3d4557' },
  { dark: '#3a2418', mid: '#5c3a27', light: '#7d5439' },
  { dark: '#a8742c', mid: '#d9a548', light: '#f2cd7d' },
  { dark: '#7c2418', mid: '#b53e28', light: '#dc6544' },
  { dark: '#8b96a3', mid: '#bcc6d0', light: '#e6ecf1' },
  { dark: '#1f4f74', mid: '#3479a8', light: '#5fa6d2' },
  { dark: '#54357e', mid: '#7c55b0', light: '#a582d6' },
  { dark: '#a34a6e', mid: '#d2739a', light: '#f0a3c1' },
];
const coats: readonly (readonly [number, number, number])[] = [
  [212, 42, 32],
  [200, 16, 26],
  [6, 54, 38],
  [156, 34, 30],
  [262, 30, 38],
  [36, 12, 78],
  [222, 26, 20],
];

/** The first two are the commanders that a new player chooses from, named after their gender: 1 a woman, 2 a man. */
const commanders = ['1', '2'];

function looksOf(name: string): Looks {
  const isCommander = commanders.includes(name);
  const random = randomRow(seedOf(`who ${name}`));
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)];
  const woman = isCommander ? name === '1' : random() < 0.5;
  const coat = pick(coats);
  return {
    woman,
    skin: pick(skins),
    hair: pick(woman ? hairs : hairs.slice(0, 5)),
    hairStyle: isCommander ? (woman ? 4 : 0) : Math.floor(random() * 6),
    eyes: pick(['#3a86b8', '#4d8f5c', '#7a5230', '#6f7f91', '#b07a24', '#7a57b5']),
    coat: tones(...coat, 9),
    trim:
      coat[2] > 60
        ? tones(212, 50, 42, 12)
        : pick([tones(42, 84, 54, 12), tones(190, 66, 54, 12), tones(8, 68, 54, 12), tones(210, 10, 82, 10)]),
    gear: isCommander
      ? 'headset'
      : pick(['none', 'none', 'headset', 'headset', 'visor', 'goggles', woman ? 'glasses' : 'scar', 'patch']),
    beard: !woman && !isCommander && random() < 0.35,
    age: random(),
  };
}

const p = (points: string, fill: string, more = '') => path(`M${points}Z`, fill, more);

/** Hair behind the head, and hair before it; six cuts for women and six for men. */
const womanHair: readonly (readonly [back: string, front: string])[] = [
  [
    '-38 -34L-20 -62L22 -62L39 -34L44 30L36 92L22 66H-22L-36 92L-44 30',
    '-36 14L-37 -30L-20 -62L8 -66L32 -50L37 12L29 -14L22 -30L2 -36L-14 -20L-28 -12',
  ],
  [
    '-36 -34L-18 -60L22 -60L38 -34L42 22L30 42H-30L-42 22',
    '-38 22L-36 -32L-16 -62L14 -64L36 -36L38 22L28 8L27 -20L-8 -22L-22 -24L-28 6',
  ],
  [
    '-34 -30L-18 -58L20 -58L36 -30L52 -12L66 40L58 96L48 44L34 0L-34 0',
    '-34 2L-36 -30L-20 -60L12 -64L34 -42L35 0L28 -20L12 -38L-4 -26L-24 -22',
  ],
  [
    '-14 -62L-18 -82L0 -92L18 -82L14 -62L34 -34L32 2H-32L-34 -34',
    '-33 0L-35 -32L-18 -60L18 -60L35 -32L33 0L27 -24L0 -40L-27 -24',
  ],
  [
    '-36 -30L-18 -58L20 -58L38 -30L40 70L30 104L22 60H-22L-30 104L-40 70',
    '-35 10L-37 -32L-18 -62L18 -62L37 -32L36 10L29 -4L28 -18L-28 -18L-29 -4',
  ],
  [
    '-34 -30L-16 -56L20 -56L36 -30L34 10H-34',
    '-34 4L-40 -30L-26 -58L-4 -70L24 -62L38 -40L35 4L28 -16L20 -34L-6 -20L-28 -20',
  ],
];
const manHair: readonly (readonly [back: string, front: string])[] = [
  ['-32 -30L-16 -54L20 -54L34 -30L32 4H-32', '-32 -4L-35 -34L-22 -58L6 -64L30 -50L34 -4L28 -22L18 -34L-6 -30L-26 -22'],
  [
    '-32 -30L-16 -54L20 -54L34 -30L32 4H-32',
    '-31 -8L-34 -36L-42 -52L-22 -58L-18 -74L0 -62L20 -72L24 -54L40 -48L33 -8L28 -24L14 -34L2 -24L-10 -36L-26 -24',
  ],
  ['-31 -30L-16 -50L18 -50L32 -30L31 2H-31', '-30 -12L-32 -34L-18 -52L18 -52L32 -34L30 -12L26 -28L20 -36H-20L-26 -28'],
  [
    '-34 -30L-18 -56L20 -56L36 -30L40 30L30 52L-30 52L-40 30',
    '-34 10L-36 -32L-18 -60L10 -62L35 -38L34 10L28 -14L16 -38L2 -40L-22 -18',
  ],
  [
    '-32 -30L-16 -54L20 -54L34 -30L32 4H-32',
    '-31 -6L-33 -30L-28 -50L4 -66L34 -62L38 -40L32 -6L28 -26L22 -34L-10 -38L-27 -26',
  ],
  ['-30 -26L-16 -46L18 -46L31 -26L30 0H-30', '-29 -16L-30 -34L-14 -47L14 -47L30 -34L29 -16L25 -30L14 -38H-14L-25 -30'],
];

function face({ skin, eyes, woman, beard, hair, age }: Looks): string {
  const eye = (side: 1 | -1) =>
    `<g transform="translate(${side * 13} 1) scale(${side} 1)">` +
    p(woman ? '-8 1L-4 -6L5 -7L9 -2L5 5L-4 5' : '-8 1L-4 -4L5 -5L8 -1L5 4L-4 4', '#fff') +
    p(woman ? '-3 -6L4 -7L5 4L-2 5' : '-3 -4L3.5 -5L4 4L-2.5 4', eyes) +
    p('-1 -4H2.5V2H-1', '#10151c') +
    line(woman ? 'M-9 1L-4 -7L5 -8L11 -4' : 'M-9 0L-4 -5L5 -6L9 -2', '#1a1620', woman ? 2.6 : 2) +
    line(woman ? 'M-9 -13L0 -17L10 -14' : 'M-9 -11L1 -15L11 -11', hair.dark, woman ? 2 : 3.4) +
    '</g>';
  return (
    p('-34 -6L-29 -10L-27 12L-32 10', skin.dark) +
    p('34 -6L29 -10L27 12L32 10', skin.mid) +
    p('-29 -24L-27 10L-18 31L-7 41H7L18 31L27 10L29 -24L24 -46H-24', skin.mid) +
    p('2 -46H24L29 -24L27 10L18 31L7 41H2L6 14L1 4', skin.light) +
    p('-29 -24L-27 10L-18 31L-7 41L-12 22L-22 6', skin.dark, 'opacity=".55"') +
    eye(-1) +
    eye(1) +
    p('0 4L5 16L-3 16', skin.dark, 'opacity=".8"') +
    (beard
      ? p('-27 8L-18 31L-7 42H7L18 31L27 8L18 18L8 17H-8L-18 18', hair.mid) + p('-7 24H7L4 27H-4', skin.dark)
      : line(
          woman ? 'M-6 26L0 28L7 25' : 'M-8 27L0 28L8 26',
          woman ? '#b4505a' : mixColors(skin.dark, '#3a1a14', 0.45),
          woman ? 2.8 : 2.2,
        )) +
    (age > 0.75 ? line('M-21 12L-16 15M21 12L16 15', skin.dark, 1.5) : '')
  );
}

function gearOn({ gear, trim, skin }: Looks): string {
  switch (gear) {
    case 'headset':
      return (
        line('M-35 -4C-40 -44 -24 -68 0 -68C24 -68 40 -44 35 -4', '#2d3744', 5) +
        p('-41 -12H-31V14H-41', '#4b5a6b') +
        p('31 -12H41V14H31', '#4b5a6b') +
        p('34 -8H41V10H34', trim.mid) +
        line('M-36 12L-30 32L-14 34', '#2d3744', 3) +
        circle(-13, 34, 3.5, trim.mid)
      );
    case 'visor':
      return (
        p('-35 -12H35L32 8L16 12L4 6H-4L-16 12L-32 8', trim.mid, 'opacity=".5"') +
        p('-35 -12H35V-8H-35', trim.light) +
        p('30 -16H41V10H30', '#2d3744') +
        p('-30 -16H-41V10H-30', '#2d3744') +
        p('6 -6H22L14 6H4', '#fff', 'opacity=".3"')
      );
    case 'goggles':
      return (
        p('-36 -44L36 -44L37 -34L-37 -34', '#2d3744') +
        p('-28 -52H-4L-2 -32H-26', '#4b5a6b') +
        p('4 -52H28L26 -32H2', '#4b5a6b') +
        p('-24 -49H-7L-6 -35H-23', trim.mid) +
        p('7 -49H24L23 -35H6', trim.light)
      );
    case 'glasses':
      return line('M-24 -7H-4L-6 9H-21ZM24 -7H4L6 9H21ZM-4 -4H4M-24 -5L-33 -8M24 -5L33 -8', '#2b3340', 2.2);
    case 'scar':
      return (
        line('M20 -22L12 14', mixColors(skin.dark, '#ffffff', 0.35), 2.4) +
        line('M19 -10L13 -12M17 -2L11 -4', skin.dark, 1.5)
      );
    case 'patch':
      return line('M-30 -36L32 -4', '#1b222c', 3) + p('4 -12L25 -8L22 9L10 12L3 4', '#1b222c');
    default:
      return '';
  }
}

function uniform({ coat, trim, skin, woman }: Looks): string {
  const w = woman ? 0.86 : 1;
  const mirrored = (body: string) => `${body}<g transform="scale(-1 1)">${body}</g>`;
  return (
    p('-14 28H14L17 66H-17', skin.mid) +
    p('-14 34L0 50L14 34V44L0 62L-14 44', skin.dark) +
    `<g transform="scale(${w} 1)">` +
    // arms hang beside the chest
    p('-84 96L-62 84L-56 190L-62 330H-92L-96 200', coat.dark) +
    p('84 96L62 84L56 190L62 330H92L96 200', coat.mid) +
    p('-22 58L-66 76L-72 120L-52 200L-58 330H58L52 200L72 120L66 76L22 58L0 82', coat.mid) +
    p('22 58L66 76L72 120L52 200L58 330H0V82', coat.light) +
    mirrored(p('22 58L70 76L92 100L94 122L66 112L40 84', trim.mid) + p('60 72L92 100L94 122L82 117', trim.dark)) +
    p('-24 46L-14 52L0 84L-6 92L-30 64', coat.dark) +
    p('24 46L14 52L0 84L6 92L30 64', trim.mid) +
    line('M0 92V196', coat.dark, 2.5) +
    p('-54 196H54L55 214H-55', '#1b222c') +
    p('-9 193H9V217H-9', trim.light) +
    p('26 118L48 114L46 130L36 138L27 132', trim.mid) +
    line('M-46 122H-22M-46 129H-28', trim.light, 3) +
    '</g>'
  );
}

/** A person from the crown to the hips; the face's middle is the origin, the shoulders lie at 76. */
export function personShapes(name: string): string {
  const looks = looksOf(name);
  const [back, front] = (looks.woman ? womanHair : manHair)[looks.hairStyle];
  const { hair } = looks;
  return (
    p(back, hair.dark) +
    uniform(looks) +
    face(looks) +
    p(front, hair.mid) +
    `<clipPath id="h"><path d="M${front}Z"/></clipPath><path d="M4 -80H60V20H20L10 -30Z" fill="${hair.light}" clip-path="url(#h)"/>` +
    gearOn(looks)
  );
}
