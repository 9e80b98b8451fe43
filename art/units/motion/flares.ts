import type { NumberKey, PairKey } from '../../../src/engine/skeleton/SkeletonData';
import type { More } from './poses';

/** The light of a weapon at one moment: how it is turned, how large it is, and how far from its bone. */
interface Shown {
  turn?: number;
  size?: number;
  long?: number;
  x?: number;
  y?: number;
}

/** It flashes up at a time and moves from one state to the other while it lasts. */
export interface Flare {
  at: number;
  lasts: number;
  from: Shown;
  to: Shown;
}

/** One slot and its bone, both named `flare`, for all flashes of a skill in a row. */
export function flares(list: readonly Flare[]): Pick<More, 'slots' | 'bones'> {
  if (list.length === 0) return {};
  const alpha: NumberKey[] = [[0, 0, 'step']];
  const rotate: NumberKey[] = [];
  const scale: PairKey[] = [];
  const move: PairKey[] = [];
  list.forEach(({ at, lasts, from, to }, i) => {
    // One is gone when the next begins.
    const end = Math.min(at + lasts, (list[i + 1]?.at ?? Infinity) - 0.005);
    alpha.push([at, 1], [at + (end - at) * 0.6, 0.9], [end, 0, 'step']);
    for (const [time, { turn = 0, size = 1, long = 1, x = 0, y = 0 }, curve] of [
      [at, from, 'out'],
      [end, to, 'step'],
    ] as const) {
      rotate.push([time, turn, curve]);
      scale.push([time, size * long, size, curve]);
      move.push([time, x, y, curve]);
    }
  });
  return { slots: { flare: { alpha } }, bones: { flare: { rotate, scale, move } } };
}

/** The sweep of a blade, from the turn that it starts at to the one where it ends. */
export const sweep = (at: number, from: number, to: number, size: number, lasts = 0.2): Flare => ({
  at,
  lasts,
  from: { turn: from, size: size * 0.92 },
  to: { turn: to, size: size * 1.06 },
});
