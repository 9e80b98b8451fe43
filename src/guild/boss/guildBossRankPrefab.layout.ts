/*
 * Lays out the list of places in the side panel: four rows of damage, below them the player's
 * place and the rewards for it, and two texts that work as buttons. The class guildBossRankPrefab
 * fills it by node name.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { has, type Piece, placed, text, widget } from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewardRow';
import { damagePlace, rowHeight } from '../../rank/rows/damagePlace.layout';
import { guildBossRankPrefab } from './guildBossRankPrefab';

/**
 * The touch area is 44 high and starts 12 above the given top, which makes a small text easier to
 * hit.
 */
const way = (name: string, key: string, top: number, width = 120): Piece =>
  text(name, {
    ...{
      key,
      right: 0,
      top: top - 12,
      width,
      height: 44,
      size: 17,
      weight: 600,
      align: 'right',
      color: color.cyan,
    },
    with: has(Button),
  });
const caption = { left: 0, size: 17, weight: 600, color: color.dim } as const;

/**
 * The row names run from _row0 to _row3, the same four that the class counts through.
 */
export default widget(guildBossRankPrefab, 354, 372, [
  text('caption', { key: '4_guild120', top: 0, width: 230, ...caption }),
  way('_btnDetails', '4_guild123', 0),
  ...[0, 1, 2, 3].map((slot) => placed(`_row${slot}`, damagePlace, { left: 0, top: 30 + slot * rowHeight })),
  text('_labBand', { top: 246, width: 130, ...caption }),
  text('_labOwn', { left: 130, top: 246, width: 164, size: 17, align: 'right' }),
  way('_btnAll', '3_syncTargetSelect0', 246, 60),
  rewards('_rewards', { left: 0, right: 0, top: 276, size: 64, most: 5, justify: 'start' }),
]);
