/*
 * Stacks four pictures of one size that embattleHeroRect reaches by their names; at first only the
 * free tile can be seen.
 */
import { picture, widget } from '../../foundation/layout/pieces';
import { embattleHeroRect } from './embattleHeroRect';

const size = { width: 184, height: 60 };

export default widget(embattleHeroRect, size.width, size.height, [
  picture('_free', 'ui/tileFree', size),
  picture('_taken', 'ui/tileOwn', { ...size, active: false }),
  picture('_aim', 'ui/tileFlash', { ...size, opacity: 110, active: false }),
  picture('_flash', 'ui/tileFlash', { ...size, opacity: 0 }),
]);
