/*
 * Draws a corridor in one-point perspective: the same six-cornered outline is scaled again and
 * again around one vanishing point. `sizeOf` gives the scale of a gate, `corner` turns it into
 * screen points, and `corridor` lays walls, gates, far light and floor over one another in that
 * order. The chosen light grows stronger from gate to gate.
 */
import { colors, mixColors } from '../draw/palette';
import { downGradient, line, path, short } from '../draw/svg';
import { band, haze, motes, room } from '../places/hall';

/** Where the corridor ends, and the outline of a gate around that point. */
const [middle, end] = [604, 300];
/**
 * Offsets from the vanishing point at size 1, from the lower left over the ceiling to the lower
 * right. The closing edge between last and first is the floor line at 250.
 */
const outline = [
  [-430, 250],
  [-430, -96],
  [-300, -262],
  [300, -262],
  [430, -96],
  [430, 250],
] as const;
/**
 * The floor and its lanes start at `ground(6)`, the last of seven gates, and the sills list 1 to
 * 5: a change here has to be made there too.
 */
const gates = 7;
/** How large each gate looks, the nearest first. */
const sizeOf = (gate: number) => 1.16 / (1 + gate * 0.52);
const corner = (index: number, size: number) => {
  const [x, y] = outline[index];
  return `${short(middle + x * size)} ${short(end + y * size)}`;
};
const gate = (size: number) => `M${outline.map((_, index) => corner(index, size)).join('L')}Z`;

/** The light that burns at the end, and what it does to the walls. */
const lights = [
  ['#6ab4f4', '#17408a'],
  ['#ffb648', '#a8481a'],
  ['#ff7a52', '#8a1f1c'],
  ['#c49aff', '#4a2390'],
];

/** A corridor of gates, each a floor; the light of its camp burns at the end. */
export function corridor(type: number): string {
  // `type` counts from 1 to 4; any other number finds no pair, and the destructuring throws.
  const [light, deep] = lights[type - 1];
  const far = mixColors(light, '#fff6e0', 0.6);
  /** Walls and ceiling up to the nearest gate. */
  const near = [0.3, 0.16, 0.05, 0.16, 0.3].map((lit, index) =>
    path(
      `M${corner(index, 1.3)}L${corner(index + 1, 1.3)}L${corner(index + 1, 3)}L${corner(index, 3)}Z`,
      mixColors('#0a0b10', deep, lit * 0.5),
    ),
  );
  // Index 0 and 5 are left out: those are the lower corners, where no two of the five panels meet.
  const seams = [1, 2, 3, 4].map((index) => `M${corner(index, 1.3)}L${corner(index, 3)}`);
  const wall = (at: number) => {
    // `warm` runs from 0 at the nearest gate to 1 at the last: gate 3 of 0 to 6 gets 0.5, half the
    // way to the colour of the light.
    const [size, warm] = [sizeOf(at), at / (gates - 1)];
    const lamp = (side: number) =>
      `M${short(middle + side * 452 * size)} ${short(end - 60 * size)}H${short(middle + side * 466 * size)}V${short(end + 110 * size)}H${short(middle + side * 452 * size)}Z`;
    const sign = `M${short(middle - 92 * size)} ${short(end - 302 * size)}H${short(middle + 92 * size)}L${short(middle + 76 * size)} ${short(end - 254 * size)}H${short(middle - 76 * size)}Z`;
    return (
      path(gate(size * 1.16), mixColors('#1c2028', light, warm * 0.7)) +
      path(gate(size * 1.06), mixColors('#0b0c11', mixColors(deep, '#000000', 0.4), warm)) +
      path(gate(size), mixColors('#15141a', deep, warm ** 1.3)) +
      path(lamp(-1) + lamp(1), at < 2 ? colors.cyan : light, 'opacity=".85"') +
      (at < 5 ? path(sign, '#0b0c11', `stroke="${light}" stroke-opacity=".6"`) : '')
    );
  };
  const last = sizeOf(gates - 1);
  // 250 is the lower edge of `outline`, so a sill lies at the foot of its gate: gate 0 has size
  // 1.16 and stands at 300 + 290 = 590.
  const ground = (at: number) => end + 250 * sizeOf(at);
  // Lanes widen from 4 units at the last gate to 32 at the lower edge of the picture.
  const lanes = [-300, -110, 110, 300].map(
    (x) =>
      `M${middle + x * last - 2} ${ground(6)}H${middle + x * last + 2}L${middle + x * 1.9 + 16} 850H${middle + x * 1.9 - 16}Z`,
  );
  const sills = [1, 2, 3, 4, 5].map((at) => `M${middle - 430 * sizeOf(at)} ${ground(at)}H${middle + 430 * sizeOf(at)}`);
  return room(
    band(-130, 850, '#07080c') +
      near.join('') +
      line(seams.join(''), mixColors('#1c2028', light, 0.2), 3) +
      Array.from({ length: gates }, (_, at) => wall(at)).join('') +
      path(gate(last * 0.9), far) +
      haze(middle, end + 8, 360, far, 0.9) +
      `<defs>${downGradient('way', [0, light], [0.1, deep], [0.44, mixColors(deep, '#14151c', 0.85)], [1, '#0a0b10'])}</defs>` +
      path(`M${middle - 430 * last} ${ground(6)}H${middle + 430 * last}L1400 850H-192Z`, 'url(#way)') +
      path(lanes.join(''), light, 'opacity=".5"') +
      line(sills.join(''), light, 1.5, 'opacity=".3"') +
      motes(80, far, 5, 0.75),
  );
}
