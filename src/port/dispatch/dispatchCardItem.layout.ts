import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { dressed, framed, has, picture, placed, whole, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { dispatchCardItem } from './dispatchCardItem';

/** A place in the crew, or a unit to choose for it. */
export default widget(dispatchCardItem, 92, 92, [
  framed('_slot', 'ui/well', dressed({ ...whole }, has(Button)), [
    picture('_add', 'ui/icon/plus', { width: 34, height: 34, color: color.cyan }),
    placed('_unit', itemIcon, { width: 90, height: 90, active: false }),
    picture('_chosen', 'ui/benchTick', { right: 0, top: 0, width: 34, height: 34, active: false }),
  ]),
]);
