import { lightAmber } from '../../../foundation/layout/controls';
import { DataThor } from '../../../foundation/ui/DataThor';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import offerPiece, { type Offer } from './glassOffer';

const [widest, gap] = [336, 16];

/** A popup in which one of several things on the glass is chosen. */
export abstract class GlassOffers<Data> extends DataThor<Data> {
  protected chosen = -1;

  protected abstract offers(data: Data): Offer[];
  /** What the main button does with the chosen one. */
  protected abstract take(index: number, data: Data): void;

  /** Whether there is anything to do here, or only to see. */
  protected canChoose(_data: Data): boolean {
    return true;
  }

  protected override show(data: Data): void {
    const offers = this.offers(data);
    if (!offers[this.chosen] || offers[this.chosen].isOff) this.chosen = offers.findIndex(({ isOff }) => !isOff);
    const shown = offers.map((offer, index) => ({
      ...offer,
      isChosen: index === this.chosen,
      choose: () => this.choose(index),
    }));
    const { _btnChoose, _offers } = this.$ui;
    fillRows(_offers, offerPiece, shown);
    const width = Math.min(widest, (_offers.width - gap * (offers.length - 1)) / offers.length);
    for (const offer of _offers.children) offer.width = width;
    _btnChoose.active = this.canChoose(data);
    lightAmber(_btnChoose, this.chosen >= 0);
  }

  private choose(index: number): void {
    this.chosen = index;
    this.updateUI();
  }

  _onBtnChooseTouchEnd(): void {
    if (this.chosen >= 0 && this.data) this.take(this.chosen, this.data);
  }
}
