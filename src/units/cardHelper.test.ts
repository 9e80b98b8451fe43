/*
 * Plays the growth of units through a test client and checks both what the server answers and what
 * the client's stores, dots and sorting make of it. One client serves all tests, and they run in
 * order on the same account. Later tests lean on earlier ones: the unit raised to 5 stars in the
 * second is the one that the last expects at the top of the roster.
 */
import { mapValues } from 'es-toolkit';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { COMBAT_DATA, equipmentId, GOLD } from '../../content/itemIds';
import { startTestClient } from '../app/startTestClient';
import { ReminderProfessionType } from '../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../data/reminders/ReminderProxy';
import { AppMain } from '../foundation/AppMain';
import { cardHelper } from './cardHelper';

const FALCON = 23401;
let client: Awaited<ReturnType<typeof startTestClient>>;

beforeAll(async () => {
  client = await startTestClient();
});
afterAll(() => client.stop());

const units = () => AppMain.Invoke.heroData.getDatas(true);
const unit = (idAlias: string) => AppMain.Invoke.heroData.getMap(true)[idAlias];
const count = (id: number) => AppMain.Invoke.Bag.getPropertyCount(id);
/**
 * Reads a red dot the way the screens do; param names the unit or the place.
 */
const dots = (kind: ReminderProfessionType, param?: unknown) => ReminderProxy.getReminderCount(kind, param);
/** Waits for the answer, whatever it is. */
const asked = (send: (done: () => void) => void) =>
  new Promise<boolean>((resolve) => {
    // A promise settles once, so the first callback decides. If the request succeeds, its callback
    // gives true; if it is refused, that callback stays silent and the answer to the second
    // request gives false. This needs the answers to come in the order of the requests.
    send(() => resolve(true));
    AppMain.Invoke.Net.request('game.heroHandler.lockHero', { heroId: '' }, () => resolve(false));
  });

test('levels cost what the table says; dots and power follow; nothing is granted that can’t be paid', async () => {
  const [{ idAlias }] = units().filter(({ id }) => id === FALCON);
  await client.give({ id: COMBAT_DATA, num: 5000 }, { id: GOLD, num: 50_000 });
  const { combat = 0 } = unit(idAlias);
  expect(dots(ReminderProfessionType.MainHeroLevelUpByHeroIdAlias, idAlias)).toBe(1);

  // The cost is listed under the level that is left, so going from 1 to 4 takes the entries of 1,
  // 2 and 3.
  const price = [1, 2, 3].flatMap((level) => cardHelper.GetUpHeroLvNeed(level));
  const before = count(COMBAT_DATA);
  await new Promise<void>((done) => cardHelper.heroUpLevel(idAlias, 3, done));
  expect(unit(idAlias).level).toBe(4);
  expect(unit(idAlias).combat).toBeGreaterThan(combat);
  // One level can cost several items; only the combat data is added up.
  const paid = price.filter(({ id }) => id === COMBAT_DATA).reduce((sum, { num }) => sum + num, 0);
  expect(count(COMBAT_DATA)).toBe(before - paid);

  // The tenth level ends the step: no request leads past it.
  expect(await asked((done) => cardHelper.heroUpLevel(idAlias, 7, done))).toBe(false);
  // 4 + 7 would be 11, past the end of the step, and a refusal must leave the level alone. The
  // next request adds 6 and stops exactly at 10.
  expect(unit(idAlias).level).toBe(4);
  await new Promise<void>((done) => cardHelper.heroUpLevel(idAlias, 6, done));
  expect(dots(ReminderProfessionType.MainHeroLevelUpByHeroIdAlias, idAlias)).toBe(0);
  expect(dots(ReminderProfessionType.MainHeroStepUpByHeroIdAlias, idAlias)).toBe(1);
  await new Promise<void>((done) => cardHelper.heroSteps(idAlias, done));
  // The step itself brings the eleventh level.
  expect(unit(idAlias)).toMatchObject({ level: 11, steps: 1 });
});

test('a star uses up the chosen units and gives back what their levels took', async () => {
  // With the unit that the first test used, these five make at least the six that are split up
  // below: one to raise, two copies and three others.
  await client.give({ id: FALCON, num: 5 });
  const [main, copy, other, ...rest] = units().filter(({ id }) => id === FALCON);
  const keys = rest.map(({ idAlias }) => idAlias);
  const [copies, others] = [
    [copy.idAlias, keys[0]],
    [other.idAlias, keys[1], keys[2]],
  ];
  // Without levels on the copy there would be no combat data to give back.
  await new Promise<void>((done) => cardHelper.heroUpLevel(copy.idAlias, 2, done));
  await new Promise<void>((done) => cardHelper.lockHero(other.idAlias, done));
  const raise = (done: () => void) => cardHelper.heroUpStar(main.idAlias, copies, others, done);
  // One locked unit among the material is enough for the client's check to say no and for the
  // server to refuse.
  expect([cardHelper.isEnableHeroStarUp(main.idAlias), await asked(raise)]).toEqual([false, false]);

  // The same request locks and unlocks, so the second call frees the unit.
  await new Promise<void>((done) => cardHelper.lockHero(other.idAlias, done));
  // Counted just before the star-up, so the difference afterwards is the refund alone.
  const data = count(COMBAT_DATA);
  const rewards = await new Promise((done) => cardHelper.heroUpStar(main.idAlias, copies, others, done));
  expect(rewards).toContainEqual({ id: COMBAT_DATA, num: count(COMBAT_DATA) - data });
  expect(unit(main.idAlias).star).toBe(5);
  expect([unit(copy.idAlias), unit(other.idAlias)]).toEqual([undefined, undefined]);
});

test('the best piece for a place is put on, and leaves with the unit that is used up', async () => {
  const { idAlias } = units().find(({ id }) => id === FALCON)!;
  await client.give({ id: equipmentId(3, 1, 5), num: 1 });
  const best = cardHelper.getHeroBestEquip(unit(idAlias), 1)!;
  expect(best.id).toBe(equipmentId(3, 1, 5));
  // Kept for the end of the test, where taking the piece off must lead back to exactly this power.
  const { combat = 0 } = unit(idAlias);
  await new Promise<void>((done) => cardHelper.wearEquip(idAlias, 0, [best.idAlias], done));
  expect(unit(idAlias).wearEquipMap[best.idAlias]).toMatchObject({ pos: 1 });
  expect(unit(idAlias).combat).toBeGreaterThan(combat);
  // Wearing is recorded on both sides: the unit's map holds the place, and the piece holds its
  // wearer.
  expect(AppMain.Invoke.equipData.getMap(true)[best.idAlias]).toMatchObject({ isWear: 1, toHeroIdAlias: idAlias });
  expect(dots(ReminderProfessionType.MainHeroEquipByHeroIdAliasAndPos, { heroIdAlias: idAlias, pos: 1 })).toBe(0);

  // A unit of another job, asking for a piece that the first one still wears.
  const second = units().find(({ id }) => AppMain.Invoke.Card.GetJobById(id) !== 3)!;
  expect(await asked((done) => cardHelper.wearEquip(second.idAlias, 0, [best.idAlias], done))).toBe(false);
  await new Promise<void>((done) => cardHelper.wearEquip(idAlias, 1, [best.idAlias], done));
  expect([unit(idAlias).combat, unit(idAlias).wearEquipMap]).toEqual([combat, {}]);
});

test('the server works units out as the client does, with what the guild adds', async () => {
  const { guildData, Net } = AppMain.Invoke;
  const [{ idAlias }] = units();
  Net.request('game.testHandler.setPlayer', { level: 20, threadId: 10030 });
  void client.request('game.guildHandler.quickJoin', {});
  // Waits until the guild has arrived in the store; attributes read earlier would lack what it
  // adds.
  await client.pass(() => guildData.getGuildLevel());
  const shown = unit(idAlias).attr!;
  const { attrList } = await new Promise<{ attrList: { attr: object }[] }>((done) =>
    Net.request('game.attrHandler.getAttr', { ids: [idAlias] }, ({ result }) => done(result)),
  );
  // Both sides calculate with fractions, so values are compared with a tolerance.
  expect(attrList[0].attr).toEqual(mapValues(shown, (value) => expect.closeTo(value)));
});

test('the main team comes first in the roster, then stars, levels and camps', () => {
  const list = cardHelper.getCalcHeroEmbattleData({});
  const [team] = AppMain.Invoke.userData.getUserInfo().commonCountData!.atkAndDefMap!['1-1'] as {
    heroIdAliasList: string[];
  }[];
  // Empty places of the lineup are dropped.
  const placed = team.heroIdAliasList.filter(Boolean);
  // Compared as sets, because the roster sorts the team by its own rule and not by place.
  expect(new Set(list.slice(0, placed.length).map(({ idAlias }) => idAlias))).toEqual(new Set(placed));
  expect(list[0]).toMatchObject({ id: FALCON, star: 5 });
  expect(cardHelper.getCalcHeroEmbattleData({ selectRace: 3 }).every(({ id }) => Math.floor(id / 1000) === 23)).toBe(
    true,
  );
});
