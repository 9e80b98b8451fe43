/*
 * Gives the offer popups one common layout: a well with the crate on the left, and on the right
 * the box `_offer` with text, rewards, worth, time and the buy button. Subclasses of SpecialOffers
 * fill the named pieces. The crate lies outside `_offer`, which is why the class hides the two
 * separately.
 */
import { amberButton, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, type Piece, placed, row, type ScreenClass, screen, text } from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewards/rewardRow';
import packCrate from '../packs/packCrate';

/**
 * Shared by the two captions, so that they look alike.
 */
const caption = { size: 17, color: color.dim };

/**
 * The choice is placed directly in the popup and not in `_offer`, so its coordinates count from
 * the popup, and it stays visible when an offer has no table row.
 */
interface OfferLook {
  title: string;
  /** What leads from one offer to the others. */
  choice: Piece[];
}

/** An offer: its crate left, and beside it what is in it, what it is worth, and how long it stays. */
export const offerPopup = (type: ScreenClass, { title, choice }: OfferLook): Piece =>
  screen(type, [
    popup(title, { width: 860, height: 480 }, [
      framed('quay', 'ui/well', { left: 0, top: 0, bottom: 0, width: 360 }, [
        placed('_crateOf', packCrate, { bottom: 24 }),
        text('_labLimit', { left: 14, top: 12, width: 200, size: 17, color: color.dim }),
      ]),
      box('_offer', { left: 384, right: 0, top: 0, bottom: 0 }, [
        text('_labText', { left: 0, right: 0, top: 2, height: 56, size: 23, bold: true, flow: 'fit', align: 'left' }),
        rewards('_rewards', { left: 0, right: 0, top: 76, size: 92, gap: 12 }),
        row('worth', { left: 0, top: 186, width: 420, height: 34, gap: 10 }, [
          text('caption', { key: 'shop_offerWorth', ...caption }),
          text('_labWorth', { size: 24, bold: true, color: color.green }),
        ]),
        row('time', { left: 0, top: 222, width: 420, height: 34, gap: 10 }, [
          text('caption', { key: '8_specialGift_1', ...caption }),
          text('_labTime', { size: 20, weight: 600, color: color.cyan }),
        ]),
        amberButton('_btnBuy', '', { left: 0, right: 0, bottom: 0, height: 66, size: 23, second: '_labPrice' }),
      ]),
      ...choice,
    ]),
  ]);
