/*
 * Runs the chat screen: its tabs, the scrolling list of lines, the private partners and the input
 * with its cooldown bar. Opening a tab stores its id in chatData, empties the list and, where
 * there is something to read, asks for its lines. Answers come back through onUpdate, which leaves
 * them in news, and the next update draws them with showLines. Whether the view then goes to the
 * end or holds its place depends on isAtEnd, which scrolling keeps current. Sending is left to
 * sendWritten, which reads the same open tab from chatData.
 */
import { sumBy } from 'es-toolkit';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { device } from '../../engine/device';
import { type Node, NodeEvent } from '../../engine/node/Node';
import { liveLabels } from '../../engine/text/Label';
import { tween, tweens } from '../../engine/time/Tween';
import { EditEvent } from '../../engine/ui/EditBox';
import { ScrollEvent } from '../../engine/ui/ScrollView';
import { toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { Thor } from '../../foundation/ui/Thor';
import type { UserInfo } from '../../net/protocol';
import type { ChatMessage } from './chatData';
import { chatHelper } from './chatHelper';
import chatListItem, { type chatListItem as chatListItemRow } from './chatListItem';
import { heightOf, isSystemLine, measureAnew } from './chatRows';
import { chatSetting } from './chatSettings';
import chatSysItem, { type chatSysItem as chatSysItemRow } from './chatSysItem';
import { ChatChannel } from './chatTypes';
import type { PrivateChatPartner } from './privateChats';
import { cooldownOf, sendWritten } from './sending';

interface Tab {
  node: string;
  id: number;
  title: string;
}

const tabs: Tab[] = [
  { node: '_tabServer', id: ChatChannel.server, title: '6_chatBase_10007' },
  { node: '_tabCross', id: ChatChannel.cross, title: '6_chatBase_10006' },
  { node: '_tabGuild', id: ChatChannel.guild, title: '1_chat_100003' },
  { node: '_tabSystem', id: ChatChannel.system, title: '7_notice3' },
  { node: '_tabPrivate', id: ChatChannel.private, title: '1_chat_100004' },
];
const tabOf = (id: number) => tabs.find((tab) => tab.id === id)!;

const slide = 0.2;
/** An own line comes up from so far below. */
const rise = { height: 20, seconds: 0.15 };
const aboveBar = 108;
const linesTop = 65;
/** From here on the player reads the newest lines. */
const nearEnd = 60;

/** Talk happens beside the game, not over it. */
export class chatPrefab extends Thor {
  private messages: ChatMessage[] = [];
  /**
   * The newest whole list waiting to be drawn. Null means nothing waits, whereas an empty list is
   * still drawn and turns _empty on.
   */
  private news: ChatMessage[] | null = null;
  private jumpTo: PrivateChatPartner | null = null;
  private isAtEnd = true;
  private listHeight = 0;

  /** It opens on the conversation with that partner. */
  setPrivateChatJumpData(partner: PrivateChatPartner): void {
    this.jumpTo = partner;
    // Before start the partner is only remembered, and start picks it up; afterwards the jump
    // happens at once.
    if (this.started) this.jump(partner);
  }

  override onLoad(): void {
    liveLabels.add(this);
  }

  override onDestroy(): void {
    liveLabels.delete(this);
  }

  /** Letters have arrived: lines may break elsewhere. */
  layOut(): void {
    measureAnew();
    this.showLines(this.news ?? this.messages);
  }

  override start(): void {
    const { _panel, _editText, _lines, _tabPrivate, _partners } = this.$ui;
    Event.on(EventKeyEnum.CHATTYPEDATA_UPDATE, this.onUpdate, this);
    Event.on(EventKeyEnum.login_succ, this.ask, this);
    Event.on(EventKeyEnum.change_userData, this.onUserChange, this);
    _lines.on(ScrollEvent.pastTop, this.askOlder, this);
    _lines.on(ScrollEvent.scrolling, this.onScroll, this);
    _lines.on(NodeEvent.sizeChanged, this.keepEnd, this);
    _panel.on(NodeEvent.sizeChanged, this.placeLines, this);
    _editText.on(EditEvent.entered, this._onBtnSendTouchEnd, this);
    _editText.$EditBox.maxLength = chatSetting('text_length');
    for (const { node, id } of tabs) this.$ui[node].on(toggled, () => this.openTab(id));
    _tabPrivate.$Reminder.refreshReminder(Kind.CHATSINGLECHATREDPOINT);
    _partners.$chatPartners.shut();
    // The resting place is read before the panel moves one width aside, so the tween ends where
    // the layout put it.
    const { x } = _panel;
    _panel.x = x - _panel.width;
    tween(_panel).to(slide, { x }, 'cubicOut').start();
    if (this.jumpTo) this.jump(this.jumpTo);
    else {
      // A partner left from an earlier visit would otherwise go along with the first request,
      // since ask passes whoever is set.
      AppMain.Invoke.chatData.setChatPrivateSingleData(null);
      this.choose(ChatChannel.server);
    }
  }

  private get tab(): number {
    return AppMain.Invoke.chatData.getChatType();
  }

  // ---- tabs

  private choose(id: number): void {
    this.$ui[tabOf(id).node].$Toggle.isChecked = true;
    this.openTab(id);
  }

  private openTab(id: number): void {
    const { chatData, userData } = AppMain.Invoke;
    const { _bar, _partners, _empty } = this.$ui;
    const { $chatPartners } = _partners;
    const isSystem = id === ChatChannel.system;
    // This comes first, because the cooldown, the title and the seen mark below read the tab from
    // chatData. The bar is switched before showLines, as placeLines measures by it.
    chatData.setChatType(id);
    _bar.active = !isSystem;
    this.showCooldown();
    // An empty list makes showLines forget the old lines and any news still waiting, so the next
    // ones count as another talk and start at the end.
    this.showLines([]);
    // Until the lines have come, nobody knows whether there are any.
    _empty.active = false;
    if (id === ChatChannel.private) {
      chatHelper.orderPartners();
      $chatPartners.reread();
      $chatPartners.open();
      if ($chatPartners.selectAny()) this.ask();
      else this.take([]);
      return;
    }
    $chatPartners.shut();
    const hasGuild = Number(userData.getUserInfo().guildId) > 0;
    if (id !== ChatChannel.guild || hasGuild) return this.ask();
    TooltipText.i18nShow('1_chat_100007');
    this.take([]);
  }

  private ask(older = false): void {
    const { chatData } = AppMain.Invoke;
    // ask is also an event handler, and an event may hand it an argument, so only a real true asks
    // for older lines.
    chatData.getChatByTypeInfo(this.tab, chatData.getChatPrivateSingleData()?.userId, older === true);
  }

  /** Whoever leaves a guild no longer reads what is said there. */
  private onUserChange({ guildId }: Partial<UserInfo>): void {
    if (guildId !== undefined) this.ask();
  }

  private askOlder(): void {
    this.ask(true);
  }

  private jump({ userId }: PrivateChatPartner): void {
    const { $chatPartners } = this.$ui._partners;
    this.jumpTo = null;
    $chatPartners.reread();
    $chatPartners.selectUser(userId);
    this.choose(ChatChannel.private);
  }

  // ---- news

  private onUpdate(command: string, detail?: unknown): void {
    const { $chatPartners } = this.$ui._partners;
    const commands: Record<string, () => void> = {
      getChatTypeData: () => this.take(detail as ChatMessage[]),
      addSortChatInfo: () => this.take(detail as ChatMessage[]),
      updatePrivateChat: () => $chatPartners.select(detail as number),
      delPrivateChat: () => $chatPartners.remove($chatPartners.userAt(detail as number)),
      friendAddBlack: () => this.forget(detail as number[]),
      privateChatJump: () => this.jump(detail as PrivateChatPartner),
      privateChatNewChat: () => $chatPartners.reread(),
      pchatScrollViewRedPoint: () =>
        ReminderProxy.changeValues([Kind.CHATSINGLECHATREDPOINT, Kind.CHATSINGLECHATPEOREDPOINT]),
    };
    commands[command]?.();
  }

  private forget(userIds: number[]): void {
    for (const userId of userIds) this.$ui._partners.$chatPartners.remove(userId);
    // friendAddBlack has emptied the stored chat before it emits, so the open tab must be asked
    // for again.
    this.ask();
  }

  // ---- lines

  /** However many come at once: they are drawn with the next frame. */
  private take(messages: ChatMessage[]): void {
    // Each list replaces the one before, so it must be complete; if three come within one frame,
    // only the last is drawn.
    this.news = messages;
  }

  override update(): void {
    if (this.news) this.showLines(this.news);
  }

  private showLines(messages: ChatMessage[]): void {
    const { $ScrollViewE: list, $ScrollView: view } = this.$ui._lines;
    // By their ids: after a lost connection the same lines come anew.
    const known = new Set(this.messages.map(({ id, createTime }) => id ?? createTime));
    // Everything after the last line already known counts as new. With 1, 2, 3 shown and 1 to 5
    // given, since is 3 and said holds 4 and 5; older lines put in front leave said empty.
    const since = messages.findLastIndex(({ id, createTime }) => known.has(id ?? createTime)) + 1;
    const said = messages.slice(since);
    const { userId } = AppMain.Invoke.userData.getUserInfo();
    // An own line only counts as just written if the talk was already showing, so opening a tab
    // with old own lines plays no animation.
    const hasWritten = since > 0 && said.some(({ senderInfo }) => senderInfo.userId === userId);
    // Another talk begins with its newest lines, and whoever writes sees what they have written.
    const isAtEnd = this.isAtEnd || !since || hasWritten;
    const { offset } = view;
    const heightBefore = list.content.height;
    this.news = null;
    // cellAt reads this.messages, so it must be replaced before the list asks for cells.
    this.messages = messages;
    this.$ui._empty.active = !messages.length;
    list.setScrollview(
      () => messages.length,
      (index: number) => heightOf(messages[index]),
      this.cellAt,
      this,
    );
    this.placeLines();
    // Set again after the rebuild, since scroll events during it may have changed the flag.
    this.isAtEnd = isAtEnd;
    // Whatever else has changed stands above the lines that the player reads. A list that still glides goes on.
    const grown = list.content.height - heightBefore - sumBy(said, heightOf);
    // If the content grows from 400 to 580 and the new lines take 60, grown is 120: so much came
    // in above, and the view moves by 120 to keep the same lines in sight.
    if (isAtEnd) this.keepEnd();
    else if (grown) view.scrollToOffset({ y: offset.y + grown }, 0);
    if (hasWritten) this.raise();
    this.showTitle();
    this.markSeen();
  }

  /** A few lines stand right over the input: on a phone the keyboard leaves no more than that in sight. */
  private placeLines(): void {
    const { _panel, _lines, _bar } = this.$ui;
    const bottom = _bar.active ? aboveBar : 16;
    const free = _panel.height - linesTop - bottom - _lines.$ScrollViewE.content.height;
    // In a panel 600 high with the bar and 100 of lines, free is 600 - 65 - 108 - 100 = 327, so
    // the list starts at 392 and is 100 high. Longer talks make free negative and start at 65.
    const top = linesTop + (_bar.active ? Math.max(0, free) : 0);
    _lines.$Widget.place = { ..._lines.$Widget.place, top, bottom };
  }

  private onScroll(): void {
    const { node, offset, maxOffset } = this.$ui._lines.$ScrollView;
    // After a resize the offsets may shift without the player, so they are ignored until keepEnd
    // has noted the new height. With maxOffset 500, offset 450 counts as the end and 440 doesn't.
    if (node.height === this.listHeight) this.isAtEnd = maxOffset.y - offset.y < nearEnd;
  }

  /** Whoever reads the newest lines goes on doing so, also in a window of another size. */
  private keepEnd(): void {
    const { $ScrollView } = this.$ui._lines;
    this.listHeight = $ScrollView.node.height;
    if (this.isAtEnd) $ScrollView.scrollToOffset({ y: $ScrollView.maxOffset.y }, 0);
  }

  private cellAt(index: number): Node | null {
    const { $ScrollViewE: list } = this.$ui._lines;
    const message = this.messages[index];
    const piece = isSystemLine(message) ? chatSysItem : chatListItem;
    const cell = list.dequeueCell(piece) ?? list.newCell(piece);
    const row = cell?.children[0];
    // A reused cell may have been left halfway by raise, so its row goes back to its place and to
    // full sight.
    if (row) Object.assign(row, { y: 0, opacity: 255 });
    row?.getComponent<chatSysItemRow>('chatSysItem')?.setData(message);
    row?.getComponent<chatListItemRow>('chatListItem')?.setData(message);
    return cell;
  }

  /** The player's own line comes up from the input. */
  private raise(): void {
    const rows = this.$ui._lines.getComponentsInChildren('chatListItem').map(({ node }) => node);
    // Reused cells need not stand in order, so the lowest is found by its y. There must be at
    // least one row, as reduce has no start value; showLines calls this after scrolling to the
    // end.
    const last = rows.reduce((low, row) => (row.parent!.y < low.parent!.y ? row : low));
    tween(last).set({ y: -rise.height, opacity: 60 }).to(rise.seconds, { y: 0, opacity: 255 }, 'cubicOut').start();
    AppMain.Invoke.AudioMgr.playSound('click');
  }

  private showTitle(): void {
    const partner = AppMain.Invoke.chatData.getChatPrivateSingleData();
    const { $i18nLabel } = this.$ui._labTitle;
    if (this.tab === ChatChannel.private && partner) $i18nLabel.showPlain(partner.name);
    else $i18nLabel.init(tabOf(this.tab).title);
  }

  private markSeen(): void {
    const partner = AppMain.Invoke.chatData.getChatPrivateSingleData();
    // Runs with every showLines, so lines that arrive in the open conversation count as seen at
    // once.
    if (this.tab === ChatChannel.private && partner) chatHelper.markSeen(partner.userId);
  }

  // ---- writing

  /** At a keyboard the next line follows at once; a phone's makes room for the answers. */
  _onBtnSendTouchEnd(): void {
    const { $EditBox } = this.$ui._editText;
    if (sendWritten($EditBox.string)) $EditBox.string = '';
    this.showCooldown();
    if (device.os === 'other') $EditBox.focus();
  }

  /** It runs as a thin line over the button. */
  private showCooldown(): void {
    const { _cooldown } = this.$ui;
    const { all, left } = cooldownOf(this.tab);
    // An earlier run would otherwise go on setting the width.
    tweens.stop(_cooldown);
    // With all 10, left 4 and a parent 50 wide the bar starts at 20 and shrinks to nothing in 4
    // seconds. Where all is 0 there is no cooldown, and the division is avoided.
    _cooldown.width = all ? (_cooldown.parent!.width * left) / all : 0;
    if (left) tween(_cooldown).to(left, { width: 0 }).start();
  }

  _onMaskTouchEnd(): void {
    this._onBtnCloseTouchEnd();
  }
}
