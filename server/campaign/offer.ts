import type { prcipal_event, principal_chapter } from '../../content/tables/campaign';
import { conditionHolds } from '../../src/campaign/tables/conditions';
import { slots } from '../../src/campaign/tables/storyEvents';
import type { Player } from '../players/Player';
import { campaignOf, type EventsBySlot, type Way } from './progress';
import { eventRow, setting, settings, threadAt, threadRow } from './story';

export type StoryEvent = (typeof prcipal_event)[number];
type Thread = (typeof principal_chapter)[number];

/** What the thread has in its slots for this player now; one that is triggered hides those that aren't. */
export function offeredEvents(player: Player, way: Way): Map<number, StoryEvent> {
  const thread = threadRow(way.threadId);
  const offered = slots.flatMap((slot) => {
    const event = thread && eventIn(thread, slot);
    if (!event || !isOpen(player, event)) return [];
    return [{ slot, isTriggered: event.trigger_condition > 0, event: replacementOf(event, slot, way) }];
  });
  const triggered = offered.filter(({ isTriggered }) => isTriggered);
  return new Map((triggered.length ? triggered : offered).map(({ slot, event }) => [slot, event]));
}

/**
 * The events that stand in for others as the player comes to a thread. Space-time has its own from the alert mark on, the
 * likelier the higher the gauge, and at the top always; otherwise an event that has some to choose from gives way to one.
 */
export function drawRandomEvents(player: Player, threadId: number): EventsBySlot {
  const thread = threadRow(threadId);
  const [alert, most] = [setting('wave_alert'), setting('wave_max')];
  const chance = (campaignOf(player).waveValue - alert) / (most - alert);
  const drawn = slots.flatMap((slot) => {
    const event = thread && eventIn(thread, slot);
    if (!event || !mayGiveWay(event)) return [];
    if (player.random.happens(chance)) return [[slot, setting('wave_replace_target')]];
    return player.random.some(event.random_events, 1).map((standIn) => [slot, standIn]);
  });
  return Object.fromEntries(drawn);
}

const eventIn = (thread: Thread, slot: (typeof slots)[number]) => eventRow(thread[`event${slot}`][0]);
const mayGiveWay = (event: StoryEvent) => settings('wave_replace_event').includes(event.event_type);
const replacementOf = (event: StoryEvent, slot: number, { randomEvent }: Way) =>
  (mayGiveWay(event) && eventRow(randomEvent[slot])) || event;

function isOpen(player: Player, event: StoryEvent): boolean {
  const past = campaignOf(player);
  return [
    [event.join_condition1, event.join_value1] as const,
    [event.join_condition2, event.join_value2] as const,
    [event.trigger_condition, event.trigger_value] as const,
  ].every(([condition, value]) => conditionHolds(condition, value, past, threadAt));
}
