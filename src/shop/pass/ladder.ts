import { sumBy } from 'es-toolkit';
import type { ItemEntry } from '../../net/protocol';

/** A level of a pass: the experience at which it is reached, and what it brings to everybody and to who has paid. */
export interface PassLevel {
  /** 0 is where everybody begins; it brings nothing. */
  level: number;
  needed_exp: number;
  reward_0: ItemEntry[];
  reward_1: ItemEntry[];
}

/** How far the player is in a pass. Claims stand by the place of their level, the first one being level 0. */
export interface PassRecord {
  exp?: number;
  startTime?: number;
  /** The free and the paid rewards are open. */
  unLock?: boolean;
  unLock2?: boolean;
  exchangeList?: number[];
  exchangeList2?: number[];
  /** When the pack of experience was taken; 0 while it waits. */
  weekExpTime?: number;
}

export const ClaimState = { shut: 0, claimed: 1, ready: 2 } as const;
export type ClaimState = (typeof ClaimState)[keyof typeof ClaimState];

export interface Step extends PassLevel {
  /** The states of the free reward and of the paid ones. */
  itemType: ClaimState;
  itemType1: ClaimState;
}

export interface Ladder {
  steps: Step[];
  level: number;
  /** Experience in the level, and how much leads to the next: 0 at the top. */
  nowExp: number;
  maxExp: number;
}

/** The rewards of everybody, or of who has paid. */
export type Track = 0 | 1;

const claims = (record: PassRecord, track: Track) => (track ? record.exchangeList2 : record.exchangeList) ?? [];
const isOpen = (record: PassRecord, track: Track) => Boolean(track ? record.unLock2 : record.unLock);
const placeOf = (levels: PassLevel[], exp: number) => levels.findLastIndex(({ needed_exp }) => exp >= needed_exp);

export function ladderOf(levels: PassLevel[], record: PassRecord): Ladder {
  const { exp = 0 } = record;
  const stateOf = (place: number, track: Track): ClaimState => {
    if (claims(record, track)[place]) return ClaimState.claimed;
    return exp >= levels[place].needed_exp && isOpen(record, track) ? ClaimState.ready : ClaimState.shut;
  };
  const steps = levels.map((line, place) => ({ ...line, itemType: stateOf(place, 0), itemType1: stateOf(place, 1) }));
  const now = levels[placeOf(levels, exp)];
  const next = levels[placeOf(levels, exp) + 1];
  return {
    steps: steps.filter(({ level }) => level > 0),
    level: now.level,
    nowExp: exp - now.needed_exp,
    maxExp: next ? next.needed_exp - now.needed_exp : 0,
  };
}

/** The experience of who rises by some levels and keeps what there was besides. */
export function expAfter(levels: PassLevel[], exp: number, more: number): number {
  const place = placeOf(levels, exp);
  const to = Math.min(place + more, levels.length - 1);
  const rest = to === levels.length - 1 ? 0 : exp - levels[place].needed_exp;
  return Math.max(exp, levels[to].needed_exp + rest);
}

/** Notes the claim and answers what it brings; nothing when it isn't due. */
export function takeReward(levels: PassLevel[], record: PassRecord, track: Track, level: number): ItemEntry[] | null {
  const place = levels.findIndex((one) => one.level === level);
  const line = levels[place];
  if (!line || level === 0 || !isOpen(record, track) || (record.exp ?? 0) < line.needed_exp) return null;
  if (claims(record, track)[place]) return null;
  const marked = levels.map((_, index) => (index === place || claims(record, track)[index] ? 1 : 0));
  if (track) record.exchangeList2 = marked;
  else record.exchangeList = marked;
  return track ? line.reward_1 : line.reward_0;
}

/** Everything that was reached and not claimed; it is claimed by that. */
export function takeAll(levels: PassLevel[], record: PassRecord): ItemEntry[] {
  return levels.flatMap(({ level }) =>
    ([0, 1] as const).flatMap((track) => takeReward(levels, record, track, level) ?? []),
  );
}

/** How many paid rewards can be claimed as soon as they are opened, with the levels that come along. */
export function waitingBehind(levels: PassLevel[], record: PassRecord, moreLevels: number): number {
  const exp = expAfter(levels, record.exp ?? 0, moreLevels);
  return sumBy(levels, ({ needed_exp, reward_1 }) => (exp >= needed_exp ? reward_1.length : 0));
}
