/*
 * Draws one event of the rail and passes a tap on it back to whoever supplied the data. The data
 * carries the event, whether it is the chosen one, and a choose callback, so the poster holds no
 * choice of its own. Each show sets size, picture, name, countdown and red dot anew from that
 * data. The layout at the end gives the nodes that show fills through $ui.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { redDot } from '../../foundation/layout/controls';
import { box, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { countdown } from '../../foundation/widgets/Countdown';
import type { ActivityInfo } from '../../net/protocol';
import { ActivityHelper } from '../ActivityHelper';

export interface PosterData {
  activity: ActivityInfo;
  /**
   * Decides the width and the picture; the poster doesn't change it on a tap but waits for new
   * data.
   */
  isChosen: boolean;
  choose(): void;
}

/** Widths of a poster, and of the one whose event is on show. */
const usual = 150;
/**
 * Still fits the cell: 14 from the left plus 166 ends at 180 of 190.
 */
const wide = 166;

/** An event on the rail: its picture, name and time left. */
export class activityPoster extends DataThor<PosterData> {
  protected override show({ activity, isChosen }: PosterData): void {
    const { type, activityId, i18nTab, name, poster = 'unknown' } = activity;
    const { _poster, _img, _labName, _labTime } = this.$ui;
    _poster.setSize(isChosen ? wide : usual, _poster.height);
    // An event without a poster name falls back to unknown, so a chosen one loads
    // ui/poster/unknown_on. Each poster picture therefore needs a second one ending in _on.
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/poster/${poster}${isChosen ? '_on' : ''}`, _img.$Sprite);
    // A translation key wins over the plain name, which is shown as it came.
    if (i18nTab) _labName.$i18nLabel.init(i18nTab);
    else _labName.$i18nLabel.showPlain(name);
    _labTime.$Countdown.until(ActivityHelper.endOf(activity));
    const dot = ActivityHelper.getReminderTypeByActivityType(type);
    // A type without a reminder passes an empty list, so the call is still made and replaces what
    // an earlier event had set.
    _poster.$Reminder.refreshReminder(dot ?? [], activityId);
  }

  /**
   * Before any data has come a tap does nothing.
   */
  _onPosterTouchEnd(): void {
    this.data?.choose();
  }
}

export default widget(activityPoster, 190, 76, [
  box(
    '_poster',
    {
      left: 14,
      width: 150,
      height: 76,
      // show calls _poster.$Reminder, so the Reminder has to be put on this very node and not on
      // the cell around it.
      with: (node) => {
        has(Button)(node);
        has(Reminder)(node);
      },
    },
    [
      picture('_img', '', whole),
      countdown('_labTime', { left: 12, top: 8, width: 126, size: 16, weight: 600, outline: 2 }),
      text('_labName', { left: 12, bottom: 9, width: 134, size: 18, bold: true, outline: 2 }),
      redDot({ right: -4, top: -3 }),
    ],
  ),
]);

/**
 * Adds the name to the engine's list of components for the type checker alone; it produces no code
 * at run time.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    activityPoster: activityPoster;
  }
}
