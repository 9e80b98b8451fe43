/*
 * Fills one card of the friends screen from a FriendCard, and holds the card's layout. show draws
 * it all from that data and picks the buttons by tab. Taps go out through the act callback, except
 * on the face and the chat button, which open the player card or a private chat directly. Once a
 * gift has been sent, the screen calls sendOff, which plays the flight and changes the face for a
 * moment.
 */
import { tween } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { button, iconButton, redDot, showDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, dressFrame, framed, has, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { openPlayerCard } from '../../home/items/heads/openPlayerCard';
import type { FriendEntry } from '../../net/protocol';
import { openPrivateChat } from '../chat/privateChats';

export type FriendDeed = 'remove' | 'gift' | 'accept' | 'refuse' | 'add' | 'unblock';
export type FriendTab = 'friends' | 'requests' | 'add' | 'blocked';

/** Somebody in one of the lists, and what can be done there. */
export interface FriendCard {
  entry: FriendEntry;
  tab: FriendTab;
  /** The player has asked them just now. */
  isAsked: boolean;
  /**
   * The card comes along so that the receiver can play sendOff on it once the gift request is
   * answered.
   */
  act(deed: FriendDeed, entry: FriendEntry, card: friendItem): void;
}

/**
 * These are node names, looked up as $ui[name], so each must exist in the layout below.
 */
const buttons: Record<FriendTab, string[]> = {
  friends: ['_btnDelete', '_btnChat', '_btnGift'],
  requests: ['_btnRefuse', '_btnAccept'],
  add: ['_btnChat', '_btnAdd'],
  blocked: ['_btnUnblock'],
};
/**
 * _btnChat stands in two tabs, so the eight entries come down to seven names.
 */
const allButtons = [...new Set(Object.values(buttons).flat())];
const gladSeconds = 0.6;

/** Friends are faces first: who is away loses colour. */
export class friendItem extends DataThor<FriendCard> {
  protected override show({ entry, tab, isAsked }: FriendCard): void {
    const { $ui } = this;
    const { nickname, combat, online, loginTime } = entry;
    AppMain.Invoke.Loader.loadSpriteFrame(this.face(), $ui._face.$Sprite);
    $ui._labName.$i18nLabel.showPlain(nickname);
    $ui._labName.$Label.color = online ? color.text : '#b9c8d4';
    $ui._labPower.$Label.string = CoinTool.overLength(combat);
    $ui._online.active = online;
    $ui._labSeen.active = !online;
    const [key, passed] = TimeTool.passTime(loginTime / 1000);
    $ui._labSeen.$i18nLabel.init(key, [passed]);
    // Each button is set on or off, not just switched on, because the card may have been drawn for
    // another tab before.
    for (const name of allButtons) $ui[name].active = buttons[tab].includes(name);
    // Must follow the loop: it can only turn the add button off, and leaves it off in the other
    // tabs. The tick of _asked then takes its place.
    $ui._btnAdd.active &&= !isAsked;
    $ui._asked.active = isAsked;
    this.showGift(entry);
  }

  /** One has come, one can go out, or today's has gone. */
  private showGift({ hasGift, isGifted }: FriendEntry): void {
    // With hasGift the button is amber and has the dot; with neither flag the gift icon is plain;
    // with isGifted alone the tick of _gone replaces it. hasGift wins over isGifted, since that
    // gift can still be opened.
    const { _btnGift, _gift, _gone } = this.$ui;
    dressFrame(_btnGift, hasGift ? 'ui/panelAmber' : 'ui/button');
    showDot(_btnGift, hasGift);
    _gift.active = hasGift || !isGifted;
    _gift.$Sprite.color = hasGift ? color.amber : color.text;
    _gone.active = !_gift.active;
  }

  /** The picture of their face. */
  private face(mood = this.content.entry.online ? '' : '_away'): string {
    const { flag, gender } = this.content.entry;
    // Without a name in avatarConfig the gender decides: gender 1, while away, gives
    // ui/face/head1_away.
    const name = AppMain.Invoke.Config.getRowAttr('avatarConfig', 'id', flag, 'name') || `head${gender}`;
    return `ui/face/${name}${mood}`;
  }

  /** A gift flies to the face, which is glad for a moment. */
  sendOff(): void {
    const { _flying, _btnGift, _face } = this.$ui;
    const { userId } = this.content.entry;
    // The list is drawn anew meanwhile, and may have given the card to somebody else.
    const look = (mood?: string) => {
      // A card that has lost its data matches no userId either, so its face is left alone.
      if (this.data?.entry.userId === userId) AppMain.Invoke.Loader.changeSpriteFrame(this.face(mood), _face.$Sprite);
    };
    // Undoes the last flight, which left the node small and at the face. Both nodes hang directly
    // on the card, so the button's x and y fit without conversion.
    Object.assign(_flying, { active: true, opacity: 255, scale: 1, x: _btnGift.x, y: _btnGift.y });
    // 0.35 seconds of flight, then 0.6 of the glad face. The last look() passes no mood, so face()
    // falls back to its default: no ending if online, _away if not.
    tween(_flying)
      .to(0.35, { x: _face.x, y: _face.y + 10, scale: 0.6 }, 'sineInOut')
      .call(() => {
        _flying.active = false;
        look('_glad');
      })
      .delay(gladSeconds)
      .call(() => look())
      .start();
  }

  _onFaceTouchEnd(): void {
    if (this.data) openPlayerCard({ userId: this.data.entry.userId });
  }

  _onBtnChatTouchEnd(): void {
    if (this.data) openPrivateChat(this.data.entry);
  }

  _onBtnDeleteTouchEnd(): void {
    this.act('remove');
  }

  _onBtnGiftTouchEnd(): void {
    this.act('gift');
  }

  _onBtnAcceptTouchEnd(): void {
    this.act('accept');
  }

  _onBtnRefuseTouchEnd(): void {
    this.act('refuse');
  }

  _onBtnAddTouchEnd(): void {
    this.act('add');
  }

  _onBtnUnblockTouchEnd(): void {
    this.act('unblock');
  }

  private act(deed: FriendDeed): void {
    if (this.data) this.data.act(deed, this.data.entry, this);
  }
}

/**
 * Buttons that share a slot must not stand in the same row of the buttons table, or one would
 * cover the other.
 */
const first = { right: 12, bottom: 10, width: 52, height: 52, size: 26 };
const second = { ...first, right: 72 };
const wide = { right: 12, bottom: 10, width: 112, height: 52, size: 18 };

/**
 * _online and _labSeen share one place; show lights exactly one of them, as showGift does with
 * _gift and _gone.
 */
export default widget(friendItem, 414, 124, [
  framed('ground', 'ui/row', whole),
  picture('_face', '', { left: 1, top: 1, width: 128, height: 122, with: has(Button) }),
  text('_labName', { left: 142, right: 52, top: 13, size: 22, bold: true }),
  row('power', { left: 142, top: 46, width: 200, height: 22, gap: 5 }, [
    text('caption', { key: '1_friend_100008', size: 17, color: color.dim }),
    text('_labPower', { size: 17, bold: true }),
  ]),
  row('_online', { left: 142, bottom: 18, width: 130, height: 22, gap: 8 }, [
    picture('mark', 'ui/white', { width: 10, height: 10, angle: 45, color: '#7be89a' }),
    text('word', { key: '1_friend_100007', size: 17, weight: 600, color: '#7be89a' }),
  ]),
  text('_labSeen', { left: 142, bottom: 18, width: 140, size: 17, color: color.dim }),
  box('_btnDelete', { right: 0, top: 0, width: 48, height: 44, with: has(Button) }, [
    picture('icon', 'ui/close', { width: 14, height: 14, color: '#5b7790' }),
  ]),
  iconButton('_btnChat', 'ui/icon/chat', second),
  iconButton('_btnGift', '', first, [
    picture('_gift', 'ui/icon/gift', { width: 26, height: 26 }),
    picture('_gone', 'ui/icon/check', { width: 26, height: 26, color: color.dim }),
    redDot({ right: -4, top: -5 }),
  ]),
  iconButton('_btnRefuse', 'ui/icon/close', second),
  iconButton('_btnAccept', 'ui/icon/check', { ...first, ink: color.cyan }),
  iconButton('_btnAdd', 'ui/icon/addUser', { ...first, ink: color.cyan }),
  picture('_asked', 'ui/icon/check', { right: 25, bottom: 23, width: 26, height: 26, color: color.dim, active: false }),
  button('_btnUnblock', 'social_unblock', wide),
  picture('_flying', 'ui/icon/gift', { width: 30, height: 30, color: color.amber, active: false }),
]);
