/*
 * Checks how bag data from the server turns into the client's own record. One set of small tables
 * serves all tests, and one bag lives through them; before each test a login refills it. The tests
 * then send further deltas through `mergeBagData` and read the outcome from the bag record itself
 * or through `Bag`, `propertyData` and `equipData`. Expected scores follow from the numbers in the
 * tables, so changing a row there changes them too.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { logger } from '../../foundation/tools/logger';
import { type BagDelta, checkPush } from '../../net/protocol';
import { DELETE_MARKER } from '../mergeData';
import { useStores } from '../testStores';

const item = (id: number, bagType: number, color: number, more = {}) => ({ id, bagType, color, ...more });

const app = useStores({
  item: [
    item(2, 0, 1),
    item(1001, 2, 2),
    item(1002, 2, 4),
    item(33401, 3, 3, { useType: 4 }),
    item(5001, 1, 3, { itemType: 2, star: 2 }),
    item(23401, 0, 4, { itemType: 3 }),
  ],
  itemEquip: [{ id: 5001, atk: 100, score: 10 }],
  equip_upgrade_attr: [{ lev: 1, attr_add_per: 1500 }],
  attrConfigBase: [{ name: 'atk', scoreEquip: 2 }],
  hero: [{ id: 23401, race: 3, job: 1, activeSkill: [], passiveSkill: [] }],
  heroGrow: [{ heroID: 23401, atk: 100, atkGrow: 20_000 }],
  heroPromotion: [{ break_lev: 0, atk: 10, atkPro: 10_000 }],
  hero_star: [{ bid: 23401, star: 5, atk: 5, atkPro: 15_000 }],
  attrConfig: [{ scoreType: 1, name: 'atk', scoreCom: 1 }],
  dropGroup: [{ id: 7, drop: [10_000, 71, 5000, 72] }],
  drop: [
    { id: 71, drop: [1, 2, 500] },
    { id: 72, drop: [1, 1001, '3', 1, 1002, 0, 1] },
  ],
});
const { bagData, Bag, propertyData, heroData, pilotData, equipData } = app;

const hero = {
  id: 23401,
  idAlias: 'h1',
  level: 10,
  steps: 0,
  star: 5,
  lock: 0,
  syncLevel: 0,
  syncHeroSteps: 0,
  pilotIdAlias: '',
} as const;
/**
 * `isWear` follows `toHeroIdAlias`, so the two agree. `clientAdjustData` finds the wearer of a
 * changed piece by `toHeroIdAlias`.
 */
const equip = (idAlias: string, toHeroIdAlias = '') => ({
  id: 5001,
  idAlias,
  strong: 0,
  strongExp: 0,
  star: 1,
  randomAttr: [],
  skill: [],
  reloadAttr: [],
  reloadSkill: [],
  lock: 0 as const,
  isWear: toHeroIdAlias ? (1 as const) : (0 as const),
  toHeroIdAlias,
});

/**
 * Built anew for each call, because `parseProtobufList` changes the delta in place: it adds the
 * maps and deletes the lists.
 */
const login = (): BagDelta => ({
  heroList: [
    {
      ...hero,
      wearEquipList: [{ idAlias: 'e1', pos: 1, id: 5001 }],
      reformList: [{ reformType: 2, groupId: 7, more: 1 } as { reformType: number }],
    },
  ],
  equipList: [equip('e1', 'h1'), equip('e2')],
  pilotList: [{ id: 9, idAlias: 'js_9', star: 0 }],
  propList: [
    { id: 2, num: 500 },
    { id: 1001, num: 3 },
  ],
  heroBagNum: 100,
});

// `expectLogin` has to come first. Without it the login would merge into what the previous test
// left, and records missing from the new lists would stay.
beforeEach(() => {
  bagData.expectLogin();
  bagData.mergeBagData(login());
});

test('login lists become maps', () => {
  const bag = bagData.getBagData();
  expect(bag.propMap['2']).toEqual({ id: 2, num: 500, idAlias: '2' });
  // The server's star 0 becomes 1, and the missing level becomes 0.
  expect(bag.pilotMap.js_9).toMatchObject({ star: 1, level: 0 });
  expect(Object.keys(pilotData.getLastMap())).toEqual(['js_9']);
  expect(bag.heroMap.h1).toMatchObject({
    wearEquipMap: { e1: { pos: 1 } },
    wearChipMap: {},
    reformMap: { 2: { reformType: 2, groupId: 7 } },
  });
  // `heroFromList` picks `reformType` and `groupId`, so further fields of a reform don't reach the
  // bag.
  expect(bag.heroMap.h1.reformMap['2']).not.toHaveProperty('more');
  expect(bag.equipMap.e1.attr).toEqual([{ id: 'atk', value: 100 }]);
  // Login data gets its attributes computed but no combat; that follows when a change names the
  // piece.
  expect(bag.equipMap.e1.combat).toBeUndefined();
});

test('a change merges, deletes and computes what it touched', () => {
  heroData.upateAllHeroAttr();
  expect(bagData.getBagData().heroMap.h1.attr?.atk).toBe(245);
  // The change for e1 names just `strong`, so its other fields must survive the merge. The marker
  // takes e2 out of the map.
  bagData.mergeBagData({ propMap: { 2: { num: 480 } }, equipMap: { e1: { strong: 1 }, e2: DELETE_MARKER } }, true);
  expect(bagData.getBagData().propMap['2']).toEqual({ id: 2, num: 480, idAlias: '2' });
  expect(equipData.getDataByIdAlias('e2')).toBeNull();
  // Atk 100 raised by 1500 ten-thousandths is 115; times `scoreEquip` 2, plus the row's score 10,
  // makes 240.
  expect(equipData.getDataByIdAlias('e1')).toMatchObject({ combat: 240 });
  // The change doesn't name h1. It is reached through the `toHeroIdAlias` of e1, and its value
  // rises by the same 15, from 245 to 260.
  expect(bagData.getBagData().heroMap.h1).toMatchObject({ combat: 260 });
});

test('the next login begins a new bag in the same record', () => {
  const bag = bagData.getBagData();
  bagData.expectLogin();
  bagData.mergeBagData({ propList: [{ id: 2, num: 7 }] });
  // The first merge used up the login flag, so this second part of the login adds to the new bag
  // and doesn't empty it again.
  bagData.mergeBagData({ heroBagNum: 50 });
  expect(bagData.getBagData()).toBe(bag);
  expect(bag).toMatchObject({ heroMap: {}, equipMap: {}, propMap: { 2: { num: 7 } }, heroBagNum: 50 });
  // `toMatchObject` lets further keys pass, so the key list is what proves that item 1001 is gone.
  expect(Object.keys(bag.propMap)).toEqual(['2']);
});

test('data that fits no table harms nothing and is told once', () => {
  const warn = vi.spyOn(logger, 'warn').mockImplementation(() => {});
  // The second round sends the same faults again, and none of them may be reported twice. Among
  // them are the count -5, the missing count of 1002, and h3, which has no id because no login
  // brought it.
  for (let i = 0; i < 2; i++) {
    bagData.mergeBagData(
      {
        propMap: { 77777: { id: 77777, num: 4 }, 1001: { num: -5 }, 1002: {} },
        heroMap: { h2: { ...hero, idAlias: 'h2', id: 99999 }, h3: { level: 4 } },
      },
      true,
    );
    // A bad count is set to 0 and its record stays in `propMap`, but the list leaves it out.
    expect(Bag.GetItemListByBagType(2)).toEqual([]);
    expect([Bag.getPropertyCount(1001), Bag.getPropertyCount(1002), Bag.getItemCount(77777)]).toEqual([0, 0, 4]);
    expect(Bag.GetNameById(77777)).toBe('ui_unknown');
  }
  expect(bagData.getBagData().heroMap.h2.combat).toBeGreaterThanOrEqual(0);
  expect(bagData.getBagData().heroMap).not.toHaveProperty('h3');
  const faults = warn.mock.calls.map(([fault]) => fault);
  expect(new Set(faults).size).toBe(faults.length);
  expect(faults).toHaveLength(5);
  warn.mockRestore();
});

test('a count that is none refuses neither the login nor the change around it', () => {
  const counts = [undefined, null, 'many'];
  const props = counts.map((num, index) => ({ id: 1003 + index, num }));
  const asChange = Object.fromEntries(props.map((prop) => [prop.id, prop]));
  expect(checkPush('on_login_other_data', { bagData: { propList: props } })).toBeUndefined();
  expect(checkPush('on_bag_change', { propMap: asChange })).toBeUndefined();
  const warn = vi.spyOn(logger, 'warn').mockImplementation(() => {});
  bagData.mergeBagData({ propMap: asChange } as BagDelta, true);
  // `adjustProp` looks at the type before the size: `null >= 0` is true in JavaScript, so a
  // comparison alone would let null through.
  expect(props.map(({ id }) => Bag.getPropertyCount(id))).toEqual([0, 0, 0]);
  warn.mockRestore();
});

test('items are counted by kind, and a drop group lists all it can give', () => {
  expect([
    Bag.getItemCount(5001),
    Bag.getItemCount(5001, 'e1'),
    Bag.getItemCount(23401),
    Bag.getItemCount('2'),
  ]).toEqual([2, 1, 1, 500]);
  // Group 7 names drops 71 and 72. In 72 the first three values give item 1001 with the text '3'
  // read as a number, the next three have count 0, and the last 1 is an incomplete choice; the
  // latter two are left out.
  const rewards = Bag.getRewardsByDropGroupId(7);
  expect(rewards).toEqual([
    { id: 2, num: 500 },
    { id: 1001, num: 3 },
  ]);
  expect(Bag.getRewardsByDropGroupId(7)[0]).not.toBe(rewards[0]);
});

test('the bag lists the best first; what it hands out is a copy', () => {
  bagData.mergeBagData({ propMap: { 1002: { id: 1002, num: 1 } } }, true);
  const list = Bag.GetItemListByBagType(2);
  // Sorts the list in place, so the result is read from `list` itself. Item 1002 has color 4 and
  // goes before 1001 with color 2.
  Bag.SortItemList(list);
  expect(list.map(({ id }) => id)).toEqual([1002, 1001]);
  list[0].num = 99;
  propertyData.getDataByIdAlias('1001')!.num = 99;
  expect([Bag.getPropertyCount(1002), Bag.getPropertyCount(1001)]).toEqual([1, 3]);
});

test('a piece that was locked and unlocked keeps its place in the bag', () => {
  const order = () => Bag.SortItemList(Bag.GetItemListByBagType(1)).map(({ idAlias }) => idAlias);
  const before = order();
  // Each push also stores a combat value in this piece, which login data doesn't do. That must not
  // move it past the other piece of the same id.
  for (const lock of [1, 0] as const) bagData.mergeBagData({ equipMap: { [before[1]]: { lock } } }, true);
  expect(order()).toEqual(before);
});

test('"sub" stores a record whole', () => {
  // The bag holds 3 here. Taking 2 away would leave 1, but the record replaces the old one, so 2
  // remain.
  propertyData.updateData({ id: 1001, num: 2, idAlias: '1001', method: 'sub' });
  expect(Bag.getPropertyCount(1001)).toBe(2);
});
