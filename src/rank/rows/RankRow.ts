import { Button } from '../../engine/ui/Button';
import { color, type FrameName } from '../../foundation/layout/look';
import {
  box,
  framed,
  has,
  type Piece,
  picture,
  placed,
  row,
  type ScreenClass,
  text,
  whole,
  widget,
} from '../../foundation/layout/pieces';
import head from '../../home/items/heads/headPrefab';
import { rewards } from '../../home/items/rewards/rewardRow';
import type { RankEntry } from '../records';
import { RankPlace } from './RankPlace';

/** How far from the row's end words stop: before the heart, or at the edge where nobody is liked. */
const besideHeart = 50;
const besideEdge = 12;

/** Somebody's place as a row of a list. */
export abstract class RankRow extends RankPlace {
  protected override show(entry: RankEntry): void {
    const { _labName, _worth, _rewards } = this.$ui;
    const right = this.worth(entry).hasLikes ? besideHeart : besideEdge;
    if (!_rewards) for (const { $Widget } of [_labName, _worth.parent!]) $Widget.place = { ...$Widget.place, right };
    super.show(entry);
    this.showRank(entry.rank);
    _rewards?.$rewardRow.setData(entry.rewards ?? []);
  }

  protected showRank(rank: number): void {
    this.$ui._labRank.$i18nLabel.showPlain(rank);
  }
}

/** A player's head, or a guild's flag in its place. */
export const face = (left: number, top: number, size: number): Piece[] => [
  placed('_head', head, { left, top, width: size, height: size }),
  box('_flag', { left, top, width: size, height: size, active: false }, [
    picture('_flagCloth', '', { width: size, height: size }),
    picture('_flagSign', '', { width: size * 0.6, height: size * 0.6 }),
  ]),
];

/** What somebody has reached: a caption, a sign and a value, as far as the board has them. */
export const worth = (
  look: { left: number; right: number; bottom: number },
  size: number,
  ink: string,
  more: Piece[] = [],
): Piece =>
  box('worth', { ...look, height: size + 6 }, [
    row('_worth', { left: 0, height: size + 6, anchorX: 0, gap: 5, fit: true }, [
      text('_labCaption', { size, color: color.dim }),
      picture('_iconWorth', '', { width: size + 2, height: size + 2 }),
      text('_labWorth', { size, weight: 600, color: ink }),
      ...more,
    ]),
  ]);

interface RowLook {
  width?: number;
  /** The player's own row is lit. */
  own?: boolean;
  /** How many rewards the place brings; they show where other lists have their likes. */
  rewards?: number;
}

const rewardSize = 52;

/** A place on a leaderboard as a row. */
export function rankRow(type: ScreenClass, { width = 372, own = false, rewards: goods = 0 }: RowLook = {}): Piece {
  const ground: FrameName = own ? 'ui/panelOn' : 'ui/panel';
  const right = goods ? 20 + goods * (rewardSize + 8) : 64;
  return widget(type, width, 68, [
    framed('_ground', ground, whole),
    text('_labRank', {
      left: 4,
      width: 68,
      size: 28,
      bold: true,
      align: 'center',
      color: own ? color.cyan : color.dim,
      // The words for no place take two lines.
      ...(own && { flow: 'fit', height: 48 }),
    }),
    ...face(74, 7, 54),
    text('_labName', { left: 136, right, top: 9, size: 20, bold: true }),
    worth({ left: 136, right, bottom: 9 }, 17, '#c3d3df', [text('_labServer', { size: 16, color: color.dim })]),
    // Nobody likes himself: there it only counts.
    box('_btnZan', { right: 0, width: 64, top: 0, bottom: 0, ...(!own && { with: has(Button) }) }, [
      picture('_heart', 'ui/icon/heart', { top: 9, width: 26, height: 26, color: color.dim }),
      text('_labLikes', { bottom: 8, width: 60, size: 17, bold: true, align: 'center' }),
    ]),
    ...(goods
      ? [rewards('_rewards', { right: 10, width: right - 10, size: rewardSize, most: goods, justify: 'end' })]
      : []),
  ]);
}
