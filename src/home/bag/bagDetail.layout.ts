/*
 * Lays out the detail panel of the bag: the item's info fills it, with the amount picker and a row
 * of buttons at the bottom.
 */
import { Button } from '../../engine/ui/Button';
import { amberButton, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, has, placed, richText, row, screen, text, whole } from '../../foundation/layout/pieces';
import { itemInfo } from '../items/itemInfo';
import infoPanel from '../items/itemInfo.layout';
import amountPicker from './amountPicker.layout';
import { bagDetail } from './bagDetail';

/**
 * The picker's bottom of 86 is the row's margin of 24, its height of 50 and a gap of 12; change
 * them together.
 */
export default screen(bagDetail, [
  panel({ ...whole, blocks: true }, [
    placed('_info', infoPanel, {
      with: (node) => {
        // The `!` relies on infoPanel carrying an itemInfo component; without one this assignment
        // would throw.
        node.getComponent(itemInfo)!.withContents = true;
      },
    }),
    placed('_amount', amountPicker, { left: 24, bottom: 86 }),
    row('_buttons', { left: 24, right: 24, bottom: 24, height: 50, gap: 18, share: true }, [
      framed('_btnSell', 'ui/button', { width: 168, height: 50, with: has(Button) }, [
        row('offer', { ...whole, gap: 10, justify: 'center' }, [
          text('label', { key: 'ui_sell', size: 20, bold: true }),
          richText('_proceeds', { size: 17, color: color.amber }),
        ]),
      ]),
      amberButton('_btnUse', '3_20004'),
      amberButton('_btnDetails', 'ui_details'),
    ]),
  ]),
]);
