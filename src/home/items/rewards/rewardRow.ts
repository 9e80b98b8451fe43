import { type Box, has, type Piece, placed, row } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import type { ItemEntry } from '../../../net/protocol';
import rewardIcon from './rewardIcon';

interface RewardRowLook extends Box {
  /** Side of an icon. */
  size?: number;
  /** What comes after these isn't shown. */
  most?: number;
  gap?: number;
  justify?: 'start' | 'center' | 'end';
}

/** Rewards side by side; a tap on one tells what it is. */
export class rewardRow extends Thor {
  most = Number.POSITIVE_INFINITY;
  icon: Piece = rewardIcon;

  /** What comes without a number shows none. */
  setData(items: (Pick<ItemEntry, 'id'> & Partial<ItemEntry>)[]): void {
    const shown = items.slice(0, this.most).map((item) => ({ ...item, isClickShowInfo: true }));
    fillRows(this.node, this.icon, shown);
  }
}

/** `$ui._rewards.$rewardRow.setData(items)` */
export function rewards(name: string, { size = 72, most, gap = 8, justify, ...look }: RewardRowLook = {}): Piece {
  const icon = placed('reward', rewardIcon, { width: size, height: size });
  const fields = { icon, ...(most !== undefined && { most }) };
  return row(name, { height: size, ...look, gap, justify, with: has(rewardRow, fields) });
}

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    rewardRow: rewardRow;
  }
}
