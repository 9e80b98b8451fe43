/*
 * Wraps a deed's animation between a flight in and a flight out. All bone keys, slot keys and
 * events of the deed move half a second later first; then the body's path, the jet's alpha and the
 * two jet sounds are laid around them.
 */
import type { AnimationData, EventKey, NumberKey, PairKey } from '../../../src/engine/skeleton/SkeletonData';

const arrival = 0.5;
const departure = 0.4;

/** A support robot comes down from the sky, does its one thing and leaves again. */
export function visit(deed: AnimationData, camp: number): AnimationData {
  const later = <Key extends [number, ...unknown[]]>(line: readonly Key[] = []) =>
    line.map(([time, ...rest]) => [time + arrival, ...rest] as Key);
  const shifted = <Lines extends object>(all: Record<string, Lines> = {}) =>
    Object.fromEntries(
      Object.entries(all).map(([name, lines]) => [
        name,
        Object.fromEntries(Object.entries(lines).map(([kind, line]) => [kind, later(line)])) as Lines,
      ]),
    );
  const bones = shifted(deed.bones);
  const slots = shifted(deed.slots);
  // A deed of 1.2 seconds ends at 1.7 here, and the whole visit at 2.1.
  const done = Math.round((deed.duration + arrival) * 100) / 100;
  const flight = bones['body']?.move ?? [];
  const jets = slots['jet']?.alpha ?? [];
  // The body is down at 0.4, and 'step' holds it there until the deed's own keys, which start no
  // earlier than 0.5.
  const move: PairKey[] = [
    [0, -170, 470, 'out'],
    [arrival * 0.8, 0, 0, 'step'],
    ...flight,
    [done, 0, 0, 'in'],
    [done + departure, 130, 520],
  ];
  const alpha: NumberKey[] = [
    [0, 1],
    [arrival * 0.8, 0],
    ...jets,
    [done, 0, 'step'],
    [done + 0.02, 1],
    [done + departure, 1],
  ];
  const events: EventKey[] = [
    { time: 0, name: 'sound', text: `jet_${camp}` },
    ...(deed.events ?? []).map((event) => ({ ...event, time: event.time + arrival })),
    { time: done, name: 'sound', text: `jet_${camp}` },
  ];
  return {
    duration: Math.round((done + departure) * 100) / 100,
    bones: { ...bones, body: { ...bones['body'], move } },
    slots: { ...slots, jet: { alpha } },
    events,
  };
}
