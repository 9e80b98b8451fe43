import { EditEvent } from '../../engine/ui/EditBox';
import { slid } from '../../engine/ui/Slider';
import { button, iconButton, input, slider } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { type Box, has, type Piece, text, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { HeldButton, stepped } from '../../foundation/widgets/HeldButton';

/** Chooses how many: by slider, by number, or in steps. At least one, unless there is none to take. */
export class amountPicker extends Thor {
  amount = 0;
  /** Hears every choice. */
  onChoice: (amount: number) => void = () => {};

  private most = 0;
  private caption = '3_20003';

  /** The amount begins anew, at one unless told otherwise. */
  setData(most: number, caption?: string, amount = 1): void {
    this.most = most;
    if (caption) this.caption = caption;
    this.choose(amount);
  }

  /** There are more or fewer to choose from; the choice stays as far as it can, also one that is still being typed. */
  setMost(most: number): void {
    this.most = most;
    if (!this.$ui._editAmount.$EditBox.editing) this.choose(this.amount);
  }

  override start(): void {
    const { _slider, _editAmount, _btnMinus, _btnPlus } = this.$ui;
    _slider.on(slid, () => this.choose(Math.round(_slider.$Slider.progress * this.most)));
    _editAmount.on(EditEvent.ended, () => this.choose(Math.trunc(Number(_editAmount.$EditBox.string)) || 1));
    _btnMinus.on(stepped, (steps: number) => this.choose(this.amount - steps));
    _btnPlus.on(stepped, (steps: number) => this.choose(this.amount + steps));
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    if (!this.started) return;
    const { amount, most } = this;
    const { _labCaption, _editAmount, _labMost, _slider } = this.$ui;
    _labCaption.$i18nLabel.init(this.caption);
    _editAmount.$EditBox.string = String(amount);
    _labMost.$Label.string = `/${CoinTool.overLength(most)}`;
    _slider.$Slider.progress = most ? amount / most : 0;
  }

  _onBtnTenLessTouchEnd(): void {
    this.choose(this.amount - 10);
  }

  _onBtnTenMoreTouchEnd(): void {
    this.choose(this.amount + 10);
  }

  _onBtnMinTouchEnd(): void {
    this.choose(1);
  }

  _onBtnMaxTouchEnd(): void {
    this.choose(this.most);
  }

  private choose(amount: number): void {
    this.amount = Math.min(this.most, Math.max(1, amount));
    this.updateUI();
    this.onChoice(this.amount);
  }
}

const small = { bottom: 0, width: 46, height: 44, size: 20, with: has(HeldButton) };
const end = { bottom: 0, width: 66, height: 44, size: 16 };

/** At its ends stand the buttons that are named. */
const layoutOf = (...ends: string[]): Piece => {
  const left = ends.length > 1 ? 74 : 0;
  const atLeft = (name: string) => ({ left: 0, ...end, active: ends.includes(name) });
  const atRight = (name: string) => ({ right: 0, ...end, active: ends.includes(name) });
  const tens = (name: string, sign: string, place: Box) =>
    button(name, '', place, [text('sign', { text: sign, size: 18, bold: true, align: 'center' })]);
  return widget(amountPicker, 354, 76, [
    text('_labCaption', { left: 0, top: 3, width: 180, size: 17, color: color.dim }),
    input('_editAmount', { right: 72, top: -6, width: 100, height: 34, maxLength: 9, kind: 'number' }),
    text('_labMost', { right: 0, top: 0, width: 66, size: 20, weight: 600, align: 'left' }),
    button('_btnMin', 'ui_min', atLeft('_btnMin')),
    tens('_btnTenLess', '-10', atLeft('_btnTenLess')),
    iconButton('_btnMinus', 'ui/icon/minus', { left, ...small }),
    slider('_slider', { left: left + 62, right: 136, bottom: 0 }),
    iconButton('_btnPlus', 'ui/icon/plus', { right: 74, ...small }),
    tens('_btnTenMore', '+10', atRight('_btnTenMore')),
    button('_btnMax', 'ui_max', atRight('_btnMax')),
  ]);
};

export default layoutOf('_btnMax');

/** The same with a button that leads back to one; it wants a wide place. */
export const amountPickerWithMin = layoutOf('_btnMin', '_btnMax');

/** Its outer buttons take ten less and ten more; it wants a wide place, too. */
export const amountPickerByTens = layoutOf('_btnTenLess', '_btnTenMore');

declare module '../../engine/node/Component' {
  interface ComponentNames {
    amountPicker: amountPicker;
  }
}
