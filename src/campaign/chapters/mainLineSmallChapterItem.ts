/*
 * Draws one chapter of the list and lets the player go to it. show compares the chapter with
 * getMainLineChapterInfo, the highest one that is open, and turns on either the texts or the lock;
 * only for an open chapter does showProgress choose the progress line. A touch makes the same
 * comparison again before it calls visitChapter, so it does nothing on a closed chapter or on the
 * one already on the map.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { dressed, dressFrame, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { endingCompletion, isReplayed, lastThreadOf, visitChapter } from './chapters';

export interface SmallChapterEntry {
  chapter: number;
  /** It is on the map now. */
  isShown: boolean;
}

/** A chapter in the list below the map: how far the player is in it, and the way there. */
export class mainLineSmallChapterItem extends DataThor<SmallChapterEntry> {
  protected override show({ chapter, isShown }: SmallChapterEntry): void {
    const isOpen = chapter <= AppMain.Invoke.mainLineData.getMainLineChapterInfo();
    const { _img_samllChapter_nor, _txt_chapter, _txt_name, _txt_progress, _img_lock, _txt_locked } = this.$ui;
    dressFrame(_img_samllChapter_nor, isShown ? 'ui/panelOn' : 'ui/panel');
    // Both sets are written each time, so that an entry shown after one of the other kind leaves
    // none of the old nodes visible.
    for (const node of [_txt_chapter, _txt_name, _txt_progress]) node.active = isOpen;
    for (const node of [_img_lock, _txt_locked]) node.active = !isOpen;
    // Both texts get the same words, since just one of them is active.
    _txt_chapter.$Label.string = _txt_locked.$Label.string = `CHAPTER ${chapter}`;
    _txt_chapter.$Label.color = isShown ? color.cyan : color.dim;
    const name = AppMain.Invoke.Config.getRowAttr('principal_renown_chapter', 'chapter', chapter, 'chapter_name');
    _txt_name.$i18nLabel.init(name ?? '');
    _img_samllChapter_nor.$Reminder.refreshReminder(ReminderProfessionType.MAINLINECHAPTERREWARD, chapter);
    if (isOpen) this.showProgress(chapter);
  }

  /**
   * Goes from the special case to the general one: a replayed chapter, then the one the player has
   * reached, then the earlier ones with their completion. With the player in chapter 5 and no
   * replay, chapter 5 gets 6_mainLine_10052 in cyan, while chapter 3 with 60 seen gets
   * 6_mainLine_10055 with 60 in dim, or in green once it is at 100.
   */
  private showProgress(chapter: number): void {
    const { $i18nLabel, $Label } = this.$ui._txt_progress;
    const seen = endingCompletion(lastThreadOf(chapter));
    $Label.color = color.cyan;
    if (isReplayed(chapter)) return $i18nLabel.init('6_mainLine_10053');
    if (chapter === AppMain.Invoke.mainLineData.getMainLineChapterInfo()) return $i18nLabel.init('6_mainLine_10052');
    $Label.color = seen === 100 ? color.green : color.dim;
    $i18nLabel.init('6_mainLine_10055', [seen]);
  }

  _onImg_samllChapter_norTouchEnd(): void {
    const { chapter, isShown } = this.content;
    if (!isShown && chapter <= AppMain.Invoke.mainLineData.getMainLineChapterInfo()) visitChapter(chapter);
  }
}

export default widget(mainLineSmallChapterItem, 212, 64, [
  framed('_img_samllChapter_nor', 'ui/panel', dressed({ ...whole, with: has(Button) }, has(Reminder)), [
    text('_txt_chapter', { left: 14, top: 8, width: 84, size: 16, weight: 600 }),
    text('_txt_progress', { right: 18, top: 8, width: 96, size: 16, weight: 600 }),
    text('_txt_name', { left: 14, right: 12, bottom: 9, size: 18, bold: true }),
    picture('_img_lock', 'ui/lock', { left: 20, width: 22, height: 22, color: color.dim, active: false }),
    text('_txt_locked', { left: 56, right: 12, size: 20, weight: 600, color: color.dim, active: false }),
    redDot({ right: 2, top: 2 }),
  ]),
]);
