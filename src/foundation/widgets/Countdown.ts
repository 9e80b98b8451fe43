import { Component } from '../../engine/node/Component';
import { AppMain } from '../AppMain';
import { i18nLabel } from '../i18n/i18nLabel';
import { i18nMgr } from '../i18n/i18nMgr';
import { color } from '../layout/look';
import { type Box, has, type Piece, picture, row, type TextLook, text } from '../layout/pieces';
import { TimeTool } from '../tools/TimeTool';
import { getActivityTime } from '../tools/Util';
import { redrawAround } from '../ui/redraw';

interface CountdownOptions {
  /** Language key around the time, with it as {0}. */
  around?: string;
  /** Keys for days and hours, hours and minutes, minutes and seconds. */
  texts?: [string, string, string];
  /** As "01:23:45" instead, to the second. */
  isClock?: boolean;
  /** Language key of what stands there once the time has come; without one, nothing. */
  over?: string;
  /** Called once, when the time has come. Without it the screen around the text is drawn again: it may look different. */
  done?(): void;
}

/** Shows on its text how long it is until a time of the server, second by second. */
export class Countdown extends Component {
  private time = 0;
  private options: CountdownOptions = {};

  /** 0 is a time that has passed. */
  until(time: number, options: CountdownOptions = {}): void {
    this.time = time;
    this.options = options;
    this.unschedule(this.tick);
    if (this.left <= 0) return this.writeOver();
    this.schedule(this.tick, 1);
    this.tick();
  }

  private get left(): number {
    return this.time - AppMain.Invoke.userData.getServerTime();
  }

  private tick(): void {
    const { left, options } = this;
    if (left <= 0) {
      this.unschedule(this.tick);
      this.writeOver();
      if (options.done) options.done();
      else redrawAround(this.node);
      return;
    }
    const { str, params } = getActivityTime(left, options.texts);
    const time = options.isClock ? TimeTool.getStrHHmmss(left) : i18nMgr._getLabel(str, params);
    this.write(options.around ? i18nMgr._getLabel(options.around, [time]) : time);
  }

  private writeOver(): void {
    const { over } = this.options;
    this.write(over ? i18nMgr._getLabel(over) : '');
  }

  private write(words: string): void {
    this.getComponent(i18nLabel)!.showPlain(words);
  }
}

/** A text that counts down to a time: `$ui._time.$Countdown.until(time)`. */
export const countdown = (name: string, look: TextLook = {}): Piece => text(name, { ...look, with: has(Countdown) });

/** A clock and the countdown `time` at the right end of a row; a `caption` may stand between them. */
export function clockRow(
  name: string,
  place: Box,
  time: string,
  { outline, caption }: Pick<TextLook, 'outline'> & { caption?: Piece } = {},
): Piece {
  return row(name, { width: 400, height: 24, justify: 'end', ...place }, [
    picture('clock', 'ui/icon/clock', { width: 22, height: 22, color: color.cyan }),
    ...(caption ? [caption] : []),
    countdown(time, { size: 18, weight: 600, color: color.cyan, outline }),
  ]);
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    Countdown: Countdown;
  }
}
