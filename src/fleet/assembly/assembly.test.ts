/*
 * Plays dismantling, resets and quick star-up through one running test client, and compares what
 * the screens announce with what the player's stock really gains. The tests share that client and
 * its account, so units and items left by one are still there in the next, and order matters.
 * Toasts and the reward popup are replaced by silent spies, whose last call the helpers read. Most
 * checks take a snapshot with `idle`, act, and look at the difference.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { ALLOY, COMBAT_DATA, chipId, DIAMOND, equipmentId, GOLD, SCRAP, standInOf } from '../../../content/itemIds';
import { startTestClient } from '../../app/startTestClient';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { netBattleHelper } from '../../formation/netBattleHelper';
import { AppMain } from '../../foundation/AppMain';
import { asToastPrefab } from '../../foundation/dialogs/asToastPrefab';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { getItems } from '../../home/items/rewards/getItems';
import type { ItemEntry } from '../../net/protocol';
import { cardHelper } from '../../units/cardHelper';
import { asInitPreviewPrefab } from './asInitPreviewPrefab';
import { ownedUnits } from './heldUnits';
import { oneKeySets } from './oneKeySets';
import { oneKeyStarUp } from './oneKeyStarUp';

const folder = 'mainScene/prefabs/assemblingPrefab/';
const FALCON = 23401;
const COOK = 23502;
const ACE = 23501;
const LODE = 22401;
let client: Awaited<ReturnType<typeof startTestClient>>;

beforeAll(async () => {
  client = await startTestClient();
});
// Spying again on a method that is already spied on keeps its recorded calls, so they are cleared
// here; otherwise a wait for the first reward popup would end at once on a call from an earlier
// test.
beforeEach(() => {
  vi.spyOn(TooltipText, 'i18nShow')
    .mockClear()
    .mockImplementation(() => {});
  vi.spyOn(getItems, 'show')
    .mockClear()
    .mockImplementation(() => {});
});
afterAll(() => client.stop());

const units = (id?: number) =>
  AppMain.Invoke.heroData.getDatas(true).filter((unit) => id === undefined || unit.id === id);
const unit = (idAlias: string) => AppMain.Invoke.heroData.getMap(true)[idAlias];
const shown = (screen: Node, name: string) => screen.find(name)!;
/**
 * Finds a unit's cell by the data that its component holds, as the nodes themselves don't tell
 * which unit they show. It is undefined while the list has no such cell.
 */
const cellOf = (screen: Node, idAlias: string) =>
  [...screen.walk()].find((node) => {
    const cell = node.getComponent('asDisassembleItemPrefab') as unknown as { data: { idAlias: string } } | null;
    return cell?.data?.idAlias === idAlias;
  });
const toast = () => vi.mocked(TooltipText.i18nShow).mock.lastCall;
const rewards = () => vi.mocked(getItems.show).mock.lastCall?.[0]?.getItemList as ItemEntry[];

/** Everything that the player owns: items, and gear that nobody wears. */
function idle(): Map<number, number> {
  const { bagData, equipData, chipData } = AppMain.Invoke;
  const owned = new Map(Object.values(bagData.getBagData().propMap).map(({ id, num }) => [Number(id), num]));
  for (const piece of [...Object.values(equipData.getMap(true)), ...Object.values(chipData.getMap(true))]) {
    // Worn gear is left out, so a piece that comes off a dismantled unit counts as a gain: 0
    // before, 1 after.
    if (!piece.toHeroIdAlias) owned.set(piece.id, (owned.get(piece.id) ?? 0) + 1);
  }
  return owned;
}

/**
 * What was spent comes out negative, and what stayed the same is dropped: 5 before and 3 after
 * gives -2.
 */
const gained = (before: Map<number, number>) =>
  [...idle()].map(([id, num]) => ({ id, num: num - (before.get(id) ?? 0) })).filter(({ num }) => num);
/**
 * Sorts a copy and keeps only id and number, so that neither order nor further fields decide a
 * comparison.
 */
const byId = (items: ItemEntry[]) => [...items].sort((a, b) => a.id - b.id).map(({ id, num }) => ({ id, num }));

/**
 * Expects a unit at level 1. Levels are added up to each multiple of ten, where a step has to come
 * first and itself counts as one level. For 12: 9 levels make 10, the step makes 11, and min(9, 12
 * - 10 - 1) = 1 more makes 12.
 */
async function raise(idAlias: string, level: number): Promise<void> {
  await client.request('game.heroHandler.heroUpLevel', { heroId: idAlias, addLevel: Math.min(9, level - 1) });
  for (let at = 10; at < level; at += 10) {
    await client.request('game.heroHandler.heroSteps', { heroId: idAlias });
    await client.request('game.heroHandler.heroUpLevel', { heroId: idAlias, addLevel: Math.min(9, level - at - 1) });
  }
}

test('what the panel shows for the ticked units is what the bag gains, to the last item', async () => {
  await client.give(
    { id: FALCON, num: 2 },
    { id: COMBAT_DATA, num: 1e6 },
    { id: GOLD, num: 1e7 },
    { id: 1001, num: 999 },
  );
  const [strong] = units(FALCON).slice(-1);
  await raise(strong.idAlias, 30);
  await client.give({ id: equipmentId(3, 1, 2), num: 1 }, { id: chipId(2, 2), num: 1 });
  // Wearing asks for the key of one particular piece, not its item id, and the piece must not be
  // on another unit.
  const free = (map: Record<string, { idAlias: string; toHeroIdAlias: string; id: number }>, id: number) =>
    Object.values(map).find((piece) => piece.id === id && !piece.toHeroIdAlias)!.idAlias;
  const { equipData, chipData } = AppMain.Invoke;
  const equipIds = [free(equipData.getMap(true), equipmentId(3, 1, 2))];
  await client.request('game.heroHandler.wearEquip', { heroId: strong.idAlias, opType: 0, equipIds });
  const chips = [{ chipId: free(chipData.getMap(true), chipId(2, 2)), pos: 0 }];
  expect((await client.request('game.chipHandler.wear', { heroId: strong.idAlias, opType: 0, chips })).code).toBe(200);

  const screen = await client.open(`${folder}assemblingPrefab`);
  game.touch.tap(cellOf(screen, strong.idAlias)!);
  // Taken after the levels are paid and the gear is put on, so that the difference holds nothing
  // but the dismantling.
  const before = idle();
  game.touch.tap(shown(screen, '_btnDismantle'));
  await client.pass(() => !unit(strong.idAlias));
  await client.pass(() => vi.mocked(getItems.show).mock.calls.length);
  expect(byId(rewards())).toEqual(byId(gained(before)));
  // Two empty lists would be equal too; this makes sure that scrap and both worn pieces are really
  // among the rewards.
  expect(rewards().map(({ id }) => id)).toEqual(expect.arrayContaining([SCRAP, equipmentId(3, 1, 2), chipId(2, 2)]));
  screen.destroy();
});

test('what is held is offered to be let go, never ticked; "select all" tells why nothing is left', async () => {
  const list = netBattleHelper.getSaveMainBattleTeamList();
  // Stores a lineup on the server, so that some units count as placed further down.
  await client.request('game.currencyHandler.setBattleData', { scene: 1, mode: 1, list });
  const screen = await client.open(`${folder}assemblingPrefab`);
  const held = units().filter(({ star }) => star <= 3);
  // The same request locks and unlocks, so units that are locked already must be skipped.
  for (const { idAlias, lock } of held)
    if (!lock) await client.request('game.heroHandler.lockHero', { heroId: idAlias });
  game.touch.tap(shown(screen, '_btnSelect'));
  expect(toast()).toEqual(['4_wish130', ['<LAN>4_wish134</LAN>']]);
  // The server has to refuse a locked unit by itself, whatever the screen lets the player tick.
  expect(
    (await client.request('game.assemblyCenterHandler.resolveHero', { heroIds: [held[0].idAlias] })).code,
  ).not.toBe(200);
  expect(unit(held[0].idAlias)).toBeDefined();

  // Answers yes at once in the player's place, so the action behind the question runs without a
  // dialog.
  const asked = vi.spyOn(asToastPrefab, 'show').mockImplementation((_text, _params, _look, yes) => yes?.());
  await client.request('game.heroHandler.lockHero', { heroId: held[0].idAlias });
  const placed = units().find(({ idAlias }) => cardHelper.rules().isInLockedLineup(idAlias))!;
  // A lock is reported before a lineup, so it has to go for the lineup to be what holds this unit.
  if (placed.lock) await client.request('game.heroHandler.lockHero', { heroId: placed.idAlias });
  await client.pass(() => cellOf(screen, placed.idAlias));
  game.touch.tap(cellOf(screen, placed.idAlias)!);
  // The question names the lineup that was stored at the start of this test; agreeing to it takes
  // the unit out.
  expect(asked.mock.lastCall![0]).toMatchObject({ scene: 1, mode: 1 });
  await client.pass(() => !cardHelper.rules().isInLockedLineup(placed.idAlias));
  screen.destroy();
});

test('a level reset gives back what the levels took, free a few times a day, then at its price', async () => {
  await client.give({ id: DIAMOND, num: 1000 });
  const [{ idAlias }] = units(FALCON);
  // The snapshot comes before the levels are paid, so an empty `gained` means that cost and refund
  // cancel out exactly.
  const reset = async (isFree: boolean) => {
    const before = idle();
    await raise(idAlias, 12);
    const { code } = await client.request('game.assemblyCenterHandler.resetLevel', { heroId: idAlias, isFree });
    return { code, gained: gained(before) };
  };
  // Each free reset puts the unit back to level 1, which is where `raise` has to begin the next
  // time.
  for (let times = 0; times < 3; times++) expect(await reset(true)).toEqual({ code: 200, gained: [] });
  expect(unit(idAlias)).toMatchObject({ level: 1, steps: 0 });
  // The refused fourth try has still raised the unit to 12, so the paid request below has levels
  // to give back.
  expect((await reset(true)).code).not.toBe(200);
  const diamonds = AppMain.Invoke.Bag.getPropertyCount(DIAMOND);
  expect((await client.request('game.assemblyCenterHandler.resetLevel', { heroId: idAlias, isFree: false })).code).toBe(
    200,
  );
  expect(diamonds - AppMain.Invoke.Bag.getPropertyCount(DIAMOND)).toBe(50);
  expect((await reset(false)).code).toBe(200);
});

test('a unit without its stars comes with exactly the units and materials that they took', async () => {
  await client.give({ id: COOK, num: 4 }, { id: standInOf(3), num: 2 }, { id: Number(`${23501}6`), num: 1 });
  // The first two units are to rise, the other two are used up as their copies.
  const [first, second, copy1, copy2] = units(COOK).map(({ idAlias }) => idAlias);
  await raise(first, 20);
  await raise(second, 20);
  const before = [idle(), units().length] as const;
  const rise = (heroId: string, copy: string) =>
    client.request('game.heroHandler.heroUpStar', { costs: [{ heroId, cost1: [copy], cost2: [standInOf(3)] }] });
  expect([(await rise(first, copy1)).code, (await rise(second, copy2)).code]).toEqual([200, 200]);
  // Asks the server how often this type was recruited; a copy that a reset gives back must not add
  // to it.
  const recruited = async () => (await client.request('game.atlasHandler.getList', {})).result!.heroCountMap[COOK];
  const everRecruited = await recruited();
  // Type 3 asks for the preview of a star reset. It changes nothing yet, so it can be compared
  // with what the popup gives later.
  const preview = await client.request('game.commonViewHandler.back', { type: 3, params: [first] });
  expect(preview.result).toMatchObject({ star: 5, rewards: { [COOK]: 1, [standInOf(3)]: 1 } });

  const popup = await client.open(`${folder}asInitPreviewPrefab`, 'Canvas');
  popup.getComponent(asInitPreviewPrefab)!.init(unit(first));
  await client.pass(() => shown(popup, '_after').active);
  game.touch.tap(shown(popup, '_btnOk'));
  await client.pass(() => vi.mocked(getItems.show).mock.calls.length);
  expect(byId(rewards())).toEqual(byId(Object.entries(preview.result!.rewards).map(([id, num]) => ({ id: +id, num }))));
  expect(unit(first)).toMatchObject({ star: 5, level: 1 });
  expect(await recruited()).toBe(everRecruited);
  // The two star-ups used up two copies and the reset returned one: -2 + 1 = -1.
  expect(units().length).toBe(before[1] - 1);
  // Whoever is the only one as high stays as it is.
  expect((await client.request('game.assemblyCenterHandler.initHero', { heroId: second })).code).not.toBe(200);
});

test('what a unit came with gives nothing back, what was paid for it does', async () => {
  await client.give({ id: ACE, num: 1 }, { id: Number(`${ACE}6`), num: 2 }, { id: standInOf(3), num: 1 });
  // Both units come with six stars, but only the second gets levels and a star that are paid for.
  const [asItCame, raised] = units(ACE).filter(({ star }) => star === 6);
  const [copy] = units(ACE).filter(({ star }) => star === 5);
  await raise(raised.idAlias, 30);
  const costs = [{ heroId: raised.idAlias, cost1: [copy.idAlias], cost2: [standInOf(3)] }];
  expect((await client.request('game.heroHandler.heroUpStar', { costs })).code).toBe(200);
  const yields = async ({ idAlias }: { idAlias: string }) => {
    const { result } = await client.request('game.assemblyCenterHandler.resolveHero', { heroIds: [idAlias] });
    return result!.rewards.map(({ id }) => id);
  };
  // Both get the goods that go by stars; gold and alloy appear only where levels and a star were
  // paid for. The order of the ids counts here.
  expect([await yields(asItCame), await yields(raised)]).toEqual([
    [SCRAP, COMBAT_DATA],
    [SCRAP, COMBAT_DATA, GOLD, ALLOY],
  ]);
});

test('every set that quick star-up puts together is one that the server grants, all of them or none', async () => {
  await client.give({ id: LODE, num: 12 });
  const four = units(LODE);
  // Two units go to level 5, so they stand out from the rest when `oneKeySets` looks for who
  // rises.
  for (const { idAlias } of four.slice(1, 3)) {
    await client.request('game.heroHandler.heroUpLevel', { heroId: idAlias, addLevel: 4 });
  }
  oneKeyStarUp();
  await client.pass(() => game.root.find('assemblingOneUpPrefab'));
  const popup = game.root.find('assemblingOneUpPrefab')!;
  await client.pass(() => shown(popup, '_returned').children.length);

  // One of them is locked on another device.
  const { material3 } = oneKeySets(AppMain.Invoke.Config, ownedUnits()).sets.find(({ id }) => id === LODE)!;
  // The sets are worked out again from the same units that the popup was opened with, so this
  // locks one that the popup means to use up.
  await client.request('game.heroHandler.lockHero', { heroId: material3[0].idAlias });
  game.touch.tap(shown(popup, '_btnOk'));
  await client.pass(() => toast()?.[0] === '4_wish114');
  // One set with a locked unit makes the server turn down the whole request, so the other sets use
  // up nothing either.
  expect(units(LODE)).toHaveLength(four.length);

  // The popup has made other sets by now: who is locked can rise, but isn't used up.
  const before = idle();
  game.touch.tap(shown(popup, '_btnOk'));
  await client.pass(() => units(LODE).length < four.length);
  // `rewards` reads the last call only, so the second one has to be in before the comparison.
  await client.pass(() => vi.mocked(getItems.show).mock.calls.length === 2);
  expect(units(LODE).filter(({ star }) => star === 5)).toHaveLength(2);
  // A lock is measured apart from plain level when the riser is picked, so this unit goes before
  // the free ones at level 5.
  expect(unit(material3[0].idAlias).star).toBe(5);
  expect(byId(rewards())).toEqual(byId(gained(before)));
});
