/*
 * Draws one letter as a row of the mail list and reports taps on it. setData keeps the record and
 * its position, then updateUI draws from them; a tap sends just the position through
 * notify_mail_event, and mailPrefab opens the letter found there.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, dressFrame, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import type { MailRecord } from '../../net/protocol';
import { letterTexts } from './letterTexts';
import { hasGoods } from './mailHelper';
import { showWords } from './showWords';

/** A letter in the list: sealed until it was read, with its goods until they were claimed. */
export class mailItem extends Thor {
  private mail: MailRecord | null = null;
  private index = 0;
  private isShown = false;

  /**
   * The row is lit when its own index equals shown, so a shown of -1 lights none.
   */
  setData(mail: MailRecord, index: number, _all: MailRecord[], shown: number): void {
    Object.assign(this, { mail, index, isShown: index === shown });
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    // Nothing can be drawn before setData has brought a letter.
    if (!this.mail) return;
    const { _ground, _envelope, _labTitle, _labFrom, _gift } = this.$ui;
    const { _id, read, receive, createTime } = this.mail;
    const { title } = letterTexts(this.mail);
    dressFrame(_ground, this.isShown ? 'ui/panelOn' : 'ui/row');
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/mail/${read ? 'read' : 'sealed'}`, _envelope.$Sprite);
    showWords(_labTitle, title);
    _labTitle.$Label.color = read ? color.dim : color.text;
    // This label shows the day the letter was made, not its sender.
    _labFrom.$Label.string = AppMain.Invoke.userData.getServerMomentBy(createTime).format('YYYY/MM/DD');
    _gift.active = hasGoods(this.mail) && !receive;
    // Passing _id narrows both kinds to this letter, so the dot doesn't answer for the rest of the
    // mail.
    this.$ui._badge.$Reminder.refreshReminder([Kind.MailUnreadById, Kind.MailReceiveEnableById], _id);
  }

  _onTouchEnd(): void {
    // The index only means something against the list the row was drawn from, so the rows must be
    // redrawn whenever its order changes.
    Event.emit(EventKeyEnum.notify_mail_event, this.index);
  }
}

export default widget(
  mailItem,
  430,
  78,
  [
    framed('_ground', 'ui/row', whole),
    picture('_envelope', '', { left: 12, width: 60, height: 52 }),
    text('_labTitle', { left: 84, right: 60, top: 13, size: 20, bold: true }),
    text('_labFrom', { left: 84, right: 60, bottom: 12, size: 16, color: color.dim }),
    picture('_gift', 'ui/icon/gift', { right: 18, width: 28, height: 28, color: color.amber }),
    box('_badge', { right: 0, top: 0, width: 20, height: 20, with: has(Reminder) }, [redDot()]),
  ],
  { with: has(Button) },
);
