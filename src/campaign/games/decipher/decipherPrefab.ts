/*
 * Runs the code lock game from its layout to its end. lay() builds rows, wheels and key from the
 * lock and winds the clock, and play() starts it. A touched row calls turn() through its onTurn
 * and then emits DPLINE_CHECK_WIN, which brings check(). What the rows show is worked out from the
 * lock and the counted turns, while the rows light their own symbols step by step, so both have to
 * follow turnedAlong(). A win and a loss both go through shut().
 */
import type { Node } from '../../../engine/node/Node';
import { tween, tweens } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { Constants } from '../../../foundation/Constants';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { panel } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, has, type Piece, placed, text, whole } from '../../../foundation/layout/pieces';
import { mainLineHelper } from '../../state/mainLineHelper';
import { GrownBoard } from '../GrownBoard';
import clock from '../gameClock';
import { gameFrame, lostBand } from '../gameFrame';
import { type Puzzle, PuzzleGame } from '../PuzzleGame';
import { pictures } from '../pictures';
import wheel from './dpLineBallPrefab';
import linePiece, { dpLinePrefab } from './dpLinePrefab';
import keySymbol from './dpLinePWPrefab';
import { afterTurns, isOpen, type Lock, turnedAlong } from './lock';
import { lockShape } from './lockShape';
import { showSymbol } from './symbolPicture';

/** A code lock: each row has to show its symbol of the key, and turns its neighbours along. */
export class decipherPrefab extends PuzzleGame {
  protected override readonly prove = mainLineHelper.finishDecipher;
  protected readonly wonText = 'game_decipher_done';
  protected readonly help = {
    seenKey: Constants.StorageName.PRINCIPALLINE_DP,
    screen: 'mainScene/prefabs/principalLinePrefab/littleGamePrefab/dpLineHelpPrefab',
  };
  private lock!: Lock;
  private rows: dpLinePrefab[] = [];
  /**
   * The wheel at index i stands between rows i and i + 1, so there is one fewer than there are
   * rows.
   */
  private wheels: Node[] = [];
  /** How often the player turned each row. */
  private turns: number[] = [];
  /**
   * Set by shut() and not taken back here; check() can't win after it.
   */
  private isOver = false;

  protected lay({ lock }: Puzzle): void {
    Event.on(EventKeyEnum.DPLINE_CHECK_WIN, this.check, this);
    this.lock = lock!;
    const { symbols, code, shown } = lock!;
    const { _panel, _lines, _key, _lab_key, _clock } = this.$ui;
    const shape = lockShape(symbols, code.length);
    _panel.setSize(shape.width, shape.height);
    _panel.y = shape.y;
    // The height is counted around the middle, so a panel moved down by 30 needs 60 more: with y =
    // -30 the term -2 * y adds that, and 16 more is margin.
    _panel.$GrownBoard.take(shape.width + 40, shape.height - 2 * shape.y + 16);
    _key.y = shape.keyY;
    // The label's anchor is its right end, so it stops 30 before the middle of the first key
    // symbol.
    _lab_key.setPosition(shape.keyX(0) - 30, shape.keyY);

    this.turns = code.map(() => 0);
    this.rows = code.map((goal, row) => {
      // Key symbols are added in the order of the rows, as showKey() finds them by their index.
      put(keySymbol, _key, shape.keyX(row), 0);
      const line = put(linePiece, _lines, 0, shape.rowY(row)).getComponent(dpLinePrefab)!;
      line.setData({ shape, symbols, symbol: shown[row], goal, onTurn: () => this.turn(row) });
      return line;
    });
    // Half a row further is the middle between two rows: the first wheel stands at rowY(0.5).
    this.wheels = code.slice(1).map((_, row) => put(wheel, _lines, shape.wheelX, shape.rowY(row + 0.5)));
    const [, , seconds] = this.measure('game2_lattice');
    _clock.$gameClock.wind(seconds, () => this.onTimeOver());
    // Comes last, since it needs the lock, the turns and the key's children.
    this.showKey();
  }

  protected play(): void {
    this.$ui._clock.$gameClock.run();
  }

  private turn(row: number): void {
    // Counted before the row emits its check, which would otherwise judge the lock without this
    // turn.
    this.turns[row]++;
    for (const each of turnedAlong(this.lock, row)) this.rows[each].step();
    // The wheels above and below the row. The first row has none above and the last none below, so
    // those lookups give undefined and are skipped.
    for (const one of [this.wheels[row - 1], this.wheels[row]]) {
      if (!one) continue;
      tweens.stop(one);
      tween(one).set({ angle: 0 }).to(0.3, { angle: -90 }, 'cubicOut').start();
    }
  }

  /**
   * Brings the key up to date after each turn, then wins if all rows show their symbols.
   */
  private check(): void {
    this.showKey();
    if (this.isOver || !isOpen(this.lock, afterTurns(this.lock, this.turns))) return;
    this.shut();
    TooltipText.i18nShow('4_thread3');
    // As many turns as there are symbols change nothing, so only the remainder is handed on: with
    // 3 symbols, 4 turns become 1.
    this.win(this.turns.map((times) => times % this.lock.symbols));
  }

  /**
   * Compares each symbol of the key with what its row shows now. With 3 symbols and rows showing
   * 0, 1, 2, one turn of the first row gives 1, 2, 2, as its neighbour moves along.
   */
  private showKey(): void {
    const shown = afterTurns(this.lock, this.turns);
    this.lock.code.forEach((symbol, row) => {
      showSymbol(this.$ui._key.children[row], symbol, shown[row] === symbol ? 'matched' : 'locked');
    });
  }

  private onTimeOver(): void {
    this.shut();
    AppMain.Invoke.AudioMgr.playSound('battle_end_lose');
    TooltipText.i18nShow('4_thread6', [], 3);
    tween<Node>(this.$ui._panel).to(0.4, { opacity: 110 }).start();
    // The second's delay leaves time to see the panel fade and to read the message.
    this.scheduleOnce(() => this.close(), 1);
  }

  /**
   * Ends the play for win and loss alike: the stopped clock can't report its end after a win, and
   * the event locks the rows.
   */
  private shut(): void {
    this.isOver = true;
    this.$ui._clock.$gameClock.stop();
    Event.emit(EventKeyEnum.DPLINE_SHIELD_CLICK);
  }
}

/**
 * Makes a new node from the piece on each call and returns it placed within its parent.
 */
function put(piece: Piece, parent: Node, x: number, y: number): Node {
  const node = piece();
  parent.addChild(node);
  node.setPosition(x, y);
  return node;
}

export default gameFrame(
  decipherPrefab,
  `${pictures}place_lock`,
  [placed('_clock', clock, { right: 88, safe: true })],
  [
    box('board', { ...whole, top: 64, bottom: 40 }, [
      panel(
        { width: 550, height: 380, with: has(GrownBoard) },
        [
          text('_lab_key', { key: '4_thread2', size: 18, weight: 600, anchorX: 1, color: color.dim }),
          box('_key'),
          box('_lines'),
        ],
        '_panel',
      ),
    ]),
    text('rule', { key: 'game_decipher_rule', bottom: 10, width: 1100, size: 18, color: color.dim, align: 'center' }),
    lostBand,
  ],
);
