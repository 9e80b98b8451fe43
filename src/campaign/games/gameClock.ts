/*
 * Counts a game's time down and calls back once it is over. wind() sets the time and the callback,
 * run() starts the clock, and stop() halts it. Frames and returns from the background both spend
 * time through take(), which draws the rest, warns in the last seconds and ends the clock.
 */
import { application } from '../../engine/device';
import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { picture, text, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';

/** From here on every second is heard. */
const lastSeconds = 5;

/** The time that is left for a game. It also runs while the application is in the background. */
export class gameClock extends Thor {
  /**
   * While this is false take() ignores all time, from frames as well as from the background.
   */
  isRunning = false;
  private total = 1;
  private left = 1;
  private onEnd: () => void = () => {};
  private leftAt = 0;

  /**
   * The handlers are arrow fields: they keep their this, and onDestroy() can take off the very
   * same functions.
   */
  override onLoad(): void {
    application.on('hide', this.onHide);
    application.on('show', this.onShow);
  }

  override onDestroy(): void {
    application.off('hide', this.onHide);
    application.off('show', this.onShow);
  }

  /** Full, and at rest until it is started. */
  wind(seconds: number, onEnd: () => void): void {
    // Winding a running clock also stops it. The seconds have to be more than 0, because draw()
    // divides by them.
    Object.assign(this, { total: seconds, left: seconds, onEnd, isRunning: false });
    this.draw();
  }

  run(): void {
    this.isRunning = true;
    // It may be started in the background, too.
    this.leftAt = AppMain.Invoke.userData.getServerTime();
  }

  stop(): void {
    this.isRunning = false;
  }

  /**
   * Spends some seconds, be it a frame's fraction or a long absence at once. The rest never falls
   * below 0.
   */
  take(seconds: number): void {
    if (!this.isRunning) return;
    const before = Math.floor(this.left);
    this.left = Math.max(0, this.left - seconds);
    this.draw();
    if (this.left > 0) {
      // Warns when a whole second is passed below the limit: from 5.01 to 4.99 it ticks, from 4.99
      // to 4.97 it doesn't. A jump over several seconds ticks once.
      if (Math.floor(this.left) < before && this.left < lastSeconds) this.warn();
      return;
    }
    // Stopped before the callback, so that a callback may wind and run the clock again without
    // being undone.
    this.stop();
    this.onEnd();
  }

  override update(dt: number): void {
    this.take(dt);
  }

  /**
   * Server time is in milliseconds; onShow turns the difference into whole seconds, so 7900 away
   * costs 7.
   */
  private readonly onHide = () => {
    this.leftAt = AppMain.Invoke.userData.getServerTime();
  };

  /** By the game's own time: a device's clock that was set back wins nobody a second. */
  private readonly onShow = () => this.take(Math.floor((AppMain.Invoke.userData.getServerTime() - this.leftAt) / 1000));

  private draw(): void {
    const { _bar, _head, _txt_time } = this.$ui;
    const share = this.left / this.total;
    _bar.$ProgressBar.progress = share;
    // The bar's x is its middle: with a quarter left, the head stands at (0.25 - 0.5) * 210 =
    // -52.5 from there.
    _head.x = _bar.x + (share - 0.5) * _bar.width;
    // Rounded down, so the last second reads 0 before the clock ends.
    _txt_time.$Label.string = `${Math.floor(this.left)} / ${this.total}`;
    _txt_time.$Label.color = this.left < lastSeconds ? color.red : color.text;
  }

  private warn(): void {
    const { _txt_time } = this.$ui;
    AppMain.Invoke.AudioMgr.playSound('clockTick');
    tweens.stop(_txt_time);
    tween<Node>(_txt_time).set({ scale: 1.2 }).to(0.3, { scale: 1 }, 'cubicOut').start();
  }
}

export default widget(gameClock, 340, 44, [
  picture('icon', 'ui/icon/clock', { left: 0, width: 26, height: 26 }),
  progressBar('_bar', { left: 36, width: 210, height: 10 }),
  picture('_head', 'ui/knob', { width: 10, height: 24 }),
  text('_txt_time', { right: 0, width: 84, size: 22, bold: true, align: 'right' }),
]);

/**
 * Adds the class to the engine's component names, for typed access such as _clock.$gameClock.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    gameClock: gameClock;
  }
}
