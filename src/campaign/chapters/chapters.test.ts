/*
 * Plays through the campaign map on a test client: the end of a chapter, its replay, giving a
 * replay up, and the rewards along the way. The tests share one client and one map and build on
 * each other's state, so they have to run in this order. Each one taps nodes by name or emits the
 * game's own events, then waits with client.pass until the screens show the outcome.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { startTestClient } from '../../app/startTestClient';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { mainLineHelper } from '../state/mainLineHelper';

const mapScreen = 'mainScene/prefabs/mainLinePrefab/mainLinePrefab';
const ribbon = 2019;
/**
 * Chapter one ends at 10009 and chapter two begins right after it, so firstOfOne + 1 is the second
 * stop of chapter one.
 */
const [firstOfOne, lastOfOne, firstOfTwo] = [10004, 10009, 10010];

let client: Awaited<ReturnType<typeof startTestClient>>;
let map: Node;

beforeAll(async () => {
  client = await startTestClient();
  await client.give({ id: ribbon, num: 100 });
});
afterAll(() => client.stop());

/**
 * Gives undefined until such a screen exists, which lets it serve as a condition to wait for as
 * well as a node to tap in.
 */
const shown = (screen: string) => game.root.getComponentsInChildren(screen)[0]?.node;
/**
 * The default is read at each call, so taps go to the map opened last; popups have to be passed
 * in.
 */
const tap = (name: string, within: Node = map) => game.touch.tap(within.find(name)!);
const panel = (name: '_event' | '_end') => map.find(name)!;
/**
 * False while the panel is hidden, otherwise the name it shows, so one comparison checks both.
 */
const title = (name: '_event' | '_end') => panel(name).active && panel(name).find('_txt_name')!.$i18nLabel.string;
const cell = (chapter: number) => map.getComponentsInChildren('mainLineSmallChapterItem')[chapter - 1].node;
const progressOf = (chapter: number) => cell(chapter).find('_txt_progress')!.$i18nLabel.string;

/** The player has come there; the screens learn it as after a login. */
async function arriveAt(threadId: number) {
  await client.request('game.testHandler.setPlayer', { level: 30, threadId });
  // The list arrives through a callback; waiting for it keeps a test from going on with the old
  // thread.
  await new Promise((resolve) => mainLineHelper.getList(resolve));
}

async function openMap() {
  map?.destroy();
  map = await client.open(mapScreen);
}

test('a chapter ends with what was seen of it; the next one begins when the player goes on', async () => {
  await arriveAt(lastOfOne);
  await openMap();
  await arriveAt(firstOfTwo);
  // This is an outcome as a finished event would bring it, so the test needn't play the chapter's
  // last event.
  const outcome = { oThreadId: lastOfOne, event_id: 0, bWin: true, bFinishEvent: true, chapterNext: true, rewards: [] };
  Event.emit(EventKeyEnum.switch_principalLine, 'finishMainEvent', outcome, true);
  await client.pass(() => title('_end') === 'chapter_1');
  // The player already stands at 10010, yet the map still holds the dots of the chapter that
  // ended.
  expect([title('_event'), map.find(`dot_${lastOfOne}`)!.isValid]).toEqual([false, true]);
  tap('_img_nextChapter');
  await client.pass(() => title('_event') === `thread_${firstOfTwo}`);
  expect([title('_end'), map.find(`dot_${firstOfTwo}`)!.isValid]).toEqual([false, true]);
});

test('a finished chapter is played again from its first stop, and goes on after a reload', async () => {
  // The prologue was seen whole.
  AppMain.Invoke.mainLineData.setMainLineInfo({ recodeMap: { '10003-1': 1 } });
  tap('_img_samllChapter_nor', cell(1));
  await client.pass(() => title('_end') === 'chapter_1');
  // Opened from the chapter list the panel is a look back, and then it offers no next chapter.
  expect(panel('_end').find('_img_nextChapter')!.active).toBe(false);
  tap('_img_rechallenge');
  await client.pass(() => shown('mainLineChallengeResetPrefab'));
  // The popup shows this button only when the chapter before is seen to 100 percent, which is why
  // the prologue's outcome was put in first.
  tap('_btn_replay', shown('mainLineChallengeResetPrefab'));
  await client.pass(() => title('_event') === `thread_${firstOfOne}`);
  expect(progressOf(1)).toBe('6_mainLine_10053');

  await new Promise((resolve) => mainLineHelper.getList(resolve));
  await openMap();
  // A newly opened map stands at the story's own thread, not at the replay; the tap on chapter one
  // leads back into it.
  await client.pass(() => title('_event') === `thread_${firstOfTwo}`);
  tap('_img_samllChapter_nor', cell(1));
  await client.pass(() => title('_event') === `thread_${firstOfOne}`);
  tap('_img_startWay');
  await client.pass(() => shown('plotTipsPrefab'));
  // The condition taps skip each time it is tried while the plot is still open, until the success
  // screen appears.
  await client.pass(() => {
    if (shown('plotTipsPrefab')) tap('_btnSkip', shown('plotTipsPrefab'));
    return shown('principalLineSuccPrefab');
  });
  tap('_btnClose', shown('principalLineSuccPrefab'));
  await client.pass(() => title('_event') === `thread_${firstOfOne + 1}`);
  // The replay moves its own thread on to 10005, while the story's thread stays at 10010.
  expect(AppMain.Invoke.mainLineData.getMainLineInfo()).toMatchObject({
    backThreadId: firstOfOne + 1,
    threadId: firstOfTwo,
  });
});

test('only one chapter is replayed at a time: another one leads to it; giving it up ends it', async () => {
  tap('_img_samllChapter_nor', cell(2));
  await client.pass(() => title('_event') === `thread_${firstOfTwo}`);
  // This is the event that visitChapter emits, here for the prologue, chapter 0.
  Event.emit(EventKeyEnum.MAINLINEUPDATEMAP, 'updateMainLineMap', 0);
  await client.pass(() => title('_end') === 'chapter_0');
  tap('_img_rechallenge');
  // With chapter one still in replay, the prologue's button brings up this notice instead of the
  // replay popup.
  await client.pass(() => shown('principalLineTipsPrefab'));
  tap('_btnR', shown('principalLineTipsPrefab'));
  await client.pass(() => title('_event') === `thread_${firstOfOne + 1}`);
  tap('_img_giveUp');
  await client.pass(() => shown('Confirm'));
  tap('_btnR', shown('Confirm'));
  await client.pass(() => title('_end') === 'chapter_1');
  // A backThreadId of 0 means that no replay runs.
  expect([AppMain.Invoke.mainLineData.getMainLineInfo().backThreadId, progressOf(1)]).toEqual([0, '6_mainLine_10055']);
});

test('a replay that is over shows the end of its chapter, and the way back to the story', async () => {
  const { mainLineData } = AppMain.Invoke;
  // Stands in for a replay in progress; showing the end has to clear it, as checked below.
  mainLineData.setBackChapterState(true);
  mainLineData.setMainLineInfo({ recodeMap: { [`${lastOfOne}-2`]: 1 } });
  const outcome = { oThreadId: lastOfOne, event_id: 0, bWin: true, bFinishEvent: true, bReplayEnd: true, rewards: [] };
  Event.emit(EventKeyEnum.switch_principalLine, 'finishMainEvent', outcome, true);
  await client.pass(() => title('_end') === 'chapter_1');
  expect(mainLineData.getBackChapterState()).toBe(false);
  // One event seen out of three rounds to 33. The figure counts up for half a second, so the test
  // waits for its last value.
  await client.pass(() => panel('_end').find('_txt_percent')!.$Label.string === '33%');
  tap('_img_nextChapter');
  await client.pass(() => title('_event') === `thread_${firstOfTwo}`);
});

test('one tap claims every reward along the campaign that waits, and a goal is claimed once', async () => {
  const { taskData, MainLineManager } = AppMain.Invoke;
  // Counted afresh at each call from the task data, so the same function serves before and after
  // the claim.
  const waiting = () => MainLineManager.getMainLineTaskType13().filter(({ id }) => taskData.isReachByTaskId(id)).length;
  expect(waiting()).toBe(2);
  tap('_img_goal');
  await client.pass(() => shown('mainLineChapterRewardItem'));
  const rewards = shown('mainLineChapterRewardPrefab');
  tap('_img_cell', rewards);
  await client.pass(() => shown('getItems'));
  expect(waiting()).toBe(0);
  // Were it left open, the wait for getItems after the next claim would be over at once.
  shown('getItems').destroy();

  tap('_img_tab', rewards);
  const [goal] = rewards.getComponentsInChildren('mainLineChapterRewardTaskItem');
  expect(goal.node.find('_btn_claim')!.active).toBe(true);
  tap('_btn_claim', goal.node);
  await client.pass(() => shown('getItems'));
  // True while the reward can still be claimed, then the key of the state text; the row is looked
  // up again at each call in case the list has been rebuilt.
  const state = () => {
    const [{ node }] = rewards.getComponentsInChildren('mainLineChapterRewardTaskItem');
    return node.find('_btn_claim')!.active || node.find('_txt_state')!.$i18nLabel.string;
  };
  await client.pass(() => state() === '6_mainLine_10042');
});
