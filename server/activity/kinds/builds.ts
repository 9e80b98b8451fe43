/*
 * Runs two kinds of draw events, each with a pool of its own, and pays rewards for the number of
 * draws made. A message either claims such a reward, chooses a target (wish builds only) or draws.
 * After a draw the counters are copied to `own.eventDraws`, from where the new day's hook puts
 * them into the next event of the same type. Rewards that nobody claimed are mailed when the event
 * ends, or by `mailPastRewards` for events already over.
 */
import { pick } from 'es-toolkit';
import { activity1 } from '../../../content/tables/events';
import { BUILDS } from '../../../content/taskTypes';
import { ActivityType } from '../../../src/activity/activities';
import type { Deed } from '../../../src/activity/deeds';
import type { Target } from '../../../src/gacha/PoolRules';
import type { BuildData } from '../../../src/net/protocol';
import { Code, refuse } from '../../codes';
import { checkDraw, delayOf, deliver, diamondDraws, drawMany, payDraw, poolOf, poolRules } from '../../gacha/pools';
import type { Player } from '../../players/Player';
import { atNewDay } from '../../rules/gameDay';
import { give } from '../../rules/inventory';
import { sendLeftovers } from '../../social/letters';
import type { ActivityKind, PlayedActivity } from '../ActivityKind';
import { activitiesAt } from '../schedule';
import { did } from '../taskProgress';

/** A pool that comes and goes with its event. */
interface BuildState extends Omit<BuildData, 'wishList'> {
  /** The place of the chosen unit among the pool's targets. */
  dropIndex?: number;
  /** Draws paid with diamonds today. */
  diamondCount?: number;
  /** Claimed rewards for so many draws. */
  exchangeMap?: Record<string, number>;
}

type Played = PlayedActivity<BuildState>;
type Pool = ReturnType<typeof poolOf>;

/**
 * Only these go on into the next event. `totalCount` and `exchangeMap` are not among them, so the
 * rewards for draws begin anew each time.
 */
const counts = ['count', 'countIndex', 'count2', 'countIndex2', 'dropIndex'] as const;

/** `freeTime` is when the last free draw was. */
export const limitedBuild: ActivityKind<BuildState, Deed<'limitBuild'>> = {
  act(player, activity, { num = 1, reward }) {
    if (reward !== undefined) return claimFor(player, activity, reward);
    const pool = poolIn(activity);
    // A pool without a delay has no free draw. A missing `freeTime` counts as 0, long past, so the
    // first single draw is free.
    const isFree = delayOf(pool) > 0 && player.now >= (activity.state.freeTime ?? 0) + delayOf(pool);
    // Hands on either false or the time to store as `freeTime` if the free draw is used.
    return build(player, activity, num, isFree && player.now);
  },
  end: (player, activity) => mailRewards(player, poolIn(activity), activity.state),
};

/** `freeTime` is when the next free draw is due. */
export const wishBuild: ActivityKind<BuildState, Deed<'wishBuild'>> = {
  act(player, activity, { num = 1, select, reward }) {
    if (reward !== undefined) return claimFor(player, activity, reward);
    const { state } = activity;
    const pool = poolIn(activity);
    const targets = poolRules.targets(pool);
    if (select !== undefined) {
      if (!targets[select]) throw refuse(Code.noSuchThing);
      state.dropIndex = select;
      return { activityInfo: remember(player, activity) };
    }
    // The fallback of -1 finds no target, so nobody draws before choosing. Place 0 is a valid
    // choice and must not be taken for none.
    const target = targets[state.dropIndex ?? -1];
    if (!target) throw refuse(Code.notActive);
    // Unlike in `limitedBuild`, a missing `freeTime` means that no draw is free.
    const isFree = Boolean(state.freeTime) && player.now > state.freeTime!;
    return build(player, activity, num, isFree && player.now + delayOf(pool), target);
  },
  end: (player, activity) => mailRewards(player, poolIn(activity), activity.state),
};

const poolIn = ({ info }: Pick<Played, 'info'>) => poolOf(info.dataList.sum ?? 0);

function build(player: Player, activity: Played, num: number, free: number | false, target?: Target) {
  const { state } = activity;
  const pool = poolIn(activity);
  checkDraw(player, num);
  // Only a single draw can be free. A larger one is paid in full and leaves the free draw for
  // later.
  if (num === 1 && free) state.freeTime = free;
  else payDraw(player, pool, num);
  // `state` goes along because the odds depend on what was counted before; `target` is undefined
  // for limited builds.
  const rewards = drawMany(player.random, poolRules.odds(pool, undefined, target), state, num);
  deliver(player, rewards, pool);
  did(player, BUILDS, num);
  return { rewards, activityInfo: remember(player, activity) };
}

/** What was counted goes on in the next event of that kind. */
function remember(player: Player, { info, state }: Played): BuildState {
  const { type } = info;
  state.diamondCount = diamondDraws(player, poolIn({ info }));
  // Kept by type, not by event id, since the next event has another id; the two types don't mix.
  player.own.eventDraws = { ...player.own.eventDraws, [type]: pick(state, [...counts]) };
  return { ...state };
}

function claimFor(player: Player, activity: Played, draws: number) {
  const { state } = activity;
  // `draws` must be the exact count of a step. With 25 draws made, a step at 20 can be claimed,
  // one at 30 can't, and 25 is refused unless a step stands there.
  const step = poolIn(activity).summon_reward.find(({ count }) => count === draws);
  if (!step || (state.totalCount ?? 0) < draws) throw refuse(Code.notActive);
  if (state.exchangeMap?.[draws]) throw refuse(Code.alreadyTaken);
  state.exchangeMap = { ...state.exchangeMap, [draws]: 1 };
  return { rewards: give(player, step.reward), activityInfo: { ...state } };
}

/** What so many draws have earned, and nobody has claimed. */
function mailRewards(player: Player, pool: Pool, state: BuildState): void {
  const { totalCount = 0, exchangeMap = {} } = state;
  const due = pool.summon_reward.filter(({ count }) => count <= totalCount && !exchangeMap[count]);
  // Marked before the letter goes out, so a later call finds nothing due and mails nothing twice.
  if (due.length) state.exchangeMap = { ...exchangeMap, ...Object.fromEntries(due.map(({ count }) => [count, 1])) };
  const reward = due.flatMap((step) => step.reward);
  sendLeftovers(player, reward);
}

const kinds: number[] = [ActivityType.limitBuild, ActivityType.wishBuild];

/** The same of all events that are over and still stand in the player's record. */
export function mailPastRewards(player: Player): void {
  const running = activitiesAt(player, player.now).map(({ info }) => info.activityId);
  for (const { type, data } of activity1.filter((row) => kinds.includes(row.type))) {
    for (const [key, state] of Object.entries(player.user.activityData ?? {})) {
      const [ofType, id] = key.split('-').map(Number);
      // Running events are left alone: their rewards can still be claimed by hand.
      if (ofType === type && !running.includes(id)) mailRewards(player, poolOf(data.sum ?? 0), state as BuildState);
    }
  }
}

/** An event that begins shows at once how far the player was in the last one; draws for diamonds count by the day. */
atNewDay((player) => {
  for (const { info } of activitiesAt(player, player.now)) {
    const { type, activityId } = info;
    if (!kinds.includes(type)) continue;
    const key = `${type}-${activityId}`;
    const state = player.user.activityData?.[key] as BuildState | undefined;
    // A state of this very event wins, so its progress outlasts the day. Otherwise the counts of
    // the last event are taken: a `count` of 7 there begins here as 7, while `totalCount` is
    // missing and reads as 0.
    const known = state ?? player.own.eventDraws[type] ?? {};
    // Puts a new object in place of the old state, so a reference taken before this hook no longer
    // points to the record.
    player.user.activityData = { ...player.user.activityData, [key]: { ...known, diamondCount: 0 } };
  }
});

/**
 * Keyed by activity type.
 */
export type EventDraws = Record<number, Pick<BuildState, (typeof counts)[number]>>;
