/*
 * Draws two backdrops, a market and a depot, and the pieces that go before them: two stalls of the
 * same size and two tags. Both stalls draw their shelves with `board` at the same two heights, so
 * what is laid out for one fits the other. Later shapes cover earlier ones, and the stalls rely on
 * it: the cloth hides the upper ends of the cords, and the posts hide the ends of the shelves.
 */
import { circle, cutPath, line, path, roundGradient, svg } from '../draw/svg';
import { litRoom, place, steps } from './place';

/** A market where everything costs fish, and the depot where somebody has counted wrong. */

const [wide, high] = [792, 570];
/** Upper edges of the two boards; the same in `stall.ts`. */
const boards = [230, 460];

export const market = () =>
  place(
    litRoom(0.62, 0.4, [0, '#5a4630'], [0.5, '#1f3a3a'], [1, '#0a151c']) +
      steps(11, -200, 160)
        .map(
          (x, i) =>
            circle(x, 40 + (i % 3) * 26, 5, '#ffe6a8', 'opacity=".8"') +
            circle(x, 40 + (i % 3) * 26, 34, '#ffc860', 'opacity=".07"'),
        )
        .join('') +
      path('M-210 590H1490V840H-210Z', '#0a1217', 'opacity=".6"'),
  );

/**
 * Three stripes below `y`: 14 for the upper face, 14 for the edge and 20 for the shadow under it,
 * so a shelf takes 48 in all.
 */
const board = (y: number, top: string, edge: string) =>
  path(`M14 ${y}H${wide}V${y + 14}H14Z`, top) +
  path(`M14 ${y + 14}H${wide}V${y + 28}H14Z`, edge) +
  path(`M14 ${y + 28}H${wide}V${y + 48}H14Z`, '#05090e', 'opacity=".35"');

const tinStall = () => {
  // Each flap is 51 wide at the top and 55 at the foot, so neighbours overlap by 4 and leave no
  // gap. The curve's control point lies 16 below the hem, which lets it sag by half of that, from
  // 46 to 54.
  const cloth = steps(16, -6, 51)
    .map(
      (x, i) =>
        path(`M${x + 10} 0H${x + 61}L${x + 55} 46q-28 16 -55 0Z`, i % 2 ? '#e9dfc4' : '#2f8a78') +
        path(`M${x + 10} 0H${x + 61}V8H${x + 10}Z`, '#05090e', 'opacity=".25"'),
    )
    .join('');
  const bulbs = steps(6, 62, 134)
    .map((x, i) => {
      const y = 64 + (i % 2) * 8;
      // The cord starts at 46, level with the highest points of the hem, so it comes out from
      // behind the cloth. It ends 5 above the bulb's middle, inside its radius of 6.
      return circle(x, y, 70, 'url(#bulb)') + line(`M${x} 46V${y - 5}`, '#1a1210', 2) + circle(x, y, 6, '#fff0c0');
    })
    .join('');
  return svg(
    { width: wide, height: high },
    roundGradient('bulb', [
      [0, '#ffe6a8', 0.75],
      [0.3, '#ffc860', 0.26],
      [1, '#ffc860', 0],
    ]) +
      path(`M14 24H${wide}V${high}H14Z`, '#241a16') +
      line(
        steps(15, 26, 56)
          .map((x) => `M${x} 24V${high}`)
          .join(''),
        '#120c0a',
        3,
        'opacity=".7"',
      ) +
      boards.map((y) => board(y, '#a8754a', '#6a4228')).join('') +
      path(`M0 0H24V${high}H0Z`, '#7d4f31') +
      path(`M18 0H24V${high}H18Z`, '#3a2418') +
      bulbs +
      cloth,
  );
};

export const depot = () =>
  place(
    litRoom(0.6, 0.3, [0, '#4a6880'], [0.45, '#22384c'], [1, '#0a131c']) +
      steps(8, -190, 220)
        .map((x, i) => {
          const top = 250 + ((i * 73) % 120);
          return (
            path(`M${x} ${top}H${x + 190}V600H${x}Z`, '#16283a', 'opacity=".7"') +
            line(`M${x} ${top + 60}H${x + 190}`, '#0a131c', 3, 'opacity=".5"')
          );
        })
        .join('') +
      path('M-210 600H1490V840H-210Z', '#0d1823') +
      line('M-210 640H1490', '#e0a020', 10, 'stroke-dasharray="46 30" opacity=".5"'),
  );

/** Steel, with beams in orange, and a lamp for each of its bays. */
const surplusRack = () => {
  const posts = [14, 782];
  // The bays lie about 254 apart and each glow is 300 wide, so the pools of light run into one
  // another.
  const bays = [141, 395, 648];
  return svg(
    { width: wide, height: high },
    roundGradient('lamp', [
      [0, '#dff0ff', 0.5],
      [0.4, '#9fc8e8', 0.16],
      [1, '#9fc8e8', 0],
    ]) +
      path(`M14 16H${wide}V${high}H14Z`, '#101c28') +
      path(`M14 16H${wide}V30H14Z`, '#2c4257') +
      bays
        .map(
          (x) =>
            `<ellipse cx="${x}" cy="60" rx="150" ry="170" fill="url(#lamp)"/>` +
            path(`M${x - 34} 30H${x + 34}L${x + 24} 44H${x - 24}Z`, '#8aa4ba') +
            path(`M${x - 24} 44H${x + 24}V48H${x - 24}Z`, '#f2fbff'),
        )
        .join('') +
      boards.map((y) => board(y, '#e08a2a', '#8a4a14')).join('') +
      boards.map((y) => line(`M20 ${y + 21}H${wide}`, '#5e300c', 4, 'stroke-dasharray="8 16"')).join('') +
      posts
        .map(
          (x) =>
            path(`M${x - 9} 8H${x + 9}V${high}H${x - 9}Z`, '#2f6a9c') +
            path(`M${x - 9} 8H${x - 4}V${high}H${x - 9}Z`, '#6aa4d0') +
            line(`M${x + 2} 20V${high}`, '#173a58', 5, 'stroke-dasharray="7 13"'),
        )
        .join(''),
  );
};

const priceTag = () =>
  svg({ width: 230, height: 60 }, path(cutPath(0, 0, 230, 60, 10), '#efe6cd') + path('M0 56H222L218 60H0Z', '#c9bd9a'));

/**
 * The view is centred on 0, 0, so the turn of -6 degrees goes about the tag's own middle. Turned,
 * the tag reaches about 58 to each side and 23 up and down, inside the view's 64 and 26.
 */
const soldOutTag = () =>
  svg(
    { width: 128, height: 52, view: [-64, -26, 128, 52] },
    `<g transform="rotate(-6)">${path('M-56 -17H56V17H-56Z', '#05090e', 'opacity=".4" transform="translate(2 4)"')}${path('M-56 -17H56V17H-56Z', '#e9dfc4')}${line('M-52 -13H52V13H-52Z', '#a89a76', 1.5)}</g>`,
  );

export const stallPieces: Record<string, () => string> = { tinStall, surplusRack, priceTag, soldOutTag };
