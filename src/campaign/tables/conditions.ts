import { WON } from './storyEvents';

/** What an event can ask for before it is offered, or before it takes the place of others. */
const Condition = { none: 0, renown: 1, slotWon: 2, slotPlayed: 3 };

/** The player's past in the story, as far as events ask for it. */
export interface StoryPast {
  /** Renown by camp. */
  campMap?: Record<string, number>;
  /** Outcome of each played slot, keyed by thread id, "-" and slot. */
  recodeMap?: Record<string, number>;
}

/** `value` is a camp and the least renown, or a chapter, a place in it and a slot. */
export function conditionHolds(
  condition: number,
  value: number[],
  { campMap = {}, recodeMap = {} }: StoryPast,
  threadAt: (chapter: number, lev: number) => number | undefined,
): boolean {
  if (condition === Condition.none) return true;
  if (condition === Condition.renown) return (campMap[value[0]] ?? 0) >= value[1];
  const [chapter, lev, slot] = value;
  const outcome = recodeMap[`${threadAt(chapter, lev)}-${slot}`];
  return condition === Condition.slotWon ? outcome === WON : Boolean(outcome);
}
