/*
 * Draws one picture, a unit waiting at a stop in the rain, and offers it by name in `stopPieces`.
 * Sky, skyline, road, lamp and sign come first, then the unit on its shadow at (236, 446), and the
 * rain last so that it falls in front of everything.
 */
import { circle, downGradient, group, line, path, roundGradient, svg } from '../draw/svg';
import { unitShapes } from '../units/portrait';

/** A stop in the rain at which a machine waits. */
const unitStop = () => {
  const rain = Array.from({ length: 60 }, (_, i) => {
    // The remainders scatter the drops without chance, so the picture is the same at every call:
    // drop 5 starts at 485 % 430 = 55 and 755 % 500 = 255.
    const [x, y] = [(i * 97) % 430, (i * 151) % 500];
    return `M${x} ${y}l-7 26`;
  }).join('');
  return svg(
    { width: 400, height: 514 },
    downGradient('sky', [0, '#0e1a30'], [0.7, '#2c4a66'], [1, '#16242f']) +
      roundGradient('lamp', [
        [0, '#fff0c0', 0.9],
        [0.25, '#ffd890', 0.35],
        [1, '#ffd890', 0],
      ]) +
      path('M0 0H400V514H0Z', 'url(#sky)') +
      path('M0 420V300H50V260H110V320H160V240H230V300H290V270H350V330H400V420Z', '#142436') +
      path('M0 420H400V514H0Z', '#0f1a22') +
      line('M0 448H400', '#e0b040', 5, 'stroke-dasharray="34 22" opacity=".5"') +
      circle(64, 84, 190, 'url(#lamp)') +
      path('M58 84H70V440H58Z', '#6a7a88') +
      path('M34 62H94V112H34Z', '#e0602c') +
      path('M40 68H88V106H40Z', '#fff0d0') +
      path('M50 78H78V94H74V100H68V94H60V100H54V94H50Z', '#1c3a4a') +
      path('M54 82H62V88H54ZM66 82H74V88H66Z', '#8fd8f0') +
      '<ellipse cx="236" cy="446" rx="120" ry="18" fill="#05090e" opacity=".6"/>' +
      group('translate(236 446) scale(.52)', unitShapes('22501', { rim: '#ffe0a0', floor: '#4a7a9a' }, 1)) +
      line(rain, '#bcd8f0', 1.4, 'opacity=".35"'),
  );
};

export const stopPieces: Record<string, () => string> = { unitStop };
