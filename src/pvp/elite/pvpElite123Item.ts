/*
 * Shows one of the best three places on a card, and lets the player look at whoever holds it or
 * give them a like. The data is a TopPlace: show fills the labels from it, and the like button
 * raises the count in its entry and then calls updateUI.
 */
import type { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { DataThor } from '../../foundation/ui/DataThor';
import { openPlayerCard } from '../../home/items/openPlayerCard';
import { hasLikesLeft, type RankEntry, type RankListResult } from '../../rank/records';
import { EliteStands } from './EliteStands';

export interface TopPlace {
  /** Nobody has taken it yet. */
  entry: RankEntry | undefined;
  place: number;
  board: RankListResult | null;
}

const people = '$bundleRes/public/userImageBust/';
/**
 * Indexed by place, so the first item is a filler: place 1 gives #ffb52e and place 3 gives
 * #d08a5a.
 */
const metals = ['', '#ffb52e', '#c3d0dc', '#d08a5a'];

/** One of the best three of the last tournament. */
export class pvpElite123Item extends DataThor<TopPlace> {
  static override readonly className: string = 'pvpElite123Item';

  override start(): void {
    tween<Node>(this.node).set({ opacity: 1 }).to(0.5, { opacity: 255 }).start();
    super.start();
  }

  protected override show({ entry, place }: TopPlace): void {
    const { $ui } = this;
    $ui._metal.$Sprite.color = $ui._labPlace.$Label.color = metals[place];
    $ui._labPlace.$Label.string = String(place);
    $ui._empty.active = !entry;
    $ui._info.active = $ui._portrait.active = Boolean(entry);
    if (!entry) return;
    $ui._labName.$i18nLabel.showPlain(entry.nickname ?? '');
    $ui._labLevel.$Label.string = `Lv.${entry.level}`;
    $ui._labServer.$Label.string = `[s${entry.gameId}]`;
    $ui._labLikes.$Label.string = String(entry.click ?? 0);
    const { Loader } = AppMain.Invoke;
    const portrait = $ui._portrait.$Sprite;
    // A bust of 0 or none picks picture 1 at once. The callback falls back to the same picture,
    // and asks isValid first because the card may be gone by then.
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
    // Both are needed: the user to send the like to, and the board to tell whether any likes are
    // left.
    if (!entry?.userId || !board) return;
    if (!hasLikesLeft(board)) return TooltipText.i18nShow('4_MA28');
    EliteStands.requestRankClick(entry.userId, (gold) => {
      if (gold) TooltipText.i18nShow('5_likeGold', [gold]);
      // Counts the like on the entry at hand, so 4 becomes 5 without fetching the board again. The
      // entry was taken before the request, so the right one is raised even if the card has got
      // other data since.
      entry.click = (entry.click ?? 0) + 1;
      this.updateUI();
    });
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    pvpElite123Item: pvpElite123Item;
  }
}
