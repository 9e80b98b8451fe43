/*
 * Lays out the experience panel that levelBlock fills: head, name, gained experience, level and
 * the bar. The level-up reward starts inactive and is switched on by the component once the bar
 * has finished filling.
 */
import { Skeleton } from '../../../engine/skeleton/Skeleton';
import { panel, progressBar } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, fill, has, picture, placed, text, whole, widget } from '../../../foundation/layout/pieces';
import { UpdateLabelValue } from '../../../foundation/widgets/UpdateLabelValue';
import head from '../../../home/items/headPrefab.layout';
import { levelBlock } from './levelBlock';

/**
 * Later pieces lie over earlier ones, so _before and _tip must follow _bar. Neither has a
 * horizontal place here, because levelBlock sets it from the bar's position. The bar runs from 146
 * to 538, and the label at the right begins at 684 - 24 - 118 = 542, so widening either one makes
 * them collide.
 */
export default widget(levelBlock, 684, 92, [
  panel(whole),
  placed('_head', head, { left: 14, width: 64, height: 64 }),
  text('_labName', { left: 94, top: 17, width: 250, size: 22, bold: true }),
  box('_levelUpReward', { left: 356, top: 12, width: 150, height: 36, active: false }, [
    picture('_imgReward', '', { left: 0, width: 36, height: 36 }),
    text('_labReward', {
      left: 42,
      width: 104,
      size: 20,
      bold: true,
      color: color.amber,
      with: has(UpdateLabelValue, { seconds: 0.5, write: (value) => `+${value}` }),
    }),
  ]),
  text('_labExp', { right: 24, top: 18, width: 180, size: 20, bold: true, color: color.cyan }),
  text('_labLevel', { left: 94, bottom: 14, size: 18, bold: true, color: color.cyan, anchorX: 0 }),
  progressBar('_bar', { left: 146, width: 392, bottom: 21, height: 10 }),
  // What was there before the battle lies over the new part.
  fill('_before', '#2f8ba3', { anchorX: 0, height: 10 }),
  fill('_tip', '#ffffff', { width: 4, height: 16 }),
  box('_levelUp', { left: 110, bottom: 26, scale: 0.6, with: has(Skeleton) }),
  text('_labHave', { right: 24, bottom: 14, width: 118, size: 16, weight: 600, color: color.dim }),
]);
