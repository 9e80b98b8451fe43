import type { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { StorageEx } from '../../foundation/tools/StorageEx';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import type { Result } from '../../net/protocol';
import type { MainEventResult } from '../eventOutcome';
import { mainLineHelper } from '../mainLineHelper';

/** The event that is played. */
export interface GameEvent {
  id: number;
  /** Its slot, 1 to 3. */
  pos: number;
  threadId?: number;
}

export type Puzzle = Result<'game.threadHandler.startGame'>;

interface Help {
  /** Where the device remembers that the help was seen. */
  seenKey: string;
  screen: string;
}

/** How long a won game stays on show. */
const celebration = 2;

/**
 * A small game that an event of the campaign asks for. However its screen ends, the campaign goes on: with the event's
 * outcome, also when that comes after the screen has gone, or ready for another start.
 */
export abstract class EventGame extends Thor {
  static override readonly className: string = 'EventGame';

  protected event!: GameEvent;
  /** Its end is on its way to the server, or others have taken over. */
  protected goesOn = false;
  private outcome: MainEventResult | null = null;

  protected abstract readonly help: Help;
  protected readonly proofRoute: 'game.threadHandler.finishGame' | 'game.threadHandler.finishDecipher' =
    'game.threadHandler.finishGame';

  init(event: GameEvent): void {
    this.event = event;
    const row = AppMain.Invoke.Config.get('prcipal_event')?.getRowFromColName('event_id', event.id);
    this.$ui._txt_title.$i18nLabel.init(row?.getValFromColName('event_name') ?? '');
    this.$ui._txt_desc.$i18nLabel.init(row?.getValFromColName('event_desc') ?? '');
    Event.on(EventKeyEnum.DPLINE_HELP, this.onHelpClosed, this);
    AppMain.Invoke.AudioMgr.playSound('eventOpen');
    this.deal();
  }

  /** The screen is laid out for what the server has drawn. */
  protected abstract lay(puzzle: Puzzle): void;
  /** The clock runs, the player may touch. */
  protected abstract play(): void;

  // ---- the beginning

  /** The server draws the game, and knows from then on that it runs. */
  protected deal(): void {
    AppMain.Invoke.Net.request('game.threadHandler.startGame', this.slot, (reply) => {
      if (reply.code !== 200) this.giveUp();
      // Won already, but the way to the end was cut.
      else if (reply.result.won) this.finish();
      else this.onDealt(reply.result);
    });
  }

  @isComponentValid
  private onDealt(puzzle: Puzzle): void {
    this.lay(puzzle);
    if (StorageEx.getString(this.help.seenKey)) return this.play();
    StorageEx.set(this.help.seenKey, 1);
    this.showHelp(() => this.play());
  }

  private showHelp(onFail: () => void = () => {}): void {
    AppMain.Invoke.Loader.loadPrefab(this.help.screen, 'Canvas', undefined, onFail);
  }

  private onHelpClosed(): void {
    this.play();
  }

  _onBtn_helpTouchEnd(): void {
    this.showHelp();
  }

  // ---- the end

  protected get slot(): { id: number; back?: true } {
    return { id: this.event.pos, ...(AppMain.Invoke.mainLineData.getBackChapterState() && { back: true }) };
  }

  /** Shows the server how the game was won, and ends the event. */
  protected win(moves: number[]): void {
    this.goesOn = true;
    this.celebrate();
    AppMain.Invoke.Net.request(this.proofRoute, { ...this.slot, moves }, (reply) => {
      if (reply.code === 200) this.finish();
      else this.giveUp();
    });
  }

  protected finish(): void {
    this.goesOn = true;
    mainLineHelper.finishEvent(
      { id: this.event.pos },
      (outcome) => {
        if (!this.isValid) return hand(outcome);
        this.outcome = outcome;
        this.scheduleOnce(() => this.close(), celebration);
      },
      () => this.giveUp(),
    );
  }

  /** Nothing comes of it: the event waits for another start. */
  protected giveUp(): void {
    this.goesOn = false;
    if (this.isValid) this.close();
    else release();
  }

  override onDestroy(): void {
    if (this.outcome) hand(this.outcome);
    else if (!this.goesOn) release();
  }

  private celebrate(): void {
    const { _won, _img_won } = this.$ui;
    AppMain.Invoke.AudioMgr.playSound('principalFinish');
    Object.assign(_won, { active: true, opacity: 0 });
    tween<Node>(_won).delay(0.5).to(0.2, { opacity: 255 }).start();
    _img_won.scale = 0.3;
    tween<Node>(_img_won).delay(0.5).to(0.35, { scale: 1 }, 'backOut').start();
  }
}

const hand = (outcome: MainEventResult) => Event.emit(EventKeyEnum.switch_principalLine, 'finishMainEvent', outcome);

function release(): void {
  mainLineHelper.endFlow();
  Event.emit(EventKeyEnum.switch_principalLine, 'closeEventUIAnimate');
}
