import type { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { askServer } from '../../net/askServer';
import type { Result } from '../../net/protocol';
import { mainLineHelper } from '../state/mainLineHelper';
import { celebration, EventGame } from './EventGame';

export type Puzzle = Result<'game.threadHandler.startGame'>;

/** A game against the clock. The server draws it, and checks how it was won. */
export abstract class PuzzleGame extends EventGame {
  protected readonly prove = mainLineHelper.finishGame;

  private again: () => void = () => {};

  /** Lays out what the server has drawn, ready to be played. */
  protected abstract lay(puzzle: Puzzle): void;

  protected begin(): void {
    const take = (puzzle: Puzzle) => {
      // Won already, but the way to the end was cut.
      if (puzzle.won) this.finish();
      else this.onDrawn(puzzle);
    };
    askServer(
      'game.threadHandler.startGame',
      this.slot,
      ({ result }) => take(result),
      () => this.giveUp(),
    );
  }

  @isComponentValid
  private onDrawn(puzzle: Puzzle): void {
    this.lay(puzzle);
    this.playAfterHelp();
  }

  /** The moves show the server how it was done. What is still to be seen takes `after` seconds. */
  protected win(moves: number[], after = 0): void {
    this.goesOn = true;
    this.celebrate(after);
    const onDone = () => this.finish(celebration + after);
    this.prove({ ...this.slot, moves }, onDone, (code) => {
      if (code || !this.isValid) this.giveUp();
      // The connection was cut: nobody has to win twice.
      else this.offer('game_offline', () => this.win(moves));
    });
  }

  /** Says why it was lost, and what helps. */
  protected lose(why: string): void {
    AppMain.Invoke.AudioMgr.playSound('battle_end_lose');
    this.offer(why, () => this.begin());
  }

  private offer(words: string, again: () => void): void {
    const { _lost, _won, _txt_lost } = this.$ui;
    this.goesOn = false;
    this.again = again;
    _won.active = false;
    _txt_lost.$i18nLabel.init(words);
    Object.assign(_lost, { active: true, opacity: 0 });
    tween<Node>(_lost).delay(0.4).to(0.2, { opacity: 255 }).start();
  }

  _onBtn_againTouchEnd(): void {
    this.$ui._lost.active = false;
    this.again();
  }

  _onBtn_leaveTouchEnd(): void {
    this.close();
  }
}
