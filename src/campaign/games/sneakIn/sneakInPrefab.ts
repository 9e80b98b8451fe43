/*
 * Runs a puzzle of corridor cells that are turned by touch until they join the left edge to the
 * right one. `lay` builds board, lamps and clock from the puzzle, and `play` starts the clock and
 * the patrols. A tap either turns its cell, after which `light` traces the way anew, or raises an
 * alarm when a lamp shines on that column. A complete way, the third alarm or the end of the time
 * leads through `stop`, which sets `isOver` and halts clock and lamps before the result is given.
 */
import { range } from 'es-toolkit';
import type { Node } from '../../../engine/node/Node';
import { tween, tweens } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { Constants } from '../../../foundation/Constants';
import { color } from '../../../foundation/layout/look';
import { box, has, picture, placed, row, text, whole } from '../../../foundation/layout/pieces';
import { shake } from '../../talk/shake';
import { GrownBoard } from '../GrownBoard';
import clock from '../gameClock';
import { gameFrame, lostBand } from '../gameFrame';
import { type Puzzle, PuzzleGame } from '../PuzzleGame';
import { pictures } from '../pictures';
import { cellSize } from './cellSize';
import lamp from './lamp';
import { type Passage, reached, turned, wayThrough } from './passage';
import cell, { sneakInItemPrefab } from './sneakInItemPrefab';

/** How long a guard's lamp rests on a column, and the way to the next. */
const restSeconds = 1.7;
const wayColumnSeconds = 0.3;
const mostAlarms = 3;
/** From one cell to the next, once the way is free. */
const stepSeconds = 0.09;

/** A finger that was on its way already isn't seen. */
const graceSeconds = 0.2;

/**
 * `at` and `lit` differ on the way: `at` is already the column ahead, while `lit` keeps the old
 * one until the lamp leaves, then is -1 until the new light counts.
 */
interface Lamp {
  node: Node;
  /** Where it hangs, and the column that its light shows; none on the way. */
  at: number;
  lit: number;
  direction: number;
}

/** Corridors to be joined from the left to the right, cell by cell, outside of the guards' light. */
export class sneakInPrefab extends PuzzleGame {
  protected readonly wonText = 'game_sneakIn_done';
  protected readonly help = {
    seenKey: Constants.StorageName.PRINCIPALLINE_SI,
    screen: 'mainScene/prefabs/mainLinePrefab/littleGamePrefab/sneakInHelpPrefab',
  };
  private passage!: Passage;
  private cells: sneakInItemPrefab[] = [];
  /**
   * Quarter turns of each cell, 0 to 3, under the same index as `cells` and `passage.cells`. The
   * passage itself stays as it was given.
   */
  private turns: number[] = [];
  private lamps: Lamp[] = [];
  private alarms = 0;
  private isOver = false;

  protected lay({ passage }: Puzzle): void {
    const [, , seconds, guards] = this.measure('game1_passage');
    const { columns, cells, entry, exit } = passage!;
    const { _cells, _lamps, _board, _img_entry, _img_exit, _clock } = this.$ui;
    // Has to come first: placeOf and hangLamp read `this.passage`.
    Object.assign(this, { passage, turns: cells.map(() => 0), alarms: 0, isOver: false });
    const rows = cells.length / columns;
    _board.setSize(columns * cellSize, rows * cellSize);
    // Asks for more room than the board itself, as entry and exit stand outside: the exit's middle
    // is 46 past the edge and it is 84 wide, so it reaches out 88 of the 100 on its side.
    _board.$GrownBoard.take(_board.width + 200, _board.height + 90);
    // Removes the cells and lamps of an earlier try, so that `lay` can run again on the same
    // screen.
    for (const layer of [_cells, _lamps]) layer.destroyAllChildren();
    this.cells = cells.map((ways, at) => {
      const node = cell();
      _cells.addChild(node);
      node.setPosition(...this.placeOf(at));
      const item = node.getComponent(sneakInItemPrefab)!;
      item.setData({ ways, onTap: () => this.onTap(at) });
      return item;
    });
    _img_entry.setPosition(-_board.width / 2 - 40, this.placeOf(entry * columns)[1]);
    tweens.stop(_img_entry);
    tween<Node>(_img_entry).to(0.8, { scale: 1.07 }, 'sineInOut').to(0.8, { scale: 1 }, 'sineInOut').forever().start();
    _img_exit.setPosition(_board.width / 2 + 46, this.placeOf(exit * columns)[1]);
    this.lamps = range(guards).map((guard) => this.hangLamp(guard, guards));
    _clock.$gameClock.wind(seconds, () => this.fail('game_sneakIn_late'));
    this.showAlarms();
    this.light();
  }

  protected play(): void {
    this.$ui._clock.$gameClock.run();
    for (const each of this.lamps) this.patrol(each);
  }

  private placeOf(at: number): [x: number, y: number] {
    const { columns, cells } = this.passage;
    const rows = cells.length / columns;
    // Measured from the board's middle, with y growing upwards. With 6 columns and 4 rows, cell 0
    // lies at (-250, 150) and cell 23 at (250, -150).
    return [((at % columns) - (columns - 1) / 2) * cellSize, ((rows - 1) / 2 - Math.floor(at / columns)) * cellSize];
  }

  // ---- the corridors

  private onTap(at: number): void {
    if (this.isOver) return;
    const { columns } = this.passage;
    // With 6 columns, cell 8 is in column 2. A lamp on its way has `lit` -1, which equals no
    // column, so then every cell can be turned. A cell in the light stays as it is.
    if (this.lamps.some(({ lit }) => lit === at % columns)) return this.onSeen(at);
    // The count starts over after four, while the item keeps adding up its own quarters, so the
    // picture turns on clockwise instead of spinning back.
    this.turns[at] = (this.turns[at] + 1) % 4;
    this.cells[at].turn();
    AppMain.Invoke.AudioMgr.playSound('lockTurn');
    this.light();
  }

  /** Shows how far the way leads, and takes it when it leads through. */
  private light(): void {
    const { passage, turns } = this;
    // Turns the bits, not the pictures: ways 3 (top and right) after one turn is 6 (right and
    // bottom). The result doesn't wait for the animation.
    const now = passage.cells.map((ways, at) => turned(ways, turns[at]));
    const open = reached(passage, now);
    for (const [at, each] of this.cells.entries()) each.light(open.has(at));
    const way = wayThrough(passage, now);
    if (way.length) this.slipThrough(way);
  }

  private slipThrough(way: number[]): void {
    // Before anything else, so that no tap, alarm or end of time can still change a game that is
    // won.
    this.stop();
    const { _img_entry, _img_exit, _lamps } = this.$ui;
    tween<Node>(_lamps).to(0.3, { opacity: 0 }).start();
    // Allows time for the walk: one step for each cell and one more to the exit. A way of 6 cells
    // takes 7 times 0.09, or 0.63 seconds.
    this.win(this.turns, (way.length + 1) * stepSeconds);
    // Ends the endless swelling from `lay`; its scale could be anywhere between 1 and 1.07, so it
    // is set back.
    tweens.stop(_img_entry);
    _img_entry.scale = 1;
    const walk = tween<Node>(_img_entry);
    for (const at of way) {
      const [x, y] = this.placeOf(at);
      walk.to(stepSeconds, { x, y });
    }
    walk.to(stepSeconds, { x: _img_exit.x, y: _img_exit.y }).start();
    AppMain.Invoke.AudioMgr.playSound('torvikUIMove');
  }

  // ---- the guards

  private hangLamp(guard: number, guards: number): Lamp {
    const node = lamp();
    this.$ui._lamps.addChild(node);
    node.height = this.$ui._board.height + 24;
    // Spreads the guards evenly, each in the middle of its share: 2 guards over 6 columns start at
    // 1 and 4. Those with an odd number set out to the left.
    const at = Math.floor((this.passage.columns * (guard + 0.5)) / guards);
    node.x = this.placeOf(at)[0];
    return { node, at, lit: at, direction: guard % 2 ? -1 : 1 };
  }

  /** To and fro over the columns. */
  private patrol(lamp: Lamp): void {
    // Turns round before leaving the board: at column 5 of 6 heading right, the next would be 6,
    // so the lamp goes to 4. This needs at least two columns.
    const next = lamp.at + lamp.direction;
    if (next < 0 || next >= this.passage.columns) lamp.direction *= -1;
    lamp.at += lamp.direction;
    lamp.node.getChildByName('next')!.scaleX = lamp.direction;
    const [x] = this.placeOf(lamp.at);
    const show = (column: number) => () => {
      lamp.lit = column;
    };
    // Each round takes 2.2 seconds: 1.7 lit, then 0.3 moving and 0.2 of grace in the dark.
    // `show(lamp.at)` is made now, with the new column already in `at`. The last call starts the
    // next round, so stopping the node's tweens ends the patrol for good.
    tween(lamp.node)
      .delay(restSeconds)
      .call(show(-1))
      .to(wayColumnSeconds, { x }, 'sineInOut')
      .delay(graceSeconds)
      .call(show(lamp.at))
      .call(() => this.patrol(lamp))
      .start();
  }

  private onSeen(at: number): void {
    this.alarms++;
    this.cells[at].startle();
    AppMain.Invoke.AudioMgr.playSound('alarm');
    shake(this.$ui._board, 4);
    this.showAlarms();
    if (this.alarms >= mostAlarms) this.fail('game_sneakIn_seen');
  }

  private showAlarms(): void {
    range(mostAlarms).forEach((index) => {
      // Eyes go out from the right: after one alarm 0 and 1 are bright and 2 is dim.
      this.$ui[`_img_eye${index}`].opacity = index < mostAlarms - this.alarms ? 255 : 60;
    });
  }

  private fail(why: string): void {
    this.stop();
    this.lose(why);
  }

  /**
   * Shared by winning and losing. Without `isOver`, cells could still be turned and `light` might
   * find a way after the end.
   */
  private stop(): void {
    this.isOver = true;
    this.$ui._clock.$gameClock.stop();
    for (const { node } of this.lamps) tweens.stop(node);
  }
}

/**
 * The index is part of the name by which showAlarms finds each eye.
 */
const eye = (index: number) =>
  picture(`_img_eye${index}`, 'ui/icon/eye', { width: 30, height: 30, color: color.amber });

export default gameFrame(
  sneakInPrefab,
  `${pictures}place_tunnel`,
  [placed('_clock', clock, { right: 88, safe: true })],
  [
    box('ground', { ...whole, top: 64, bottom: 44 }, [
      box('_board', { width: 600, height: 400, with: has(GrownBoard) }, [
        box('_cells'),
        picture('_img_exit', `${pictures}exit`, { width: 84, height: 96 }),
        picture('_img_entry', `${pictures}spy`, { width: 60, height: 72 }),
        box('_lamps'),
      ]),
    ]),
    row('warning', { bottom: 8, width: 1180, height: 34, gap: 8, justify: 'center' }, [
      ...[0, 1, 2].map(eye),
      text('rule', { key: 'game_sneakIn_rule', size: 18, color: color.dim }),
    ]),
    lostBand,
  ],
);
