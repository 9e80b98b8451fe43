/*
 * Shows one partner of private talk and passes on what is tapped there. The cell changes no list
 * itself: it tells its index on the bus, and that index counts in the list it was filled from. Its
 * dot follows the reminder that chatHelper registers for a single partner, asked with the user's
 * id.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, has, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import headPrefab from '../../home/items/heads/headPrefab';
import { chatHelper } from './chatHelper';
import type { PrivateChatPartner } from './privateChats';

const shownLetters = 3;

/** A partner of private talk. */
export class chatPchatListItem extends Thor {
  private partner: PrivateChatPartner | null = null;
  private index = 0;

  setData(partner: PrivateChatPartner, index: number): void {
    // Both are kept for the touches: they tell the index, and removing needs the partner, so
    // setData has to come before any touch.
    Object.assign(this, { partner, index });
    const { _chosen, _head, _labName, _badge } = this.$ui;
    const { userId, headIcon, headFrame, gender, name, select = false } = partner;
    _chosen.active = select;
    _head.$headPrefab.setData({ flag: headIcon, headFrame, gender });
    // Spreading the name splits it by code points, so a character made of two UTF-16 units isn't
    // cut in half. "Annabel" becomes "Ann...".
    _labName.$Label.string = `${[...name].slice(0, shownLetters).join('')}...`;
    _badge.$Reminder.refreshReminder(Kind.CHATSINGLECHATPEOREDPOINT, userId);
  }

  _onTouchEnd(): void {
    Event.emit(EventKeyEnum.CHATTYPEDATA_UPDATE, 'updatePrivateChat', this.index);
  }

  _onBtnRemoveTouchEnd(): void {
    // The id is read before the event goes out: taking a partner off the list fills the cells
    // anew, and this one may hold somebody else afterwards.
    const { userId } = this.partner!;
    Event.emit(EventKeyEnum.CHATTYPEDATA_UPDATE, 'delPrivateChat', this.index);
    chatHelper.removeChatUser(userId);
    AppMain.Invoke.AudioMgr.playSound('common_quit');
  }
}

/**
 * The head ends at 54 and the cross begins at 56 of 80, so the two don't overlap. Its 58 px of
 * height end above the name.
 */
export default widget(
  chatPchatListItem,
  80,
  84,
  [
    box('_chosen', { ...whole, active: false }, [
      fill('ground', '#1d4354', whole),
      fill('edge', color.cyan, { left: 0, top: 0, bottom: 0, width: 4 }),
    ]),
    placed('_head', headPrefab, { left: 8, top: 8, width: 46, height: 46 }),
    text('_labName', { left: 4, right: 4, bottom: 4, size: 16, align: 'center' }),
    // Beside the head: a thumb that means the partner doesn't remove them.
    box('_btnRemove', { right: 0, top: 0, width: 24, height: 58, with: has(Button) }, [
      picture('icon', 'ui/close', { width: 11, height: 11, color: color.dim }),
    ]),
    box('_badge', { left: 2, top: 4, width: 16, height: 16, with: has(Reminder) }, [redDot({ left: 0, top: 0 })]),
  ],
  { with: has(Button) },
);
