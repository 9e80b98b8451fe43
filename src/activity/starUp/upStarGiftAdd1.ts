/*
 * Shows the unit about to be chosen as a card with the star it has reached, next to a text that
 * names it. The popup decides nothing itself: it runs the confirm that its opener handed in and
 * closes.
 */
import { AppMain } from '../../foundation/AppMain';
import { amberButton, button, popup } from '../../foundation/layout/controls';
import { placed, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import cardItem from '../../units/pieces/cardItem';
import { starReached } from './starGifts';

interface Choice {
  heroId: number;
  confirm(): void;
}

/** Asks once more before a unit is chosen for good. */
export class upStarGiftAdd1 extends DataThor<Choice> {
  protected override show({ heroId }: Choice): void {
    const { Card, userData } = AppMain.Invoke;
    this.$ui._card.$cardItem.setData({ id: heroId, star: starReached(userData.getUserInfo().heroStarMap, heroId) });
    this.$ui._labText.$i18nLabel.init('8_upStarGift_13', [`LAN.${Card.GetNameById(heroId)}`]);
  }

  /**
   * Closes as soon as confirm returns, without waiting for an answer; the picker closes itself
   * later through its own callback.
   */
  _onBtnOkTouchEnd(): void {
    this.data?.confirm();
    this.close();
  }
}

const foot = { bottom: 0, width: 200, height: 56 };

export default screen(upStarGiftAdd1, [
  popup('8_upStarGift_12', { width: 580, height: 460 }, [
    placed('_card', cardItem, { left: 10, top: 0 }),
    text('_labText', { left: 224, right: 10, top: 0, height: 290, size: 21, flow: 'fit' }),
    button('_btnCancel', '3_common1', { left: 30, ...foot }),
    amberButton('_btnOk', '3_common2', { right: 30, ...foot }),
  ]),
]);
