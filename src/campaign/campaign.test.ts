import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { startTestClient } from '../app/startTestClient';
import { game } from '../engine/Game';
import type { BoundNode, Node } from '../engine/node/Node';
import { CurEmbattleMgr } from '../formation/CurEmbattleMgr';
import { AppMain } from '../foundation/AppMain';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { offeredEvents } from './events/eventSlots';
import { mainLineHelper } from './mainLineHelper';

let client: Awaited<ReturnType<typeof startTestClient>>;
let map: Node;

beforeAll(async () => {
  client = await startTestClient();
  map = await client.open('mainScene/prefabs/mainLinePrefab/mainLinePrefab');
  await client.pass(() => map.find('dot_10001'));
});
afterAll(() => client.stop());

const shown = (screen: string) => game.root.getComponentsInChildren(screen)[0]?.node;
const tap = (name: string, within: Node = map) => game.touch.tap(within.find(name)!);
const stop = () => (map.find('_txt_name') as BoundNode).$i18nLabel.string;
const isFree = () => AppMain.Invoke.mainLineData.getStartWayAllowState() && !mainLineHelper.isProgress();

test('a talk is read to its end, brings its rewards, and the map moves on to the next stop', async () => {
  tap('_img_startWay');
  await client.pass(() => shown('plotTipsPrefab'));
  expect(isFree()).toBe(false);
  const talk = shown('plotTipsPrefab');
  const said = new Set<string>();
  await client.pass(() => {
    if (!talk.isValid) return true;
    said.add((talk.find('_txt_desc') as BoundNode).$i18nLabel.string);
    tap('_img_next', talk);
    return false;
  });
  expect([...said].filter(Boolean)).toEqual(['talk_1000011_1', 'talk_1000011_2', 'talk_1000011_3']);
  await client.pass(() => shown('principalLineSuccPrefab'));
  tap('_btnClose', shown('principalLineSuccPrefab'));
  await client.pass(() => stop() === 'thread_10002');
  expect([isFree(), map.find('dot_10002')!.find('_img_chapterDot_sel')!.active]).toEqual([true, true]);
});

test('a standoff leads from its talk to the formation; who leaves that may begin again', async () => {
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

test('a lost fight frees the start and stays where it was', () => {
  Event.emit(EventKeyEnum.switch_principalLine, 'finishMainEvent', { bFinishEvent: false }, true);
  expect([isFree(), AppMain.Invoke.mainLineData.getFocus().threadId]).toEqual([true, 10002]);
});

test('the last stop of a chapter opens the map of the next', async () => {
  const { Net } = AppMain.Invoke;
  await new Promise((resolve) => Net.request('game.testHandler.setPlayer', { level: 5, threadId: 10003 }, resolve));
  await new Promise<void>((resolve) => mainLineHelper.getList(resolve));
  map.destroy();
  map = await client.open('mainScene/prefabs/mainLinePrefab/mainLinePrefab');
  await client.pass(() => stop() === 'thread_10003');
  const [, search] = map.getComponentsInChildren('mainLineEventItem');
  tap('_img_frame', search.node);
  tap('_img_startWay');
  await client.pass(() => shown('principalLineSuccPrefab'));
  tap('_btnClose', shown('principalLineSuccPrefab'));
  await client.pass(() => stop() === 'thread_10004');
  expect([map.find('dot_10003'), map.find('dot_10004')!.isValid, isFree()]).toEqual([null, true, true]);
});

test('a trigger hides the other events, and a thread without any offers the way on', () => {
  const { MainLineManager } = AppMain.Invoke;
  const offered = () => offeredEvents(10005).map(({ eventId, normalSel }) => [eventId, normalSel]);
  const [first, second] = offered().map(([event]) => event);
  expect(offered()).toEqual([
    [first, true],
    [second, false],
  ]);
  vi.spyOn(MainLineManager, 'chkChapterIsTiggerEvent').mockImplementation((event) => event === second);
  const triggers = vi.spyOn(MainLineManager, 'chkChapterTiggerEvent').mockReturnValue(true);
  expect(offered()).toEqual([[second, true]]);
  triggers.mockReturnValue(false);
  expect(offered()).toEqual([[first, true]]);
  vi.spyOn(MainLineManager, 'chkChapterIsAllowJoin').mockReturnValue(false);
  expect(offered()).toEqual([[1100024, true]]);
});
