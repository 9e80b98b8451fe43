/*
 * Paints a storage room, the wall that holds the lockers, a sheet of light for that wall, and
 * single lockers shut or open. Wall and sheet have the same size, so one can lie exactly over the
 * other. Shut lockers are made from a row of paints, and each paint's index also seeds the small
 * differences between the doors.
 */
import { mixColors } from '../draw/palette';
import { randomRow } from '../draw/random';
import { circle, line, path, roundGradient, svg } from '../draw/svg';
import { litRoom, place, steps } from './place';

/** The lost luggage of a station: a wall of lockers that nobody has asked about. */

export const luggageRoom = () =>
  place(
    litRoom(0.3, 0.2, [0, '#7a5434'], [0.4, '#3a2c28'], [1, '#0d131c']) +
      line(
        steps(9, -210, 212)
          .map((x) => `M${x} -120V840`)
          .join(''),
        '#120d0a',
        6,
        'opacity=".35"',
      ) +
      path('M-210 560H1490V840H-210Z', '#120e0d', 'opacity=".7"'),
  );

/**
 * The size of one locker, shut or open alike, so an open one takes the place of a shut one without
 * moving anything.
 */
const [wide, high] = [187, 180];
const frame = `M0 0H${wide}V${high}H0Z`;

const lockerWall = () =>
  svg(
    { width: 792, height: 578 },
    path('M0 0H792V578H0Z', '#0a0f16') +
      path('M8 8H784V570H8Z', '#1d2834') +
      path('M8 8H784V12H8Z', '#5a7088', 'opacity=".6"'),
  );

/** The clerk's lamp reaches the first doors only. */
const lockerLight = () =>
  svg(
    { width: 792, height: 578 },
    roundGradient(
      'l',
      [
        [0, '#ffd9a0', 0.16],
        [0.4, '#ffd9a0', 0],
        [0.41, '#05090e', 0],
        [1, '#05090e', 0.5],
      ],
      'cx="0" cy=".1" r="1.3"',
    ) + path('M0 0H792V578H0Z', 'url(#l)'),
  );

/**
 * The index makes both the name and the seed. A new order changes which colour stands behind
 * lockerShut0, and which scratch it has.
 */
const paints = ['#2f5f6e', '#7a4a2c', '#3f6048', '#8a7a52', '#5a3f5e'];

/** The number's plate is the panel's. */
const shut = (paint: string, seed: number) => () => {
  // Started anew within each call from the door's own index, so doors do not take numbers from one
  // another. The indices 0, 1 and 2 give the seeds 7, 38 and 69.
  const random = randomRow(seed * 31 + 7);
  // Takes the first number of the row, and the scratch takes the next four. One more draw in
  // between would change every scratch.
  const base = mixColors(paint, '#16222e', 0.12 + random() * 0.12);
  const [lit, low] = [mixColors(base, '#f0dcb8', 0.3), mixColors(base, '#070c13', 0.45)];
  const scratch = `M${30 + random() * 50} ${70 + random() * 20}l${26 + random() * 30} ${8 + random() * 20}`;
  // The dark sheet goes first and shows as a rim of 4 around the door. The keyhole's light disc
  // sits 1 higher than the dark one beneath it, which makes it look raised.
  return svg(
    { width: wide, height: high },
    path(frame, low) +
      path(`M4 4H${wide - 4}V${high - 4}H4Z`, base) +
      path(`M4 4H${wide - 4}V8H4ZM4 4H8V${high - 4}H4Z`, lit, 'opacity=".7"') +
      line(`M64 132h60M64 143h60M64 154h60`, low, 4) +
      circle(wide - 28, 92, 12, low) +
      circle(wide - 28, 91, 10.5, lit) +
      path(`M${wide - 30} 85h4v12h-4Z`, '#070c13') +
      line(scratch, lit, 2, 'opacity=".5"'),
  );
};

/** With its door swung to the left. */
const open = (isGold: boolean) => () =>
  svg(
    { width: wide, height: high },
    roundGradient('g', [
      [0, isGold ? '#ffd27a' : '#2c3a48'],
      [1, isGold ? '#6a4312' : '#141d27'],
    ]) +
      path(frame, '#070c13') +
      path(`M18 12H${wide - 12}V${high - 34}H18Z`, 'url(#g)') +
      path(`M4 ${high}L20 ${high - 34}H${wide - 14}L${wide} ${high}Z`, isGold ? '#a8742a' : '#33424f') +
      path(`M0 0L14 10V${high - 12}L0 ${high}Z`, isGold ? '#c98a34' : '#4a5a5e') +
      path(`M12 9H15V${high - 11}H12Z`, '#d8c9a4', 'opacity=".6"'),
  );

export const luggagePieces: Record<string, () => string> = {
  lockerWall,
  lockerLight,
  ...Object.fromEntries(paints.map((paint, index) => [`lockerShut${index}`, shut(paint, index)])),
  lockerOpen: open(false),
  lockerOpenGold: open(true),
};
