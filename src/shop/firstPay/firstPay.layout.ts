/*
 * Lays out the first top-up popup: two tabs in one ToggleGroup above, and below them the empty box
 * `_Node`, into which the class puts the page of the chosen tier.
 */
import { ToggleGroup } from '../../engine/ui/Toggle';
import { popup, tab } from '../../foundation/layout/controls';
import { box, has, row, screen } from '../../foundation/layout/pieces';
import { firstPay } from './firstPay';

export default screen(firstPay, [
  popup('ui_firstTopUp', { width: 980, height: 600 }, [
    row('_tiers', { left: 0, top: 0, width: 480, height: 48, with: has(ToggleGroup) }, [
      tab('_toggle1', { width: 232, height: 46 }),
      tab('_toggle2', { width: 232, height: 46 }),
    ]),
    box('_Node', { left: 0, right: 0, top: 62, bottom: 0 }),
  ]),
]);
