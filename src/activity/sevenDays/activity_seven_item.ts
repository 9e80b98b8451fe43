/*
 * Draws one day tab from data that the screen has worked out: frame and colour tell whether it is
 * chosen, lock and check whether it is ahead or its box claimed. A tap only calls choose, for
 * locked days too, and leaves the decision to the screen.
 */
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { dottedButton, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { dressFrame, framed, picture, richText, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

export interface DayTab {
  day: number;
  today: number;
  isChosen: boolean;
  isDone: boolean;
  choose(): void;
}

/** One of the seven days, which climb beside the machine. */
export class activity_seven_item extends DataThor<DayTab> {
  protected override show({ day, today, isChosen, isDone }: DayTab): void {
    const { _ground, _labDay, _locked, _done } = this.$ui;
    const isAhead = day > today;
    dressFrame(_ground, isChosen ? 'ui/panelOn' : 'ui/panel');
    // Chosen goes before ahead, and today itself doesn't count as ahead.
    _labDay.$RichText.color = isChosen ? color.cyan : isAhead ? color.dim : color.text;
    // The number carries its own markup for size and weight, which needs the rich text node.
    _labDay.$i18nLabel.init('2_halfMoonGift_1', [`<size=28><b>${day}</b></size>`]);
    _locked.active = isAhead;
    _done.active = isDone;
    // The day goes along as the argument, so the dot stands for this day's rewards alone.
    this.node.$Reminder.refreshReminder(ReminderProfessionType.ActivitySevenByDay, day);
  }

  _onTouchEnd(): void {
    this.data?.choose();
  }
}

export default widget(
  activity_seven_item,
  112,
  62,
  [
    framed('_ground', 'ui/panel', whole),
    richText('_labDay', { left: 14, centerY: 0, size: 17, weight: 600 }),
    picture('_locked', 'ui/lock', { right: 12, width: 17, height: 20, color: color.dim }),
    picture('_done', 'ui/check', { right: 8, width: 26, height: 24 }),
    redDot(),
  ],
  {
    with: dottedButton,
  },
);

/**
 * Adds the class to the engine's table of component names for the type check only; nothing of it
 * remains at run time.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    activity_seven_item: activity_seven_item;
  }
}
