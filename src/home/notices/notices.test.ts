/*
 * Runs the marquee and the reminder bar in a test client and moves the game's time on by hand with
 * game.run. The marquee helper replaces the config tables with rows made for the case, adds a node
 * to the root and returns it with a function that hands it announcements. The tests then compare
 * nodes, labels and spies with what should be there after so many seconds, and destroy their node
 * at the end.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { startTestClient } from '../../app/startTestClient';
import { JumpManager } from '../../data/jumps/JumpManager';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import type { Announcement } from '../../net/protocol';
import { pveFortHelper } from '../../pve/fortressAssault/pveFortHelper';
import type { EliteMatchStage } from '../../pvp/elite/EliteCalendar';
import { pvpEliteHelper } from '../../pvp/elite/pvpEliteHelper';
import memoLayout from './memo';
import marqueeLayout from './noticeNewsPrefab';

let client: Awaited<ReturnType<typeof startTestClient>>;
beforeAll(async () => {
  client = await startTestClient();
  // The text has three markers while trigger 3 fills two, so the test can also see that a marker
  // without a parameter stays in place.
  i18nMgr.addLanguageJson({ topName: '', twoName: '', head: ['id', 'EN'], data: [['told', '{0} / {1} / {2}']] });
  i18nMgr.setLanguage('en');
});
afterAll(() => client.stop());

const news = (trigger: number): Announcement => ({
  trigger,
  nickname: 'Ilsa',
  args: { nickname: 'Il<b>sa', star: 5, itemArr: [{ id: 2 }] },
});

/** A marquee whose rows the test sets. */
function marquee(rows: Record<string, unknown>[]) {
  // These values give one scrolling pass of 1200 / 100 = 12 seconds; a test's own row overrides
  // them.
  const usual = {
    position: 1,
    move: 1,
    lastTime: 0,
    speed: 100,
    text: 'told',
    superlinktext: '',
    superlink: 0,
    sendToChannel: [1],
  };
  const all = rows.map((row) => ({ ...usual, ...row }));
  AppMain.Invoke.Config.take({ tables: { wanderingText: all, item: [{ id: 2, name: 'gold' }] } });
  const node = marqueeLayout();
  game.root.addChild(node);
  // Gives start time to run on an empty queue, so that setData begins with the first announcement
  // at once.
  game.run(0.1);
  return { node, run: (list: Announcement[]) => node.$noticeNewsPrefab.setData(list) };
}
const isLit = (node: Node) => node.find('_imgHouseLight')!.active;

test.each([
  ['one pass without a time', { lastTime: 0 }, 1, 12],
  ['as many whole passes as the time holds', { lastTime: 30 }, 2, 12],
  ['one pass at least', { lastTime: 5 }, 1, 12],
  ['a still text stays three seconds', { move: 0, lastTime: 0 }, 1, 3],
  ['or as long as it says', { move: 0, lastTime: 7 }, 1, 7],
])('the marquee: %s', (_name, row, passes, seconds) => {
  const { node, run } = marquee([{ trigger: 3, ...row }]);
  // The spy sits on an object that all cases share, so calls from earlier cases are cleared.
  const chat = vi.spyOn(AppMain.Invoke.chatData, 'addSortChatInfo').mockClear();
  run([news(3)]);
  // One round lasts 0.5 + (seconds - 0.2), which is seconds + 0.3 and so as long as a pass with
  // its delay: 12.3 for a scrolling one. The check thus falls 0.2 seconds after the light comes on
  // in each pass.
  for (let pass = 0; pass < passes; pass++) {
    game.run(0.5);
    expect(isLit(node)).toBe(true);
    game.run(seconds - 0.2);
  }
  game.run(0.2);
  expect([isLit(node), chat.mock.calls.length]).toEqual([false, passes]);
  node.destroy();
});

test('the marquee fills in player and item, jumps once a pass, and shows what is appended meanwhile', () => {
  const { node, run } = marquee([
    { trigger: 3, superlinktext: 'x', superlink: 60 },
    { trigger: 5, move: 0, lastTime: 1 },
  ]);
  const jump = vi.spyOn(JumpManager, 'jump').mockImplementation(() => {});
  const queue = [news(3)];
  run(queue);
  game.run(1);
  const text = () => node.find('_text')!.$RichText;
  expect(
    text()
      .runs.map((part) => part.text)
      .join('')
      .replaceAll('\u2060', ''),
  ).toBe('Il<b>sa / gold / {2}');
  // One second has run of a pass of 12.3, so both taps fall into the same pass and the second is
  // ignored.
  for (let tap = 0; tap < 2; tap++) game.touch.tap(node.find('_text1')!);
  expect(jump.mock.calls).toEqual([[60]]);
  // Pushed into the array that the marquee holds. 99 has no row and is dropped; 5 follows when the
  // first text ends at 12.3 seconds, is lit from 12.6 and stays one second, so it is on show at 1
  // + 12 = 13.
  queue.push(news(99), news(5));
  game.run(12);
  expect([isLit(node), node.y, queue.length]).toEqual([true, 261, 0]);
  node.destroy();
});

test('the reminder bar puts a match before a waiting choice', () => {
  const stage = vi.spyOn(pvpEliteHelper, 'getMatchProgressByCfg');
  const node = memoLayout();
  game.root.addChild(node);
  // Sets both sources, runs longer than the 0.3 seconds between two looks, and returns false for a
  // hidden bar or else title, key and parameters in one list.
  const shown = (match: EliteMatchStage, choice: boolean) => {
    stage.mockReturnValue(match);
    if (choice) pveFortHelper.addBackSelectSkillTag(() => {});
    else pveFortHelper.clearBackSelectSkillTag();
    game.run(0.5);
    const line = (name: string) => node.find(name)!.$i18nLabel;
    return node.find('_bg')!.active && [line('_lab1').string, line('_lab2').string, ...line('_lab2').params];
  };
  // Both sources have something here and the match wins. Stage 8 brings a parameter with its key,
  // 256 has a key alone.
  expect(shown(8, true)).toEqual(['5_pvpElite7', '5_pvpElite702', '8']);
  expect(shown(256, false)).toEqual(['5_pvpElite7', '5_pvpElite24']);
  expect(shown(0, true)).toEqual(['5_pveFASelectSkill_3', '5_pveFASelectSkill_6']);
  expect(shown(0, false)).toBe(false);
  node.destroy();
});
