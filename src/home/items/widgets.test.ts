import { beforeEach, expect, test, vi } from 'vitest';
import { useStores } from '../../data/testStores';
import { game } from '../../engine/Game';
import { Node } from '../../engine/node/Node';
import { Touch } from '../../engine/touch/TouchEvent';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { type Piece, placed } from '../../foundation/layout/pieces';
import headPrefab from './heads/headPrefab';
import { itemInfoPrefab } from './info/itemInfoPrefab';
import propertyRow from './info/property_item';
import type { ItemIconOptions } from './itemFace';
import itemIcon from './itemIconPrefab';
import counter from './itemNum';
import stars from './starsPrefab';

/**
 * Keyed by the sprite itself, so a later load into the same sprite replaces the earlier path.
 */
const pictures = new Map<unknown, string>();
const loader = {
  loadSpriteFrame: (path: string, sprite: unknown) => void pictures.set(sprite, path),
  loadPrefab: vi.fn(),
};
/**
 * Two items are enough here: 2 is counted in the bag and drawn small, 3001 is tapped.
 */
const { bagData } = useStores(
  {
    item: [
      { id: 2, img: 'coin_4', color: 4 },
      { id: 3001, img: 'crate_4', color: 4, useType: 1, itemType: 5 },
    ],
  },
  { Loader: () => loader as never },
);

const root = new Node('root');
game.root.addChild(root);
// The root outlives the tests, so its children and the calls counted so far are cleared before
// each one.
beforeEach(() => {
  root.destroyAllChildren();
  loader.loadPrefab.mockClear();
});

function show(piece: Piece): Node {
  const node = piece();
  root.addChild(node);
  return node;
}

const textOf = (node: Node, name: string) => node.find(name)!.$Label.string;
/**
 * Takes the word after the last underscore of the path: `img_xingxing_da` gives `da`. Hidden slots
 * are left out before their pictures are read.
 */
const shownStars = (node: Node) =>
  [1, 2, 3, 4, 5]
    .map((slot) => node.find(`_star${slot}`)!)
    .filter(({ active }) => active)
    .map(({ $Sprite }) => pictures.get($Sprite)?.split('_').at(-1));

// The borders count: 10 is still medium with 10 - 5 = 5 stars, 11 is large with 11 - 10 = 1, and
// 18 would leave 8 but is cut to the five slots.
test.each([
  [0, []],
  [3, ['xiao', 'xiao', 'xiao']],
  [10, ['zhong', 'zhong', 'zhong', 'zhong', 'zhong']],
  [11, ['da']],
  [18, ['da', 'da', 'da', 'da', 'da']],
])('%i stars', (star, expected) => {
  const node = show(stars);
  // The number is kept even if the widget hasn't started yet; `start` then draws it.
  node.$starsPrefab.setStar(star);
  game.tick(0.02);
  expect(shownStars(node)).toEqual(expected);
});

test('a counter follows the bag and leaves decimals out', () => {
  const node = show(counter);
  node.$itemNum.setData({ id: '2', num: 0 });
  game.tick(0.02);
  expect(textOf(node, '_labNum')).toBe('0');
  bagData.mergeBagData({ propMap: { 2: { id: 2, num: 123_456_789 } } }, true);
  // The bag already holds the new count, but news about item 3 must not redraw the counter of item
  // 2.
  Event.emit(EventKeyEnum.change_bag_propertyList, ['3']);
  expect(textOf(node, '_labNum')).toBe('0');
  Event.emit(EventKeyEnum.change_bag_propertyList, ['2']);
  expect(textOf(node, '_labNum')).toBe('123M');
});

test('an attribute tells how much it changes', () => {
  const node = show(propertyRow);
  const row = node.$property_item;
  // Index 1 picks the second attribute, and -300 reads as -3.0%, so changes of a rate come in
  // hundredths of a percent.
  row.setData({ atk: '120', crit_rate: '5.0%' }, 1, 0, -300);
  row.updateUI();
  const change = node.find('_labDiff')!;
  expect([textOf(node, '_labNum'), change.$Label.string, change.$Label.color]).toEqual(['5.0%', '[-3.0%]', '#FF0000']);
  // The same row is used again without a change, so what the first call showed has to be hidden.
  row.setData({ atk: '120' }, 0);
  row.updateUI();
  expect([change.active, node.find('_arrow')!.active]).toEqual([false, false]);
});

test('an icon keeps its tap to itself, unless told to share it', () => {
  const node = show(itemIcon);
  const icon = node.$itemIconPrefab;
  const info = vi.spyOn(itemInfoPrefab, 'show').mockImplementation(() => {});
  const behind = vi.fn();
  root.on(Touch.end, behind);
  const tapWith = (options: ItemIconOptions) => {
    icon.setData({ id: 3001, num: 0, ...options });
    game.tick(0.02);
    game.touch.tap(node);
    // Both counts add up over the taps, so each expectation below differs from the one before by
    // what a single tap did.
    return [info.mock.calls.length, behind.mock.calls.length];
  };
  expect(tapWith({})).toEqual([0, 1]);
  expect(tapWith({ isClickShowInfo: true })).toEqual([1, 1]);
  expect(tapWith({ isClickShowInfo: true, isAllowPreventSwallow: true })).toEqual([2, 2]);
  // A count of 0 that was given is shown, while `setItemId` alone hides the number.
  expect([node.find('_labNum')!.active, textOf(node, '_labNum')]).toEqual([true, '0']);
  icon.setItemId(3001);
  expect(node.find('_labNum')!.active).toBe(false);
});

test('an icon fills the smaller node that it is put into', () => {
  const small = new Node('small');
  small.setSize(60, 60);
  root.addChild(small);
  // Made by hand instead of with `show`, because its parent must be the small node and not the
  // root.
  const node = itemIcon();
  small.addChild(node);
  expect([node.width, node.getChildByName('face')!.scale]).toEqual([60, 0.6]);
});

test('what small icons and heads tell is as large as other texts', () => {
  const size = { width: 50, height: 50 };
  const icon = show(placed('icon', itemIcon, size));
  icon.$itemIconPrefab.setData({ id: 2, num: 9999 });
  const head = show(placed('head', headPrefab, size));
  head.$headPrefab.setData({ level: 100, showLevel: true });
  game.tick(0.02);
  // At 50 wide these widgets are drawn at half size, so a text has to be laid out at 32 to look
  // like 16.
  const drawn = (node: Node) => node.$Label.layout.size / 2;
  expect([icon.find('_labNum')!, head.find('_labLevel')!].map(drawn)).toEqual([16, 16]);
});
