/*
 * Lays out the supply panel: a grid for the crates and a foot bar below it. The bar holds the
 * offer with its buy button and the running line in overlapping places, and royalSupplyPrefab
 * turns on one or the other, depending on whether the supply has a start time. The crates are
 * added by the class.
 */
import { amberButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, grid, picture, row, screen, text } from '../../foundation/layout/pieces';
import { activityHead } from '../activityHead';
import { royalSupplyPrefab } from './royalSupplyPrefab';

export default screen(royalSupplyPrefab, [
  grid('_crates', { centerX: 6, width: 1056, top: 98, height: 462, gap: 8 }),
  framed('foot', 'ui/panel', { left: 28, right: 16, bottom: 16, height: 64 }, [
    row('_offer', { left: 20, right: 8, height: 56, gap: 12 }, [
      text('now', { key: '8_royalSupply_2', size: 19, color: color.dim }),
      picture('diamond', '$bundleRes/public/itemThing/crystal_2', { width: 40, height: 40 }),
      text('_labNow', { size: 28, bold: true }),
      text('then', { key: 'supply_then', size: 19, color: color.dim }),
    ]),
    amberButton('_btnBuy', '3_commonMoney', { right: 7, width: 190, height: 50, size: 22 }),
    box('_running', { left: 20, right: 20, height: 56 }, [
      text('_labDay', { left: 0, right: 0, size: 20, weight: 600, align: 'center' }),
    ]),
  ]),
  ...activityHead,
]);
