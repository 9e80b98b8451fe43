/*
 * Runs the Reminder and Unlock components on nodes in the engine's tree, against the stores that
 * useStores fills. The first test drives ReminderProxy's batches with fake timers; the second lets
 * engine time pass with game.run, since the opening beat is a tween. Both build their entry with
 * the same helper and look only at what a player would notice: dot, cover, scale, toast and taps.
 */
import { expect, test, vi } from 'vitest';
import { game } from '../../engine/Game';
import { Node } from '../../engine/node/Node';
import { Touch } from '../../engine/touch/TouchEvent';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { useStores } from '../testStores';
import { Unlock } from '../unlocks/Unlock';
import { Reminder } from './Reminder';
import { ReminderProfessionType as Kind } from './ReminderProfessionType';
import { ReminderProxy } from './ReminderProxy';

const { userData } = useStores({ unlock: [{ id: 5, level: 9, text: 'unlock_level' }] });

function entry(): Node {
  const node = new Node('entry');
  node.setSize(50, 50);
  node.addChild(new Node('ReminderBadge'));
  game.root.addChild(node);
  return node;
}

test('a badge shows while one of its kinds counts, each with its own parameter', () => {
  vi.useFakeTimers();
  const open = new Set<unknown>();
  for (const kind of [Kind.TaskById, Kind.MailUnreadById]) ReminderProxy.registerCommand(kind, (id) => open.has(id));
  const node = entry();
  const badge = node.addComponent(Reminder);
  const dot = node.getChildByName('ReminderBadge')!;
  // Parameters pair with kinds by position: TaskById is asked with 'a', MailUnreadById with 'b'.
  badge.refreshReminder([Kind.TaskById, Kind.MailUnreadById], ['a', 'b'], true);
  expect(dot.active).toBe(false);
  open.add('b');
  // Adding 'b' to the set tells nobody; the mark does, and the badge counts once the batch's timer
  // has run.
  ReminderProxy.changeValue(Kind.MailUnreadById);
  vi.runAllTimers();
  expect([dot.active, ReminderProxy.getRegisteredCmdsCount(Kind.MailUnreadById)]).toEqual([true, 1]);
  // 'b' still counts, but the badge no longer shows its kind, so the dot goes out.
  badge.refreshReminder(Kind.TaskById, 'a');
  expect(dot.active).toBe(false);
  open.add('a');
  // 'a' counts by now, so a badge that was still subscribed would light up in the next batch.
  badge.removeReminder();
  ReminderProxy.changeValue(Kind.TaskById);
  vi.runAllTimers();
  expect(dot.active).toBe(false);
  vi.useRealTimers();
});

test('a locked entry tells what is missing, and opens with its feature', () => {
  const toast = vi.spyOn(TooltipText, 'i18nShow').mockImplementation(() => {});
  const node = entry();
  const cover = new Node('cover');
  node.addChild(cover);
  const opened = vi.fn();
  node.on(Touch.end, opened);
  // With cfgId 0 nothing waits, so check() has to run again after the fields are set.
  Object.assign(node.addComponent(Unlock), { cfgId: 5, maskTarget: cover }).check();
  game.touch.tap(node);
  expect([cover.active, opened.mock.calls.length, toast.mock.calls]).toEqual([true, 0, [['unlock_level', ['9']]]]);
  userData.getUserInfo().level = 9;
  // While the node is inactive the news is only noted; the beat waits for onEnable.
  node.active = false;
  Event.emit(EventKeyEnum.unlock_cfgids, [5]);
  game.run(2);
  // Whoever was elsewhere still sees it open.
  node.active = true;
  // After the delay of 0.6 the first rise takes 0.16, so 0.7 falls within it. All three beats end
  // at 2.1, well before the next run is over.
  game.run(0.7);
  expect(node.scale).toBeGreaterThan(1);
  game.run(2);
  game.touch.tap(node);
  expect([node.scale, cover.active, opened.mock.calls.length, toast.mock.calls.length]).toEqual([1, false, 1, 1]);
});
