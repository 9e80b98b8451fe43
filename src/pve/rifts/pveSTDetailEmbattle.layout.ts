/*
 * Gives pveSTDetailEmbattle an empty column at a fixed place to fill with goals.
 */
import { column, screen } from '../../foundation/layout/pieces';
import { pveSTDetailEmbattle } from './pveSTDetailEmbattle';

export default screen(pveSTDetailEmbattle, [
  column('_goals', { left: 262, top: 10, width: 300, height: 110, gap: 4, safe: true }),
]);
