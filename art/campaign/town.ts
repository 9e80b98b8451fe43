/*
 * Builds a stop as solids around a middle, turns them towards the viewer and draws them on a dark
 * ellipse. Houses come first, then the landmark, and sleep changes only paint: glowing parts turn
 * to stone and then everything is dulled. The ring for the player is a picture of its own.
 */
import { colors, mixColors } from '../draw/palette';
import { randomRow } from '../draw/random';
import { roundGradient, svg } from '../draw/svg';
import { drawSolids } from '../solids/render';
import { loft, type Paint, type Solid, turn } from '../solids/solid';
import { block, fire, lamp, landmark, stone } from './landmarks';

/** What stands at a stop of the campaign: a landmark among small houses, built and lit like the machines. */
export const town = (number: number, asleep: boolean) =>
  svg(
    { width: 260, height: 220, view: [-130, -140, 260, 220] },
    `<ellipse rx="119" ry="70" fill="#08111b" opacity=".35"/>${shapes(number, asleep)}`,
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

function shapes(number: number, asleep: boolean): string {
  // Started from the number of the stop. Nothing here takes more or fewer draws when asleep, so
  // the houses keep their places and sizes.
  const random = randomRow(number);
  const glow = (paint: Paint) => (asleep ? { ...stone } : paint);
  const solids: Solid[] = [];
  // Two rounds of 13 houses: the inner one 66 to 78 from the middle and up to 36 high, the outer
  // one 92 to 118 away and at most 16 high, so it doesn't hide what stands behind.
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
    // The window lies at 0.46 of the width, just outside the wall at 0.45; further in, the house
    // would swallow it.
    if (random() < 0.55)
      solids.push(
        ...loft(
          glow(random() < 0.6 ? fire : lamp),
          [h * 0.7, w * 0.5, 1, x, z + w * 0.46],
          [h * 0.45, w * 0.5, 1, x, z + w * 0.46],
        ),
      );
  }
  solids.push(...landmark(number, glow).flat());
  const dull = (solid: Solid): Solid => ({
    ...solid,
    paint: {
      ...solid.paint,
      dark: mixColors(solid.paint.dark, '#16222f', 0.6),
      mid: mixColors(solid.paint.mid, '#22344a', 0.6),
      light: mixColors(solid.paint.light, '#3a5268', 0.7),
    },
  });
  // First round the upright axis, then tipped towards the viewer. The other way round the ground
  // would lean sideways.
  return drawSolids(turn(turn(asleep ? solids.map(dull) : solids, [0, 28, 0]), [36, 0, 0]), { edge: 0.3 });
}
