import { Thor } from '../../foundation/ui/Thor';

/** Asks before training that no longer strengthens the unit. */
export class handbookTipsPrefab extends Thor {
  static override readonly className: string = 'handbookTipsPrefab';

  private onConfirm: (isQuietToday: boolean) => void = () => {};

  setData({ onConfirm }: { onConfirm: (isQuietToday: boolean) => void }): void {
    this.onConfirm = onConfirm;
  }

  _onBtnConfirmTouchEnd(): void {
    this.onConfirm(this.$ui._quiet.$Toggle.isChecked);
    this.close();
  }
}
