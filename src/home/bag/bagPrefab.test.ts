/*
 * Plays through the bag as a player would, by touches on a test client, and checks both what is
 * shown and what is owned. The client is started once, while the bag is opened anew for each test,
 * so possessions carry over from one test to the next. That is why amounts are compared with an
 * earlier owned() or first brought to a fixed number by giving the difference. client.pass waits
 * for a condition, and game.run lets game time go by.
 */
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import {
  ALLOY,
  DAILY_CRATE,
  FINE_ALLOY,
  FRAGMENT_CHOOSER,
  fragmentOf,
  GOLD,
  GOLD_POUCH,
} from '../../../content/itemIds';
import { startTestClient } from '../../app/startTestClient';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { EditEvent } from '../../engine/ui/EditBox';
import { AppMain } from '../../foundation/AppMain';
import { Confirm } from '../../foundation/dialogs/Confirm';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { getItems } from '../items/rewards/getItems';
import { amountPicker } from './amountPicker';
import { bagDrop } from './bagDrop';
import { bagItem } from './bagItem';
import { bagItemSales } from './bagItemSales';
import { itemPiece } from './itemPiece';
import { itemUse } from './itemUse';

const folder = 'mainScene/prefabs/bagPrefab/';
let client: Awaited<ReturnType<typeof startTestClient>>;
let bag: Node;

beforeAll(async () => {
  client = await startTestClient();
});
beforeEach(async () => {
  bag = await client.open(`${folder}bagPrefab`);
});
// Dialogs left open by one test would otherwise still be found by isOpen in the next.
afterEach(() => AppMain.Invoke.Loader.nodeTopRemoveAllChildren());
afterAll(() => client.stop());

const owned = (id: number) => AppMain.Invoke.Bag.getPropertyCount(id);
const isOpen = (screen: string) => game.root.getComponentsInChildren(screen).length > 0;
const tap = (name: string, within: Node = bag) => game.touch.tap(within.find(name)!);
const text = (name: string, within: Node = bag) => within.find(name)!.$Label.string;
/**
 * The bag has a list for looking and one for selling, of which one is hidden; only cells that are
 * really on view count.
 */
const live = <T extends bagItem | bagItemSales>(type: new () => T) =>
  bag.getComponentsInChildren(type).filter(({ node }) => node.activeInHierarchy);
/**
 * Throws in the test when no visible cell holds the thing, so the right tab must be open first.
 */
const cellOf = (id: number) => live(bagItem).find(({ data }) => data?.id === id)!.node;

test('a used box gives its rewards, stays chosen, and leaves the bag with the last one', async () => {
  game.touch.tap(cellOf(DAILY_CRATE));
  await client.pass(() => isOpen('itemUse'));
  // The tap opened the dialog and also chose the crate. With the dialog closed, _btnUse is the one
  // in the bag itself.
  game.root.getComponentsInChildren(itemUse)[0].close();
  const before = owned(DAILY_CRATE);
  tap('_btnUse');
  await client.pass(() => isOpen('getItems'));
  expect([owned(DAILY_CRATE), text('_labOwned')]).toEqual([before - 1, String(before - 1)]);
  // The rewards don't close on a tap that comes too early, so some time has to pass first.
  game.run(0.5);
  tap('_mask', game.root);
  tap('_btnMax');
  tap('_btnUse');
  await client.pass(() => isOpen('getItems'));
  expect(owned(DAILY_CRATE)).toBe(0);
  expect(live(bagItem).some(({ data }) => data?.id === DAILY_CRATE)).toBe(false);
  // With the crates gone the detail has moved on to another thing, which is owned in some number.
  expect(Number(text('_labOwned'))).toBeGreaterThan(0);
});

test('rewards that come together are shown one after the other, each closed by the player once', async () => {
  const closed: number[] = [];
  // Both are asked for at once. num serves as the mark too: closed tells which window was closed,
  // and in what order.
  for (const num of [1, 2]) getItems.show({ getItemList: [{ id: GOLD, num }], cbClick: () => closed.push(num) });
  for (const seen of [[1], [1, 2]]) {
    await client.pass(() => isOpen('getItems'));
    // By a finger above the rewards, which comes too early first.
    const place = { x: 0, y: 300 };
    // The first tap comes right after opening and must do nothing; the second, half a second
    // later, closes. A window that closed on both would show up as an extra entry in closed.
    for (let taps = 0; taps < 2; taps++) {
      game.touch.begin(1, place);
      game.touch.end(1, place);
      game.run(0.5);
    }
    expect([isOpen('getItems'), closed]).toEqual([false, seen]);
  }
  // Gives a third window the chance to appear, which must not happen.
  await client.pass(() => true);
  expect(isOpen('getItems')).toBe(false);
});

test('what growth needs is sold only after a yes, and the question tells all of it', async () => {
  // Gives just the difference, so that exactly 3000 are owned whatever earlier tests left.
  await client.give({ id: ALLOY, num: 3000 - owned(ALLOY) });
  // The question is caught and never answered, so nothing may be sold.
  const ask = vi.spyOn(Confirm, 'show').mockImplementation(() => {});
  game.touch.tap(cellOf(ALLOY));
  tap('_btnMax');
  tap('_btnSell');
  expect(owned(ALLOY)).toBe(3000);
  const [{ strTipParams }] = ask.mock.lastCall!;
  // The first line names the thing and the number, the second the yield: 300K for 3,000, which is
  // 100 apiece.
  expect(strTipParams).toEqual([expect.stringMatching(/item_1001.*×3,000$/), expect.stringMatching(/coin_4.* 300K$/)]);
  // The next test takes its own first question from calls[0], so this spy must not live on with
  // its calls.
  ask.mockRestore();
});

test('something rare is sold only after a yes, and a refused sale changes nothing', async () => {
  const ask = vi.spyOn(Confirm, 'show').mockImplementation(() => {});
  game.touch.tap(cellOf(FINE_ALLOY));
  const before = [owned(FINE_ALLOY), owned(GOLD)];
  tap('_btnSell');
  await client.pass(() => ask.mock.calls.length);
  expect([owned(FINE_ALLOY), owned(GOLD)]).toEqual(before);

  const toast = vi.spyOn(TooltipText, 'i18nShow').mockImplementation(() => {});
  // Raises only the client's own record to 99. The sale then asks for more than there is, and is
  // refused.
  AppMain.Invoke.bagData.getBagData().propMap[FINE_ALLOY].num = 99;
  tap('_btnMax');
  // The picker still has its old limit, so it is raised by hand before _btnMax is tapped again.
  bag.getComponentsInChildren(amountPicker)[0].setMost(99);
  tap('_btnMax');
  tap('_btnSell');
  // cbClickR is the yes of the dialog.
  ask.mock.lastCall![0].cbClickR!();
  await client.pass(() => toast.mock.calls.length);
  expect([isOpen('getItems'), owned(GOLD)]).toEqual([false, before[1]]);
  // The forged number is put back by hand, so that the real sale below starts from the true one.
  AppMain.Invoke.bagData.getBagData().propMap[FINE_ALLOY].num = before[0];

  // The very first question was about a single one and is still open to an answer. The yes sells
  // it for 500.
  ask.mock.calls[0][0].cbClickR!();
  await client.pass(() => isOpen('getItems'));
  expect([owned(FINE_ALLOY), owned(GOLD)]).toEqual([before[0] - 1, before[1] + 500]);
});

test('several things are chosen one by one or by holding, and sold together', async () => {
  tap('_btnSales');
  await client.pass(() => live(bagItemSales).length);
  const [cell] = live(bagItemSales);
  const count = () => text('_labChosen', cell.node);
  const frame = cell.node.find('_frame')!;
  const minus = cell.node.find('_btnMinus')!;
  // At zero the minus must not lead to a count below zero.
  game.touch.tap(minus);
  const [, all] = count().split('/');
  expect(count()).toBe(`0/${all}`);
  game.touch.tap(frame);
  expect(count()).toBe(`1/${all}`);
  game.touch.begin(1, frame.toWorld());
  // Still short of the 0.7 s after which a held touch repeats, so the count stays at 1.
  game.run(0.65);
  expect(count()).toBe(`1/${all}`);
  // Leaves room for about 30 steps of 0.2 s, enough only if the first thing in the grid is owned
  // in a small number.
  game.run(6);
  expect(count()).toBe(`${all}/${all}`);
  // A cancelled touch just stops the repeating, while a release would count one more step.
  game.touch.cancel(1);
  game.touch.begin(1, minus.toWorld());
  game.run(6);
  // At zero the cell drops its chosen look by itself, though the finger is still down.
  expect([count(), cell.node.find('_chosen')!.active]).toEqual([`0/${all}`, false]);
  game.touch.cancel(1);
});

test('a thing that is tapped before the first frame of a sale is for sale too', () => {
  tap('_btnSales');
  // No frame has run since the sale was opened, so bagSale has not started yet. Its listener must
  // already be there, or this tap would be lost.
  game.touch.tap(live(bagItemSales)[0].node.find('_frame')!);
  game.run(0.1);
  // The hint goes away only when bagSale holds a choice, which shows that the early tap was
  // counted.
  expect(bag.find('_hint')!.active).toBe(false);
});

test('what a unit wears and what is locked is told in the grid', async () => {
  const { Bag, Card, equipData, heroData } = AppMain.Invoke;
  const [{ id: type, idAlias: heroId }] = heroData.getDatas(true);
  // Takes two pieces that fit the unit's job, as the first is about to be worn by it. The second
  // is only locked.
  const [worn, locked] = equipData.getDatas(true).filter(({ id }) => Bag.GetEquipJobById(id) === Card.GetJobById(type));
  await client.request('game.heroHandler.wearEquip', { heroId, opType: 0, equipIds: [worn.idAlias] });
  await client.request('game.equipHandler.lockEquip', { equipId: locked.idAlias });
  tap('_tab1');
  const marks = [worn, locked].map(({ idAlias }) => {
    const { node } = live(bagItem).find(({ data }) => data?.idAlias === idAlias)!;
    // Looks for both marks on each cell, so a mark too many fails as well as a missing one.
    return ['_worn', '_lock'].filter((name) => node.find(name)!.active);
  });
  expect(marks).toEqual([['_worn'], ['_lock']]);
});

test('fragments build as many units as they suffice for', async () => {
  const fragments = fragmentOf(22401);
  // A unit takes 30 fragments here, so 65 make two, use 60 and leave 5.
  await client.give({ id: fragments, num: 65 - owned(fragments) });
  const entry = { id: fragments, idAlias: String(fragments), num: 65 };
  const request = vi.spyOn(AppMain.Invoke.Net, 'request');
  const dialog = await client.open(`${folder}itemPiece`, 'Canvas');
  dialog.getComponent(itemPiece)!.setData(entry);
  const amount = (within = dialog) => `${within.find('_editAmount')!.$EditBox.string}${text('_labMost', within)}`;
  expect(amount()).toBe('1/2');
  tap('_btnPlus', dialog);
  // The second tap is one too many: the amount goes from 1 to 2 and stays there.
  tap('_btnPlus', dialog);
  expect(amount()).toBe('2/2');
  tap('_btnUse', dialog);
  expect(request.mock.lastCall!.slice(0, 2)).toEqual([
    'game.bagHandler.use',
    { useList: [{ id: fragments, num: 60, choice: undefined }] },
  ]);
  await client.pass(() => isOpen('getItems'));
  expect([owned(fragments), dialog.isValid]).toEqual([5, false]);
  // The unit made of them is new, and has its own moment.
  await client.pass(() => isOpen('buildDrawCardPrefab'));

  const toast = vi.spyOn(TooltipText, 'i18nShow').mockImplementation(() => {});
  const short = await client.open(`${folder}itemPiece`, 'Canvas');
  // Five fragments aren't enough for one unit, so the amount is 0 of 0, and using them brings a
  // message and no request.
  short.getComponent(itemPiece)!.setData({ ...entry, num: 5 });
  expect(amount(short)).toBe('0/0');
  // Forgets the earlier requests, so that the empty list below speaks for this dialog alone.
  request.mockClear();
  tap('_btnUse', short);
  expect([toast.mock.lastCall, request.mock.calls]).toEqual([['3_200010'], []]);
  await client.pass(() => isOpen('buildDrawCardPrefab'));
});

test('an amount is held, slid or typed, never beyond what there is', async () => {
  await client.give({ id: GOLD_POUCH, num: 300 - owned(GOLD_POUCH) });
  const dialog = await client.open(`${folder}itemUse`, 'Canvas');
  dialog.getComponent(itemUse)!.setData({ id: GOLD_POUCH, idAlias: String(GOLD_POUCH), num: 300 });
  const picker = dialog.getComponentsInChildren(amountPicker)[0];
  const heldFor = (name: string, seconds: number) => {
    game.touch.begin(1, dialog.find(name)!.toWorld());
    game.run(seconds);
    game.touch.end(1, dialog.find(name)!.toWorld());
    return picker.amount;
  };
  // The holds build on each other. The second lasts three times as long but must bring the amount
  // past five times the first, which asks for steps that speed up.
  const [brief, long] = [heldFor('_btnPlus', 1), heldFor('_btnPlus', 3)];
  // The last two holds run to the ends: up to all 300, then down to 1, which is the least.
  expect([brief > 3, long > 5 * brief, heldFor('_btnPlus', 9), heldFor('_btnMinus', 9)]).toEqual([true, true, 300, 1]);
  for (const [typed, taken] of [
    ['120', 120],
    ['999', 300],
    ['', 1],
  ] as const) {
    const box = dialog.find('_editAmount')!.$EditBox;
    box.string = typed;
    // Setting the string alone isn't the end of typing; this event is what a player's finished
    // input sends. Too much becomes 300, and an empty field 1.
    box.node.emit(EditEvent.ended);
    expect(picker.amount).toBe(taken);
  }
  dialog.destroy();
});

test('a chooser wants a choice first', async () => {
  const toast = vi.spyOn(TooltipText, 'i18nShow').mockImplementation(() => {});
  game.touch.tap(cellOf(FRAGMENT_CHOOSER));
  tap('_btnUse');
  await client.pass(() => isOpen('itemFragmentUseSelect'));
  const dialog = game.root.getComponentsInChildren('itemFragmentUseSelect')[0].node;
  tap('_btnUse', dialog);
  expect(toast.mock.lastCall).toEqual(['ui_chooseFirst']);
  // Any offer would do; the third is taken, and its id tells which fragment has to grow by one.
  const offer = dialog.getComponentsInChildren(bagDrop)[2];
  game.touch.tap(offer.node);
  const { id } = offer.data!;
  const before = owned(id);
  tap('_btnUse', dialog);
  await client.pass(() => isOpen('getItems'));
  expect(owned(id)).toBe(before + 1);
});
