import { isComponentValid } from '../ui/GameDecorator';
import { Thor } from '../ui/Thor';
import type { ConfirmOptions } from './ConfirmOptions';

export class ConfirmDialog extends Thor {
  static override readonly className: string = 'Confirm';

  protected data: ConfirmOptions = {};
  protected is_start = false;

  setData(data: ConfirmOptions): void {
    this.data = data;
    this.updateUI();
  }

  override start(): void {
    this.is_start = true;
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    if (!this.is_start) return;
    const { strTip = '', strTipParams, strBtnL, strBtnR, bOneBtn = false, bNotBtn = false } = this.data;
    const { _labTip, _btnL, _btnR, _labL, _labR } = this.$ui;
    _labTip.$i18nLabel.init(strTip, strTipParams);
    _labL.$i18nLabel.init(strBtnL || '3_common1');
    _labR.$i18nLabel.init(strBtnR || '3_common2');
    _btnL.active = !bOneBtn && !bNotBtn;
    _btnR.active = !bNotBtn;
  }

  _onBtnLTouchEnd(): void {
    this.answer(this.data.cbClickL);
  }

  _onBtnRTouchEnd(): void {
    this.answer(this.data.cbClickR);
  }

  private answer(callback: (() => void) | undefined): void {
    callback?.();
    this.close();
  }
}
