/*
 * Holds the player's mail in one static list that screens and red dots share. A full answer from
 * getMail replaces the list, pushes are merged into it, and reading, claiming and deleting change
 * it once the server has answered. After each such change markChanged reports the mail kinds to
 * ReminderProxy, whose commands, set up by registerReminder, count from the same list.
 */
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import { lookUp } from '../../net/lookUp';
import type { ItemEntry, MailRecord } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';

const allKinds = -1;
const kinds = [
  Kind.MailServerRed,
  Kind.MailUnread,
  Kind.MailReceiveEnable,
  Kind.MailUnreadById,
  Kind.MailReceiveEnableById,
];

export const hasGoods = ({ reward }: MailRecord) => reward.length > 0;
/**
 * A letter without goods never waits, even while its receive flag is false.
 */
const waits = (mail: MailRecord) => hasGoods(mail) && !mail.receive;

/** The player's mail, the newest first. */
export class mailHelper {
  private static listens = false;
  private static mails: MailRecord[] = [];
  /** The server has told of mail, and the list wasn't asked for yet. */
  private static hasNews = false;
  private static isLoaded = false;

  /** From now on new mail joins the list and lights its dots. */
  static addPushMsgListener(): void {
    if (mailHelper.listens) return;
    mailHelper.listens = true;
    AppMain.Invoke.Net.on('on_mail', ({ list }) => {
      // A pushed letter replaces the one known by the same _id and moves to the front: pushing [b,
      // c] onto [a, b] gives [b, c, a].
      const known = new Set(list.map(({ _id }) => _id));
      mailHelper.mails = [...list, ...mailHelper.mails.filter(({ _id }) => !known.has(_id))];
      // Once the whole list is here, the other kinds count the news from it, so this flag stays
      // down.
      mailHelper.hasNews = !mailHelper.isLoaded;
      mailHelper.markChanged();
    });
  }

  static getMail(type = allKinds, callback?: () => void, owner?: unknown): void {
    lookUp('game.mailHandler.getMail', { type }, ({ list }) => {
      // New record objects take the place of the old ones, so a screen must find its letter again
      // by _id.
      mailHelper.mails = list;
      mailHelper.isLoaded = true;
      mailHelper.hasNews = false;
      mailHelper.markChanged();
      callback?.call(owner);
    });
  }

  static getMailList(): MailRecord[] {
    return mailHelper.mails;
  }

  static getMailByIndex(index: number): MailRecord | undefined {
    return mailHelper.mails[index];
  }

  /** Marks mails as read. */
  static setMailStatus(ids: string[], callback?: () => void, owner?: unknown): void {
    lookUp('game.mailHandler.setStatus', { ids }, () => {
      for (const mail of mailHelper.named(ids)) mail.read = true;
      mailHelper.markChanged();
      callback?.call(owner);
    });
  }

  /** Claims what came with mails. What finds no room aboard stays where it is. */
  static getMailReward(ids: string[], callback?: (result: { rewards: ItemEntry[] }) => void, owner?: unknown): void {
    requestOnce('game.mailHandler.getReward', { ids }, ({ rewards, ids: claimed }) => {
      // Only ids named in the answer count as claimed: asking for [a, b] and getting [a] leaves b
      // waiting.
      for (const mail of mailHelper.named(claimed)) mail.read = mail.receive = true;
      mailHelper.markChanged();
      callback?.call(owner, { rewards });
    });
  }

  static deleteMails(ids: string[], callback?: () => void, owner?: unknown): void {
    requestOnce('game.mailHandler.delete', { ids }, () => {
      // A letter whose goods still wait stays listed even when its id was asked for.
      const gone = mailHelper.named(ids).filter((mail) => !waits(mail));
      mailHelper.mails = mailHelper.mails.filter((mail) => !gone.includes(mail));
      mailHelper.markChanged();
      callback?.call(owner);
    });
  }

  static registerReminder(): void {
    const count = (kind: Kind, isCounted: (mail: MailRecord) => boolean) =>
      ReminderProxy.registerCommand(kind, (id) => {
        // Without an id this counts over the whole list; with one, just that letter.
        return mailHelper.mails.filter((mail) => isCounted(mail) && (!id || mail._id === id)).length;
      });
    ReminderProxy.registerCommand(Kind.MailServerRed, () => mailHelper.hasNews);
    for (const kind of [Kind.MailUnread, Kind.MailUnreadById]) count(kind, ({ read }) => !read);
    for (const kind of [Kind.MailReceiveEnable, Kind.MailReceiveEnableById]) count(kind, waits);
  }

  private static named(ids: string[]): MailRecord[] {
    return mailHelper.mails.filter(({ _id }) => ids.includes(_id));
  }

  private static markChanged(): void {
    ReminderProxy.changeValues(kinds);
  }
}
