/*
 * Places the pieces of one monthly total, 84 by 96: the reward, its amber frame, the check and the
 * line of text at the bottom. The red dot sits inside _ready, so it shows and hides with that
 * frame.
 */
import { Button } from '../../engine/ui/Button';
import { redDot } from '../../foundation/layout/controls';
import { framed, has, picture, placed, text, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { monthSignItem1 } from './monthSignItem1';

export default widget(
  monthSignItem1,
  84,
  96,
  [
    framed('_ready', 'ui/panelAmber', { top: 0, width: 76, height: 72 }, [redDot({ active: true })]),
    placed('_reward', itemIcon, { top: 4, width: 64, height: 64 }),
    picture('_gou', 'ui/check', { top: 22, width: 30, height: 28 }),
    text('_labDay', { bottom: 0, width: 84, size: 16, weight: 600, align: 'center' }),
  ],
  { with: has(Button) },
);
