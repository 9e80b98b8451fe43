import { clamp } from 'es-toolkit';
import type { Node } from '../../../engine/node/Node';
import { list, panel } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { type Piece, type ScreenClass, text, whole, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import type { RewardEntry } from '../../../home/items/rewards/getItems';
import rewardIcon from '../../../home/items/rewards/rewardIcon';
import type { ItemEntry } from '../../../net/protocol';
import { blockWidth } from '../EndScreen';
import { blockTag } from './blockTag';

/** Icons in a row: as many as fit, or a few more and smaller ones where another row would have to be scrolled to. */
const columns = 6;
const mostColumns = 10;
const icon = 100;
const gap = 9;
const rowHeight = icon + gap;
/** The head above the rows and the edge below them. */
const spareHeight = 58;
const beat = 0.08;
const longestEntrance = 0.8;

interface Spoils {
  rewards: ItemEntry[];
  /** How many rows show at once; further ones are scrolled to. */
  rows: number;
  /** A tap on a reward tells about it. */
  isClickShowInfo?: boolean;
}

/** What the battle brought. */
export class rewardBlock extends DataThor<Spoils> {
  protected override show({ rewards, rows, isClickShowInfo }: Spoils): void {
    const inRow = clamp(Math.ceil(rewards.length / rows), columns, mostColumns);
    const needed = Math.max(1, Math.ceil(rewards.length / inRow));
    this.node.height = Math.min(rows, needed) * rowHeight + spareHeight;
    const { _labNone, _scrollview } = this.$ui;
    _labNone.active = !rewards.length;
    const cellScale = ((columns * rowHeight) / inRow - gap) / icon;
    Object.assign(_scrollview.$ScrollViewE, { itemCellCount: inRow, cellScale });
    dropIn(_scrollview, rewards, { isScrolled: needed > rows, isClickShowInfo });
  }
}

/** Each reward drops in when its turn comes. */
export function dropIn(
  list: Node,
  rewards: ItemEntry[],
  { isScrolled = false, isClickShowInfo = false }: { isScrolled?: boolean; isClickShowInfo?: boolean } = {},
): void {
  const pace = Math.min(beat, longestEntrance / rewards.length);
  const entries = rewards.map(
    (entry, index): RewardEntry => ({
      ...entry,
      isClickShowInfo,
      isPlayColorEffect: true,
      arriveAfter: index * pace,
    }),
  );
  // The light of arriving rewards spills over, unless there is something to scroll.
  list.$Mask.enabled = isScrolled;
  list.$ScrollViewE.initScrollview(entries, 'rewardItem');
  // What is scrolled to later stands there already.
  for (const entry of entries) entry.arriveAfter = undefined;
}

/** A panel with rewards under a tag. */
export const rewardPanel = (type: ScreenClass, tag: Piece): Piece =>
  widget(type, blockWidth, rowHeight + spareHeight, [
    panel(whole),
    tag,
    list('_scrollview', {
      left: 19,
      right: 19,
      top: 46,
      bottom: 10,
      gap: 9,
      columns: 6,
      cell: rewardIcon,
    }),
    text('_labNone', { key: 'ui_noRewards', size: 20, centerY: -16, color: color.dim, active: false }),
  ]);

export default rewardPanel(rewardBlock, blockTag('3_battleEnd5'));

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    rewardBlock: rewardBlock;
  }
}
