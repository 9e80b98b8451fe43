/*
 * Lays out three slots and fills them from a board; the names `_top1` to `_top3` tie the two
 * halves together.
 */
import { type Box, box, type Piece, placed } from '../../../foundation/layout/pieces';
import type { RankListResult } from '../../../rank/records';
import { type pvpElite123Item, slotSize, topSlot } from './pvpElite123Item';

/**
 * 232 plus a gap of 12, so the slots stand 244 apart.
 */
const step = slotSize.width + 12;

/** The best three side by side, the first in the middle and a little higher: `_top1` to `_top3`. */
export const topThree = (place: Box): Piece =>
  box('topThree', { width: step * 3, height: slotSize.height + 26, ...place }, [
    placed('_top2', topSlot, { centerX: -step, bottom: 0 }),
    placed('_top1', topSlot, { centerX: 0, bottom: 26 }),
    placed('_top3', topSlot, { centerX: step, bottom: 0 }),
  ]);

type Slots = Record<string, { $pvpElite123Item: pvpElite123Item }>;

export function showTopThree($ui: unknown, board: RankListResult): void {
  for (const place of [1, 2, 3]) {
    // Looked up by rank, not by position, so the list may be unsorted or short; a missing rank
    // gives undefined, and the slot shows itself as empty.
    const entry = board.rankList.find(({ rank }) => rank === place);
    ($ui as Slots)[`_top${place}`].$pvpElite123Item.setData({ entry, place, board });
  }
}
