import type { ReminderProfessionType } from '../../data/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { Thor } from '../../foundation/ui/Thor';

/** A pool on the left of the build screen, with the face of what it gives. */
export class PoolTab extends Thor {
  static override readonly className: string = 'PoolTab';

  show(face: number | string, isOn: boolean): void {
    const { _picture, _name, _second } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/draw/tab/${face}${isOn ? '_on' : ''}`, _picture.$Sprite);
    _name.$Label.color = isOn ? color.cyan : color.text;
    _second.$Label.color = isOn ? '#c8f0f8' : '#a9bccb';
  }

  countDown(time: number): void {
    this.$ui._second.$Countdown.until(time);
  }

  watch(kinds: ReminderProfessionType[]): void {
    this.$ui._dot.$Reminder.refreshReminder(kinds);
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    PoolTab: PoolTab;
  }
}
