import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { picture, text, widget } from '../../foundation/layout/pieces';
import { BattlePrefab } from './BattlePrefab';

/** Its node stands where the unit's feet are. */
export default widget(
  BattlePrefab,
  178,
  250,
  [
    picture('_ring', '', { bottom: 22, width: 112, height: 36 }),
    picture('_figure', '', { bottom: 32, width: 172, height: 204, active: false }),
    progressBar('_bar', { bottom: 12, width: 76, height: 7, tint: color.green, active: false }),
    text('_labHealth', {
      bottom: -12,
      width: 80,
      size: 16,
      bold: true,
      align: 'center',
      outline: { color: color.ink, width: 4 },
    }),
  ],
  { anchorY: 0.16 },
);
