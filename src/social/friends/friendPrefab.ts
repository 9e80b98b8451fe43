/*
 * Runs the friends screen: four tabs over one list, with search, the player's own id and gift
 * counts around it. load asks for the people of the current tab, stores them in entries and calls
 * updateUI, which redraws everything from tab, entries, asked and isLoaded; so change those first
 * and redraw after. Cards report taps to act, which passes the deed to friendHelper. The answer to
 * a deed loads the list again, except after asking somebody, which only marks them and redraws.
 */
import { difference, orderBy } from 'es-toolkit';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { device } from '../../engine/device';
import { game } from '../../engine/Game';
import { EditEvent } from '../../engine/ui/EditBox';
import { ToggleGroup, toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { asToastPrefab } from '../../foundation/dialogs/asToastPrefab';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { escapeText } from '../../foundation/i18n/escapeText';
import { amberButton, button, iconButton, input, lightAmber, list, popup, tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, has, row, screen, text } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { slideIn } from '../../foundation/ui/slideIn';
import { Thor } from '../../foundation/ui/Thor';
import { getItems } from '../../home/items/rewards/getItems';
import type { FriendEntry } from '../../net/protocol';
import { ZELIOSSDKHelper } from '../../sdk/ZELIOSSDKHelper';
import { friendHelper, friendSetting } from './friendHelper';
import friendCard, { type FriendCard, type FriendDeed, type FriendTab, type friendItem } from './friendItem';

/**
 * The keys are the node names in the _tabs column; start listens to each of them.
 */
const tabs: Record<string, FriendTab> = {
  _tabFriends: 'friends',
  _tabRequests: 'requests',
  _tabAdd: 'add',
  _tabBlocked: 'blocked',
};

/** Who is here comes first. Gifts that can't be opened today wait for tomorrow. */
const shownFriends = (friends: FriendEntry[] = []) =>
  orderBy(friends, ['online', 'loginTime'], ['desc', 'desc']).map((friend) => ({
    ...friend,
    hasGift: friend.hasGift && friendHelper.mayOpen(),
  }));

/** Friends, who wants to be one, who could be, and who is blocked. */
export class friendPrefab extends Thor {
  private tab: FriendTab = 'friends';
  private entries: FriendEntry[] = [];
  /** Before the answer has come, an empty list says nothing. */
  private isLoaded = false;
  /**
   * Held by this screen alone, so that people keep their tick through redraws and changes of tab.
   */
  private readonly asked = new Set<number>();

  override start(): void {
    const { _tabFriends, _tabRequests, _editId, _labOwnId } = this.$ui;
    for (const [name, tab] of Object.entries(tabs)) this.$ui[name].on(toggled, () => this.openTab(tab));
    _tabFriends.$Toggle.isChecked = true;
    _tabFriends.$Reminder.refreshReminder([Kind.friendGive, Kind.friendSendGift]);
    _tabRequests.$Reminder.refreshReminder(Kind.FriendReq);
    _labOwnId.$Label.string = String(AppMain.Invoke.userData.getUserInfo().userId);
    _editId.on(EditEvent.entered, this._onBtnSearchTouchEnd, this);
    for (const key of ['switch_friend', 'login_succ'] as const) Event.on(EventKeyEnum[key], this.onChange, this);
    this.updateUI();
    this.load();
  }

  private openTab(tab: FriendTab): void {
    // tab is set before updateUI and load, since both read it. The entries are emptied so that the
    // last tab's people aren't drawn with this tab's buttons.
    this.tab = tab;
    this.entries = [];
    this.isLoaded = false;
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
    // Kept for take, which drops the answer if the player has changed tabs or the screen has gone
    // by then.
    const { tab } = this;
    // The new list is compared with the old one place by place before it is stored. From [7, 8] to
    // [8] the first place changes, so touch on the list rests; from [7] to [7, 8] nobody moves,
    // and it doesn't.
    const take = (entries: FriendEntry[]) => {
      if (this.tab !== tab || !this.isValid) return;
      // Somebody else has come to stand under a hasty finger.
      if (this.entries.some(({ userId }, i) => userId !== entries[i]?.userId)) game.touch.rest(this.$ui._list);
      this.entries = entries;
      this.isLoaded = true;
      this.updateUI();
    };
    // A function and not a value, because friendData has to be read after friendList has its
    // answer, not when it is asked.
    const info = () => AppMain.Invoke.friendData.getFriendInfo();
    if (tab === 'requests') friendHelper.getRequests(take);
    else if (tab === 'add') friendHelper.getSuggestions(take);
    else if (tab === 'friends') friendHelper.friendList(() => take(shownFriends(info().friendList)));
    else friendHelper.friendList(() => take((info().blockList ?? []) as FriendEntry[]));
  }

  @isComponentValid
  updateUI(): void {
    const { tab, entries, $ui } = this;
    $ui._headFriends.active = tab === 'friends';
    $ui._headRequests.active = tab === 'requests' && entries.length > 0;
    $ui._headAdd.active = tab === 'add';
    $ui._labBlocked.active = tab === 'blocked';
    const { sentNum = 0 } = AppMain.Invoke.friendData.getFriendInfo();
    // For friends, hasGift has been through mayOpen in shownFriends, so this is 0 when no more can
    // be opened today.
    const waiting = entries.filter(({ hasGift }) => hasGift).length;
    $ui._labFriends.$i18nLabel.init('1_friend_100010', [entries.length, friendSetting('friend_limit')]);
    $ui._labBlocked.$i18nLabel.init('social_blocked', [entries.length, friendSetting('blacklist_limit')]);
    $ui._gifts.active = tab === 'friends';
    $ui._labSent.$i18nLabel.init('social_giftsSent', [sentNum, friendSetting('give_limit')]);
    $ui._labWaiting.$i18nLabel.init('social_giftsWaiting', [waiting]);
    // Lit as long as the button has something to do: a gift to open, or somebody to send one to.
    lightAmber($ui._btnGiftAll, waiting > 0 || friendHelper.giftless().length > 0);
    const act: FriendCard['act'] = (deed, entry, card) => this.act(deed, entry, card);
    // isAsked is looked up at each draw, which is why ask needs only updateUI and no reload.
    const cards = entries.map((entry) => ({ entry, tab, isAsked: this.asked.has(entry.userId), act }));
    $ui._list.$ScrollViewE.initScrollview(cards, 'friendItem');
    $ui._list.getChildByName('empty')!.opacity = this.isLoaded ? 255 : 0;
  }

  /**
   * The last branch is left with accept and refuse, and the types hold it to that; a new deed
   * needs a branch of its own before it.
   */
  private act(deed: FriendDeed, entry: FriendEntry, card: friendItem): void {
    const ids = [entry.userId];
    const again = () => this.load();
    // Whoever was asked before may be asked again.
    if (deed === 'unblock') this.asked.delete(entry.userId);
    if (deed === 'remove') this.askToRemove(entry);
    else if (deed === 'gift') this.gift(entry, card);
    else if (deed === 'add') this.ask(ids);
    else if (deed === 'unblock') friendHelper.unblock(ids, again);
    else friendHelper.acceptOrRefuse(deed, ids, again);
  }

  private askToRemove({ nickname, userId }: FriendEntry): void {
    const remove = () => friendHelper.remove([userId], () => this.load());
    // Nothing is removed until the dialog calls back. The nickname is a player's own wording, so
    // it is escaped before it goes into the text.
    asToastPrefab.show('social_askRemove', [escapeText(nickname)], { btnLabel: 'social_remove' }, remove);
  }

  /** First the one that has come is opened, then one goes out. */
  private gift({ userId, hasGift, isGifted }: FriendEntry, card: friendItem): void {
    // One tap does one thing. With a gift waiting it only opens it, and a later tap can send one
    // back; with isGifted and nothing waiting it does nothing.
    if (hasGift) this.openGifts([userId]);
    else if (!isGifted) {
      friendHelper.sendGift([userId], () => {
        // sendOff comes before load, since the reload may give this card to somebody else. The
        // card may also be gone when the answer comes, hence isValid.
        if (card.isValid) card.sendOff();
        this.load();
      });
    }
  }

  /**
   * Reloads after the opening unless the caller has more to do first: gift all passes sendAll,
   * which reloads by itself.
   */
  private openGifts(userIds: number[], then = () => this.load()): void {
    friendHelper.receiveGift(userIds, (getItemList) => {
      getItems.show({ getItemList });
      then();
    });
  }

  private ask(userIds: number[]): void {
    // Whoever is in the answer's blockList gets no tick: asking [7, 8] with 8 in it marks only 7.
    // A single such person is enough to change the message.
    friendHelper.friendAddFriend(userIds, ({ blockList = [] }) => {
      TooltipText.i18nShow(blockList.length ? '1_friend_100025' : '1_friend_100019');
      const refused = blockList.map(({ userId }) => userId);
      for (const userId of difference(userIds, refused)) this.asked.add(userId);
      this.updateUI();
    });
  }

  /** Opens every gift, then sends one to everybody. */
  _onBtnGiftAllTouchEnd(): void {
    const come = this.entries.filter(({ hasGift }) => hasGift).map(({ userId }) => userId);
    // giftless is asked only when this runs, after any opening. With nobody due the list is still
    // reloaded, so that opened gifts stop showing as waiting.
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
    // Unlike openTab, this keeps the present people on view until the new ones come.
    this.load();
  }

  _onBtnSearchTouchEnd(): void {
    // An empty field gives 0 and unreadable text NaN; both end the search without a message.
    const id = Number(this.$ui._editId.$EditBox.string);
    if (!id) return;
    friendHelper.search(id, (found) => {
      if (!found.length) return TooltipText.i18nShow('social_nobody');
      // The answer may come after the tab was left, and this path doesn't go through take, so it
      // needs the same check of its own.
      if (!this.isValid || this.tab !== 'add') return;
      this.entries = found;
      this.updateUI();
    });
  }

  _onBtnCopyTouchEnd(): void {
    const text = this.$ui._labOwnId.$Label.string;
    device.copyText(text);
    ZELIOSSDKHelper.copyText({ text });
    TooltipText.i18nShow('social_copied');
  }
}

/**
 * The list starts at 64, which leaves 10 below this strip of 54.
 */
const right = { left: 204, right: 0, top: 0, height: 54 };
const bulk = { width: 222, height: 54 };

/**
 * In _headAdd the field, search and refresh follow each other with gaps of 8: 0 to 270, 278 to
 * 334, 342 to 462.
 */
export default screen(friendPrefab, [
  popup('1_friend_100001', { width: 1088, height: 612 }, [
    column('_tabs', { left: 0, top: 0, width: 184, height: 260, align: 'start', with: has(ToggleGroup) }, [
      tab('_tabFriends', { key: '1_friend_100002', width: 184 }),
      tab('_tabRequests', { key: '1_friend_100003', width: 184 }),
      tab('_tabAdd', { key: '1_friend_100004', width: 184 }),
      tab('_tabBlocked', { key: '1_friend_100005', width: 184 }),
    ]),
    column('_gifts', { left: 4, bottom: 4, width: 180, height: 84, gap: 6, align: 'start', justify: 'end' }, [
      text('title', { key: 'social_giftsToday', size: 17, color: color.dim }),
      text('_labSent', { width: 180, align: 'left', size: 20, bold: true }),
      text('_labWaiting', { width: 180, align: 'left', size: 20, bold: true, color: color.amber }),
    ]),

    box('_headFriends', right, [
      text('_labFriends', { left: 2, width: 400, size: 19, weight: 600 }),
      amberButton('_btnGiftAll', '1_friend_100009', { right: 0, ...bulk }),
    ]),
    box('_headRequests', { ...right, active: false }, [
      button('_btnRefuseAll', '1_friend_100011', { right: 230, ...bulk }),
      amberButton('_btnAcceptAll', '1_friend_100012', { right: 0, ...bulk }),
    ]),
    box('_headAdd', { ...right, active: false }, [
      input('_editId', {
        left: 0,
        width: 270,
        height: 52,
        kind: 'number',
        maxLength: 10,
        hint: '1_friend_100014',
        size: 18,
      }),
      iconButton('_btnSearch', 'ui/icon/search', { left: 278, width: 56, height: 52 }),
      button('_btnRefresh', '1_friend_100016', { left: 342, width: 120, height: 52 }),
      row('own', { right: 0, width: 350, height: 52, gap: 10, justify: 'end' }, [
        text('caption', { key: '1_friend_100027', size: 17, color: color.dim }),
        text('_labOwnId', { size: 19, bold: true }),
        button('_btnCopy', '1_friend_100028', { width: 110, height: 52, size: 18 }),
      ]),
    ]),
    text('_labBlocked', { left: 206, top: 14, width: 400, size: 19, weight: 600, active: false }),

    list('_list', {
      left: 204,
      right: 0,
      top: 64,
      bottom: -22,
      cell: friendCard,
      columns: 2,
      stretch: true,
      empty: '6_principalLine_10012',
      emptyIcon: 'ui/icon/friend',
    }),
  ]),
]);
