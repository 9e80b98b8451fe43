import { expect, test } from 'vitest';
import { prcipal_event, principal_chapter, principal_config } from '../../content/tables/campaign';
import { Random } from '../battle/Random';
import type { Player } from '../players/Player';
import { drawRandomEvents } from './offer';

const setting = (wanted: string) => Number(principal_config.find(({ name }) => name === wanted)!.value[0]);
const [alert, most, target] = ['wave_alert', 'wave_max', 'wave_replace_target'].map(setting);
const eventIn = ([id]: number[]) => prcipal_event.find((row) => row.event_id === id);
/** A mirror, a questioning and a hub. */
const thread = principal_chapter.findLast(({ event3 }) => eventIn(event3)?.random_events.length)!;
const surprises = eventIn(thread.event3)!.random_events;

const drawn = (waveValue: number, seed: number) => {
  const player = { own: { campaign: { recodeMap: {}, campMap: {}, waveValue } }, random: new Random(seed) };
  return drawRandomEvents(player as unknown as Player, thread.id);
};

const often = (waveValue: number) => Array.from({ length: 30 }, (_, seed) => drawn(waveValue, seed));

test('a hub holds one of its surprises; the higher the gauge, the more space-time puts in their place', () => {
  expect(new Set(often(alert).map((events) => Object.keys(events).join()))).toEqual(new Set(['3']));
  expect(new Set(often(alert).map((events) => events[3]))).toEqual(new Set(surprises));
  expect(new Set(often((alert + most) / 2).map((events) => events[1]))).toEqual(new Set([undefined, target]));
  expect(drawn(most, 1)).toEqual({ 1: target, 3: target });
});
