import { NodeEvent } from '../../engine/node/Node';
import { isComponentValid } from '../ui/GameDecorator';
import { Thor } from '../ui/Thor';
import type { ConfirmOptions } from './ConfirmOptions';

const leastHeight = 270;
/** Title, answers and the space around the message. */
const aroundMessage = 190;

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
    this.$ui._message.on(NodeEvent.sizeChanged, this.fit, this);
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

  private fit(): void {
    const { _panel, _message } = this.$ui;
    _panel.height = Math.max(leastHeight, _message.height + aroundMessage);
  }

  _onBtnLTouchEnd(): void {
    this.answer(this.data.cbClickL);
  }

  _onBtnRTouchEnd(): void {
    this.answer(this.data.cbClickR);
  }

  private answer(callback: (() => void) | undefined): void {
    // Also when the callback fails: a dialog that stays would block everything.
    try {
      callback?.();
    } finally {
      this.close();
    }
  }
}
