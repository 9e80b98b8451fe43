import { Component, type ComponentClass } from '../../../engine/node/Component';
import { Node, NodeEvent } from '../../../engine/node/Node';
import { tween } from '../../../engine/time/Tween';
import { ScrollEvent, ScrollView } from '../../../engine/ui/ScrollView';
import { logger } from '../../tools/logger';
import type { Thor } from '../../ui/Thor';

/** A row component as the list calls it. */
interface Row extends Thor {
  setData(entry: unknown, index: number, all: unknown[], extra?: unknown): void;
  updateUI?(): void;
}

type CellPiece = () => Node;
type SizeOf = (index: number, list: ScrollViewE) => number;

interface Source {
  count: () => number;
  size?: SizeOf;
  cell: (index: number) => Node | null | undefined;
}

/** How cells enter when the list is built: not at all, by fading in, or by growing in. Each a beat after the last. */
export const CellAction = { none: 0, fade: 1, grow: 2 } as const;
const beat = 0.03;

/**
 * A list of any length with no more live cells than fit: a cell that leaves the view is used again for one that enters.
 *
 * Data form: `initScrollview(list, rowComponent)`; each row gets `setData(entry, index, list, extra)`.
 * Where a row wants more than that: `fill(entries, RowClass, (row, entry) => …)`.
 * Callback form: `setScrollview(count, size, cell, target)`; `cell` takes a node by `dequeueCell`, or makes one by
 * `newCell`, and fills it. A list may mix several kinds of cells: each kind is told by the piece it is made of, and both
 * calls take that piece.
 */
export class ScrollViewE extends Component {
  /** Space between cells across and along the scroll direction. */
  intervalAdd = 8;
  interval = 8;
  cellScale = 1;
  actionType: number = CellAction.none;
  /** Cells in a row of a grid. */
  itemCellCount = 1;
  /** That is as many as there is room for. */
  isFitted = false;
  /** Cells of a row share the whole width of the list (in a horizontal one, its height) instead of keeping their own. */
  stretch = false;
  /** Builds what a cell holds. */
  itemPrefab: CellPiece | null = null;

  private scroll!: ScrollView;
  private source: Source | null = null;
  private datas: unknown[] = [];
  private extra: unknown;
  private readonly live = new Map<number, Node>();
  /** Cells that left the view, by what they are made of. */
  private readonly spare = new Map<CellPiece | null, Node[]>();
  private readonly madeOf = new WeakMap<Node, CellPiece>();
  /** Where each line begins, and where the last one ends. */
  private lines: number[] = [0];
  private cellSize: { width: number; height: number } | null = null;
  private entering = false;
  /** What a screen asked to see before the list was loaded: the screen's onLoad comes before that of its lists. */
  private firstIndex = 0;

  override onLoad(): void {
    this.scroll = this.getComponent(ScrollView)!;
    this.node.on(ScrollEvent.scrolling, this.showVisible, this);
    this.node.on(NodeEvent.sizeChanged, this.onSizeChange, this);
    this.refresh();
    if (this.firstIndex) this.scrollToIndex(this.firstIndex);
  }

  override onDestroy(): void {
    for (const cell of this.spares()) cell.destroy();
  }

  get content(): Node {
    return this.node.getChildByName('content')!;
  }

  // ---- data form

  initScrollview(list: unknown[], row: string, size?: SizeOf): void {
    this.datas = list ?? [];
    this.source = {
      count: () => this.datas.length,
      size,
      cell: (index) => {
        const cell = this.dequeueCell() ?? this.newCell();
        const component = cell?.getComponentsInChildren<Row>(row)[0];
        if (component) component.setData(this.datas[index], index, this.datas, this.extra);
        else logger.error(`the cells of the list ${this.node.name} hold no ${row}`);
        return cell;
      },
    };
    this.refresh();
  }

  /** What all rows need besides their own entry is the `extra`. */
  setScrollviewDatas(list: unknown[], extra?: unknown): void {
    this.datas = list ?? [];
    this.extra = extra;
  }

  getScrollviewDatas(): unknown[] {
    return this.datas;
  }

  fill<Entry, RowComponent extends Component>(
    entries: Entry[],
    type: ComponentClass<RowComponent> | string,
    show: (row: RowComponent, entry: Entry, index: number) => void,
  ): void {
    const cellAt = (index: number) => {
      const cell = this.dequeueCell() ?? this.newCell();
      if (cell) show(cell.getComponentsInChildren(type)[0], entries[index], index);
      return cell;
    };
    this.setScrollview(() => entries.length, null, cellAt, this);
  }

  // ---- callback form

  setScrollview<Target>(
    count: (this: Target, list: ScrollViewE) => number,
    size: ((this: Target, index: number, list: ScrollViewE) => number) | null | undefined,
    cell: (this: Target, index: number, list: ScrollViewE) => Node | null | undefined,
    target: Target,
  ): void {
    this.source = {
      count: () => count.call(target, this),
      size: size ? (index) => size.call(target, index, this) : undefined,
      cell: (index) => cell.call(target, index, this),
    };
    this.refresh();
  }

  getItemPrefab(): CellPiece | null {
    return this.itemPrefab;
  }

  /** A cell that left the view, to be filled again. */
  dequeueCell(type = this.itemPrefab): Node | null {
    return this.spare.get(type)?.pop() ?? null;
  }

  newCell(type = this.itemPrefab): Node | null {
    if (!type) return null;
    const cell = new Node('cell');
    const item = type();
    item.scale = this.cellScale;
    cell.setSize(item.width * this.cellScale, item.height * this.cellScale);
    cell.addChild(item);
    this.madeOf.set(cell, type);
    return cell;
  }

  // ---- both

  /** Builds the whole list anew, and its cells enter; the place in it is kept as far as it still exists. */
  refresh(): void {
    this.entering = this.actionType !== CellAction.none;
    this.refreshScrollview();
    this.entering = false;
  }

  /** Draws the visible cells from their entries again. */
  refreshScrollview(): void {
    if (!this.source || !this.loaded || !this.isValid) return;
    // The first cell is taken again first: nothing changes where the entries haven't.
    for (const [, cell] of [...this.live].sort(([a], [b]) => b - a)) this.putAside(cell);
    this.live.clear();
    this.measure();
    this.showVisible();
  }

  /** Brings a cell into view. */
  scrollToIndex(index: number, seconds = 0, animated = true): void {
    if (!this.loaded) {
      this.firstIndex = index;
      return;
    }
    const line = Math.floor(Math.max(0, index) / this.itemCellCount);
    const at = this.lines[Math.min(line, this.lines.length - 1)];
    const time = animated ? seconds : 0;
    this.scroll.scrollToOffset(this.isHorizontal ? { x: at } : { y: at }, time);
  }

  /** Moves only as far as it must until a whole cell is in view. */
  showWhole(index: number, seconds = 0.2): void {
    const line = Math.floor(Math.max(0, index) / this.itemCellCount);
    const [start, next] = [this.lines[line], this.lines[line + 1]];
    if (next === undefined) return;
    const axis = this.isHorizontal ? 'x' : 'y';
    const room = this.isHorizontal ? this.node.width : this.node.height;
    const now = this.scroll.offset[axis];
    const at = Math.min(start, Math.max(now, next - this.interval - room));
    if (at !== now) this.scroll.scrollToOffset({ [axis]: at }, seconds);
  }

  get liveCellCount(): number {
    return this.live.size + this.spares().length;
  }

  private get isHorizontal(): boolean {
    return this.scroll.horizontal;
  }

  private onSizeChange(): void {
    if (this.stretch || this.isFitted) this.refreshScrollview();
    else this.showVisible();
  }

  private sizeOfCell(): { width: number; height: number } {
    if (!this.cellSize) {
      const sample = this.newCell(this.getItemPrefab());
      this.cellSize = { width: sample?.width ?? 100, height: sample?.height ?? 100 };
      if (sample) this.putAside(sample);
    }
    if (!this.stretch) return this.cellSize;
    const side = this.isHorizontal ? 'height' : 'width';
    const gaps = (this.itemCellCount - 1) * this.intervalAdd;
    return { ...this.cellSize, [side]: (this.node[side] - gaps) / this.itemCellCount };
  }

  private measure(): void {
    const { source, interval } = this;
    const count = source!.count();
    const note = this.node.getChildByName('empty');
    if (note) note.active = count === 0;
    const { width, height } = this.sizeOfCell();
    const along = this.isHorizontal ? width : height;
    if (this.isFitted) {
      const pitch = width + this.intervalAdd;
      this.itemCellCount = Math.max(1, Math.floor((this.node.width + this.intervalAdd) / pitch));
    }
    this.lines = [0];
    for (let first = 0; first < count; first += this.itemCellCount) {
      const length = source!.size ? source!.size(first, this) : along;
      this.lines.push(this.lines[this.lines.length - 1] + length + interval);
    }
    const whole = Math.max(0, this.lines[this.lines.length - 1] - interval);
    const { content, node } = this;
    if (this.isHorizontal) content.setSize(whole, node.height);
    else content.setSize(node.width, whole);
  }

  private showVisible(): void {
    if (!this.source) return;
    const { x, y } = this.scroll.offset;
    const from = this.isHorizontal ? x : y;
    const to = from + (this.isHorizontal ? this.node.width : this.node.height);
    const count = this.source.count();
    const firstLine = Math.max(0, this.lineAt(from));
    const lastLine = Math.min(this.lines.length - 2, this.lineAt(to));
    const first = firstLine * this.itemCellCount;
    const last = Math.min(count - 1, (lastLine + 1) * this.itemCellCount - 1);
    for (const [index, cell] of this.live) {
      if (index >= first && index <= last) continue;
      this.live.delete(index);
      this.putAside(cell);
    }
    for (let index = first; index <= last; index++) if (!this.live.has(index)) this.showCell(index, index - first);
    // Only now: most cells that leave are taken again at once and never notice.
    for (const cell of this.spares()) cell.removeFromParent();
  }

  private showCell(index: number, order: number): void {
    const cell = this.source!.cell(index);
    if (!cell) return;
    this.live.set(index, cell);
    this.placeCell(cell, index);
    if (cell.parent !== this.content) this.content.addChild(cell);
    if (this.entering) this.enter(cell, order);
  }

  /** Counts from the content's upper left corner. */
  private placeCell(cell: Node, index: number): void {
    const { width, height } = this.sizeOfCell();
    const at = this.lines[Math.floor(index / this.itemCellCount)];
    const column = index % this.itemCellCount;
    const ownLength = this.source!.size?.(index, this);
    const length = ownLength ?? (this.isHorizontal ? width : height);
    const size = this.isHorizontal ? ([length, height] as const) : ([width, length] as const);
    if (this.stretch) for (const node of [cell, ...cell.children]) node.setSize(...size);
    else if (ownLength !== undefined) cell.setSize(...size);
    if (this.isHorizontal) {
      const across = (this.node.height - this.itemCellCount * (height + this.intervalAdd) + this.intervalAdd) / 2;
      cell.setPosition(at + length / 2, -(across + column * (height + this.intervalAdd) + height / 2));
    } else {
      const across = (this.node.width - this.itemCellCount * (width + this.intervalAdd) + this.intervalAdd) / 2;
      cell.setPosition(across + column * (width + this.intervalAdd) + width / 2, -(at + length / 2));
    }
  }

  private enter(cell: Node, order: number): void {
    const wait = Math.min(order, 12) * beat;
    cell.opacity = 0;
    if (this.actionType === CellAction.grow) cell.scale = 0.6;
    tween(cell).delay(wait).to(0.2, { opacity: 255, scale: 1 }, 'cubicOut').start();
  }

  private putAside(cell: Node): void {
    const type = this.madeOf.get(cell) ?? this.itemPrefab;
    const others = this.spare.get(type);
    if (others) others.push(cell);
    else this.spare.set(type, [cell]);
  }

  private spares(): Node[] {
    return [...this.spare.values()].flat();
  }

  /** The line at a distance from the start. */
  private lineAt(distance: number): number {
    const { lines } = this;
    let low = 0;
    let high = lines.length - 1;
    while (low < high) {
      const middle = (low + high + 1) >> 1;
      if (lines[middle] <= distance) low = middle;
      else high = middle - 1;
    }
    return low;
  }
}

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    ScrollViewE: ScrollViewE;
  }
}
