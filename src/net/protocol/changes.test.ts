/*
 * Checks that pushed changes of user and bag data may carry the delete mark at nested depths and
 * are still refused when a value has the wrong type.
 */
import { expect, test } from 'vitest';
import { DELETE_MARKER as gone } from '../../data/mergeData';
import { checkPush } from '../protocol';

test.each([
  ['on_user_change', { nickname: gone, payData: { '102-0': gone, '103-0': { exchangeArr: gone } } }],
  ['on_user_change', { threadData: gone, commonCountData: { vipReceiveList: gone }, cardData: gone }],
  ['on_bag_change', { heroMap: { a: gone, b: { pilotIdAlias: gone, wearEquipMap: { c: gone, d: { pos: 2 } } } } }],
  ['on_bag_change', { equipMap: { a: { randomAttr: gone } } }],
])('in %s the mark of what is gone may stand at every depth', (name, body) => {
  // `checkPush` answers undefined for a body that it accepts.
  expect(checkPush(name, body)).toBeUndefined();
});

test.each([
  ['on_user_change', { payData: { '102-0': { exchangeArr: 'all' } } }],
  ['on_bag_change', { heroMap: { b: { wearEquipMap: { d: { pos: 'head' } } } } }],
])('a change in %s is still held to its types', (name, body) => {
  // A refusal is any truthy answer, so its wording may change freely.
  expect(checkPush(name, body)).toBeTruthy();
});
