/*
 * Lays out the popup with a gift's details: four captioned facts from the top down, then a list of
 * shares that takes the remaining height. The pieces inside the facts carry the names that
 * guildWelfareDetailsPrefab fills.
 */
import { list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { type Piece, row, screen, text } from '../../foundation/layout/pieces';
import { countdown } from '../../foundation/widgets/Countdown';
import giftShare from './giftShare.layout';
import { guildWelfareDetailsPrefab } from './guildWelfareDetailsPrefab';

/**
 * The key serves as both the row's name and its caption text. Facts are 28 high and placed 32
 * apart, so the last ends at 124, above the list at 138.
 */
const fact = (key: string, top: number, value: Piece): Piece =>
  row(key, { left: 0, right: 0, top, height: 28, gap: 10 }, [
    text('caption', { key, size: 18, color: color.dim }),
    value,
  ]);

export default screen(guildWelfareDetailsPrefab, [
  popup('7_guild46', { width: 620, height: 560 }, [
    fact('7_guild47', 0, text('_labFrom', { size: 20, bold: true })),
    fact('7_guild50', 32, text('_labWords', { size: 18, width: 430, align: 'left' })),
    fact('7_guild48', 64, text('_labParts', { size: 20, bold: true })),
    fact('7_guild49', 96, countdown('_time', { size: 20, bold: true, color: color.cyan })),
    list('_list', {
      left: 0,
      right: 0,
      top: 138,
      bottom: -8,
      cell: giftShare,
      gap: 4,
      stretch: true,
      empty: '4_guild90',
    }),
  ]),
]);
