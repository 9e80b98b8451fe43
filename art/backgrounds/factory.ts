/*
 * Builds the hall as one SVG string from fixed coordinates. factory() defines the gradients and
 * stacks the layers from back to front, while wall() and arm() return bare shapes that point to
 * those gradients by id, such as `wall` and `spark`, so they need its picture around them. Both
 * take a side of -1 or 1 and multiply x by it, which mirrors them without a transform. The far
 * wall's foot is the shared horizon: side walls, floor and belts start from it.
 */
import { colors } from '../draw/palette';
import { downGradient, line, path, polygon, rightGradient, roundGradient, svg } from '../draw/svg';

/** Left, top, width and height; 0, 0 is the middle of the stand that the hall is built around. */
const view = [-1250, -900, 2500, 1100] as const;
/** The wall behind the stand, and the furnace gate in it. */
const far = { half: 430, top: -560, foot: -104 };
/**
 * The gate stands on far.foot. Its upper corners are cut by 40, so the flat top runs from -110 to
 * 110 and the outermost bars, at -100 and 100, still end on it.
 */
const gate = { half: 150, top: -430 };
const rail = -446;
/** How far the arms stand in the light of the stand. */
const inward = 36;

const both = (draw: (side: -1 | 1) => string) => draw(-1) + draw(1);

/** The side walls run towards the viewer, with ribs between which lamps burn. */
function wall(side: -1 | 1): string {
  // Depth 0 is the edge shared with the far wall, and growing depth comes nearer. Depth 1 gives x
  // 990, top -860 and foot 296; the walls are drawn to 1.6, where x is 1326, past the view's edge
  // at 1250.
  const x = (depth: number) => side * (far.half + depth * 560);
  const top = (depth: number) => far.top - depth * 300;
  const foot = (depth: number) => far.foot + depth * 400;
  // High and low are shares of the wall's height, 0 at the top and 1 at the foot, so a band widens
  // with the wall as it comes nearer.
  const strip = (from: number, to: number, high: number, low: number, fill: string) => {
    const at = (depth: number, share: number) => [x(depth), top(depth) + (foot(depth) - top(depth)) * share] as const;
    return polygon([at(from, high), at(to, high), at(to, low), at(from, low)], fill);
  };
  // Ribs grow wider and stand further apart towards the viewer. The first has width 0.06 and
  // covers 0.04 to 0.10, with its lamp from 0.13 to 0.16; a lamp is as broad as width - 0.03, so a
  // rib must be wider than that.
  const ribs = [0.04, 0.24, 0.5, 0.84, 1.26].map((at, index) => {
    const width = 0.06 + index * 0.02;
    // The fill text closes its own quote and leaves the one of `opacity` open, for polygon to
    // close after it.
    const lamp = strip(at + width + 0.03, at + width * 2, 0.34, 0.4, `${colors.amber}" opacity=".8`);
    const shine = strip(at + width, at + width * 3, 0.3, 0.62, `${colors.amber}" opacity=".05`);
    return strip(at, at + width, 0, 1, '#1d3346') + strip(at, at + width * 0.3, 0, 1, '#33526b') + shine + lamp;
  });
  return strip(0, 1.6, 0, 1, 'url(#wall)') + strip(0, 1.6, 0.66, 0.69, '#35546d') + ribs.join('');
}

/** An arm from the ceiling, bent towards the stand; its tool glows. */
function arm(side: -1 | 1): string {
  // The shift is applied before mirroring, so both arms move towards the middle: x 252 becomes 216
  // on the right and -216 on the left. The circles repeat this formula and must change with it.
  const at = (points: [number, number][]) => points.map(([x, y]) => [side * (x - inward), y] as const);
  const joint = (x: number, y: number, r: number) =>
    `<circle cx="${side * (x - inward)}" cy="${y}" r="${r}" fill="#4a6a83"/><circle cx="${side * (x - inward)}" cy="${y}" r="${r * 0.45}" fill="${colors.amber}"/>`;
  return (
    polygon(
      at([
        [252, -900],
        [300, -900],
        [290, -404],
        [262, -404],
      ]),
      '#27435a',
    ) +
    polygon(
      at([
        [252, -900],
        [266, -900],
        [272, -404],
        [262, -404],
      ]),
      '#3d607b',
    ) +
    polygon(
      at([
        [262, -420],
        [292, -408],
        [240, -262],
        [216, -274],
      ]),
      '#2c4a62',
    ) +
    polygon(
      at([
        [262, -420],
        [272, -416],
        [226, -270],
        [216, -274],
      ]),
      '#46698a',
    ) +
    polygon(
      at([
        [218, -276],
        [238, -262],
        [186, -232],
        [180, -246],
      ]),
      '#2c4a62',
    ) +
    joint(277, -412, 22) +
    joint(228, -268, 16) +
    `<circle cx="${side * (178 - inward)}" cy="-236" r="60" fill="url(#spark)"/><circle cx="${side * (180 - inward)}" cy="-238" r="4" fill="#fff6dd"/>`
  );
}

/** The hall in which support robots are built: a furnace behind, arms above the stand, a rail for finished ones. */
export function factory(): string {
  const [left, top, width, height] = view;
  const boards = Array.from({ length: 25 }, (_, i) => `M${(i - 12) * 60} ${far.foot}L${(i - 12) * 330} 260`).join('');
  const rows = [0, 14, 38, 78, 136, 216, 306].map((y) => `M${left} ${far.foot + y}h${width}`).join('');
  const panels = [0, 1, 2, 3, 4].map((i) => `M${-far.half} ${far.top + 60 + i * 82}H${far.half}`).join('');
  const bars = [-100, -50, 0, 50, 100].map((x) => `M${x} ${gate.top}V${far.foot}`).join('');
  const belt = (side: number) =>
    [0, 1, 2, 3, 4, 5].map((i) => {
      // Squaring i spaces the marks in perspective: they cover 0 to 8, 10 to 23, 40 to 58 and
      // finally 250 to 283 below the horizon.
      const [near, next] = [i * i * 10, i * i * 10 + 8 + i * 5];
      const x = (y: number) => side * (gate.half + 20 + y * 1.25);
      return polygon(
        [
          [x(near), far.foot + near],
          [x(near) + side * (14 + near * 0.2), far.foot + near],
          [x(next) + side * (14 + next * 0.2), far.foot + next],
          [x(next), far.foot + next],
        ],
        `${colors.amber}" opacity=".4`,
      );
    });
  // Later shapes cover earlier ones. The floor spans the full width, so the side walls must follow
  // it or their lower parts would vanish; the arms come last to pass before the rail.
  return svg(
    { width, height, view },
    downGradient('wall', [0, '#0a1420'], [0.55, '#14283a'], [1, '#0b1723']) +
      downGradient('far', [0, '#0f2030'], [0.6, '#1d384e'], [1, '#182f42']) +
      downGradient('deck', [0, '#2a3a47'], [0.45, '#131f2b'], [1, '#0a121b']) +
      downGradient('fire', [0, '#172230'], [0.45, '#33291f'], [1, '#b0651c']) +
      rightGradient('rail', [0, '#2b475e'], [0.5, '#5c8099'], [1, '#2b475e']) +
      roundGradient('heat', [
        [0, '#ffb04a', 0.3],
        [0.5, '#ff8a2a', 0.1],
        [1, '#ff8a2a', 0],
      ]) +
      roundGradient('spark', [
        [0, '#fff0c8', 0.9],
        [0.25, '#ffb52e', 0.35],
        [1, '#ffb52e', 0],
      ]) +
      path(`M${left} ${top}h${width}v${height}h${-width}Z`, '#0a131d') +
      path(`M${-far.half} ${far.top}H${far.half}V${far.foot}H${-far.half}Z`, 'url(#far)') +
      line(panels, '#27425a', 2) +
      path(`M${-gate.half} ${far.foot}V${gate.top + 40}l40 -40H${gate.half - 40}l40 40V${far.foot}Z`, 'url(#fire)') +
      line(bars, '#1a2b3a', 12) +
      line(`M${-gate.half} ${far.foot}V${gate.top + 40}l40 -40H${gate.half - 40}l40 40V${far.foot}`, '#3d5b73', 9) +
      path(`M${left} ${far.foot}h${width}v400h${-width}Z`, 'url(#deck)') +
      line(boards + rows, '#4f7690', 1, 'stroke-opacity=".2"') +
      `<ellipse cx="0" cy="${far.foot - 60}" rx="520" ry="330" fill="url(#heat)"/>` +
      belt(-1).join('') +
      belt(1).join('') +
      both(wall) +
      path(`M${left} ${rail}h${width}v12h${-width}Z`, 'url(#rail)') +
      both(arm),
  );
}
