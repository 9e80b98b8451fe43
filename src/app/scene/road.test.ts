/*
 * Plays a newcomer's way through the client: login, creation of a role, first fight, then the
 * guide up to a lost battle. All tests share one running scene and one test server, started once
 * before them and closed after them, so each begins where the one before ended and none can run
 * alone or in another order. They tap nodes found by name, let frames pass with `until`, and
 * compare what shows with what the server has stored.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { guide } from '../../../content/tables/guide';
import { showBattleEnd } from '../../battle/endScreens';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { Wait } from '../../foundation/dialogs/Wait';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { GuideManager } from '../../foundation/guide/GuideManager';
import { find, startTestScene, tap, until } from './startTestScene';

// Font loading finishes at once here, so nothing waits for font files.
vi.mock('../fonts', () => ({ loadFonts: async () => {}, lettersArrived: async () => {}, fetchLetters: () => {} }));

let close: () => Promise<void>;
/** Lets the formation's code come that the first screen asks for ahead. */
let bringAhead: () => void;

beforeAll(async () => {
  close = await startTestScene();
  // The executor runs at once, so `bringAhead` is set before the first test. The promise stays
  // pending until a test calls it.
  const coming = new Promise<void>((resolve) => {
    bringAhead = resolve;
  });
  // Only the next call gets the pending promise; later calls run the real `bringScreen`.
  vi.spyOn(AppMain.Invoke.Loader, 'bringScreen').mockReturnValueOnce(coming);
});
afterAll(() => close());

const step = () => GuideManager.getCurGuide()?.id;
/** The last step that doesn't wait for a later stop of the story. */
const last = guide.findLast(({ thread }) => !thread)!.id;

/** A finger at the middle of a node, whatever lies over it. */
function touch(node: Node): void {
  // Local coordinates start at the anchor. With a width of 100, an anchor of 0 gives x = 50 and an
  // anchor of 0.5 gives x = 0.
  const middle = node.toWorld({ x: (0.5 - node.anchorX) * node.width, y: (0.5 - node.anchorY) * node.height });
  game.touch.begin(1, middle);
  game.touch.end(1, middle);
}

/** The guide's progress as the server holds it. */
async function saved(): Promise<unknown> {
  const answers: unknown[] = [];
  const message = { key: ['guide'] };
  // The answer comes by callback, so it is collected in an array that `until` polls. An answer
  // without data would let the wait run out with an error.
  AppMain.Invoke.Net.request('game.userHandler.getClientData', message, ({ result }) => answers.push(result.data));
  return until(() => answers[0]);
}

test('one tap brings a first visitor from the login screen to the creation of a role', async () => {
  const login = vi.spyOn(AppMain.Invoke.Net, 'login');
  await until(() => find('_tagFluent'));
  tap('_btnLogin');
  // The second tap comes before any frame has passed; it must not start a second login.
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
    // Cleared before each tap, so a name that raises no toast gives undefined instead of the
    // previous name's message.
    toast.mockClear();
    tap('_btnConfirm');
    return toast.mock.lastCall?.[0];
  };
  expect($EditBox.string).toMatch(/^[A-Za-z]{4,18}$/);
  // The first four fail for being empty, a space, a punctuation mark and an emoji. The last has
  // only letters and digits but contains the added word in other case, so it gets a different
  // message.
  expect(['', 'Iron Fox', 'fox!', '🦊', 'aRustBucket1'].map(answerTo)).toEqual([
    ...Array(4).fill('6_creatorole_10002'),
    '6_creatorole_10001',
  ]);
  // Names are refused in the client, before anything is sent.
  expect(request).not.toHaveBeenCalled();
});

test('a refused role leaves the screen as it is; a taken one leads to the first fight, and the guide waits behind it', async () => {
  const request = vi.spyOn(AppMain.Invoke.Net, 'request');
  // Only the first request is answered with the error, without reaching the server; the second
  // attempt goes through.
  request.mockImplementationOnce((_route, _message, answer) => answer?.({ code: 500 } as never));
  find('_editName')!.$EditBox.type('铁·Fox7');
  tap('_btnConfirm');
  game.run(2);
  // After the refusal the button can be pressed again and the role still counts as not created.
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
  // Up to here nobody has asked the server for the guide's progress.
  expect(request.mock.calls.filter(([route]) => route === 'game.userHandler.getClientData')).toEqual([]);
  await until(() => find('_btn_go_battle') && !find('_hole'));
  bringAhead();
  // Gives whatever waited for the promise a turn to run before checking that the fight's screen
  // still stands.
  await new Promise((resolve) => setTimeout(resolve));
  expect(find('_btn_go_battle')).toBeDefined();
  tap('_btnClose');
  await until(() => find('_hole'));
  expect(step()).toBe(1);
});

test('the guide leads through its steps, finds the player again, and is remembered', async () => {
  /** Taps what the guide points at, again where it was still on its way, until the step is done. */
  const follow = async (id: number) => {
    await until(() => step() === id);
    // The condition itself does the tapping, once per round, and ends as soon as the step has
    // changed. While `Wait` shows, no tap is made.
    await until(() => {
      if (step() !== id) return true;
      const hole = Wait.isShown ? undefined : find('_hole');
      if (hole) touch(hole);
      return false;
    });
  };

  // Everything but the node is covered; a tap there points back to it.
  await until(() => !Wait.isShown);
  touch(find('_btnShezhi')!);
  // The tap reached the cover and not the button: the hole is enlarged, and further down no
  // settings screen is found.
  expect(find('_hole')!.scale).toBeGreaterThan(1);
  await follow(1);
  const bag = await until(() => find('bagPrefab'));
  expect(find('settingPrefab')).toBeUndefined();
  await until(() => step() === 2);
  // Step 2 needs the bag. With it gone the guide falls back to step 1, which has to be followed
  // again.
  bag.destroy();
  await follow(1);
  await follow(2);
  await follow(3);
  await until(() => step() === 4);
  // The server holds the last finished step, so it says 3 while step 4 is showing.
  expect(await saved()).toEqual({ guide: 3 });

  // Who leaves the bag is shown what there is to do elsewhere.
  Event.emit(EventKeyEnum.switch_main, 'home');
  for (const id of [9, 10, 11]) await follow(id);
  // The next ones wait until the story goes on.
  expect(GuideManager.isGuideColse()).toBe(true);
  // Moves the story on and puts the server's record at 11, so that the guide has a next step to
  // start with.
  AppMain.Invoke.userData.getUserInfo().threadData!.threadId = 10_004;
  AppMain.Invoke.Net.request('game.userHandler.setClientData', { data: { guide: 11 } });
  GuideManager.startServerGuide();
  Event.emit(EventKeyEnum.switch_main, 'home');
  await until(() => find('guideHelpPrefab'));
  expect(GuideManager.isGuideColse()).toBe(false);
  tap('_btnBack');
  // Leaving the help ends the guide and removes its screen, and the progress is saved as `last`.
  expect([GuideManager.isGuideColse(), find('guidePrefab')]).toEqual([true, undefined]);
  expect(await saved()).toEqual({ guide: last });
});

test('progress that was made while the connection was gone reaches the server with the next login', async () => {
  // Puts the server back to step 3 while the client still knows of `last`, as if the later saves
  // had been lost.
  AppMain.Invoke.Net.request('game.userHandler.setClientData', { data: { guide: 3 } });
  expect(await saved()).toEqual({ guide: 3 });
  // The calls recorded so far include the `setClientData` above, which would satisfy the wait
  // below at once.
  const request = vi.spyOn(AppMain.Invoke.Net, 'request').mockClear();
  GuideManager.startServerGuide();
  // Without this wait `saved` could still read the old 3.
  await until(() => request.mock.calls.some(([route]) => route === 'game.userHandler.setClientData'));
  expect(await saved()).toEqual({ guide: last });
  expect(GuideManager.isGuideColse()).toBe(true);
});

test('a defeat stays open while the guide leads on from it, and is left by the tap that the guide waits for', async () => {
  AppMain.Invoke.userData.getUserInfo().threadData!.threadId = 10_008;
  GuideManager.startServerGuide();
  const end = { uuid: '', mapId: '1_10008_2_0', bWin: false, rewards: [], beforeEndLevel: 1, beforeEndExp: 0 };
  showBattleEnd({ ...end, battleInfo: null }, {});
  // Gives the hole only once the defeat shows as well.
  const hole = await until(() => find('battleEndLose') && find('_hole'));
  // The hole found before is touched after this long stretch of game time, so the defeat must not
  // have closed by itself meanwhile.
  game.run(20);
  await until(() => !Wait.isShown);
  touch(hole);
  await until(() => find('torvikPrefab'));
  expect(await saved()).toEqual({ guide: 19 });
});
