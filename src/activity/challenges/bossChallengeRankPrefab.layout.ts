import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { has, type Piece, placed, text, widget } from '../../foundation/layout/pieces';
import { damagePlace, rowHeight } from '../../rank/rows/damagePlace.layout';
import { bossChallengeRankPrefab } from './bossChallengeRankPrefab';

/** `title` is the language key above the best. */
export const challengeRanks = (title: string, width: number): Piece =>
  widget(bossChallengeRankPrefab, width, 262, [
    text('title', { key: title, left: 0, width: width - 110, top: 0, size: 17, weight: 600, color: color.dim }),
    text('_btnDetails', {
      ...{ key: '4_guild123', right: 0, top: -12, width: 104, height: 44, size: 17, weight: 600, align: 'right' },
      ...{ color: color.cyan, with: has(Button) },
    }),
    ...[0, 1, 2, 3].map((slot) => placed(`_row${slot}`, damagePlace, { left: 0, top: 30 + slot * rowHeight, width })),
    text('own', { key: '4_activity30', left: 0, width: 160, bottom: 0, size: 17, color: color.dim }),
    text('_labOwn', { right: 0, width: 150, bottom: 0, size: 18, weight: 600, align: 'right' }),
  ]);
