import type { ModelData, ModelPart } from '../../src/engine/space/ModelData';
import { mixColors } from '../draw/palette';
import { randomRow, seedOf } from '../draw/random';
import { loft, move, type Paint, type Solid, turn } from '../solids/solid';
import { modelPart, plain } from './model';

const box = (
  paint: Paint,
  x: number,
  y: number,
  z: number,
  width: number,
  height: number,
  depth: number,
  cut = 0,
): Solid[] => loft(paint, [y + height, width, depth, x, z, cut], [y, width, depth, x, z, cut]);

const cyan = plain('#4fd1e8', true);
const amber = plain('#ffb52e', true);

/** Grounds and crates of a battle: a colour for each of their parts. */
const battlefields = [
  { ground: '#1d3042', lighter: '#223a4f', darker: '#182838', wall: '#22384b', crate: '#7d4a2c' },
  { ground: '#3a3028', lighter: '#45392f', darker: '#2e2620', wall: '#4a3b30', crate: '#37607a' },
  { ground: '#27404a', lighter: '#2f4c57', darker: '#1f343d', wall: '#35525e', crate: '#8a6a2c' },
];
type Battlefield = (typeof battlefields)[number];

/** Ground, crates and far towers of a battle, round the middle of the field; the camera looks along -z. */
export function battleMap(name: string): ModelData {
  const seed = seedOf(name);
  const random = randomRow(seed);
  const field = battlefields[name.endsWith('007') ? 0 : seed % 3];
  return {
    parts: [
      modelPart('ground', [...tiles(field, random), ...ringOfLamps(), ...marks()]),
      modelPart('props', props(field, random)),
      modelPart('towers', towers(random)),
    ],
  };
}

function tiles({ ground, lighter, darker }: Battlefield, random: () => number): Solid[] {
  const solids = box(plain(darker), 0, -1.2, -52, 240, 1, 130);
  for (let row = 0; row < 14; row++) {
    for (let column = -9; column <= 9; column++) {
      const color = random() < 0.14 ? lighter : (row + column) % 2 ? ground : mixColors(ground, darker, 0.5);
      solids.push(...box(plain(color), column * 2.4, -0.2, 6 - row * 2.4, 2.36, 0.2, 2.36));
    }
  }
  return solids;
}

/** Round the field, flat so that it reads from the low camera. */
const ringOfLamps = () =>
  Array.from({ length: 20 }, (_, i) => {
    const angle = (i / 20) * 2 * Math.PI;
    return move(
      turn(box(i % 5 ? plain('#4b6a84') : cyan, 0, 0, 0, 2, 0.015, 0.09), [0, 90 - (angle * 180) / Math.PI, 0]),
      [Math.cos(angle) * 8.6, 0, -2 + Math.sin(angle) * 5.6],
    );
  }).flat();

const marks = () =>
  [-1, 1].flatMap((side) => [
    ...box(plain('#4b6a84'), side * 1.4, 0, -2, 0.05, 0.015, 10),
    ...box(amber, side * 10.4, 0, -1.5, 0.09, 0.02, 12),
  ]);

function props({ wall, crate }: Battlefield, random: () => number): Solid[] {
  const solids: Solid[] = [];
  for (let i = 0; i < 26; i++) {
    const side = i % 2 ? 1 : -1;
    const [x, z, size] = [side * (9.5 + random() * 11), 3 - random() * 22, 0.7 + random() * 1.1];
    const body = box(plain(i % 3 ? wall : crate), 0, 0, 0, size * 1.4, size, size, 0.08);
    const lid = box(plain('#4b5a6b'), 0, size, 0, size * 1.2, 0.08, size * 0.8);
    solids.push(...move(turn([...body, ...lid], [0, random() * 60 - 30, 0]), [x, 0, z]));
  }
  for (let x = -24; x <= 24; x += 6) {
    solids.push(...box(plain(wall), x, 0, -13, 4.6, 0.9, 0.6, 0.1), ...box(amber, x, 0.5, -12.68, 1.2, 0.09, 0.04));
  }
  return solids;
}

function towers(random: () => number): Solid[] {
  const solids: Solid[] = [];
  for (let i = 0; i < 60; i++) {
    const z = -30 - (i % 3) * 17 - random() * 8;
    const [x, high, wide] = [(i - 30) * 3.1 + random() * 3, 3 + random() ** 2 * (9 - z * 0.08), 2 + random() * 3.4];
    // What stands farther off takes on the colour of the sky.
    const hazy = (color: string) => plain(mixColors(color, '#3a6684', Math.min(0.75, -z / 100)));
    solids.push(...loft(hazy('#16283a'), [high, wide * 0.72, wide * 0.72, x, z, 0.4], [-0.3, wide, wide, x, z, 0.5]));
    if (i % 4 === 0) solids.push(...loft(hazy('#22384b'), [high + 2, 0.1, 0.1, x, z], [high, 0.34, 0.34, x, z]));
    if (random() < 0.6)
      solids.push(...box(random() < 0.4 ? cyan : amber, x, high * 0.72, z + wide * 0.46, wide * 0.34, 0.12, 0.1));
  }
  return solids;
}

/** The hall in which a unit is shown, with its turntable (part `zhuanpan`) at the origin. */
export function showroom(): ModelData {
  const steel = plain('#22384b');
  const shade = plain('#15222f');
  const girder = plain('#34495e');
  const hall: Solid[] = [...box(shade, 0, -0.6, -4, 40, 0.4, 30), ...box(plain('#101b27'), 0, 0, -14, 40, 14, 0.6)];
  for (let x = -5; x <= 5; x++) {
    for (let z = -4; z <= 2; z++)
      hall.push(...box((x + z) % 2 ? steel : plain('#1d3042'), x * 3, -0.2, z * 3 - 2, 2.92, 0.16, 2.92));
  }
  for (const side of [-1, 1]) {
    for (let i = 0; i < 5; i++) {
      const z = -12 + i * 4;
      hall.push(...loft(girder, [9, 0.5, 0.7, side * 7.2, z], [0, 0.9, 1, side * 8.4, z]));
      hall.push(...box(i % 2 ? cyan : amber, side * 7.5, 3.4, z + 0.55, 0.1, 1.6, 0.06));
      hall.push(...box(girder, side * 3.6, 8.8, z, 7.4, 0.4, 0.5));
    }
    hall.push(
      ...box(steel, side * 5.6, 0, -5, 1.6, 1.1, 1.2, 0.1),
      ...box(plain('#b5652c'), side * 5.4, 0, -2.6, 1.2, 0.9, 1.2, 0.1),
    );
  }
  hall.push(...box(cyan, 0, 6.4, -13.6, 9, 0.12, 0.1), ...box(steel, 0, 0, -13.5, 10, 6.2, 0.3));
  const disc = (paint: Paint, high: number, r: number, low: number) =>
    loft(paint, [high, r * 2, r * 2, 0, 0, r * 0.586], [low, r * 2, r * 2, 0, 0, r * 0.586]);
  const table = [
    ...disc(girder, 0.12, 2.5, -0.04),
    ...disc(cyan, 0.13, 2.32, 0.1),
    ...disc(plain('#1a2a3a'), 0.15, 2.24, 0.1),
  ];
  for (let i = 0; i < 8; i++)
    table.push(...turn(box(i % 2 ? girder : amber, 0, 0.15, 1.9, 0.5, 0.02, 0.12), [0, i * 45, 0]));
  // The table's top lies at height 0, where the unit stands.
  const lowered = (solids: readonly Solid[]) => move(solids, [0, -0.15, 0]);
  return { parts: [modelPart('hangar', lowered(hall)), modelPart('zhuanpan', lowered(table))] };
}

/** Missiles fly towards +x. */
export function missile(name: string): ModelData {
  const color = ['#c9413a', '#3f86d8', '#e0a02c'][(Number(name.replace(/\D/g, '')) || 1) % 3];
  const along = (paint: Paint, ...sections: Parameters<typeof loft>[1][]) =>
    turn(loft(paint, ...sections), [0, 0, -90]);
  const body = [
    ...along(plain(color), [0.42, 0.02, 0.02, 0, 0, 0.005], [0.28, 0.12, 0.12, 0, 0, 0.03]),
    ...along(plain('#e4eaf0'), [0.28, 0.12, 0.12, 0, 0, 0.03], [-0.26, 0.13, 0.13, 0, 0, 0.03]),
    ...along(plain(color), [0.06, 0.135, 0.135, 0, 0, 0.03], [-0.02, 0.135, 0.135, 0, 0, 0.03]),
    ...along(plain(color), [-0.1, 0.01, 0.14], [-0.3, 0.012, 0.4]),
    ...along(plain(color), [-0.1, 0.14, 0.01], [-0.3, 0.4, 0.012]),
  ];
  const flame = along(amber, [-0.26, 0.1, 0.1, 0, 0, 0.03], [-0.62, 0.01, 0.01, 0, 0, 0.002]);
  const parts: ModelPart[] = [modelPart('missile', body), modelPart('flame', flame, { parent: 'missile' })];
  const burn = [0, 0.1, 0.2].map((time, i) => ({
    time,
    scale: [i === 1 ? 1.25 : 0.9, 1, 1] as [number, number, number],
  }));
  return { parts, clips: { idle: { duration: 0.2, loop: true, parts: { flame: burn } } } };
}
