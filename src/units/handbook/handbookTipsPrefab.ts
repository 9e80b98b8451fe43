/*
 * A confirmation popup with a checkbox for staying quiet. The opener hands over a callback through
 * setData; confirming calls it with the state of the checkbox and closes the popup.
 */
import { amberButton, button, checkLine, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { screen, text } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';

/** Asks before training that no longer strengthens the unit. */
export class handbookTipsPrefab extends Thor {
  /**
   * Does nothing until setData replaces it, so confirming earlier merely closes the popup.
   */
  private onConfirm: (isQuietToday: boolean) => void = () => {};

  setData({ onConfirm }: { onConfirm: (isQuietToday: boolean) => void }): void {
    this.onConfirm = onConfirm;
  }

  _onBtnConfirmTouchEnd(): void {
    // The popup doesn't remember the choice itself; keeping it is up to the callback.
    this.onConfirm(this.$ui._quiet.$Toggle.isChecked);
    this.close();
  }
}

export default screen(handbookTipsPrefab, [
  popup('ui_notice', { width: 580, height: 330 }, [
    text('text', {
      key: '1_handbook_100026',
      size: 20,
      left: 10,
      right: 10,
      top: 6,
      height: 100,
      flow: 'fit',
      align: 'center',
    }),
    checkLine('_quiet', '1_handbook_100027', { top: 118, width: 460, justify: 'center', words: { color: color.dim } }),
    button('_btnCancel', '1_cardChipCompound_10018', { left: 60, bottom: 4 }),
    amberButton('_btnConfirm', '1_cardChipCompound_10019', { right: 60, bottom: 4 }),
  ]),
]);
