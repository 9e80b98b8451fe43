import { clamp } from 'es-toolkit';
import type { BoundNode } from '../../../engine/node/Node';
import { DataThor } from '../../../foundation/ui/DataThor';
import type { RewardEntry } from '../../../home/items/getItems';
import type { ItemEntry } from '../../../net/protocol';

/** Icons in a row: as many as fit, or a few more and smaller ones where another row would have to be scrolled to. */
const columns = 6;
const mostColumns = 8;
const icon = 100;
const gap = 9;
export const rowHeight = icon + gap;
/** The head above the rows and the edge below them. */
export const spareHeight = 58;
const beat = 0.08;
const longestEntrance = 0.8;

export interface Spoils {
  rewards: ItemEntry[];
  /** How many rows show at once; further ones are scrolled to. */
  rows: number;
}

/** What the battle brought. */
export class rewardBlock extends DataThor<Spoils> {
  static override readonly className: string = 'rewardBlock';

  protected override show({ rewards, rows }: Spoils): void {
    const inRow = clamp(Math.ceil(rewards.length / rows), columns, mostColumns);
    const needed = Math.max(1, Math.ceil(rewards.length / inRow));
    this.node.height = Math.min(rows, needed) * rowHeight + spareHeight;
    const { _labNone, _scrollview } = this.$ui;
    _labNone.active = !rewards.length;
    const cellScale = ((columns * rowHeight) / inRow - gap) / icon;
    Object.assign(_scrollview.$ScrollViewE, { itemCellCount: inRow, cellScale });
    dropIn(_scrollview, rewards, needed > rows);
  }
}

/** Each reward drops in when its turn comes. */
export function dropIn(list: BoundNode, rewards: ItemEntry[], isScrolled = false): void {
  const pace = Math.min(beat, longestEntrance / rewards.length);
  const entries = rewards.map(
    (entry, index): RewardEntry => ({
      ...entry,
      isClickShowInfo: false,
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

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    rewardBlock: rewardBlock;
  }
}
