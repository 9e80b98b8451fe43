import { downGradient, line, path, svg } from '../draw/svg';
import { fade, glow } from '../draws/light';

/** A wall with marks for the height, before which suspects stand; drawn higher than any screen needs. */
const wall = () => {
  const marks = Array.from({ length: 10 }, (_, index) => 118 + (index - 4) * 54);
  return svg(
    { width: 1740, height: 1120, view: [-230, -270, 1740, 1120] },
    downGradient('wall', [0, '#0b141d'], [0.4, '#101b27'], [0.78, '#2b4254'], [1, '#3a5568']) +
      path('M-230 -270H1510V441H-230Z', 'url(#wall)') +
      marks
        .map((y, index) =>
          path(`M-230 ${y}H1510V${y + (index % 2 ? 2 : 4)}H-230Z`, '#8fb0c4', `opacity="${index % 2 ? 0.16 : 0.3}"`),
        )
        .join('') +
      downGradient('floor', [0, '#16232f'], [0.7, '#080d13']) +
      path('M-230 440H1510V850H-230Z', 'url(#floor)') +
      line('M-230 440H1510', '#6f94ab', 2, 'opacity=".5"'),
  );
};

/** The lamp over one of them, its light, and the spot on the floor. */
const lamp = (light: string, bulb: string, strength: number) =>
  svg(
    { width: 292, height: 430, view: [-146, 50, 292, 430] },
    path('M-3 50H3V66H-3Z', '#0b141d') +
      path('M-34 64H34L132 452H-132Z', light, `opacity="${strength}"`) +
      path('M-40 64H40L30 76H-30Z', bulb) +
      glow('spot', 0, 452, 140, 24, fade(0, light, 0.6, 1, light, 0)),
  );

export const lineUpPieces = {
  wall,
  lamp: () => lamp('#d8f3ff', '#b8d8e8', 0.09),
  lampWarm: () => lamp('#ffe2a0', '#fff3d0', 0.2),
};
