import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { startTestClient } from '../../app/startTestClient';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { Wait } from '../../foundation/dialogs/Wait';
import { AppConst } from '../../foundation/settings/AppConst';
import { platform } from '../../sdk/platformObjects';
import { ZELASDKHelper } from '../../sdk/ZELASDKHelper';
import { serverListHelper } from '../serverListHelper';

const folder = 'mainScene/prefabs/';
let client: Awaited<ReturnType<typeof startTestClient>>;

beforeAll(async () => {
  client = await startTestClient();
});
afterEach(() => AppMain.Invoke.Loader.nodeTopRemoveAllChildren());
afterAll(() => client.stop());

const within = (screen: Node) => (name: string) => screen.find(name)!;
const texts = (screen: Node, name: string) =>
  [...screen.walk()].filter((node) => node.name === name && node.activeInHierarchy).map((node) => node.$Label.string);

test('a channel build logs in by its channel; a cancelled login can be tried again', async () => {
  Object.assign(AppConst, { PLATFORM_NAME: 'gp-zelmo2', APP_PLATFORM_SDK: true });
  platform.ZELAndroidActivity = { login: vi.fn() };
  const login = vi.spyOn(AppMain.Invoke.Net, 'login').mockImplementation(async () => {});
  const find = within(await client.open(`${folder}loginPrefab`));
  const shown = () => ['_btnSDKLogin', '_btnLogin', '_btnServer', '_testAccount'].map((name) => find(name).active);

  ZELASDKHelper.onLoginFinished('cancel', '');
  expect(shown()).toEqual([true, false, false, false]);
  game.touch.tap(find('_btnSDKLogin'));
  ZELASDKHelper.onLoginFinished('success', '{"uid":"u1","token":"t1"}');
  await client.pass(() => serverListHelper.getCurSelectGameId());
  expect(shown()).toEqual([false, true, true, false]);
  game.touch.tap(find('_btnLogin'));
  expect(login.mock.lastCall?.[0]).toEqual({
    uid: 'u1',
    gameId: serverListHelper.getCurSelectGameId(),
    channelArgs: { name: 'zelMo2Hw', args: { uid: 'u1', token: 't1' } },
  });
  login.mockRestore();
  Object.assign(AppConst, { PLATFORM_NAME: '', APP_PLATFORM_SDK: false });
});

test('a tap before the server list is there counts when it comes; one that did not come is asked for again', async () => {
  const login = vi.spyOn(AppMain.Invoke.Net, 'login').mockImplementation(async () => {});
  serverListHelper.setCurSelectGameId(0);
  const hasty = within(await client.open(`${folder}loginPrefab`));
  game.touch.tap(hasty('_btnLogin'));
  expect(login).not.toHaveBeenCalled();
  await client.pass(() => login.mock.calls.length === 1 && !Wait.isShown);
  AppMain.Invoke.Loader.nodeTopRemoveAllChildren();

  serverListHelper.serverList = [];
  serverListHelper.setCurSelectGameId(0);
  vi.spyOn(AppMain.Invoke.Http, 'getRequest').mockImplementationOnce((_url, _params, cb) => cb?.(undefined));
  const find = within(await client.open(`${folder}loginPrefab`));
  expect(find('_labServer').$i18nLabel.string).toBe('3_loginServerNull');
  game.touch.tap(find('_btnLogin'));
  await client.pass(() => serverListHelper.getCurSelectGameId());
  expect(find('_tagFluent').active).toBe(true);
  login.mockRestore();
});

test('a tap that leaves the account box logs in who was typed', async () => {
  const login = vi.spyOn(AppMain.Invoke.Net, 'login').mockImplementation(async () => {});
  const find = within(await client.open(`${folder}loginPrefab`));
  // The list of the proposed account is on its way, and the mask above takes every tap.
  await client.pass(() => find('_tagFluent').active && !Wait.isShown);
  const { $EditBox } = find('_editUid');
  $EditBox.focus();
  $EditBox.type('newcomer');
  game.run(1);
  const button = find('_btnLogin').toWorld();
  game.touch.begin(1, button);
  $EditBox.blur();
  game.run(0.1);
  game.touch.end(1, button);
  expect(login.mock.lastCall?.[0].uid).toBe('newcomer');
  login.mockRestore();
});

test('a server chosen in the dialog stands in the server line', async () => {
  const login = await client.open(`${folder}loginPrefab`);
  await client.pass(() => within(login)('_tagFluent').active);
  const dialog = await client.open(`${folder}login/serverListPrefab`, 'Canvas');
  const area = dialog.getComponentsInChildren('serverTabItem').at(-1)!;
  game.touch.tap(area.node);
  const [server] = dialog.getComponentsInChildren('serverItem').filter(({ node }) => node.activeInHierarchy);
  game.touch.tap(server.node);
  expect([serverListHelper.getCurSelectGameId(), dialog.isValid]).toEqual([101, false]);
  expect(within(login)('_labServer').$i18nLabel.params).toEqual([2, '101']);
});

test('notices stand in their order, and each keeps its pane', async () => {
  const notice = (title: string, sort?: number) => ({
    title,
    content: `${title} 1\r\n${title} 2`,
    imgTab: '9',
    time: 0,
    sort,
  });
  const message = [notice('c', 3), notice('b', 2), notice('a')];
  vi.spyOn(AppMain.Invoke.Http, 'getRequest').mockImplementationOnce((_url, _params, cb) =>
    cb?.({ code: 200, message }),
  );
  const board = await client.open(`${folder}login/noticePrefab`, 'Canvas');
  expect([texts(board, '_labOn'), texts(board, '_labOff'), texts(board, 'line')]).toEqual([
    ['a'],
    ['b', 'c'],
    ['a 1', 'a 2'],
  ]);
  for (const index of [1, 0, 1]) game.touch.tap(board.getComponentsInChildren('noticePrefabTab')[index].node);
  expect(board.getComponentsInChildren('noticeConcent')).toHaveLength(2);
});
