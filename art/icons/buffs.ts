/*
 * Builds the markup of a 40 x 40 icon from a buff's name alone. The start of the name picks the
 * colour, and an ending of Up or Down is split off to become a corner arrow. What remains is
 * looked up among the filled signs, and a kind without one falls back to the strokes of
 * iconStrokes.
 */
import { colors, mixColors } from '../draw/palette';
import { cutPath, group, path, svg } from '../draw/svg';
import { iconStrokes } from './icons';

/** Signs for 22 pixels over a head: filled and few, on a field of 24 x 24. */
export const buffSigns: Record<string, string> = {
  burn: 'M12 2C14 7 19 9 18.5 15C18 19.5 15 22 12 22C8.5 22 5.5 19.5 5.5 15.500C5.5 12 7.5 11 8.5 7.500C10 9 10.5 10 10.8 11.500C12.5 9 12.8 5.5 12 2Z',
  stun: 'M12 1L14.5 8.500L22 6L17 12L23 16.500L15.5 16.500L14 23L10.5 17L4 20L6.5 13.500L1 9.500L8.5 9Z',
  silence:
    'M3 9V15H7L13 20V4L7 9ZM15 8L17 10.200L19.2 8L21 9.800L18.8 12L21 14.200L19.2 16L17 13.800L15 16L13.8 14.200L15.5 12L13.8 9.800Z',
  taunt: 'M12 1L21 8V16L12 23L3 16V8ZM10 6L10.8 14H13.200L14 6ZM10.5 16V18.500H13.500V16Z',
  shield: 'M12 2L21 5.500V12C21 17 17 20.5 12 22.500C7 20.5 3 17 3 12V5.500Z',
  repair: 'M9 2.500H15V9H21.500V15H15V21.500H9V15H2.500V9H9Z',
  atk: 'M21 2L20 8L11.5 16.500L14 19L12 21L8 17L4 21L3 20L7 16L3 12L5 10L7.5 12.500L16 4Z',
  def: 'M4 4H20V11C20 16.5 16.5 20 12 22C7.5 20 4 16.5 4 11ZM11 7V18L13 18V7Z',
  speed: 'M2 4L10 12L2 20H6.500L14.5 12L6.5 4ZM10.5 4L18.5 12L10.5 20H15L23 12L15 4Z',
  freeze:
    'M11 1H13V5L15.5 3L16.5 4.500L13 7.500V10.300L15.5 8.900L16.3 4.400L18.1 4.700L17.7 7.700L21 5.800L22 7.500L18.8 9.400L21.6 10.500L21 12.200L16.6 10.600L14.2 12L16.6 13.400L21 11.800L21.6 13.500L18.8 14.600L22 16.500L21 18.200L17.7 16.300L18.1 19.300L16.3 19.600L15.5 15.100L13 13.700V16.500L16.5 19.500L15.5 21L13 19V23H11V19L8.5 21L7.5 19.500L11 16.500V13.700L8.5 15.100L7.7 19.600L5.9 19.300L6.3 16.300L3 18.200L2 16.500L5.2 14.600L2.4 13.500L3 11.800L7.4 13.400L9.8 12L7.4 10.600L3 12.200L2.4 10.500L5.2 9.400L2 7.500L3 5.800L6.3 7.700L5.9 4.700L7.7 4.400L8.5 8.900L11 10.300V7.500L7.5 4.500L8.5 3L11 5Z',
  seal: 'M7 10V7.500A5 5 0 0 1 17 7.500V10H20V22H4V10ZM9.5 10H14.500V7.500A2.5 2.5 0 0 0 9.5 7.500ZM11 14V18.500H13V14Z',
  cloak: 'M2 12C6 5 18 5 22 12C18 19 6 19 2 12ZM12 8A4 4 0 1 0 12 16A4 4 0 1 0 12 8M4 19L19 3L21 5L6 21Z',
  charge: 'M14 1L4 13.500H10.500L9 23L20 9.500H13Z',
  screen: 'M2 20V13A10 10 0 0 1 22 13V20H18V13A6 6 0 0 0 6 13V20ZM9 20V14A3 3 0 0 1 15 14V20Z',
};

const harm = '#ff6a4d';
const help = '#5fe08a';
const control = '#c08bff';
/**
 * Both patterns are anchored at the start, so whatever follows a listed word does not matter.
 * Falls are listed in full because the bare stat is no harm: atkDown is harm, while atkUp matches
 * neither pattern and becomes help. A new bad buff has to be added here, or it turns green.
 */
const harms = /^(burn|atkDown|defDown|speedDown)/;
const controls = /^(stun|silence|taunt|freeze|seal)/;

/** The colour of what a buff does to its bearer. */
export const buffColor = (name: string) => (harms.test(name) ? harm : controls.test(name) ? control : help);

/** What a buff does, told by its sign; up or down by an arrow in the corner; for whom it is good by its colour. */
export function buffIcon(name: string): string {
  const color = buffColor(name);
  // The lazy first group leaves a closing Up or Down to the second: speedDown gives speed and
  // Down, burn gives burn and no trend. A name with a hyphen does not match and stands whole as
  // the kind.
  const [, kind, trend] = /^(\w+?)(Up|Down)?$/.exec(name) ?? [name, name];
  const bright = mixColors(color, '#ffffff', 0.5);
  const arrow = trend === 'Up' ? 'M31 22L39 31H34.500V39H27.500V31H23Z' : 'M31 39L23 30H27.500V22H34.500V30H39Z';
  // The order is the layering: plate, sign, arrow. A sign of 24 scaled by 1.1 is 26.4 wide, so 6.8
  // on each side centres it in 40. Even-odd filling turns inner outlines into holes.
  return svg(
    { width: 40, height: 40 },
    path(cutPath(1, 1, 38, 38, 7), mixColors(color, colors.ink, 0.8), `stroke="${color}" stroke-width="2"`) +
      (buffSigns[kind]
        ? group('translate(6.8 6.8) scale(1.1)', path(buffSigns[kind], bright, 'fill-rule="evenodd"'))
        : group('translate(6.8 6.8) scale(1.1)', iconStrokes(kind, bright, 2.4))) +
      (trend ? path(arrow, color, `stroke="${colors.ink}" stroke-width="3" paint-order="stroke"`) : ''),
  );
}
