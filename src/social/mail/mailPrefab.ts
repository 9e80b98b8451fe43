/*
 * Runs the mail screen: it fetches the letters, shows one of them in full and handles claiming and
 * deleting. Taps on rows, pushes and fetched lists all end in show, which redraws both sides from
 * the list kept by mailHelper. The screen itself remembers just the record in shown and finds its
 * position again by _id, because fetches and pushes replace records and shift the order. Below the
 * class stands the layout whose pieces it fills.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, emptyNote, lightAmber, list, redDot, scrollArea } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, fill, has, picture, text, whole } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fullScreen } from '../../home/fullScreen';
import { getItems } from '../../home/items/rewards/getItems';
import type { MailRecord } from '../../net/protocol';
import { letterTexts } from './letterTexts';
import mailGoodsItem from './mailGoodsItem';
import { hasGoods, mailHelper } from './mailHelper';
import mailItem from './mailItem';
import { showWords } from './showWords';

const everything = -1;

/** The fleet's mail room: the letters on the left, the one that is read on the right. */
export class mailPrefab extends Thor {
  /**
   * Undefined while there is no letter to show, and after a deletion until the next is picked.
   */
  private shown: MailRecord | undefined;

  override start(): void {
    const { _letters, _letter, _empty, _labHint } = this.$ui;
    // Nothing is known before the first answer, so neither the letters nor the empty note may show
    // yet.
    for (const part of [_letters, _letter, _empty, _labHint]) part.active = false;
    Event.on(EventKeyEnum.notify_mail_event, this.open, this);
    // This only redraws; the pushed letters get into the list through mailHelper's own on_mail
    // handler.
    AppMain.Invoke.Net.on('on_mail', this.updateUI, this);
    // After a new login the whole list is asked for again.
    Event.on(EventKeyEnum.login_succ, this.fetch, this);
    this.fetch();
  }

  private fetch(): void {
    mailHelper.getMail(everything, this.updateUI, this);
  }

  /** The letter on show stays; its place in the list changes when others come. */
  @isComponentValid
  updateUI(): void {
    // With nothing shown, or the letter gone from the list, place is -1 and the first letter opens
    // instead.
    this.show(Math.max(0, this.place));
  }

  private get place(): number {
    return mailHelper.getMailList().findIndex(({ _id }) => _id === this.shown?._id);
  }

  private open(index: number): void {
    // A tap on the open letter does nothing, which also keeps its animation from replaying.
    if (index === this.place) return;
    this.show(index);
    const { _sheet } = this.$ui;
    tween(_sheet).set({ y: -14, opacity: 120 }).to(0.18, { y: 0, opacity: 255 }, 'cubicOut').start();
  }

  /** Whoever sees a letter has read it. */
  private show(index: number): void {
    const { _letters, _letter, _empty, _labHint, _btnClaim } = this.$ui;
    const mail = mailHelper.getMailByIndex(index);
    // Set before the early return, so an empty list also forgets the last letter.
    this.shown = mail;
    for (const part of [_letters, _letter, _labHint]) part.active = Boolean(mail);
    _empty.active = !mail;
    if (!mail) return;
    if (!mail.read) {
      // Marked here and not on the answer, so showList below already draws it as read and another
      // redraw sends no second request.
      mail.read = true;
      mailHelper.setMailStatus([mail._id]);
    }
    this.showText(mail);
    this.showGoods(mail);
    this.showList();
    _btnClaim.$Reminder.refreshReminder(Kind.MailReceiveEnableById, mail._id);
  }

  private showText(mail: MailRecord): void {
    const { _labTitle, _labText, _labSender, _labDate, _labLeft, _text } = this.$ui;
    const { title, text, sender, daysLeft } = letterTexts(mail);
    showWords(_labTitle, title);
    showWords(_labText, text);
    showWords(_labSender, sender);
    const date = AppMain.Invoke.userData.getServerMomentBy(mail.createTime).format('YYYY/MM/DD');
    _labDate.$i18nLabel.init('1_tactics_10032', [date]);
    _labLeft.$i18nLabel.init('1_tactics_10030', [daysLeft]);
    // Otherwise a new letter could open at the place where the last one was left.
    _text.$ScrollView.scrollToTop();
  }

  private showGoods(mail: MailRecord): void {
    const { _goods, _btnClaim, _btnDelete, _text } = this.$ui;
    const { reward, receive } = mail;
    _goods.active = hasGoods(mail);
    // With goods the text ends at 196, above the goods list, which reaches from 90 to 180; without
    // them it may go down to 90, just above the line at 78.
    _text.$Widget.place = { ..._text.$Widget.place, bottom: hasGoods(mail) ? 196 : 90 };
    // Each entry carries the letter's receive flag, because a cell sees just its own entry. Copies
    // keep the flag out of the record.
    const entries = reward.map((entry) => ({ ...entry, isReceive: receive }));
    _goods.$ScrollViewE.initScrollview(entries, 'mailGoodsItem');
    _btnClaim.active = hasGoods(mail) && !receive;
    // Goods must be claimed before Delete takes the place of Claim.
    _btnDelete.active = !_btnClaim.active;
  }

  private showList(): void {
    const mails = mailHelper.getMailList();
    // The position goes along so that the row of the open letter can be lit.
    this.$ui._list.$ScrollViewE.setScrollviewDatas(mails, this.place);
    this.$ui._list.$ScrollViewE.initScrollview(mails, 'mailItem');
    lightAmber(
      this.$ui._btnClaimAll,
      mails.some((mail) => hasGoods(mail) && !mail.receive),
    );
  }

  // ---- claiming

  _onBtnClaimTouchEnd(): void {
    if (this.shown) this.claim([this.shown._id]);
  }

  _onBtnClaimAllTouchEnd(): void {
    const idsOf = (fits: (mail: MailRecord) => boolean) =>
      mailHelper
        .getMailList()
        .filter(fits)
        .map(({ _id }) => _id);
    const unclaimed = idsOf(({ receive }) => !receive);
    const unread = idsOf(({ read }) => !read);
    // Claiming and marking as read are separate requests, so unread letters without goods are
    // marked as well.
    if (unclaimed.length) this.claim(unclaimed);
    if (unread.length) mailHelper.setMailStatus(unread, this.updateUI, this);
    if (!unclaimed.length && !unread.length) TooltipText.i18nShow('task_nothingToClaim');
  }

  private claim(ids: string[]): void {
    mailHelper.getMailReward(ids, ({ rewards }) => {
      getItems.show({ getItemList: rewards });
      this.updateUI();
    });
  }

  // ---- throwing away

  _onBtnDeleteTouchEnd(): void {
    if (this.shown) this.delete([this.shown._id]);
  }

  _onBtnDeleteReadTouchEnd(): void {
    // Done means claimed for a letter with goods and read for one without, so an opened letter
    // with unclaimed goods stays.
    const done = mailHelper.getMailList().filter((mail) => (hasGoods(mail) ? mail.receive : mail.read));
    if (done.length) this.delete(done.map(({ _id }) => _id));
    else TooltipText.i18nShow('mail_nothingRead');
  }

  private delete(ids: string[]): void {
    mailHelper.deleteMails(ids, this.beginAnew, this);
  }

  @isComponentValid
  private beginAnew(): void {
    // Forgetting the letter sends updateUI to the top of the list, even if the open letter was not
    // deleted.
    this.shown = undefined;
    this.updateUI();
  }

  // ---- leaving

  override _onBtnCloseTouchEnd(): void {
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    this.close();
  }

  override _onBtnHomeTouchEnd(): void {
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    Event.emit(EventKeyEnum.switch_main, 'home');
  }
}

const paper = '#efe7d2';
const ink = { text: '#3a3428', dim: '#7a6f56', line: '#cdbf9c' };
const listWidth = 430;

/**
 * The two list buttons take 206 each, 412 of 430, and leave 18 between them. The shadow is the
 * sheet's size, moved 8 right and 10 down.
 */
export default fullScreen(mailPrefab, { title: 'ui_mail', home: true, background: 'ui/bg/mail' }, [
  box('_letters', { left: 16, top: 84, bottom: 20, width: listWidth, safe: true }, [
    list('_list', { left: 0, right: 0, top: 0, bottom: 96, cell: mailItem }),
    button('_btnDeleteRead', '1_tactics_10028', { left: 0, bottom: 30, width: 206, height: 54 }),
    amberButton('_btnClaimAll', '1_tactics_10027', { right: 0, bottom: 30, width: 206, height: 54 }),
  ]),
  text('_labHint', {
    key: '1_tactics_10029',
    left: 16,
    bottom: 16,
    width: listWidth,
    size: 16,
    color: color.dim,
    safe: true,
  }),
  box('_letter', { left: 478, right: 24, top: 84, bottom: 24, safe: true }, [
    box('_sheet', whole, [
      fill('shadow', color.ink, { left: 8, right: -8, top: 10, bottom: -10, opacity: 110 }),
      fill('paper', paper, whole),
      picture('stripes', 'ui/mail/stripes', { left: 0, right: 0, top: 0, height: 10 }),
      picture('watermark', 'ui/iconBig/ship', {
        right: 70,
        top: 250,
        width: 210,
        height: 210,
        color: ink.line,
        opacity: 90,
      }),
      picture('stamp', 'ui/mail/stamp', { right: 22, top: 26, width: 140, height: 112 }),
      text('_labTitle', { left: 36, right: 190, top: 34, size: 30, bold: true, color: ink.text }),
      text('_labSender', { left: 36, right: 190, top: 80, size: 17, color: ink.dim }),
      text('_labDate', { left: 36, right: 190, top: 106, size: 17, color: ink.dim }),
      scrollArea(
        '_text',
        { left: 36, right: 36, top: 154, bottom: 196 },
        column('content', { left: 0, right: 0, top: 0, fit: true }, [
          text('_labText', { left: 0, right: 0, flow: 'wrap', size: 22, color: ink.text, valign: 'top' }),
        ]),
      ),
      fill('line', ink.line, { left: 36, right: 36, bottom: 78, height: 1 }),
      list('_goods', { left: 36, right: 36, bottom: 90, height: 90, horizontal: true, cell: mailGoodsItem }),
      text('_labLeft', { left: 36, bottom: 28, width: 300, size: 17, color: ink.dim }),
      button('_btnDelete', '1_tactics_10034', { right: 36, bottom: 14, width: 168, height: 50 }),
      button('_btnClaim', '1_tactics_10033', { right: 36, bottom: 14, width: 168, height: 50, with: has(Reminder) }, [
        redDot(),
      ]),
    ]),
  ]),
  box('_empty', { ...whole, active: false }, [emptyNote('1_tactics_10040', 'ui/icon/mail', { active: true })]),
]);
