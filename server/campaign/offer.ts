import type { prcipal_event, principal_chapter } from '../../content/tables/campaign';
import { conditionHolds, type StoryPast } from '../../src/campaign/tables/conditions';
import { slots } from '../../src/campaign/tables/storyEvents';
import type { Player } from '../players/Player';
import type { EventsBySlot, Way } from './progress';
import { eventRow, settings, threadAt, threadRow } from './story';

export type StoryEvent = (typeof prcipal_event)[number];
type Thread = (typeof principal_chapter)[number];

/** What a slot has for the player now, and what it usually has: that tells what it pays. */
export interface OfferedEvent {
  event: StoryEvent;
  usual: StoryEvent;
}

/** What the thread has in its slots for this player now. */
export function offeredEvents(player: Player, way: Way): Map<number, OfferedEvent> {
  const thread = threadRow(way.threadId);
  const past = pastOf(player, way);
  const offered = slots.flatMap((slot): [number, OfferedEvent][] => {
    const usual = thread && eventIn(thread, slot);
    return usual && isOpen(usual, past) ? [[slot, { event: replacementOf(usual, slot, way), usual }]] : [];
  });
  return new Map(offered);
}

const pastOf = (player: Player, way: Way): StoryPast => {
  const { campMap, recodeMap, replay } = player.own.campaign;
  return { campMap, recodeMap, ...(way === replay && { replay: { ...replay, chapter: replay.chapterId } }) };
};

/**
 * The events that stand in for others as the player comes to a thread. Space-time has its own from the alert mark on, one a
 * thread, the likelier the higher the gauge, and at the top always; otherwise an event that has some to choose from gives
 * way to one.
 */
export function drawRandomEvents(player: Player, threadId: number): EventsBySlot {
  const thread = threadRow(threadId);
  const [alert, most] = [settings.wave_alert[0], settings.wave_max[0]];
  const chance = (player.own.campaign.waveValue - alert) / (most - alert);
  const giving = slots.flatMap((slot) => {
    const event = thread && eventIn(thread, slot);
    return event && mayGiveWay(event) ? [{ slot, event }] : [];
  });
  const [torn] = player.random.happens(chance) ? player.random.some(giving, 1) : [];
  const drawn = giving.flatMap((one) => {
    if (one === torn) return [[one.slot, settings.wave_replace_target[0]]];
    return player.random.some(one.event.random_events, 1).map((standIn) => [one.slot, standIn]);
  });
  return Object.fromEntries(drawn);
}

const eventIn = (thread: Thread, slot: (typeof slots)[number]) => eventRow(thread[`event${slot}`][0]);
const mayGiveWay = (event: StoryEvent) => settings.wave_replace_event.some((kind) => kind === event.event_type);
const replacementOf = (event: StoryEvent, slot: number, { randomEvent }: Way) =>
  (mayGiveWay(event) && eventRow(randomEvent[slot])) || event;

function isOpen(event: StoryEvent, past: StoryPast): boolean {
  return [
    [event.join_condition1, event.join_value1] as const,
    [event.join_condition2, event.join_value2] as const,
    [event.trigger_condition, event.trigger_value] as const,
  ].every(([condition, value]) => conditionHolds(condition, value, past, threadAt));
}
