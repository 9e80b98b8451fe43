import { ReminderProfessionType as Kind } from '../../data/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { Thor } from '../../foundation/ui/Thor';
import { chatHelper } from './chatHelper';
import type { PrivateChatPartner } from './privateChats';

const shownLetters = 3;

/** A partner of private talk. */
export class chatPchatListItem extends Thor {
  static override readonly className: string = 'chatPchatListItem';

  private partner: PrivateChatPartner | null = null;
  private index = 0;

  setData(partner: PrivateChatPartner, index: number): void {
    Object.assign(this, { partner, index });
    const { _chosen, _head, _labName, _badge } = this.$ui;
    const { userId, headIcon, headFrame, gender, name, select = false } = partner;
    _chosen.active = select;
    _head.$headPrefab.setData({ flag: headIcon, headFrame, gender });
    _labName.$Label.string = `${[...name].slice(0, shownLetters).join('')}...`;
    _badge.$Reminder.refreshReminder(Kind.CHATSINGLECHATPEOREDPOINT, userId);
  }

  _onTouchEnd(): void {
    Event.emit(EventKeyEnum.CHATTYPEDATA_UPDATE, 'updatePrivateChat', this.index);
  }

  _onBtnRemoveTouchEnd(): void {
    const { userId } = this.partner!;
    Event.emit(EventKeyEnum.CHATTYPEDATA_UPDATE, 'delPrivateChat', this.index);
    chatHelper.removeChatUser(userId);
    AppMain.Invoke.AudioMgr.playSound('common_quit');
  }
}
