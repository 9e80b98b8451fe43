/*
 * Draws one stage of the list and answers a touch on it. The entry's state picks between lock and
 * percentage, and its selection sets the frame and the colour of the name. A touch changes nothing
 * in the row itself: it either explains the lock or sends the stage number over the event bus, and
 * a new look comes only with the next entry.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import type { Node } from '../../engine/node/Node';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { dressFrame, framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { campSign, markCamps } from '../camps/campView';
import type { ChapterEntry } from './chapterStates';

/** A stage of the story, in the list beside its chapters. */
export class principalLineChapterItem extends DataThor<ChapterEntry> {
  protected override show({ row, state, isSelected }: ChapterEntry): void {
    const { _face, _txt_stage, _txt_name, _txt_state, _img_lock } = this.$ui;
    const stage = row.big_chapter;
    const isLocked = state === 'locked';
    // Selection wins over the lock: a selected stage is cyan even when locked, and dim is left for
    // locked ones that are not selected.
    const ink = isSelected ? color.cyan : isLocked ? color.dim : color.text;
    dressFrame(_face, isSelected ? 'ui/panelOn' : 'ui/panel');
    _txt_stage.$i18nLabel.init('6_mainLine_10051', [stage]);
    _txt_name.$i18nLabel.init(row.big_chapter_name);
    _txt_name.$Label.color = ink;
    // A finished stage shows 100 without asking progressIn, and a locked one shows no figure,
    // since the lock sits in the same corner.
    _txt_state.$Label.string = isLocked ? '' : `${state === 'finished' ? 100 : progressIn(stage)}%`;
    _img_lock.active = isLocked;
    const signs = [this.$ui._img_camp0, this.$ui._img_camp1];
    markCamps(signs, row.camp_id, campSign);
    const { PRINCIPALBACKCHAPTERBYBIGCHAPTERID, PRINCIPALBACKCHAPTERBYBIGCHAPTERIDING } = Kind;
    this.$ui._face.$Reminder.refreshReminder(
      [PRINCIPALBACKCHAPTERBYBIGCHAPTERID, PRINCIPALBACKCHAPTERBYBIGCHAPTERIDING],
      stage,
    );
  }

  _onFaceTouchEnd(): void {
    // Without an entry there is neither a stage nor a state to act on.
    if (!this.data) return;
    const stage = this.data.row.big_chapter;
    // The tooltip names the stage before this one: a touch on locked stage 4 passes LAN.stage_3.
    if (this.data.state === 'locked') TooltipText.i18nShow('1_reversi_event_100025', [`LAN.stage_${stage - 1}`]);
    else Event.emit(EventKeyEnum.PRINCIPALLINECHAPTERINFOITEM, 'selectBigChapterEvent', stage);
  }
}

/**
 * Measures the player's current thread against the configuration of the stage. A missing threadId
 * counts as 0, so percentAt still gets a number.
 */
function progressIn(stage: number): number {
  const { PrincipalLineMgr, principalLineData } = AppMain.Invoke;
  const { threadId = 0 } = principalLineData.getPrincipalLineInfo();
  return PrincipalLineMgr.percentAt(threadId, PrincipalLineMgr.getBigChaptersConfig(stage));
}

const pressable = (node: Node) => {
  node.addComponent(Button);
  node.addComponent(Reminder);
};

export default widget(principalLineChapterItem, 256, 104, [
  framed('_face', 'ui/panel', { ...whole, with: pressable }, [
    text('_txt_stage', { left: 16, top: 12, width: 120, size: 16, weight: 600, color: color.dim }),
    text('_txt_name', { left: 16, right: 12, top: 34, height: 28, size: 20, bold: true }),
    picture('_img_camp0', '', { left: 16, bottom: 10, width: 24, height: 24 }),
    picture('_img_camp1', '', { left: 46, bottom: 10, width: 24, height: 24 }),
    text('_txt_state', { right: 16, bottom: 10, width: 90, size: 18, bold: true }),
    picture('_img_lock', 'ui/lock', { right: 14, bottom: 10, width: 24, height: 24 }),
    redDot({ right: -3, top: -5 }),
  ]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    principalLineChapterItem: principalLineChapterItem;
  }
}
