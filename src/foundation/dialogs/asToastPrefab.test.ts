/*
 * Plays the popup through a running test client with taps on its real nodes, and checks which
 * callbacks run, what the text says and what stays in storage. One client serves all the tests, so
 * the top layer is emptied after each of them. Most popups come from `ask`, which returns only
 * when the popup has faded in.
 */
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { startTestClient } from '../../app/startTestClient';
import { game } from '../../engine/Game';
import { RichText } from '../../engine/text/RichText';
import { AppMain } from '../AppMain';
import { Constants } from '../Constants';
import { i18nMgr } from '../i18n/i18nMgr';
import { StorageEx } from '../tools/StorageEx';
import { asToastPrefab } from './asToastPrefab';

let client: Awaited<ReturnType<typeof startTestClient>>;
beforeAll(async () => {
  client = await startTestClient();
});
afterEach(() => AppMain.Invoke.Loader.nodeTopRemoveAllChildren());
afterAll(() => client.stop());

const popups = () => game.root.getComponentsInChildren('asToastPrefab');

/**
 * Counts the popups beforehand, since another may still be open, and waits for one more; the last
 * one found is then taken as the new one.
 */
async function ask(...args: Parameters<typeof asToastPrefab.show>) {
  const before = popups().length;
  asToastPrefab.show(...args);
  await client.pass(() => popups().length > before);
  const { node } = popups().at(-1)!;
  const find = (name: string) => node.find(name)!;
  await client.pass(() => find('_panel').opacity === 255);
  return { find, said: find('_labTip').getComponent(RichText)!.string };
}

test('a yes runs once however fast the taps, a no runs its own, and both close', async () => {
  const answers: string[] = [];
  for (const name of ['_btnR', '_btnL']) {
    const { find } = await ask(
      '4_wish122',
      null,
      null,
      () => answers.push('yes'),
      () => answers.push('no'),
    );
    const button = find(name);
    // No time passes between the two taps: the first has to close the popup at once, so that the
    // second adds no answer.
    for (let taps = 0; taps < 2; taps++) game.touch.tap(button);
    expect(popups()).toEqual([]);
  }
  expect(answers).toEqual(['yes', 'no']);
});

test('it names the lineup that holds a unit, and leaves no choice where there is none', async () => {
  const data: [string, string][] = [
    ['4_wish124', 'In {0}、'],
    ['4_wish125', 'the campaign'],
    ['4_wish127', 'the defence'],
  ];
  i18nMgr.addLanguageJson({ topName: '', twoName: '', head: ['id', 'EN'], data } as never);
  // The pattern of 4_wish124 gets 4_wish125 in place of {0} and loses the 、 at its end; scene 3
  // takes 4_wish127 instead.
  const campaign = await ask({ scene: 1, mode: 2 });
  expect(campaign.said).toBe('In the campaign');
  const defence = await ask({ scene: 3, mode: 2 });
  expect(defence.said).toBe('In the defence');
  // This text is mere news: the left button is switched off and the right one moves to the middle,
  // x 0.
  const news = await ask('4_guild137');
  expect([news.find('_btnL').active, news.find('_btnR').x]).toEqual([false, 0]);
});

test('not to be asked again today is remembered with its time, and taken back by a second tap or without a yes', async () => {
  const quietKey = Constants.StorageName.ACTIVITY_TURNCARD;
  StorageEx.set(quietKey, AppMain.Invoke.userData.getServerTime());
  let answers = 0;
  // The stored time is today's, so the yes runs inside `show` itself: one answer and no popup.
  asToastPrefab.show('4_wish122', [], { quietKey }, () => answers++);
  expect([answers, popups()]).toEqual([1, []]);
  // Yesterday's tick says nothing about today.
  StorageEx.set(quietKey, AppMain.Invoke.userData.getServerTime() - 25 * 3_600_000);
  const { find } = await ask('4_wish122', [], { quietKey });
  // With the clock held at 4200 the stored string can be compared exactly.
  const now = vi.spyOn(AppMain.Invoke.userData, 'getServerTime').mockReturnValue(4200);
  game.touch.tap(find('_quiet'));
  expect([StorageEx.getString(quietKey), find('_tick').active]).toEqual(['4200', true]);
  game.touch.tap(find('_quiet'));
  expect([StorageEx.getString(quietKey), find('_tick').active]).toEqual(['', false]);
  // Ticked and then answered with no, the note must be gone again; the same tick followed by a
  // yes, below, keeps it.
  game.touch.tap(find('_quiet'));
  game.touch.tap(find('_btnL'));
  expect(StorageEx.getString(quietKey)).toBe('');
  const again = await ask('4_wish122', [], { quietKey });
  game.touch.tap(again.find('_quiet'));
  game.touch.tap(again.find('_btnR'));
  expect(StorageEx.getString(quietKey)).toBe('4200');
  now.mockRestore();
});
