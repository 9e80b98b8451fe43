import { orderBy } from 'es-toolkit';
import { ReminderProfessionType as Kind } from '../../data/ReminderProfessionType';
import { device } from '../../engine/device';
import { EditEvent } from '../../engine/ui/EditBox';
import { toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { asToastPrefab } from '../../foundation/dialogs/asToastPrefab';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { escapeText } from '../../foundation/i18n/escapeText';
import { lightAmber } from '../../foundation/layout/controls';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { slideIn } from '../../foundation/ui/slideIn';
import { Thor } from '../../foundation/ui/Thor';
import { getItems } from '../../home/items/getItems';
import type { FriendEntry } from '../../net/protocol';
import { friendHelper, friendSetting } from './friendHelper';
import type { FriendCard, FriendDeed, FriendTab, friendItem } from './friendItem';

const tabs: Record<string, FriendTab> = {
  _tabFriends: 'friends',
  _tabRequests: 'requests',
  _tabAdd: 'add',
  _tabBlocked: 'blocked',
};

const hereFirst = (friends: FriendEntry[]) => orderBy(friends, ['online', 'loginTime'], ['desc', 'desc']);

/** Friends, who wants to be one, who could be, and who is blocked. */
export class friendPrefab extends Thor {
  static override readonly className: string = 'friendPrefab';

  private tab: FriendTab = 'friends';
  private entries: FriendEntry[] = [];
  private readonly asked = new Set<number>();

  override start(): void {
    const { _tabFriends, _tabRequests, _editId, _labOwnId } = this.$ui;
    for (const [name, tab] of Object.entries(tabs)) this.$ui[name].on(toggled, () => this.openTab(tab));
    _tabFriends.$Toggle.isChecked = true;
    _tabFriends.$Reminder.refreshReminder([Kind.friendGive, Kind.friendSendGift]);
    _tabRequests.$Reminder.refreshReminder(Kind.FriendReq);
    _labOwnId.$Label.string = String(AppMain.Invoke.userData.getUserInfo().userId);
    _editId.on(EditEvent.entered, this._onBtnSearchTouchEnd, this);
    Event.on(EventKeyEnum.switch_friend, this.onChange, this);
    this.updateUI();
    this.load();
  }

  private openTab(tab: FriendTab): void {
    this.tab = tab;
    this.entries = [];
    this.updateUI();
    this.load();
    this.$ui._list.$ScrollView.scrollToTop();
    slideIn(this.$ui._list, { y: -16 });
  }

  /** What others have done meanwhile; whom the player looks through stays. */
  private onChange(): void {
    if (this.tab !== 'add') this.load();
  }

  @isComponentValid
  private load(): void {
    const { tab } = this;
    const take = (entries: FriendEntry[]) => {
      if (this.tab !== tab || !this.isValid) return;
      this.entries = entries;
      this.updateUI();
    };
    const info = () => AppMain.Invoke.friendData.getFriendInfo();
    if (tab === 'requests') friendHelper.getRequests(take);
    else if (tab === 'add') friendHelper.getSuggestions(take);
    else if (tab === 'friends') friendHelper.friendList(() => take(hereFirst(info().friendList ?? [])));
    else friendHelper.friendList(() => take((info().blockList ?? []) as FriendEntry[]));
  }

  @isComponentValid
  updateUI(): void {
    const { tab, entries, $ui } = this;
    $ui._headFriends.active = tab === 'friends';
    $ui._headRequests.active = tab === 'requests';
    $ui._headAdd.active = tab === 'add';
    $ui._labBlocked.active = tab === 'blocked';
    const { sentNum = 0 } = AppMain.Invoke.friendData.getFriendInfo();
    const waiting = entries.filter(({ hasGift }) => hasGift).length;
    $ui._labFriends.$i18nLabel.init('1_friend_100010', [entries.length, friendSetting('friend_limit')]);
    $ui._labBlocked.$i18nLabel.init('social_blocked', [entries.length, friendSetting('blacklist_limit')]);
    $ui._gifts.active = tab === 'friends';
    $ui._labSent.$i18nLabel.init('social_giftsSent', [sentNum, friendSetting('give_limit')]);
    $ui._labWaiting.$i18nLabel.init('social_giftsWaiting', [waiting]);
    lightAmber($ui._btnGiftAll, waiting > 0 || friendHelper.giftless().length > 0);
    lightAmber($ui._btnAcceptAll, entries.length > 0);
    const act: FriendCard['act'] = (deed, entry, card) => this.act(deed, entry, card);
    const cards = entries.map((entry) => ({ entry, tab, isAsked: this.asked.has(entry.userId), act }));
    $ui._list.$ScrollViewE.initScrollview(cards, 'friendItem');
  }

  private act(deed: FriendDeed, entry: FriendEntry, card: friendItem): void {
    const ids = [entry.userId];
    const again = () => this.load();
    if (deed === 'remove') this.askToRemove(entry);
    else if (deed === 'gift') this.gift(entry, card);
    else if (deed === 'add') this.ask(ids);
    else if (deed === 'unblock') friendHelper.unblock(ids, again);
    else friendHelper.acceptOrRefuse(deed, ids, again);
  }

  private askToRemove({ nickname, userId }: FriendEntry): void {
    const remove = () => friendHelper.remove([userId], () => this.load());
    asToastPrefab.show('social_askRemove', [escapeText(nickname)], { btnLabel: 'social_remove' }, remove);
  }

  /** First the one that has come is opened, then one goes out. */
  private gift({ userId, hasGift, isGifted }: FriendEntry, card: friendItem): void {
    if (hasGift) this.openGifts([userId]);
    else if (!isGifted) {
      friendHelper.sendGift([userId], () => {
        if (card.isValid) card.sendOff();
        this.load();
      });
    }
  }

  private openGifts(userIds: number[], then = () => this.load()): void {
    friendHelper.receiveGift(userIds, (getItemList) => {
      getItems.show({ getItemList });
      then();
    });
  }

  private ask(userIds: number[]): void {
    friendHelper.friendAddFriend(userIds, ({ blockList = [] }) => {
      TooltipText.i18nShow(blockList.length ? '1_friend_100025' : '1_friend_100019');
      for (const userId of userIds) this.asked.add(userId);
      this.updateUI();
    });
  }

  /** Opens every gift, then sends one to everybody. */
  _onBtnGiftAllTouchEnd(): void {
    const come = this.entries.filter(({ hasGift }) => hasGift).map(({ userId }) => userId);
    const sendAll = () => {
      const due = friendHelper.giftless();
      if (due.length) friendHelper.sendGift(due, () => this.load());
      else this.load();
    };
    if (come.length) this.openGifts(come, sendAll);
    else sendAll();
  }

  _onBtnAcceptAllTouchEnd(): void {
    this.answerAll('accept');
  }

  _onBtnRefuseAllTouchEnd(): void {
    this.answerAll('refuse');
  }

  private answerAll(answer: 'accept' | 'refuse'): void {
    const ids = this.entries.map(({ userId }) => userId);
    if (ids.length) friendHelper.acceptOrRefuse(answer, ids, () => this.load());
  }

  _onBtnRefreshTouchEnd(): void {
    this.load();
  }

  _onBtnSearchTouchEnd(): void {
    const id = Number(this.$ui._editId.$EditBox.string);
    if (!id) return;
    friendHelper.search(id, (found) => {
      if (!found.length) return TooltipText.i18nShow('social_nobody');
      if (!this.isValid || this.tab !== 'add') return;
      this.entries = found;
      this.updateUI();
    });
  }

  _onBtnCopyTouchEnd(): void {
    device.copyText(this.$ui._labOwnId.$Label.string);
    TooltipText.i18nShow('social_copied');
  }
}
