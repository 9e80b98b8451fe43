import type { NumberedEvent } from '.';

const FIRST_ACT = 15;
/** A level for each stop of the first act; in the second, where units cost more to raise, a little more than half. */
const levelAt = (position: number) => Math.round(Math.min(position, FIRST_ACT + (position - FIRST_ACT) * 0.6));

/** Surprises wait all along the way: they are no match for anybody. */
const SURPRISE_LEVEL = 4;

const wantedLevel = ({ thread, harder = 0 }: NumberedEvent) => levelAt(thread?.position ?? SURPRISE_LEVEL) + harder;

export const levelOf = (event: NumberedEvent) => Math.max(1, wantedLevel(event));

export const isLate = (level: number) => level > FIRST_ACT;

/** What a stop offers second and third is a little harder. */
export const enemyLevel = (event: NumberedEvent) => Math.max(1, wantedLevel(event) + event.slot - 1);
