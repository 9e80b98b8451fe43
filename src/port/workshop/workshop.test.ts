/*
 * Runs the workshop against one test client that is started once for all three tests. They run in
 * order and share its state, so what one test collects or places is there for the next. Requests
 * are awaited by letting their callbacks resolve a promise.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { startTestClient } from '../../app/startTestClient';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import { netPayHelper } from '../../net/pay/netPayHelper';
import { rechargePath } from '../../shop/openShop';
import { bestCrew } from '../station/crewOf';
import { workshopHelper } from './workshopHelper';

let client: Awaited<ReturnType<typeof startTestClient>>;
beforeAll(async () => {
  client = await startTestClient();
});
afterAll(() => client.stop());

test('dots tell of a free speed-up and of empty places, until both are taken', async () => {
  const dots = () =>
    [Kind.WorkshopFreeSpeedUp, Kind.WorkshopFacilitiesId1].map((kind) => ReminderProxy.getReminderCount(kind));
  workshopHelper.getList();
  // A free speed-up counts only with a receiveTime, so the test waits until the record has one.
  await client.pass(() => workshopHelper.getWorkShopInfo().receiveTime);
  expect(dots()).toEqual([1, 1]);
  await new Promise((resolve) => workshopHelper.quicken(resolve));
  const crew = bestCrew(1).map(({ idAlias }) => idAlias);
  await new Promise<void>((resolve) => workshopHelper.setHeroes(1, crew, resolve));
  // The second 0 also needs facility 1 not to be ready for raising.
  expect(dots()).toEqual([0, 0]);
});

test('a captain who only collects reaches the next level when the workshop says so', async () => {
  const { userData } = AppMain.Invoke;
  const next = userData.getLevel() + 1;
  // The time left is in ms and is passed on in hours: 7,200,000 ms make 2.
  await client.passTime(workshopHelper.timeToNextLevel() / 3_600_000);
  await new Promise((resolve) => workshopHelper.receive(resolve));
  expect(userData.getLevel()).toBe(next);
  expect(userData.getUserInfo().levelExp).toBeLessThan(100);
});

test('whoever buys the privilege on the way comes back to a workshop where it is active', async () => {
  const workshop = await client.open('mainScene/prefabs/workshop/workshop', 'Canvas');
  const state = () => workshop.find('_state')!.$Label.string;
  expect(state()).toBe('5_workshopPrivilege0');
  const shop = await client.open(rechargePath);
  // Waiting for the popup begins before the payment, so that its opening is not missed.
  const reached = client.popup('vipUpgradePrefab');
  netPayHelper.pay(2011);
  (await reached).destroy();
  shop.destroy();
  // This reads the workshop opened at the start, which has to show the change without being opened
  // again.
  expect(state()).toBe('5_workshopPrivilege1');
  AppMain.Invoke.Loader.nodeTopRemoveAllChildren();
});
