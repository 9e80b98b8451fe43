/*
 * Lays out the panel for one damage mark: a centred title above a row of rewards.
 */
import { color } from '../../foundation/layout/look';
import { framed, text, whole, widget } from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewardRow';
import { pveMFHurtRewardPrefab } from './pveMFHurtRewardPrefab';

/**
 * Four rewards need 4 * 70 + 3 * 8 = 304, which fits the 356 left between the side margins.
 */
export default widget(
  pveMFHurtRewardPrefab,
  380,
  132,
  [
    framed('ground', 'ui/panelBigOn', whole),
    text('_labTitle', { left: 16, right: 16, top: 12, size: 18, weight: 600, color: color.text, align: 'center' }),
    rewards('_items', { left: 12, right: 12, bottom: 14, size: 70, gap: 8, most: 4, justify: 'center' }),
  ],
  { blocks: true },
);
