/*
 * Draws one place of a leaderboard and handles the likes given to it. Data comes in through put(),
 * which stores entry, result and kind and then redraws; updateUI() waits until the component has
 * started and has an entry. Subclasses change the look by overriding show(), worth() or events. A
 * touch on the like button sends a request, and its answer raises the count in the entry, emits
 * the events and redraws the place.
 */
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import type { Result } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { hasLikesLeft, isOwn, type RankEntry, type RankListResult } from '../records';
import { isOfGuilds, type RankKind, type Worth, worthOf } from '../worth';

const flags = 'mainScene/img/guildPrefab/flag';
const heart = '#ff8a9a';
/** No more likes today. */
const grey = '#7d7d7d';

/** How the places of a board tell it of a like: that it was given, and that the player got it. */
export interface LikeEvents {
  counted: 'PVEFORTRANK_LIMITNUM' | 'pvpPointsRaceRank_leftClick';
  own: 'PVEFORTRANK' | 'pvpPointsRaceRank_selfClick';
}

export const fortEvents: LikeEvents = { counted: 'PVEFORTRANK_LIMITNUM', own: 'PVEFORTRANK' };
export const arenaEvents: LikeEvents = { counted: 'pvpPointsRaceRank_leftClick', own: 'pvpPointsRaceRank_selfClick' };

/** Somebody on a leaderboard, in a row or on the podium: who, with what, and how much liked. */
export abstract class RankPlace extends Thor {
  /**
   * Subclasses replace this to tell other listeners of the like; both values must be keys of
   * EventKeyEnum, as countLike() looks them up there.
   */
  protected readonly events: LikeEvents = fortEvents;

  protected entry: RankEntry | null = null;
  /** Whose likes count; without one there are none. */
  protected result: RankListResult | null = null;
  protected kind: RankKind = 0 as RankKind;

  /**
   * Leaving out kind keeps the one set before, but leaving out result clears it, and then touches
   * on the like button do nothing. Calling this before start() is fine: the values are stored and
   * start() draws them.
   */
  put(entry: RankEntry | undefined, result: RankListResult | null = null, kind: RankKind = this.kind): void {
    Object.assign(this, { entry: entry ?? null, result, kind });
    this.updateUI();
  }

  override start(): void {
    // Another place may have used up a like, so each place listens and recolours its heart without
    // a full redraw.
    Event.on(EventKeyEnum.UPDATERANKZAN, this.showLikesLeft, this);
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    if (this.started && this.entry) this.show(this.entry);
  }

  protected show(entry: RankEntry): void {
    const { $ui, kind } = this;
    const { nickname = '', guildName = '', guildFlag = '', gameId, click = 0, bRobot } = entry;
    const isGuild = isOfGuilds(kind);
    $ui._head.active = !isGuild;
    $ui._flag.active = isGuild;
    if (isGuild) this.showFlag(guildFlag);
    else $ui._head.$headPrefab.setData({ ...entry, isClickShowInfo: !bRobot });
    $ui._labServer.active = gameId !== undefined;
    $ui._labServer.$i18nLabel.init('4_wish110', [String(gameId ?? '')]);
    $ui._labName.$i18nLabel.showPlain(isGuild ? guildName : nickname);
    const worth = this.worth(entry);
    $ui._btnZan.active = Boolean(worth.hasLikes);
    this.showWorth(worth);
    $ui._labLikes.$Label.string = click;
    this.showLikesLeft(kind);
  }

  private showFlag(flag: string): void {
    // A flag is written as cloth and sign: '3-5' loads flagBg3 and flag5. Without a second part
    // the sign is 1.
    const [cloth = 1, sign = 1] = flag.split('-');
    const { Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(`${flags}Bg${cloth}`, this.$ui._flagCloth.$Sprite);
    Loader.loadSpriteFrame(`${flags}${sign}`, this.$ui._flagSign.$Sprite);
  }

  protected worth(entry: RankEntry): Worth {
    return worthOf(this.kind, entry);
  }

  private showWorth({ caption, icon, value }: Worth): void {
    const { _labCaption, _iconWorth, _labWorth, _worth } = this.$ui;
    _labCaption.active = Boolean(caption);
    _labCaption.$i18nLabel.init(caption ?? '');
    _iconWorth.active = Boolean(icon);
    if (icon) AppMain.Invoke.Loader.loadSpriteFrame(icon, _iconWorth.$Sprite);
    if (typeof value === 'number') _labWorth.$i18nLabel.showPlain(value);
    else _labWorth.$i18nLabel.init(value[0], value[1]);
    // Shrinks long values to fit but never enlarges short ones: 240 wide in a parent of 180 gives
    // 0.75, while 90 in 180 stays at 1. It has to follow the texts, since they decide the width.
    _worth.scale = Math.min(1, _worth.parent!.width / _worth.width);
  }

  protected showLikesLeft(kind: RankKind): void {
    // The event reaches places of other leaderboards too, so a different kind is ignored. Without
    // a result there is no count to colour by.
    if (kind !== this.kind || !this.result) return;
    this.$ui._heart.$Sprite.color = hasLikesLeft(this.result) ? heart : grey;
  }

  _onBtnZanTouchEnd(): void {
    // Held in locals because a list may reuse this component for another entry before the answer
    // comes; the like then still counts for the entry that was touched.
    const { entry, result, kind } = this;
    if (!entry || !result) return;
    if (!hasLikesLeft(result)) return TooltipText.i18nShow('4_MA28');
    const message = { type: kind as number, userId: entry.userId! };
    const onLiked = ({ rewards }: Result<'game.rankHandler.rankClick'>) => {
      if (rewards?.length) TooltipText.i18nShow('5_likeGold', [rewards[0].num]);
      // The component may be destroyed while the request is under way; the reward is still
      // announced, but nothing is drawn.
      if (this.isValid) this.countLike(entry);
    };
    requestOnce('game.rankHandler.rankClick', message, onLiked, undefined, { isQuiet: true });
  }

  private countLike(entry: RankEntry): void {
    Event.emit(EventKeyEnum[this.events.counted], this.kind);
    // Changes the shared entry itself, so the new count remains when a list draws that entry again
    // in another row.
    entry.click = (entry.click ?? 0) + 1;
    if (isOwn(entry)) Event.emit(EventKeyEnum[this.events.own], entry);
    // A list may have given this row to somebody else meanwhile.
    if (entry !== this.entry) return;
    this.updateUI();
    this.cheer();
  }

  protected cheer(): void {
    const { _heart } = this.$ui;
    // A second like during the 0.3 seconds would otherwise leave two tweens setting the scale of
    // the same heart.
    tweens.stop(_heart);
    tween(_heart).set({ scale: 1.4 }).to(0.3, { scale: 1 }, 'cubicOut').start();
    AppMain.Invoke.AudioMgr.playSound('like');
  }
}
