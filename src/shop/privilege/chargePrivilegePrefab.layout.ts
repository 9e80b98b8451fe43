/*
 * Lays out the permit as a 560 by 560 board with its title, a column for the benefits and a foot
 * that has two states. The buy button stands at the same height as the stamp and the days left, so
 * chargePrivilegePrefab must show one or the other. The benefits column starts without rows, and
 * the button's words are a row of two texts, so that the price stands right after the caption.
 */
import { amberButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, picture, row, screen, text, whole } from '../../foundation/layout/pieces';
import { chargePrivilegePrefab } from './chargePrivilegePrefab';

/**
 * Dark text for the light permit, shared by the title and the days left.
 */
const ink = '#2a2418';

// It hangs from the same rail as the cards.
export default screen(chargePrivilegePrefab, [
  box('permit', { centerX: -8, centerY: 4, width: 560, height: 560 }, [
    picture('board', 'ui/shop/permit', whole),
    text('title', { key: 'shop_permit', left: 54, top: 74, width: 320, size: 34, bold: true, color: ink }),
    text('line', { key: 'shop_permit_text', left: 55, top: 116, width: 330, size: 17, color: '#6d6249' }),
    column('_benefits', { left: 54, top: 156, width: 434, height: 210, gap: 4 }),
    amberButton('_btnBuy', '', { left: 54, top: 410, width: 434, height: 66 }, [
      row('words', { ...whole, gap: 14, justify: 'center' }, [
        text('word', { key: '3_chargePrivilege1', size: 25, bold: true, color: color.onAmber }),
        text('_labPrice', { size: 25, bold: true, color: color.onAmber }),
      ]),
    ]),
    text('_stamp', {
      key: 'shop_permit_valid',
      left: 60,
      top: 412,
      width: 200,
      size: 30,
      bold: true,
      color: '#b8341f',
      angle: 5,
    }),
    text('_labDays', { right: 74, top: 420, width: 220, size: 24, bold: true, color: ink }),
  ]),
]);
