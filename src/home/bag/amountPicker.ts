import { slid } from '../../engine/ui/Slider';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';

/** Chooses how many: by slider, one more, one less, or all. At least one, unless there is none to take. */
export class amountPicker extends Thor {
  static override readonly className: string = 'amountPicker';

  amount = 0;

  private most = 0;
  private caption = '3_20003';
  private is_start = false;

  /** The amount begins anew at one. */
  setData(most: number, caption?: string): void {
    this.most = most;
    if (caption) this.caption = caption;
    this.choose(1);
  }

  /** There are more or fewer to choose from; the choice stays as far as it can. */
  setMost(most: number): void {
    this.most = most;
    this.choose(this.amount);
  }

  override start(): void {
    this.is_start = true;
    this.$ui._slider.on(slid, () => this.choose(Math.round(this.$ui._slider.$Slider.progress * this.most)));
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    if (!this.is_start) return;
    const { amount, most } = this;
    const { _labCaption, _labAmount, _slider } = this.$ui;
    _labCaption.$i18nLabel.init(this.caption);
    _labAmount.$Label.string = `${amount}/${most}`;
    _slider.$Slider.progress = most ? amount / most : 0;
  }

  _onBtnMinusTouchEnd(): void {
    this.choose(this.amount - 1);
  }

  _onBtnPlusTouchEnd(): void {
    this.choose(this.amount + 1);
  }

  _onBtnMaxTouchEnd(): void {
    this.choose(this.most);
  }

  private choose(amount: number): void {
    this.amount = Math.min(this.most, Math.max(1, amount));
    this.updateUI();
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    amountPicker: amountPicker;
  }
}
