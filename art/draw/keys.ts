import type { EventKey, NumberKey, SlotTimelines } from '../../src/engine/skeleton/SkeletonData';

/** Events of an animation as [frame at 30 a second, name, value]. */
export const events = (...list: [frame: number, name: string, text?: string][]): EventKey[] =>
  list.map(([frame, name, text]) => ({ time: frame / 30, name, ...(text !== undefined && { text }) }));

/** A short blink of a slot at each of the given times. */
export const blinks = (times: readonly number[], length = 0.1): SlotTimelines => ({
  alpha: [
    [0, 0, 'step'],
    ...times.flatMap((time): NumberKey[] => [
      [time, 1],
      [time + length, 0, 'step'],
    ]),
  ],
});

export const fade = (...keys: NumberKey[]): SlotTimelines => ({ alpha: keys });
