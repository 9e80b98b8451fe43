/*
 * Drives the login screen and its dialogs through a test client: screens are opened by path,
 * tapped and typed into, and the tests look at what is shown or at what reaches Net.login. One
 * client serves all tests, so chosen servers, lists and stored names outlast a single test; those
 * that need a certain state set it first. Open screens are removed after each test.
 */
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { startTestClient } from '../../app/startTestClient';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { Wait } from '../../foundation/dialogs/Wait';
import { AppConst } from '../../foundation/settings/AppConst';
import { platform } from '../../sdk/platformObjects';
import { ZELASDKHelper } from '../../sdk/ZELASDKHelper';
import { serverListHelper } from '../serverListHelper';

const folder = 'mainScene/prefabs/';
let client: Awaited<ReturnType<typeof startTestClient>>;

beforeAll(async () => {
  client = await startTestClient();
  // The address names ann for the whole file, so accountHere answers with her and never looks into
  // the storage. Any other parameter is missing.
  vi.spyOn(AppConst, 'getUrlParamValue').mockImplementation((name) => (name === 'uid' ? 'ann' : null));
});
// Without this the next open would meet the screen of the test before.
afterEach(() => AppMain.Invoke.Loader.nodeTopRemoveAllChildren());
afterAll(() => client.stop());

const within = (screen: Node) => (name: string) => screen.find(name)!;
/**
 * Hidden nodes are left out, so the result is what a player could read, in the order of the tree.
 */
const texts = (screen: Node, name: string) =>
  [...screen.walk()].filter((node) => node.name === name && node.activeInHierarchy).map((node) => node.$Label.string);

test('a channel build logs in by its channel; a cancelled login can be tried again', async () => {
  // Both have to stand before the screen opens, since its start decides between the channel's
  // login and the test login.
  Object.assign(AppConst, { PLATFORM_NAME: 'gp-zelmo2', APP_PLATFORM_SDK: true });
  // The native login does nothing here; the test gives its answer itself through onLoginFinished.
  platform.ZELAndroidActivity = { login: vi.fn() };
  const login = vi.spyOn(AppMain.Invoke.Net, 'login').mockImplementation(async () => {});
  const find = within(await client.open(`${folder}loginPrefab`));
  const shown = () => ['_btnSDKLogin', '_btnLogin', '_btnServer', '_testAccount'].map((name) => find(name).active);

  // A cancelled login yields no uid, so the sign-in button stays and neither the server line nor
  // the login button appears.
  ZELASDKHelper.onLoginFinished('cancel', '');
  expect(shown()).toEqual([true, false, false, false]);
  game.touch.tap(find('_btnSDKLogin'));
  ZELASDKHelper.onLoginFinished('success', '{"uid":"u1","token":"t1"}');
  // The server is chosen when the list arrives; an earlier tap on login would only bring the hint
  // that none is chosen.
  await client.pass(() => serverListHelper.getCurSelectGameId());
  expect(shown()).toEqual([false, true, true, false]);
  game.touch.tap(find('_btnLogin'));
  expect(login.mock.lastCall?.[0]).toEqual({
    uid: 'u1',
    gameId: serverListHelper.getCurSelectGameId(),
    channelArgs: { name: 'zelMo2Hw', args: { uid: 'u1', token: 't1' } },
  });
  login.mockRestore();
  // Put back for the tests below, which need the box for test accounts.
  Object.assign(AppConst, { PLATFORM_NAME: '', APP_PLATFORM_SDK: false });
});

test('who plays stands in the address; a server list that was lost is asked for again by whoever needs it', async () => {
  const toast = vi.spyOn(TooltipText, 'i18nShow').mockImplementation(() => {});
  // Forgets what earlier tests have loaded and chosen, or the lost list would go unnoticed.
  serverListHelper.serverList = [];
  serverListHelper.setCurSelectGameId(0);
  // Only the first request gets lost; later ones go their usual way to the test client.
  vi.spyOn(AppMain.Invoke.Http, 'getRequest').mockImplementationOnce((_url, _params, cb) => cb?.(undefined));
  const find = within(await client.open(`${folder}loginPrefab`));
  // The loss itself is silent: the hint comes with the tap on login, which also asks for the list
  // again.
  expect([find('_labServer').$i18nLabel.string, toast.mock.calls]).toEqual(['3_loginServerNull', []]);
  game.touch.tap(find('_btnLogin'));
  expect(toast).toHaveBeenCalledWith('3_login5');
  await client.pass(() => serverListHelper.getCurSelectGameId());
  // Emptied once more, so that this time the tap on the server line has to fetch the list before
  // it opens the dialog.
  serverListHelper.serverList = [];
  game.touch.tap(find('_btnServer'));
  await client.pass(() => AppMain.Invoke.Loader.isOpenPrefab(`${folder}login/serverListPrefab`));
  expect([AppMain.Invoke.userData.getUid(), find('_tagFluent').active]).toEqual(['ann', true]);
  toast.mockRestore();
});

test('the test box logs in who was typed, and keeps that name for the next time', async () => {
  // Answers at once that nothing failed, as the name is stored only after a login that succeeded.
  const login = vi
    .spyOn(AppMain.Invoke.Net, 'login')
    .mockImplementation(async (_request, _again, done) => done?.(false));
  const find = within(await client.open(`${folder}loginPrefab`));
  await client.pass(() => find('_tagFluent').active && !Wait.isShown);
  expect(find('_editUid').$EditBox.string).toBe('');
  find('_editUid').$EditBox.string = 'newcomer';
  game.touch.tap(find('_btnTestLogin'));
  await client.pass(() => login.mock.lastCall);
  // The account is new and no number was typed, so it goes to server 1.
  expect(login.mock.lastCall?.[0]).toEqual({ uid: 'newcomer', gameId: '1' });
  AppMain.Invoke.Loader.nodeTopRemoveAllChildren();
  // A fresh screen reads the name from the storage, which shows that it was kept.
  const again = within(await client.open(`${folder}loginPrefab`));
  expect(again('_editUid').$EditBox.string).toBe('newcomer');
  login.mockRestore();
});

test('whoever signs in by name plays on where that account has played last, unless a number was typed; Enter does it, too', async () => {
  const login = vi.spyOn(AppMain.Invoke.Net, 'login').mockImplementation(async () => {});
  // Answers at once with an account that has played on 101, so the whole sign-in runs within
  // enter() and the call can be read right after it.
  const list = vi.spyOn(serverListHelper, 'requestServerList').mockImplementation((_uid, ok) => {
    serverListHelper.serverAccountList = [{ gameId: 101, lastLoginTime: 1 }];
    ok();
  });
  const signIn = async (gameId?: string) => {
    const find = within(await client.open(`${folder}loginPrefab`));
    const [uid, number] = [find('_editUid').$EditBox, find('_editGameId').$EditBox];
    // As phones show it.
    number.string = '1';
    // The spaces have to be gone by the time the name reaches the login.
    uid.type(' ann ');
    if (gameId) number.type(gameId);
    uid.enter();
    AppMain.Invoke.Loader.nodeTopRemoveAllChildren();
    return login.mock.lastCall?.[0];
  };
  // The 1 that merely stands in the box counts for nothing, so the first goes to 101. The second
  // typed it, and that beats the last server; typed numbers stay strings.
  expect([await signIn(), await signIn('1')]).toEqual([
    { uid: 'ann', gameId: 101 },
    { uid: 'ann', gameId: '1' },
  ]);
  list.mockRestore();
  login.mockRestore();
});

test('a server chosen in the dialog stands in the server line', async () => {
  const login = await client.open(`${folder}loginPrefab`);
  await client.pass(() => within(login)('_tagFluent').active);
  const dialog = await client.open(`${folder}login/serverListPrefab`, 'Canvas');
  // The last tab, and in it the first server that can be seen, which is 101 in the test client.
  const area = dialog.getComponentsInChildren('serverTabItem').at(-1)!;
  game.touch.tap(area.node);
  const [server] = dialog.getComponentsInChildren('serverItem').filter(({ node }) => node.activeInHierarchy);
  game.touch.tap(server.node);
  // One tap both chooses the server and closes the dialog.
  expect([serverListHelper.getCurSelectGameId(), dialog.isValid]).toEqual([101, false]);
  // The login screen was open all the while and has to follow the choice without being opened
  // anew.
  expect(within(login)('_labServer').$i18nLabel.params).toEqual([2, '101']);
});

test('notices stand in their order, and each keeps its pane', async () => {
  // The line break within the content is \r\n, and the board has to make two lines of it.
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
  // A notice without a sort number comes before 2 and 3. Only the chosen tab shows its _labOn, and
  // only its pane is visible.
  expect([texts(board, '_labOn'), texts(board, '_labOff'), texts(board, 'line')]).toEqual([
    ['a'],
    ['b', 'c'],
    ['a 1', 'a 2'],
  ]);
  for (const index of [1, 0, 1]) game.touch.tap(board.getComponentsInChildren('noticePrefabTab')[index].node);
  // Three taps on two tabs leave two panes: going back reuses the first, and the third notice has
  // none as nobody has opened it.
  expect(board.getComponentsInChildren('noticeConcent')).toHaveLength(2);
});
