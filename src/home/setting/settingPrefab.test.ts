/*
 * Drives the settings and gift-code dialogs through real touches on a test client that both tests
 * share. Stored values are prepared before a dialog opens, then the tests check what it shows,
 * stores and asks of the server.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { startTestClient } from '../../app/startTestClient';
import { game } from '../../engine/Game';
import { AppMain } from '../../foundation/AppMain';
import { AudioManager } from '../../foundation/AudioManager';
import { FrameRate } from '../../foundation/FrameRate';
import { StorageEx } from '../../foundation/tools/StorageEx';

const folder = 'mainScene/prefabs/settingPrefab/';
let client: Awaited<ReturnType<typeof startTestClient>>;

beforeAll(async () => {
  client = await startTestClient();
});
afterAll(() => client.stop());

test('volumes and frame rate are kept for the next start', async () => {
  // Replaces the real volume change, so the test can read the last value passed on.
  const setMusic = vi.spyOn(AudioManager.prototype, 'setMusicVolume').mockImplementation(() => {});
  // Must come before the dialog opens, because its `start` reads the volumes and the frame rate
  // once.
  StorageEx.set('setting_sound', 0.5);
  game.frameRate = FrameRate.mid;
  const settings = await client.open(`${folder}settingPrefab`, 'Canvas');
  const find = (name: string) => settings.find(name)!;
  const chosen = () => ['_lab_low', '_lab_mid', '_lab_height'].map((name) => find(name).active);
  // Nothing was stored for music here, so it stands at 1, while sound takes the stored 0.5.
  expect([find('_slider_music').$Slider.progress, find('_slider_sound').$Slider.progress]).toEqual([1, 0.5]);
  // Opening the dialog already stores the rate, before any preset is tapped.
  expect([chosen(), StorageEx.getString('gameFrameRate')]).toEqual([[false, true, false], String(FrameRate.mid)]);

  const slider = find('_slider_music');
  // A touch at the slider's own position lands halfway along it, hence the 0.5 below.
  game.touch.begin(1, slider.toWorld());
  game.touch.end(1, slider.toWorld());
  expect(setMusic.mock.lastCall).toEqual([0.5]);
  expect(slider.getChildByName('bar')!.$ProgressBar.progress).toBe(0.5);

  game.touch.tap(find('_node_lowFrame'));
  expect([chosen(), game.frameRate]).toEqual([[true, false, false], FrameRate.low]);
  expect([find('_img_setFrame').x, StorageEx.getString('gameFrameRate')]).toEqual([
    find('_node_lowFrame').x,
    String(FrameRate.low),
  ]);
});

test('a gift code brings its things; an unknown one leaves the dialog open', async () => {
  const dialog = await client.open(`${folder}cdKeyPrefab`, 'Canvas');
  const use = (code: string) => {
    dialog.find('_editCode')!.$EditBox.type(code);
    game.touch.tap(dialog.find('_btnUse')!);
  };
  use('nothing');
  // The refusal shows as a toast; waiting for it makes sure the answer has come before the dialog
  // is checked.
  await client.pass(() => client.toast());
  expect(dialog.isValid).toBe(true);
  // Taken before the code is used, so that the check measures the gain and not the balance.
  const diamonds = AppMain.Invoke.Bag.getPropertyCount(3);
  // Starts listening before the tap, so the popup can't open unnoticed.
  const rewards = client.popup('getItems');
  use('hangar');
  (await rewards).destroy();
  expect([dialog.isValid, AppMain.Invoke.Bag.getPropertyCount(3) - diamonds]).toEqual([false, 300]);
});
