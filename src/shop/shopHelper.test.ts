import { expect, test, vi } from 'vitest';
import { startTestClient } from '../app/startTestClient';
import { AppMain } from '../foundation/AppMain';
import { shopHelper } from './shopHelper';

test('what was bought yesterday doesn’t keep a shop sold out today', async () => {
  const client = await startTestClient();
  const purchase = { shopId: 1, goodsId: 1 };
  await new Promise<void>((resolve) => shopHelper.getshoplist(purchase.shopId, resolve));
  await new Promise<void>((resolve) => shopHelper.buyshop({ ...purchase, num: 1 }, resolve));
  const left = () => shopHelper.getLevelBuyLimit(purchase.shopId, purchase.goodsId);
  await client.pass(() => left() === 0);
  const { userData } = AppMain.Invoke;
  const tomorrow = userData.getServerTime() + 24 * 3_600_000;
  vi.spyOn(userData, 'getServerTime').mockReturnValue(tomorrow);
  expect(left()).toBe(1);
  expect(shopHelper.getShopInfo(purchase.shopId), 'is asked for anew').toBeUndefined();
  vi.restoreAllMocks();
  await client.stop();
});
