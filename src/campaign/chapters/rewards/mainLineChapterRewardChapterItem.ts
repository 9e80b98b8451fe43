/*
 * Shows one chapter as a tab beside the goals. mainLineChapterRewardPrefab makes the entries and
 * marks the chosen one. A touch changes nothing here but emits MAINLINECHAPTERREWARD; that screen
 * then takes the new position and fills the tabs again.
 */
import { Reminder } from '../../../data/reminders/Reminder';
import { ReminderProfessionType } from '../../../data/reminders/ReminderProfessionType';
import { Button } from '../../../engine/ui/Button';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { redDot } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { dressed, dressFrame, framed, has, text, whole, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';

export interface ChapterTab {
  chapter: number;
  isChosen: boolean;
}

/** Opens the goals of one chapter; its dot tells of rewards that wait there. */
export class mainLineChapterRewardChapterItem extends DataThor<ChapterTab> {
  protected override show({ chapter, isChosen }: ChapterTab): void {
    const { _img_tab, _txt_chapter } = this.$ui;
    dressFrame(_img_tab, isChosen ? 'ui/panelOn' : 'ui/panel');
    _txt_chapter.$i18nLabel.init('6_mainLine_10021', [chapter]);
    _txt_chapter.$Label.color = isChosen ? color.cyan : color.text;
    _img_tab.$Reminder.refreshReminder(ReminderProfessionType.MAINLINECHAPTERREWARD, chapter);
  }

  _onImg_tabTouchEnd(): void {
    // Sends a place counted from 0, so chapter 4 goes out as 3; without data it counts as chapter
    // 1, place 0. The command has to match the one in onChapter of mainLineChapterRewardPrefab,
    // which drops any other.
    Event.emit(EventKeyEnum.MAINLINECHAPTERREWARD, 'refreshChapterScrollView', (this.data?.chapter ?? 1) - 1);
  }
}

export default widget(mainLineChapterRewardChapterItem, 186, 56, [
  framed('_img_tab', 'ui/panel', dressed({ ...whole, with: has(Button) }, has(Reminder)), [
    text('_txt_chapter', { left: 18, right: 14, size: 20, weight: 600 }),
    redDot({ right: 4, top: 2 }),
  ]),
]);
