import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { dressed, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { actionsOfDay, tradeItem3Prefab } from './tradeItem3Prefab';

/** Eight actions make a day. */
export default widget(tradeItem3Prefab, 236, 44, [
  framed('_clock', 'ui/panel', dressed({ ...whole }, has(Button)), [
    picture('icon', 'ui/icon/clock', { left: 8, width: 24, height: 24, color: color.cyan }),
    text('_labDay', { left: 38, width: 62, size: 19, bold: true }),
    ...Array.from({ length: actionsOfDay }, (_, index) =>
      picture(`_mark${index}`, 'ui/trade/mark', { left: 104 + index * 15, width: 15, height: 15 }),
    ),
  ]),
]);
