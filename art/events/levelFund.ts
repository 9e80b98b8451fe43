/*
 * Paints a cabin, a bunk with a packed bag, a shelf, and two kinds of pouch. The bunk alone is
 * built from solids, which are turned and then rendered; the rest is flat paths. Canvas and
 * leather are shared, so the bag on the bunk and the pouches have the same colours.
 */
import { colors, mixColors, tones } from '../draw/palette';
import { circle, cutPath, downGradient, line, path, roundGradient, svg } from '../draw/svg';
import { block, glowLamp, steel, wood } from '../solids/furniture';
import { drawSolids, halosOf } from '../solids/render';
import { loft, turn } from '../solids/solid';

/** A pilot's bunk, and the kit that is packed for the next level. */

export const bunkRoom = () => {
  // The ninth rib lies at x 1500, outside the view that ends at 1490, so eight are seen. The same
  // path is stroked twice, wide and dark, then thin and light, which gives each rib an edge.
  const ribs = Array.from({ length: 9 }, (_, i) => `M${-100 + i * 200} -120V600`).join('');
  return svg(
    { width: 1700, height: 960, view: [-210, -120, 1700, 960] },
    roundGradient(
      'cabin',
      [
        [0, '#4d5a44'],
        [0.45, '#26352f'],
        [1, '#0b1315'],
      ],
      'cx=".3" cy=".4" r=".8"',
    ) +
      path('M-210 -120H1490V840H-210Z', 'url(#cabin)') +
      line(ribs, '#0c1513', 10, 'opacity=".5"') +
      line(ribs, '#7f8f6f', 1.5, 'opacity=".25"') +
      path('M-210 600H1490V840H-210Z', '#0c1413') +
      line('M-210 600H1490', '#5f6f55', 3, 'opacity=".4"'),
  );
};

/**
 * Also gives the pouch its parameter type: whatever is passed there needs dark, mid and light.
 */
const canvas = tones(74, 22, 42);
const leather = tones(24, 46, 34);
const blanket = tones(206, 42, 40);

const bunk = () => {
  // The parts are placed upright and square, and the whole list is turned at once, so bag, lamp
  // and bed keep their places to one another. The two values of x give two posts each, one of 230
  // and one of 70, which makes four.
  const bed = turn(
    [
      ...block(wood, 0, 0, 0, 300, 12, 130, 2),
      ...[-146, 146].flatMap((x) => [
        ...block(steel, x, -40, -60, 10, 230, 10),
        ...block(steel, x, -40, 60, 10, 70, 10),
      ]),
      ...block({ dark: '#8a8578', mid: '#cfc8b6', light: '#f2ecdc' }, 0, 12, 0, 288, 20, 122, 6),
      ...block(blanket, 34, 30, 0, 216, 8, 126, 4),
      ...block({ dark: '#9a958a', mid: '#e4dece', light: '#ffffff' }, -108, 32, 0, 58, 16, 92, 8),
      // the kit bag
      ...loft(canvas, [158, 52, 52, 24, 6, 15], [148, 84, 84, 24, 6, 25], [40, 92, 92, 24, 6, 27]),
      ...loft(leather, [164, 30, 30, 24, 6, 9], [157, 40, 40, 24, 6, 12]),
      ...loft(leather, [118, 88, 88, 24, 6, 26], [110, 90, 90, 24, 6, 26]),
      ...loft(leather, [66, 93, 93, 24, 6, 27], [58, 94, 94, 24, 6, 27]),
      ...block(tones(42, 84, 52), 24, 78, 53, 34, 22, 2, 5),
      ...block(glowLamp, -110, 150, -56, 40, 10, 12, 3),
    ],
    [14, 24, 0],
  );
  // Halos and solids come from the same turned list; taking one of them from the unturned parts
  // would pull light and lamp apart. The ellipse names no cx, which in SVG means 0, the middle of
  // this view.
  return svg(
    { width: 360, height: 420, view: [-180, -260, 360, 420] },
    `<defs>${halosOf(bed)}</defs><ellipse cy="96" rx="170" ry="30" fill="#05090e" opacity=".5"/>` +
      drawSolids(bed, { place: { rim: '#ffe0a8', floor: '#3a5a4a' } }),
  );
};

/**
 * Takes the tones first and returns the drawing function, so one shape serves both pouches. The
 * flap is painted after the body, and strap and buckle after the flap, because each lies on the
 * one before.
 */
const pouch =
  ({ dark, mid, light }: typeof canvas) =>
  () =>
    svg(
      { width: 128, height: 158 },
      downGradient('b', [0, mid], [1, dark]) +
        path('M12 38H116L122 150L112 156H16L6 150Z', '#05090e', 'opacity=".4" transform="translate(3 4)"') +
        path('M12 34H116L122 148L112 154H16L6 148Z', 'url(#b)') +
        line('M16 144H112', light, 2, 'stroke-dasharray="6 5" opacity=".6"') +
        path('M8 12L18 4H110L120 12V46L110 54H18L8 46Z', mixColors(mid, light, 0.4)) +
        line('M16 46H112', dark, 2, 'stroke-dasharray="6 5" opacity=".7"') +
        path('M56 34H72V66H56Z', dark) +
        path('M54 46H74V62H54Z', 'none', 'stroke="#e8c878" stroke-width="3.5"'),
    );

/** Two boards on which the pouches stand. */
const kitShelf = () => {
  // The given y is the surface on which things stand. Below it come 14 of top, 14 of front and 16
  // of shadow, so the board at 222 ends at 266.
  const board = (y: number) =>
    path(`M0 ${y}H740V${y + 14}H0Z`, '#a8754a') +
    path(`M0 ${y + 14}H740V${y + 28}H0Z`, '#5e3a22') +
    path(`M14 ${y + 28}H726V${y + 44}H14Z`, '#05090e', 'opacity=".35"');
  const slats = Array.from({ length: 12 }, (_, i) => `M${62 * i + 28} 10V540`).join('');
  // Slats go before the boards, which hide them where they cross.
  return svg(
    { width: 740, height: 540 },
    path(cutPath(0, 0, 740, 540, 18), '#1b1512', 'opacity=".9"') +
      line(slats, '#0c0907', 3, 'opacity=".7"') +
      board(222) +
      board(422) +
      [14, 726].map((x) => circle(x, 18, 4, colors.dim)).join(''),
  );
};

export const levelFundPieces: Record<string, () => string> = {
  bunk,
  kitShelf,
  pouchFree: pouch(canvas),
  pouchExtra: pouch(leather),
};
