/*
 * Shows one of the three best places and lets the player look at its holder or like them. Data
 * comes in through setData as an entry, its place and the whole board; show paints it, and the two
 * buttons read the same data again. A like goes to the server first, and only its answer raises
 * the count and repaints.
 */
import { tween } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { button, iconButton } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, framed, type Piece, picture, text, whole, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { openPlayerCard } from '../../../home/items/heads/openPlayerCard';
import { hasLikesLeft, type RankEntry, type RankListResult } from '../../../rank/records';
import { EliteStands } from '../EliteStands';

interface TopPlace {
  /** Nobody has taken it yet. */
  entry: RankEntry | undefined;
  place: number;
  /**
   * Needed for likes: without a board the like button does nothing.
   */
  board: RankListResult | null;
}

const people = '$bundleRes/public/userImageBust/';
/**
 * The first item is a filler, so that places 1 to 3 can serve as the index directly.
 */
const metals = ['', '#ffb52e', '#c3d0dc', '#d08a5a'];

/** One of the best three of the last tournament. */
export class pvpElite123Item extends DataThor<TopPlace> {
  override start(): void {
    // Fades in from almost invisible to full opacity within half a second, alongside the base
    // class's own start.
    tween(this.node).set({ opacity: 1 }).to(0.5, { opacity: 255 }).start();
    super.start();
  }

  protected override show({ entry, place }: TopPlace): void {
    const { $ui } = this;
    $ui._metal.$Sprite.color = $ui._labPlace.$Label.color = metals[place];
    $ui._labPlace.$Label.string = place;
    $ui._empty.active = !entry;
    $ui._info.active = $ui._portrait.active = Boolean(entry);
    // By now the empty text is on and the info and portrait are off, so whatever they held from an
    // earlier entry stays out of sight.
    if (!entry) return;
    $ui._labName.$i18nLabel.showPlain(entry.nickname ?? '');
    $ui._labLevel.$Label.string = `Lv.${entry.level}`;
    $ui._labServer.$Label.string = `[s${entry.gameId}]`;
    $ui._labLikes.$Label.string = entry.click ?? 0;
    const { Loader } = AppMain.Invoke;
    const portrait = $ui._portrait.$Sprite;
    // An entry without a bust, or with 0, gets picture 1. The callback falls back to that picture
    // as well, and checks isValid because the item may be gone by the time it runs.
    Loader.loadSpriteFrame(people + (entry.bust || 1), portrait, undefined, () => {
      if (this.isValid) Loader.loadSpriteFrame(`${people}1`, portrait);
    });
  }

  _onBtnLookTouchEnd(): void {
    const { userId } = this.data?.entry ?? {};
    if (userId) openPlayerCard({ userId });
  }

  _onBtnLikeTouchEnd(): void {
    const { entry, board } = this.data ?? {};
    // An empty place has nobody to like, so this comes before the question of likes left.
    if (!entry?.userId || !board) return;
    if (!hasLikesLeft(board)) return TooltipText.i18nShow('4_MA28');
    EliteStands.requestRankClick(entry.userId, ({ result: { rewards } }) => {
      if (rewards?.length) TooltipText.i18nShow('5_likeGold', [rewards[0].num]);
      // The entry was taken before the request, so the like is counted for the right player even
      // if the slot has been given other data meanwhile. It is the very object from the board's
      // rankList, so the new count stays in that list.
      entry.click = (entry.click ?? 0) + 1;
      this.updateUI();
    });
  }
}

/**
 * Also used by topThree to space the slots and size the box around them.
 */
export const slotSize = { width: 232, height: 440 };

/** One of the best three: in person, on a card of their metal. */
export const topSlot: Piece = widget(pvpElite123Item, slotSize.width, slotSize.height, [
  framed('_ground', 'ui/panel', { bottom: 0, width: 232, height: 330 }),
  picture('_metal', 'ui/white', { left: 14, right: 1, bottom: 326, height: 4 }),
  picture('_portrait', '', { bottom: 128, width: 212, height: 306 }),
  text('_labPlace', { left: 16, bottom: 276, size: 46, bold: true, outline: 4 }),
  box('_info', { left: 0, right: 0, bottom: 0, height: 132 }, [
    framed('plate', 'ui/panel', whole),
    text('_labName', { left: 14, right: 62, top: 10, size: 20, bold: true }),
    text('_labLevel', { right: 12, top: 12, width: 56, size: 16, bold: true, align: 'right', color: color.dim }),
    text('_labServer', { left: 14, top: 38, width: 100, size: 16, color: color.dim }),
    picture('heart', 'ui/icon/heart', { right: 62, top: 38, width: 20, height: 20, color: '#ff8a9a' }),
    text('_labLikes', { right: 12, top: 36, width: 46, size: 17, bold: true, align: 'right' }),
    button('_btnLook', 'arena_look', { left: 12, bottom: 12, width: 140, height: 46, size: 18 }),
    iconButton('_btnLike', 'ui/icon/heart', { right: 12, bottom: 12, width: 60, height: 46, ink: '#ff8a9a' }),
  ]),
  text('_empty', {
    key: '5_pvpElite18',
    size: 22,
    left: 10,
    right: 10,
    bottom: 130,
    align: 'center',
    color: color.dim,
  }),
]);

/**
 * Adds the class to the engine's component names by declaration merging; this exists for the types
 * alone and does nothing at runtime.
 */
declare module '../../../engine/node/Component' {
  interface ComponentNames {
    pvpElite123Item: pvpElite123Item;
  }
}
