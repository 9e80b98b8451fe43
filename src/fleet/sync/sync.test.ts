/*
 * Plays the sync centre through a test client: it sends requests, opens and taps real screens, and
 * reads the results from AppMain. All tests share one client and build on each other in order. The
 * first leaves slot 1 at rest, the second pays that off and fills the slot, and the last empties
 * it again, so none of these can be moved or skipped alone.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { COMBAT_DATA, DIAMOND, GOLD, LINK_CRYSTAL } from '../../../content/itemIds';
import { startTestClient } from '../../app/startTestClient';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import type { Message, RouteName } from '../../net/protocol';
import { linkCells } from './link/linkCells';
import { folder } from './paths';

let client: Awaited<ReturnType<typeof startTestClient>>;
beforeAll(async () => {
  client = await startTestClient();
  await ask('game.testHandler.setPlayer', { level: 40 });
  await client.give({ id: COMBAT_DATA, num: 9e8 }, { id: GOLD, num: 9e8 }, { id: DIAMOND, num: 9000 });
});
// Keeps the popups of one test from lying over the screens of the next.
beforeEach(() => AppMain.Invoke.Loader.nodeTopRemoveAllChildren());
afterAll(() => client.stop());

/**
 * Reduces a reply to its code: 200 is success, and the tests take anything else as a refusal. The
 * hooks above may use it because they run after the module has loaded.
 */
const ask = async <R extends RouteName>(route: R, message: Message<R>) => (await client.request(route, message)).code;
const centre = () => AppMain.Invoke.syncData;
const owned = (id: number) => AppMain.Invoke.Bag.getPropertyCount(id);
const units = () => AppMain.Invoke.heroData.getDatas(true);
const unit = (idAlias: string) => AppMain.Invoke.heroData.getMap(true)[idAlias];
const shown = (screen: Node, name: string) => screen.find(name)!;

test('the fifth strongest unit sets the level; whoever is placed rises with it, and falls back alone', async () => {
  const [first, ...others] = units().map(({ idAlias }) => idAlias);
  const raise = (heroId: string, addLevel: number) => ask('game.heroHandler.heroUpLevel', { heroId, addLevel });
  // Four units rise to 1 + 9 = 10, but the fifth strongest is still at 1 and holds the sync level
  // there.
  for (const idAlias of [first, ...others.slice(0, 3)]) await raise(idAlias, 9);
  expect(centre().getSyncMinLevel()).toBe(1);
  // The fifth now has 1 + 6 = 7, and the sync level follows.
  await raise(others[3], 6);
  expect(centre().getSyncMinLevel()).toBe(7);

  const weak = others.at(-1)!;
  const before = unit(weak).combat!;
  // This unit has level 10, above the sync level of 7, so a slot can't lift it.
  expect(await ask('game.syncHandler.placeHero', { heroId: first, pos: 1 })).not.toBe(200);
  expect(await ask('game.syncHandler.placeHero', { heroId: weak, pos: 1 })).toBe(200);
  expect([unit(weak).syncLevel, unit(weak).level]).toEqual([7, 1]);
  expect(unit(weak).combat).toBeGreaterThan(before);
  // 7 + 3 = 10 for the fifth unit. The placed one must follow without a request of its own.
  await raise(others[3], 3);
  expect(unit(weak).syncLevel).toBe(10);

  // Neither a second slot for it nor a second unit in this one.
  expect(await ask('game.syncHandler.placeHero', { heroId: weak, pos: 2 })).not.toBe(200);
  expect(await ask('game.syncHandler.placeHero', { heroId: others[4], pos: 1 })).not.toBe(200);
  // While lifted, a unit can't be levelled itself; the same call succeeds below once it has left
  // the slot.
  expect(await raise(weak, 1)).not.toBe(200);

  expect(await ask('game.syncHandler.removeHero', { heroId: weak })).toBe(200);
  // Combat has to return to exactly the value from before, so the lift leaves no trace.
  expect([unit(weak).syncLevel, unit(weak).combat]).toEqual([0, before]);
  expect(await raise(weak, 1)).toBe(200);
});

// Needs slot 1 as the test above leaves it: open, empty and just vacated.
test('a slot at rest takes nobody until its time has come or was paid for, and is paid for once', async () => {
  const { idAlias } = units().at(-2)!;
  expect(await ask('game.syncHandler.placeHero', { heroId: idAlias, pos: 1 })).not.toBe(200);
  const popup = await client.open(`${folder}syncCleanCD`, 'Canvas');
  // The popup was opened without data, so it gets the position now; the cast gives setData a
  // public type.
  (popup.getComponent('syncCleanCD') as unknown as { setData(data: object): void }).setData({ pos: 1 });
  // Matches 11:59:58 as well as 12:00:00, since a little time has passed since the removal.
  expect(shown(popup, '_txtTime').$Label.string).toMatch(/^1[12]:\d\d:\d\d$/);
  const diamonds = owned(DIAMOND);
  // Both requests go out before either reply is in, yet the price of 50 may be taken only once.
  await Promise.all([ask('game.syncHandler.cleanCD', { pos: 1 }), ask('game.syncHandler.cleanCD', { pos: 1 })]);
  expect(diamonds - owned(DIAMOND)).toBe(50);
  // Its reason is gone.
  await client.pass(() => !popup.isValid);
  expect(await ask('game.syncHandler.placeHero', { heroId: idAlias, pos: 1 })).toBe(200);
});

test('the next slot is paid in crystals, or in diamonds where they are short', async () => {
  const open = () => centre().getNextUnlockInfo()!.id;
  const next = open();
  const diamonds = owned(DIAMOND);
  // The first round has no crystals and pays in diamonds; the second gets 20 crystals and spends
  // them all.
  for (const [pays, crystals] of [
    [false, 0],
    [true, 20],
  ] as const) {
    if (crystals) await client.give({ id: LINK_CRYSTAL, num: crystals });
    const popup = await client.open(`${folder}syncUnlock`, 'Canvas');
    game.touch.tap(shown(popup, '_btnOk'));
    await client.pass(() => !popup.isValid);
    expect(owned(LINK_CRYSTAL)).toBe(0);
    // `diamonds` was read before the loop, so a difference of 50 after both rounds proves that the
    // second took none.
    expect(diamonds - owned(DIAMOND)).toBe(50);
    // next + 1 after the first round, next + 2 after the second.
    expect(open()).toBe(next + 1 + Number(pays));
  }
});

test('a new star of the best types pays for the link once, and the link strengthens every unit', async () => {
  expect(ReminderProxy.getReminderCount(Kind.SyncDataLinkReward)).toBe(0);
  await client.give({ id: 215016, num: 1 });
  expect(ReminderProxy.getReminderCount(Kind.SyncDataLinkReward)).toBe(1);
  const screen = await client.open(`${folder}syncDataPrefab`);
  game.touch.tap(shown(screen, '_btnLink'));
  // The tap only starts the work; the test goes on when the reward has arrived and the link's
  // button is visible.
  await client.pass(() => owned(LINK_CRYSTAL) > 0 && screen.find('_btnUp')?.activeInHierarchy);
  // The test before ended with 0 crystals, so 25 is this one reward. Asking again below must add
  // nothing.
  expect(owned(LINK_CRYSTAL)).toBe(25);
  await ask('game.syncHandler.receiveLinkReward', {});
  expect(owned(LINK_CRYSTAL)).toBe(25);

  const hp = units().map(({ attr }) => attr!.hpMax);
  game.touch.tap(shown(screen, '_btnUp'));
  await client.pass(() => centre().getSyncLinkLevel() === 1);
  // Compares by index, so the units must keep their order. Each gains 45, whatever it had before.
  expect(units().map(({ attr }, index) => Math.round(attr!.hpMax - hp[index]))).toEqual(hp.map(() => 45));
  const [cell, ...rest] = linkCells();
  expect(cell).toMatchObject({ received: true, heroId: 21501, star: 6, reward: { num: 25 } });
  // 18 cells in all, one filled and 17 null.
  expect([rest.length, rest.every((one) => one === null)]).toEqual([17, true]);

  // Back from the link, then out of the centre.
  game.touch.tap(shown(screen, '_btnClose'));
  expect(shown(screen, '_slots').active).toBe(true);
  game.touch.tap(shown(screen, '_btnClose'));
  expect(screen.isValid).toBe(false);
});

test('an ended rest frees the slot while the player looks at it, also when the device has slept', async () => {
  // Takes out the unit that the second test placed, which starts a new rest.
  await ask('game.syncHandler.removeHero', { heroId: centre().getSyncHeroInfoByPos(1)!.idAlias });
  const screen = await client.open(`${folder}syncTarget`, 'Canvas');
  const state = () => shown(screen, '_txtState').$Label.string;
  await client.pass(() => /^1[12]:/.test(state()));
  const { syncNextSetTime } = centre().getSyncHeroInfoByPos(1)!;
  // One hour past the end, so the time left jumps to -3,600,000 ms without passing zero on a tick.
  const time = vi.spyOn(AppMain.Invoke.userData, 'getServerTime').mockReturnValue(syncNextSetTime + 3_600_000);
  // Only the countdown has a colon, so its absence shows that the slot was drawn anew.
  await client.pass(() => !/:/.test(state()));
  time.mockRestore();
});
