/*
 * Draws the posters of the arena as SVG text, on demand and without state between calls. A
 * function builds its body in painting order, first the air, then light, then fighters, and hands
 * it to `poster`, which cuts a 700 by 800 view around a chosen x and darkens the foot. They share
 * one set of coordinates, in which y 560 is the lower edge.
 */
import type { Vec3 } from '../../src/engine/space/ModelData';
import { colors, mixColors } from '../draw/palette';
import { downGradient, path, svg } from '../draw/svg';
import { embers, fade, glow, rays } from '../draws/light';
import type { Pose } from '../units/body';
import { fighter } from './fighter';

/** The arena's ways in, each a fight. Their feet stand on the picture's lower part, under the words. */

const [width, height, ground] = [700, 800, 560];
/**
 * The sky starts at 560 - 800 = -240, so a view of full height ends exactly at `ground`.
 */
const [sky, left] = [ground - height, -150];

/** The poster with `middle` in its middle; below it gets dark for the words. */
const poster = (middle: number, body: string) => {
  // A middle of 201 shows x from -149 to 551. The air is painted from -250 to 800, so a middle
  // below 100 or above 450 would bare an edge.
  const x = middle - width / 2;
  // Covers y 310 to 560 and is painted after the body, so it dims legs that reach into it.
  const low = `M${x} ${ground - 250}H${x + width}V${ground}H${x}Z`;
  return svg(
    { width, height, view: [x, sky, width, height] },
    body + downGradient('words', [0, colors.ink, 0], [0.72, colors.ink, 0.93]) + path(low, 'url(#words)'),
  );
};

const air = (high: string, middle: string, low: string) =>
  downGradient('air', [0, high], [0.3, high], [0.72, middle], [1, low]) +
  path(`M${left - 100} ${sky}H800V${ground}H${left - 100}Z`, 'url(#air)');

/** At full speed, towards the viewer; the leg of that side is in front. */
const running = (side: 1 | -1): Pose => {
  // The leg in front. `side` flips the second and third angles, which mirrors the pose.
  const [thigh, shin, foot]: Vec3[] = [
    [-66, side * 6, side * 6],
    [62, 0, 0],
    [-10, 0, 0],
  ];
  const [farThigh, farShin, farFoot]: Vec3[] = [
    [34, 0, side * -4],
    [54, 0, 0],
    [30, 0, 0],
  ];
  const body: Pose = { hips: [10, 0, 0], chest: [14, side * 12, 0], head: [-16, side * -10, 0] };
  // With 1 the left leg leads, with -1 the right one; hips, chest and head come from the same
  // `body`.
  return side > 0
    ? { ...body, thighL: thigh, shinL: shin, footL: foot, thighR: farThigh, shinR: farShin, footR: farFoot }
    : { ...body, thighR: thigh, shinR: shin, footR: foot, thighL: farThigh, shinL: farShin, footL: farFoot };
};

/** Two that run for the same point. */
const race = () => {
  const place = { rim: '#c8f8ff', floor: '#2b7f9a' };
  const beams = { count: 30, seed: 4, reach: 900, from: 50, width: 6 };
  // The second runner is larger and lower, thus nearer, and has to be painted last to overlap the
  // first.
  return poster(
    201,
    air('#0b2a44', '#1f6c93', '#7fd0ea') +
      rays(230, 210, fade(0, '#e8fbff', 0.8, 1, '#4fd1e8', 0), beams) +
      glow('finish', 230, 210, 200, 190, fade(0, '#e8fbff', 0.9, 0.5, '#7fe3f5', 0.35, 1, '#4fd1e8', 0)) +
      fighter('22401', { at: [318, 470, 0.5], place, pose: running(1), view: [4, -26, -4], camera: 1300 }) +
      fighter('21401', { at: [152, 540, 0.66], place, pose: running(-1), view: [4, 22, 5], camera: 1100 }),
  );
};

/** Steps of bronze, silver and gold, and somebody who has come far. */
const ladder = () => {
  const step = (color: string, index: number) => {
    // Each step begins 130 further left and 92 lower: 250, 214, then 120, 306, then -10, 398. All
    // reach down to 600, so they must be painted from the highest to the lowest, or a higher one
    // would cover the next.
    const [x, y] = [250 - index * 130, 214 + index * 92];
    return (
      path(`M${x} ${y}H640V600H${x}Z`, mixColors(color, '#1a1020', 0.55)) +
      path(`M${x} ${y}L${x + 26} ${y - 22}H660V${y}Z`, color) +
      path(`M${x} ${y}H640V${y + 7}H${x}Z`, mixColors(color, '#ffffff', 0.45))
    );
  };
  const beams = { count: 16, seed: 7, reach: 700, from: 50, width: 9 };
  return poster(
    184,
    air('#1c1426', '#54304e', '#c8704a') +
      glow('top', 340, 130, 300, 260, fade(0, '#ffe2a0', 0.95, 0.3, '#ffb648', 0.45, 1, '#ffb648', 0)) +
      rays(340, 120, fade(0, '#ffe2a0', 0.6, 1, '#ffb648', 0), beams) +
      step('#ffc858', 0) +
      fighter('26501', { at: [322, 206, 0.26], place: { rim: '#ffd98a', floor: '#c0701a' }, view: [3, -16, 0] }) +
      step('#a9b8c6', 1) +
      step('#a86a42', 2) +
      fighter('23502', { at: [138, 398, 0.49], place: { rim: '#ffd98a', floor: '#5a3040' }, view: [3, 24, 0] }),
  );
};

/** The last one standing in the lights of the stands. */
const elite = () =>
  poster(
    179,
    air('#10060c', '#5a1420', '#c83a2a') +
      [40, 150, 260, 370]
        .map((x, i) => `M${x} ${sky}L${x + 26} ${sky}L${130 + i * 70} 560H${20 + i * 90}Z`)
        .map((beam) => path(beam, '#ffe2a0', 'opacity=".16"'))
        .join('') +
      path(embers(160, 6, [-160, 150, 660, 220], 2.6), '#ffd98a', 'opacity=".85"') +
      glow('sand', 200, 520, 250, 60, fade(0, '#ffe2a0', 0.9, 1, '#ffb648', 0)) +
      fighter('25502', {
        at: [208, 570, 0.76],
        place: { rim: '#ffd98a', floor: '#c0402a' },
        view: [2, -16, 0],
        camera: 1600,
        eye: 200,
      }),
  );

export const posters = { race, ladder, elite };
