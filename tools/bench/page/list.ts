/*
 * Measures whether the cost of scrolling grows with the length of a list. Two lists that differ in
 * their number of rows are scrolled over the same distance from their middle; the results are the
 * ratio of the times and the larger number of live cells. `open` leaves a list filled but
 * inactive, and `scroll` shows it just for its own turn, so neither list draws in the other's
 * time.
 */
import { loadFonts } from '../../../src/app/fonts';
import { game } from '../../../src/engine/Game';
import type { Node } from '../../../src/engine/node/Node';
import { ScrollView } from '../../../src/engine/ui/ScrollView';
import type { View } from '../../../src/engine/view/View';
import { list } from '../../../src/foundation/layout/controls';
import { loadKit } from '../../../src/foundation/layout/kitPictures';
import { framed, text, widget } from '../../../src/foundation/layout/pieces';
import { Thor } from '../../../src/foundation/ui/Thor';
import { ScrollViewE } from '../../../src/foundation/widgets/lists/ScrollViewE';
import { atMost, type Figure, timeEach } from '../figures';
import { finish, openView, passFrame } from './draw';

const height = 640;
const rowHeight = 56;
const gap = 8;
const step = 24;
const frames = 12;

class BenchRow extends Thor {
  setData(name: string, index: number): void {
    this.$ui._name.$Label.string = name;
    this.$ui._place.$Label.string = `${index + 1}`;
  }
}

const row = widget(BenchRow, 600, rowHeight, [
  framed('back', 'ui/row', { left: 0, right: 0, top: 0, bottom: 0 }),
  text('_place', { left: 16, width: 80 }),
  text('_name', { left: 110, width: 400 }),
]);

/** A list of 10,000 rows against one of 100, scrolled at the same pace. */
export default async function scrolling(): Promise<Figure[]> {
  const view = await openView();
  await Promise.all([loadKit(), loadFonts()]);
  const [long, short] = [open(10_000), open(100)];
  const [longTime, shortTime] = timeEach(31, 1, ...[long, short].map((one) => () => scroll(one, view)));
  // 640 / (56 + 8) gives 10 rows, and one more shows when the first and last are cut: 11 fit. With
  // 3 to spare the limit is 14 cells, whatever the number of rows.
  const fitting = Math.ceil(height / (rowHeight + gap)) + 1;
  const cells = Math.max(long.getComponent(ScrollViewE)!.liveCellCount, short.getComponent(ScrollViewE)!.liveCellCount);
  return [
    atMost(120, ' %', 'scrolling 10,000 rows, of scrolling 100', (100 * longTime) / shortTime),
    atMost(fitting + 3, '', `live cells where ${fitting} fit`, cells),
  ];
}

function open(rows: number): Node {
  const node = list(`of ${rows}`, { width: 600, height, cell: row, gap, active: false })();
  game.root.addChild(node);
  node.active = true;
  const names = Array.from({ length: rows }, (_, i) => `row ${i}`);
  node.getComponent(ScrollViewE)!.initScrollview(names, BenchRow.className);
  node.active = false;
  return node;
}

function scroll(node: Node, view: View): void {
  node.active = true;
  const area = node.getComponent(ScrollView)!;
  // Twelve frames move the list by 11 * 24 = 264, about four rows, so even the list of 100 stays
  // far from both ends.
  const begin = area.maxOffset.y / 2;
  for (let frame = 0; frame < frames; frame++) {
    area.scrollToOffset({ y: begin + frame * step });
    passFrame(view);
    // Without this wait the clock could stop before the frame is really drawn.
    finish(view.renderer.gl);
  }
  node.active = false;
}
