/*
 * Tests getItems.show against table data and a mocked loadPrefab, whose callbacks each test runs
 * by hand in place of real loading. The queue of popups is static and outlives a test, so whatever
 * a test opens it must also destroy, or the next rewards would only wait in line.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { useStores } from '../../../data/testStores';
import { getItems } from './getItems';

/**
 * What each pilot costs: two copies of 7001 and one of 7002, both known, become 3 x 30 = 90 of
 * item 9.
 */
const fragments = [{ id: 9, num: 30 }];
const loader = { loadPrefab: vi.fn() };
const { pilotData, bagData } = useStores(
  {
    item: [{ id: 2 }, { id: 5 }, { id: 9 }, ...[7001, 7002, 7003].map((id) => ({ id, itemType: 7 }))],
    pilot: [7001, 7002, 7003].map((id) => ({ id, unlock_cost: fragments })),
  },
  { Loader: () => loader as never, AudioMgr: () => ({ playSound: () => {} }) as never },
);

beforeEach(() => {
  // All three are owned, but 7003 is missing from the last map and so counts as new. Showing
  // rewards updates that map, hence the reset before each test.
  bagData.getBagData().pilotMap = { js_7001: {}, js_7002: {}, js_7003: {} } as never;
  pilotData.setLastMap({ js_7001: {}, js_7002: {} } as never);
  loader.loadPrefab.mockClear();
});

/** What the popup is given. */
function shown(options: Parameters<typeof getItems.show>[0]) {
  const popup = { setData: vi.fn() };
  const node = { getComponent: () => popup, once: vi.fn() };
  getItems.show(options);
  loader.loadPrefab.mock.lastCall?.[2](node);
  // Runs the handler for the node's destruction, which takes this entry off the queue.
  node.once.mock.lastCall?.[1]();
  return popup.setData.mock.lastCall?.[0];
}

const list = (...pairs: [number, number][]) => pairs.map(([id, num]) => ({ id, num }));

test.each([
  ['the same item once, in its first place', list([2, 100], [5, 1], [2, 50]), false, list([2, 150], [5, 1])],
  ['apart when asked', list([2, 100], [5, 1], [2, 50]), true, list([2, 100], [5, 1], [2, 50])],
  ['one more for an entry without a count', [...list([2, 1], [5, 4]), { id: 5 } as never], false, list([2, 1], [5, 5])],
  ['known pilots as their value, behind the rest', list([7001, 2], [7002, 1], [5, 1]), false, list([5, 1], [9, 90])],
  ['a new pilot as they are', list([7003, 1], [5, 1]), false, list([7003, 1], [5, 1])],
  ['a new pilot once, and further copies as their value', list([7003, 2], [7003, 1]), false, list([7003, 1], [9, 60])],
  ['a pilot without a count as they are', [{ id: 7001 }], false, [{ id: 7001 }]],
])('shows %s', (_, getItemList, isNoMerge, expected) => {
  const before = structuredClone(getItemList);
  expect(shown({ getItemList, isNoMerge })).toEqual(expected);
  // Neither the caller's list nor the cost in the table may change when counts are added up, since
  // both are shared.
  expect([getItemList, fragments]).toEqual([before, [{ id: 9, num: 30 }]]);
});

test('a pilot gained now is known the next time', () => {
  expect(shown({ getItemList: list([7003, 1]) })).toEqual(list([7003, 1]));
  expect(shown({ getItemList: list([7003, 1]) })).toEqual(fragments);
});

test('nothing received, nothing shown', () => {
  for (const options of [null, {}, { getItemList: [] }]) getItems.show(options);
  expect(loader.loadPrefab).not.toHaveBeenCalled();
});

test('later rewards wait for what is on show, but not under a full screen; one whose code fails to come isn’t lost', () => {
  vi.useFakeTimers();
  const titles: unknown[] = [];
  const open = () => {
    // A real getItems, so that covering it reaches the queue; only setData is replaced, to record
    // the titles.
    const popup = Object.assign(new getItems(), { setData: (_: unknown, title: unknown) => titles.push(title) });
    const node = { getComponent: () => popup, once: vi.fn() };
    loader.loadPrefab.mock.lastCall?.[2](node);
    return { popup, destroy: node.once.mock.lastCall?.[1] };
  };
  // An empty title is passed on as undefined, so that the default of setData applies.
  for (const i18nTitleString of ['', 'second', 'third']) getItems.show({ getItemList: list([2, 1]), i18nTitleString });
  const first = open();
  expect([titles, loader.loadPrefab.mock.calls.length]).toEqual([[undefined], 1]);
  // Covering the first moves the queue on; the second then fails to load and is asked for again
  // within the 3 seconds, which makes three calls in all.
  first.popup.onOpacityByFullScreen(0);
  loader.loadPrefab.mock.lastCall?.[3]();
  vi.advanceTimersByTime(3000);
  const second = open();
  // The first has given way already, so its destruction must not push the second off the queue.
  first.destroy();
  expect([titles, loader.loadPrefab.mock.calls.length]).toEqual([[undefined, 'second'], 3]);
  second.destroy();
  open().destroy();
  expect(titles).toEqual([undefined, 'second', 'third']);
  vi.useRealTimers();
});
