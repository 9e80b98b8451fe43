import { colors, mixColors, type Tones } from '../draw/palette';
import { randomRow } from '../draw/random';
import { roundGradient, svg } from '../draw/svg';
import { drawSolids } from '../solids/render';
import { loft, type Paint, type Section, type Solid, turn } from '../solids/solid';

const stone: Tones = { dark: '#1d2c3b', mid: '#3d566c', light: '#86a3b8' };
const roof: Tones = { dark: '#5a2a1c', mid: '#b5532e', light: '#f0a06a' };
const fire: Paint = { dark: '#c4480f', mid: '#ff9a2e', light: '#ffe2a0', glow: true };
const lamp: Paint = { dark: '#1c8fae', mid: '#35d3f2', light: '#a6f3ff', glow: true };

const landmarks = ['docks', 'bunkers', 'furnace', 'chimney', 'tower'] as const;
type Landmark = (typeof landmarks)[number];

const block = (paint: Paint, x: number, z: number, w: number, d: number, h: number, ...more: Section[]) =>
  loft(paint, ...more, [h, w, d, x, z], [0, w, d, x, z]);

/** What stands at a stop of the campaign: a landmark among small houses, built and lit like the machines. */
export const town = (number: number, asleep: boolean) =>
  svg(
    { width: 260, height: 220, view: [-130, -140, 260, 220] },
    `<ellipse rx="119" ry="70" fill="#08111b" opacity=".35"/>${shapes(landmarks[number % landmarks.length], number, asleep)}`,
  );

/** The ring and the light around the place where the player stands. */
export const standing = () =>
  svg(
    { width: 290, height: 180, view: [-145, -90, 290, 180] },
    roundGradient('here', [
      [0, colors.amber, 0.5],
      [1, colors.amber, 0],
    ]) +
      '<ellipse rx="132" ry="78" fill="url(#here)"/>' +
      `<ellipse rx="122" ry="70" fill="none" stroke="${colors.amber}" stroke-width="3"/>` +
      `<ellipse rx="134" ry="78" fill="none" stroke="${colors.amber}" stroke-opacity=".5" stroke-width="1.5" stroke-dasharray="22 12"/>`,
  );

function shapes(kind: Landmark, seed: number, asleep: boolean): string {
  const random = randomRow(seed);
  const glow = (paint: Paint) => (asleep ? { ...stone } : paint);
  const solids: Solid[] = [];
  for (let i = 0; i < 26; i++) {
    const angle = (i / 13) * 6.283 + random() * 0.4;
    const far = i < 13 ? 66 + random() * 12 : 92 + random() * 26;
    const [x, z, w, h] = [
      Math.cos(angle) * far,
      Math.sin(angle) * far,
      11 + random() * 13,
      (i < 13 ? 12 : 6) + random() * (i < 13 ? 24 : 10),
    ];
    solids.push(...block(stone, x, z, w, w * 0.9, h));
    if (random() < 0.55)
      solids.push(
        ...loft(
          glow(random() < 0.6 ? fire : lamp),
          [h * 0.7, w * 0.5, 1, x, z + w * 0.46],
          [h * 0.45, w * 0.5, 1, x, z + w * 0.46],
        ),
      );
  }
  const main: Record<Landmark, () => Solid[][]> = {
    furnace: () => [
      loft(stone, [62, 46, 46, 0, 0, 12], [40, 84, 84, 0, 0, 22], [0, 92, 92, 0, 0, 24]),
      loft(glow(fire), [64, 34, 34, 0, 0, 9], [61, 38, 38, 0, 0, 10]),
      loft(glow(fire), [26, 30, 2, 0, 46], [8, 30, 2, 0, 46]),
      loft(roof, [96, 12, 12, -34, -20, 3], [0, 18, 18, -34, -20, 4]),
    ],
    bunkers: () =>
      [-34, 0, 34]
        .map((x) => loft(x ? stone : roof, [34, 16, 40, x, 0], [22, 28, 60, x, 0], [0, 30, 64, x, 0]))
        .concat([loft(glow(fire), [14, 12, 2, 0, 33], [2, 12, 2, 0, 33])]),
    chimney: () =>
      [-26, 2, 30]
        .flatMap((x, i) => [
          loft(i === 1 ? roof : stone, [110 + i * 22, 14, 14, x, i * 8 - 10, 4], [0, 28, 28, x, i * 8 - 10, 8]),
          loft(glow(fire), [113 + i * 22, 12, 12, x, i * 8 - 10, 3], [109 + i * 22, 15, 15, x, i * 8 - 10, 4]),
        ])
        .concat([loft(stone, [26, 90, 40, 0, 10], [0, 100, 50, 0, 10])]),
    docks: () => [
      loft(stone, [16, 96, 60, 0, 0, 10], [0, 106, 70, 0, 0, 12]),
      ...[-26, 22].map((x) => loft(roof, [84, 8, 8, x, -6], [16, 14, 14, x, -6])),
      ...[-26, 22].map((x) => loft(roof, [88, 9, 62, x, 10], [80, 9, 62, x, 10])),
      loft(glow(lamp), [18, 70, 8, 0, 22], [16, 70, 8, 0, 22]),
    ],
    tower: () => [
      loft(
        stone,
        [130, 10, 10, 0, 0, 3],
        [90, 26, 26, 0, 0, 8],
        [78, 40, 40, 0, 0, 12],
        [70, 24, 24, 0, 0, 7],
        [0, 44, 44, 0, 0, 13],
      ),
      loft(glow(lamp), [84, 44, 44, 0, 0, 13], [81, 44, 44, 0, 0, 13]),
    ],
  };
  solids.push(...main[kind]().flat());
  const dull = (solid: Solid): Solid => ({
    ...solid,
    paint: {
      ...solid.paint,
      dark: mixColors(solid.paint.dark, '#16222f', 0.6),
      mid: mixColors(solid.paint.mid, '#22344a', 0.6),
      light: mixColors(solid.paint.light, '#3a5268', 0.7),
    },
  });
  return drawSolids(turn(turn(asleep ? solids.map(dull) : solids, [0, 28, 0]), [36, 0, 0]), { edge: 0.3 });
}
