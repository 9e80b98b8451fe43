/*
 * Checks prices against the bag of a test client with the content's language tables loaded: how
 * amounts are shortened and coloured, how a shown price follows the bag, and what someone is told
 * who lacks an item. The tests share one client, so the alloy that the second one adds is still in
 * the bag for the third.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { ALLOY, GOLD, ROBOT_CORE } from '../../../content/itemIds';
import { languages } from '../../../content/languages';
import { startTestClient } from '../../app/startTestClient';
import { game } from '../../engine/Game';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { row } from '../../foundation/layout/pieces';
import { itemInfoPrefab } from '../items/info/itemInfoPrefab';
import costCount from './costCount';
import { checkCosts, markCosts, showCosts } from './costs';

let client: Awaited<ReturnType<typeof startTestClient>>;
beforeAll(async () => {
  client = await startTestClient();
  for (const table of languages) i18nMgr.addLanguageJson(table);
});
afterAll(() => client.stop());

test('a price tells what there is of it, gold too, and is red when that isn’t enough', () => {
  const price = row('price', {})();
  game.root.addChild(price);
  const cost = { [GOLD]: 8000, [ALLOY]: 12_345 };
  // Object keys are strings, so the ids are turned back into numbers. Integer keys are listed in
  // ascending order, whatever their order in the literal.
  showCosts(price, markCosts(Object.entries(cost).map(([id, num]) => ({ id: Number(id), num }))));
  game.run(0.1);
  const labels = price.children.map((cell) => cell.find('_labCount')!.$Label);
  // 50K of gold covers 8,000, while 60 alloy falls short of 12,345 and turns red.
  expect(labels.map(({ string, color }) => `${string} ${color}`)).toMatchInlineSnapshot(`
    [
      "50K/8,000 #e8eef4",
      "60/12.3K #ff7a7c",
    ]
  `);
  price.destroy();
});

test('a price that shows knows of what has come since', async () => {
  const price = costCount();
  price.$costCount.setData({ id: ALLOY, num: 62, showsOwned: true });
  game.root.addChild(price);
  const shown = () => `${price.find('_amount')!.$Label.string} ${price.find('_amount')!.$Label.color}`;
  game.run(0.1);
  expect(shown()).toBe('60 / 62 #FF0000');
  // 60 + 3 = 63 now covers the 62. The label changes without another setData, through the bag
  // event that costCount listens to.
  await client.give({ id: ALLOY, num: 3 });
  expect(shown()).toBe('63 / 62 #FFFFFF');
  price.destroy();
});

test('who lacks something reads what, how much and where more comes from; so does who taps a price', () => {
  // Nothing is drawn; the spy collects the texts that all the calls below would show.
  const said = vi.spyOn(TooltipText, 'show').mockImplementation(() => {});
  expect([checkCosts([{ id: GOLD, num: 1 }]), said.mock.calls]).toEqual([true, []]);
  expect(checkCosts([{ id: ALLOY, num: 12_345 }])).toBe(false);
  itemInfoPrefab.show({ id: ALLOY });
  itemInfoPrefab.show({ id: ROBOT_CORE });
  expect(said.mock.calls.map(([text]) => text)).toMatchInlineSnapshot(`
    [
      "Not enough Breakthrough alloy, you need 12.3K. Get more: Campaign",
      "Breakthrough alloy. Get more: Campaign",
      "Robot core. Get more: Dispatch (Opens at captain level 8)",
    ]
  `);
});
