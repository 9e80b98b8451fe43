/*
 * Checks tabs, shaking, turning, lists and countdowns on real node trees under `game.root`. A test
 * hangs its nodes there, which brings their components to life, then moves time on with `game.run`
 * and reads positions, sizes or recorded calls. Most list tests hand in a callback that takes a
 * used cell from `dequeueCell` or, when there is none, makes one with `newCell`. The loader in
 * `AppMain` loads nothing, and the root is emptied after each test, so none meets the nodes of
 * another.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { game } from '../../engine/Game';
import { Component } from '../../engine/node/Component';
import { Node } from '../../engine/node/Node';
import { ScrollView } from '../../engine/ui/ScrollView';
import { AppMain } from '../AppMain';
import { list } from '../layout/controls';
import { box, has, row, widget } from '../layout/pieces';
import { DataThor } from '../ui/DataThor';
import { Thor } from '../ui/Thor';
import { countdown } from './Countdown';
import { comTab } from './comTab';
import createTab from './comTab1';
import { CellAction, ScrollViewE } from './lists/ScrollViewE';
import { ShakeNode } from './ShakeNode';
import { rotation3DNode } from './space/rotation3DNode';

// Pictures are not what these tests are about.
beforeEach(() => AppMain.use({ Loader: () => ({ loadSpriteFrame() {} }) as never }));
afterEach(() => game.root.destroyAllChildren());

test('of the tabs on one bar a single one is lit, and a tap on a lit one says nothing', () => {
  const bar = row('bar', { width: 600 })();
  game.root.addChild(bar);
  const chosen: number[] = [];
  const tabs = [0, 1, 2].map((id) => {
    const node = createTab();
    bar.addChild(node);
    node.getComponent(comTab)!.setData({ i18nString: '', isChecked: id === 0, cbClick: () => chosen.push(id) });
    return node;
  });
  // Tab 0 starts lit through `isChecked` without a call. The first tap on 1 reports, the second
  // finds it lit and stays silent, the tap on 2 reports again.
  for (const id of [1, 1, 2]) game.touch.tap(tabs[id]);
  expect(chosen).toEqual([1, 2]);
  expect(tabs.map((node) => node.getChildByName('on')!.active)).toEqual([false, false, true]);
});

test('a shaken node comes to rest where it stood, also when a second shake cuts the first', () => {
  const node = new Node();
  node.setPosition(5, 7);
  const shake = node.addComponent(ShakeNode);
  game.root.addChild(node);
  shake.shake(1);
  game.run(0.12);
  expect([node.x, node.y]).not.toEqual([5, 7]);
  // The node is away from (5, 7) at this moment, as the check above makes sure. Had the second
  // shake taken the place it starts from as its rest, the node would end up beside its old one.
  shake.shake(0.2);
  game.run(0.5);
  expect([node.x, node.y]).toEqual([5, 7]);
});

test('a node in space swings by itself only when told to', () => {
  const [still, swinging] = [false, true].map((bAutoRotation) => {
    const node = new Node();
    node.angleY = 10;
    // `onLoad` reads `bAutoRotation` once, so it has to be set before the node joins the root.
    has(rotation3DNode, { bAutoRotation })(node);
    game.root.addChild(node);
    return node;
  });
  // One crossing from -45 to 45 takes 10 seconds, so the swinging node is at its turning point
  // now, and rounding takes up what a frame leaves over.
  game.run(10);
  expect([still.angleY, Math.round(swinging.angleY)]).toEqual([10, 45]);
});

test('a screen may fill its list and choose what shows before the list is loaded', () => {
  const shown = new Map<Node, number>();
  class Screen extends Component {
    override onLoad(): void {
      const cells = this.node.getComponentsInChildren(ScrollViewE)[0];
      const cell = (index: number) => {
        const node = cells.dequeueCell() ?? cells.newCell()!;
        shown.set(node, index);
        return node;
      };
      cells.setScrollview(() => 50, null, cell, this);
      cells.scrollToIndex(20);
    }
  }
  const piece = list('list', { width: 100, height: 120, gap: 0, cell: box('row', { width: 100, height: 40 }) });
  const screen = box('screen', { with: has(Screen) }, [piece])();
  game.root.addChild(screen);
  const live = screen.find('content')!.children.filter((node) => node.active);
  // Entry 20 begins at 20 × 40 = 800 of 2000, far enough from the end to stand at the top edge, so
  // no live cell may hold a smaller index.
  expect(Math.min(...live.map((node) => shown.get(node)!))).toBe(20);
});

test('an entry with a length of its own makes its cell longer, and no other', () => {
  const piece = list('list', { width: 100, height: 600, gap: 0, cell: box('row', { width: 100, height: 40 }) });
  const node = piece();
  game.root.addChild(node);
  const cells = node.$ScrollViewE;
  const cell = () => cells.dequeueCell() ?? cells.newCell();
  const lengths = () => cells.content.children.filter(({ active }) => active).map(({ height }) => height);
  let open = 1;
  cells.setScrollview(
    () => 3,
    (index) => (index === open ? 344 : 40),
    cell,
    null,
  );
  expect(lengths()).toEqual([40, 344, 40]);
  open = 2;
  // Entry 1 has to fall back to 40 as well: a length kept from the first drawing would leave two
  // long cells.
  cells.refresh();
  expect(lengths()).toEqual([40, 40, 344]);
});

test('a cell that has grown beyond the edge comes whole into view, however often its list is drawn on the way', () => {
  const node = list('list', { width: 100, height: 100, gap: 0, cell: box('row', { width: 100, height: 40 }) })();
  game.root.addChild(node);
  const cells = node.$ScrollViewE;
  const sizeOf = (index: number) => (index === 4 ? 90 : 40);
  cells.setScrollview(
    () => 5,
    sizeOf,
    () => cells.dequeueCell() ?? cells.newCell(),
    null,
  );
  const seen = () => node.getComponent(ScrollView)!.offset.y;
  cells.showWhole(4);
  game.run(0.05);
  // Drawn again 0.05 seconds into the movement, which must neither stop it nor change where it
  // ends.
  cells.refresh();
  game.run(0.5);
  // Four cells of 40 and one of 90 make 250, so with 100 in view the last cell is whole at an
  // offset of 150.
  expect(seen()).toBe(150);
  cells.showWhole(4);
  // An entry that isn't there, as `findIndex` tells it.
  cells.showWhole(-1);
  game.run(0.5);
  expect(seen()).toBe(0);
});

test('cells that stretch share the width of their list, also when it changes', () => {
  const cell = box('row', { width: 40, height: 40 });
  // Two columns share 210 less one gap of 10, so each is 100 wide and their middles lie at 50 and
  // 160. At 410 each is 200 wide, with middles at 100 and 310.
  const place = { width: 210, height: 120, gap: 10, columns: 2, stretch: true, cell };
  const piece = list('list', place)();
  game.root.addChild(piece);
  const cells = piece.$ScrollViewE;
  cells.setScrollview(
    () => 2,
    null,
    () => cells.dequeueCell() ?? cells.newCell(),
    null,
  );
  const rows = () =>
    cells.content.children.filter((node) => node.active).map((node) => [node.x, node.find('row')!.width]);
  expect(rows()).toEqual([
    [50, 100],
    [160, 100],
  ]);
  piece.width = 410;
  expect(rows()).toEqual([
    [100, 200],
    [310, 200],
  ]);
});

test('cells fade in when their list is built, and stay when it is only drawn again', () => {
  const piece = list('list', { width: 100, height: 120, cell: box('row', { width: 100, height: 40 }) })();
  game.root.addChild(piece);
  const cells = piece.$ScrollViewE;
  cells.actionType = CellAction.fade;
  const cell = () => cells.dequeueCell() ?? cells.newCell();
  cells.setScrollview(() => 1, null, cell, null);
  expect(cells.content.children[0].opacity).toBe(0);
  game.run(1);
  // A second fade would put the opacity back to 0 at once, as the first one did.
  cells.refreshScrollview();
  expect(cells.content.children[0].opacity).toBe(255);
});

test('kinds of cells stay apart, and only those that show hang in the list', () => {
  const [title, unit] = ['title', 'unit'].map((name) => box(name, { width: 100, height: 40 }));
  const piece = list('list', { width: 100, height: 120, gap: 0, cell: unit })();
  game.root.addChild(piece);
  const cells = piece.$ScrollViewE;
  let titles = [0, 3];
  cells.setScrollview(
    () => 9,
    null,
    (index) => {
      const type = titles.includes(index) ? title : unit;
      return cells.dequeueCell(type) ?? cells.newCell(type);
    },
    null,
  );
  // Children may hang in another order than they show, so they are sorted by height, the topmost
  // first. Inactive ones are not filtered out: a cell put aside must have left the list.
  const shown = () => [...cells.content.children].sort((a, b) => b.y - a.y).map((cell) => cell.children[0].name);
  expect(shown()).toEqual(['title', 'unit', 'unit', 'title']);
  titles = [1];
  cells.refresh();
  expect(shown()).toEqual(['unit', 'title', 'unit', 'unit']);
  cells.scrollToIndex(6);
  expect(shown()).toEqual(['unit', 'unit', 'unit']);
});

test('every row gets its entry, its place, the list and what they all share, also 0 and empty ones', () => {
  const got: unknown[][] = [];
  class shopRow extends DataThor<unknown> {
    override setData(...data: [unknown, ...unknown[]]): void {
      got.push(data);
      super.setData(data[0]);
    }
    protected override show(entry: unknown): void {
      got.push(['drawn', entry]);
    }
  }
  const piece = list('list', { width: 100, height: 120, cell: widget(shopRow, 100, 40, []) })();
  game.root.addChild(piece);
  const cells = piece.$ScrollViewE;
  const entries = [0, ''];
  cells.setScrollviewDatas(entries, { isFree: true });
  cells.initScrollview(entries, 'shopRow');
  game.run(0.1);
  // Both rows have their data before the first is drawn, and each gets it once although the list
  // is handed its entries twice.
  expect(got).toEqual([
    [0, 0, entries, { isFree: true }],
    ['', 1, entries, { isFree: true }],
    ['drawn', 0],
    ['drawn', ''],
  ]);
});

test('when the time of a row has come, the screen around it gives it what holds now', () => {
  const end = Date.now() + 2000;
  const now = vi.spyOn(Date, 'now');
  AppMain.use({ userData: () => ({ getServerTime: () => Date.now() }) as never });
  const shown: boolean[] = [];
  class Row extends DataThor<{ isReady: boolean }> {
    protected override show({ isReady }: { isReady: boolean }): void {
      shown.push(isReady);
      this.$ui._time.$Countdown.until(end);
    }
  }
  class Screen extends Thor {
    override start(): void {
      this.updateUI();
    }
    updateUI(): void {
      // The row holds a plain boolean that doesn't age, so it turns true only when the screen runs
      // this again.
      this.node.getComponentsInChildren(Row)[0].setData({ isReady: Date.now() >= end });
    }
  }
  const screen = box('screen', { with: has(Screen) }, [widget(Row, 200, 40, [countdown('_time')])])();
  game.root.addChild(screen);
  game.run(0.1);
  expect(shown.at(-1)).toBe(false);
  now.mockReturnValue(end);
  game.run(2);
  // Put back before the check, since a failing `expect` would skip it and leave the clock standing
  // for later tests.
  now.mockRestore();
  expect(shown.at(-1)).toBe(true);
});
