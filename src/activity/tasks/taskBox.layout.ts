import { Reminder } from '../../data/Reminder';
import { Button } from '../../engine/ui/Button';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { has, picture, text, widget } from '../../foundation/layout/pieces';
import { taskBox } from './taskBox';

export default widget(
  taskBox,
  88,
  124,
  [
    picture('_glow', 'ui/glow', { top: -14, width: 130, height: 110, color: color.amber, opacity: 170 }),
    picture('_chest', '', { bottom: 50, width: 74, height: 74, anchorY: 0 }),
    picture('_gou', 'ui/check', { top: 24, width: 30, height: 28 }),
    text('_labNeeded', { bottom: 0, width: 80, size: 17, bold: true, align: 'center' }),
    redDot({ right: 8, top: 4 }),
  ],
  {
    with: (node) => {
      has(Button)(node);
      has(Reminder)(node);
    },
  },
);
