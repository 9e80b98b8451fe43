/*
 * Draws the lift's scenery as three separate SVG pictures: the lounge wall, the doors with their
 * dial, and the needle. The needle is apart so that it can turn while the dial stays still. ticks
 * computes the dial's marks for the doors.
 */
import { downGradient, line, path, roundGradient, svg } from '../draw/svg';

/** The lift to the upper decks, for those who are let up: brass, wood and a dial above its doors. */

export const lounge = () =>
  svg(
    { width: 1700, height: 960, view: [-210, -120, 1700, 960] },
    roundGradient(
      'wall',
      [
        [0, '#3f5a50'],
        [0.55, '#1c2c2a'],
        [1, '#0a1213'],
      ],
      'cx=".32" cy=".4" r=".8"',
    ) +
      downGradient('floor', [0, '#5a3a24'], [1, '#1a100a']) +
      path('M-210 -120H1490V840H-210Z', 'url(#wall)') +
      line(
        Array.from({ length: 13 }, (_, i) => `M${-170 + i * 140} 96h112v330h-112Z`).join(''),
        '#c9a05a',
        2,
        'stroke-opacity=".26"',
      ) +
      path('M-210 470H1490V482H-210Z', '#c9a05a', 'opacity=".6"') +
      path('M-210 482H1490V600H-210Z', '#2c1d14') +
      path('M-210 600H1490V840H-210Z', 'url(#floor)'),
  );

/**
 * One mark more than there are levels, as both ends count: 15 levels give 16 marks, 12 degrees
 * apart. The number must be above zero.
 */
const ticks = (levels: number, from: number, to: number) =>
  Array.from({ length: levels + 1 }, (_, level) => {
    // Runs from the left end over the top to the right. Level 0 of 15 goes from (42, 150) to (28,
    // 150), level 15 from (258, 150) to (272, 150).
    const angle = Math.PI - (level / levels) * Math.PI;
    // The sine is negated because y grows downwards in SVG; without it the marks would hang below
    // the dial.
    const [x, y] = [Math.cos(angle), -Math.sin(angle)];
    return `M${(150 + x * from).toFixed(1)} ${(150 + y * from).toFixed(1)}L${(150 + x * to).toFixed(1)} ${(150 + y * to).toFixed(1)}`;
  }).join('');

/** Its needle is a node of its own, 150 from the upper edge. */
export const liftDoors = () =>
  svg(
    { width: 300, height: 576 },
    downGradient('b', [0, '#e8c27a'], [0.4, '#a87a36'], [1, '#5f421c']) +
      downGradient('d', [0, '#7d6a4a'], [0.5, '#4e4130'], [1, '#241d15']) +
      path('M6 150A144 144 0 0 1 294 150Z', 'url(#b)') +
      path('M20 144A130 130 0 0 1 280 144Z', '#16211f') +
      line(ticks(15, 108, 122), '#e8c27a', 3) +
      path('M0 150H300V576H282V172H18V576H0Z', 'url(#b)') +
      path('M18 172H282V576H18Z', 'url(#d)') +
      path('M148 172h4V576h-4Z', '#0b0806') +
      line('M36 196H132V552H36ZM168 196H264V552H168Z', '#c9a05a', 2, 'stroke-opacity=".5"'),
  );

/**
 * Points straight up, which is the middle of the dial. The tip is at (8, 0) and the round end is
 * centred on (8, 88).
 */
export const needle = () =>
  svg({ width: 16, height: 100 }, path('M8 0L13 88a5 5 0 0 1 -10 0Z', '#ff6a4d') + path('M8 0L8 94L3 88Z', '#c0392b'));
