/*
 * Checks against the real campaign tables which events a thread offers, which ones stand in for
 * others, and how renown is cut. The draws run on bare player objects that hold just what the
 * called functions read. Gauge values come from the settings, so the expectations follow the
 * configured marks.
 */
import { expect, test } from 'vitest';
import { prcipal_event, principal_chapter } from '../../content/tables/campaign';
import { renownWhile } from '../../src/campaign/tables/renown';
import { Random } from '../battle/Random';
import type { Player } from '../players/Player';
import { drawRandomEvents, offeredEvents } from './offer';
import { settings, threadAt } from './story';

const {
  wave_alert: [alert],
  wave_max: [most],
  wave_replace_target: [target],
} = settings;
const eventIn = ([id]: number[]) => prcipal_event.find((row) => row.event_id === id);
/** A mirror, a questioning and a hub. */
const thread = principal_chapter.findLast(({ event3 }) => eventIn(event3)?.random_events.length)!;
const surprises = eventIn(thread.event3)!.random_events;

/**
 * Each call starts a fresh generator, so a draw depends on gauge and seed alone.
 */
const drawn = (waveValue: number, seed: number) => {
  const player = { own: { campaign: { recodeMap: {}, campMap: {}, waveValue } }, random: new Random(seed) };
  return drawRandomEvents(player as unknown as Player, thread.id);
};

const often = (waveValue: number) => Array.from({ length: 30 }, (_, seed) => drawn(waveValue, seed));

test('a hub holds one of its surprises; the higher the gauge, the more space-time puts in their place', () => {
  expect(new Set(often(alert).map((events) => Object.keys(events).join()))).toEqual(new Set(['3']));
  expect(new Set(often(alert).map((events) => events[3]))).toEqual(new Set(surprises));
  // Halfway between the marks the chance is 0.5, so thirty seeds must show slot 1 both replaced
  // and left alone.
  expect(new Set(often((alert + most) / 2).map((events) => events[1]))).toEqual(new Set([undefined, target]));
  const holes = often(most).map((events) => Object.keys(events).filter((slot) => events[slot] === target));
  // Two holes in one draw would read "1,3" and fail here.
  expect(new Set(holes.map(String)), 'one a stop').toEqual(new Set(['1', '3']));
});

test('a triggered event joins the others; a replay offers what its own choices lead to', () => {
  const [crate, dock, gate, worm] = [threadAt(1, 2), threadAt(1, 3), threadAt(3, 1), threadAt(2, 6)];
  const past = { [`${crate}-3`]: 1, [`${worm}-2`]: 1 };
  // The same object goes into the campaign and into the call, because a replay is recognised by
  // identity, not by its contents.
  const offered = (threadId: number, chapterId?: number, played = {}) => {
    const way = { threadId, recodeMap: played, randomEvent: {} };
    const replay = chapterId ? { ...way, chapterId } : undefined;
    const player = { own: { campaign: { recodeMap: past, campMap: {}, waveValue: 0, replay } } };
    return [...offeredEvents(player as unknown as Player, replay ?? way).keys()];
  };
  const all = [1, 2, 3];
  expect([offered(dock!), offered(gate!), offered(gate!, 3)]).toEqual([all, all, all]);
  // The story's own outcome for the crate's slot 3 does not count in the replay: slot 3 opens only
  // once the replay itself has recorded a 2 there.
  expect([offered(dock!, 1), offered(dock!, 1, { [`${crate}-3`]: 2 })]).toEqual([[1, 2], all]);
});

test('while space-time is out of joint little renown is won, and as much lost as ever', () => {
  expect(renownWhile(true, [3, 10, 2, -5])).toEqual([3, 4, 2, -5]);
});
