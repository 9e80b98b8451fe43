/*
 * Keeps one experience count for the pass of an event and pays out its levels. Tasks, a daily
 * portion, bought levels and the purchase of the pass raise exp; claims and the closing letter go
 * by it. Requests arrive with their state, while the task and purchase hooks look up the running
 * event themselves, and both send it through opened before they change it.
 */
import { eventPass as pass } from '../../../content/eventGoods';
import { DIAMOND } from '../../../content/itemIds';
import { ActivityType } from '../../../src/activity/activities';
import type { Deed } from '../../../src/activity/deeds';
import { type EventPassState, PassDeed } from '../../../src/shop/pass/eventPassRules';
import { expAfter, takeAll } from '../../../src/shop/pass/ladder';
import { Code, refuse } from '../../codes';
import type { Player } from '../../players/Player';
import { give, take } from '../../rules/inventory';
import { claimed, whenPassTaskDone } from '../../shop/passRecord';
import { sells } from '../../shop/purchases';
import { sendLeftovers } from '../../social/letters';
import type { ActivityKind } from '../ActivityKind';
import { playedNow } from '../schedule';

/** The pass of an event: its tasks begin anew each day. */
export const eventPass: ActivityKind<EventPassState, Deed<'activityPass'>> = {
  act(player, { state }, { mode, track, level = 0, num = 0 }) {
    const record = opened(state);
    if (mode === PassDeed.claim) {
      return { rewards: give(player, claimed(pass.levels, record, track ? 1 : 0, level)) };
    }
    if (mode === PassDeed.dailyExp) return takeDailyExp(player, record);
    if (mode === PassDeed.levels) return buyLevels(player, record, num);
    throw refuse(Code.noSuchThing);
  },
  end(player, { state }) {
    sendLeftovers(player, takeAll(pass.levels, opened(state)));
  },
};

/**
 * Changes the given state and returns the same object, so what callers write to the result lands
 * in the event's own record.
 */
function opened(state: EventPassState): EventPassState {
  state.unLock = true;
  state.exp ??= 0;
  return state;
}

function takeDailyExp({ calendar, now }: Player, record: EventPassState) {
  if (!record.unLock2) throw refuse(Code.notActive);
  const today = calendar.startOf('day', now);
  // expDay holds the start of a day, not the moment of the claim, so two claims on one day compare
  // equal.
  if (record.expDay === today) throw refuse(Code.alreadyTaken);
  record.expDay = today;
  record.exp = (record.exp ?? 0) + pass.dailyExp;
  return {};
}

function buyLevels(player: Player, record: EventPassState, num: number) {
  const { exp = 0 } = record;
  // With levels at 100, 200 and 300 and exp 150, two are left: num 2 passes, 3 is refused, and so
  // is 0.
  const left = pass.levels.filter(({ needed_exp }) => needed_exp > exp).length;
  if (num < 1 || num > left) throw refuse(Code.atItsLimit);
  // Paid before exp rises, so a player short of diamonds is refused with the levels unchanged.
  take(player, [{ id: DIAMOND, num: pass.levelPrice * num }]);
  record.exp = expAfter(pass.levels, exp, num);
  return {};
}

whenPassTaskDone((player, taskId, exp) => {
  const running = playedNow<EventPassState>(player, ActivityType.activityPass);
  if (!running || !pass.tasks.includes(taskId)) return;
  const record = opened(running.state);
  record.exp = (record.exp ?? 0) + exp;
});

sells([pass.payId], (player) => {
  const running = playedNow<EventPassState>(player, ActivityType.activityPass);
  if (!running) throw refuse(Code.eventOver);
  const record = opened(running.state);
  // Asked before exp grows, so a second purchase can't add unlockLevels again.
  if (record.unLock2) throw refuse(Code.alreadyTaken);
  record.unLock2 = true;
  record.exp = expAfter(pass.levels, record.exp ?? 0, pass.unlockLevels);
  return [];
});
