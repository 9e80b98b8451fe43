/*
 * Plays the card stack and the chapter list through a test client: it opens the screens, taps
 * named nodes, swipes and turns the wheel, and reads the outcome from `principalLineData` and the
 * faces of the cards. The client, the map and the cards are shared, and player progress carries
 * over from one test to the next, so the order of the tests matters. A test that destroys the
 * stack has to put a fresh one into `cards`, or leave that to a following test that opens its own.
 * Time moves on only as `game.run` or `client.pass` drive it.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { startTestClient } from '../../app/startTestClient';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { CurEmbattleMgr } from '../../formation/CurEmbattleMgr';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { mainLineHelper } from '../state/mainLineHelper';
import { faceBeforeChange, facesOf } from './cardFace';
import type { principalLineItem } from './principalLineItem';

const folder = 'mainScene/prefabs/principalLinePrefab/';
let client: Awaited<ReturnType<typeof startTestClient>>;
let map: Node;
/**
 * Changes whenever a test opens the stack anew. The helpers below read it at the time of the call,
 * so they follow the new stack, while a node kept from the old one would be dead.
 */
let cards: Node;

beforeAll(async () => {
  client = await startTestClient();
  map = await client.open('mainScene/prefabs/mainLinePrefab/mainLinePrefab');
  cards = await client.open(`${folder}principalLinePrefab`);
  await settled();
});
afterAll(() => client.stop());

const store = () => AppMain.Invoke.principalLineData;
const shown = (screen: string): Node | undefined => game.root.getComponentsInChildren(screen)[0]?.node;
const tap = (name: string, within: Node) => game.touch.tap(within.find(name)!);
const text = (name: string, within = cards) => within.find(name)!.$i18nLabel.string;
/**
 * Five layouts take turns in carrying the pages, so page 6 lies in `_layout1`. After a turn the
 * front card is therefore another node.
 */
const front = () => cards.find(`_layout${store().pageNum % 5}`)!;
/**
 * Counts from 0, while the slots of a thread count from 1: slot 3 is `cardAt(2)`.
 */
const cardAt = (index: number) => front().getComponentsInChildren<principalLineItem>('principalLineItem')[index];
/** The stack takes touches again. */
const settled = () => client.pass(() => store().chapterData.length && game.run(1) === undefined);

/**
 * The request changes the player, and `getList` then brings the news to the client. Leaving out
 * the second step gives a client that still believes in the old thread, which the test of the
 * refused event uses on purpose.
 */
async function standAt(threadId: number, level = 30): Promise<void> {
  await client.request('game.testHandler.setPlayer', { level, threadId });
  await new Promise((resolve) => mainLineHelper.getList(resolve));
}

async function reopen(): Promise<void> {
  cards.destroy();
  cards = await client.open(`${folder}principalLinePrefab`);
  await settled();
}

/**
 * The event screen isn't there at once after the tap, so this waits until it can be found.
 */
async function openCard(index: number): Promise<Node> {
  tap('_face', cardAt(index).node);
  await client.pass(() => shown('principalLineEventPrefab'));
  return shown('principalLineEventPrefab')!;
}

/**
 * A negative `way` leads on to the next thread, a positive one back. The touch ends where it was
 * moved to, and the run after it lets the stack react before the page is read.
 */
function swipe(way: number): void {
  game.touch.begin(1, { x: 0, y: 0 });
  game.touch.move(1, { x: 0, y: way });
  game.touch.end(1, { x: 0, y: way });
  game.run(1);
}

// The columns are the title, the page at the start, the way of the finger and the page expected.
// The first two rows hold the border between tap and swipe: 10 units open, 11 turn. The last two
// need a stack of exactly three pages, 0 to 2.
test.each([
  ['ten units are a tap still', 0, -10, 0],
  ['down: on to the next thread', 0, -11, 1],
  ['up: back', 1, 11, 0],
  ['nothing lies before the first', 0, 60, 0],
  ['nor behind the last', 2, -60, 2],
])('%s', (_, from, way, to) => {
  const stack = cards.find('_stack')!;
  stack.$principalLineItemTouch.turnTo(from);
  game.run(1);
  const opened = vi.fn();
  const { onOpen } = stack.$principalLineItemTouch;
  // The spy stands in for the real handler, so that a tap is counted but opens no event screen
  // over the stack. The real one is put back below, since later tests open cards with it.
  stack.$principalLineItemTouch.onOpen = opened;
  swipe(way);
  // A way of -10 expects one opening and the old page, -11 expects none and the next page. At
  // either end of the stack 60 units neither turn nor open.
  expect([store().pageNum, opened.mock.calls.length]).toEqual([to, Number(Math.abs(way) <= 10)]);
  stack.$principalLineItemTouch.onOpen = onOpen;
  stack.$principalLineItemTouch.restore();
  game.run(1);
});

test('a swipe over a trackpad turns one page, also with the next one close behind; a wheel one for each notch', () => {
  // Sends one wheel event for each frame of 1/60 and gives back the page reached, so an array of
  // ways is a movement over time.
  const turn = (...ways: number[]) => {
    for (const y of ways) {
      game.touch.wheel({ x: 0, y: 0 }, { x: 1, y });
      game.run(1 / 60);
    }
    return store().pageNum;
  };
  // The long tail of a swipe: 60 events falling from 150 to about 7. Taken one by one many of them
  // are strong enough to look like a new turn, yet the whole swipe may count only once.
  const fading = Array.from({ length: 60 }, (_, i) => 150 * 0.95 ** i);
  const swipe = [4, 30, 90, ...fading];
  cards.find('_stack')!.$principalLineItemTouch.turnTo(0);
  game.run(1);
  expect(turn(...swipe)).toBe(1);
  game.run(1);
  expect(turn(...swipe.map((way) => -way))).toBe(0);
  game.run(1);
  // The first swipe is cut off at about 40, before it has died away, and the second starts at 4
  // and rises again. That rise has to count as a swipe of its own, so page 0 leads to page 2.
  expect(turn(...swipe.slice(0, 30), ...swipe)).toBe(2);
  game.run(1);
  // Single notches of 100 with a pause of 0.15 between them turn one page each, from 2 to 1 and
  // then to 0.
  for (const page of [1, 0]) {
    expect(turn(-100)).toBe(page);
    game.run(0.15);
  }
});

test('a talk that was begun on a card turns its page, and the map below shows the new stop too', async () => {
  cards.find('_stack')!.$principalLineItemTouch.turnTo(0);
  game.run(1);
  tap('_btn_start', await openCard(0));
  await client.pass(() => shown('plotTipsPrefab'));
  // The condition does work of its own: it taps skip as long as a talk is there, possibly several
  // times, until the success screen has come.
  await client.pass(() => {
    const talk = shown('plotTipsPrefab');
    if (talk) tap('_btnSkip', talk);
    return shown('principalLineSuccPrefab');
  });
  // Repeated skipping must not bring up a second success screen.
  expect(game.root.getComponentsInChildren('principalLineSuccPrefab')).toHaveLength(1);
  tap('_btnClose', shown('principalLineSuccPrefab')!);
  await client.pass(() => store().pageNum === 1);
  expect(store().getFocus().threadId).toBe(10002);
  // The stack is closed first, and then the map's own label has to name the new thread without the
  // map being opened again.
  cards.destroy();
  await client.pass(() => text('_txt_name', map.find('_event')!) === 'thread_10002');
  cards = await client.open(`${folder}principalLinePrefab`);
  await settled();
});

test('after a battle the stack stands where the battle has led; a lost one leaves it in place', async () => {
  // Keeps the battle from being entered. Its result is told by hand below, with the event
  // `finishMainEvent`.
  const embattle = vi.spyOn(CurEmbattleMgr, 'goMainEmbattle').mockImplementation(() => {});
  await standAt(10006);
  await reopen();
  tap('_btn_start', await openCard(0));
  expect(embattle).toHaveBeenCalled();
  // A battle that wasn't won: thread 10006 must still be open on the front card, and starting must
  // be allowed again.
  Event.emit(EventKeyEnum.switch_principalLine, 'finishMainEvent', { bFinishEvent: false }, true);
  game.run(1);
  const page = store().pageNum;
  expect([cardAt(0).face?.open?.threadId, AppMain.Invoke.mainLineData.getStartWayAllowState()]).toEqual([10006, true]);
  // The player's thread moves on before the victory is told, so the stack finds the new thread in
  // the data when it turns its page.
  await standAt(10007);
  Event.emit(EventKeyEnum.switch_principalLine, 'finishMainEvent', { bFinishEvent: true, event_id: 0 }, true);
  game.run(1);
  expect([store().pageNum, cardAt(0).face?.open?.threadId]).toEqual([page + 1, 10007]);
});

test('whoever looks at an event while the story goes on elsewhere finds the cards again', async () => {
  await standAt(10006);
  await reopen();
  const { pageNum } = store();
  await openCard(0);
  await standAt(10007);
  game.run(2);
  expect([shown('principalLineEventPrefab'), store().pageNum]).toEqual([undefined, pageNum + 1]);
  // Back on the page where the event was opened, the three cards have to be fully opaque again.
  cards.find('_stack')!.$principalLineItemTouch.turnTo(pageNum);
  game.run(1);
  expect([0, 1, 2].map((index) => cardAt(index).node.opacity)).toEqual([255, 255, 255]);
});

test('a refused event closes the stack, which opens again with what is so', async () => {
  await standAt(10006);
  await reopen();
  // Meanwhile the story went on elsewhere.
  await client.request('game.testHandler.setPlayer', { threadId: 10012 });
  // The client still offers the card of 10006, while the player already stands at 10012. Starting
  // it is refused, which closes the stack and brings the focus up to date.
  tap('_btn_start', await openCard(1));
  await client.pass(() => !cards.isValid && store().getFocus().threadId === 10012);
  expect(AppMain.Invoke.mainLineData.getStartWayAllowState()).toBe(true);
  await client.request('game.testHandler.setPlayer', { level: 1 });
  cards = await client.open(`${folder}principalLinePrefab`);
  await settled();
  // At level 1 the three faces carry the reason of the level limit and nothing to open.
  expect(facesOf(10012).map(({ open, reason }) => [open, reason?.[0]])).toEqual(
    Array(3).fill([null, '1_reversi_10033']),
  );
  // Who reaches the level while the cards lie there can play them.
  await client.request('game.testHandler.setPlayer', { level: 30 });
  // The stack isn't opened again here: the cards that already lie there have to take up the new
  // level.
  await client.pass(() => cardAt(0).face?.open);
});

test('a replay from the list of chapters leaves the story where it is', async () => {
  await standAt(10018);
  const { backChapterId } = store().getPrincipalLineInfo();
  // -1 means that no replay is running. Otherwise the button for a replay would show a notice
  // instead of beginning one.
  expect(backChapterId).toBe(-1);
  // The button refuses when the bag doesn't cover the chapter's price.
  await client.give({ id: 2019, num: 20 });
  cards.destroy();
  const list = await client.open(`${folder}principalLineChapterPrefab`);
  await client.pass(() => list.find('_chapters')!.children.length);
  // Stage and chapter are chosen by the events themselves, without tapping their items.
  Event.emit(EventKeyEnum.PRINCIPALLINECHAPTERINFOITEM, 'selectBigChapterEvent', 1);
  Event.emit(EventKeyEnum.PRINCIPALLINECHAPTERINFOITEM, 'selectChapterEvent', 1);
  game.run(1);
  tap('_btn_again', list);
  await client.pass(() => !list.isValid && shown('principalLinePrefab'));
  cards = shown('principalLinePrefab')!;
  await settled();
  // During a replay two threads are in use: `getFocus` follows the replay at 10004, while
  // `threadId` of the line info keeps the story's 10018. Playing an event below moves only the
  // first, to 10005.
  expect([store().getFocus().threadId, store().getPrincipalLineInfo().threadId]).toEqual([10004, 10018]);
  tap('_btn_start', await openCard(0));
  await client.pass(() => {
    const talk = shown('plotTipsPrefab');
    if (talk) tap('_btnSkip', talk);
    return shown('principalLineSuccPrefab');
  });
  tap('_btnClose', shown('principalLineSuccPrefab')!);
  await client.pass(() => store().pageNum === 1);
  expect([store().getFocus().threadId, store().getPrincipalLineInfo().threadId]).toEqual([10005, 10018]);
});

test('cards offer what the player has called up, and what space-time has put in their place', () => {
  // Both views get the same fields, so that they can't disagree about where the player stands.
  const tell = (fields: object) => {
    for (const view of [AppMain.Invoke.mainLineData, store()]) view.setMainLineInfo(fields);
  };
  const look = (threadId: number) =>
    facesOf(threadId).map(({ open, reason, kind }) => [open?.eventId, reason?.[0], kind]);
  // The test before this one leaves the replay switched on, and the focus would follow it instead
  // of the story.
  store().setBackChapterState(false);
  tell({ threadId: 10010, recodeMap: {}, randomEvent: {} });
  const [talk, fight, hidden] = look(10010);
  expect([talk[0], fight[0], hidden]).toEqual([expect.any(Number), expect.any(Number), [undefined, 'ui_allQuiet', 0]]);
  // This entry gives the third slot of 10010 an event, where it was quiet before. The first two
  // cards must stay exactly as they were.
  tell({ recodeMap: { '10009-3': 1 } });
  expect(look(10010), 'beside the others').toEqual([talk, fight, [expect.any(Number), undefined, 1]]);

  const standIn = 1100024;
  tell({ threadId: 10013, recodeMap: {}, randomEvent: { 1: standIn } });
  const [changed, untouched] = facesOf(10013);
  // The first slot holds the event put in its place, and `faceBeforeChange` finds the earlier one
  // of kind 3. The second was not changed, hence null.
  expect([changed.open?.eventId, faceBeforeChange(changed)?.kind, faceBeforeChange(untouched)]).toEqual([
    standIn,
    3,
    null,
  ]);

  // It turns over before the player's eyes, and may be played though a finger in haste has led the stack away.
  Event.emit(EventKeyEnum.switch_principalLine, 'storyWentOn');
  game.run(2);
  const { $principalLineItemTouch: stack } = cards.find('_stack')!;
  stack.goOn();
  // `faceBeforeChange` clears `open`, so null shows that the old face is still lying there.
  expect(cardAt(0).face?.open).toBeNull();
  game.run(0.1);
  const page = store().pageNum;
  // Leaves the page while the card is still turning over. On the return it must have its new
  // event, or it could never be played.
  stack.turnTo(page - 1);
  game.run(2);
  stack.turnTo(page);
  game.run(1);
  expect(cardAt(0).face?.open?.eventId).toBe(standIn);
});
