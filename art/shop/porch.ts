/*
 * Draws the porch and the things that hang there: the wall with its rail, the cards on their
 * straps, the photo of a card's holder and a captain's permit. Card and photo are separate
 * pictures, so one card can be shown with different holders. Ships, units and people come from
 * their own modules and are scaled and clipped to fit here.
 */
import { colors, mixColors } from '../draw/palette';
import { circle, cutPath, downGradient, group, line, path, roundGradient, svg } from '../draw/svg';
import { personShapes } from '../people/person';
import { shipShapes } from '../ships/ship';
import { unitBust } from '../units/portrait';

/** The porch by the lock: cards on straps hang from its rail, and whatever else one needs outside. */

const steps = (count: number, from: number, step: number) => Array.from({ length: count }, (_, i) => from + i * step);

/**
 * Seams run every 90 from -160 to 1460 and rivets every 125 from -139 to 1486, which fills the
 * view from -210 to 1490. The rivets sit at y 85, the middle of the rail between 78 and 92.
 */
export const porch = () =>
  svg(
    { width: 1700, height: 960, view: [-210, -120, 1700, 960] },
    roundGradient(
      'porch',
      [
        [0, '#46657d'],
        [0.5, '#1d3042'],
        [1, '#0b131c'],
      ],
      'cx=".55" cy=".3" r=".75"',
    ) +
      path('M-210 -120H1490V840H-210Z', 'url(#porch)') +
      line(
        steps(19, -160, 90)
          .map((x) => `M${x} -120V840`)
          .join(''),
        '#0b131c',
        3,
        'stroke-opacity=".5"',
      ) +
      path('M-210 78H1490V92H-210Z', '#7089a1') +
      path('M-210 92H1490V100H-210Z', '#0b131c', 'opacity=".6"') +
      steps(14, -139, 125)
        .map((x) => circle(x, 85, 4, '#1c2a38'))
        .join(''),
  );

/**
 * The ship is a name for shipShapes; a bare number is enough and means the own side's ship of that
 * tech.
 */
const cards = [
  { paint: '#2a6f96', strap: '#4a9fe8', ship: '3' },
  { paint: '#8a5a1e', strap: '#ffb52e', ship: '1' },
];
/**
 * The last number is how far the strap rises above the card.
 */
const [width, height, above] = [512, 262, 56];

/** A card with its strap; the photo and the days are put on it. */
export function card(number: number): string {
  // Counted from 1, so only 1 and 2 have a card; another number throws here.
  const { paint, strap, ship } = cards[number - 1];
  const shape = cutPath(0, 0, width, height, 18);
  const middle = width / 2;
  // The view starts at -56 to take in the strap. The spare 12 and 16 at the right and the foot
  // hold the shadow, which is moved by 10 and 14. The strap reaches 10 below the card's upper edge
  // and is painted before it, so no gap shows.
  return svg(
    { width: width + 12, height: height + above + 16, view: [0, -above, width + 12, height + above + 16] },
    `<linearGradient id="p" x2="1" y2="1"><stop stop-color="${mixColors(paint, '#ffffff', 0.22)}"/><stop offset=".5" stop-color="${paint}"/><stop offset="1" stop-color="${mixColors(paint, colors.ink, 0.5)}"/></linearGradient>` +
      `<clipPath id="e">${path(shape, '#fff')}</clipPath>` +
      path(`M${middle - 16} ${-above}h32l6 ${above + 10}h-44Z`, strap) +
      path(`M${middle + 4} ${-above}h12l6 ${above + 10}h-16Z`, colors.ink, 'opacity=".3"') +
      group('translate(10 14)', path(shape, '#03070c', 'opacity=".5"')) +
      path(shape, 'url(#p)') +
      `<g clip-path="url(#e)">${group('translate(424 138) scale(.24)', shipShapes(ship, [14, -26, 0], 2))}` +
      path(`M250 0H330L190 ${height}H110ZM356 0H378L238 ${height}H216Z`, '#ffffff', 'opacity=".08"') +
      '</g>' +
      path(shape, 'none', 'stroke="#fff" stroke-opacity=".4" stroke-width="2"') +
      `<rect x="${middle - 34}" y="8" width="68" height="12" rx="6" fill="${colors.ink}"/>`,
  );
}

/** Who holds the card; "nobody" for a card that nobody has. */
export function photo(who: string): string {
  // A 2 and four more digits at the start mean a unit, and whatever follows is dropped: "20101_x"
  // gives "20101". Other names are taken for people.
  const unit = /^2\d{4}/.exec(who)?.[0];
  const nobody = path(
    'M73 30c22 0 34 18 34 40c0 22 -14 42 -34 42s-34 -20 -34 -42c0 -22 12 -40 34 -40ZM1 188c4 -44 30 -62 72 -62s68 18 72 62Z',
    colors.ink,
    'opacity=".5"',
  );
  // Worked out before the choice below, so personShapes is called with "nobody" as well and has to
  // accept it, though that result is not drawn. For people the first "head" is cut out of the
  // name: "head12" becomes "12".
  const face = unit
    ? unitBust(unit, 146, 180)
    : group('translate(73 80) scale(.42)', personShapes(who.replace('head', ''), { rim: '#bfe8f5' }));
  // The clip with cut corners holds both the dark ground and the figure, so a bust that is larger
  // than 146 by 180 does not stick out.
  return svg(
    { width: 146, height: 180 },
    `<clipPath id="f">${path(cutPath(0, 0, 146, 180, 12), '#fff')}</clipPath>` +
      `<g clip-path="url(#f)">${path('M0 0H146V180H0Z', colors.ink, 'opacity=".36"')}${who === 'nobody' ? nobody : face}</g>`,
  );
}

/** The permit for a new captain: a sheet on a board, with a seal. */
export const permit = () =>
  svg(
    { width: 560, height: 560 },
    downGradient('w', [0, '#8a5f3c'], [1, '#5f3d26']) +
      group('translate(10 14)', path(cutPath(0, 20, 540, 526, 18), '#03070c', 'opacity=".5"')) +
      path(cutPath(0, 20, 540, 526, 18), 'url(#w)') +
      path(cutPath(22, 52, 496, 474, 14), '#efe6cd') +
      path('M22 512H506L518 514V526H22Z', '#c9bd9a') +
      path('M200 8h140l14 40h-168Z', '#7b93ab') +
      path('M200 8h140l4 12h-148Z', '#c3d3e0') +
      circle(270, 16, 9, '#22303f') +
      line('M52 146H488', '#b3a682', 2) +
      group(
        'translate(430 96) rotate(-12)',
        circle(0, 0, 34, 'none', 'stroke="#b8341f" stroke-width="4" opacity=".75"') +
          path('M-18 4L-8 -10L0 0L8 -10L18 4L12 14H-12Z', '#b8341f', 'opacity=".75"'),
      ),
  );
