import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { UseDialog } from './UseDialog';

/** Uses a chooser: one of the things that it offers. */
export class itemUseSelect extends UseDialog {
  static override readonly className: string = 'itemUseSelect';

  protected override get isReady(): boolean {
    return super.isReady && this.chosen !== undefined;
  }

  override _onBtnUseTouchEnd(): void {
    if (this.chosen) super._onBtnUseTouchEnd();
    else TooltipText.i18nShow('ui_chooseFirst');
  }
}
