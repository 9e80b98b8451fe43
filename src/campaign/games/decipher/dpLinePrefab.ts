/*
 * Shows one row of the code lock and passes the player's touches on. A touch doesn't move the row
 * by itself: turn() calls the owner's onTurn, and the owner calls step() on this row and its
 * neighbours. Only then does the row emit DPLINE_CHECK_WIN, so that the check sees the finished
 * turn. DPLINE_SHIELD_CLICK locks the row against further touches.
 */
import { range } from 'es-toolkit';
import type { Node } from '../../../engine/node/Node';
import { tween, tweens } from '../../../engine/time/Tween';
import { Button } from '../../../engine/ui/Button';
import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { touchArea } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, framed, has, picture, text, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { pictures } from '../pictures';
import symbolPiece from './dpLineItemPrefab';
import type { LockShape } from './lockShape';
import { showSymbol } from './symbolPicture';

interface Row {
  shape: LockShape;
  /** How many symbols it has. */
  symbols: number;
  /** The one that it shows at first, and the one of the key. */
  symbol: number;
  /**
   * Stays the same during the game; only the lit symbol moves towards it.
   */
  goal: number;
  /** The player turns it. */
  onTurn: () => void;
}

/** A row of the code lock: one of its symbols is lit. */
export class dpLinePrefab extends DataThor<Row> {
  /**
   * The index of the lit symbol, which is also the index of its node in _symbols.
   */
  private symbol = 0;
  private isLocked = false;

  override start(): void {
    Event.on(EventKeyEnum.DPLINE_SHIELD_CLICK, this.shield, this);
    super.start();
  }

  /**
   * Builds the row anew from its data, with places taken from the shape that all rows of the lock
   * share.
   */
  protected override show({ shape, symbols, symbol, goal }: Row): void {
    const { _symbols, _goal, _btn_turn, _row, _rail } = this.$ui;
    const { symbolX, buttonX, wheelX, width } = shape;
    _row.width = width;
    // Old symbols have to go, as step() takes a child's index for its symbol and the number of
    // children for the number of symbols.
    _symbols.destroyAllChildren();
    for (const each of range(symbols)) {
      const node = symbolPiece();
      _symbols.addChild(node);
      node.x = symbolX(each);
      showSymbol(node, each, each === symbol ? 'lit' : 'unlit');
    }
    this.symbol = symbol;
    _goal.x = symbolX(goal);
    _btn_turn.x = buttonX;
    // The rail reaches from the wheels to the button. With 3 symbols these are at -236.5 and 200,
    // so it is 436.5 wide and its middle is at -18.25.
    _rail.width = buttonX - wheelX;
    _rail.x = (buttonX + wheelX) / 2;
    this.markGoal();
  }

  /**
   * Has to follow each change of the lit symbol, so show() and step() both end up here.
   */
  private markGoal(): void {
    this.$ui._goal.$Sprite.color = this.symbol === this.data?.goal ? color.green : color.text;
  }

  /** The next symbol lights up. */
  step(): void {
    const { children } = this.$ui._symbols;
    showSymbol(children[this.symbol], this.symbol, 'unlit');
    // After the last symbol comes the first again: with 3 symbols, 2 is followed by 0.
    this.symbol = (this.symbol + 1) % children.length;
    const lit = children[this.symbol];
    showSymbol(lit, this.symbol, 'lit');
    this.markGoal();
    // A quick second turn may find the last tween still running, so it is stopped before the scale
    // is set.
    tweens.stop(lit);
    tween(lit).set({ scale: 0.8 }).to(0.18, { scale: 1 }, 'backOut').start();
  }

  /** Anywhere on the row: it is easier to hit than its button. */
  _onRowTouchEnd(): void {
    this.turn();
  }

  _onBtn_turnTouchEnd(): void {
    this.turn();
  }

  /**
   * Both touch handlers meet here, so the lock holds for the button and for the rest of the row.
   */
  private turn(): void {
    // Only touches are held back; step() would still move a locked row.
    if (this.isLocked) return;
    this.data?.onTurn();
    AppMain.Invoke.AudioMgr.playSound('lockTurn');
    const { _img_turn } = this.$ui;
    tweens.stop(_img_turn);
    tween<Node>(_img_turn).set({ angle: 0 }).to(0.25, { angle: -180 }, 'cubicOut').start();
    // Has to stay after onTurn, which counts the turn that is to be checked.
    Event.emit(EventKeyEnum.DPLINE_CHECK_WIN);
  }

  private shield(): void {
    this.isLocked = true;
  }
}

/**
 * The numbers for _rail and _row are only starting values, replaced in show().
 */
export default widget(dpLinePrefab, 350, 74, [
  picture('_rail', `${pictures}rail`, { width: 480, height: 20 }),
  touchArea('_row', { width: 350, height: 74 }),
  picture('_goal', `${pictures}goal`, { width: 84, height: 76 }),
  box('_symbols'),
  framed('_btn_turn', 'ui/button', { width: 108, height: 56, with: has(Button) }, [
    picture('_img_turn', 'ui/icon/refresh', { left: 10, width: 22, height: 22, color: color.cyan }),
    text('label', { key: '4_thread1', size: 19, bold: true, left: 36, right: 8, align: 'center' }),
  ]),
]);

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    dpLinePrefab: dpLinePrefab;
  }
}
