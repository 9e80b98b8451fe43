/*
 * Pins down how ReminderProxy runs badges and counts kinds, with plain objects standing as badges.
 * A test binds callbacks to kinds, gives the kinds their counts, marks them with changeValue and
 * runs the fake timers, which serves the batch. The proxy is shared by all the tests, so the kinds
 * and badges of the one before are removed first.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { logger } from '../../foundation/tools/logger';
import { ReminderProfessionType as Kind } from './ReminderProfessionType';
import { type BadgeCallback, ReminderProxy } from './ReminderProxy';

/**
 * Placeholder kinds, so no real count gets in the way. Where kinds are nested, A and B are
 * children of P, and P of G.
 */
const { Demo0: A, NULL: B, Demo1: P, Demo2: G } = Kind;

const badges: object[] = [];

function bind(kinds: Kind[], callback: BadgeCallback) {
  const badge = {};
  badges.push(badge);
  ReminderProxy.registerReminder(badge, kinds, callback);
  return badge;
}

/** What a badge of these kinds is run with. */
function runsOf(...kinds: Kind[]) {
  const runs: unknown[][] = [];
  bind(kinds, (...args) => runs.push(args));
  return runs;
}

beforeEach(() => {
  vi.useFakeTimers();
  for (const kind of [A, B, P, G]) ReminderProxy.removeEventReminder(kind);
  // The splice empties the list while handing out its badges, so none is removed twice.
  for (const badge of badges.splice(0)) ReminderProxy.removeReminder(badge);
});

test('marks of one turn are served together, the last parameter of a kind wins', () => {
  const runs = runsOf(A);
  const ended = vi.fn();
  Event.on(EventKeyEnum.QUICKENTRYPREFAB, ended);
  ReminderProxy.changeValue(A, 'first');
  ReminderProxy.changeValue(A, 'second');
  vi.runAllTimers();
  expect(runs).toEqual([['second', A]]);
  // Two marks make one run of the badge, but the event still comes twice.
  expect(ended).toHaveBeenCalledTimes(2);
});

test('a mark reaches the direct parent only, and takes its parameter away', () => {
  ReminderProxy.registerCommand(P, [{ type: A }, { type: B }]);
  ReminderProxy.registerCommand(G, [{ type: P }]);
  const [ofA, ofP, ofG] = [runsOf(A), runsOf(P), runsOf(G)];
  ReminderProxy.changeValue(A, 'child');
  vi.runAllTimers();
  expect([ofA, ofP, ofG]).toEqual([[['child', A]], [[undefined, P]], []]);
  ReminderProxy.changeValue(P, 'own');
  // Marking the child marks P again without a parameter, which replaces 'own' by the rule that the
  // last one wins.
  ReminderProxy.changeValue(A);
  vi.runAllTimers();
  expect(ofP[1]).toEqual([undefined, P]);
});

test('a kind is counted once a batch, unless it is asked about one object', () => {
  const count = vi.fn(() => true);
  ReminderProxy.registerCommand(A, count);
  for (const param of [undefined, undefined, undefined, 'hero', 'hero']) {
    bind([A], () => ReminderProxy.getReminderCount(A, param));
  }
  ReminderProxy.changeValue(A);
  vi.runAllTimers();
  // The three questions without a parameter share one count, and the two about 'hero' are counted
  // separately: 1 + 2 = 3. Outside a batch nothing is reused, hence the fourth call below.
  expect(count).toHaveBeenCalledTimes(3);
  expect(ReminderProxy.getReminderCount(A)).toBe(1);
  expect(count).toHaveBeenCalledTimes(4);
});

test('what a badge marks while it counts is served by the next batch', () => {
  // Lets the badge mark itself just once; otherwise each batch would call for another and the
  // timers would never run dry.
  let again = true;
  const runs: unknown[] = [];
  bind([A], (param) => {
    runs.push(param);
    if (again) ReminderProxy.changeValue(A, 'again');
    again = false;
  });
  ReminderProxy.changeValue(A, 'once');
  vi.runAllTimers();
  expect(runs).toEqual(['once', 'again']);
});

test('when all badges count again, each runs once, and each kind is counted once', () => {
  const counts = [A, B].map((kind) => {
    const count = vi.fn(() => true);
    ReminderProxy.registerCommand(kind, count);
    return count;
  });
  const run = vi.fn(() => ReminderProxy.getReminderCount([A, B]));
  for (const kinds of [[A, B], [A]]) bind(kinds, run);
  ReminderProxy.changeAllReminder();
  // No timers have run here: changeAllReminder serves the badges before it returns. The badge
  // bound to both kinds still runs once.
  expect([run, ...counts].map(({ mock }) => mock.calls.length)).toEqual([2, 1, 1]);
});

test('counting may stop at the first dot; the rest keep their older counts', () => {
  let dots = 2;
  ReminderProxy.registerCommand(A, () => 1);
  ReminderProxy.registerCommand(B, () => dots);
  expect(ReminderProxy.getReminderCount([A, [B]])).toBe(3);
  dots = 5;
  // Stops at A's 1, so B is not asked again and keeps its 2, although it would now give 5.
  expect(ReminderProxy.getReminderCount([A, B], undefined, true)).toBe(1);
  expect(ReminderProxy.getRegisteredCmdsCount(B)).toBe(2);
});

test('a count or a badge that fails stops nobody else', () => {
  const error = vi.spyOn(logger, 'error').mockImplementation(() => {});
  ReminderProxy.registerCommand(A, () => {
    throw new Error('no data');
  });
  ReminderProxy.registerCommand(B, () => undefined);
  bind([A], () => {
    throw new Error('no node');
  });
  const runs = runsOf(A);
  ReminderProxy.changeValue(A);
  vi.runAllTimers();
  expect(runs).toHaveLength(1);
  expect(ReminderProxy.getReminderCount([A, B])).toBe(0);
  // One error comes from the badge in the batch, the other from A's count when it is asked for;
  // B's undefined simply counts as 0.
  expect(error).toHaveBeenCalledTimes(2);
  error.mockRestore();
});

test('a badge that left hears nothing more', () => {
  const run = vi.fn();
  ReminderProxy.removeReminder(bind([A, B], run));
  ReminderProxy.changeValue(A);
  ReminderProxy.changeAllReminder();
  vi.runAllTimers();
  expect(run).not.toHaveBeenCalled();
});
