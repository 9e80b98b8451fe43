import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { ActivityPanel } from '../ActivityPanel';
import { isSettling, settling } from './settling';

/** An event in which one fights for a place. Before its end the places are counted, and nobody fights any more. */
export abstract class ChallengePanel<State extends object> extends ActivityPanel<State> {
  /** Words around the time left, and those while the places are counted. */
  protected abstract readonly clock: { open: [string, string, string]; settling: string };

  override start(): void {
    Event.on(EventKeyEnum.endBattle_callback, this.updateUI, this);
    super.start();
  }

  protected showClock(): void {
    const { _labClock, _eventTime } = this.$ui;
    const { open, settling: counted } = this.clock;
    // These tell of the same end.
    _eventTime.active = false;
    if (this.isSettling) _labClock.$Countdown.until(this.end, { texts: [counted, counted, counted] });
    else _labClock.$Countdown.until(this.end - settling, { texts: open });
  }

  protected get isSettling(): boolean {
    return isSettling(this.end, AppMain.Invoke.userData.getServerTime());
  }
}
