import { color } from '../../../foundation/layout/look';
import { box, framed, picture, placed, text, whole, widget } from '../../../foundation/layout/pieces';
import itemIcon from '../../../home/items/itemIconPrefab.layout';
import { annihilationCard } from './annihilationCard';

export default widget(annihilationCard, 147, 264, [
  picture('_light', 'ui/glow', { width: 300, height: 400, color: color.amber, opacity: 0 }),
  framed('_back', 'ui/button', whole, [
    framed('edge', 'ui/panelAmber', { left: 10, right: 10, top: 10, bottom: 10 }),
    picture('sign', 'ui/iconBig/boss', { width: 76, height: 76, color: color.amber }),
  ]),
  framed('_face', 'ui/panelAmber', { ...whole, active: false }, [
    placed('_icon', itemIcon, { centerY: 30 }),
    text('_labName', {
      left: 8,
      right: 8,
      bottom: 30,
      height: 52,
      size: 18,
      weight: 600,
      align: 'center',
      flow: 'fit',
    }),
  ]),
  box('_touch', whole),
]);
