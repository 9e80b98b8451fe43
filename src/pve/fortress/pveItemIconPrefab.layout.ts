/*
 * Lays out a wave's reward: one item, a tick over it and the wave below.
 */
import { color } from '../../foundation/layout/look';
import { picture, text, widget } from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewardRow';
import { pveItemIconPrefab } from './pveItemIconPrefab';

/**
 * The tick of 32 starts at 24, the middle of the 80 high item.
 */
export default widget(pveItemIconPrefab, 80, 106, [
  rewards('_item', { left: 0, top: 0, width: 80, size: 80, most: 1 }),
  picture('_paid', 'ui/check', { top: 24, width: 32, height: 32, active: false }),
  text('_labWave', { left: 0, right: 0, bottom: 0, size: 17, align: 'center', color: color.dim }),
]);
