/*
 * Draws one held good as a box, with its number and what selling it here would win or lose. The
 * figures come ready in the HeldGood, and the box keeps nothing itself.
 */
import { inThousands } from '../../engine/text/inThousands';
import { AppMain } from '../../foundation/AppMain';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { gainColor, type HeldGood } from './heldGoods';
import { tradeHelper } from './tradeHelper';

/** A box of the warehouse: what is in it, and what it would bring here. */
export class tradeItem2Prefab extends DataThor<HeldGood> {
  /**
   * Text and color both come from the same gain, so they have to be set together whenever the box
   * gets another good.
   */
  protected override show({ good, num, gain }: HeldGood): void {
    const { _good, _labNum, _labGain } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(tradeHelper.pictureOf(good), _good.$Sprite);
    _labNum.$Label.string = `×${inThousands(num)}`;
    _labGain.$Label.string = tradeHelper.gain(gain);
    _labGain.$Label.color = gainColor(gain);
  }
}

/**
 * The picture is 84 high from -2 and ends at 82; the gain has its own line under it.
 */
export default widget(tradeItem2Prefab, 114, 118, [
  framed('ground', 'ui/well', whole),
  picture('_good', '', { top: -2, width: 84, height: 84 }),
  text('_labNum', { right: 10, top: 58, width: 60, size: 17, bold: true, outline: 3 }),
  text('_labGain', { left: 4, right: 4, bottom: 9, size: 19, bold: true, align: 'center' }),
]);

/**
 * Lets the type checker know the class by its name; no code runs for it.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    tradeItem2Prefab: tradeItem2Prefab;
  }
}
