import { colors } from '../draw/palette';
import { downGradient, line, path, roundGradient, svg } from '../draw/svg';

const size = { width: 184, height: 60, view: [-92, -30, 184, 60] as const };

/** A tile of the formation's grid leans as its rows run: towards the middle of the screen for the own side. */
const tileShape = (side: 1 | -1): string => {
  const corner = (along: number, deep: number) => `${side * (along * 66 + deep * 22)} ${-deep * 27}`;
  return `M${corner(-0.78, 1)}L${corner(1, 1)}L${corner(1, -0.5)}L${corner(0.78, -1)}L${corner(-1, -1)}L${corner(-1, 0.5)}Z`;
};

const tile = (side: 1 | -1, ink: string, filling: number, more = '') =>
  path(
    tileShape(side),
    ink,
    `fill-opacity="${filling}" stroke="${ink}" stroke-opacity=".9" stroke-width="2.5" ${more}`,
  );

/** What the formation is placed on. */
export const formationPieces: Record<string, () => string> = {
  tileOwn: () => svg(size, tile(1, colors.cyan, 0.26)),
  tileFoe: () => svg(size, tile(-1, '#ff6a5a', 0.26)),
  tileFlash: () => svg(size, path(tileShape(1), '#d8f7ff')),
  tileFree: () =>
    svg(size, tile(1, colors.cyan, 0.1, 'stroke-dasharray="11 7"') + line('M-15 0H15M0 -13V13', colors.cyan, 4.5)),
  unitShadow: () =>
    svg(
      { width: 190, height: 44 },
      `${roundGradient('g', [
        [0, '#03070d', 0.8],
        [0.6, '#03070d', 0.5],
        [1, '#03070d', 0],
      ])}<ellipse cx="95" cy="22" rx="95" ry="22" fill="url(#g)"/>`,
    ),

  /** Behind a unit's level, and the corner that says that it stands on the grid. */
  benchFoot: () =>
    svg(
      { width: 94, height: 42 },
      downGradient('g', [0, colors.ink, 0], [0.7, colors.ink, 0.95]) + path('M0 0H94V32L84 42H0Z', 'url(#g)'),
    ),
  benchTick: () =>
    svg({ width: 34, height: 34 }, path('M0 0H34V34Z', colors.cyan) + line('M15 9L20 14L29 4', colors.ink, 3.5)),
};
