/*
 * Lays out the damage gauge of an activity's boss: a bar inside a clipped window, texts for damage
 * and tier over it, and a row for the boxes above its right end. The bar is anchored at its right
 * edge, so its x tells where the filled part ends, and the window hides what sticks out on the
 * left.
 */
import { color } from '../../foundation/layout/look';
import { box, clipped, picture, text, widget } from '../../foundation/layout/pieces';
import { battleHpActivityBoss } from './battleHpActivityBoss';

const outline = { color: color.shade, width: 4 };

/** Stands where other battles have the gauge of their boss. */
export default widget(
  battleHpActivityBoss,
  640,
  64,
  [
    picture('well', 'ui/bossWell', { width: 640, height: 32, bottom: 0 }),
    clipped('cut', { width: 622, height: 24, bottom: 4 }, [
      picture('_bar', 'ui/bossBarEven', { width: 632, height: 24, anchorX: 1 }),
    ]),
    text('_labDamage', { size: 20, bold: true, bottom: 5, outline }),
    text('_labTier', { right: 14, bottom: 5, size: 22, bold: true, outline }),
    box('_boxes', { right: 30, bottom: 34, width: 1, height: 30 }),
    picture('_hitIcon', 'ui/icon/gift', { width: 30, height: 30, color: color.amber, active: false }),
    text('_labBoxes', { right: -4, bottom: 38, size: 18, bold: true, align: 'left', outline }),
  ],
  { top: 146 },
);
