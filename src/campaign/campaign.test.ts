/*
 * Plays the campaign through one running test client, from a tap on the first stop of the map to
 * replays and the choice of events. The tests share the client, the open map and the player's
 * progress, so they depend on their order: the talk of thread 10001 leads to 10002, where the
 * standoff and the lost fight take place, and the server's test handler then sets 10003 and 10004.
 * Whatever takes time goes through client.pass, which repeats its callback until that returns
 * something truthy. The last two tests touch no screen and question the outcome and the tables
 * directly.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { startTestClient } from '../app/startTestClient';
import { afterBattle } from '../battle/wayBack';
import { addedUp } from '../data/bag/addedUp';
import { game } from '../engine/Game';
import type { Node } from '../engine/node/Node';
import { Touch } from '../engine/touch/TouchEvent';
import { CurEmbattleMgr } from '../formation/CurEmbattleMgr';
import { AppMain } from '../foundation/AppMain';
import { rowsOf } from '../foundation/config/Tables';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { color } from '../foundation/layout/look';
import { winReward } from './events/eventPreview';
import { offeredEvents } from './events/eventSlots';
import { type MainEventResult, takeOutcome } from './state/eventOutcome';
import { mainLineHelper } from './state/mainLineHelper';

let client: Awaited<ReturnType<typeof startTestClient>>;
/**
 * Several tests destroy the map and open it anew; they must assign the new node here, since tap
 * and stop look inside it.
 */
let map: Node;

beforeAll(async () => {
  client = await startTestClient();
  map = await client.open('mainScene/prefabs/mainLinePrefab/mainLinePrefab');
  // The first test touches this dot, so the preparation ends only when it is there.
  await client.pass(() => map.find('dot_10001'));
});
afterAll(() => client.stop());

/**
 * Undefined while no such screen is open, which lets client.pass wait for one to appear or to go.
 */
const shown = (screen: string) => game.root.getComponentsInChildren(screen)[0]?.node;
const tap = (name: string, within: Node = map) => game.touch.tap(within.find(name)!);
const stop = () => map.find('_event')!.find('_txt_name')!.$i18nLabel.string;
/**
 * Both must hold: an event blocks the start from its beginning, and a settled one counts as in
 * progress until its result and last words are over.
 */
const isFree = () => AppMain.Invoke.mainLineData.getStartWayAllowState() && !mainLineHelper.isProgress();

test('a finger that trembles on a stop of the map opens it, a drag does not', async () => {
  const { x, y } = map.find('dot_10001')!.find('_img_chapterDot_bg')!.toWorld();
  // Touches the dot, moves the finger by `way` and lifts it there. `reach` is how far this finger
  // may stray and still tap; without it, 8 is already a drag, while 12 within a reach of 18 is a
  // tap.
  const opens = (way: number, reach?: number) => {
    game.touch.begin(1, { x, y }, reach);
    game.touch.move(1, { x, y: y + way });
    game.touch.end(1, { x, y: y + way });
    return AppMain.Invoke.Loader.isOpenPrefab('mainScene/prefabs/mainLinePrefab/mainLineEventDetailPrefab');
  };
  // The drag has to come first: after the tap the detail popup is open, and the check would be
  // true for either.
  expect([opens(8), opens(12, 18)]).toEqual([false, true]);
  await client.pass(() => shown('mainLineEventDetailPrefab'));
  shown('mainLineEventDetailPrefab').destroy();
});

test('a talk is read to its end, brings what was promised, and the map moves on to the next stop', async () => {
  let settled: MainEventResult | undefined;
  const onCampaign = (_: string, outcome?: unknown) => {
    // Keeps the first outcome that arrives; later commands on the same event key do not replace
    // it.
    settled ??= outcome as MainEventResult | undefined;
  };
  Event.on(EventKeyEnum.switch_principalLine, onCampaign);
  const { MainLineManager, mainLineData } = AppMain.Invoke;
  // Worked out before the event begins, because what a thread offers depends on progress that the
  // event itself changes.
  const promised = [winReward(offeredEvents(10_001)[0], mainLineData)!, ...MainLineManager.GetChapterLevReward(0, 1)];
  tap('_img_startWay');
  await client.pass(() => shown('plotTipsPrefab'));
  expect(isFree()).toBe(false);
  const talk = shown('plotTipsPrefab');
  const said = new Set<string>();
  // A thumb that taps on and on, where the way home lies under the words.
  const home = map.find('_btnHall')!;
  const thumb = home.toWorld();
  const goHome = vi.fn();
  home.on(Touch.end, goHome);
  // Each round notes the words on show and taps once more, until the result popup appears. The
  // talk is gone before that, hence the look at isValid.
  await client.pass(() => {
    if (talk.isValid) said.add(talk.find('_txt_desc')!.$i18nLabel.string);
    game.touch.begin(1, thumb);
    game.touch.end(1, thumb);
    return shown('principalLineSuccPrefab');
  });
  expect(goHome).not.toHaveBeenCalled();
  // The set drops lines seen in several rounds, and the filter drops the label's empty text, so
  // what remains is each line once and in order.
  expect([...said].filter(Boolean)).toEqual(['talk_1000011_1', 'talk_1000011_2', 'talk_1000011_3']);
  Event.off(EventKeyEnum.switch_principalLine, onCampaign);
  expect(settled!.rewards).toEqual(expect.arrayContaining(addedUp(promised)));
  // Only closing the result lets CampaignScreen go on: it plays any last word, ends the flow and
  // then moves the map.
  tap('_btnClose', shown('principalLineSuccPrefab'));
  await client.pass(() => stop() === 'thread_10002');
  expect([isFree(), map.find('dot_10002')!.find('_img_chapterDot_sel')!.active]).toEqual([true, true]);
});

test('a standoff leads from its talk to the formation; who leaves that may begin again', async () => {
  // Replaced so that the formation does not really open; the call alone shows that the talk led
  // there.
  const embattle = vi.spyOn(CurEmbattleMgr, 'goMainEmbattle').mockImplementation(() => {});
  game.run(1);
  await new Promise((resolve) => setTimeout(resolve, 500));
  tap('_img_startWay');
  await client.pass(() => shown('plotTipsPrefab'));
  await client.pass(() => {
    tap('_btnSkip', shown('plotTipsPrefab'));
    return embattle.mock.calls.length;
  });
  expect(embattle.mock.lastCall).toEqual([{ threadId: 10002, id: 1 }]);
  shown('plotTipsPrefab').destroy();
});

test('while the formation of an event rests below, another view of the story can begin one', async () => {
  // Stands for an event that was left at its formation. The start of a CampaignScreen ends such a
  // flow, so the view opened next is free.
  mainLineHelper.beginFlow();
  const cards = await client.open('mainScene/prefabs/principalLinePrefab/principalLinePrefab');
  expect(isFree()).toBe(true);
  cards.destroy();
});

test('a lost fight frees the start and stays where it was', () => {
  // With bFinishEvent false the screen ends the flow and stays, without a result popup or a last
  // word.
  Event.emit(EventKeyEnum.switch_principalLine, 'finishMainEvent', { bFinishEvent: false }, true);
  expect([isFree(), AppMain.Invoke.mainLineData.getFocus().threadId]).toEqual([true, 10002]);
});

test('when the answer that moved the story on was lost, the map catches up with the next login', async () => {
  // Moves the player on at the server only; the map learns of it through the list fetched next.
  AppMain.Invoke.Net.request('game.testHandler.setPlayer', { threadId: 10003 });
  mainLineHelper.getList();
  await client.pass(() => stop() === 'thread_10003');
});

test('whoever has lost a battle of several events finds the same one chosen', async () => {
  AppMain.Invoke.Net.request('game.testHandler.setPlayer', { threadId: 10004 });
  mainLineHelper.getList();
  await client.pass(() => stop() === 'thread_10004');
  // Read afresh at each call, since the rows may be rebuilt after the fight.
  const rows = () => map.find('_event')!.find('_rows')!.children;
  const lit = () => rows().map((row) => row.find('_txt_name')!.$Label.color === color.cyan);
  tap('_img_frame', rows()[1]);
  expect(lit()).toEqual([false, true]);
  Event.emit(EventKeyEnum.switch_principalLine, 'finishMainEvent', { bFinishEvent: false }, true);
  await client.pass(() => lit().includes(true));
  expect(lit()).toEqual([false, true]);
  // The way back may lead by the units.
  map.destroy();
  // A new map has no memory of its own, so the chosen row must be kept outside the screen.
  map = await client.open('mainScene/prefabs/mainLinePrefab/mainLinePrefab');
  await client.pass(() => lit().includes(true));
  expect(lit()).toEqual([false, true]);
});

test('people have the last word after a battle that was won, not after a lost one', async () => {
  map.destroy();
  // Any event will do whose row names a talk for afterwards.
  const { event_id } = rowsOf(AppMain.Invoke.Config, 'prcipal_event').find(({ after_talk_id }) => after_talk_id)!;
  const backFrom = (bWin: boolean) => afterBattle('1_10002_1_0', { event_id, bWin }, () => {});
  await backFrom(false);
  expect(shown('plotTipsPrefab')).toBeUndefined();
  shown('mainLinePrefab').destroy();
  // Not awaited, as the test has to act while the talk is still open.
  void backFrom(true);
  await client.pass(() => shown('plotTipsPrefab'));

  // The page starts anew in the middle of it: the story goes on there.
  shown('plotTipsPrefab').destroy();
  shown('mainLinePrefab').destroy();
  // The talk was destroyed before its end, so the word is still owed and the start of the new map
  // plays it again.
  map = await client.open('mainScene/prefabs/mainLinePrefab/mainLinePrefab');
  await client.pass(() => shown('plotTipsPrefab'));
  await client.pass(() => {
    const talk = shown('plotTipsPrefab');
    if (talk) tap('_btnSkip', talk);
    return !talk;
  });
  map.destroy();
  // This time the talk was skipped to its end, so nothing is owed and the next map opens without
  // it.
  map = await client.open('mainScene/prefabs/mainLinePrefab/mainLinePrefab');
  game.run(1);
  expect(shown('plotTipsPrefab')).toBeUndefined();
});

test('a replay of the prologue ends behind its last stop, as those of all chapters do', () => {
  const { mainLineData } = AppMain.Invoke;
  const played = { slot: 1, isReplay: true, oldLevel: 1, oldExp: 0 };
  const endsAt = (threadId: number, next: number) => {
    // The prologue is chapter 0, which is a replay like any other; only -1 means none.
    mainLineData.setMainLineInfo({ backChapterId: mainLineData.GetChapterLev(threadId)![0] });
    return takeOutcome({ ...played, threadId }, { threadId: next, winTeam: 1 }).bReplayEnd;
  };
  // A next thread of 0 means that nothing follows. From 10002 the replay goes on to 10003, so it
  // has not ended yet.
  expect([endsAt(10_002, 10_003), endsAt(10_003, 0), endsAt(10_009, 0)]).toEqual([false, true, true]);
});

test('a trigger hides the other events, conditions hide their own, and a thread without any offers the way on', () => {
  const { MainLineManager, mainLineData } = AppMain.Invoke;
  // Replaces the whole map of outcomes, so each call forgets the slots of the call before.
  const played = (...slots: string[]) =>
    mainLineData.setMainLineInfo({ recodeMap: Object.fromEntries(slots.map((slot) => [slot, 1])) });
  const offered = (threadId: number) => offeredEvents(threadId).map(({ indexPos, normalSel }) => [indexPos, normalSel]);
  const twoOfThree = [
    [1, true],
    [2, false],
  ];
  played();
  expect([offered(10006), offered(10008)]).toEqual([twoOfThree, twoOfThree]);
  played('10005-3');
  // Winning 10005-3 sets off the trigger in slot 3 of 10006, which hides slots 1 and 2 and is
  // chosen itself.
  expect([offered(10006), offered(10008)]).toEqual([[[3, true]], twoOfThree]);
  played('10005-2');
  // Winning 10005-2 instead fulfils the condition of slot 3 in 10008, which joins the other two
  // without being chosen.
  expect([offered(10006), offered(10008)]).toEqual([twoOfThree, [...twoOfThree, [3, false]]]);
  // With every event refused, the thread would offer nothing; a single entry that leads on takes
  // their place.
  vi.spyOn(MainLineManager, 'chkChapterIsAllowJoin').mockReturnValue(false);
  expect(offeredEvents(10006).map(({ eventId }) => eventId)).toEqual([1100024]);
  expect(MainLineManager.GetEvent(10006, 1100024), 'the way on is in no slot').toBe(0);
});
