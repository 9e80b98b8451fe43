/*
 * Checks that purchases kept by `shopHelper` stop counting on a new day.
 */
import { expect, test } from 'vitest';
import { startTestClient } from '../app/startTestClient';
import { shopHelper } from './shopHelper';

test('what was bought yesterday doesn’t keep a shop sold out today', async () => {
  const client = await startTestClient();
  const purchase = { shopId: 1, goodsId: 1 };
  // Without a list `getLevelBuyLimit` gives -1, so the shop is asked for before anything is
  // bought.
  await new Promise<void>((resolve) => shopHelper.getshoplist(purchase.shopId, resolve));
  await new Promise<void>((resolve) => shopHelper.buyshop({ ...purchase, num: 1 }, resolve));
  const left = () => shopHelper.getLevelBuyLimit(purchase.shopId, purchase.goodsId);
  await client.pass(() => left() === 0);
  // Kept to compare by identity: the new day needs another object, or `undefined`.
  const yesterday = shopHelper.getShopInfo(purchase.shopId);
  await client.passTime(24);
  await client.pass(() => left() === 1);
  // The client asks anew by itself: the answer may be here already.
  expect(shopHelper.getShopInfo(purchase.shopId)).not.toBe(yesterday);
  await client.stop();
});
