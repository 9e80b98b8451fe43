/*
 * Runs the profile screens against a test client: choosing units for the photograph, earning and
 * wearing a title, and paying for a new name. The tests share one client and one player, started
 * once, so what an earlier test changes is still there for the next. Taps go to nodes by name, and
 * `client.pass` waits until a condition holds.
 */
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { RENAME_CARD } from '../../../content/itemIds';
import { startTestClient } from '../../app/startTestClient';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { Confirm } from '../../foundation/dialogs/Confirm';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { itemIconSelect } from '../../home/items/itemIconSelect';
import { personalHeadItem, personalHonorItem } from './lookItems';
import { listTitles } from './titles';

const folder = 'mainScene/prefabs/personalSetting/';
let client: Awaited<ReturnType<typeof startTestClient>>;
let toast: ReturnType<typeof vi.spyOn>;

const info = () => AppMain.Invoke.userData.getUserInfo();
const label = (screen: Node, name: string) => screen.find(name)!.$Label.string;
const tap = (screen: Node, name: string) => game.touch.tap(screen.find(name)!);

beforeAll(async () => {
  client = await startTestClient();
  // The first test expects this name on the profile.
  await client.request('game.userHandler.modifyUserData', { nickname: 'Ilsa' });
});
beforeEach(() => {
  toast = vi.spyOn(TooltipText, 'i18nShow').mockImplementation(() => {});
  // Spying again on a method that is already spied on can return the same mock, old calls
  // included, so they are cleared here.
  toast.mockClear();
});
afterEach(() => AppMain.Invoke.Loader.nodeTopRemoveAllChildren());
afterAll(() => client.stop());

test('whoever is chosen stands on the photograph, one of each kind, and still does next time', async () => {
  const profile = await client.open(`${folder}personalInfoPrefab`, 'Canvas');
  const standing = () => [0, 1, 2, 3, 4, 5].filter((place) => profile.find(`_unit${place}`)!.activeInHierarchy).length;
  await client.pass(() => profile.find('_btnAdd0')!.activeInHierarchy);
  tap(profile, '_btnAdd0');
  await client.pass(() => game.root.getComponentsInChildren(itemIconSelect).length);
  // Looked up anew for every tap, since each tap redraws the list.
  const choices = () => game.root.getComponentsInChildren(itemIconSelect).map(({ node }) => node);
  // Seven taps for six places: the last can't add a seventh unit. The test needs six different
  // types among the first seven units.
  for (let place = 0; place < 7; place++) game.touch.tap(choices()[place]);
  tap(game.root, '_btnConfirm');
  await client.pass(() => standing() === 6);
  // Opening the profile afresh shows that the choice was saved and not just left on the old
  // screen.
  profile.destroy();
  const again = await client.open(`${folder}personalInfoPrefab`, 'Canvas');
  await client.pass(() => again.find('_unit5')!.activeInHierarchy);
  expect(label(again, '_labName')).toBe('Ilsa');
});

test('a title that was earned is new until it was seen, strengthens the units, and is worn after saving', async () => {
  const attack = () => AppMain.Invoke.heroData.getDatas(true)[0].combat;
  const before = attack();
  // The player must start without a valid title, or the rise in combat power below would prove
  // nothing.
  expect(listTitles().every(({ isValid }) => !isValid)).toBe(true);
  await client.request('game.testHandler.setPlayer', { threadId: 10_020 });
  await client.pass(() => ReminderProxy.getReminderCount(Kind.PersonalHonor) > 0);
  expect(attack()).toBeGreaterThan(before!);
  const look = await client.open(`${folder}personalHeadPrefab`);
  tap(look, '_tabTitle');
  await client.pass(() => look.getComponentsInChildren(personalHonorItem).length);
  // Showing the title tab is enough to clear the reminder; no title has to be tapped.
  expect(ReminderProxy.getReminderCount(Kind.PersonalHonor)).toBe(0);
  const [best, locked] = look.getComponentsInChildren(personalHonorItem).map(({ node }) => node);
  // Valid titles come before locked ones, so the first is open and the second locked.
  expect([best, locked].map((node) => node.find('_lock')!.active)).toEqual([false, true]);

  // The stub opens no dialog, and its last call tells which text would have been asked.
  const ask = vi.spyOn(Confirm, 'show').mockImplementation(() => {});
  game.touch.tap(locked);
  expect(ask.mock.lastCall![0].strTip).toBe('6_personal_10012');
  game.touch.tap(best);
  tap(look, '_tabFrame');
  await client.pass(() => look.getComponentsInChildren(personalHeadItem).length > 1);
  game.touch.tap(look.getComponentsInChildren(personalHeadItem)[1].node);
  expect(ask.mock.lastCall![0].strTip).toBe('frame_arena');
  tap(look, '_btnSave');
  await client.pass(() => !look.isValid);
  // Title and frame were picked on different tabs, and one save must keep both. Number() accepts
  // either value as a number or as a string.
  expect([Number(info().title), Number(info().headFrame)]).toEqual([3, 1]);
  // Nobody wears what isn't theirs.
  for (const theft of [{ title: 12 }, { headFrame: 3 }, { bust: '26502' }]) {
    expect((await client.request('game.userHandler.modifyUserData', theft)).code).not.toBe(200);
  }
});

test('a new name has its price and its rules', async () => {
  const rename = async (name: string) => {
    const popup = await client.open(`${folder}personalNamePrefab`, 'Canvas');
    popup.find('_editName')!.$EditBox.type(name);
    tap(popup, '_btnConfirm');
    // A granted name closes the popup and a refused one shows a toast, so waiting for either
    // covers both. A toast left from an earlier call would end the wait too soon.
    await client.pass(() => !popup.isValid || toast.mock.calls.length);
    popup.destroy();
    return toast.mock.lastCall?.[0];
  };
  expect(await rename('Two words')).toBe('6_creatorole_10002');
  // Without this the next call would still return the refusal above.
  toast.mockClear();
  expect(await rename('Marek')).toBeUndefined();
  // The popup closes before the answer arrives, so the stored name has to be awaited.
  await client.pass(() => info().nickname === 'Marek');
  // The array is worked out from left to right: the count is read first, then the second rename
  // fails for lack of a card.
  expect([AppMain.Invoke.Bag.getPropertyCount(RENAME_CARD), await rename('Ilsa')]).toEqual([0, '1_reversi_10040']);
});
