/*
 * Lays out the popup that asks before a pack is bought. The crate stands in a well at the left
 * with its items beside it; below are the purchases left, the VIP experience and the buy button
 * with the price. The fixed captions carry their language keys here, and the values are filled in
 * by `rechargeGiftBuy`.
 */
import { amberButton, list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, placed, row, screen, text, whole } from '../../foundation/layout/pieces';
import rewardItem from '../../home/items/rewardItem.layout';
import packCrate from './packCrate.layout';
import { rechargeGiftBuy } from './rechargeGiftBuy';

const line = { height: 30, gap: 8 };
const caption = { size: 18, color: color.dim };
const onButton = { size: 24, bold: true, color: color.onAmber };
/**
 * `as const` keeps 600 as a literal type and not just any number.
 */
const value = { size: 20, weight: 600 } as const;

/**
 * At a scale of 0.62 the stand of 330 by 300 takes about 205 by 186. With the 10 beneath it, that
 * just fills the well's height of 196.
 */
export default screen(rechargeGiftBuy, [
  popup('recharge_pack', { width: 760, height: 382 }, [
    framed('stand', 'ui/well', { left: 0, top: 0, width: 220, height: 196 }, [
      box('stand', { bottom: 10, width: 330, height: 300, anchorY: 0, scale: 0.62 }, [
        placed('_crateOf', packCrate, { bottom: 0 }),
      ]),
    ]),
    list('_items', { left: 236, right: 0, top: 0, height: 196, gap: 4, columns: 4, cell: rewardItem }),
    row('left', { ...line, left: 0, bottom: 28, width: 300 }, [
      text('caption', { ...caption, key: '3_rechargeGift7' }),
      text('_labLeft', value),
    ]),
    row('vip', { ...line, left: 0, bottom: 0, width: 300 }, [
      text('caption', { ...caption, key: '3_rechargeGift8' }),
      text('_labVipExp', value),
    ]),
    amberButton('_btnBuy', '', { right: 0, bottom: 2, width: 240, height: 56 }, [
      row('words', { ...whole, gap: 14, justify: 'center' }, [
        text('word', { ...onButton, key: '3_rechargeGift6' }),
        text('_labPrice', onButton),
      ]),
    ]),
  ]),
]);
