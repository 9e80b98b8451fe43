/*
 * Lays out one stage cell of the campaign shop: a pressable face with stage, name, camp signs and
 * a lock. The number of sign pictures comes from the component, which looks them up by the same
 * numbered names.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { mostSigns, principalLineShopLeftItem } from './principalLineShopLeftItem';

export default widget(principalLineShopLeftItem, 232, 96, [
  framed('_face', 'ui/panel', { ...whole, with: has(Button) }, [
    text('_txt_stage', { left: 16, top: 10, width: 120, size: 16, bold: true, color: color.amber }),
    text('_txt_name', { left: 16, right: 14, top: 32, size: 20, bold: true }),
    ...Array.from({ length: mostSigns }, (_, place) =>
      picture(`_img_camp${place}`, '', { left: 14 + place * 32, bottom: 8, width: 26, height: 26 }),
    ),
    picture('_lock', 'ui/lock', { right: 14, top: 12, width: 18, height: 18, color: color.dim }),
  ]),
]);
