import { color } from '../../foundation/layout/look';
import { type Box, type Piece, picture, row, text } from '../../foundation/layout/pieces';
import type { Thor } from '../../foundation/ui/Thor';

/** What saving a recast would change of the power. */
export const recastChange = (place: Box): Piece =>
  row('change', { width: 200, height: 30, gap: 6, justify: 'end', ...place }, [
    text('_gain', { size: 20, bold: true }),
    picture('_gainUp', '$bundleRes/public/img/arrow_green', { width: 18, height: 18 }),
    picture('_gainDown', '$bundleRes/public/img/arrow_red', { width: 18, height: 18 }),
  ]);

/** null: nothing waits to be saved. */
export function showRecastChange({ $ui }: Thor, gain: number | null): void {
  $ui._gain.active = gain !== null;
  $ui._gainUp.active = gain !== null && gain > 0;
  $ui._gainDown.active = gain !== null && gain < 0;
  $ui._gain.$i18nLabel.init('6_torvik_10027', [gain !== null && gain > 0 ? `+${gain}` : (gain ?? 0)]);
  $ui._gain.$Label.color = gain ? (gain > 0 ? '#B9DF1B' : '#F43F69') : color.dim;
}
