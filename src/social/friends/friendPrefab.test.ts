/*
 * Drives the friends screen through a test client: requests and their dot, slow answers, a lost
 * answer, asking several people, and gifts once no more can be opened. One client serves all the
 * tests, so what one changes on it is still there for the next. game.run plays a span of time at
 * once, while an awaited client.pass goes on until its condition holds.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { startTestClient } from '../../app/startTestClient';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { game } from '../../engine/Game';
import { AppMain } from '../../foundation/AppMain';
import { Wait } from '../../foundation/dialogs/Wait';
import type { FriendEntry } from '../../net/protocol';
import { friendHelper } from './friendHelper';
import { friendItem } from './friendItem';

let client: Awaited<ReturnType<typeof startTestClient>>;
beforeAll(async () => {
  client = await startTestClient();
  await client.request('game.testHandler.setPlayer', { level: 12 });
});
afterAll(() => client.stop());

test('with the last request answered, their dot goes', async () => {
  const dot = () => ReminderProxy.getReminderCount(Kind.FriendReq);
  // One of the server's captains asks on the first days.
  for (let days = 0; days < 9 && !dot(); days++) await client.passTime(24);
  await client.pass(dot);
  const screen = await client.open('mainScene/prefabs/friendPrefab/friendPrefab');
  game.touch.tap(screen.find('_tabRequests')!);
  // Refuse all does nothing while the list is empty, so a request has to be on a card before the
  // tap.
  await client.pass(() => screen.getComponentsInChildren(friendItem).some(({ hasContent }) => hasContent));
  game.touch.tap(screen.find('_btnRefuseAll')!);
  // The count may fall before the badge is redrawn, so both are waited for.
  await client.pass(() => !dot() && !screen.find('_tabRequests')!.find('ReminderBadge')!.active);
  screen.destroy();
});

test('a tab whose people are long in coming says so, and can be left', async () => {
  const screen = await client.open('mainScene/prefabs/friendPrefab/friendPrefab', 'Canvas');
  const tap = (name: string) => {
    const place = screen.find(name)!.toWorld();
    game.run(0.5);
    game.touch.begin(1, place);
    game.touch.end(1, place);
  };
  // undefined means the sign is gone, 0 that it is there but not seen yet.
  const sign = () => game.root.find('_sign')?.opacity;
  // Nothing is awaited until after the tap on _tabBlocked, so the answer can't slip in between the
  // checks. The sign is still unseen after 0.5 seconds and fully seen after 1.1.
  tap('_tabAdd');
  game.run(0.5);
  expect(sign()).toBe(0);
  game.run(0.6);
  expect(sign()).toBe(255);
  tap('_tabBlocked');
  expect(screen.find('_tabBlocked')!.$Toggle.isChecked).toBe(true);
  await client.pass(() => sign() === undefined);
  tap('_tabAdd');
  // Closing the screen while an answer is still due must take the sign away too.
  screen.destroy();
  expect(sign()).toBeUndefined();
});

test('whoever comes back after a lost line isn’t shown that lists are on their way', async () => {
  const showSign = vi.spyOn(Wait, 'showSign');
  await client.loseAnswer(() => friendHelper.friendList());
  expect(showSign).not.toHaveBeenCalled();
});

test('whoever asks one captain after the other needn’t wait for the picture of each answer', async () => {
  const screen = await client.open('mainScene/prefabs/friendPrefab/friendPrefab');
  game.touch.tap(screen.find('_tabAdd')!);
  // An asked card hides its add button, so each ask that succeeds takes one from this count.
  const buttons = () =>
    screen
      .getComponentsInChildren(friendItem)
      .map(({ node }) => node.find('_btnAdd')!)
      .filter((button) => button.activeInHierarchy);
  await client.pass(() => buttons().length > 2);
  game.run(1);
  // Both goals are worked out before the first tap: with five buttons they are 4 and 3.
  for (const left of [buttons().length - 1, buttons().length - 2]) {
    const place = buttons()[0].toWorld();
    game.touch.begin(1, place);
    game.touch.end(1, place);
    await expect.poll(() => buttons()).toHaveLength(left);
  }
  screen.destroy();
});

test('with the last gift of the day opened, gifts still go out, and make their friend glad', async () => {
  const looks = { nickname: 'Marek', flag: '1', combat: 1, online: true, loginTime: 0, isGifted: false };
  // Friend 7 has sent a gift, 8 has not. Equal online and loginTime keep them in this order, so
  // the first card is 7.
  const friendList = [7, 8].map((userId) => ({ ...looks, userId, hasGift: userId === 7 }) as unknown as FriendEntry);
  vi.spyOn(friendHelper, 'friendList').mockImplementation((done) => {
    AppMain.Invoke.friendData.setFriendInfo({ friendList, blockList: [], openedNum: 30 });
    done?.();
  });
  const send = vi.spyOn(friendHelper, 'sendGift').mockImplementation(() => {});
  const screen = await client.open('mainScene/prefabs/friendPrefab/friendPrefab');
  game.touch.tap(screen.find('_btnGiftAll')!);
  game.touch.tap(screen.getComponentsInChildren(friendItem)[0].node.find('_btnGift')!);
  // With no gift to be opened, gift all goes straight to sending to both, and the tap on 7 sends
  // too instead of opening.
  expect(send.mock.calls.map(([userIds]) => userIds)).toEqual([[7, 8], [7]]);

  // The list is drawn anew while the gift is still on its way.
  const faces = vi.spyOn(AppMain.Invoke.Loader, 'changeSpriteFrame');
  // Now done runs at once, so the reload follows directly on sendOff; the card still holds friend
  // 7, and the glad face must show.
  send.mockImplementation((_, done) => done());
  game.touch.tap(screen.getComponentsInChildren(friendItem)[0].node.find('_btnGift')!);
  await client.pass(() => faces.mock.calls.some(([path]) => path.endsWith('_glad')));
});
