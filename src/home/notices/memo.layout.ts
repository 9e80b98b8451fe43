/*
 * Builds the reminder bar, 300 by 52: a sword at the left, an arrow at the right and two lines of
 * text between them. The panel starts inactive, so nothing is seen until memo switches `_bg` on.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { memo } from './memo';

export default widget(
  memo,
  300,
  52,
  [
    framed('_bg', 'ui/panelOn', { ...whole, active: false, with: has(Button) }, [
      picture('icon', 'ui/icon/sword', { left: 14, width: 28, height: 28, color: color.cyan }),
      text('_lab1', { size: 18, weight: 600, left: 54, right: 36, top: 4 }),
      text('_lab2', { size: 16, color: color.cyan, left: 54, right: 36, bottom: 5 }),
      picture('next', 'ui/next', { right: 14, width: 10, height: 17 }),
    ]),
  ],
  { centerX: -42, top: 14 },
);
