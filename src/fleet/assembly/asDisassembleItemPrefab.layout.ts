import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { fill, has, picture, placed, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { asDisassembleItemPrefab } from './asDisassembleItemPrefab';

const size = { width: 100, height: 100 };

export default widget(
  asDisassembleItemPrefab,
  104,
  104,
  [
    placed('_icon', itemIcon),
    fill('_img_mask', color.shade, { ...size, opacity: 150, active: false }),
    picture('_img_lock', 'ui/lock', { right: 8, top: 8, width: 26, height: 26, active: false }),
    picture('_img_select', 'ui/chosen', { ...size, active: false }),
  ],
  { with: has(Button) },
);
