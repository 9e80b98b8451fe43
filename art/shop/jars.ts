/*
 * Draws a jar of diamonds whose size and filling grow with the step. jar builds the outline once
 * and uses it as clip, glass and rim, and stones fills a band of it with rows of turned stones.
 * The seed comes from the step.
 */
import { randomRow } from '../draw/random';
import { path, svg } from '../draw/svg';

/** Diamonds are sold by the jar: what is paid for lies below, and what the first purchase adds on top, in gold. */

const sizes = [
  [78, 70],
  [104, 112],
  [126, 152],
  [148, 196],
  [176, 246],
  [206, 300],
] as const;

/** Three faces of a stone; faces of one colour share a path, as there are hundreds. */
const faces = [
  [0, -12, 7, -3, 0, 12],
  [0, -12, -7, -3, 0, 12],
  [0, -12, 3, -3, 0, 12, -3, -3],
];
const blue = ['#69b9ee', '#2f77b8', '#dff4ff'];
const gold = ['#ffc858', '#e08a1a', '#fff0c0'];

/**
 * Rows climb from the foot until they reach the top; the size must be above zero or the loops
 * would not end. For foot 70, top 34 and size 1.1 the rows start at 62, 48.8 and 35.6. Stones are
 * 24 tall and rows 12 apart, both times the size, so they overlap.
 */
function stones(width: number, top: number, foot: number, size: number, colors: string[], seed: number): string {
  const random = randomRow(seed);
  // One path for each face; the colours follow the same order, and the last face lies on top.
  const d = ['', '', ''];
  for (let y = foot - 8; y > top; y -= 12 * size) {
    for (let x = 8; x < width - 4; x += 14 * size) {
      // Three draws for each stone, in this order; one more or fewer would rearrange all that
      // follow.
      const [cx, cy, turn] = [x + random() * 6, y + random() * 5, (random() * 2 - 1) * 1.1];
      const [sin, cos] = [Math.sin(turn) * size, Math.cos(turn) * size];
      faces.forEach((face, i) => {
        for (let k = 0; k < face.length; k += 2) {
          const [px, py] = [cx + face[k] * cos - face[k + 1] * sin, cy + face[k] * sin + face[k + 1] * cos];
          d[i] += `${k ? 'L' : 'M'}${px.toFixed(1)} ${py.toFixed(1)}`;
        }
        d[i] += 'Z';
      });
    }
  }
  return d.map((one, i) => path(one, colors[i])).join('');
}

/** `step` from 1 to 6. */
export function jar(step: number, isDoubled: boolean): string {
  const [w, h] = sizes[Math.min(step, sizes.length) - 1];
  const full = h - 34;
  // Doubled, each colour gets half the filling. For step 1 the height is 70 and the filling 36:
  // blue from 70 up to 52, gold from 52 up to 34.
  const own = isDoubled ? full / 2 : full;
  const size = 1.1 + (step - 1) * 0.13;
  const shape = `M0 24q0 -12 14 -16V0H${w - 14}v8q14 4 14 16V${h - 10}q0 10 -10 10H10q-10 0 -10 -10Z`;
  return svg(
    { width: w + 24, height: h + 26, view: [-12, -14, w + 24, h + 26] },
    `<ellipse cx="${w / 2}" cy="${h + 1}" rx="${w * 0.56}" ry="9" fill="#05090e" opacity=".6"/>` +
      `<clipPath id="jar">${path(shape, '#fff')}</clipPath><g clip-path="url(#jar)">` +
      path(shape, '#14344a', 'opacity=".8"') +
      stones(w, h - own, h, size, blue, step) +
      (isDoubled ? stones(w, h - full, h - own, size, gold, step + 9) : '') +
      path(`M8 0h7v${h}h-7ZM${w - 16} 0h4v${h}h-4Z`, '#ffffff', 'opacity=".36"') +
      '</g>' +
      path(shape, 'none', 'stroke="#bfe8f8" stroke-opacity=".75" stroke-width="2.5"') +
      path(`M8 -12h${w - 16}v14h${16 - w}Z`, '#8a6a44') +
      path(`M8 -12h${w - 16}v4h${16 - w}Z`, '#c9a06a'),
  );
}
