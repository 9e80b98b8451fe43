/*
 * Lays out the schedule popup around a column that is declared empty, so code has to add the
 * periods.
 */
import { popup } from '../../foundation/layout/controls';
import { column, screen } from '../../foundation/layout/pieces';
import { guildWarSchedulePrefab } from './warPopups';

export default screen(guildWarSchedulePrefab, [
  popup('7_guild137', { width: 720, height: 430 }, [
    column('_periods', { left: 0, top: 0, width: 672, height: 330, gap: 8, justify: 'start' }),
  ]),
]);
