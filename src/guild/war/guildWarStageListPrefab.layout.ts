/*
 * Lays out the popup of tiers: a column that code fills with the stages, and a centred hint at the
 * bottom, below the column.
 */
import { popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { column, screen, text } from '../../foundation/layout/pieces';
import { guildWarStageListPrefab } from './warPopups';

export default screen(guildWarStageListPrefab, [
  popup('7_guild71', { width: 560, height: 500 }, [
    column('_stages', { left: 0, top: 0, width: 512, height: 360, gap: 8, justify: 'start' }),
    text('hint', { key: '7_guild72', left: 0, right: 0, bottom: 0, size: 17, align: 'center', color: color.dim }),
  ]),
]);
