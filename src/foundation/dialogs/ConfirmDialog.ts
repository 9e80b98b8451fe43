/*
 * Fills a question and its two buttons from the options, and lets the panel grow with the message.
 * Either button runs its callback and then closes the dialog.
 */
import { NodeEvent } from '../../engine/node/Node';
import { DataThor } from '../ui/DataThor';
import type { ConfirmOptions } from './Confirm';

/** Title, answers and the space around the message. */
const aroundMessage = 190;

export class ConfirmDialog extends DataThor<ConfirmOptions> {
  static override get className() {
    return 'Confirm';
  }

  override start(): void {
    // Listens before super.start(), so that a size change during it isn't missed.
    this.$ui._message.on(NodeEvent.sizeChanged, this.fit, this);
    super.start();
  }

  protected show({
    strTip = '',
    strTipParams,
    strBtnL,
    strBtnR,
    bOneBtn = false,
    bNotBtn = false,
  }: ConfirmOptions): void {
    const { _labTip, _btnL, _btnR, _labL, _labR } = this.$ui;
    _labTip.$i18nLabel.init(strTip, strTipParams);
    // An empty label falls back to the default too, not just a missing one.
    _labL.$i18nLabel.init(strBtnL || '3_common1');
    _labR.$i18nLabel.init(strBtnR || '3_common2');
    // bNotBtn hides both buttons, whatever bOneBtn says.
    _btnL.active = !bOneBtn && !bNotBtn;
    _btnR.active = !bNotBtn;
  }

  protected get leastHeight(): number {
    return 270;
  }

  private fit(): void {
    const { _panel, _message } = this.$ui;
    // A message 60 high gives 250, so the panel keeps 270; one 120 high gives 310.
    _panel.height = Math.max(this.leastHeight, _message.height + aroundMessage);
  }

  _onBtnLTouchEnd(): void {
    this.answer(this.data?.cbClickL);
  }

  _onBtnRTouchEnd(): void {
    this.answer(this.data?.cbClickR);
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
