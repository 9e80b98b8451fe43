import type { Point } from '../../engine/node/matrix';
import { inThousands } from '../../engine/text/inThousands';
import { dressFrame } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { Offer } from './GearPicker';

const gained = '#B9DF1B';
const lost = '#F43F69';

/** Something to wear. The one row that helps the unit most is lit and has the amber button. */
export abstract class GearRow<Gear> extends DataThor<Offer<Gear>> {
  declare data: Offer<Gear> | null;

  /** A thing of that type was put on, from there. */
  onWorn: (id: number, from: Point) => void = () => {};

  /** `key`: the text that says how much more it is worth than what is worn. */
  protected showChange({ gain, isWorn, isBest }: Offer<Gear>, key: string): void {
    const { $ui } = this;
    dressFrame($ui._ground, isBest ? 'ui/panelOn' : 'ui/row');
    $ui._txt_power.$i18nLabel.init(key, [gain > 0 ? `+${inThousands(gain)}` : gain]);
    $ui._txt_power.$Label.color = gain > 0 ? gained : lost;
    $ui._txt_power.$Label.fontSize = isBest ? 22 : 18;
    $ui._arrow_green.active = gain > 0;
    $ui._arrow_red.active = gain < 0;
    $ui._btn_unwear.active = isWorn;
    $ui._btn_wear.active = !isWorn && !isBest;
    $ui._btn_best.active = isBest;
  }

  protected abstract wear(operation: 0 | 1): void;

  _onBtn_wearTouchEnd(): void {
    this.wear(0);
  }

  _onBtn_bestTouchEnd(): void {
    this.wear(0);
  }

  _onBtn_unwearTouchEnd(): void {
    this.wear(1);
  }
}
