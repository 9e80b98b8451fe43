import type { Stop } from '../draw/svg';
import { path, roundGradient, svg } from '../draw/svg';

/** The place behind an event's panel: as large as the longest phone and the highest tablet, the usual screen in its middle. */
export const place = (shapes: string) => svg({ width: 1700, height: 960, view: [-210, -120, 1700, 960] }, shapes);

/** All of it. */
export const everywhere = 'M-210 -120H1490V840H-210Z';

/** A room in the light of one lamp, which hangs at some share of its width and height. */
export const litRoom = (x: number, y: number, ...tints: readonly Stop[]) =>
  roundGradient('room', tints, `cx="${x}" cy="${y}" r=".85"`) + path(everywhere, 'url(#room)');

/** Numbers of a row, `step` apart. */
export const steps = (count: number, from: number, step: number) =>
  Array.from({ length: count }, (_, index) => from + index * step);
