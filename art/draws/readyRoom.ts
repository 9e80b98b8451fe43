/*
 * Paints a room with a window on the left and lockers on the right, in the same frame as the dock.
 * The lockers are built once on loading, while the rest is put together at each call. Layers go
 * from back to front: wall, evening sky, sun, the waiting unit inside the pane, window frame,
 * lockers, and finally light and shade over everything.
 */
import { downGradient, group, path, svg } from '../draw/svg';
import { drawSolids, halosOf } from '../solids/render';
import { againstLight, standingSolids } from '../units/portrait';
import { all, size } from './dock';
import { fade, glow } from './light';

/** Whoever flies next looks out at it. */
const waiting = '23501';

/**
 * Each locker is 86 wide in a step of 92, so 6 units of wall show between neighbours; the first
 * starts at 846, just behind the window frame's edge at 848.
 */
const lockers = Array.from({ length: 8 }, (_, i) => {
  const x = 846 + i * 92;
  return (
    path(`M${x} 130H${x + 86}V600H${x}Z`, ['#26364a', '#223144', '#2b3d52', '#22303f'][i % 4]) +
    path(`M${x} 130H${x + 6}V600H${x}Z`, '#49637c') +
    [0, 1, 2].map((k) => path(`M${x + 24} ${168 + k * 12}h40v4h-40Z`, '#0f1924')).join('') +
    path(`M${x + 66} 350h6v40h-6Z`, '#8fa9bf')
  );
}).join('');

/** Where pilots wait: lockers, and a window on the flight deck at dusk. */
export function readyRoom(): string {
  const unit = againstLight(standingSolids(waiting), '#2a1830');
  // The unit stands at y 640, below the sill at 500, so the clip to the pane is what cuts it off
  // there. The frame has to follow the clipped group to cover its edges. The dark blot comes last
  // because it dims whatever lies beneath it.
  return svg(
    size,
    downGradient('wall', [0, '#0e1524'], [1, '#1d2a3c']) +
      path(all, 'url(#wall)') +
      downGradient('out', [0, '#2a2148'], [0.45, '#8a3a52'], [0.8, '#ff9a4a'], [1, '#ffd98a']) +
      path('M-210 96H836V500H-210Z', 'url(#out)') +
      glow('sun', 330, 470, 300, 260, fade(0, '#fff3d0', 1, 0.2, '#ffd98a', 0.8, 1, '#ff9a4a', 0)) +
      `<clipPath id="pane"><path d="M-210 96H836V500H-210Z"/></clipPath><g clip-path="url(#pane)">` +
      group(
        'translate(742 640) scale(.86)',
        halosOf(unit) + drawSolids(unit, { place: { rim: '#ff9a5a', floor: '#3a1a2a' }, grain: 1 }),
      ) +
      path('M-210 484L836 470V500H-210Z', '#3a1c30') +
      '</g>' +
      [-204, 4, 212, 420, 628, 836].map((x) => path(`M${x - 7} 90h14V506h-14Z`, '#0d1420')).join('') +
      path('M-210 84H848V98H-210ZM-210 498H848V514H-210Z', '#0d1420') +
      path('M-210 514H848V520H-210Z', '#5a7088') +
      lockers +
      path('M212 600H836L1080 840H-80Z', '#ff9a4a', 'opacity=".12"') +
      glow('soft', 560, 380, 330, 330, fade(0, '#1a1020', 0.62, 1, '#1a1020', 0)),
  );
}
