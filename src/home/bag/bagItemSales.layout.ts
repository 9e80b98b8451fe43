/*
 * Lays out the 100 by 100 cell that bagItemSales fills while things are being chosen for sale. The
 * frame, icon, pieces bar and number belong to the plain state; _lit and _chosen start hidden, and
 * the class switches them on together once one is chosen. It reaches the parts by their
 * underscored names, so a rename here needs the same rename there.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { box, fill, framed, has, picture, placed, text, widget } from '../../foundation/layout/pieces';
import itemIcon from '../items/itemIconPrefab.layout';
import { bagItemSales } from './bagItemSales';
import { piecesBar } from './piecesBar';

export default widget(bagItemSales, 100, 100, [
  picture('_frame', '', { width: 100, height: 100 }),
  framed('_lit', 'ui/cellOn', { width: 100, height: 100, active: false }),
  placed('_icon', itemIcon),
  piecesBar,
  text('_labNum', { right: 7, bottom: 13, width: 86, size: 22, weight: 600, outline: { color: color.ink, width: 3 } }),
  box('_chosen', { width: 100, height: 100, active: false }, [
    fill('count', color.ink, { left: 7, right: 7, bottom: 17, height: 24, opacity: 230 }, [
      text('_labChosen', { left: 4, right: 4, size: 18, weight: 600, align: 'center', color: color.cyan }),
    ]),
    box('_btnMinus', { right: 0, top: 0, width: 46, height: 46, with: has(Button) }, [
      fill('ground', color.ink, { right: 7, top: 7, width: 30, height: 30, opacity: 230 }, [
        picture('icon', 'ui/icon/minus', { width: 22, height: 22 }),
      ]),
    ]),
  ]),
]);
