import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { ALLOY, GOLD, ROBOT_CORE } from '../../../content/itemIds';
import { languages } from '../../../content/languages';
import { startTestClient } from '../../app/startTestClient';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { itemInfoPrefab } from '../items/info/itemInfoPrefab';
import { checkCosts } from './costs';

let client: Awaited<ReturnType<typeof startTestClient>>;
beforeAll(async () => {
  client = await startTestClient();
  for (const table of languages) i18nMgr.addLanguageJson(table);
});
afterAll(() => client.stop());

test('who lacks something reads what, how much and where more comes from; so does who taps a price', () => {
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
