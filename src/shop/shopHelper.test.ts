import { expect, test } from 'vitest';
import { startTestClient } from '../app/startTestClient';
import { shopHelper } from './shopHelper';

test('what was bought yesterday doesn’t keep a shop sold out today', async () => {
  const client = await startTestClient();
  const purchase = { shopId: 1, goodsId: 1 };
  await new Promise<void>((resolve) => shopHelper.getshoplist(purchase.shopId, resolve));
  await new Promise<void>((resolve) => shopHelper.buyshop({ ...purchase, num: 1 }, resolve));
  const left = () => shopHelper.getLevelBuyLimit(purchase.shopId, purchase.goodsId);
  await client.pass(() => left() === 0);
  await client.passTime(24);
  expect(left()).toBe(1);
  expect(shopHelper.getShopInfo(purchase.shopId), 'is asked for anew').toBeUndefined();
  await client.stop();
});
