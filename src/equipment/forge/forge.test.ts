/*
 * Plays strengthening, recasting and their screens through a client from startTestClient, and
 * compares what the client foretells with what is true once the request is answered. The tests
 * share that client and depend on their order: the rifle put on in the first is the worn one that
 * later tests look up, and the recasts after the first rely on the level and trait it has gained
 * by then.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { equipmentId, FINE_OIL, GOLD, OIL, RECAST_DIE, TRAIT_CLAMP } from '../../../content/itemIds';
import { Random } from '../../../server/battle/Random';
import { startTestClient } from '../../app/startTestClient';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { game } from '../../engine/Game';
import { AppMain } from '../../foundation/AppMain';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import type { Message, RouteName } from '../../net/protocol';
import { cardHelper } from '../../units/cardHelper';
import { equipRecastGain } from '../pieces/recastChange';
import type { equip_strong_success } from './equip_strong_success';
import type { equipRecastPrefab } from './equipRecastPrefab';
import { Materials } from './Materials';
import { expAt, expOfEquip, levelCapOf, strengthened, strengtheningPrice } from './strengthening';

const FALCON = 23401;
const ASSAULT = 3;
const rifle = equipmentId(ASSAULT, 1, 5);
let client: Awaited<ReturnType<typeof startTestClient>>;

beforeAll(async () => {
  // A rifle among the best there are is hardly ever bettered.
  client = await startTestClient({ random: new Random(5) });
  // Two rifles, because the first test wears one and feeds it the other.
  await client.give({ id: rifle, num: 2 }, { id: GOLD, num: 900_000 }, { id: OIL, num: 20 }, { id: FINE_OIL, num: 90 });
});
afterAll(() => client.stop());

const pieces = (id: number) => AppMain.Invoke.equipData.getDatasById(id);
/**
 * Looked up anew at each call, so a test sees the record as it stands after the last answer, or
 * undefined once the piece is used up.
 */
const piece = (idAlias: string) => AppMain.Invoke.equipData.getMap(true)[idAlias];
const count = (id: number) => AppMain.Invoke.Bag.getPropertyCount(id);
const wearer = () => AppMain.Invoke.heroData.getDataById(FALCON)!;
/**
 * Turns a helper that takes a callback into a promise. It resolves only when the callback runs, so
 * a request that never calls back would leave the test waiting.
 */
const done = (send: (callback: () => void) => void) => new Promise<void>((resolve) => send(resolve));
/**
 * Sends the route directly, past the checks that Materials and the screens make, so a test can ask
 * for what they would refuse.
 */
const isGranted = async <R extends RouteName>(route: R, message: Message<R>) =>
  (await client.request(route, message)).code === 200;

test('strengthening does what was shown, costs what was shown, and strengthens the wearer', async () => {
  const [{ idAlias }, spare] = pieces(rifle);
  await done((callback) => cardHelper.wearEquip(wearer().idAlias, 0, [idAlias], callback));
  const { combat = 0 } = wearer();
  const materials = new Materials(piece(idAlias), wearer());
  materials.autoAdd();
  // Auto add has to gather at least what level 0 takes; the spare rifle is then chosen on its own.
  expect(materials.exp).toBeGreaterThanOrEqual(expAt(AppMain.Invoke.Config, rifle, 0));
  materials.take(materials.list().find(({ info }) => info.idAlias === spare.idAlias)!);
  const { Config } = AppMain.Invoke;
  const shown = strengthened(Config, piece(idAlias), materials.exp);
  // Worked out before sending, as the price depends on the piece as it still is.
  const left = count(GOLD) - strengtheningPrice(Config, piece(idAlias), materials.exp).num;
  await done((callback) => cardHelper.strongEquip(idAlias, materials.cost, callback));
  expect(piece(idAlias)).toMatchObject(shown);
  expect(count(GOLD)).toBe(left);
  expect(wearer().combat).toBeGreaterThan(combat);
  expect(piece(spare.idAlias)).toBeUndefined();
});

test('"Auto add" chooses what the next level takes, and the same when pressed again', async () => {
  await client.give({ id: rifle, num: 1 });
  // The worn rifle has already risen in the first test, so only an unworn one at level 0 will do.
  const target = pieces(rifle).find(({ strong, isWear }) => !strong && !isWear)!;
  const materials = new Materials(target, null);
  // The second press mustn't pile more on top of the first: the exp still has to lead to level 1
  // and not beyond.
  for (const _ of [1, 2]) {
    materials.autoAdd();
    expect(strengthened(AppMain.Invoke.Config, target, materials.exp).strong).toBe(1);
  }
  // Takes the rifle out of equipData, so that the next test picks from the two it is given.
  AppMain.Invoke.equipData.delData(target.idAlias);
});

test('what is worn, locked or the piece itself is never fed', async () => {
  await client.give({ id: rifle, num: 2 });
  const worn = pieces(rifle).find(({ isWear }) => isWear)!;
  const [target, locked] = pieces(rifle).filter(({ isWear }) => !isWear);
  await done((callback) => cardHelper.lockEquip(locked.idAlias, callback));
  // Each of the three is named as cost in a direct request, so the refusal has to come from the
  // answer, and the piece has to be there afterwards.
  for (const { idAlias } of [worn, locked, target]) {
    const cost = [{ id: idAlias, num: 1 }];
    expect(await isGranted('game.equipHandler.strong', { equipId: target.idAlias, cost })).toBe(false);
    expect(piece(idAlias)).toBeDefined();
  }
  const materials = new Materials(piece(target.idAlias), null);
  // Materials refuses as well: take answers with a label key and the choice stays empty.
  expect(materials.take(materials.list().find(({ info }) => info.idAlias === locked.idAlias)!)).toBe('2_10124');
  expect(materials.count).toBe(0);
});

test('a fed piece passes on a share of its levels, rounded to a tenth', () => {
  const { Config } = AppMain.Invoke;
  // What it took to get from level 0 to 2. If that were 151, 80% of it is 120.8, floored to 120,
  // and the piece is worth plain + 120 + 30: exp on the unfinished level counts in full.
  const spent = expAt(Config, rifle, 0) + expAt(Config, rifle, 1);
  const plain = expOfEquip(Config, { id: rifle, strong: 0, strongExp: 0 });
  expect(expOfEquip(Config, { id: rifle, strong: 2, strongExp: 30 })).toBe(plain + Math.floor(spent * 0.8) + 30);
});

test('a recast waits until it is saved; the skill stays when it was locked', async () => {
  const { idAlias } = pieces(rifle).find(({ isWear }) => isWear)!;
  await client.give({ id: RECAST_DIE, num: 9 }, { id: TRAIT_CLAMP, num: 1 });
  // The piece can't be recast yet: the request fails and all 9 dice stay. The 80 FINE_OIL fed
  // below lift it far enough.
  expect(await isGranted('game.equipHandler.reloadEquip', { equipAlias: idAlias, isLock: false })).toBe(false);
  expect(count(RECAST_DIE)).toBe(9);
  await done((callback) => cardHelper.strongEquip(idAlias, [{ id: FINE_OIL, num: 80 }], callback));
  // A deep copy, so later changes to the record can't reach the values it is compared with.
  const before = structuredClone(piece(idAlias));
  expect([before.strong >= 12, before.randomAttr.length, before.skill.length]).toEqual([true, 2, 1]);

  await done((callback) => cardHelper.reloadEquip(idAlias, true, callback));
  const { reloadAttr, reloadSkill } = structuredClone(piece(idAlias));
  // One recast with the skill locked costs 3 dice (9 to 6) and the clamp (1 to 0), and proposes
  // the same skill again.
  expect([count(RECAST_DIE), count(TRAIT_CLAMP), reloadSkill]).toEqual([6, 0, before.skill]);
  // Until it is saved, the result waits in reloadAttr and reloadSkill while the piece keeps its
  // own values.
  expect(piece(idAlias)).toMatchObject({ randomAttr: before.randomAttr, skill: before.skill });
  await done((callback) => cardHelper.reloadEquipSave(idAlias, callback));
  expect(piece(idAlias)).toMatchObject({ randomAttr: reloadAttr, skill: reloadSkill, reloadAttr: [], reloadSkill: [] });
  // The save has emptied both lists, so a second one has nothing to work on.
  expect(await isGranted('game.equipHandler.reloadEquipSave', { equipAlias: idAlias })).toBe(false);
});

test('what a piece opens on its way up is told, its trait too', async () => {
  const screen = await client.open('mainScene/prefabs/CardDetails/cardEquip/equip_strong_success');
  const { idAlias } = pieces(rifle).find(({ isWear }) => isWear)!;
  const now = piece(idAlias);
  // Pretends that the piece had no trait at level 10. randomAttr is the same on both sides, so the
  // trait is the only thing that has opened and the text is just its name.
  const before = { ...now, strong: 10, skill: [] };
  screen
    .getComponent<equip_strong_success>('equip_strong_success')!
    .setData({ old_property: [], new_property: [], old_info: before, new_info: now });
  await client.pass(() => screen.find('_tips')!.active);
  expect(screen.find('_unlocked')!.$Label.string).toBe(i18nMgr._getLabel(`trait_${now.skill[0]}`));
  screen.destroy();
});

test('saving a recast changes the power of its wearer by what was shown', async () => {
  const { idAlias } = pieces(rifle).find(({ isWear }) => isWear)!;
  await client.give({ id: RECAST_DIE, num: 30 });
  for (let times = 0; times < 5; times++) {
    await done((callback) => cardHelper.reloadEquip(idAlias, false, callback));
    // Added up between recast and save, because saving moves the result onto the piece and empties
    // reloadAttr and reloadSkill.
    const promised = wearer().combat! + equipRecastGain(piece(idAlias));
    await done((callback) => cardHelper.reloadEquipSave(idAlias, callback));
    // The wait itself is the check: it is over only when the power is exactly the promised one.
    await client.pass(() => wearer().combat === promised);
  }
});

test('who comes back after a lost line is as strong as before, gear and all', async () => {
  const { idAlias } = pieces(rifle).find(({ isWear }) => isWear)!;
  // Read before the call whose answer gets lost, so the check below compares the power across the
  // break.
  const { combat } = wearer();
  await client.loseAnswer(() => cardHelper.lockEquip(idAlias));
  expect([piece(idAlias).lock, wearer().combat]).toEqual([1, combat]);
  await done((callback) => cardHelper.lockEquip(idAlias, callback));
});

test('one tap recasts once, also over a better result; a held button doesn’t go on', async () => {
  const equip = pieces(rifle).find(({ isWear }) => isWear)!;
  await client.give({ id: RECAST_DIE, num: 300 }, { id: GOLD, num: 9_000_000 });
  // Recasts until an unsaved result is better than what the piece has, which is the case the tap
  // below has to go over.
  while (!(equipRecastGain(piece(equip.idAlias)) > 0)) {
    await done((callback) => cardHelper.reloadEquip(equip.idAlias, false, callback));
  }
  const screen = await client.open('mainScene/prefabs/CardDetails/cardEquip/equipRecastPrefab');
  screen.getComponent<equipRecastPrefab>('equipRecastPrefab')!.setData(piece(equip.idAlias), wearer());
  const button = screen.find('_btn_recast')!;
  const before = count(RECAST_DIE);
  game.touch.begin(1, button.toWorld());
  // Keeps the button held for a while before letting go; a repeat during that time would cost
  // further dice.
  game.run(2);
  game.touch.end(1, button.toWorld());
  await client.pass(() => count(RECAST_DIE) < before);
  // Nobody has looked at the result yet.
  game.touch.begin(1, button.toWorld());
  game.touch.end(1, button.toWorld());
  game.run(1);
  // Gives a second recast the chance to show up before the dice are counted.
  await client.pass(() => true);
  // One recast costs 3 dice, so neither the holding nor the second tap has started another.
  expect(before - count(RECAST_DIE)).toBe(3);
});

test('a piece that its stars let rise no further shows no dot, whatever oil is left', async () => {
  const plain = equipmentId(ASSAULT, 1, 1);
  await client.give({ id: plain, num: 1 }, { id: FINE_OIL, num: 90 });
  const [{ idAlias }] = pieces(plain);
  const heroIdAlias = wearer().idAlias;
  await done((callback) => cardHelper.wearEquip(heroIdAlias, 0, [idAlias], callback));
  const dots = () => ReminderProxy.getReminderCount(Kind.MainHeroEquipByHeroIdAliasCostItem, { heroIdAlias, pos: 1 });
  expect(dots()).toBe(1);
  await done((callback) => cardHelper.strongEquip(idAlias, [{ id: FINE_OIL, num: 40 }], callback));
  // Of the 90 FINE_OIL given, 40 are fed and at least 50 remain, so the dot goes because the cap
  // is reached and not because the oil ran out.
  expect([piece(idAlias).strong, dots()]).toEqual([levelCapOf(AppMain.Invoke.Config, plain), 0]);
});
