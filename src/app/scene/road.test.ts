import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import type { RunningServer } from '../../../server/start';
import { game } from '../../engine/Game';
import type { BoundNode, Node } from '../../engine/node/Node';
import { AppConst } from '../../foundation/AppConst';
import { AppMain } from '../../foundation/AppMain';
import { AudioManager } from '../../foundation/audio/AudioManager';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { Wait } from '../../foundation/dialogs/Wait';
import { GuideManager } from '../../foundation/guide/GuideManager';
import { connectorHelper } from '../../net/connectorHelper';
import { prepareTestClient } from '../startTestClient';

vi.mock('../fonts', () => ({ loadFonts: async () => {}, lettersArrived: async () => {}, fetchLetters: () => {} }));

let server: RunningServer;

beforeAll(async () => {
  server = await prepareTestClient();
  AppConst.CLIENT_CFG_VERSION_URL = `${AppConst.HTTP_URL_HEAD}/cliCfg/cfg_version.json`;
  AppConst.CLIENT_CFG_URL = `${AppConst.HTTP_URL_HEAD}/cliCfg/clientCfg.bin`;
  vi.spyOn(AudioManager.prototype, 'playMusic').mockImplementation(() => {});
  const { default: createScene } = await import('./mainScene.layout');
  const canvas = createScene();
  canvas.name = 'Canvas';
  game.root.addChild(canvas);
});

afterAll(async () => {
  game.root.destroyAllChildren();
  connectorHelper.reset();
  clearInterval(connectorHelper.checkReconnectIntervalId);
  await server.close();
  vi.restoreAllMocks();
});

/** Lets frames pass until something is so; a busy machine may take its time. */
async function until<Found>(condition: () => Found): Promise<NonNullable<Found>> {
  const end = Date.now() + 30_000;
  for (;;) {
    const found = condition();
    if (found) return found;
    if (Date.now() > end) throw new Error(`waited in vain for ${condition}`);
    await new Promise((resolve) => setTimeout(resolve, 5));
    game.run(0.05);
  }
}

function find(name: string): BoundNode | undefined {
  for (const node of game.root.walk()) if (node.name === name && node.activeInHierarchy) return node as BoundNode;
  return undefined;
}

const tap = (name: string) => game.touch.tap(find(name)!);
const step = () => GuideManager.getCurGuide()?.id;

/** A finger at the middle of a node, whatever lies over it. */
function touch(node: Node): void {
  const middle = node.toWorld({ x: (0.5 - node.anchorX) * node.width, y: (0.5 - node.anchorY) * node.height });
  game.touch.begin(1, middle);
  game.touch.end(1, middle);
}

/** The guide's progress as the server holds it. */
async function saved(): Promise<unknown> {
  const answers: unknown[] = [];
  const message = { key: ['guide'] };
  AppMain.Invoke.Net.request('game.userHandler.getClientData', message, ({ result }) => answers.push(result.data));
  return until(() => answers[0]);
}

test('one tap brings a first visitor from the login screen to the creation of a role', async () => {
  const login = vi.spyOn(AppMain.Invoke.Net, 'login');
  await until(() => find('_tagFluent'));
  tap('_btnLogin');
  tap('_btnLogin');
  await until(() => find('_editName'));
  expect(login).toHaveBeenCalledTimes(1);
  expect(find('_btnLogin')).toBeUndefined();
});

test('a name is taken as proposed, or when it holds letters and digits only', async () => {
  const toast = vi.spyOn(TooltipText, 'i18nShow').mockImplementation(() => {});
  const request = vi.spyOn(AppMain.Invoke.Net, 'request');
  AppMain.Invoke.SensitiveWordFilter.addWord('rustbucket');
  const { $EditBox } = find('_editName')!;
  const answerTo = (name: string) => {
    $EditBox.type(name);
    toast.mockClear();
    tap('_btnConfirm');
    return toast.mock.lastCall?.[0];
  };
  expect($EditBox.string).toMatch(/^[A-Za-z]{4,18}$/);
  expect(['', 'Iron Fox', 'fox!', '🦊', 'aRustBucket1'].map(answerTo)).toEqual([
    ...Array(4).fill('6_creatorole_10002'),
    '6_creatorole_10001',
  ]);
  expect(request).not.toHaveBeenCalled();
});

test('a refused role leaves the screen as it is; a taken one leads to the first fight, and the guide waits behind it', async () => {
  const request = vi.spyOn(AppMain.Invoke.Net, 'request');
  request.mockImplementationOnce((_route, _message, answer) => answer?.({ code: 500 } as never));
  find('_editName')!.$EditBox.type('铁·Fox7');
  tap('_btnConfirm');
  game.run(2);
  expect([find('_btnConfirm')?.$Button.interactable, AppMain.Invoke.userData.getUserInfo().bCreateRole]).toEqual([
    true,
    0,
  ]);

  tap('_btnMale');
  tap('_btnConfirm');
  await until(() => !find('_btnConfirm'));
  expect(AppMain.Invoke.userData.getUserInfo()).toMatchObject({
    nickname: '铁·Fox7',
    gender: '2',
    bust: '2',
    bCreateRole: 1,
  });
  expect(request.mock.calls.filter(([route]) => route === 'game.userHandler.getClientData')).toEqual([]);
  await until(() => find('_btn_go_battle') && !find('_hole'));
  tap('_btnClose');
  await until(() => find('_hole'));
  expect(step()).toBe(1);
});

test('the guide leads through its steps, finds the player again, and is remembered', async () => {
  /** Taps what the guide points at, once it points at the step's node. */
  const follow = async (id: number) =>
    touch(await until(() => (step() === id && !Wait.isShown ? find('_hole') : undefined)));

  // Everything but the node is covered; a tap there points back to it.
  await until(() => !Wait.isShown);
  touch(find('_btnShezhi')!);
  expect(find('_hole')!.scale).toBeGreaterThan(1);
  await follow(1);
  const bag = await until(() => find('bagPrefab'));
  expect(find('settingPrefab')).toBeUndefined();
  await until(() => step() === 2);
  bag.destroy();
  await follow(1);
  await follow(2);
  await follow(3);
  await until(() => step() === 4);
  expect(await saved()).toEqual({ guide: 3 });

  AppMain.Invoke.Loader.nodeTopRemoveAllChildren();
  await until(() => find('guideHelpPrefab'));
  expect(GuideManager.isGuideColse()).toBe(false);
  tap('_btnBack');
  expect([GuideManager.isGuideColse(), find('guidePrefab')]).toEqual([true, undefined]);
  expect(await saved()).toEqual({ guide: 5 });
});

test('progress that was made while the connection was gone reaches the server with the next login', async () => {
  AppMain.Invoke.Net.request('game.userHandler.setClientData', { data: { guide: 3 } });
  expect(await saved()).toEqual({ guide: 3 });
  const request = vi.spyOn(AppMain.Invoke.Net, 'request').mockClear();
  GuideManager.startServerGuide();
  await until(() => request.mock.calls.some(([route]) => route === 'game.userHandler.setClientData'));
  expect(await saved()).toEqual({ guide: 5 });
  expect(GuideManager.isGuideColse()).toBe(true);
});
