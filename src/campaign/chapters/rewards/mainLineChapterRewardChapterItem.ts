import { ReminderProfessionType } from '../../../data/ReminderProfessionType';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { color } from '../../../foundation/layout/look';
import { dressFrame } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';

export interface ChapterTab {
  chapter: number;
  isChosen: boolean;
}

/** Opens the goals of one chapter; its dot tells of rewards that wait there. */
export class mainLineChapterRewardChapterItem extends DataThor<ChapterTab> {
  static override readonly className: string = 'mainLineChapterRewardChapterItem';

  protected override show({ chapter, isChosen }: ChapterTab): void {
    const { _img_tab, _txt_chapter } = this.$ui;
    dressFrame(_img_tab, isChosen ? 'ui/panelOn' : 'ui/panel');
    _txt_chapter.$i18nLabel.init('6_mainLine_10021', [chapter]);
    _txt_chapter.$Label.color = isChosen ? color.cyan : color.text;
    _img_tab.$Reminder.refreshReminder(ReminderProfessionType.MAINLINECHAPTERREWARD, chapter);
  }

  _onImg_tabTouchEnd(): void {
    Event.emit(EventKeyEnum.MAINLINECHAPTERREWARD, 'refreshChapterScrollView', (this.data?.chapter ?? 1) - 1);
  }
}
