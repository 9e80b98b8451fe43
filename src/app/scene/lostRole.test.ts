/*
 * Plays a login on a test scene where the role is made behind the creation screen's back and the
 * connection is then renewed. It covers the branch of mainScene's onLoginSucc that clears away a
 * creation screen left open.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { AppMain } from '../../foundation/AppMain';
import { connectorHelper } from '../../net/connection/connectorHelper';
import { find, startTestScene, tap, until } from './startTestScene';

vi.mock('../fonts', () => ({ loadFonts: async () => {}, lettersArrived: async () => {}, fetchLetters: () => {} }));

let close: () => Promise<void>;
beforeAll(async () => {
  close = await startTestScene();
});
afterAll(() => close());

test('who loses the connection as the role is made finds the first fight, and the home screen behind it', async () => {
  await until(() => find('_tagFluent'));
  tap('_btnLogin');
  await until(() => find('_editName'));
  // The screen never hears of it.
  const role = { nickname: 'Fox', gender: '1', flag: '1', bust: '1' };
  await new Promise((taken) => AppMain.Invoke.Net.request('game.userHandler.modifyUserData', role, taken));
  connectorHelper.reconnect();
  await until(() => find('_btn_go_battle'));
  tap('_btnClose');
  await until(() => find('_btnWarehouse'));
  // The login without a role had set this to 0; closing the formation has to bring it back.
  expect(find('_baseRoot')!.opacity).toBe(255);
  expect(find('_editName')).toBeUndefined();
});
