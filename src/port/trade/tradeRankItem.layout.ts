/*
 * Lays out one line of the merchants' leaderboard, 720 by 70, with rank, head, name, score and up
 * to two rewards that tradeRankItem fills or hides.
 */
import { color } from '../../foundation/layout/look';
import { framed, picture, placed, row, text, whole, widget } from '../../foundation/layout/pieces';
import head from '../../home/items/headPrefab.layout';
import rewardIcon from '../../home/items/rewardIcon.layout';
import { tradeRankItem } from './tradeRankItem';

/**
 * The two reward icons need 58 + 8 + 58 = 124 of the row's 130; a single one moves to the right
 * end, as the row is justified there.
 */
export default widget(tradeRankItem, 720, 70, [
  framed('_ground', 'ui/row', whole),
  text('_labRank', { left: 12, width: 56, size: 26, bold: true, align: 'center' }),
  placed('_head', head, { left: 76, width: 56, height: 56 }),
  text('_labName', { left: 146, width: 220, size: 20, bold: true }),
  picture('coin', '$bundleRes/public/itemIconMin/coin_5', { left: 376, width: 28, height: 28 }),
  text('_labScore', { left: 410, width: 120, size: 22, bold: true, color: color.amber }),
  row(
    'rewards',
    { right: 12, width: 130, height: 58, gap: 8, justify: 'end' },
    [0, 1].map((index) => placed(`_reward${index}`, rewardIcon, { width: 58, height: 58 })),
  ),
]);
