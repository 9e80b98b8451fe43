/*
 * Draws one tab of the build screen and changes its picture, colours, clock and dot on demand.
 * `poolTab` lays out the piece with the child names that `PoolTab` looks up through `$ui`, so a
 * name changed in one place has to change in the other. The class keeps no state of its own: the
 * caller hands over the face, the end time and the kinds of reminder.
 */
import { Reminder } from '../../data/reminders/Reminder';
import type { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, has, type Piece, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { countdown } from '../../foundation/widgets/Countdown';

/** A pool on the left of the build screen, with the face of what it gives. */
export class PoolTab extends Thor {
  /**
   * `isOn` picks the lit variant of the picture: face 21501 loads `ui/draw/tab/21501_on` when on
   * and `ui/draw/tab/21501` when off.
   */
  show(face: number | string, isOn: boolean): void {
    const { _picture, _name, _second } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/draw/tab/${face}${isOn ? '_on' : ''}`, _picture.$Sprite);
    _name.$Label.color = isOn ? color.cyan : color.text;
    _second.$Label.color = isOn ? '#c8f0f8' : '#a9bccb';
  }

  /**
   * The clock runs in the same `_second` line that may hold words, so only a tab built without a
   * `second` key should get an end time.
   */
  countDown(time: number): void {
    this.$ui._second.$Countdown.until(time);
  }

  watch(kinds: ReminderProfessionType[]): void {
    this.$ui._dot.$Reminder.refreshReminder(kinds);
  }
}

const words = { left: 14, width: 124 };

/** `second` is a language key; without one a clock may run there. */
export const poolTab = (name: string, key: string, second?: string): Piece =>
  placed(
    name,
    widget(PoolTab, 184, 76, [
      picture('_picture', '', whole),
      text('_name', { key, size: 19, bold: true, outline: 2, ...words, centerY: 11 }),
      countdown('_second', { key: second, size: 16, outline: 2, ...words, centerY: -12 }),
      box('_dot', { ...whole, with: has(Reminder) }, [redDot({ right: -4, top: -4 })]),
    ]),
    { with: has(Button) },
  );

declare module '../../engine/node/Component' {
  interface ComponentNames {
    PoolTab: PoolTab;
  }
}
