import type { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { StorageEx } from '../../foundation/tools/StorageEx';
import { Thor } from '../../foundation/ui/Thor';
import type { MainEventResult } from '../state/eventOutcome';
import { mainLineHelper } from '../state/mainLineHelper';

/** The event that is played. */
export interface GameEvent {
  id: number;
  /** Its slot, 1 to 3. */
  pos: number;
  threadId?: number;
}

interface Help {
  /** Where the device remembers that the help was seen. */
  seenKey: string;
  screen: string;
}

/** How long a won game stays on show, in seconds. */
export const celebration = 2;

/**
 * A small game that an event of the campaign asks for. However its screen ends, the campaign goes on: with the event's
 * outcome, also when that comes after the screen has gone, or ready for another start.
 */
export abstract class EventGame extends Thor {
  protected event!: GameEvent;
  /** Its end is on the way, or others have taken over. */
  protected goesOn = false;
  /** The game waits until the help was read. */
  private isReading = false;
  private outcome: MainEventResult | null = null;

  protected abstract readonly help: Help;
  /** What the band of a win says. */
  protected abstract readonly wonText: string;

  init(event: GameEvent): void {
    this.event = event;
    const row = AppMain.Invoke.Config.get('prcipal_event')?.getRowFromColName('event_id', event.id);
    this.$ui._txt_title.$i18nLabel.init(row?.event_name ?? '');
    this.$ui._txt_desc.$i18nLabel.init(row?.event_desc ?? '');
    Event.on(EventKeyEnum.DPLINE_HELP, this.onHelpClosed, this);
    AppMain.Invoke.AudioMgr.playSound('eventOpen');
    this.begin();
  }

  /** Asks the server for the game. */
  protected abstract begin(): void;
  /** The player may touch, and the clock runs. */
  protected abstract play(): void;

  /** How the requests of the game name its event. */
  protected get slot(): { id: number; back?: true } {
    return { id: this.event.pos, ...(mainLineHelper.isReplay() && { back: true }) };
  }

  /** What this event asks of the player, from its column of the table. */
  protected measure(column: 'game1_passage' | 'game2_lattice' | 'game3_storm' | 'game4_questions'): number[] {
    return AppMain.Invoke.Config.getRowAttr('prcipal_event', 'event_id', this.event.id, column)!;
  }

  // ---- the help

  /** Who hasn't seen the help on this device reads it first. */
  protected playAfterHelp(): void {
    if (StorageEx.getString(this.help.seenKey)) return this.play();
    StorageEx.set(this.help.seenKey, 1);
    this.isReading = true;
    this.showHelp(() => this.onHelpClosed());
  }

  private showHelp(onFail?: () => void): void {
    AppMain.Invoke.Loader.loadPrefab(this.help.screen, 'Canvas', undefined, onFail);
  }

  private onHelpClosed(): void {
    if (!this.isReading) return;
    this.isReading = false;
    this.play();
  }

  _onBtn_helpTouchEnd(): void {
    this.showHelp();
  }

  // ---- the end

  /** Ends the event. Its outcome is handed on `after` so many seconds, or as the screen closes. */
  protected finish(after = 0): void {
    this.goesOn = true;
    mainLineHelper.finishEvent(
      { id: this.event.pos },
      (outcome) => {
        if (!this.isValid) return hand(outcome);
        this.outcome = outcome;
        this.scheduleOnce(() => this.close(), after);
      },
      () => this.giveUp(),
    );
  }

  /** Nothing comes of it: the event waits for another start. */
  protected giveUp(): void {
    const wasAwaited = this.goesOn;
    this.goesOn = false;
    if (this.isValid) this.close();
    // Otherwise the campaign went on as the screen closed: another event may run by now.
    else if (wasAwaited) mainLineHelper.leaveEvent();
  }

  override onDestroy(): void {
    if (this.outcome) hand(this.outcome);
    else if (!this.goesOn) mainLineHelper.leaveEvent();
  }

  /** The band of a win comes in `after` so many seconds. */
  protected celebrate(after = 0): void {
    const { _won, _txt_won, _img_won, _img_rays } = this.$ui;
    _txt_won.$i18nLabel.init(this.wonText);
    Object.assign(_won, { active: true, opacity: 0 });
    tween<Node>(_won)
      .delay(0.4 + after)
      .call(() => AppMain.Invoke.AudioMgr.playSound('principalFinish'))
      .to(0.2, { opacity: 255 })
      .start();
    _img_won.scale = 0.2;
    tween<Node>(_img_won)
      .delay(0.4 + after)
      .to(0.4, { scale: 1 }, 'backOut')
      .start();
    tween<Node>(_img_rays).by(30, { angle: -360 }).forever().start();
  }
}

const hand = (outcome: MainEventResult) => Event.emit(EventKeyEnum.switch_principalLine, 'finishMainEvent', outcome);
