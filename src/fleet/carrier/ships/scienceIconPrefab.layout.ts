import { Reminder } from '../../../data/Reminder';
import { Button } from '../../../engine/ui/Button';
import { redDot } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { framed, picture, text, whole, widget } from '../../../foundation/layout/pieces';
import { scienceIconPrefab } from './scienceIconPrefab';

export default widget(
  scienceIconPrefab,
  172,
  134,
  [
    framed('ground', 'ui/well', whole, [
      picture('_icon', '', { top: 10, width: 60, height: 60 }),
      picture('_add', 'ui/icon/plus', { right: 36, top: 8, width: 24, height: 24, color: color.amber }),
      text('_name', { size: 17, weight: 600, left: 8, right: 8, bottom: 32, align: 'center' }),
      text('_state', { size: 16, left: 8, right: 8, bottom: 10, align: 'center', color: color.dim }),
    ]),
    redDot({ right: -3, top: -5 }),
  ],
  {
    with: (node) => {
      node.addComponent(Button);
      node.addComponent(Reminder);
    },
  },
);
