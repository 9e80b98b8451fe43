/*
 * Draws one chapter as a stretch of land with its stops and the ways between them, and brings the
 * player's stop into view. draw lays tiles when the chapter changes, rebuilds the stops, fits the
 * board to the screen and lifts the mask the first time. Lines and the player's stop are found by
 * names made from the thread id, and the current thread is read from the campaign data at each
 * use. advance therefore expects the focus to have moved already: it fills the way that ends
 * there, then refreshes the stops.
 */
import { Graphics } from '../../engine/draw/Graphics';
import { Sprite } from '../../engine/draw/Sprite';
import { Node, NodeEvent } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { ScrollView } from '../../engine/ui/ScrollView';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { box, dressed, fill, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import dotItem, { mainLineDotItem } from './mainLineDotItem';
import { drawWay, type Way } from './way';

const tile = { width: 512, height: 720 };
const tilesInStrip = 3;
/** The last tile of a single strip, so that it fills wide screens. */
const stretched = 1.1;
/**
 * 512 * (2 + 1.1) = 1587.2 units, the width of a chapter with a single strip.
 */
const mapWidth = tile.width * (tilesInStrip - 1 + stretched);
const mapHeight = tile.height;
const pictures = 'mainScene/img/mainLinePrefab/mainLineMap/';
/** The map shows after this time even when its pictures are late. */
const longestWait = 2;
/**
 * Seconds between two looks at whether the pictures have loaded.
 */
const look = 0.05;

/** The land of one chapter with its stops and the way that joins them. A finger moves it sideways. */
export class chapterMap extends Thor {
  /**
   * -1 until the first draw, which is how draw knows when to lift the mask.
   */
  private chapter = -1;
  /**
   * In the map's own units, before scale: 1587.2 for one strip, 512 * 6 = 3072 for two.
   */
  private width = mapWidth;
  private scale = 1;

  override start(): void {
    this.node.on(NodeEvent.sizeChanged, this.fit, this);
    Event.on(EventKeyEnum.MAINLINEUPDATEMAPSELECT, this.onSelect, this);
  }

  draw(chapter: number): void {
    const row = AppMain.Invoke.Config.get('principal_renown_chapter')?.getRowFromColName('chapter', chapter);
    if (!row) return;
    const isFirst = this.chapter < 0;
    const isOther = chapter !== this.chapter;
    this.chapter = chapter;
    if (isOther) this.drawLand(row.sceneid, row.scenepic_num);
    this.drawStops();
    // Back to the left end first, since center does nothing when the player's stop isn't in this
    // chapter.
    if (isOther) this.$ui._scroll.$ScrollView.scrollToOffset({ x: 0 }, 0);
    this.fit();
    if (isFirst) this.uncover();
  }

  // ---- the land

  private drawLand(scene: string, strips: number): void {
    const { _node_mapPic } = this.$ui;
    _node_mapPic.destroyAllChildren();
    const count = strips * tilesInStrip;
    this.width = strips === 1 ? mapWidth : tile.width * count;
    for (let number = 1; number <= count; number++) {
      const node = new Node(`tile${number}`);
      node.setAnchor(0, 0);
      node.setPosition(tile.width * (number - 1), 0);
      node.setSize(tile.width * (strips === 1 && number === count ? stretched : 1), tile.height);
      _node_mapPic.addChild(node);
      AppMain.Invoke.Loader.loadSpriteFrame(`${pictures}${scene}_${number}`, node.addComponent(Sprite));
    }
  }

  /** The first map shows as soon as the land and its towns are there. */
  private uncover(waited = 0): void {
    // Calls itself every 0.05 seconds until the pictures are in or about 2 seconds have gone by,
    // then fades the mask and switches it off.
    const { _blackMask } = this.$ui;
    const isWaiting = waited < longestWait && AppMain.Invoke.Loader.isLoadingPictures(this.node);
    const next = isWaiting
      ? tween(_blackMask)
          .delay(look)
          .call(() => this.uncover(waited + look))
      : tween(_blackMask).to(0.3, { opacity: 0 }).set({ active: false });
    next.start();
  }

  /** Fills the screen, whatever its shape. */
  private fit(): void {
    const { _content, _board } = this.$ui;
    const { width, height } = this.node;
    // The larger ratio wins, so no edge stays bare and the rest scrolls. On 1920 by 1080 a single
    // strip gives max(1.5, 1.21) = 1.5 and a content of 2380.8 by 1080.
    this.scale = Math.max(height / mapHeight, width / this.width);
    _content.setSize(this.width * this.scale, mapHeight * this.scale);
    _board.setPosition(0, -_content.height);
    _board.scale = this.scale;
    this.center(0);
  }

  // ---- the stops

  private drawStops(): void {
    const { _node_mapDot, _lines } = this.$ui;
    _node_mapDot.destroyAllChildren();
    _lines.destroyAllChildren();
    const rows = AppMain.Invoke.MainLineManager.rowsOfChapter(this.chapter);
    const stops = rows.map((row, position) => {
      const [threadId, [x, y]] = [row.id, row.pos];
      const node = dotItem();
      node.name = `dot_${threadId}`;
      node.setPosition(x, y);
      node.getComponent(mainLineDotItem)!.setData({ threadId, position });
      // The first stop has no way leading to it; the others are joined to the row before them.
      if (position) this.addWay(threadId, { from: rows[position - 1].pos, to: [x, y] });
      return node;
    });
    // What stands nearer hides what stands behind.
    for (const stop of stops.sort((a, b) => b.y - a.y)) _node_mapDot.addChild(stop);
    // Comes after the stops are attached, because they are looked up among the children.
    this.select(this.focusPosition());
  }

  /** The way that ends at a thread. */
  private addWay(threadId: number, way: Way): void {
    const line = new Node(`line_${threadId}`);
    this.$ui._lines.addChild(line);
    // Full up to the player's thread and empty beyond it, which relies on ids growing along the
    // chapter.
    drawWay(line.addComponent(Graphics), way, threadId <= this.focus ? 1 : 0);
  }

  private get focus(): number {
    return AppMain.Invoke.mainLineData.getFocus().threadId;
  }

  private get dots(): mainLineDotItem[] {
    return this.$ui._node_mapDot.getComponentsInChildren(mainLineDotItem);
  }

  private focusPosition(): number {
    // -1 when the player's thread has no stop here; select then marks none.
    return this.dots.find(({ threadId }) => threadId === this.focus)?.getDataByIndex() ?? -1;
  }

  private onSelect(command: string, position: number): void {
    if (command === 'updateChapterNodeSelect') this.select(position);
  }

  select(position: number): void {
    for (const dot of this.dots) dot.select(dot.getDataByIndex() === position);
  }

  /** The stop where the player stands comes to the middle, as far as the map reaches. */
  center(seconds = 0.2): void {
    const stop = this.$ui._node_mapDot.getChildByName(`dot_${this.focus}`);
    // Without the player's stop the guide event isn't sent either.
    if (!stop) return;
    // Stops count from the bottom and the scroll offset from the top. A stop at y = 200 with a
    // scale of 1.5 lies 780 down, which on a height of 1080 gives an offset of 240.
    const [x, y] = [stop.x * this.scale, (mapHeight - stop.y) * this.scale];
    const { width, height } = this.node;
    this.$ui._scroll.$ScrollView.scrollToOffset({ x: x - width / 2, y: y - height / 2 }, seconds);
    const arrive = () => Event.emit(EventKeyEnum.MAINLINEGUIDEMOVEMAP);
    if (seconds) this.scheduleOnce(arrive, seconds);
    else arrive();
  }

  /** The player has moved on: the way fills, the next town wakes and the map follows. */
  advance(onDone: () => void): void {
    const rows = AppMain.Invoke.MainLineManager.rowsOfChapter(this.chapter);
    const at = rows.findIndex((row) => row.id === this.focus);
    const line = this.$ui._lines.getChildByName(`line_${this.focus}`)?.getComponent(Graphics);
    const arrive = () => {
      for (const dot of this.dots) dot.updateUI();
      this.select(this.focusPosition());
      this.center();
      onDone();
    };
    // No line ends at the chapter's first stop, nor at a thread outside this chapter. Past this
    // check the row before exists, so at - 1 is valid.
    if (!line) return arrive();
    const way = { from: rows[at - 1].pos, to: rows[at].pos };
    // A plain object carries the share from 0 to 1, and the way is drawn anew at each step.
    const gone = { share: 0 };
    tween(gone)
      .bind(this.node)
      .to(0.4, { share: 1 }, 'sineInOut', () => drawWay(line, way, gone.share))
      .call(arrive)
      .start();
  }
}

const corner = { anchorX: 0, anchorY: 0 } as const;

export default widget(chapterMap, mapWidth, mapHeight, [
  box(
    '_scroll',
    dressed(whole, (node) => {
      const content = node.children[0];
      Object.assign(node.addComponent(ScrollView), { content, horizontal: true, vertical: false, elastic: false });
    }),
    [
      box('_content', { width: mapWidth, height: mapHeight }, [
        box('_board', corner, [box('_node_mapPic', corner), box('_lines', corner), box('_node_mapDot', corner)]),
      ]),
    ],
  ),
  fill('_blackMask', color.ink, whole),
]);

/**
 * Adds the class to the component names known to the type checker; it makes no code at run time.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    chapterMap: chapterMap;
  }
}
