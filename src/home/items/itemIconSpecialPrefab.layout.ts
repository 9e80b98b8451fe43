/*
 * Lays out five small sparks side by side, 17 apart and centred on 0; itemIconSpecialPrefab sets
 * them moving.
 */
import { color } from '../../foundation/layout/look';
import { picture, widget } from '../../foundation/layout/pieces';
import { itemIconSpecialPrefab } from './itemIconSpecialPrefab';

const spark = (x: number) =>
  picture('spark', 'ui/glow', {
    width: 14,
    height: 14,
    color: color.tiers[4],
    with: (node) => {
      node.x = x;
    },
  });

export default widget(itemIconSpecialPrefab, 100, 100, [-34, -17, 0, 17, 34].map(spark));
