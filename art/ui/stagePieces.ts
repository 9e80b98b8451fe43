import { circle, downGradient, path, roundGradient, type Stop, svg } from '../draw/svg';

const slanted = (width: number, height: number, lean: number) => `M${lean} 0H${width}L${width - lean} ${height}H0Z`;

const bar = (...colors: Stop[]) =>
  svg({ width: 84, height: 9 }, downGradient('g', ...colors) + path(slanted(84, 9, 3.4), 'url(#g)'));

/** What stands about the units of a battle. */
export const stagePieces: Record<string, () => string> = {
  hpBack: () => svg({ width: 88, height: 13 }, path(slanted(88, 13, 4.6), '#05090e', 'opacity=".9"')),
  hpOwn: () => bar([0, '#b6ffce'], [0.4, '#4fe08a'], [1, '#27a862']),
  hpFoe: () => bar([0, '#ffc3a8'], [0.4, '#ff6a4d'], [1, '#cc3a24']),
  hpShield: () => bar([0, '#ffffff'], [1, '#bfeefc']),

  /** Lies under a unit: a ring that takes its side's colour, and the dark that even the lowest sun leaves there. */
  unitRing: () =>
    svg(
      { width: 220, height: 220, view: [-110, -110, 220, 220] },
      roundGradient('g', [
        [0, '#03070d', 0.8],
        [0.5, '#03070d', 0.42],
        [1, '#03070d', 0],
      ]) +
        circle(0, 0, 84, 'url(#g)') +
        circle(0, 0, 98, '#fff', 'fill-opacity=".1" stroke="#fff" stroke-opacity=".78" stroke-width="3"'),
    ),

  /** Dims the edges of a whole screen. */
  vignette: () =>
    svg(
      { width: 320, height: 180 },
      '<radialGradient id="g" cx="160" cy="95" r="215" gradientUnits="userSpaceOnUse">' +
        '<stop offset=".42" stop-color="#03070d" stop-opacity="0"/>' +
        '<stop offset="1" stop-color="#03070d" stop-opacity=".62"/></radialGradient>' +
        path('M0 0H320V180H0Z', 'url(#g)'),
    ),
};
