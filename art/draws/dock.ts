/*
 * Paints a hall in perspective as a single picture, built from back to front: wall, round gate,
 * deck with its grid, then the ribs from the farthest pair to the nearest. Gate, deck and ribs are
 * all placed from the middle at 640, 330, so moving that point shifts them together. The frame and
 * the path that fills it are exported too, so that other wide pictures can share the same bounds.
 */
import { colors, mixColors } from '../draw/palette';
import { circle, downGradient, line, path, short, svg } from '../draw/svg';
import { fade, glow } from './light';

/** Places of the draw reach beyond the screen of 1280 x 720: phones are wider, tablets higher. */
export const size = { width: 1700, height: 960, view: [-210, -120, 1700, 960] } as const;
/**
 * The rectangle of `size.view` written as a path: -210 + 1700 = 1490 and -120 + 960 = 840. Change
 * both together, or a backdrop no longer fits its frame.
 */
export const all = 'M-210 -120H1490V840H-210Z';

const [x, y] = [640, 330];

/** The round gate at the end of the dock, closed: light shows only between its blades. */
function gate(): string {
  const [gateY, r] = [y - 16, 218];
  const at = (angle: number, far: number) =>
    `${short(x + Math.cos((angle * Math.PI) / 180) * far)} ${short(gateY + Math.sin((angle * Math.PI) / 180) * far)}`;
  // A blade takes 36 degrees of the rim and ends on the inner circle 60 degrees further round,
  // which gives the twist. It shares a whole edge with the next blade: from + 96 here is from + 60
  // there. Steps of 7 modulo 10 use ten different shades and keep neighbours apart.
  const blades = Array.from({ length: 10 }, (_, i) => {
    const from = i * 36 + 8;
    return path(
      `M${at(from, r)}L${at(from + 18, r)}L${at(from + 36, r)}L${at(from + 96, r * 0.2)}L${at(from + 60, r * 0.2)}Z`,
      mixColors('#14222f', '#2c4558', ((i * 7) % 10) / 12),
      `stroke="#a5783a" stroke-width="3"`,
    );
  }).join('');
  const teeth = Array.from(
    { length: 20 },
    (_, i) =>
      `M${at(i * 18 - 3, r * 1.06)}L${at(i * 18 + 3, r * 1.06)}L${at(i * 18 + 2, r * 1.17)}L${at(i * 18 - 2, r * 1.17)}Z`,
  ).join('');
  // The discs shrink as they are stacked, so each leaves a ring of the one below. The clip trims
  // the strokes of the blades at the rim, and the last disc fills the hole they leave in the
  // middle.
  return (
    circle(x, gateY, r * 1.2, '#0c1722') +
    circle(x, gateY, r * 1.14, '#1c3040') +
    path(teeth, '#3a5870') +
    circle(x, gateY, r * 1.04, '#b37d33') +
    circle(x, gateY, r, '#0e1a26') +
    `<clipPath id="iris"><circle cx="${x}" cy="${gateY}" r="${r}"/></clipPath><g clip-path="url(#iris)">${blades}</g>` +
    circle(x, gateY, r * 0.2, '#a58a58') +
    glow('gate', x, gateY, r * 1.5, r * 1.5, fade(0, '#ffe2a0', 0.4, 0.3, '#ffb648', 0.17, 1, '#ffb648', 0))
  );
}

/** One pair of ribs of the hall; the far ones are smaller and lighter. */
function ribs(index: number): string {
  // Scale by distance: index 0 gives 1, index 4 gives 1 / 2.68 = 0.37. For the nearest pair `top`
  // is 330 - 470 = -140, just above the picture, so its upper end is out of sight.
  const near = 1 / (1 + index * 0.42);
  const [top, low] = [y - 470 * near, y + 318 * near];
  // One tone for each index from 0 to 4; a sixth pair needs a sixth tone.
  const tone = ['#0a1520', '#0a131d', '#0b1722', '#0f1f2d', '#14293a'][index];
  return [-1, 1]
    .map((side) => {
      const at = (far: number) => (x + side * far * near).toFixed(0);
      const lamp = `M${at(664)} ${top + 250 * near}L${at(656)} ${top + 250 * near}V${low - 170 * near}L${at(664)} ${low - 170 * near}Z`;
      return (
        path(
          `M${at(1900)} ${top}L${at(480)} ${top}L${at(672)} ${top + 150 * near}V${low}L${at(720)} ${low}V${low - 40}L${at(1900)} ${low}Z`,
          tone,
        ) +
        path(
          `M${at(672)} ${top + 150 * near}L${at(480)} ${top}L${at(494)} ${top}L${at(684)} ${top + 146 * near}V${low}L${at(672)} ${low}Z`,
          '#3a5f78',
          `opacity="${0.2 + index * 0.08}"`,
        ) +
        path(lamp, colors.cyan, `opacity="${0.35 + index * 0.06}"`)
      );
    })
    .join('');
}

/** The dock in which everything is delivered: a hall that runs towards its gate, hardly lit. */
export function dock(): string {
  // Boards lie 30 apart at the far end and 247 apart at y 840, so they fan out from the middle
  // one, i = 21. The gaps between the rows grow likewise, from 24 to 106.
  const boards = Array.from({ length: 43 }, (_, i) => `M${x + (i - 21) * 30} ${y + 106}L${x + (i - 21) * 247} 840`);
  const rows = [122, 146, 184, 240, 318, 424].map((down) => `M-210 ${y + down}H1490`);
  // Order matters: the deck hides the foot of the gate, and the ribs go from 4 down to 0 so that
  // near ones cover far ones.
  return svg(
    size,
    downGradient('hall', [0, '#04070b'], [0.46, '#12283a'], [0.58, '#224a61'], [0.6, '#12202d'], [1, '#05080d']) +
      path(all, 'url(#hall)') +
      gate() +
      downGradient('deck', [0, '#1d3a4e'], [0.2, '#14242f'], [0.7, '#05080d']) +
      path(`M-210 ${y + 116}H1490V840H-210Z`, 'url(#deck)') +
      line(boards.join('') + rows.join(''), '#6fa6c4', 1, 'opacity=".15"') +
      [4, 3, 2, 1, 0].map(ribs).join(''),
  );
}
