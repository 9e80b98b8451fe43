import type { Node } from '../../../engine/node/Node';
import { tween, tweens } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { Constants } from '../../../foundation/Constants';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import type { Piece } from '../../../foundation/layout/pieces';
import { type Puzzle, PuzzleGame } from '../PuzzleGame';
import wheel from './dpLineBallPrefab.layout';
import { dpLinePrefab } from './dpLinePrefab';
import line from './dpLinePrefab.layout';
import keySymbol from './dpLinePWPrefab.layout';
import { afterTurns, isOpen, type Lock, turnedAlong } from './lock';
import { showSymbol } from './symbolPicture';

const spread = (index: number, count: number, distance: number) => (index - (count - 1) / 2) * distance;

/** A code lock: each row has to show its symbol of the key, and turns its neighbours along. */
export class decipherPrefab extends PuzzleGame {
  static override readonly className: string = 'decipherPrefab';

  protected override readonly proofRoute = 'game.threadHandler.finishDecipher';
  protected readonly wonText = 'game_decipher_done';
  protected readonly help = {
    seenKey: Constants.StorageName.PRINCIPALLINE_DP,
    screen: 'mainScene/prefabs/principalLinePrefab/littleGamePrefab/dpLineHelpPrefab',
  };
  private lock!: Lock;
  private rows: dpLinePrefab[] = [];
  private wheels: Node[] = [];
  /** How often the player turned each row. */
  private turns: number[] = [];
  private isOver = false;

  protected lay({ lock }: Puzzle): void {
    Event.on(EventKeyEnum.DPLINE_CHECK_WIN, this.check, this);
    this.lock = lock!;
    const { symbols, code, shown } = lock!;
    const { _panel, _lines, _key, _clock } = this.$ui;
    const count = code.length;
    const isOdd = count % 2 === 1;
    const put = (piece: Piece, parent: Node, x: number, y: number) => {
      const node = piece();
      parent.addChild(node);
      node.setPosition(x, y);
      return node;
    };
    _panel.setSize(550 + 150 * (symbols - 3), 380 + (count > 3 ? (count / 3) * 95 : 0));
    if (count === 4) _panel.y = -30;
    _panel.$GrownBoard.take(_panel.width + 40, _panel.height - 2 * _panel.y + 16);
    _key.y = 0.43 * _panel.height;
    const heightOf = (row: number) => -spread(row, count, isOdd ? 80 : 90);
    this.turns = code.map(() => 0);
    this.rows = code.map((goal, row) => {
      const node = put(line, _lines, 0, heightOf(row));
      const onTurn = () => this.turn(row);
      node.getComponent(dpLinePrefab)!.setData({ symbols, symbol: shown[row], goal, onTurn });
      put(keySymbol, _key, spread(row, count, isOdd ? 60 - 5 * count : 40), 0);
      return node.getComponent(dpLinePrefab)!;
    });
    this.$ui._lab_key.x = _key.children[0].x - 30;
    this.$ui._lab_key.y = _key.y;
    this.wheels = code.slice(1).map((_, row) => put(wheel, _lines, -0.43 * _panel.width, heightOf(row + 0.5)));
    const [, , seconds] = AppMain.Invoke.Config.getRowAttr(
      'prcipal_event',
      'event_id',
      this.event.id,
      'game2_lattice',
    )!;
    _clock.$gameClock.wind(seconds, () => this.onTimeOver());
    this.showKey();
  }

  protected play(): void {
    this.$ui._clock.$gameClock.run();
  }

  private turn(row: number): void {
    this.turns[row]++;
    for (const each of turnedAlong(this.lock, row)) this.rows[each].step();
    for (const one of [this.wheels[row - 1], this.wheels[row]]) {
      if (!one) continue;
      tweens.stop(one);
      tween(one).set({ angle: 0 }).to(0.3, { angle: -90 }, 'cubicOut').start();
    }
  }

  private check(): void {
    this.showKey();
    if (this.isOver || !isOpen(this.lock, afterTurns(this.lock, this.turns))) return;
    this.shut();
    TooltipText.i18nShow('4_thread3');
    this.win(this.turns.map((times) => times % this.lock.symbols));
  }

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
    this.scheduleOnce(() => this.close(), 1);
  }

  private shut(): void {
    this.isOver = true;
    this.$ui._clock.$gameClock.stop();
    Event.emit(EventKeyEnum.DPLINE_SHIELD_CLICK);
  }
}
