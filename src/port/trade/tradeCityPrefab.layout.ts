/*
 * Lays out the market popup: the buying list on the left, the selling list on the right, and below
 * them a band for the deal. That band holds either the hint or the _deal well with its amount
 * picker, so _deal starts hidden. The lists stop 160 above the bottom, and the well reaches up to
 * 62 + 92 = 154, which keeps the two apart.
 */
import { amberButton, button, iconButton, list, popup } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { framed, picture, placed, screen, text } from '../../foundation/layout/pieces';
import amountPicker from '../../home/bag/amountPicker.layout';
import buyRow from './tradeCityBuyPrefab.layout';
import { tradeCityPrefab } from './tradeCityPrefab';
import saleRow, { saleColumns } from './tradeCitySalePrefab.layout';

/**
 * Equals the width of the buying row. The price heading starts at 372 - 166 = 206 and is 150 wide,
 * so it ends at 356, 16 short of the row's edge, just where the cost in the row ends.
 */
const buyWidth = 372;
/**
 * Equals the width of the selling row, since the headings above it use the row's own column
 * offsets from the right. The popup is 372 + 540 + 66 = 978 wide.
 */
const saleWidth = 540;

/** A city's market: what is made here on the left, what the warehouse could sell on the right. */
export default screen(tradeCityPrefab, [
  popup('7_trade11', { width: buyWidth + saleWidth + 66, height: 620 }, [
    framed('owner', 'ui/tag', { left: 0, top: -2, width: 150, height: 30, color: '#3b6f86' }, [
      text('words', { key: '7_guild1', left: 8, right: 8, size: 17, bold: true, align: 'center' }),
    ]),
    text('question', { key: '7_trade19', left: 164, top: 0, width: 420, size: 19, color: '#b9d3e0' }),
    text('_labMoney', { right: 60, top: 0, width: 160, size: 22, bold: true, color: color.amber }),
    iconButton('_btnHelp', 'ui/icon/help', { right: 0, top: -6, width: 48, height: 40, ink: color.cyan }),
    heading('7_trade14', { left: 4, top: 40, width: 200 }),
    heading('7_trade15', { left: buyWidth - 166, top: 40, width: 150, align: 'right' }),
    list('_buys', { left: 0, top: 64, bottom: 160, width: buyWidth, cell: buyRow }),
    heading('7_trade16', { right: saleColumns.owned, top: 40, width: 90, align: 'right' }),
    heading('7_trade17', { right: saleColumns.value, top: 40, width: 110, align: 'right' }),
    heading('7_trade18', { right: saleColumns.gain, top: 40, width: 110, align: 'right' }),
    list('_sales', { right: 0, top: 64, bottom: 160, width: saleWidth, cell: saleRow, empty: 'port_holdEmpty' }),
    framed('_deal', 'ui/well', { left: 0, right: 0, bottom: 62, height: 92, active: false }, [
      picture('_good', '', { left: -6, width: 110, height: 110 }),
      placed('_amount', amountPicker, { left: 100 }),
      text('_labTotal', { left: 476, width: 190, size: 26, bold: true, align: 'right' }),
      amberButton('_btnDeal', 'port_buy', { right: 16, width: 220, height: 58, size: 23 }),
    ]),
    text('_labHint', { key: '7_trade21', left: 0, right: 0, bottom: 96, size: 20, align: 'center', color: color.dim }),
    text('_labHold', { left: 4, bottom: 12, width: 400, size: 19 }),
    button('_btnLeave', '4_thread20', { right: 0, bottom: 0, width: 180 }),
  ]),
]);
