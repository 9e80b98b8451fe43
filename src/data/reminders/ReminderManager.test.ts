/*
 * Checks the counts that ReminderManager registers, asked through ReminderProxy, against small
 * config tables and player data. The registration acts once and serves all the tests, because the
 * counts read the data anew when they are asked. Before each test the bag, the user and the clock
 * are set again; a test then merges in what it needs and reads the count.
 */
import { beforeEach, expect, test } from 'vitest';
import { device } from '../../engine/device';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { day } from '../../foundation/tools/Calendar';
import type { ChipData } from '../../net/protocol';
import { useStores } from '../testStores';
import { ReminderManager } from './ReminderManager';
import { ReminderProfessionType as Kind } from './ReminderProfessionType';
import { ReminderProxy } from './ReminderProxy';

const DIAMOND = 3;

const { bagData, userData } = useStores({
  item: [
    { id: DIAMOND, bagType: 0 },
    { id: 33401, bagType: 3, useType: 4 },
    { id: 33402, bagType: 3, useType: 0 },
    { id: 6004, bagType: 7, color: 4 },
    { id: 6005, bagType: 7, color: 5 },
  ],
  itemPiece: [
    { id: 33401, heroCostNum: 10 },
    { id: 33402, heroCostNum: 10 },
  ],
  public: [{ name: 'refreshTimeDelay', value: [5] }],
  vipPack: [
    { id: 1, limit_vip: 1, cost: [{ id: DIAMOND, num: 100 }] },
    { id: 2, limit_vip: 3, cost: [{ id: DIAMOND, num: 100 }] },
  ],
  DailyRecharge: [{ id: 41 }],
});

const chip = (index: number, id: number): ChipData => ({
  id,
  idAlias: `c${index}`,
  attr: [],
  skill: [],
  reloadAttr: [],
  reloadSkill: [],
  lock: 0,
  isWear: 0,
  toHeroIdAlias: '',
});
const chips = (count: number, id: number) => Array.from({ length: count }, (_, index) => chip(index, id));

ReminderManager.getInstance().registerReminder();

// The clock stands at noon UTC on 10 January 2030. The stored key ends in the id of user 7, and a
// time left there by the chip test would silence later counts.
beforeEach(() => {
  Event.emit(EventKeyEnum.login_succ);
  bagData.mergeBagData({});
  userData.setUserInfo({ userId: 1 }, false);
  userData.setUserInfo({ userId: 7, vip: 1 }, false);
  userData.setServerUtcOffset(0);
  userData.setServerTime(Date.UTC(2030, 0, 10, 12));
  device.storage.removeItem('firstdaychipcompound7');
});

test('fragments that make a unit', () => {
  const dot = () => ReminderProxy.getReminderCount(Kind.BagPieceEnableUse);
  bagData.mergeBagData(
    {
      propList: [
        { id: 33401, num: 9 },
        { id: 33402, num: 99 },
      ],
    },
    true,
  );
  // Nine of 33401 are one short of the ten needed; 33402 has plenty, but its use type is not that
  // of a unit fragment.
  expect(dot()).toBe(0);
  bagData.mergeBagData({ propMap: { 33401: { num: 10 } } }, true);
  expect(dot()).toBe(1);
});

test('five chips of one quality below the best, until the player has looked today', () => {
  const dot = () => ReminderProxy.getReminderCount(Kind.BAGCHIPCOMPOUND);
  bagData.mergeBagData({ chipList: chips(5, 6005) }, true);
  // These have color 5, the best quality, so even five of them don't count.
  expect(dot()).toBe(0);
  bagData.mergeBagData({ chipList: chips(5, 6004) }, true);
  expect(dot()).toBe(1);
  // Stores the moment of looking: it silences the dot for this game day, and a day later the same
  // chips count again.
  device.storage.setItem('firstdaychipcompound7', String(userData.getServerTime()));
  expect(dot()).toBe(0);
  userData.setServerTime(userData.getServerTime() + day);
  expect(dot()).toBe(1);
});

test('a monthly card pays once a game day while it runs', () => {
  const now = userData.getServerTime();
  // The card began two days ago, so today has index 2: a record of [0, 1] still lacks it, [0, 1,
  // 2] has it. A card that ends exactly now no longer pays.
  const card = (recode: number[], eTime = now + day) => {
    userData.setUserInfo({ cardData: [{ id: 2, sTime: now - 2 * day, eTime, recode }] });
    return ReminderProxy.getReminderCount(Kind.receiveMonthlyCard2);
  };
  expect([card([0, 1]), card([0, 1, 2]), card([], now)]).toEqual([1, 0, 0]);
  expect(ReminderProxy.getReminderCount(Kind.receiveMonthlyCard1)).toBe(0);
});

test('a VIP pack that can be bought, or the one asked for', () => {
  const dots = () => [undefined, 1, 2].map((pack) => ReminderProxy.getReminderCount(Kind.vipReceive, pack));
  expect(dots()).toEqual([0, 0, 0]);
  bagData.mergeBagData({ propList: [{ id: DIAMOND, num: 100 }] }, true);
  // At VIP 1 with 100 diamonds, pack 1 can be bought; pack 2 costs the same but needs VIP 3.
  expect(dots()).toEqual([1, 1, 0]);
  userData.setUserInfo({ commonCountData: { vipReceiveList: [1] } });
  expect(dots()).toEqual([0, 0, 0]);
});

test("the day's top-up reward: reached and not claimed", () => {
  const dot = (dailyRechargeMap: Record<string, number>) => {
    userData.setUserInfo({ dailyRechargeMap });
    return ReminderProxy.getReminderCount(Kind.DailyRecharge);
  };
  // No entry means not reached, 0 reached but unclaimed, 1 claimed.
  expect([dot({}), dot({ 41: 0 }), dot({ 41: 1 })]).toEqual([0, 1, 0]);
});
