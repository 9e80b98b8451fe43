import { amberButton, button, panel } from '../../foundation/layout/controls';
import { placed, row, screen, whole } from '../../foundation/layout/pieces';
import { itemInfo } from '../items/itemInfo';
import infoPanel from '../items/itemInfo.layout';
import amountPicker from './amountPicker.layout';
import { bagDetail } from './bagDetail';

export default screen(bagDetail, [
  panel({ ...whole, blocks: true }, [
    placed('_info', infoPanel, {
      with: (node) => {
        node.getComponent(itemInfo)!.withContents = true;
      },
    }),
    placed('_amount', amountPicker, { left: 24, bottom: 86 }),
    row('_buttons', { left: 24, right: 24, bottom: 24, height: 50, gap: 18, share: true }, [
      button('_btnSell', 'ui_sell'),
      amberButton('_btnUse', '3_20004'),
      amberButton('_btnDetails', 'ui_details'),
    ]),
  ]),
]);
