import { WON } from './storyEvents';

/** What an event can ask for before it is offered, or before it takes the place of others. */
const Condition = { none: 0, renown: 1, slotWon: 2, slotPlayed: 3 };

/** Outcome of each played slot, keyed by thread id, "-" and slot. */
type Outcomes = Record<string, number>;

/** The player's past in the story, as far as events ask for it. */
export interface StoryPast {
  /** Renown by camp. */
  campMap?: Record<string, number>;
  /** The outcomes of the story and of all replays. */
  recodeMap?: Outcomes;
  /** While a chapter is being replayed, only this time counts. */
  replay?: { chapter: number; recodeMap: Outcomes };
}

/** `value` is a camp and the least renown, or a chapter, a place in it and a slot. */
export function conditionHolds(
  condition: number,
  value: number[],
  { campMap = {}, recodeMap = {}, replay }: StoryPast,
  threadAt: (chapter: number, lev: number) => number | undefined,
): boolean {
  if (condition === Condition.none) return true;
  if (condition === Condition.renown) return (campMap[value[0]] ?? 0) >= value[1];
  const [chapter, lev, slot] = value;
  const outcomes = replay?.chapter === chapter ? replay.recodeMap : recodeMap;
  const outcome = outcomes[`${threadAt(chapter, lev)}-${slot}`];
  return condition === Condition.slotWon ? outcome === WON : Boolean(outcome);
}

/**
 * Whether an event that was triggered hides those that weren't. In a replay only what the player does in it closes other
 * ways; what a trigger remembers from elsewhere stands beside them.
 */
export const hidesOthers = (trigger: number, [chapter]: number[], { replay }: StoryPast): boolean =>
  trigger !== Condition.none && (!replay || (trigger !== Condition.renown && chapter === replay.chapter));
