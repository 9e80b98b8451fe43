/*
 * Plays the chip rules through a test client: merging, wearing, comparing and recasting. Requests
 * go out by route, or through the screen and cardChipHelper, and the checks then read the client's
 * own records, so they cover the replies as well as the updates that follow. All tests share one
 * client and its account. What one of them gives or raises is still there for the next, and the
 * last one puts its chip on a unit that earlier tests supplied.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { ALLOY, COMBAT_DATA, chipId, GOLD, SOLDER } from '../../../content/itemIds';
import { startTestClient } from '../../app/startTestClient';
import { game } from '../../engine/Game';
import { AppMain } from '../../foundation/AppMain';
import type { Message, RouteName } from '../../net/protocol';
import { cardWearChipListItem } from '../picker/cardWearChipListItem';
import { cardWearChipPrefab } from '../picker/cardWearChipPrefab';
import { chipRecastGain } from '../pieces/recastChange';
import { cardChipHelper } from './cardChipHelper';

const FALCON = 23401;
let client: Awaited<ReturnType<typeof startTestClient>>;

beforeAll(async () => {
  client = await startTestClient();
  await client.give(
    { id: GOLD, num: 9_000_000 },
    { id: SOLDER, num: 200 },
    { id: COMBAT_DATA, num: 900_000 },
    { id: ALLOY, num: 9000 },
  );
});
afterAll(() => client.stop());

const chips = (id: number) => AppMain.Invoke.chipData.getDatasById(id);
const chip = (idAlias: string) => AppMain.Invoke.chipData.getMap(true)[idAlias];
const count = (id: number) => AppMain.Invoke.Bag.getPropertyCount(id);
/** The reply's result; null when it was refused. */
const ask = async <R extends RouteName>(route: R, message: Message<R>) =>
  (await client.request(route, message)).result ?? null;

test('five chips of a type always make the next one; mixed, locked or top ones are refused and stay', async () => {
  const [low, next, top] = [chipId(2, 2), chipId(2, 3), chipId(2, 5)];
  await client.give({ id: low, num: 6 }, { id: chipId(3, 2), num: 1 }, { id: top, num: 2 });
  const keys = chips(low).map(({ idAlias }) => idAlias);
  const merge = (ids: string[]) => ask('game.chipHandler.merge', { chipIds: ids });
  await ask('game.chipHandler.lock', { chipId: keys[5] });
  const gold = count(GOLD);
  for (const refused of [
    [keys[0], keys[5]],
    [keys[0], keys[0]],
    [keys[0], chips(chipId(3, 2))[0].idAlias],
    chips(top).map(({ idAlias }) => idAlias),
  ]) {
    expect(await merge(refused)).toBeNull();
  }
  // A refusal must cost nothing: all six chips and the gold are still there.
  expect([chips(low).length, count(GOLD)]).toEqual([6, gold]);
  // The first five keys leave out the locked sixth, so one chip of the low type remains and one of
  // the next appears.
  expect(await merge(keys.slice(0, 5))).toMatchObject({ isWin: true });
  expect([chips(low).length, chips(next).length]).toEqual([1, 1]);
});

test('a failed merge earns research points, and a full measure a chip', async () => {
  const [type, reward] = [chipId(1, 3), chipId(1, 4)];
  // Enough for the loop at its longest: 60 tries of two chips each use 120.
  await client.give({ id: type, num: 120 });
  let isRewarded = false;
  for (let tries = 0; tries < 60 && !isRewarded; tries++) {
    const before = chips(reward).length;
    const [one, two] = chips(type);
    const result = await ask('game.chipHandler.merge', { chipIds: [one.idAlias, two.idAlias] });
    isRewarded = Boolean(result!.sendFailReward);
    // A win and the reward for failures both bring one chip of the same type, so the stock grows
    // by one in either case and otherwise stays.
    expect(chips(reward).length - before).toBe(result!.isWin || isRewarded ? 1 : 0);
    if (!result!.isWin) expect(AppMain.Invoke.userData.getUserInfo().chipGrade).toBe(result!.chipGrade);
  }
  expect(isRewarded).toBe(true);
});

test('a chip is worn by one unit, in a place that is open', async () => {
  await client.give({ id: chipId(4, 1), num: 1 }, { id: FALCON, num: 1 });
  const { heroData } = AppMain.Invoke;
  const [first, second] = heroData.getDatasById(FALCON).map(({ idAlias }) => idAlias);
  const [{ idAlias }] = chips(chipId(4, 1));
  const wear = (heroId: string, pos = 0) =>
    ask('game.chipHandler.wear', { heroId, opType: 0, chips: [{ chipId: idAlias, pos }] });
  // Refused because the unit hasn't been raised yet and its first place is still closed.
  expect(await wear(first)).toBeNull();
  for (const unit of [first, second]) await raise(unit);
  // The raise opens the first place but not the second, so place 1 is refused. The last request
  // gives the second unit a chip that the first is wearing, which is allowed and moves it.
  expect([await wear(first, 1), await wear(first), await wear(second)]).toEqual([null, {}, {}]);
  const unit = (key: string) => heroData.getMap(true)[key];
  expect(chip(idAlias)).toMatchObject({ isWear: 1, toHeroIdAlias: second });
  expect([unit(first).wearChipMap, Object.keys(unit(second).wearChipMap)]).toEqual([{}, [idAlias]]);
  // A worn chip can't be dismantled, and the refusal leaves it in the bag.
  expect(await ask('game.chipHandler.dismantle', { chipIds: [idAlias] })).toBeNull();
  expect(chip(idAlias)).toBeDefined();
});

/** To the level that opens the first place. */
async function raise(heroId: string): Promise<void> {
  for (let step = 0; step < 3; step++) {
    const { level } = AppMain.Invoke.heroData.getMap(true)[heroId];
    // Asks for the levels missing up to 10, 20 and then 30: a unit at level 1 gets 9 first. Each
    // stretch is followed by a step up before the next one is asked for.
    await ask('game.heroHandler.heroUpLevel', { heroId, addLevel: 10 * (step + 1) - level });
    await ask('game.heroHandler.heroSteps', { heroId });
  }
}

test('the list compares each chip with the worn one, as this unit needs them', async () => {
  await client.give({ id: FALCON, num: 1 }, { id: chipId(3, 5), num: 3 });
  const { heroData } = AppMain.Invoke;
  // Earlier tests may have left raised units of this type, so a fresh one is picked by its level.
  const { idAlias } = heroData.getDatasById(FALCON).find(({ level }) => level === 1)!;
  await raise(idAlias);
  const unit = () => heroData.getMap(true)[idAlias];
  const wornPower = () => {
    const worn = Object.keys(unit().wearChipMap).map(chip);
    // Scoring writes into the records, so it works on a clone and leaves the client's own chips
    // alone. An empty place counts as 0, which makes the first gain the whole power of the chip.
    return AppMain.Invoke.chipData.getChipComBat(structuredClone(worn), unit())[0]?.combat ?? 0;
  };
  const screen = await client.open('mainScene/prefabs/CardDetails/cardChip/cardWearChipPrefab', 'Canvas');
  screen.getComponent(cardWearChipPrefab)!.setData({ ...unit(), selectIndex: 0 });
  for (const _ of ['into the empty place', 'in place of that one']) {
    const next = () => {
      const rows = screen.getComponentsInChildren(cardWearChipListItem);
      // A row with a gain of 0 is passed over: wearing it would leave the power as it was, and the
      // wait after the tap looks for a change.
      return rows.find(({ node, data }) => node.activeInHierarchy && data && !data.isWorn && data.gain);
    };
    if (!next()) await client.pass(next);
    const { $ui, data } = next()!;
    const before = wornPower();
    game.touch.tap($ui._btn_best.active ? $ui._btn_best : $ui._btn_wear);
    await client.pass(() => wornPower() !== before);
    expect(wornPower() - before).toBe(data!.gain);
  }
  screen.destroy();
});

test('ten recasts earn a lucky one, which grants one of the three skills', async () => {
  const type = chipId(5, 4);
  await client.give({ id: type, num: 1 });
  const [{ idAlias, attr }] = chips(type);
  const skills = [8104, 8113, 8115];
  const lucky = () => ask('game.chipHandler.luckReload', { chipId: idAlias, skills });
  expect(await lucky()).toBeNull();
  for (let times = 0; times < 10; times++) await ask('game.chipHandler.reload', { chipId: idAlias });
  // The recasts have not touched the present attributes, because their results wait in
  // `reloadAttr`.
  expect(chip(idAlias).attr).toEqual(attr);
  expect(await lucky()).not.toBeNull();
  // Cloned because saving empties these two lists in the record, and the check after it needs
  // their old values.
  const { reloadAttr, reloadSkill } = structuredClone(chip(idAlias));
  expect(skills).toContain(reloadSkill[0]);
  // The granted recast has used up the count, so a second one is refused.
  expect(await lucky()).toBeNull();
  const wearer = () => AppMain.Invoke.heroData.getDataById(FALCON)!;
  await new Promise<void>((worn) => cardChipHelper.wearChip(wearer().idAlias, 0, [{ chipId: idAlias, pos: 0 }], worn));
  // Has to be worked out before the save, while the chip still holds both the present and the
  // pending values.
  const promised = wearer().combat! + chipRecastGain(chip(idAlias));
  cardChipHelper.reloadChipSave(idAlias, () => {});
  await client.pass(() => !chip(idAlias).reloadAttr.length);
  expect(chip(idAlias)).toMatchObject({ attr: reloadAttr, skill: reloadSkill, reloadAttr: [], reloadSkill: [] });
  // The wait is itself the check: the unit's power must arrive at exactly the promised figure.
  await client.pass(() => wearer().combat === promised);
});
